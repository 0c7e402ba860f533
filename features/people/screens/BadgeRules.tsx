/*
 * Shows the farmer's profile with her badge, the ladder of all badges and the steps to the next
 * one. The screen starts two reads, which are dispatched to the store, and the sections below
 * select what they need from there instead of getting props. Positions, colours and names of
 * badges are worked out by the helpers of the badge ladder.
 */
import { Fragment } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useRead, ZUDActivityIndicator, ZUDImage, ZUDScreen, ZUDStepIndicator } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { getUserFullname, getUserTypeByCode } from '@/core/utils';
import {
  getBadgesInfoApi,
  getUserBadgesDetailsApi,
  selectOwnBadge,
  useFarmerTypes,
} from '@/features/account';
import { images } from '@/src/assets/images';

import {
  getBadgeColor,
  getCurrentBadgePosition,
  getNextBadgeName,
  getNextBadgePosition,
  getStepsTitle,
} from '../badgeLadder';
import { Card } from '../components/Card';

/** The farmer's badge, the ladder of all badges, and what leads to the next one. */
export default function BadgeRules() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // Only this read decides between spinner and page.
  const ladder = useRead(language, () => dispatch(getBadgesInfoApi()), {
    select: ({ auth }) => auth.allBadgesInfo,
    held: 'show',
  });
  // The result is not used, so the page does not wait for it; the sections render again when the
  // store changes.
  useRead(language, () => dispatch(getUserBadgesDetailsApi()));

  // The spinner needs both a running read and an empty ladder, so a ladder already held stays
  // visible while it is read again. The profile stands outside this choice and is shown in either
  // case.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundarybadgerules}>
      <Profile />
      {ladder.isLoading && !ladder.data?.length ? (
        <ZUDActivityIndicator iconSize="large" />
      ) : (
        <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
          <Ladder />
          <NextBadge />
        </ScrollView>
      )}
    </ZUDScreen>
  );
}

/**
 * Without a badge the second half is left out and the person, being flexible, takes the full
 * width. With one, the two halves are equally wide.
 */
function Profile() {
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  const name = useAppSelector(({ auth }) => getUserFullname(auth.userFirstname, auth.userLastname));
  const farmerTypes = useFarmerTypes();
  // The empty string keeps the lookup below supplied with a string when no type has been selected.
  const selectedFarmer = useAppSelector(({ auth }) => auth.selectedFarmer ?? '');
  const badge = useAppSelector(selectOwnBadge);
  return (
    <View style={styles.profile}>
      <View style={styles.person}>
        <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
        <Text style={[globalStyles.titleStyle, styles.centred]}>{name}</Text>
        <Text style={[globalStyles.defaultSmallText, styles.type]}>
          {getUserTypeByCode(farmerTypes, selectedFarmer)}
        </Text>
      </View>
      {badge && (
        <View style={styles.person}>
          <View style={[styles.ring, { borderColor: getBadgeColor(badge.type) }]}>
            <ZUDImage imageUrl={badge.imageUrl} imageStyle={styles.badge} />
          </View>
          <Text style={[globalStyles.titleStyle, styles.centred]}>
            {appStrings.congratulations}
          </Text>
          <Text style={[globalStyles.defaultText, styles.centred]}>
            {appStrings.youarea + badge.type + appStrings.user}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Can still be reached with an empty ladder, once the read has ended without any badges; the card
 * is then left out altogether.
 */
function Ladder() {
  const ladder = useAppSelector(({ auth }) => auth.allBadgesInfo);
  // The first entry counts as the farmer's own badge. It is undefined when she has none, and both
  // position helpers are given that as it is.
  const own = useAppSelector(({ auth }) => auth.userBadgeData?.[0]);
  if (!ladder.length) return null;
  return (
    <Card style={styles.ladder}>
      <ZUDStepIndicator
        steps={ladder.map(({ id, type, imageUrl }) => ({ id: id ?? type, imageUrl, title: type }))}
        current={getCurrentBadgePosition(ladder, own)}
        marked={getNextBadgePosition(ladder, own)}
        color={appColors.mediumGreen}
      />
    </Card>
  );
}

/**
 * The two cards are independent: an offer can be shown without steps and steps without an offer.
 * With neither, nothing is drawn.
 */
function NextBadge() {
  const details = useAppSelector(({ auth }) => auth.nextBadgeDetails);
  const name = useAppSelector(({ auth }) =>
    getNextBadgeName(auth.allBadgesInfo, auth.userBadgeData?.[0]),
  );
  // Absent details and absent steps both become an empty list. The word for 'or' goes before each
  // step but the first, so three steps have two of them between. A step's text is also its key, so
  // the texts of one list have to differ.
  const steps = details?.stepsForNextBadge ?? [];
  return (
    <>
      {steps.length > 0 && (
        <Card title={getStepsTitle(name)}>
          {steps.map((step, index) => (
            <Fragment key={step}>
              {index > 0 && (
                <Text style={[globalStyles.defaultText, styles.or]}>({appStrings.or})</Text>
              )}
              <View style={styles.step}>
                <Image source={images.multiBadgeIcon} style={styles.bullet} accessible={false} />
                <Text style={[globalStyles.defaultText, styles.stepText]}>{step}</Text>
              </View>
            </Fragment>
          ))}
        </Card>
      )}
      {!!details?.offerDetails && (
        <Card title={appStrings.offerdetails}>
          <Text style={globalStyles.defaultText}>{details.offerDetails}</Text>
        </Card>
      )}
    </>
  );
}

/**
 * Half of this is the ring's radius, which keeps it a circle in both sizes. The badge inside is 40
 * wide and the border takes 2 on each side, so even the ring of 50 leaves 46 for it.
 */
const ring = isNarrowPhone ? 50 : 60;

const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 15,
    paddingHorizontal: 10,
    backgroundColor: appColors.white,
    ...shadow(3),
  },
  person: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 5 },
  picture: { width: 90, height: 90, borderRadius: 45, backgroundColor: appColors.whiteSmoke },
  centred: { textAlign: 'center' },
  type: { color: appColors.nevada, textAlign: 'center', textTransform: 'uppercase' },
  ring: {
    width: ring,
    height: ring,
    borderRadius: ring / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { width: 40, height: 40 },
  page: { gap: 15, padding: 15 },
  ladder: { paddingHorizontal: 0 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bullet: { width: 18, height: 18 },
  stepText: { flex: 1 },
  or: { fontFamily: appFonts.mediumFont, color: appColors.nevada, textAlign: 'center' },
});
