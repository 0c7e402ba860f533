import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useOneAtATime, ZUDButton, ZUDScreen } from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { LanguageTile } from '../components/LanguageTile';
import { saveProfile } from '../saveProfile';
import { selectLanguages } from '../selectors';
import { withOwnRecord } from '../withOwnRecord';

function AppLanguage({ navigation }: ScreenProps<'AppLanguage'>) {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(selectLanguages);
  const currentLanguage = useAppSelector(({ auth }) => auth.selectedLanguage);
  const [chosen, setChosen] = useState(currentLanguage);
  const [isSaving, saveOnce] = useOneAtATime();

  const changeLanguage = () =>
    saveOnce(async () => {
      logUserEvent('language_selection_update', null, chosen, 'update');
      await dispatch(saveProfile({ language: chosen, communityLanguage: chosen }));
      navigation.goBack();
      showToaster(appStrings.successlanguagechange, 'SHORT', 'TOP', 'SUCCESS');
    });

  return (
    <ZUDScreen
      header="white"
      errorTitle={appStrings.errorboundaryapplanguage}
      footer={
        <ZUDButton
          id="change"
          title={appStrings.change}
          buttonColor={appColors.sfSecondaryColor}
          isLoading={isSaving}
          onSelect={changeLanguage}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.list}>
        {languages.map((language) => (
          <LanguageTile
            key={language.id}
            langData={language}
            langSelectedFlag
            selectedLang={chosen}
            onLangSelect={setChosen}
            disableTile={isSaving}
          />
        ))}
      </ScrollView>
    </ZUDScreen>
  );
}

export default withOwnRecord(AppLanguage, 'errorboundaryapplanguage');

const styles = StyleSheet.create({ list: { gap: 12, padding: 20 } });
