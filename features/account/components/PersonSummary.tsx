/*
 * Lays out a person's picture beside a column with badge, name and whatever the caller passes as
 * children. It returns a fragment, so the caller must supply the row that places picture and texts
 * side by side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, ZUDImage } from '@/components';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import type { Farmer } from '../types';

interface PersonSummaryProps {
  person: Pick<Farmer, 'firstName' | 'lastName' | 'profilePic' | 'badgesData'>;
  /** What stands below the name. */
  children: ReactNode;
}

/** The picture, badge and name of somebody in a row of a list. */
export const PersonSummary = ({ person, children }: PersonSummaryProps) => (
  <>
    <ZUDImage imageUrl={person.profilePic} imageStyle={styles.picture} resizeMode="cover" />
    <View style={styles.texts}>
      <View style={styles.line}>
        <BadgeIcon badge={person.badgesData} />
        <Text style={[globalStyles.defaultBoldText, styles.name]}>
          {getUserFullname(person.firstName, person.lastName)}
        </Text>
      </View>
      {children}
    </View>
  </>
);

/**
 * Width and height of the picture; half of it rounds the picture to a circle, 50 giving a radius
 * of 25.
 */
const side = isNarrowPhone ? 40 : 50;

/**
 * The texts take the width left by the picture, and the name may shrink, so a long one wraps
 * beside the badge.
 */
const styles = StyleSheet.create({
  picture: {
    width: side,
    height: side,
    borderRadius: side / 2,
    backgroundColor: appColors.whiteSmoke,
  },
  texts: { flex: 1, gap: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
