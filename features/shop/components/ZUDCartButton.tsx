/*
 * Shows an add button or a stepper in the same place, chosen by `productCount` alone. The count
 * isn't kept here: a press reports the wanted quantity through `onClick`, and the look changes
 * when the parent passes the new count. Presses of both looks go through `press`, which checks a
 * timestamp shared by all buttons of this module, so that a swap in one row also holds back its
 * neighbours.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { DOUBLE_TAP_MS, Icon, Touchable, ZUDButton, type IconName } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, hitSlopFor, isNarrowPhone } from '@/core/theme';

/**
 * `add` stands for the first piece, `update` for a plus and `remove` for a minus, even one that
 * leaves some in the cart.
 */
export type QuantityAction = 'add' | 'update' | 'remove';

interface ZUDCartButtonProps {
  id?: string;
  title?: string;
  /** How many of the size are in the cart. */
  productCount?: number;
  /**
   * Gets the wanted total, not the difference: a plus at 2 gives `(3, 'update')`, a minus at 1
   * gives `(0, 'remove')`.
   */
  onClick?: (quantity: number, action: QuantityAction) => void;
  disabled?: boolean;
  isLoading?: boolean;
  size?: 'default' | 'LG' | 'SM';
  btnStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

/**
 * When a size last came into the cart or left it. That moves something else under her finger: a double
 * tap on "add" would meet the "+", one on the bin would put the size back or take from the next row.
 */
let swappedAt = -DOUBLE_TAP_MS;

/** Adds a size to the cart; once it is there, the same place changes its quantity. */
export function ZUDCartButton({
  id,
  title = appStrings.addtocart,
  productCount = 0,
  onClick,
  disabled = false,
  isLoading,
  size = 'default',
  btnStyle,
  buttonTextStyle,
}: ZUDCartButtonProps) {
  const press = (quantity: number, action: QuantityAction) => {
    // Before the first swap the gap is at least DOUBLE_TAP_MS, thanks to the negative start value,
    // so a press right after launch counts. `performance.now()` doesn't jump when the phone's
    // clock is set.
    if (performance.now() - swappedAt < DOUBLE_TAP_MS) return;
    // Only 0 to 1 and 1 to 0 swap the looks and start the wait. Going from 2 to 3 doesn't, so
    // quick taps on the plus aren't held up here.
    if (productCount === 0 || quantity === 0) swappedAt = performance.now();
    onClick?.(quantity, action);
  };

  // Title, loading state and the two passed styles reach this button only; the stepper takes its
  // look from `sizes`.
  if (productCount === 0) {
    return (
      <ZUDButton
        id={id}
        title={title}
        isLoading={isLoading}
        disableLeafCurve
        disabledClickEvent={disabled}
        btnStyle={btnStyle}
        buttonTextStyle={buttonTextStyle}
        onSelect={() => press(1, 'add')}
      />
    );
  }
  const { box, side, count, height } = sizes[size];
  // Builds one end of the stepper. The touch area grows outwards but is 0 on the edge that faces
  // the count, so a touch on the number isn't taken for a plus or minus.
  const step = (testID: string, icon: IconName, by: 1 | -1) => (
    <Touchable
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={() => press(productCount + by, by > 0 ? 'update' : 'remove')}
      hitSlop={{ ...hitSlopFor(height), [by > 0 ? 'left' : 'right']: 0 }}
      style={[styles.cell, side]}
    >
      <Icon name={icon} size={isNarrowPhone ? 16 : 18} color={appColors.mediumGreen} />
    </Touchable>
  );
  return (
    <View style={[styles.box, box, { height }, disabled && styles.off]}>
      {step('decreaseQtyBtn', productCount === 1 ? 'delete-outline' : 'remove', -1)}
      <View style={[styles.cell, styles.count, count]}>
        <Text style={[globalStyles.defaultBoldText, styles.number]} testID="productCartQty">
          {productCount}
        </Text>
      </View>
      {step('increaseQtyBtn', 'add', 1)}
    </View>
  );
}

/**
 * In `default` the cells make 35 + 36 + 35 = 106, which fills the 108 together with a border of 1
 * on both sides. `as const` keeps '30%' a literal type; a plain string would not fit a style's
 * width.
 */
const sizes = {
  default: {
    height: 36,
    box: { width: 108, borderRadius: 10 },
    side: { width: 35 },
    count: { width: 36 },
  },
  LG: {
    height: 42,
    box: { width: '100%', borderRadius: 12 },
    side: { width: '30%' },
    count: { width: '40%' },
  },
  SM: {
    height: 32,
    box: { width: 90, borderRadius: 8 },
    side: { width: 29 },
    count: { width: 32 },
  },
} as const;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: appColors.sfPrimaryColor,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  off: { opacity: 0.5 },
  cell: { height: '100%', flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  count: { backgroundColor: appColors.sfPrimaryColor },
  number: { color: appColors.white },
});
