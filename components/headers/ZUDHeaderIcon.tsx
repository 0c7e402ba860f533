import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { appColors, isNarrowPhone } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import type { IconName } from '../icons/Icon';

interface ZUDHeaderIconProps {
  /** Read out by screen readers. */
  title: string;
  iconName: IconName;
  color?: string;
  onPress?: () => void;
}

/** An icon button of a navigation header. */
export function ZUDHeaderIcon({
  title,
  iconName,
  color = appColors.white,
  onPress,
}: ZUDHeaderIconProps) {
  return (
    <IconButton
      icon={{ name: iconName }}
      label={title}
      onPress={onPress}
      color={color}
      size={isNarrowPhone ? 20 : 24}
    />
  );
}

/** Several of them side by side. */
export function ZUDHeaderIcons({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
