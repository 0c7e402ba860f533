/*
 * Lists the referrers from the fourth on and, below them, the farmer's own rank when she isn't
 * among the results. The data comes from `ranks`; the user id from the auth state serves to look
 * for her in `topResults`. Who stands on the podium follows from the order of that list, not from
 * the `rank` of its entries, so it has to come sorted. Both parts are drawn by `RankRow` and so
 * look alike.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ZUDImage } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';
import type { ReferralRanks } from '@/features/account';

import { Card } from './Card';

/** They stand on the podium. */
const PODIUM_PLACES = 3;

/** Everybody behind the podium, and the farmer's own place when she is further down. */
export function ReferralRanking({ ranks }: { ranks: ReferralRanks }) {
  // Read before the early return below, because React needs the same hooks on every render.
  const userId = useAppSelector(({ auth }) => auth.userId);
  const { topResults, specificUserFirstName, specificUserLastName, specificUserprofilePic } = ranks;
  // With three results or fewer nobody is left behind the podium, and the whole card is dropped,
  // the own rank included. With five, the fourth and the fifth get a row.
  if (topResults.length <= PODIUM_PLACES) return null;
  // Her row needs a first name, a last name and a picture; if one is missing or empty, it is left
  // out. The last condition looks through all the results, podium included, so that she isn't
  // shown twice.
  const showsOwnRank =
    !!specificUserFirstName &&
    !!specificUserLastName &&
    !!specificUserprofilePic &&
    !topResults.some(({ referredUserId }) => referredUserId === userId);
  return (
    <Card style={styles.table}>
      <View style={styles.heading}>
        <Text style={globalStyles.defaultBoldText}>{appStrings.rank}</Text>
        <Text style={globalStyles.defaultBoldText}>{appStrings.referrals}</Text>
      </View>
      {topResults.slice(PODIUM_PLACES).map((referrer) => (
        <RankRow
          key={referrer.referredUserId}
          rank={referrer.rank}
          picture={referrer.profilePic}
          name={getUserFullname(referrer.referredFirstName, referrer.referredLastName)}
          state={referrer.state}
          count={referrer.invitedUsersCount}
        />
      ))}
      {showsOwnRank && (
        <View style={styles.own} testID="ownRank">
          <Text style={globalStyles.titleStyle}>{appStrings.yourrank}</Text>
          <RankRow
            rank={ranks.specificUserRank}
            picture={specificUserprofilePic}
            name={getUserFullname(specificUserFirstName, specificUserLastName)}
            state={ranks.specificUserState}
            count={ranks.specificUserInvitedCount}
          />
        </View>
      )}
    </Card>
  );
}

/**
 * All but the name may be missing: rank and count then show 0, and the line for the state is left
 * out.
 */
interface RankRowProps {
  rank?: number | null;
  picture?: string | null;
  name: string;
  state?: string | null;
  count?: number | null;
}

/**
 * `!!state` matters for an empty text, which would otherwise stand directly in a `View`, where
 * React Native allows no text.
 */
const RankRow = ({ rank, picture, name, state, count }: RankRowProps) => (
  <View style={styles.row} testID="rankRow">
    <Text style={[globalStyles.defaultText, styles.rank]}>{rank ?? 0}</Text>
    <ZUDImage imageUrl={picture} imageStyle={styles.picture} resizeMode="cover" />
    <View style={styles.texts}>
      <Text style={globalStyles.defaultBoldText}>{name}</Text>
      {!!state && <Text style={[globalStyles.defaultSmallText, styles.state]}>{state}</Text>}
    </View>
    <Text style={[globalStyles.defaultText, styles.count]}>{count ?? 0}</Text>
  </View>
);

/**
 * The rows bring their own padding and upper border, so `table` sets the card's gap of 10 to 0;
 * otherwise it would pull them apart.
 */
const styles = StyleSheet.create({
  table: { gap: 0 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: appColors.sfBorder,
  },
  rank: { minWidth: 28, color: appColors.nevada },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: appColors.whiteSmoke },
  texts: { flex: 1 },
  state: { color: appColors.nevada },
  count: { fontFamily: appFonts.mediumFont, color: appColors.greenPea },
  own: {
    gap: 6,
    marginTop: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: appColors.scratchCardColor,
  },
});
