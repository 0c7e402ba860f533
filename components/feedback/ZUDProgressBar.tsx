/*
 * Draws a share of a whole as a filled track and tells screen readers the same percentage.
 */
import { StyleSheet, View } from 'react-native';

import { appColors } from '@/core/theme';

interface ZUDProgressBarProps {
  /** From 0 to 1. */
  progressData: number;
}

export function ZUDProgressBar({ progressData }: ZUDProgressBarProps) {
  // `|| 0` catches NaN, which would pass through both limits. So 0.456 gives 46, 1.7 gives 100,
  // and -0.2 or NaN gives 0.
  const percent = Math.round(Math.min(1, Math.max(0, progressData || 0)) * 100);
  return (
    <View
      style={styles.track}
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percent }}
    >
      <View style={[styles.bar, { width: `${percent}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: appColors.mediumGreenQtr,
  },
  bar: { height: '100%', borderRadius: 3, backgroundColor: appColors.sfPrimaryColor },
});
