import { useLayoutEffect, useReducer } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  AboveKeyboard,
  FORM_INPUT_UPDATE,
  FormField,
  formReducer,
  useOneAtATime,
  ZUDButton,
  ZUDHeaderIcon,
  ZUDInput,
  ZUDPicker,
  ZUDScreen,
  type FormState,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { DescriptionBox } from '../components/DescriptionBox';
import { OwnBadge } from '../components/OwnBadge';
import { ProfilePicture } from '../components/ProfilePicture';
import { TextLink } from '../components/TextLink';
import { useFarmerTypes } from '../hooks/useFarmerTypes';
import { usePictureUpload } from '../hooks/usePictureUpload';
import { useProfileDraft } from '../hooks/useProfileDraft';
import { getNameLimit } from '../nameLimit';
import { saveProfile } from '../saveProfile';
import { selectIsBrand, selectLanguages } from '../selectors';
import { withOwnRecord } from '../withOwnRecord';

type NameField = 'userFirstName' | 'userLastName';

const anyText = /.*/;

function startForm(): FormState<NameField> {
  const { userFirstname, userLastname } = getStoreState()?.auth ?? {};
  const isNamed = Boolean(userFirstname?.trim());
  return {
    inputValues: { userFirstName: userFirstname ?? '', userLastName: userLastname ?? '' },
    inputValidites: { userFirstName: isNamed, userLastName: true },
    formIsValid: isNamed,
  };
}

function UserProfileEdit({ navigation }: ScreenProps<'UserProfileEdit'>) {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(selectLanguages);
  const farmerTypes = useFarmerTypes();
  const isBrand = useAppSelector(selectIsBrand);
  const [form, updateForm] = useReducer(formReducer<NameField>, undefined, startForm);
  const { draft, change } = useProfileDraft();
  const { picture, isUploading, uploadUserProfilePicHandler } = usePictureUpload();
  const [isSaving, saveOnce] = useOneAtATime();
  const { userFirstName, userLastName } = form.inputValues;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon
          title={appStrings.cancel}
          iconName="arrow-back"
          color={appColors.bokaraGrey}
          onPress={() => navigation.goBack()}
        />
      ),
    });
  }, [navigation]);

  const onInputChange = (input: NameField, value: string, isValid: boolean) =>
    updateForm({ type: FORM_INPUT_UPDATE, input, value, isValid });

  const updateUserProfileHandler = () => {
    if (!form.formIsValid) {
      showToaster(appStrings.warningfirstnamemandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    void saveOnce(async () => {
      logUserEvent('user_profile_edit', null, 'edit user profile', 'save');
      const names = { firstName: userFirstName.trim(), lastName: userLastName.trim() };
      await dispatch(saveProfile({ ...draft, ...names, profilePic: picture }));
      logUserEvent('user_profile_edit', null, 'edit user profile', 'success');
      navigation.goBack();
      showToaster(appStrings.successuserprofileupdate, 'SHORT', 'TOP', 'SUCCESS');
    });
  };

  const nameInput = (id: NameField, placeholder: string) => (
    <ZUDInput
      id={id}
      placeholder={placeholder}
      maxLength={getNameLimit(form.inputValues[id])}
      required={id === 'userFirstName'}
      inputType="text"
      regEx={anyText}
      initialValue={form.inputValues[id]}
      initiallyValid={form.inputValidites[id]}
      onInputChange={onInputChange}
    />
  );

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
            <ProfilePicture imageUrl={picture} isUploading={isUploading} />
            <Text style={[globalStyles.titleStyle, styles.name]}>
              {`${userFirstName} ${userLastName}`}
            </Text>
            <TextLink
              id="changeprofilepic"
              title={appStrings.changeprofilepic}
              disabled={isUploading || isSaving}
              onPress={uploadUserProfilePicHandler}
            />
            <OwnBadge />
          </View>
          <View style={styles.form}>
            <View style={styles.names}>
              <FormField label={appStrings.firstname} isRequired>
                {nameInput('userFirstName', appStrings.firstname)}
              </FormField>
              <FormField label={appStrings.lastname}>
                {nameInput('userLastName', appStrings.lastname)}
              </FormField>
            </View>
            <FormField label={appStrings.description}>
              <DescriptionBox
                value={draft.description}
                onChange={(description) => change({ description })}
              />
            </FormField>
            <FormField label={appStrings.language}>
              <ZUDPicker
                selectedPicker={draft.language}
                pickerItems={languages}
                onChangePicker={(code) => change({ language: code, communityLanguage: code })}
              />
            </FormField>
            {!isBrand && farmerTypes.length > 0 && (
              <FormField label={appStrings.typeoffarmer}>
                <ZUDPicker
                  selectedPicker={draft.userType}
                  pickerItems={farmerTypes}
                  onChangePicker={(userType) => change({ userType })}
                />
              </FormField>
            )}
          </View>
        </ScrollView>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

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
