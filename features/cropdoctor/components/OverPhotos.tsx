import { StyleSheet, View } from 'react-native';

import { ZUDImage, ZUDShare } from '@/components';
import { appColors } from '@/core/theme';

/** Shares a diagnosis; stands over the top right of its photo. */
export function ShareResult({ cropDocId }: { cropDocId: string }) {
  return (
    <View style={styles.share}>
      <ZUDShare
        linkType="cropDoctorResult"
        linkId={cropDocId}
        linkFormat="UNGUESSABLE"
        linkName="Crop Doctor Result"
        displayText={false}
        iconSize={24}
        iconColor={appColors.sfSecondaryText}
        iconAlignment={styles.centred}
      />
    </View>
  );
}

/** The farmer's own photo, over the bottom left of those of the disease. */
export const FarmerPhoto = ({ imageUrl }: { imageUrl: string }) =>
  imageUrl ? (
    <View style={styles.frame}>
      <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={styles.photo} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  share: {
    position: 'absolute',
    top: 6,
    right: 10,
    borderRadius: 22,
    backgroundColor: appColors.white,
  },
  centred: { alignSelf: 'center' },
  frame: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: appColors.white,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  photo: { width: 96, height: 96 },
});
