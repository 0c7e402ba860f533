import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import type { ProductVariant } from '../types';

interface PricesProps {
  variant: ProductVariant;
  /** Begins the names of the texts for tests. */
  part: string;
  /** The price before is told also when it is the same. */
  showsEqual?: boolean;
}

/** What a size costs, and what it cost before; nothing where the store has named no price. */
export function Prices({ variant, part, showsEqual = false }: PricesProps) {
  const { price, compareAtPrice } = variant;
  if (!price) return null;
  return (
    <View style={styles.row}>
      <Text style={globalStyles.defaultBoldText} testID={`${part}Price`}>{`₹${price}`}</Text>
      {!!compareAtPrice && (showsEqual || compareAtPrice !== price) && (
        <Text style={styles.before} testID={`${part}CompareAtPrice`}>{`₹${compareAtPrice}`}</Text>
      )}
    </View>
  );
}

export function SavedPrice({ amount, testID }: { amount: number; testID: string }) {
  return (
    <View style={styles.row}>
      <Icon set="community" name="percent-circle" size={14} color={appColors.sfPrimaryColor} />
      <Text style={[globalStyles.defaultSmallText, styles.saved]} numberOfLines={1} testID={testID}>
        {`${appStrings.savedprice} ₹${Math.round(amount)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  before: {
    ...StyleSheet.flatten(globalStyles.disabledTextWithStirke),
    marginLeft: 6,
  },
  saved: { marginLeft: 4, color: appColors.sfPrimaryColor },
});
