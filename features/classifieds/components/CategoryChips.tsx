/*
 * Draws a titled row of chips that scrolls sideways: one for all ads, then one for each category.
 * It keeps no choice of its own: the parent passes the chosen id in, a press hands the next id out
 * through onChoose, and the chips look different only once the parent renders again with it.
 * Touching the row also puts the keyboard away.
 */
import { Image, Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';

import { CutText, Touchable, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { AdCategory } from '../types';

interface CategoryChipsProps {
  categories: readonly AdCategory[];
  /** Empty while all are shown. */
  chosenId: string;
  /** Called with an empty id for all. */
  onChoose: (categoryId: string) => void;
}

/** Narrows the ads to one category; a second press on it shows all again. */
export function CategoryChips({ categories, chosenId, onChoose }: CategoryChipsProps) {
  // With '7' chosen, a press on chip '7' sends '' and a press on chip '9' sends '9'. The empty id
  // is falsy, which is what marks the first chip as chosen. A category with an empty media list
  // hands its chip no icon.
  return (
    <View style={styles.band}>
      <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
        {appStrings.categories}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onTouchStart={Keyboard.dismiss}
        contentContainerStyle={styles.row}
      >
        <Chip id="all" name={appStrings.all} isChosen={!chosenId} onPress={() => onChoose('')} />
        {categories.map(({ id, name, media }) => (
          <Chip
            key={id}
            id={id}
            name={name}
            icon={media[0]?.mediaUrl}
            isChosen={id === chosenId}
            onPress={() => onChoose(id === chosenId ? '' : id)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ChipProps {
  /**
   * Doubles as the test id. The value 'all' is reserved for the first chip, because it selects the
   * bundled picture instead of one from the media store.
   */
  id: string;
  name: string;
  /** Path in the media store; without one, the picture for all. */
  icon?: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Being chosen changes the border, the fill and the font of the name; the accessibility state
 * tells the same to screen readers.
 */
const Chip = ({ id, name, icon, isChosen, onPress }: ChipProps) => (
  <Touchable
    onPress={onPress}
    testID={id}
    accessibilityLabel={name}
    accessibilityState={{ selected: isChosen }}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    {id === 'all' ? (
      <Image source={images.allCategoriesIcon} style={globalStyles.icon36} accessible={false} />
    ) : (
      <ZUDImage imageUrl={icon} imageStyle={globalStyles.icon36} />
    )}
    <CutText
      numberOfLines={2}
      style={[globalStyles.defaultSmallText, styles.name, isChosen && styles.chosenName]}
    >
      {name}
    </CutText>
  </Touchable>
);

const styles = StyleSheet.create({
  band: { marginBottom: 10, paddingVertical: 10, backgroundColor: appColors.white },
  title: { paddingHorizontal: 15 },
  row: { gap: 8, paddingTop: 8, paddingHorizontal: 15 },
  chip: {
    // As wide as a long word needs.
    minWidth: 88,
    maxWidth: 150,
    alignItems: 'center',
    gap: 4,
    padding: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.sfBorder,
  },
  chosen: { borderColor: appColors.sfPrimaryColor, backgroundColor: appColors.mintCreamMPCard },
  name: { textAlign: 'center' },
  chosenName: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
