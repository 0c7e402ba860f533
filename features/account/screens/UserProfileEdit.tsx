/*
 * Lets the farmer edit her name, picture, description, language and type. The inputs write into a
 * draft, which gives back both the whole profile for display and the bare changes for the request.
 * Saving checks the first name, sends the changes, then forgets the draft and goes back. A picture
 * is uploaded separately into the same draft, so uploading and saving keep each other out through
 * their two busy flags.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  AboveKeyboard,
  FormField,
  FormFields,
  useSending,
  ZUDButton,
  ZUDInput,
  ZUDPicker,
  ZUDScreen,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { DescriptionBox } from '../components/DescriptionBox';
import { OwnBadge } from '../components/OwnBadge';
import { ProfilePicture } from '../components/ProfilePicture';
import { TextLink } from '../components/TextLink';
import { useFarmerTypes } from '../hooks/useFarmerTypes';
import { useProfileDraft } from '../hooks/useProfileDraft';
import { getNameLimit } from '../nameLimit';
import { saveProfile } from '../saveProfile';
import { selectIsBrand, selectLanguages } from '../selectors';
import { withOwnRecord } from '../withOwnRecord';

/**
 * Matches each text, the empty one included, so the pattern turns no name away. The handler below
 * sees to the missing first name.
 */
const anyText = /.*/;

function UserProfileEdit({ navigation }: ScreenProps<'UserProfileEdit'>) {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(selectLanguages);
  const farmerTypes = useFarmerTypes();
  const isBrand = useAppSelector(selectIsBrand);
  // `profile` is what the fields show and `changes` is what gets sent. Sending the whole profile
  // would also write back fields that she never touched.
  const { profile, changes, change, forget, isUploading, uploadUserProfilePicHandler } =
    useProfileDraft('own profile');
  // The draft has to be forgotten once it is saved, or the next visit would open with old changes
  // on top of the newer profile.
  const [isSaving, saveOnce] = useSending('own profile', () => {
    forget();
    navigation.goBack();
  });

  // The first name is checked on the draft itself, whatever the inputs say about their validity. A
  // name of nothing but spaces is trimmed to an empty text and brings up the warning, with nothing
  // sent.
  const updateUserProfileHandler = () => {
    if (!profile.firstName.trim()) {
      showToaster(appStrings.warningfirstnamemandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    void saveOnce(async () => {
      logUserEvent('user_profile_edit', null, 'edit user profile', 'save');
      // The success event and the message wait for this, so a rejected save shows neither and
      // leaves the draft as it is.
      await dispatch(saveProfile(changes));
      logUserEvent('user_profile_edit', null, 'edit user profile', 'success');
      showToaster(appStrings.successuserprofileupdate, 'SHORT', 'TOP', 'SUCCESS');
    });
  };

  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render, and the input would be mounted afresh and lose the focus at each
  // keystroke. The length limit is worked out from the name held now. The change carries a single
  // key, so typing a last name sends `lastName` alone.
  const nameInput = (id: string, name: 'firstName' | 'lastName', placeholder: string) => (
    <ZUDInput
      id={id}
      placeholder={placeholder}
      maxLength={getNameLimit(profile[name])}
      required={name === 'firstName'}
      inputType="text"
      regEx={anyText}
      initialValue={profile[name]}
      initiallyValid={!!profile[name].trim()}
      onInputChange={(_id, value) => change({ [name]: value })}
    />
  );

  // The picture can't be changed during a save either, since the changes on their way would lack
  // it. The language picker sets the app's and the community's language to the same code. The type
  // of farmer is offered only to accounts that are not a brand, and only when there are types to
  // choose from.
  return (
    <AboveKeyboard>
      <ZUDScreen
        header="light"
        errorTitle={appStrings.errorboundaryuserprofileedit}
        footer={
          <ZUDButton
            id="done"
            title={appStrings.done}
            buttonColor={appColors.sfSecondaryColor}
            // Saved now, the profile would keep its old picture.
            isLoading={isSaving || isUploading}
            onSelect={updateUserProfileHandler}
          />
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.head}>
            <ProfilePicture imageUrl={profile.profilePic} isUploading={isUploading} />
            <Text style={[globalStyles.titleStyle, styles.name]}>
              {`${profile.firstName} ${profile.lastName}`}
            </Text>
            <TextLink
              id="changeprofilepic"
              title={appStrings.changeprofilepic}
              disabled={isUploading || isSaving}
              onPress={uploadUserProfilePicHandler}
            />
            <OwnBadge />
          </View>
          <FormFields isSending={isSaving} style={styles.form}>
            <View style={styles.names}>
              <FormField label={appStrings.firstname} isRequired>
                {nameInput('userFirstName', 'firstName', appStrings.firstname)}
              </FormField>
              <FormField label={appStrings.lastname}>
                {nameInput('userLastName', 'lastName', appStrings.lastname)}
              </FormField>
            </View>
            <FormField label={appStrings.description}>
              <DescriptionBox
                value={profile.description}
                onChange={(description) => change({ description })}
              />
            </FormField>
            <FormField label={appStrings.language}>
              <ZUDPicker
                selectedPicker={profile.language}
                pickerItems={languages}
                onChangePicker={(code) => change({ language: code, communityLanguage: code })}
              />
            </FormField>
            {!isBrand && farmerTypes.length > 0 && (
              <FormField label={appStrings.typeoffarmer}>
                <ZUDPicker
                  selectedPicker={profile.userType}
                  pickerItems={farmerTypes}
                  onChangePicker={(userType) => change({ userType })}
                />
              </FormField>
            )}
          </FormFields>
        </ScrollView>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

/**
 * The second argument names the string for the error title, the same one that the screen uses.
 */
export default withOwnRecord(UserProfileEdit, 'errorboundaryuserprofileedit');

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 15,
    paddingHorizontal: 20,
    backgroundColor: appColors.clearDay,
  },
  name: { marginTop: 10, textAlign: 'center' },
  form: { padding: 20, gap: 20 },
  names: { flexDirection: 'row', gap: 15 },
});
