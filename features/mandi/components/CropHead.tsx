import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, ZUDShare } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import type { PricedCrop } from '../types';
import { CropTitle } from './CropTitle';

interface CropHeadProps {
  crop: PricedCrop;
  /** What a shared link opens: the prices of this crop at the markets of this farmer. */
  commodity: string;
  userId: string;
  onMandiPress: () => void;
}

/** Stands above a crop's prices: the crop, the way to its choice of markets, and sharing. */
export function CropHead({ crop, commodity, userId, onMandiPress }: CropHeadProps) {
  return (
    <View style={styles.head}>
      <View style={styles.crop}>
        <CropTitle crop={crop} />
      </View>
      <View style={styles.actions}>
        <Touchable style={styles.select} onPress={onMandiPress} testID="selectmandis">
          <Icon set="community" name="plus-circle" size={18} color={appColors.mariner} />
          <Text style={[globalStyles.textButton, styles.selectText]}>
            {appStrings.selectmandis}
          </Text>
        </Touchable>
        <ZUDShare
          linkType="mandi"
          linkId={`${userId}-${commodity}`}
          linkFormat="UNGUESSABLE"
          linkName="Crop Mandi"
          displayText={false}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  // The way to the markets is a long word in some languages; the crop keeps its room beside it.
  crop: { maxWidth: '50%' },
  actions: { flexShrink: 1, alignItems: 'flex-end' },
  select: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 5 },
  selectText: { flexShrink: 1, color: appColors.mariner, textTransform: 'uppercase' },
});
