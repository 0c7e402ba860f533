import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** Opacity while pressed. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pressable that dims: for chips, tiles, rows and icons. */
export function Touchable({
  pressedOpacity = 0.5,
  accessibilityState: state,
  style,
  ...pressable
}: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      // The browser knows the state by these names only, the phone by them too.
      aria-selected={state?.selected}
      aria-checked={state?.checked}
      aria-expanded={state?.expanded}
      aria-disabled={state?.disabled}
      aria-busy={state?.busy}
      {...pressable}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
