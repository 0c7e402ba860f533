/*
 * Shows pictures in several frames: ZUDImage in its resize modes and without an address, a badge,
 * a grid of crop tiles and a banner. The pictures are bundled images turned into addresses by
 * addressOf. The only state is the id of the chosen crop, which a pressed tile sets and each tile
 * compares with its own.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, CropSmallTile, RPPromotionalBanner, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';
import { formatFlatListData } from '@/core/utils';
import { images } from '@/src/assets/images';

import { addressOf } from '../samples';
import { Specimen } from '../Specimen';

export function MediaSection() {
  // Has to match an id built below, or no tile starts out selected; 'crop-1' is the second one.
  const [chosen, setChosen] = useState('crop-1');
  const picture = addressOf(images.farmerIcon);
  // Five crops are one more than a row of four holds. The grid cuts the formatted list at 0 and 4,
  // so the first row takes crop-0 to crop-3 and the second begins with crop-4. Two rows end at the
  // eighth item; more crops than that would need another start value.
  const crops = [appStrings.soldout, appStrings.selectcrop, 'Chilli', 'Paddy', 'Groundnut'].map(
    (cropName, index) => ({
      id: `crop-${index}`,
      cropCode: `CROP${index}`,
      cropName,
      extraAttributes: { imageUrl: picture },
      empty: false,
    }),
  );
  return (
    <>
      <Specimen title="ZUDImage: contain, cover, stretch, none" style={styles.row}>
        <ZUDImage imageUrl={picture} imageStyle={styles.picture} />
        <ZUDImage imageUrl={picture} imageStyle={styles.picture} resizeMode="cover" />
        <ZUDImage imageUrl={picture} imageStyle={styles.picture} resizeMode="stretch" />
        <ZUDImage imageStyle={styles.picture} />
      </Specimen>
      <Specimen title="BadgeIcon" style={styles.row}>
        <Text style={globalStyles.titleStyle}>Lakshmi</Text>
        <BadgeIcon
          badge={{ imageUrl: addressOf(images.multiBadgeIcon) }}
          navigation={{ navigate: () => undefined }}
        />
      </Specimen>
      <Specimen title="CropSmallTile">
        {[0, 4].map((start) => (
          <View key={start} style={styles.gridRow}>
            {(formatFlatListData(crops, 4) ?? []).slice(start, start + 4).map((crop) => (
              <CropSmallTile
                key={crop.id}
                cropData={crop}
                isCropSelected={crop.id === chosen}
                onSelect={({ id }) => setChosen(String(id))}
              />
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen title="RPPromotionalBanner">
        <RPPromotionalBanner
          bannerData={{
            id: 1,
            bannerMedia: [addressOf(images.plantingImg)],
            bannerName: appStrings.helpguide,
            label: appStrings.buynow,
          }}
        />
      </Specimen>
    </>
  );
}

/**
 * The border shows the frame of 72 by 48 itself, so that the resize modes can be told apart and
 * the image without an address still has a visible place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 72, height: 48, borderWidth: 1, borderColor: '#dddddd' },
  gridRow: { flexDirection: 'row' },
});
