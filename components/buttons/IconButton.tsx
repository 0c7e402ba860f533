import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { touchTarget } from '@/core/theme';

import { Icon, type IconReference } from '../icons/Icon';
import { Touchable } from './Touchable';

export interface IconButtonProps {
  icon: IconReference;
  /** Read out by screen readers: an icon says nothing to them. */
  label: string;
  onPress?: () => void;
  size?: number;
  color?: string;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon that can be pressed, with a full touch target around it. */
export function IconButton({
  icon,
  label,
  onPress,
  size,
  color,
  disabled,
  testID,
  style,
}: IconButtonProps) {
  return (
    <Touchable
      onPress={() => onPress?.()}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={label}
      style={[styles.target, disabled && styles.disabled, style]}
    >
      <Icon {...icon} size={size} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  target: {
    width: touchTarget,
    height: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
