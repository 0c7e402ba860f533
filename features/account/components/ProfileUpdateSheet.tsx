/*
 * Lets the user edit name, picture, user type and location in a bottom sheet. Edits gather in the
 * draft kept by useProfileDraft, and Save sends the draft's changes through saveProfile. Closing
 * forgets the draft, whether it comes from the user or follows a save. The location section works
 * apart from the draft, through its own hook and the auth state.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { BottomSheet, FormFields, IconButton, useSending, ZUDFilterButtons } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, heightToPercentage } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { getUserFullname } from '@/core/utils';

import { useProfileDraft } from '../hooks/useProfileDraft';
import { saveProfile } from '../saveProfile';
import { selectIsBrand } from '../selectors';
import { NameBox } from './NameBox';
import { OwnPosition } from './OwnPosition';
import { ProfilePicture } from './ProfilePicture';
import { TextLink } from './TextLink';
import { UserTypes } from './UserTypes';

export interface ProfileUpdateModalProps {
  showModal: boolean;
  /**
   * Called with false when the sheet closes; the parent holds the flag and must pass it back as
   * showModal.
   */
  setShowModal: (flag: boolean) => void;
  /** Called after a change was saved. */
  reloadUserPosts: () => void;
}

/** Quick edit of the farmer's own profile. */
export function ProfileUpdateSheet({
  showModal,
  setShowModal,
  reloadUserPosts,
}: ProfileUpdateModalProps) {
  const dispatch = useAppDispatch();
  // The fields show profile, Save sends changes, and saved is what an edited name is compared
  // with.
  const {
    saved,
    changes,
    profile,
    change,
    reset,
    forget,
    isUploading,
    uploadUserProfilePicHandler,
  } = useProfileDraft('quick profile');
  // For a brand the choice of user type is left out.
  const isBrand = useAppSelector(selectIsBrand);

  // The single field shows both names joined. If the saved parts join to "Asha Rao", typing "Asha
  // Rao K" puts all of it in firstName and empties lastName; going back to "Asha Rao" restores the
  // two saved parts.
  const name = getUserFullname(profile.firstName, profile.lastName);
  // One field can't tell first and last name apart: they are replaced only when it was changed.
  const changeName = (text: string) =>
    change(
      text === getUserFullname(saved.firstName, saved.lastName)
        ? { firstName: saved.firstName, lastName: saved.lastName }
        : { firstName: text, lastName: '' },
    );

  // The one way out for the close button, the sheet's own onClose and a finished save. Hiding the
  // sheet without forget would leave the draft behind.
  const close = () => {
    forget();
    setShowModal(false);
  };
  // The callback closes the sheet before it asks the host to reload its posts. The isSaving flag
  // also blocks the picture link and marks the form and Save button as busy.
  const [isSaving, saveOnce] = useSending('quick profile', () => {
    close();
    reloadUserPosts();
  });

  const updateUserProfileHandler = () => {
    // A name of nothing but spaces counts as empty. The check comes before saveOnce, so the
    // warning appears with nothing logged or sent and the sheet still open.
    if (name.trim() === '') {
      showToaster(appStrings.warningusernamemandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    void saveOnce(async () => {
      logUserEvent('user_profile_edit', null, 'edit user profile', 'save');
      // The saved language comes after the spread, so it wins over a communityLanguage among the
      // changes. If this call rejects, the success event and toast below are skipped.
      await dispatch(saveProfile({ ...changes, communityLanguage: saved.language }));
      logUserEvent('user_profile_edit', null, 'edit user profile', 'success');
      showToaster(appStrings.successuserprofileupdate, 'SHORT', 'TOP', 'SUCCESS');
    });
  };

  return (
    <BottomSheet visible={showModal} onClose={close} keepsOpen style={styles.sheet}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {appStrings.editprofile}
        </Text>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          size={26}
          color={appColors.disableText}
          onPress={close}
        />
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.picture}>
          <ProfilePicture
            imageUrl={profile.profilePic}
            size={50}
            isUploading={isUploading}
            spinnerColor={appColors.sfPrimaryColor}
            coverColor={appColors.scratchCardColor}
          />
          <TextLink
            id="changeprofilepicture"
            title={appStrings.changeprofilepicture}
            disabled={isUploading || isSaving}
            onPress={uploadUserProfilePicHandler}
          />
        </View>
        <FormFields isSending={isSaving} style={styles.fields}>
          <NameBox value={name} onChange={changeName} />
          {!isBrand && (
            <UserTypes selected={profile.userType} onSelect={(userType) => change({ userType })} />
          )}
        </FormFields>
        <OwnPosition />
      </ScrollView>
      <View style={styles.foot}>
        <ZUDFilterButtons
          resetButtonTitle={appStrings.reset}
          resetButtonOnPress={reset}
          applyButtonTitle={appStrings.save}
          applyButtonOnPress={updateUserProfileHandler}
          // Saved now, the profile would keep its old picture.
          loading={isSaving || isUploading}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * The scroll area doesn't grow but may shrink: short content keeps the sheet low, and long content
 * scrolls between the heading and the foot.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: heightToPercentage(0.3),
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 10,
    paddingLeft: 20,
    paddingRight: 11,
  },
  title: { flex: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 15, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 10 },
  fields: { gap: 15 },
  picture: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  foot: { paddingHorizontal: 20, paddingBottom: 8 },
});
