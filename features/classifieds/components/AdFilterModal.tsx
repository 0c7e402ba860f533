/*
 * Shows a bottom sheet in which a filter for the ads is put together as a draft. The draft is one
 * state object: a press on a tile or box computes the next draft from the present one, and the
 * sections and tiles are drawn from the result. Nothing reaches the parent until apply is pressed,
 * when the draft is turned into criteria; closing the sheet hands over nothing. The draft is
 * seeded once, on mount, so the parent has to mount the component anew for each opening if it is
 * to start from the applied filter.
 */
import { useState, type ReactNode } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  BottomSheet,
  Icon,
  IconButton,
  TileName,
  Touchable,
  ZUDButton,
  ZUDCheckBox,
  ZUDImage,
} from '@/components';
import type { AppLanguage } from '@/core/config/settings';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import {
  clearFilter,
  openFilter,
  toCriteria,
  toggleAllCategories,
  toggleAllLanguages,
  toggleAllSubCategories,
  toggleCategory,
  toggleLanguage,
  toggleSubCategory,
} from '../adFilter';
import type { AdCategory, AdFilterCriteria } from '../types';

interface AdFilterModalProps {
  categories: readonly AdCategory[];
  showModal: boolean;
  /**
   * Called with false only, by the close button and by the sheet's own onClose. Applying does not
   * call it, so the parent has to hide the sheet in filterAppliedHandler.
   */
  setShowModal: (isShown: boolean) => void;
  filterAppliedHandler: (criteria: AdFilterCriteria) => void;
}

/**
 * Shared by all renders: an array literal inside the selector would be a new reference on each
 * run, which a hook that compares results by reference takes for a change.
 */
const noLanguages: AppLanguage[] = [];

/** Narrows everybody's ads. It starts from the filter applied last and changes a copy of it. */
export function AdFilterModal({
  categories,
  showModal,
  setShowModal,
  filterAppliedHandler,
}: AdFilterModalProps) {
  // Null and undefined both become the empty list, and the language section then has no tiles.
  const languages = useAppSelector(({ auth }) => auth.appSettings.languagesData ?? noLanguages);
  const applied = useAppSelector(({ ravkoBazaar }) => ravkoBazaar.filterCriteria);
  // Needed twice: to seed the draft on mount, and to clear it later with the lists as they are at
  // that moment.
  const choices = { categories, languages };
  // The initializer runs on the first render only. If the applied filter or the categories change
  // while the sheet is open, the draft does not follow, though new categories do get tiles.
  const [filter, setFilter] = useState(() => openFilter(applied, choices));

  // Takes the whole category, not just its id as the subcategory and language tiles do. Which
  // subcategories are offered is part of the draft too, as shownSubCategories, so the second
  // section follows from what the toggle helpers return.
  const onCategorySelection = (category: AdCategory) => {
    try {
      // Computed here from the rendered draft and not in an updater function, which React may run
      // later, outside this try. If toggleCategory throws, setFilter is not reached and the draft
      // stays as it was.
      setFilter(toggleCategory(filter, category, categories));
    } catch (error) {
      recordErrorHandler(error, 'onCategorySelection');
    }
  };

  // Clearing replaces only the draft: the sheet stays open, and the list of ads is untouched until
  // apply is pressed. A category or subcategory with an empty media array gives an undefined icon,
  // but media itself must be an array.
  return (
    <BottomSheet
      visible={showModal}
      onClose={() => setShowModal(false)}
      keepsOpen
      style={styles.sheet}
    >
      <View style={styles.head}>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          testID="close"
          onPress={() => setShowModal(false)}
        />
        <Text accessibilityRole="header" style={globalStyles.titleStyle}>
          {appStrings.filter}
        </Text>
      </View>
      <ScrollView style={styles.body}>
        <Section
          id="category"
          title={appStrings.categories}
          allId="allCats"
          isAll={filter.allCategories}
          onAllPress={() => setFilter(toggleAllCategories(filter, categories))}
        >
          {categories.map((category) => (
            <Tile
              key={category.id}
              id={category.id}
              name={category.name}
              icon={category.media[0]?.mediaUrl}
              isChosen={filter.categoryZud.includes(category.id)}
              onPress={() => onCategorySelection(category)}
            />
          ))}
        </Section>
        <Section
          id="subCategory"
          title={appStrings.subcategories}
          allId="AllSubCats"
          isAll={filter.allSubCategories}
          onAllPress={() => setFilter(toggleAllSubCategories(filter))}
        >
          {filter.shownSubCategories.map(({ id, name, media }) => (
            <Tile
              key={id}
              id={id}
              name={name}
              icon={media[0]?.mediaUrl}
              isChosen={filter.subCategoryZud.includes(id)}
              onPress={() => setFilter(toggleSubCategory(filter, id))}
            />
          ))}
        </Section>
        <Section
          id="language"
          title={appStrings.languages}
          allId="allLanguages"
          isAll={filter.allLanguages}
          onAllPress={() => setFilter(toggleAllLanguages(filter, languages))}
        >
          {languages.map(({ id, title }) => (
            <Tile
              key={id}
              id={id}
              name={title}
              isChosen={filter.languageZud.includes(id)}
              onPress={() => setFilter(toggleLanguage(filter, id, languages))}
            />
          ))}
        </Section>
        <View style={styles.sold} testID="excludeSoldout">
          <ZUDCheckBox
            title={appStrings.excludesoldout}
            isChecked={filter.excludeSold}
            checkHandler={(excludeSold) => setFilter({ ...filter, excludeSold })}
          />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZUDButton
            id="clearFilter"
            title={appStrings.clearfilter}
            buttonColor={appColors.borderColor}
            onSelect={() => setFilter(clearFilter(choices))}
          />
        </View>
        <View style={styles.button}>
          <ZUDButton
            id="applyFilter"
            title={appStrings.apply}
            buttonColor={appColors.sfSecondaryColor}
            onSelect={() => filterAppliedHandler(toCriteria(filter))}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

interface SectionProps {
  id: string;
  title: string;
  /**
   * Test id of the box that stands for the whole section. It is passed separately because it does
   * not follow from id, whereas the fold button's is built from it: "category" gives
   * "categoryToggle".
   */
  allId: string;
  isAll: boolean;
  /**
   * Takes no argument: the next state is worked out from the draft, not from what the box reports.
   */
  onAllPress: () => void;
  children: ReactNode;
}

function Section({ id, title, allId, isAll, onAllPress, children }: SectionProps) {
  // Folding is local and does not touch the filter. A folded section unmounts its tiles, which
  // loses nothing, because their ticks are read from the draft.
  const [isOpen, setIsOpen] = useState(true);
  const toggle = () => {
    // Applies to the next layout change, so it has to come before the state update that folds or
    // unfolds the tiles.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.section}>
      <View style={styles.sectionHead}>
        <View testID={allId}>
          <ZUDCheckBox
            isChecked={isAll}
            checkHandler={onAllPress}
            accessibilityLabel={`${title}: ${appStrings.all}`}
          />
        </View>
        <Touchable
          onPress={toggle}
          testID={`${id}Toggle`}
          accessibilityLabel={title}
          accessibilityState={{ expanded: isOpen }}
          style={styles.toggle}
        >
          <Text style={[globalStyles.defaultBoldText, styles.sectionTitle]}>{title}</Text>
          <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} />
        </Touchable>
      </View>
      {isOpen && <View style={styles.tiles}>{children}</View>}
    </View>
  );
}

/** What a name has room in, four and three to a line. */
const quarter = deviceDimensions.deviceWidth / 4 - 20;
/**
 * On a width of 360 this is 100, against 70 for a quarter. The styles below use up about the same
 * 20: 8 for the cell's padding, 6 for the tile's, 2 for its borders, and the cell's share of the
 * row's 12. Both widths are computed once, when the module loads.
 */
const third = deviceDimensions.deviceWidth / 3 - 20;

interface TileProps {
  id: string;
  name: string;
  /**
   * Left out for languages, and undefined for a category without media; the tile then shows its
   * name and tick only.
   */
  icon?: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Holds no choice of its own: the tick, the border and the state told to screen readers all come
 * from isChosen. The whole tile is the checkbox, and the tick is merely an icon in its corner.
 */
function Tile({ id, name, icon, isChosen, onPress }: TileProps) {
  // A quarter of the page would break its long words.
  const isTamil = useLanguage() === 'ta';
  // The cell's width and the name's width have to switch together. wideCell stands after cell, so
  // it overrides the width and keeps the padding.
  return (
    <View style={[styles.cell, isTamil && styles.wideCell]}>
      <Touchable
        onPress={onPress}
        testID={id}
        accessibilityRole="checkbox"
        accessibilityLabel={name}
        accessibilityState={{ checked: isChosen }}
        style={[styles.tile, isChosen && styles.chosen]}
      >
        <Icon
          name={isChosen ? 'check-box' : 'check-box-outline-blank'}
          size={18}
          color={isChosen ? appColors.sfPrimaryColor : appColors.hitGrey}
          style={styles.tick}
        />
        {icon !== undefined && <ZUDImage imageUrl={icon} imageStyle={globalStyles.icon36} />}
        <TileName name={name} width={isTamil ? third : quarter} />
      </Touchable>
    </View>
  );
}

/**
 * The sheet's height is fixed and only the body stretches, which keeps the buttons in view below
 * the scrolled sections. A tile's top padding of 20 leaves room for the tick, 18 high and placed 2
 * from the top.
 */
const styles = StyleSheet.create({
  sheet: { height: deviceDimensions.deviceHeight * 0.75 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5 },
  body: { flex: 1 },
  section: { paddingBottom: 6, borderTopWidth: 1, borderTopColor: appColors.sfBorder },
  sectionHead: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  toggle: {
    flex: 1,
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  sectionTitle: { flexShrink: 1, marginLeft: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6 },
  cell: { width: '25%', padding: 4 },
  wideCell: { width: '33.33%' },
  tile: {
    flexGrow: 1,
    minHeight: touchTarget,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    paddingTop: 20,
    paddingBottom: 6,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.sfBorder,
  },
  chosen: { borderColor: appColors.mediumGreen, backgroundColor: appColors.mintCreamMPCard },
  tick: { position: 'absolute', top: 2, right: 2 },
  sold: { paddingHorizontal: 14, borderTopWidth: 1, borderTopColor: appColors.sfBorder },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    padding: 10,
    borderTopWidth: 1,
    borderTopColor: appColors.sfBorder,
  },
  button: { flex: 1 },
});
