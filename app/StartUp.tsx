/*
 * Draws the logo with a loading picture below it, centred on a coloured page. It has no state and
 * starts no work: AppStartupScreen runs the sign-in.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ZUDStatusBar } from '@/components';
import { appColors } from '@/core/theme';
import { images } from '@/src/assets/images';

/** What shows while the app finds out who is here. */
export function StartUp() {
  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <View style={styles.centre}>
        <Image source={images.quorviaLogoMono} resizeMode="stretch" style={styles.logo} />
        <Image source={images.loading} resizeMode="contain" style={styles.loading} />
      </View>
    </View>
  );
}

/**
 * The logo is stretched to exactly 162 by 60, so a new picture needs that shape.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.sfPrimaryColor },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 162, height: 60, marginBottom: 15 },
  loading: { width: 40, height: 40 },
});
