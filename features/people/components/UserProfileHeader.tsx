/*
 * Shows a forum member's picture, name, kind and counts, with the buttons that suit the viewer.
 * Two flags, whether she is the signed-in farmer and whether this is her own page, together with
 * the brand flag decide which buttons appear. Follower lists come in as props and are passed on to
 * the list screen. Editing first makes sure that the profile is in the store, then mounts the
 * editor. The brand's store opens either as a screen of the app or as a web page, depending on a
 * setting in the store.
 */
import { memo, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { EditProfile, Icon, Touchable, useOneAtATime, useShareLink, ZUDImage } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { navigate, useNavigate } from '@/core/navigation';
import { dispatchToStore, getStoreState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow, touchTarget } from '@/core/theme';
import { getUserTypeByCode, openInStoreTab } from '@/core/utils';
import {
  FollowButton,
  ProfileUpdateModal,
  updateUserDataToStoreApi,
  type FarmerType,
} from '@/features/account';
import type { BrandProfile, ForumUser } from '@/features/forum';
import { clearProducts, PRODUCTS_FROM } from '@/features/shop';

import { logFollow } from '../logFollow';

interface UserProfileHeaderProps {
  /** It stands on the farmer's own page. */
  fromMyPosts?: boolean;
  userData: {
    userId: string;
    userName: string;
    profilePic?: string | null;
    /**
     * A code that is looked up in farmerTypes; null or undefined is looked up as an empty string.
     * For a brand the description is shown in its place.
     */
    userType?: string | null;
    /** A brand's. */
    description?: string | null;
    state?: string;
    /**
     * Zero hides the count just as undefined does, unlike the two follower counts, which show a 0.
     */
    usersPostCount?: number;
  };
  farmerTypes: readonly FarmerType[];
  /** Undefined until they are known. */
  followersData?: readonly ForumUser[];
  followingData?: readonly ForumUser[];
  /** The member shown is the signed-in farmer. */
  isLoggedInUser: boolean;
  /** After she has changed her profile. */
  reloadPosts?: () => void;
  isBrandUser?: boolean;
  /**
   * Read only when the store button is pressed.
   */
  brandData?: BrandProfile;
}

/**
 * Stands in when no brand data is passed. It has no collection handle, so a press on the store
 * button then ends as a recorded error.
 */
const noBrand: BrandProfile = {};

/** Who a member of the forum is, with what can be done about her. */
export const UserProfileHeader = memo(function UserProfileHeader({
  fromMyPosts = false,
  userData,
  farmerTypes,
  followersData,
  followingData,
  isLoggedInUser,
  reloadPosts,
  isBrandUser = false,
  brandData = noBrand,
}: UserProfileHeaderProps) {
  // Inside the component this name shadows the imported navigate. openBrandStore is a plain
  // function that cannot call hooks, so it uses the imported one.
  const navigate = useNavigate();
  const { userId, userName, profilePic, userType, description, state, usersPostCount } = userData;
  // The editor is mounted only while this is true, so each opening starts with a new instance. It
  // gets the setter itself and can close by setting false.
  const [isEditing, setIsEditing] = useState(false);

  // Called while rendering with the kind of list, it returns the press handler for that list.
  const onFollowListPressHandler = (type: 'followers' | 'following') => () => {
    const list = type === 'followers' ? followersData : followingData;
    // Covers both a list that is not known yet and an empty one: the press is neither logged nor
    // followed by a screen.
    if (!list?.length) return;
    logUserEvent('ravko_pranel_follow_list', userId, type, 'click');
    // Both lists go along whichever count was pressed; the type tells which one was asked for.
    navigate('UserFollowerList', {
      userName,
      followers: followersData,
      following: followingData,
      type,
    });
  };
  // The flag shows a spinner on the edit button while the profile is being read.
  const [isReading, readOnce] = useOneAtATime();
  const edit = () => {
    logUserEvent('user_profile_edit', null, 'edit user profile', 'click');
    void readOnce(async () => {
      // Has to finish before the editor is shown. If it rejects, the next line is not reached and
      // the editor stays closed.
      await readOwnProfile();
      setIsEditing(true);
    });
  };
  const [isSharing, share] = useShareLink();
  const onShareProfileHandler = () =>
    share({
      linkType: 'userProfileShare',
      linkId: userId,
      linkFormat: 'UNGUESSABLE',
      linkName: 'User Profile Share',
      failureName: 'onShareProfileHandler',
    });

  // Both flags must be false. The signed-in farmer seen outside her own page is therefore no
  // stranger, yet gets no edit button either, since that needs both flags true. A brand seen by a
  // stranger has three buttons, follow, store and share, and share shrinks to its icon.
  const isStranger = !isLoggedInUser && !fromMyPosts;
  return (
    <View style={styles.card} testID="userProfileHeader">
      <ZUDImage imageUrl={profilePic} resizeMode="cover" imageStyle={styles.picture} />
      <Text style={[globalStyles.titleStyle, styles.centred]}>{userName}</Text>
      <Text style={[globalStyles.defaultText, styles.centred]}>
        {isBrandUser ? description : getUserTypeByCode(farmerTypes, userType ?? '')}
        {!!state && <Text style={styles.grey}> {state}</Text>}
      </Text>
      <View style={styles.counts}>
        {!!usersPostCount && <Count value={usersPostCount} label={appStrings.posts} />}
        <Count
          value={followersData?.length}
          label={appStrings.followers}
          onPress={onFollowListPressHandler('followers')}
        />
        <Count
          value={followingData?.length}
          label={appStrings.followingcount}
          onPress={onFollowListPressHandler('following')}
        />
      </View>
      <View style={styles.actions}>
        {isLoggedInUser && fromMyPosts && (
          <Outlined label={appStrings.edit} testID="editProfile" isBusy={isReading} onPress={edit}>
            <EditProfile />
          </Outlined>
        )}
        {isStranger && (
          // The page reads her followers again when this has changed.
          <FollowButton of={userId} onPress={logFollow(userId)} isLarge />
        )}
        {isBrandUser && !fromMyPosts && (
          <Outlined
            label={appStrings.viewstore}
            testID="viewStore"
            onPress={() => openBrandStore(brandData)}
          />
        )}
        <Outlined
          label={appStrings.share}
          testID="shareProfile"
          isIconOnly={isBrandUser && isStranger}
          isBusy={isSharing}
          onPress={onShareProfileHandler}
        >
          <Icon name="person-add-alt" size={20} color={appColors.sfPrimaryColor} />
        </Outlined>
      </View>
      {isEditing && (
        <ProfileUpdateModal
          showModal
          setShowModal={setIsEditing}
          reloadUserPosts={() => reloadPosts?.()}
        />
      )}
    </View>
  );
});

/** Opened without her profile, the editor would save empty fields over it. */
async function readOwnProfile() {
  // With no state or no auth part in it, the request is skipped and the editor opens with what
  // there is.
  const auth = getStoreState()?.auth;
  // They come with the profile only.
  if (auth && !auth.notifications) {
    // Runs only while the notifications are missing, so later edits open without another request.
    // The await is what holds the editor back.
    await dispatchToStore(updateUserDataToStoreApi(auth.selectedLanguage));
  }
}

/** The collection of a brand in the store, native or in its web page. */
function openBrandStore({ title, collectionHandle }: BrandProfile) {
  // The throw below is caught in this same function, so a brand without a handle is recorded and
  // nothing is logged or opened.
  try {
    if (!collectionHandle) throw new Error('The brand has no collection');
    // Turns the handle into camel case for the event: 'seed-care-kit' becomes 'seedCareKit'. The
    // character after the hyphen is optional in the pattern, so a hyphen at the end is simply
    // dropped.
    const eventFrom = collectionHandle.replace(/-(.?)/g, (_, first: string) => first.toUpperCase());
    logUserEvent('mobile_app_categories', null, title ?? null, 'click', {
      categoryHandle: collectionHandle,
      eventFrom,
    });
    const auth = getStoreState()?.auth;
    if (auth?.appSettings.additionalSettings?.enableNativeStore) {
      // The products are cleared under the same source that the list screen is then given, and
      // before it opens.
      dispatchToStore(clearProducts({ type: PRODUCTS_FROM.OTHER }));
      navigate('VivuDavedProductsList', {
        categoryTitle: title ?? '',
        categoryHandle: collectionHandle,
        from: PRODUCTS_FROM.OTHER,
      });
      // Keeps the web page from opening on top of the native list.
      return;
    }
    // Nothing is put between the base and 'collections', so the slash has to come with the base.
    // The handle is encoded because it forms a single segment of the path.
    const base = auth?.vivuDavedBaseUrl ?? deployment.storeBaseUrl;
    openInStoreTab(`${base}collections/${encodeURIComponent(collectionHandle)}`);
  } catch (error) {
    recordErrorHandler(error, 'onViewStoreHandler');
  }
}

/**
 * The dash stands for undefined only: lists not yet known show '–', while an empty list has length
 * 0 and shows 0. Without a press handler, as for the posts, the count is disabled and announced as
 * text instead of a button.
 */
const Count = ({
  value = '–',
  label,
  onPress,
}: {
  value?: number | string;
  label: string;
  onPress?: () => void;
}) => (
  <Touchable
    onPress={onPress}
    disabled={!onPress}
    accessibilityRole={onPress ? 'button' : 'text'}
    accessibilityLabel={`${value} ${label}`}
    style={styles.count}
  >
    <Text style={globalStyles.defaultBoldText}>{value}</Text>
    <Text style={[globalStyles.defaultSmallText, styles.centred]}>{label}</Text>
  </Touchable>
);

interface OutlinedProps {
  label: string;
  testID: string;
  onPress: () => void;
  isIconOnly?: boolean;
  isBusy?: boolean;
  children?: ReactNode;
}

/**
 * The label is given for accessibility even when only the icon is drawn, so the button keeps its
 * spoken name. While busy the spinner takes the place of the children; a button without children,
 * such as the store's, shows its label alone.
 */
const Outlined = ({
  label,
  testID,
  onPress,
  isIconOnly = false,
  isBusy = false,
  children,
}: OutlinedProps) => (
  <Touchable onPress={onPress} testID={testID} accessibilityLabel={label} style={styles.outlined}>
    {!isIconOnly && <Text style={[globalStyles.defaultText, styles.green]}>{label}</Text>}
    {isBusy ? <ActivityIndicator size="small" color={appColors.sfPrimaryColor} /> : children}
  </Touchable>
);

/**
 * The counts and buttons take touchTarget as their least size, which matters most for the share
 * button reduced to an icon. The buttons may wrap onto a second row when their labels are long.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 20,
    paddingHorizontal: 15,
    backgroundColor: appColors.white,
    ...shadow(4),
  },
  picture: {
    width: 80,
    height: 80,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.whiteSmoke,
  },
  centred: { textAlign: 'center' },
  grey: { color: appColors.nevada },
  counts: { alignSelf: 'stretch', flexDirection: 'row', marginTop: 4 },
  count: { flex: 1, minHeight: touchTarget, alignItems: 'center', justifyContent: 'center' },
  actions: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 10,
    marginTop: 6,
  },
  outlined: {
    minHeight: touchTarget,
    minWidth: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: appColors.sfPrimaryColor,
    borderRadius: 10,
  },
  green: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
