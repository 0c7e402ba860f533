import { ImageBackground, StyleSheet, Text } from 'react-native';

import { CardRail } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { FarmerType, FellowFarmer } from '../types';
import { FarmerCard, farmerCardWidth } from './FarmerCard';

interface FellowFarmerSectionProps {
  fellowFarmers: readonly FellowFarmer[];
  defaultFarmerTypes: readonly FarmerType[];
}

/** Farmers whom the service suggests to follow, in a row. */
export function FellowFarmerSection({
  fellowFarmers,
  defaultFarmerTypes,
}: FellowFarmerSectionProps) {
  return (
    <ImageBackground
      source={images.followFarmerBG}
      resizeMode="cover"
      style={styles.panel}
      imageStyle={styles.field}
      testID="fellowFarmers"
    >
      <Text style={[globalStyles.titleStyle, styles.title]}>
        {appStrings.followfarmersfromnearregion}
      </Text>
      <CardRail
        items={fellowFarmers}
        getKey={({ id }) => id}
        cardWidth={farmerCardWidth + gap}
        style={styles.row}
        renderCard={(farmer) => <FarmerCard farmerData={farmer} farmerTypes={defaultFarmerTypes} />}
      />
    </ImageBackground>
  );
}

const gap = 15;

const styles = StyleSheet.create({
  panel: { paddingVertical: 15, backgroundColor: appColors.lightGreen, ...shadow(4) },
  field: { width: '100%', height: '100%' },
  title: { marginBottom: 12, paddingHorizontal: 15 },
  row: { paddingHorizontal: 15, paddingBottom: 4 },
});
