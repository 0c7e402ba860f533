/*
 * Shows a forum member's page: a head with her profile above a paged list of her posts. The member
 * comes from the route or, when only her id is known, from two requests in usePerson. Whether she
 * is a brand decides the rest: a brand gets its collection in the head, anyone else gets
 * promotions between the rows. The posts lie in the store together with the id of their owner,
 * which is checked before they are shown.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePages, useRead, ZUDList, ZUDScreen } from '@/components';
import { reportAs } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { drawFirstInsert } from '@/core/utils';
import { selectAdditionalSetting, useFarmerTypes } from '@/features/account';
import {
  CommunityTile,
  fetchPostsByUserIdApi,
  getBrandProfileDataApi,
  getFollowerUsersByUserIdApi,
  getFollowingUsersByUserIdApi,
  ReportFeedbackModal,
  restorePersonPosts,
  usePostCard,
  type ForumUser,
} from '@/features/forum';
import {
  fetchRPPromotionalBannerApi,
  getCollectionListName,
  HorizantalCollection,
  useRowPromotions,
} from '@/features/shop';

import { UserProfileHeader } from '../components/UserProfileHeader';
import { getPostUserDetailsByUserIdApi, getPostUserUploadsCountApi } from '../memberCalls';

/**
 * Drawn when the module is loaded, so the promotions keep their rows through every render and on
 * each member's page.
 */
const firstInsert = drawFirstInsert();

/** The page of a member of the forum: who she is and what she has asked. */
export default function PersonPosts({ navigation, route }: ScreenProps<'PersonPosts'>) {
  const { postUserId } = route.params;
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const { person, userPostsCount, reload: reloadPerson } = usePerson(route.params);
  const brandUserTypeId = useAppSelector(selectAdditionalSetting('brandUserTypeId'));
  // The first test matters when both the member's type and the setting are missing: two undefined
  // values would be equal and make her a brand. Until the member is known this is false.
  const isBrand = !!person?.userType && person.userType === brandUserTypeId;
  // The tiles share one set of card properties and one report modal, which is mounted below the
  // list only while it is asked for.
  const { card, feedback } = usePostCard('PersonPosts');
  const renderPromotion = useRowPromotions(firstInsert, 'ravkoPranelPersonPostsBanners');
  const posts = usePages({
    question: postUserId,
    // The signal goes on to the request, so that a page which is no longer wanted can be
    // cancelled.
    loadPage: (page, signal) =>
      dispatch(fetchPostsByUserIdApi(postUserId, pageSize, page, 'personPosts', signal)),
    pageSize,
    // Another member's page may have been opened above.
    select: ({ community }) =>
      community.personPostsOf === postUserId ? community.personPosts : undefined,
    // The store keeps the posts of one member at a time. This hands this page's own posts back
    // together with her id, without which the selector above would turn them down.
    restore: (posts) => dispatch(restorePersonPosts(postUserId, posts)),
  });

  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  // The language isn't passed to the request, but it belongs to the dependencies because the
  // banners are read in the chosen language: a change has to fetch them again.
  useEffect(() => {
    if (!isBrand) startAndForget(dispatch(fetchRPPromotionalBannerApi()));
  }, [dispatch, isBrand, language]);

  const title = person?.firstName ?? '';
  // A layout effect sets the title before the screen is painted, so the header doesn't flash an
  // old one. It is empty until the member is known.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryrpposts}>
      <ZUDList
        {...posts}
        reload={() => {
          posts.reload();
          // Trying again also covers the member if her request brought nothing. One who is already
          // known isn't read a second time.
          if (!person) reloadPerson();
        }}
        emptyText={appStrings.nopostsfound}
        ListHeaderComponent={
          person && (
            <MemberHead
              // A mention names only who she is.
              member={{ ...person, id: postUserId }}
              isBrand={isBrand}
              userPostsCount={userPostsCount}
            />
          )
        }
        ListHeaderComponentStyle={styles.head}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <CommunityTile {...card} postData={item} allowProfileClick={false} />
          </View>
        )}
        renderBelow={isBrand ? undefined : renderPromotion}
        footer={<View style={styles.end} />}
      />
      {feedback.showFeedbackModal && <ReportFeedbackModal {...feedback} />}
    </ZUDScreen>
  );
}

/** Whoever opens the page from the forum brings the member along; a shared link only names her. */
function usePerson({ postUserId, userData }: { postUserId: string; userData?: object }) {
  const given = userData as (ForumUser & { userPostsCount?: number }) | undefined;
  // An empty object counts as no member, so it leads to the requests below instead of a head
  // without a name.
  const isGiven = !!given && Object.keys(given).length > 0;
  const quiet = { quiet: true };
  // The key is false when the member was brought along, since there is nothing left to ask for.
  const found = useRead(
    !isGiven && postUserId,
    () => {
      // Read when the request starts and not while rendering, so a later reload goes out with the
      // token and language of that moment.
      const { accessToken, language } = getSession();
      return getPostUserDetailsByUserIdApi(postUserId, accessToken, language).catch(
        reportAs('getPostUserDetails'),
      );
    },
    quiet,
  );
  // Separate from the member's own request, so her head can appear before the count is there.
  const count = useRead(
    !isGiven && postUserId,
    () =>
      getPostUserUploadsCountApi(postUserId, getSession().accessToken).catch(
        reportAs('getPostUserUploadsCount'),
      ),
    quiet,
  );
  // The count is 0 until it is known. The reload repeats only the request for the member, not the
  // one for the count.
  return {
    person: isGiven ? given : found.data,
    userPostsCount: (isGiven ? given.userPostsCount : count.data?.ravkoPranelPosts) ?? 0,
    reload: found.reload,
  };
}

interface MemberHeadProps {
  member: ForumUser;
  isBrand: boolean;
  userPostsCount: number;
}

function MemberHead({ member, isBrand, userPostsCount }: MemberHeadProps) {
  const { id, profilePic, firstName, lastName, userType, detailedLocationInfo } = member;
  const dispatch = useAppDispatch();
  const farmerTypes = useFarmerTypes();
  const ownId = useAppSelector(({ auth }) => auth.userId);
  // Becomes 0 or 1 as the version of the followers' read, so a change has them read again. The
  // list of those whom she follows doesn't depend on it.
  const isFollowed = useAppSelector(({ auth }) => auth.following.includes(id));
  const followers = useRead(id, () => dispatch(getFollowerUsersByUserIdApi(id)), {
    quiet: true,
    // Following her, from here or elsewhere, makes one more of them.
    version: Number(isFollowed),
  });
  const following = useRead(id, () => dispatch(getFollowingUsersByUserIdApi(id)), { quiet: true });
  // Only a brand has this read. For anyone else the data stays undefined, the handle below too,
  // and the collection is left out.
  const brand = useRead(isBrand && id, () => dispatch(getBrandProfileDataApi(id)), { quiet: true });
  const { title, collectionHandle } = brand.data ?? {};
  return (
    <>
      <UserProfileHeader
        userData={{
          userId: id,
          profilePic,
          userName: `${firstName ?? ''} ${lastName ?? ''}`,
          userType,
          state: detailedLocationInfo?.state ?? '',
          usersPostCount: userPostsCount,
          description: member.description,
        }}
        farmerTypes={farmerTypes}
        followersData={followers.data}
        followingData={following.data}
        isLoggedInUser={id === ownId}
        isBrandUser={isBrand}
        brandData={brand.data}
      />
      {!!collectionHandle && (
        <View style={styles.brand}>
          <HorizantalCollection
            collectionName={collectionHandle}
            title={title}
            from={getCollectionListName(collectionHandle)}
            isFromMainStack
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  brand: { marginTop: 10, backgroundColor: appColors.white },
  head: { paddingBottom: 10 },
  row: { paddingBottom: 10 },
  end: { height: 5 },
});
