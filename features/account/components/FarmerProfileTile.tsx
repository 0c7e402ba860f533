import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';
import { getUserTypeByCode } from '@/core/utils';

import type { Farmer, FarmerType } from '../types';
import { FollowButton } from './FollowButton';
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
  const state = detailedLocationInfo?.state;

  return (
    <View style={styles.row} testID="farmerProfile">
      <PersonSummary person={farmerData}>
        <Text style={[globalStyles.defaultSmallText, styles.detail]}>
          {getUserTypeByCode(farmerTypes, userType ?? '')}
        </Text>
        {!!state && <Text style={[globalStyles.defaultSmallText, styles.detail]}>{state}</Text>}
      </PersonSummary>
      <FollowButton of={id} />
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
});
