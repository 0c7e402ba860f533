/*
 * A rounded white panel with an optional title above its children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, globalStyles, shadow } from '@/core/theme';

interface CardProps {
  /**
   * Missing or empty leaves the header out; an empty text must not stand directly in a `View`.
   */
  title?: string;
  /**
   * Applied after the panel's own style, so it can override it, the gap of 10 for example.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** White panel of a page that has several. */
export const Card = ({ title, style, children }: CardProps) => (
  <View style={[styles.card, style]}>
    {!!title && (
      <Text accessibilityRole="header" style={globalStyles.titleStyle}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 15,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(2),
  },
});
