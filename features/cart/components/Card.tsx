/*
 * Draws a padded white block with an optional heading above whatever children it is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

interface CardProps {
  title?: string;
  /**
   * Comes after the card's own style in the array, so a caller can override the padding or the
   * background.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white block on the grey page. */
export function Card({ title, style, children }: CardProps) {
  return (
    <View style={[styles.card, style]}>
      {!!title && (
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, backgroundColor: appColors.white },
  title: { marginBottom: 8 },
});
