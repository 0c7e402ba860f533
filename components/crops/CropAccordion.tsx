/*
 * Shows the crops of one type as tiles under a header that folds them away. Being open or closed
 * is the group's own state, while the choice belongs to the caller: the chosen ids come in, and
 * the selection handler is passed on to each tile.
 */
import { memo, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { CropTile, type CatalogueCrop } from './CropTile';

interface CropAccordionProps<Crop extends CatalogueCrop> {
  cropContent: { cropType: string; plants: readonly Crop[] };
  cropSelectionHandler: (crop: Crop) => void;
  /** The crops that are drawn as chosen. */
  selectedIds?: readonly string[];
}

const none: readonly string[] = [];

/**
 * `memo` would lose the type parameter, so the export casts the wrapped component back to this
 * one's type. Memoising only helps while the caller passes the same objects again: a new
 * `selectedIds` array with equal ids still draws the group anew.
 */
function CropAccordionView<Crop extends CatalogueCrop>({
  cropContent: { cropType, plants },
  cropSelectionHandler,
  selectedIds = none,
}: CropAccordionProps<Crop>) {
  // Closing removes the tiles instead of hiding them, so they are mounted afresh on opening.
  const [isOpen, setIsOpen] = useState(true);

  const toggleExpand = () => {
    // Must come before the state change, because it animates the next layout, which is the one
    // that change brings about.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };

  return (
    <View style={styles.group}>
      <Touchable
        style={styles.header}
        onPress={toggleExpand}
        accessibilityLabel={cropType}
        accessibilityState={{ expanded: isOpen }}
      >
        <Text style={[globalStyles.titleStyle, styles.title]}>{cropType}</Text>
        <Icon
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          color={appColors.sfPrimaryColor}
        />
      </Touchable>
      {isOpen && (
        <View style={globalStyles.rowWrap}>
          {plants.map((crop) => (
            <CropTile
              key={crop.id}
              cropData={crop}
              isCropSelected={selectedIds.includes(crop.id)}
              onSelect={cropSelectionHandler}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** The crops of one type, four to a line, under a header that opens and closes them. */
export const CropAccordion = memo(CropAccordionView) as typeof CropAccordionView;

const styles = StyleSheet.create({
  group: {
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
  },
  title: { flex: 1, textTransform: 'capitalize' },
});
