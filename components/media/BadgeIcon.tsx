import { StyleSheet } from 'react-native';

import { appStrings } from '@/core/strings';
import { hitSlopFor } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { ZUDImage } from './ZUDImage';

interface BadgeIconProps {
  /** As the service words it: having none is a badge of the type "Default". */
  badge: { type?: string; imageUrl?: string | null } | null | undefined;
  /** With it a press opens the badge rules. */
  navigation?: { navigate: (route: 'BadgeRules') => void };
}

/** A member's badge, beside their name; nothing for a member without one. */
export function BadgeIcon({ badge, navigation }: BadgeIconProps) {
  if (!badge || badge.type === 'Default') return null;
  const icon = (
    <ZUDImage imageUrl={badge.imageUrl} imageStyle={styles.badge} resizeMode="stretch" />
  );
  if (!navigation) return icon;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => navigation.navigate('BadgeRules')}
      accessibilityLabel={appStrings.badgerules}
      hitSlop={hitSlopFor(18)}
    >
      {icon}
    </Touchable>
  );
}

const styles = StyleSheet.create({ badge: { width: 18, height: 18, marginRight: 3 } });
