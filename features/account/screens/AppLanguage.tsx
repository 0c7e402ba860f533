import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, ZUDButton, ZUDStatusBar } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { LanguageTile } from '../components/LanguageTile';
import { useProfileSave } from '../hooks/useProfileSave';
import { logAccountEvent } from '../logAccountEvent';
import { selectLanguages } from '../selectors';

export default function AppLanguage({ navigation }: ScreenProps<'AppLanguage'>) {
  const { bottom } = useSafeAreaInsets();
  const languages = useAppSelector(selectLanguages);
  const currentLanguage = useAppSelector(({ auth }) => auth.selectedLanguage);
  const [chosen, setChosen] = useState(currentLanguage);
  const { isSaving, saveProfile } = useProfileSave();

  const changeLanguage = async () => {
    logAccountEvent('language_selection_update', chosen, 'update');
    const isSaved = await saveProfile({ language: chosen, communityLanguage: chosen });
    if (!isSaved) return;
    if (navigation.isFocused()) navigation.goBack();
    showToaster(appStrings.successlanguagechange, 'SHORT', 'TOP', 'SUCCESS');
  };

  return (
    <View style={globalStyles.mainContainer}>
      <ZUDStatusBar
        barStyle="dark-content"
        backgroundColor={appColors.white}
        hidden={false}
        translucent={false}
      />
      <ErrorBoundary errorTitle={appStrings.errorboundaryapplanguage}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.list}>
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
        <View style={[styles.foot, { paddingBottom: 15 + bottom }]}>
          <ZUDButton
            id="change"
            title={appStrings.change}
            buttonColor={appColors.sfSecondaryColor}
            isLoading={isSaving}
            onSelect={changeLanguage}
          />
        </View>
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  list: { gap: 12, padding: 20 },
  foot: { paddingTop: 10, paddingHorizontal: 20, backgroundColor: appColors.white },
});
