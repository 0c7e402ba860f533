/*
 * Shows how many friends the farmer has invited, the referral campaign with its ranking, the steps
 * to follow and a button that shares her link. The invitation data is required: without it the
 * screen shows only an indicator or an error. The campaign is extra and fills in its cards
 * whenever it arrives. Its ranking is asked for after the campaign itself, because that request
 * needs the campaign's dates.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  Error,
  Icon,
  Touchable,
  useShareLink,
  useRead,
  ZUDActivityIndicator,
  ZUDButton,
  ZUDCarousel,
  ZUDImage,
  ZUDScreen,
} from '@/components';
import { useNavigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import {
  fetchInvitedUsersApi,
  getReferralCampaignDetailsApi,
  getUsersReferralRankDetailsApi,
  selectAdditionalSetting,
  type InvitedUsers,
} from '@/features/account';

import { Card } from '../components/Card';
import { ReferralCampaign } from '../components/ReferralCampaign';
import { ReferralRanking } from '../components/ReferralRanking';

/** How many friends the farmer has brought, what that is good for, and the way to bring another. */
export default function ReferFriend() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The language is the key, so changing it reads the texts of the page anew.
  const invited = useRead(language, () => dispatch(fetchInvitedUsersApi()), {
    // The store may hold null, which is turned into undefined, the one value that stands for no
    // data here.
    select: ({ auth }) => auth.invitedUsersList ?? undefined,
    held: 'show',
  });
  const { campaign, ranks } = useCampaign();

  // Data that is held wins over loading and failure, so a failed reload leaves the page standing.
  // The share button comes only with the full page below.
  if (!invited.data) {
    return (
      <ZUDScreen errorTitle={appStrings.errorboundaryreferdetails}>
        {invited.isLoading ? (
          <ZUDActivityIndicator iconSize="large" />
        ) : (
          <Error tryAgainHandler={invited.reload} />
        )}
      </ZUDScreen>
    );
  }
  const { infoImageUrl, steps, disClaimer } = invited.data;
  // Without a campaign, or with one that has no pictures, this is an empty list and the winners'
  // card is left out.
  const winners = campaign?.media ?? [];
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryreferdetails} footer={<ShareButton />}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ZUDImage imageUrl={infoImageUrl} imageStyle={styles.banner} resizeMode="cover" />
        <View style={styles.page}>
          <InvitedCount count={invited.data.invitedUsersCount} />
          {campaign && ranks && <ReferralCampaign campaign={campaign} ranks={ranks} />}
          {ranks && <ReferralRanking ranks={ranks} />}
          {steps.length > 0 && <HowToRefer steps={steps} />}
          {winners.length > 0 && (
            <Card title={appStrings.winners}>
              <ZUDCarousel
                carouselData={winners.map((imageUrl) => ({ id: imageUrl, imageUrl }))}
                isAutoScroll
              />
            </Card>
          )}
          <Card title={`${appStrings.disclaimer}:`}>
            <Text style={globalStyles.defaultText}>{disClaimer}</Text>
          </Card>
        </View>
      </ScrollView>
    </ZUDScreen>
  );
}

/** The campaign and its ranking, as far as there is one. They come in their own time. */
function useCampaign() {
  const dispatch = useAppDispatch();
  const isOn = !!useAppSelector(selectAdditionalSetting('enableReferralCampaign'));
  const campaign = useAppSelector(({ auth }) => auth.referralCampaignDetails);
  const ranks = useAppSelector(({ auth }) => auth.usersReferralRankDetails);
  // An empty object counts as no campaign, just like null. The setting has to be on as well, so
  // details still in the store don't show once it is off.
  const hasCampaign = isOn && Object.keys(campaign ?? {}).length > 0;

  // Runs again when the setting turns on, which may be after the screen was opened.
  useEffect(() => {
    if (isOn) startAndForget(dispatch(getReferralCampaignDetailsApi()));
  }, [dispatch, isOn]);
  useEffect(() => {
    // On the first run the campaign is often still on its way. The effect runs again once it is in
    // the store, and only then are there dates to send.
    if (!hasCampaign) return;
    const { campaginStartAt = '', campaignEndAt = '' } = campaign;
    startAndForget(dispatch(getUsersReferralRankDetailsApi(campaginStartAt, campaignEndAt)));
  }, [dispatch, hasCampaign, campaign]);

  // The ranks hang on the setting alone, so the ranking can be shown without a campaign, while the
  // campaign's card needs both.
  return { campaign: hasCampaign ? campaign : undefined, ranks: isOn ? ranks : null };
}

/**
 * With a count of 0, or none at all, the card can't be pressed and has no arrow, as the list
 * behind it would be empty. From 1 on it leads to the friends.
 */
function InvitedCount({ count = 0 }: { count?: number }) {
  const navigate = useNavigate();
  return (
    <Touchable
      disabled={!count}
      onPress={() => navigate('ReferredList')}
      testID="invitedUsers"
      style={styles.count}
    >
      <View style={styles.countTexts}>
        <Text style={[globalStyles.titleStyle, styles.onGreen]}>
          {appStrings.loggedviareferral}
        </Text>
        <Text style={[globalStyles.defaultSmallText, styles.onGreen]}>
          {appStrings.referredfriendswhohavelogged}
        </Text>
      </View>
      <Text style={[globalStyles.header3Style, styles.number]}>{count}</Text>
      {count > 0 && <Icon name="chevron-right" size={24} color={appColors.white} />}
    </Touchable>
  );
}

/**
 * The numbers come from the position and not from the data: the first entry, at index 0, is shown
 * as step 1. The content serves as key, so it has to differ from step to step.
 */
const HowToRefer = ({ steps }: { steps: InvitedUsers['steps'] }) => (
  <Card title={`${appStrings.howtorefer}:`}>
    {steps.map(({ image, content }, index) => (
      <View key={content} style={styles.step}>
        <ZUDImage imageUrl={image} imageStyle={styles.stepPicture} />
        <View style={styles.stepTexts}>
          <Text style={globalStyles.defaultBoldText}>
            {appStrings.step} {index + 1}
          </Text>
          <Text style={globalStyles.defaultText}>{content}</Text>
        </View>
      </View>
    ))}
  </Card>
);

function ShareButton() {
  const [isSharing, share] = useShareLink();
  // The user's id is read at the press, so the link carries whoever is signed in at that moment.
  const referHandler = () =>
    share({
      linkType: 'ReferFriend',
      linkId: getSession().userId,
      linkFormat: 'SHORT',
      linkName: 'App Referral',
      event: { name: 'refer_friend', contextName: 'other', action: 'refer' },
    });
  return (
    <ZUDButton
      id="referFriend"
      icon={{ name: 'share' }}
      title={appStrings.share}
      isLoading={isSharing}
      onSelect={referHandler}
    />
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 400, backgroundColor: appColors.whiteSmoke },
  page: { gap: 15, padding: 15 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderRadius: 10,
    backgroundColor: appColors.sfPrimaryColor,
  },
  countTexts: { flex: 1, gap: 2 },
  onGreen: { color: appColors.white },
  number: { fontFamily: appFonts.boldFont, color: appColors.white },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stepPicture: { width: 40, height: 40 },
  stepTexts: { flex: 1 },
});
