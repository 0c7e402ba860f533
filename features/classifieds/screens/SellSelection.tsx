/*
 * Lets the farmer choose a category in a band at the top and then one of its sub-categories in the
 * list below. Choosing a category only changes what is listed. Choosing a sub-category reads the
 * position of the phone and, if there is one, opens Sell with both ids and the coordinates. While
 * the position is being read an overlay covers the wait, and a guard keeps a second reading from
 * starting.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  CutText,
  Error,
  Touchable,
  useOneAtATime,
  useRead,
  ZUDActivityIndicator,
  ZUDImage,
  ZUDOverlayIndicator,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { readOwnPosition, type PositionRefusal } from '@/core/position';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { fetchCategoriesApi } from '../actions/lists';
import type { AdCategory, AdSubCategory } from '../types';

/** What a farmer is told who has not refused just now herself. */
const refusalTexts: Partial<Record<PositionRefusal, StringKey>> = {
  denied: 'erroraccessdenied',
  blocked: 'notedevicelocationblocked',
  noFix: 'erroraccessdenied',
};

/** The first step of an ad: what kind of thing it offers. Each new ad starts from where the phone is. */
export default function SellSelection({ navigation }: ScreenProps<'SellSelection'>) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  // Takes the categories from the store's slice. The language is part of the read, so a change of
  // language asks for them again.
  const { data, isLoading, hasFailed, reload } = useRead(
    language,
    (signal) => dispatch(fetchCategoriesApi(signal)),
    { select: ({ ravkoBazaar }) => ravkoBazaar.categories, held: 'show' },
  );
  const categories = data ?? [];
  const [chosenId, setChosenId] = useState<string>();
  // Derived at each render and not stored, so it can't point to a category that is gone. Before
  // the first tap, or when a new read no longer holds the chosen id, the first category counts;
  // with an empty list it is undefined.
  const chosen = categories.find(({ id }) => id === chosenId) ?? categories[0];
  const [isLocating, locateOnce] = useOneAtATime();

  const onSubCategorySelection = ({ id, catId }: AdSubCategory) =>
    locateOnce(async () => {
      const { position, refusal } = await readOwnPosition();
      // Finding a position can take a while. If the farmer has left this screen by then, she is
      // neither shown a message nor pushed into the form.
      if (!navigation.isFocused()) return;
      // Refusals without an entry in refusalTexts give no text. For those the selection ends
      // silently at the check for a position below.
      const text = refusal && refusalTexts[refusal];
      if (text) showToaster(appStrings[text], 'LONG', 'CENTER', 'NOTE');
      if (!position) return;
      // The chosen category comes first, and the sub-category's own catId steps in if there is
      // none. False and null mark this as a new ad, and the coordinates let Sell look up its
      // place.
      navigation.navigate('Sell', {
        categoryId: chosen?.id ?? catId,
        subCategoryId: id,
        adEditFlag: false,
        adData: null,
        lat: position.latitude,
        lon: position.longitude,
      });
    });

  const renderContent = () => {
    // Spinner and error are for an empty list only. While categories are there, a new read or a
    // failed one leaves them on the screen.
    if (!categories.length && isLoading) return <ZUDActivityIndicator iconSize="large" />;
    if (!categories.length && hasFailed) return <Error tryAgainHandler={reload} />;
    // Rows alternate by index: 0 has its text first, 1 its picture, 2 its text again. The band
    // gets the id of the derived category, so the first one is highlighted before anything has
    // been tapped.
    return (
      <>
        <CategoryBand categories={categories} chosenId={chosen?.id} onChoose={setChosenId} />
        <FlatList
          data={chosen?.subCategories}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.list}
          renderItem={({ item, index }) => (
            <SubCategoryTile
              subCategory={item}
              isPictureFirst={index % 2 === 1}
              onPress={() => void onSubCategorySelection(item)}
            />
          )}
        />
      </>
    );
  };

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycategoriesscreen}>
      {renderContent()}
      {isLocating && <ZUDOverlayIndicator iconSize="large" />}
    </ZUDScreen>
  );
}

interface CategoryBandProps {
  categories: readonly AdCategory[];
  /**
   * Undefined when there are no categories; then no cell is highlighted.
   */
  chosenId: string | undefined;
  onChoose: (id: string) => void;
}

/**
 * Holds no choice of its own: a tap reports the id, and the highlight comes back through chosenId.
 */
const CategoryBand = ({ categories, chosenId, onChoose }: CategoryBandProps) => (
  <View style={styles.band}>
    <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.bandTitle]}>
      {appStrings.categories}
    </Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.bandRow}
    >
      {categories.map(({ id, name, media }) => {
        // Drives three things that must agree: the state told to screen readers, the coloured
        // frame and the visible arrow.
        const isChosen = id === chosenId;
        // The arrow is rendered under each category and only coloured under the chosen one. If it
        // were left out elsewhere, cells would change their height with the choice.
        return (
          <View key={id} style={styles.bandCell}>
            <Touchable
              onPress={() => onChoose(id)}
              testID={id}
              accessibilityLabel={name}
              accessibilityState={{ selected: isChosen }}
              style={[styles.category, isChosen && styles.chosen]}
            >
              <ZUDImage imageUrl={media[0]?.mediaUrl} imageStyle={globalStyles.icon44} />
              <CutText numberOfLines={2} style={styles.categoryName}>
                {name}
              </CutText>
            </Touchable>
            <View style={[styles.arrow, isChosen && styles.shownArrow]} />
          </View>
        );
      })}
    </ScrollView>
  </View>
);

interface SubCategoryTileProps {
  subCategory: AdSubCategory;
  isPictureFirst: boolean;
  onPress: () => void;
}

/**
 * The text stands before the picture in the code for both kinds of row; the swapped ones are only
 * reversed by their style.
 */
const SubCategoryTile = ({ subCategory, isPictureFirst, onPress }: SubCategoryTileProps) => (
  <Touchable
    onPress={onPress}
    testID={subCategory.id}
    accessibilityLabel={subCategory.name}
    style={[styles.subCategory, isPictureFirst && styles.pictureFirst]}
  >
    <Text style={[globalStyles.titleStyle, styles.subCategoryName]}>{subCategory.name}</Text>
    <ZUDImage
      imageUrl={subCategory.media[0]?.mediaUrl}
      resizeMode="cover"
      imageStyle={styles.subCategoryPicture}
    />
  </Touchable>
);

/**
 * The arrow is a box without size whose borders form a triangle pointing up, 16 wide (8 + 8) and 8
 * high. Only its bottom border ever gets a colour. In the rows below, text and picture take half
 * of the width each.
 */
const styles = StyleSheet.create({
  band: { paddingTop: 12, backgroundColor: appColors.white, ...shadow(3) },
  bandTitle: { paddingHorizontal: 15 },
  bandRow: { gap: 8, paddingTop: 10, paddingHorizontal: 15 },
  bandCell: { alignItems: 'center' },
  category: {
    // As wide as a long word needs.
    minWidth: 92,
    maxWidth: 150,
    flexGrow: 1,
    alignItems: 'center',
    gap: 5,
    padding: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.sfBorder,
  },
  chosen: { borderColor: appColors.sfPrimaryColor, backgroundColor: appColors.mintCreamMPCard },
  categoryName: { ...globalStyles.defaultSmallText, textAlign: 'center' },
  arrow: {
    marginTop: 6,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  shownArrow: { borderBottomColor: appColors.sfPrimaryColor },
  list: { gap: 12, padding: 15 },
  subCategory: {
    flexDirection: 'row',
    alignItems: 'stretch',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(3),
  },
  pictureFirst: { flexDirection: 'row-reverse' },
  subCategoryName: {
    width: '50%',
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 12,
    textAlign: 'center',
  },
  subCategoryPicture: { width: '50%', height: 110 },
});
