/*
 * Draws up to three referrers as a podium of three columns of equal width. The order of the
 * caller's array decides the places, since nothing is sorted here: the first entry goes to the
 * middle column, the second to the column before it and the third to the one after. Each filled
 * column hands its entry to one shared cell, which lays out picture, rank, name, state and invited
 * count.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CutText, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';
import type { ReferralRanks } from '@/features/account';

/**
 * Taken from the element of the ranking's own list, so a change to that type reaches the podium
 * without a second declaration.
 */
export type Referrer = ReferralRanks['topResults'][number];

/** The best three, the first one raised in the middle. */
export function ReferrerPodium({ referrers }: { referrers: readonly Referrer[] }) {
  // A short list leaves the later names undefined, and their cells are skipped. The columns
  // themselves are still drawn, so with one referrer she keeps the middle third and does not
  // spread over the row.
  const [first, second, third] = referrers;
  return (
    <View style={styles.podium}>
      <View style={[styles.column, styles.lower]}>
        {second && <Place referrer={second} rank={second.rank} size={64} />}
      </View>
      <View style={styles.column}>{first && <Place referrer={first} rank={1} size={90} />}</View>
      <View style={[styles.column, styles.lower]}>
        {third && <Place referrer={third} rank={third.rank} size={64} />}
      </View>
    </View>
  );
}

/**
 * The size is both width and height of the picture and half of it is the radius, so 90 gives a
 * circle of radius 45 and 64 one of radius 32.
 */
function Place({ referrer, rank, size }: { referrer: Referrer; rank: number; size: number }) {
  const { profilePic, referredFirstName, referredLastName, state, invitedUsersCount } = referrer;
  // Gold follows the rank and not the column: a second entry whose own rank is 1, as in a tie,
  // gets the gold border and badge too, at the smaller size.
  const isFirst = rank === 1;
  return (
    <View style={styles.place} testID="podiumPlace">
      <View>
        <ZUDImage
          imageUrl={profilePic}
          resizeMode="cover"
          imageStyle={[
            styles.picture,
            { width: size, height: size, borderRadius: size / 2 },
            isFirst && styles.firstPicture,
          ]}
        />
        <View style={[styles.badge, isFirst && styles.firstBadge]}>
          <Text style={[globalStyles.defaultBoldText, styles.badgeText]}>{rank}</Text>
        </View>
      </View>
      <Text numberOfLines={2} style={[globalStyles.defaultBoldText, styles.centred]}>
        {getUserFullname(referredFirstName, referredLastName)}
      </Text>
      <CutText numberOfLines={1} style={[globalStyles.defaultSmallText, styles.state]}>
        {state}
      </CutText>
      <View style={styles.pill}>
        <Text style={[globalStyles.defaultSmallText, styles.pillText]}>
          {appStrings.referred} {invitedUsersCount}
        </Text>
      </View>
    </View>
  );
}

/**
 * The badge's top margin of -14 pulls it over the lower edge of the picture, by a little more than
 * half its height of 26. Its width is only a minimum, so a longer rank widens it.
 */
const styles = StyleSheet.create({
  podium: { flexDirection: 'row', gap: 6 },
  column: { flex: 1 },
  lower: { marginTop: 80 },
  place: { alignItems: 'center', gap: 4 },
  picture: {
    borderWidth: 2,
    borderColor: appColors.vistaBlue,
    backgroundColor: appColors.whiteSmoke,
  },
  firstPicture: { borderColor: appColors.Gold },
  badge: {
    minWidth: 26,
    height: 26,
    marginTop: -14,
    paddingHorizontal: 4,
    borderRadius: 13,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.vistaBlue,
  },
  firstBadge: { backgroundColor: appColors.Gold },
  badgeText: { color: appColors.bokaraGrey },
  centred: { textAlign: 'center' },
  state: { color: appColors.nevada, textAlign: 'center' },
  pill: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: appColors.lightGreen,
  },
  pillText: { fontFamily: appFonts.mediumFont, color: appColors.greenPea, textAlign: 'center' },
});
