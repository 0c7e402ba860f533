/*
 * Draws a sideways-scrolling row of options with the current one marked. It holds no state: the
 * caller passes the current value in, a press hands the option's own value back, and the mark
 * moves only when the caller renders again with that value. Values are limited to strings and
 * numbers because each one also serves as the React key and, turned into text, as the test id.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';

interface ZUDRadioProps<Value extends string | number> {
  title?: string;
  /**
   * The values must differ: two equal ones would share a React key and both be drawn as chosen.
   */
  data: readonly { label: string; value: Value }[];
  activeType?: Value | null;
  /**
   * A press on the chip already chosen isn't filtered out, so the same value can come again.
   */
  onSelect: (value: Value) => void;
}

/** One choice out of a few, as a row of chips on a coloured panel. */
export function ZUDRadio<Value extends string | number>({
  title,
  data,
  activeType,
  onSelect,
}: ZUDRadioProps<Value>) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title}>
      {!!title && <Text style={[globalStyles.titleStyle, styles.title]}>{title}</Text>}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {data.map(({ label, value }) => {
          // With `activeType` null or left out, no chip is checked. The comparison is strict: 1
          // doesn't match "1".
          const isActive = value === activeType;
          return (
            <Touchable
              key={value}
              onPress={() => onSelect(value)}
              testID={String(value)}
              accessibilityRole="radio"
              accessibilityLabel={label}
              accessibilityState={{ checked: isActive }}
              hitSlop={5}
              style={[styles.chip, isActive && styles.active]}
            >
              <Text
                style={[globalStyles.defaultText, styles.label, isActive && styles.activeLabel]}
              >
                {label}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { color: appColors.white, marginBottom: 5 },
  // The space above and below belongs to the chips' touch targets.
  row: { gap: 10, paddingVertical: 5 },
  chip: {
    justifyContent: 'center',
    paddingVertical: isNarrowPhone ? 6 : 8,
    paddingHorizontal: isNarrowPhone ? 8 : 12,
    borderRadius: 5,
    backgroundColor: appColors.white,
  },
  active: { backgroundColor: appColors.sfSecondaryColor },
  label: { color: appColors.dimGray },
  activeLabel: { color: appColors.bokaraGrey },
});
