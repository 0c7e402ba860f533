import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, ZUDStatusBar } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { registerDeviceInfoApi } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { device } from '@/platform/device';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { network } from '@/platform/network';
import { images } from '@/src/assets/images';

import { getAppFarmerTypeApi } from '../actions/settings';
import { LanguageTile } from '../components/LanguageTile';
import { selectAdditionalSetting } from '../selectors';

async function registerDeviceDetailsBeforeLogin() {
  try {
    const phone = await device.getDetails();
    const { type, details } = await network.fetch();
    startAndForget(
      registerDeviceInfoApi(
        null,
        phone.uniqueId,
        false,
        phone.androidId,
        phone.apiLevel,
        phone.brand,
        phone.model,
        phone.buildNumber,
        phone.appVersion,
        phone.locationEnabled,
        details.ipAddress,
        phone.carrier,
        type,
        details.strength,
        phone.macAddress,
      ),
    );
  } catch (error) {
    recordErrorHandler(error, 'registerDeviceDetailsBeforeLogin');
  }
}

/** Long enough to see which tile was taken. */
const showChoiceMs = 100;

export default function Language({ navigation }: ScreenProps<'Language'>) {
  const dispatch = useAppDispatch();
  const languages = useAppSelector(({ auth }) => auth.appSettings.languagesData);
  const updatesInApp = useAppSelector(selectAdditionalSetting('enableAndroidInAppUpdate'));
  const [selectedLang, setSelectedLang] = useState<string>();
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    void registerDeviceDetailsBeforeLogin();
    return () => clearTimeout(opening.current);
  }, []);

  useEffect(() => {
    if (updatesInApp) InAppUpdate.checkUpdate();
  }, [updatesInApp]);

  const onLanguageSave = (code: string) => {
    try {
      appStrings.setLanguage(code);
      setSelectedLang(code);
      startAndForget(logEventsIntoExternalSource('language_selection', null, code, 'save'));
      startAndForget(dispatch(getAppFarmerTypeApi(code)));
      clearTimeout(opening.current);
      opening.current = setTimeout(
        () => navigation.navigate('Login', { selectedLang: code }),
        showChoiceMs,
      );
    } catch {
      showToaster(appStrings.checkinternet, 'LONG', 'TOP', 'ERROR');
    }
  };

  return (
    <View style={[styles.page, { paddingTop: top + 20 }]}>
      <ZUDStatusBar
        barStyle="light-content"
        backgroundColor={appColors.sfPrimaryColor}
        hidden={false}
        translucent={false}
      />
      <ErrorBoundary errorTitle={appStrings.errorboundaryapplanguage}>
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
            {languages?.map((language) => (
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
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.sfPrimaryColor },
  panel: {
    flex: 1,
    paddingTop: 40,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: appColors.white,
  },
  logo: { width: 180, height: 67, alignSelf: 'center' },
  welcome: { ...globalStyles.textCentrMediumFont, fontSize: 16, lineHeight: 24 },
  title: { ...globalStyles.titleStyle, marginTop: 40, textAlign: 'center' },
  list: { gap: 10, paddingTop: 12, paddingHorizontal: 20 },
});
