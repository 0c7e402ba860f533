import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, ZUDImage } from '@/components';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';

import type { FarmerType } from '../types';

interface FarmerTileProps {
  farmerData: FarmerType;
  onFarmerSelect: (id: string, title: string) => void;
  farmerSelectedFlag: boolean;
  selectedFarmer?: string | null;
}

export function FarmerTile({
  farmerData: { id, title, imagePath },
  onFarmerSelect,
  farmerSelectedFlag,
  selectedFarmer,
}: FarmerTileProps) {
  const isSelected = farmerSelectedFlag && selectedFarmer === id;
  return (
    <Touchable
      style={[styles.tile, isSelected && styles.selected]}
      onPress={() => onFarmerSelect(id, title)}
      testID={id}
      accessibilityLabel={title}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
    >
      <ZUDImage imageUrl={imagePath} imageStyle={styles.picture} />
      <Text style={[globalStyles.titleStyle, styles.title]}>{title}</Text>
      <View style={styles.mark}>
        {isSelected && <Icon name="check-circle" color={appColors.sfPrimaryColor} />}
      </View>
    </Touchable>
  );
}

const pictureSide = isNarrowPhone ? 50 : 80;

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  selected: { borderColor: appColors.sfPrimaryColor },
  picture: { width: pictureSide, height: pictureSide },
  title: { flex: 1 },
  mark: { width: 30 },
});
