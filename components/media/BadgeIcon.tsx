import { StyleSheet } from 'react-native';

import { appStrings } from '@/core/strings';
import { hitSlopFor } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { ZUDImage } from './ZUDImage';

interface BadgeIconProps {
  badgeIconUrl?: string | null;
  /** With it a press opens the badge rules. */
  navigation?: { navigate: (route: 'BadgeRules') => void };
}

/** A member's badge, beside their name. */
export function BadgeIcon({ badgeIconUrl, navigation }: BadgeIconProps) {
  const badge = <ZUDImage imageUrl={badgeIconUrl} imageStyle={styles.badge} resizeMode="stretch" />;
  if (!navigation) return badge;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => navigation.navigate('BadgeRules')}
      accessibilityLabel={appStrings.badgerules}
      hitSlop={hitSlopFor(18)}
    >
      {badge}
    </Touchable>
  );
}

const styles = StyleSheet.create({ badge: { width: 18, height: 18, marginRight: 3 } });
