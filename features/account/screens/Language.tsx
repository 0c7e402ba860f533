import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useFootRoom } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { registerThisPhone } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { newestOnly, startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { images } from '@/src/assets/images';

import { getAppFarmerTypeApi } from '../actions/settings';
import { GreenPage } from '../components/GreenPage';
import { LanguageTile } from '../components/LanguageTile';
import { selectAdditionalSetting, selectLanguages } from '../selectors';

async function registerDeviceDetailsBeforeLogin() {
  try {
    await registerThisPhone(null, false);
  } catch (error) {
    recordErrorHandler(error, 'registerDeviceDetailsBeforeLogin');
  }
}

/** Long enough to see which tile was taken. */
const showChoiceMs = 100;

export default function Language({ navigation }: ScreenProps<'Language'>) {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(selectLanguages);
  const updatesInApp = useAppSelector(selectAdditionalSetting('enableAndroidInAppUpdate'));
  const [selectedLang, setSelectedLang] = useState<string>();
  const [beginChoice] = useState(newestOnly);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const bottom = useFootRoom();

  useEffect(() => {
    void registerDeviceDetailsBeforeLogin();
    return () => clearTimeout(opening.current);
  }, []);

  useEffect(() => {
    if (updatesInApp) InAppUpdate.checkUpdate();
  }, [updatesInApp]);

  const onLanguageSave = async (code: string) => {
    const isNewest = beginChoice();
    try {
      await appStrings.setLanguage(code);
      // The texts of the language that she has tapped since may have come first.
      if (!isNewest()) return;
      setSelectedLang(code);
      void logEventsIntoExternalSource('language_selection', null, code, 'save');
      startAndForget(dispatch(getAppFarmerTypeApi(code)));
      clearTimeout(opening.current);
      opening.current = setTimeout(
        () => navigation.navigate('Login', { selectedLang: code }),
        showChoiceMs,
      );
    } catch {
      if (isNewest()) showToaster(appStrings.checkinternet, 'LONG', 'TOP', 'ERROR');
    }
  };

  return (
    <GreenPage errorTitle={appStrings.errorboundaryapplanguage}>
      <View style={styles.panel}>
        <Image
          source={images.quorviaWelcomeLogo}
          resizeMode="contain"
          style={styles.logo}
          accessible={false}
        />
        <Text style={styles.welcome}>{appStrings.welcometoquorvia}</Text>
        <Text style={styles.title}>{appStrings.chooseYourLanguage}</Text>
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 20 + bottom }]}>
          {languages.map((language) => (
            <LanguageTile
              key={language.id}
              langData={language}
              langSelectedFlag={selectedLang !== undefined}
              selectedLang={selectedLang}
              onLangSelect={onLanguageSave}
            />
          ))}
        </ScrollView>
      </View>
    </GreenPage>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, paddingTop: 40 },
  logo: { width: 180, height: 67, alignSelf: 'center' },
  welcome: { ...globalStyles.textCentrMediumFont, fontSize: 16, lineHeight: 24 },
  title: { ...globalStyles.titleStyle, marginTop: 40, marginHorizontal: 20, textAlign: 'center' },
  list: { gap: 10, paddingTop: 12, paddingHorizontal: 20 },
});
