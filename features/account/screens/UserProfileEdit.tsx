import { useHeaderHeight } from '@react-navigation/elements';
import { useLayoutEffect, useReducer, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  ErrorBoundary,
  FORM_INPUT_UPDATE,
  formReducer,
  textBoxText,
  ZUDButton,
  ZUDHeaderIcon,
  ZUDInput,
  ZUDPicker,
  ZUDStatusBar,
  type FormState,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { OwnBadge } from '../components/OwnBadge';
import { ProfilePicture } from '../components/ProfilePicture';
import { TextLink } from '../components/TextLink';
import { useFarmerTypes } from '../hooks/useFarmerTypes';
import { usePictureUpload } from '../hooks/usePictureUpload';
import { useProfileSave } from '../hooks/useProfileSave';
import { logAccountEvent } from '../logAccountEvent';
import { selectIsBrand, selectLanguages } from '../selectors';

type NameField = 'userFirstName' | 'userLastName';

const longestName = 20;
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

interface Draft {
  description: string;
  language: string;
  communityLanguage: string;
  userType: string;
}

/** What is chosen beside the names. What she hasn't touched follows the held profile. */
function useProfileDraft() {
  const description = useAppSelector(({ auth }) => auth.userDescription ?? '');
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const communityLanguage = useAppSelector(({ auth }) => auth.communityLanguage || language);
  const userType = useAppSelector(({ auth }) => auth.selectedFarmer ?? '');
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const draft: Draft = { description, language, communityLanguage, userType, ...changes };
  const change = (part: Partial<Draft>) => setChanges((earlier) => ({ ...earlier, ...part }));
  return { draft, change };
}

function Field({
  label,
  isRequired,
  children,
}: {
  label: string;
  isRequired?: boolean;
  children: ReactNode;
}) {
  return (
    <View style={styles.field}>
      <Text style={globalStyles.defaultBoldText}>
        {label}
        {isRequired && <Text style={styles.star}> *</Text>}
      </Text>
      {children}
    </View>
  );
}

function DescriptionBox({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextInput
      multiline
      numberOfLines={3}
      value={value}
      onChangeText={onChange}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      placeholder={appStrings.description}
      placeholderTextColor={appColors.placeHolderColor}
      selectionColor={appColors.mediumGreen}
      accessibilityLabel={appStrings.description}
      testID="description"
      style={[styles.description, isFocused && styles.focused]}
    />
  );
}

export default function UserProfileEdit({ navigation }: ScreenProps<'UserProfileEdit'>) {
  const { bottom } = useSafeAreaInsets();
  const headerHeight = useHeaderHeight();
  const languages = useAppSelector(selectLanguages);
  const farmerTypes = useFarmerTypes();
  const isBrand = useAppSelector(selectIsBrand);
  const [form, updateForm] = useReducer(formReducer<NameField>, undefined, startForm);
  const { draft, change } = useProfileDraft();
  const { picture, isUploading, uploadUserProfilePicHandler } = usePictureUpload();
  const { isSaving, saveProfile } = useProfileSave();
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

  const updateUserProfileHandler = async () => {
    if (!form.formIsValid) {
      showToaster(appStrings.warningfirstnamemandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    logAccountEvent('user_profile_edit', 'edit user profile', 'save');
    const isSaved = await saveProfile({
      ...draft,
      firstName: userFirstName.trim(),
      lastName: userLastName.trim(),
      profilePic: picture,
    });
    if (!isSaved) return;
    logAccountEvent('user_profile_edit', 'edit user profile', 'success');
    if (navigation.isFocused()) navigation.goBack();
    showToaster(appStrings.successuserprofileupdate, 'SHORT', 'TOP', 'SUCCESS');
  };

  const nameInput = (id: NameField, placeholder: string) => (
    <ZUDInput
      id={id}
      placeholder={placeholder}
      // A longer name that is there already is kept whole.
      maxLength={Math.max(longestName, form.inputValues[id].length)}
      required={id === 'userFirstName'}
      inputType="text"
      regEx={anyText}
      initialValue={form.inputValues[id]}
      initiallyValid={form.inputValidites[id]}
      onInputChange={onInputChange}
    />
  );

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={globalStyles.mainContainer}
    >
      <ZUDStatusBar
        barStyle="dark-content"
        backgroundColor={appColors.clearDay}
        hidden={false}
        translucent={false}
      />
      <ErrorBoundary errorTitle={appStrings.errorboundaryuserprofileedit}>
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
              <Field label={appStrings.firstname} isRequired>
                {nameInput('userFirstName', appStrings.firstname)}
              </Field>
              <Field label={appStrings.lastname}>
                {nameInput('userLastName', appStrings.lastname)}
              </Field>
            </View>
            <Field label={appStrings.description}>
              <DescriptionBox
                value={draft.description}
                onChange={(description) => change({ description })}
              />
            </Field>
            <Field label={appStrings.language}>
              <ZUDPicker
                selectedPicker={draft.language}
                pickerItems={languages}
                onChangePicker={(code) => change({ language: code, communityLanguage: code })}
              />
            </Field>
            {!isBrand && farmerTypes.length > 0 && (
              <Field label={appStrings.typeoffarmer}>
                <ZUDPicker
                  selectedPicker={draft.userType}
                  pickerItems={farmerTypes}
                  onChangePicker={(userType) => change({ userType })}
                />
              </Field>
            )}
          </View>
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: 15 + bottom }]}>
          <ZUDButton
            id="done"
            title={appStrings.done}
            buttonColor={appColors.sfSecondaryColor}
            // Saved now, the profile would keep its old picture.
            isLoading={isSaving || isUploading}
            onSelect={updateUserProfileHandler}
          />
        </View>
      </ErrorBoundary>
    </KeyboardAvoidingView>
  );
}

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
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', gap: 8 },
  star: { color: appColors.red },
  description: {
    ...textBoxText,
    minHeight: 90,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    textAlignVertical: 'top',
  },
  focused: { borderColor: appColors.greenPea },
  foot: { paddingTop: 10, paddingHorizontal: 20, backgroundColor: appColors.white },
});
