import { ImageBackground, ScrollView, StyleSheet, Text } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { FarmerType, FellowFarmer } from '../types';
import { FarmerCard } from './FarmerCard';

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
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {fellowFarmers.map((farmer) => (
          <FarmerCard key={farmer.id} farmerData={farmer} farmerTypes={defaultFarmerTypes} />
        ))}
      </ScrollView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 15, backgroundColor: appColors.lightGreen, ...shadow(4) },
  field: { width: '100%', height: '100%' },
  title: { marginBottom: 12, paddingHorizontal: 15 },
  row: { gap: 15, paddingHorizontal: 15, paddingBottom: 4 },
});
