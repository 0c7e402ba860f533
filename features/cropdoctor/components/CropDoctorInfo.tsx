/*
 * Shows a sheet with two sample photos, a clear one marked with a check and a blurred one marked
 * with a cross. The sheet keeps no state of its own: the parent decides through isVisible whether
 * it is there. Closing the modal and pressing the button both call the same handler, so the parent
 * has to turn isVisible off in it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { CardModal, Icon, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { images } from '@/src/assets/images';

interface CropDoctorInfoProps {
  isVisible: boolean;
  /** The farmer has closed the sheet. */
  isVisibleHander: () => void;
}

/** How to take a photo that the crop doctor can read. */
export function CropDoctorInfo({ isVisible, isVisibleHander }: CropDoctorInfoProps) {
  return (
    <CardModal visible={isVisible} onClose={isVisibleHander} keepsOpen cardStyle={styles.card}>
      <Text style={globalStyles.titleStyle} accessibilityRole="header">
        {appStrings.moveCloserToDamaged}
      </Text>
      <Text style={globalStyles.defaultText}>{appStrings.makeSureCaptureProblem}</Text>
      <Sample source={images.clarityImg} icon="check-circle" color={appColors.sfPrimaryColor} />
      <Sample source={images.blurredImg} icon="cancel" color={appColors.redColorLine} />
      <ZUDButton
        id="gotit"
        title={appStrings.gotit}
        onSelect={isVisibleHander}
        buttonTextStyle={styles.capitals}
      />
    </CardModal>
  );
}

interface SampleProps {
  /**
   * The number React Native gives to an image bundled with the app; a remote picture would need an
   * object with a uri.
   */
  source: number;
  icon: 'check-circle' | 'cancel';
  color: string;
}

/**
 * One colour serves both the frame and the icon, so the two can't disagree in their verdict. The
 * photo itself is kept from screen readers.
 */
const Sample = ({ source, icon, color }: SampleProps) => (
  <View style={[styles.frame, { borderColor: color }]}>
    <Image source={source} resizeMode="cover" style={styles.photo} accessible={false} />
    <View style={styles.badge}>
      <Icon name={icon} size={28} color={color} />
    </View>
  </View>
);

/**
 * The badge lies over the photo, and its radius of 14 is half the icon's 28, which makes it round.
 */
const styles = StyleSheet.create({
  card: { padding: 20, gap: 12 },
  frame: { borderWidth: 2, borderRadius: 8, overflow: 'hidden' },
  photo: { width: '100%', height: isNarrowPhone ? 140 : 160 },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: 14,
    backgroundColor: appColors.white,
  },
  capitals: { textTransform: 'uppercase' },
});
