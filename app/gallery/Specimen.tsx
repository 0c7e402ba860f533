/*
 * Sets a small title above the samples that a gallery section passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

interface SpecimenProps {
  title: string;
  /**
   * Goes to the view around the children, so a section can lay them out in a row while the title
   * stays above.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One state of a component under its name. */
export function Specimen({ title, style, children }: SpecimenProps) {
  return (
    <View style={styles.specimen}>
      <Text style={[globalStyles.defaultSmallText, styles.title]}>{title}</Text>
      <View style={style}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { marginBottom: 20 },
  title: { marginBottom: 6, color: appColors.nevada },
});
