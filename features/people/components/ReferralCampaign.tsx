/*
 * Shows a referral campaign as a card with its state, the days left, the podium of the leading
 * referrers and the number of participants. All of it comes from the two props; nothing is loaded
 * here. The campaign's `status` alone decides whether it is shown as live, and the end date serves
 * just to count the days.
 */
import { StyleSheet, Text, View } from 'react-native';

import { getDifferenceInDays } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import type { ReferralCampaign as Campaign, ReferralRanks } from '@/features/account';

import { Card } from './Card';
import { ReferrerPodium } from './ReferrerPodium';

/**
 * Counts from the phone's clock at the time of drawing, so the number moves on only with the next
 * render.
 */
const getDaysLeft = ({ campaignEndAt }: Campaign) => getDifferenceInDays(Date.now(), campaignEndAt);

/** The running campaign, or the last one, with those who have brought most friends. */
export function ReferralCampaign({
  campaign,
  ranks,
}: {
  campaign: Campaign;
  /**
   * The podium gets all of `topResults`, uncut; a missing number of participants is shown as 0.
   */
  ranks: ReferralRanks;
}) {
  // Every status other than exactly `ACTIVE` is shown as completed, with the dot in the other
  // colour and the text for the days left empty.
  const isActive = campaign.status === 'ACTIVE';
  return (
    <Card title={campaign.name}>
      <View style={styles.line}>
        <View style={styles.state}>
          <View style={[styles.dot, !isActive && styles.ended]} />
          <Text style={globalStyles.defaultText}>
            {isActive ? appStrings.live : appStrings.completed}
          </Text>
        </View>
        <Text style={[globalStyles.defaultText, styles.daysLeft]}>
          {isActive && `${getDaysLeft(campaign)} ${appStrings.daysleft}`}
        </Text>
      </View>
      <Text style={[globalStyles.defaultBoldText, styles.title]}>{appStrings.topreferrers}</Text>
      <ReferrerPodium referrers={ranks.topResults} />
      <Text style={[globalStyles.defaultText, styles.participants]}>
        {ranks.participatedCount ?? 0} {appStrings.peoplealreadyparticipated}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  state: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: appColors.mediumGreen },
  ended: { backgroundColor: appColors.scarlet },
  title: { marginVertical: 8, textAlign: 'center' },
  daysLeft: { flexShrink: 1, textAlign: 'right', color: appColors.nevada },
  participants: {
    marginTop: 5,
    fontFamily: appFonts.mediumFont,
    color: appColors.greenPea,
    textAlign: 'center',
  },
});
