/*
 * Shows a crop with its chosen markets as chips, and below them the heading of the list that
 * follows. It holds no choice of its own: a press on a chip hands the market to `onRemove`, and
 * the chip goes when the caller passes a shorter list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { MandiPrice, PricedCrop } from '../types';
import { CropTitle } from './CropTitle';

interface SelectedMandisProps {
  crop: PricedCrop;
  /** What is to be chosen below. */
  title: string;
  /**
   * The names serve as keys, so each may occur only once. An empty list shows the hint to choose
   * some.
   */
  markets: MandiPrice[];
  /** Without it the choice is only shown. */
  onRemove?: (market: MandiPrice) => void;
}

/** Stands above a list of places: the crop, and its markets as they are chosen now. */
export function SelectedMandis({ crop, title, markets, onRemove }: SelectedMandisProps) {
  // A fragment, so card and heading become direct children of whatever holds them, and the heading
  // stands outside the white card.
  return (
    <>
      <View style={styles.card}>
        <View style={styles.crop}>
          <Text style={globalStyles.defaultText}>{appStrings.selectedmandis} - </Text>
          <CropTitle crop={crop} isSmall />
        </View>
        {markets.length === 0 && (
          <Text style={[globalStyles.defaultText, styles.hint]}>
            {appStrings.pleaseselectfewmandis}
          </Text>
        )}
        <View style={styles.chips}>
          {markets.map((market) =>
            onRemove ? (
              <Touchable
                key={market.market}
                style={styles.chip}
                onPress={() => onRemove(market)}
                hitSlop={{ top: 6, bottom: 6 }}
                testID="selectedMandi"
                accessibilityLabel={market.market}
              >
                <Text style={globalStyles.defaultText}>{market.market}</Text>
                <Icon name="close" size={16} />
              </Touchable>
            ) : (
              <View key={market.market} style={styles.chip}>
                <Text style={globalStyles.defaultText}>{market.market}</Text>
              </View>
            ),
          )}
        </View>
      </View>
      <Text style={[globalStyles.titleStyle, styles.heading]}>{title}</Text>
    </>
  );
}

/**
 * The sizes of the chips belong together: a height of 32 with a `hitSlop` of 6 above and below
 * gives 44 to touch. The gap of 12 between wrapped rows is just 6 + 6, so the touch areas of two
 * rows meet but don't overlap; a smaller gap could remove the wrong market.
 */
const styles = StyleSheet.create({
  card: { padding: 15, gap: 8, backgroundColor: appColors.white },
  crop: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  heading: { padding: 15 },
  hint: { textAlign: 'center', color: appColors.dimGray },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: appColors.sfSecondaryColor,
  },
});
