/*
 * Shows a still page and fetches the app settings each time the app becomes active. The page has
 * no way out of its own: it goes when the flag in the store, which AppNavigator reads, is no
 * longer set.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { ZUDStatusBar } from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { getAppSettingsApi } from '@/features/account';
import { appState } from '@/platform/appState';
import { images } from '@/src/assets/images';

/**
 * In place of the whole app while the service is being worked on. A phone keeps the app for days, so
 * whoever looks in again learns that it is over.
 */
export function Maintenance() {
  const dispatch = useAppDispatch();
  // The effect returns what subscribe returns, and React calls that when the page goes, which ends
  // the listening.
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') startAndForget(dispatch(getAppSettingsApi()));
      }),
    [dispatch],
  );
  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.greenPea} />
      <View style={styles.centre}>
        <Image
          source={images.underMaintenanceIcon}
          resizeMode="contain"
          style={[styles.picture, isNarrowPhone && styles.smallPicture]}
        />
        <Text style={[globalStyles.header4Style, styles.text]}>
          {appStrings.appundermaintenance}
        </Text>
      </View>
      <Image source={images.quorviaLogoMono} resizeMode="stretch" style={styles.logo} />
    </View>
  );
}

/**
 * The logo is placed absolutely, so it takes no room from the centred part. Both picture sizes
 * have nearly the same shape: 280 by 118 is a ratio of 2.37, 260 by 109 one of 2.39.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.greenPea },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  picture: { width: 280, height: 118, marginBottom: 5, opacity: 0.7 },
  smallPicture: { width: 260, height: 109 },
  text: { color: appColors.whiteSmoke, textAlign: 'center' },
  logo: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    width: 180,
    height: 66,
    opacity: 0.3,
  },
});
