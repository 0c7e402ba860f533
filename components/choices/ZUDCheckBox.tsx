/*
 * Draws a tick box, alone or with a title in the same touch area. It doesn't remember its state: a
 * tap passes the opposite of `isChecked` to the handler, and the tick changes when the owner
 * passes the new value.
 */
import { StyleSheet, Text } from 'react-native';

import { appColors, globalStyles, hitSlopFor, touchTarget } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';

interface ZUDCheckBoxProps {
  isChecked?: boolean;
  checkHandler?: (isChecked: boolean) => void;
  /**
   * Stops taps and greys the icon; the title keeps its colour.
   */
  disabledAction?: boolean;
  /** Stands beside the box and is tapped with it. The two then fill a line. */
  title?: string;
  /** Says what is ticked, where there is no `title`. */
  accessibilityLabel?: string;
}

export function ZUDCheckBox({
  isChecked = false,
  checkHandler,
  disabledAction = false,
  title,
  accessibilityLabel = title ?? 'checkbox',
}: ZUDCheckBoxProps) {
  return (
    <Touchable
      onPress={() => checkHandler?.(!isChecked)}
      disabled={disabledAction}
      testID="checkbox"
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: isChecked, disabled: disabledAction }}
      hitSlop={title ? undefined : hitSlopFor(32)}
      style={title ? styles.line : styles.box}
    >
      <Icon
        name={isChecked ? 'check-box' : 'check-box-outline-blank'}
        color={disabledAction ? appColors.disableText : appColors.sfPrimaryColor}
      />
      {!!title && <Text style={[globalStyles.defaultText, styles.title]}>{title}</Text>}
    </Touchable>
  );
}

/**
 * The bare box is 32 wide and high, the size given to `hitSlopFor`, so the two must change
 * together. The titled line needs no extra touch area, as its height starts at `touchTarget`.
 */
const styles = StyleSheet.create({
  box: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  line: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
