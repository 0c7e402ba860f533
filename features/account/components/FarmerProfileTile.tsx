import { memo } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Touchable, useOneAtATime } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, hitSlopFor } from '@/core/theme';
import { getUserTypeByCode } from '@/core/utils';

import { updateUserFollowApi } from '../actions/people';
import type { Farmer, FarmerType } from '../types';
import { PersonSummary } from './PersonSummary';

interface FarmerProfileTileProps {
  farmerData: Farmer;
  farmerTypes: readonly FarmerType[];
}

/** Somebody in a list of people, to be followed or left. */
export const FarmerProfileTile = memo(function FarmerProfileTile({
  farmerData,
  farmerTypes,
}: FarmerProfileTileProps) {
  const { id, userType, detailedLocationInfo } = farmerData;
  useLanguage();
  const dispatch = useAppDispatch();
  const isFollowed = useAppSelector(({ auth }) => auth.following.includes(id));
  const [isBusy, followOnce] = useOneAtATime();
  const state = detailedLocationInfo?.state;
  const label = isFollowed ? appStrings.following : appStrings.follow;

  return (
    <View style={styles.row} testID="farmerProfile">
      <PersonSummary person={farmerData}>
        <Text style={[globalStyles.defaultSmallText, styles.detail]}>
          {getUserTypeByCode(farmerTypes, userType ?? '')}
        </Text>
        {!!state && <Text style={[globalStyles.defaultSmallText, styles.detail]}>{state}</Text>}
      </PersonSummary>
      <Touchable
        onPress={() => followOnce(() => dispatch(updateUserFollowApi(id, !isFollowed)))}
        disabled={isBusy}
        testID="follow"
        accessibilityLabel="follow"
        accessibilityState={{ selected: isFollowed, busy: isBusy }}
        hitSlop={hitSlopFor(90, 36)}
        style={[styles.button, isFollowed && styles.followed]}
      >
        {isBusy ? (
          <ActivityIndicator color={isFollowed ? appColors.sfPrimaryColor : appColors.white} />
        ) : (
          <Text style={[globalStyles.defaultSmallText, styles.label, isFollowed && styles.green]}>
            {label}
          </Text>
        )}
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  detail: { color: appColors.dimGray },
  button: {
    minWidth: 90,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: appColors.sfPrimaryColor,
    borderRadius: 8,
    backgroundColor: appColors.sfPrimaryColor,
  },
  followed: { backgroundColor: appColors.white },
  label: { fontFamily: appFonts.mediumFont, color: appColors.white, textAlign: 'center' },
  green: { color: appColors.sfPrimaryColor },
});
