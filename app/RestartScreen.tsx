/*
 * Offers a single way on: clearing the app's data and restarting. RootBoundary draws this screen
 * in place of its children, and the store's Provider is among those, so nothing here may use a
 * hook that needs the store.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { ZUDButton, ZUDStatusBar } from '@/components';
import { clearAppDataAndRestart } from '@/core/crash';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { splash } from '@/platform/splash';
import { images } from '@/src/assets/images';

/** In place of the whole app once it has failed. */
export function RestartScreen() {
  useLanguage();
  const [isRestarting, setIsRestarting] = useState(false);
  // The loading state goes on before the clearing begins, so the button shows at once that the
  // press was taken.
  const restart = () => {
    setIsRestarting(true);
    // Just a failure ends the loading state, which lets her try again. After success it stays on,
    // as the restart is to replace this screen.
    clearAppDataAndRestart().catch(() => setIsRestarting(false));
  };
  return (
    // The app may have failed before it had a first screen.
    <View style={styles.page} onLayout={splash.hide}>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={appColors.white} />
      <Image
        source={images.somethingWentWrongImg}
        resizeMode="contain"
        style={styles.picture}
        accessible={false}
      />
      <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.text]}>
        {appStrings.errorboundarycommonmessage}
      </Text>
      <Text style={[globalStyles.defaultText, styles.text]}>{appStrings.restartmessage}</Text>
      <ZUDButton
        id="restart"
        title={appStrings.restart}
        isLoading={isRestarting}
        onSelect={restart}
        btnStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: appColors.white },
  picture: { alignSelf: 'center', width: 120, height: 80 },
  text: { marginTop: 10, textAlign: 'center' },
  button: { marginTop: 25 },
});
