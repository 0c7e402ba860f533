import { memo } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, CutText, Icon, IconButton, ZUDImage } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';
import { getUserFullname, getUserTypeByCode } from '@/core/utils';

import { removeFellowFarmerAfterCancel } from '../actions/flags';
import type { FarmerType, FellowFarmer } from '../types';
import { FollowButton } from './FollowButton';

export const farmerCardWidth = 160;

interface FarmerCardProps {
  farmerData: FellowFarmer;
  farmerTypes: readonly FarmerType[];
}

/** The card fades out, the others close up. */
const animateLeaving = () =>
  LayoutAnimation.configureNext({
    duration: 300,
    update: { type: 'easeInEaseOut' },
    delete: { type: 'easeInEaseOut', property: 'opacity', duration: 100 },
  });

/** A suggested farmer: followed or sent away, she leaves the row. */
export const FarmerCard = memo(function FarmerCard({ farmerData, farmerTypes }: FarmerCardProps) {
  const { id, firstName, lastName, profilePic, userType, badgesData, place } = farmerData;
  const dispatch = useAppDispatch();
  const name = getUserFullname(firstName, lastName);

  const dismiss = () => {
    animateLeaving();
    dispatch(removeFellowFarmerAfterCancel(id));
  };

  return (
    <View style={styles.card} testID="fellowFarmer">
      <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
      <View style={styles.line}>
        <BadgeIcon badge={badgesData} />
        <CutText numberOfLines={2} style={[globalStyles.defaultBoldText, styles.name]}>
          {name}
        </CutText>
      </View>
      <Text style={[globalStyles.defaultSmallText, styles.detail]} numberOfLines={1}>
        {getUserTypeByCode(farmerTypes, userType ?? '')}
      </Text>
      {!!place && (
        <View style={styles.line}>
          <Icon set="community" name="map-marker" size={14} color={appColors.dimGray} />
          <Text style={[globalStyles.defaultSmallText, styles.place]} numberOfLines={1}>
            {place}
          </Text>
        </View>
      )}
      <View style={styles.foot}>
        <FollowButton of={id} onSaved={animateLeaving} isLarge />
      </View>
      <IconButton
        icon={{ name: 'close' }}
        label={`${name}, ${appStrings.remove}`}
        testID="dismissFarmer"
        size={18}
        color={appColors.dimGray}
        onPress={dismiss}
        style={styles.close}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: farmerCardWidth,
    alignItems: 'center',
    padding: 12,
    borderRadius: 12,
    backgroundColor: appColors.white,
    ...shadow(3),
  },
  picture: { width: 64, height: 64, borderRadius: 32, backgroundColor: appColors.whiteSmoke },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  name: { flexShrink: 1, textAlign: 'center' },
  detail: { marginTop: 2, color: appColors.dimGray },
  place: { flexShrink: 1, marginLeft: 2, color: appColors.dimGray },
  foot: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end', paddingTop: 10 },
  close: { position: 'absolute', top: 0, right: 0 },
});
