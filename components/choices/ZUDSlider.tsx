import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, touchTarget } from '@/core/theme';

interface ZUDSliderProps {
  value: number;
  maximumValue: number;
  minimumValue?: number;
  /** Distance between two values that can be chosen; any value unless given. */
  step?: number;
  /** The finger has let go. */
  onSlidingComplete: (value: number) => void;
  /** Also while the finger moves. */
  onValueChange?: (value: number) => void;
  disabled?: boolean;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A value that goes on by itself, such as the time of a sound, waits while the finger holds it. */
export function ZUDSlider({
  value,
  minimumValue = 0,
  maximumValue,
  step = 0,
  onSlidingComplete,
  style,
  ...slider
}: ZUDSliderProps) {
  const [heldFrom, setHeldFrom] = useState<number>();
  const now = heldFrom ?? value;
  return (
    <Slider
      {...slider}
      value={now}
      minimumValue={minimumValue}
      maximumValue={maximumValue}
      step={step}
      upperLimit={maximumValue}
      lowerLimit={minimumValue}
      onSlidingStart={() => setHeldFrom(value)}
      onSlidingComplete={(chosen) => {
        setHeldFrom(undefined);
        onSlidingComplete(chosen);
      }}
      minimumTrackTintColor={appColors.sfPrimaryColor}
      maximumTrackTintColor={appColors.silver}
      thumbTintColor={appColors.sfPrimaryColor}
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      aria-valuenow={Math.round(now)}
      style={[styles.slider, style]}
    />
  );
}

const styles = StyleSheet.create({ slider: { height: touchTarget } });
