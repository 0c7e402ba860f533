import { Image, StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

const looks = new Map<string, { icon: keyof typeof images; color: string }>([
  ['NOTE', { icon: 'noteIcon', color: appColors.navyBlue }],
  ['SUCCESS', { icon: 'successIcon', color: appColors.shamrockGreen }],
  ['WARNING', { icon: 'warningIcon', color: appColors.sfSecondaryColor }],
  ['ERROR', { icon: 'errorIcon', color: appColors.mandy }],
]);

interface ToasterProps {
  /** The kind word: chooses icon and colour; an unknown one has neither. */
  title: string;
  description: string;
}

/** The card of one toast: a coloured icon block that points at the message. */
export function Toaster({ title, description }: ToasterProps) {
  const look = looks.get(title);
  return (
    <View style={styles.card}>
      <View style={[styles.row, look && { backgroundColor: look.color }]}>
        {look && (
          <View style={styles.iconBlock}>
            <Image source={images[look.icon]} style={globalStyles.icon24} accessible={false} />
          </View>
        )}
        <View style={styles.strip}>
          {look && <View style={[styles.pointer, { borderLeftColor: look.color }]} />}
        </View>
        <View style={styles.message}>
          <Text style={globalStyles.defaultText}>{description}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    borderRadius: 5,
    backgroundColor: appColors.white,
    ...shadow(10),
  },
  // Clips the coloured block to the card's corners; on the card itself it would clip the shadow.
  row: { flexDirection: 'row', borderRadius: 5, overflow: 'hidden' },
  iconBlock: { padding: 10, justifyContent: 'center' },
  strip: { width: 7, justifyContent: 'center', backgroundColor: appColors.white },
  pointer: {
    width: 0,
    height: 0,
    borderTopWidth: 7,
    borderBottomWidth: 7,
    borderLeftWidth: 7,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  message: { flex: 1, justifyContent: 'center', padding: 10, backgroundColor: appColors.white },
});
