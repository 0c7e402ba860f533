/*
 * Draws the line that names a member: picture, badge and name, with details beneath and room for
 * extra content at the end. The member part is one pressable area; the children stand beside it,
 * so pressing a button among them doesn't count as a press on the member.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, Touchable, ZUDImage } from '@/components';
import { appColors, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import type { ForumUser } from '../types';

interface MemberLineProps {
  /**
   * Undefined is allowed, for a post or comment whose author isn't known.
   */
  member: ForumUser | undefined;
  /** Without it the line is only read. */
  onPress?: () => void;
  /** Below the name. */
  details: ReactNode;
  /** At the right end. */
  children?: ReactNode;
}

/** Who wrote a post or a comment: the picture, the badge and the name. */
export function MemberLine({ member, onPress, details, children }: MemberLineProps) {
  // The empty object lets the destructuring succeed without a member. Picture, badge and both
  // names are then undefined and are passed on as such.
  const { profilePic, firstName, lastName, badgesData } = member ?? {};
  const name = getUserFullname(firstName, lastName);
  return (
    <View style={styles.row}>
      <Touchable
        pressedOpacity={0.9}
        onPress={onPress}
        disabled={!onPress}
        testID="author"
        accessibilityLabel={name}
        style={styles.member}
      >
        <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
        <View style={styles.texts}>
          <View style={styles.line}>
            <BadgeIcon badge={badgesData} />
            <Text style={[globalStyles.defaultBoldText, styles.name]}>{name}</Text>
          </View>
          <View style={styles.line}>{details}</View>
        </View>
      </Touchable>
      {children}
    </View>
  );
}

/**
 * The flex of member takes the width that the children leave, and flexShrink lets a long name wrap
 * beside the badge instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 42, height: 42, borderRadius: 14, backgroundColor: appColors.whiteSmoke },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  name: { flexShrink: 1 },
});
