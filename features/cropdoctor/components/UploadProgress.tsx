import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { files } from '@/platform/files';

import type { Upload } from '../hooks/usePhotoUpload';

/** Fills the screen with the photo that is being sent. */
export function UploadProgress({ filePath, isAnalyzing }: Upload) {
  return (
    <View style={styles.page}>
      <ZUDImage imageUrl={files.addressOf(filePath)} resizeMode="cover" imageStyle={styles.photo} />
      <View style={styles.veil} />
      <ActivityIndicator size="large" color={appColors.white} />
      <Text style={[globalStyles.header5Style, styles.text]} accessibilityLiveRegion="polite">
        {isAnalyzing ? appStrings.analyzingcropimage : appStrings.uploadinprogress}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 20,
    backgroundColor: appColors.black,
  },
  photo: { position: 'absolute', inset: 0 },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.35)' },
  text: {
    color: appColors.white,
    textAlign: 'center',
    textShadowColor: appColors.black,
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
});
