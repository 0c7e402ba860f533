/*
 * Draws a picture, a fixed heading and the caller's own line, centred in the space left over.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { images } from '@/src/assets/images';

interface WhoopsProps {
  title?: string;
}

/** The empty state of lists and searches. */
export function Whoops({ title }: WhoopsProps) {
  // The picture is hidden from screen readers because the texts below say it all.
  return (
    <View style={styles.column}>
      <Image
        source={images.whoopsIcon}
        resizeMode="contain"
        style={isNarrowPhone ? globalStyles.icon80 : globalStyles.icon120}
        accessible={false}
      />
      <Text style={[globalStyles.titleStyle, styles.heading]}>{appStrings.whoops}</Text>
      <Text style={[globalStyles.defaultText, styles.title]}>{title}</Text>
    </View>
  );
}

/**
 * `flexGrow` centres the column only where the parent has height to spare; in a list, the content
 * container has to grow as well.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  heading: { marginTop: 10, textAlign: 'center' },
  title: { marginTop: 5, textAlign: 'center', color: appColors.nevada },
});
