/*
 * Draws one leaf shape twice: as a button that can be pressed, and as a plain view that can't.
 * Both take their look from the same styles, so a change there alters the two together.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appColors, appFonts, globalStyles } from '@/core/theme';

import { RippleSurface } from './RippleSurface';

interface ZUDSmallButtonProps {
  id?: string;
  title?: string;
  onSelect?: () => void;
}

/**
 * The leaf is at least 36 high, and 5 more on either side make 46 for the finger.
 */
export function ZUDSmallButton({ id, title, onSelect }: ZUDSmallButtonProps) {
  return (
    <RippleSurface
      rippleColor={appColors.greenPea}
      onPress={() => onSelect?.()}
      testID={id || 'button'}
      accessibilityLabel={title || id || 'button'}
      hitSlop={5}
      style={styles.leaf}
    >
      <Text style={[globalStyles.defaultText, styles.label]}>{title}</Text>
    </RippleSurface>
  );
}

/** Only looks like the small button: whoever holds it takes the tap. */
export function ZUDTextButton({ id, title }: { id?: string; title?: string }) {
  // Has no handler and no role of its own, so the holder must supply both.
  return (
    <View style={styles.leaf} testID={id || 'text'}>
      <Text style={[globalStyles.defaultText, styles.label]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  leaf: {
    minHeight: 36,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopLeftRadius: 30,
    borderBottomRightRadius: 30,
    backgroundColor: appColors.sfSecondaryColor,
  },
  label: { fontFamily: appFonts.boldFont, textAlign: 'center' },
});
