import { Fragment, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { appColors } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { ZUDImage } from '../media/ZUDImage';

export interface Step {
  id: string | number;
  imageUrl?: string | null;
  /** Read out in place of the picture. */
  title: string;
}

interface ZUDStepIndicatorProps {
  steps: readonly Step[];
  /** Index of the step that has been reached; none when it is missing. */
  current?: number;
  /** Index of the step with the bar beneath: the next one, or the one that was pressed. */
  marked?: number;
  onStepPress?: (index: number) => void;
  /** Of the rings and of the way that lies behind. */
  color?: string;
}

const size = 40;
const currentSize = 50;

/** Steps on a line, each a picture in a ring. Where they don't fit they can be moved sideways. */
export function ZUDStepIndicator({
  steps,
  current = -1,
  marked,
  onStepPress,
  color = appColors.sfPrimaryColor,
}: ZUDStepIndicatorProps) {
  const line = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={line}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.steps}
    >
      {steps.map(({ id, imageUrl, title }, index) => (
        <Fragment key={id}>
          {index > 0 && (
            <View
              style={[styles.way, { backgroundColor: index <= current ? color : appColors.grey }]}
            />
          )}
          <Touchable
            disabled={!onStepPress}
            onPress={() => onStepPress?.(index)}
            onLayout={({ nativeEvent: { layout } }) => {
              if (index === current)
                line.current?.scrollTo({ x: layout.x - size, animated: false });
            }}
            accessibilityRole={onStepPress ? 'button' : 'image'}
            accessibilityLabel={title}
            accessibilityState={{ selected: index === current }}
            style={styles.step}
          >
            <View
              style={[styles.ring, { borderColor: color }, index === current && styles.current]}
            >
              <ZUDImage imageUrl={imageUrl} imageStyle={styles.picture} resizeMode="contain" />
            </View>
            <View style={[styles.bar, index === marked && styles.marked]} />
          </Touchable>
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  steps: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 15, paddingVertical: 5 },
  way: { flex: 1, minWidth: 12, height: 3, marginBottom: 8 },
  step: { alignItems: 'center', justifyContent: 'center', minHeight: currentSize + 8 },
  ring: {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
  current: {
    width: currentSize,
    height: currentSize,
    borderRadius: currentSize / 2,
    borderWidth: 4,
    borderColor: appColors.sfSecondaryColor,
  },
  picture: { width: 22, height: 22 },
  bar: { width: 30, height: 3, marginTop: 5, borderRadius: 2 },
  marked: { backgroundColor: appColors.sfPrimaryColor },
});
