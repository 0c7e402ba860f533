import { Image, StyleSheet, Text, View } from 'react-native';

import { ZUDStatusBar } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { images } from '@/src/assets/images';

/** In place of the whole app while the service is being worked on. */
export function Maintenance() {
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
