/*
 * Lets crops or languages be chosen for a filter, on a sheet over the whole screen. Each picker
 * starts with a copy of the ids it is given, and ticking an entry changes that copy alone.
 * `PickerFrame` draws what the two share; its "Done" button hands the copy to `onDone`, while
 * closing drops it. The sheet is visible for as long as it is rendered, so the owner closes a
 * picker by no longer rendering it.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BottomSheet,
  CropSmallTile,
  IconButton,
  ZUDButton,
  ZUDList,
  ZUDSearchBar,
  type CatalogueCrop,
  type Read,
} from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { formatFlatListData } from '@/core/utils';

import { LangSelectionTile } from './LangSelectionTile';

/**
 * Gives back a new array in both cases, so that React sees the change. From `['a', 'b']`, toggling
 * `'b'` gives `['a']` and toggling `'c'` gives `['a', 'b', 'c']`.
 */
const toggle = (chosen: readonly string[], id: string) =>
  chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];

interface PickerProps {
  /** Ids that the filter holds already. */
  chosen: readonly string[];
  /**
   * Gets the whole choice, not just what has changed, and it may be empty. The picker doesn't call
   * `onClose` as well.
   */
  onDone: (chosen: readonly string[]) => void;
  onClose: () => void;
}

interface FrameProps {
  title: string;
  onDone: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** A choice over the whole screen. Only "Done" takes it into the filter. */
function PickerFrame({ title, onDone, onClose, children }: FrameProps) {
  // The sheet reaches up to the edge of the screen, so its content is moved down by this inset to
  // stay clear of the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <BottomSheet
      visible
      onClose={onClose}
      keepsOpen
      animation="slide"
      style={[styles.sheet, { paddingTop: top }]}
    >
      <View style={styles.heading}>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          testID="closePicker"
          size={26}
          onPress={onClose}
        />
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {title}
        </Text>
      </View>
      <View style={styles.body}>{children}</View>
      <View style={styles.foot}>
        <ZUDButton
          id="done"
          title={appStrings.done}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={onDone}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * Goes both to `formatFlatListData` and to the list, which have to agree on the length of a row.
 */
const COLUMNS = 4;

/**
 * The whole read is spread into the list, and `data` comes after it so that the crops found
 * replace the full catalogue. Crop ids are turned into texts before they are compared or kept,
 * because the filter holds texts.
 */
export function CropPicker({
  catalogue,
  ...picker
}: PickerProps & { catalogue: Read<CatalogueCrop[]> }) {
  // The prop gives the starting value only: if it changes while the picker is open, the ticks made
  // so far stay.
  const [chosen, setChosen] = useState(picker.chosen);
  const [searchText, setSearchText] = useState('');
  const word = searchText.toUpperCase();
  // Finds the word anywhere in the name, in upper or lower case: "to" finds both "Tomato" and
  // "Potato". An empty search finds every crop. Only the list is narrowed; ticked crops that the
  // search hides stay chosen.
  const found = (catalogue.data ?? []).filter(({ cropName }) =>
    (cropName ?? '').toUpperCase().includes(word),
  );
  return (
    <PickerFrame
      title={appStrings.selectcropstofilter}
      onClose={picker.onClose}
      onDone={() => picker.onDone(chosen)}
    >
      <View style={styles.search}>
        <ZUDSearchBar
          id="rpCropSearch"
          hasOnlyBottomBorder
          placeholder={appStrings.searchcrop}
          searchText={searchText}
          searchFilter={setSearchText}
          clearSearch={setSearchText}
        />
      </View>
      <ZUDList
        {...catalogue}
        data={formatFlatListData(found, COLUMNS) ?? []}
        numColumns={COLUMNS}
        extraData={chosen}
        emptyView={<View />}
        renderItem={({ item }) => (
          <CropSmallTile
            cropData={item}
            isCropSelected={chosen.includes(String(item.id))}
            onSelect={({ id }) => setChosen(toggle(chosen, String(id)))}
          />
        )}
      />
    </PickerFrame>
  );
}

/**
 * Works like `CropPicker`, but without a search and with the languages from the app's settings in
 * the store. While those are missing, the list is empty and "Done" gives back the choice as it
 * came.
 */
export function LanguagePicker(picker: PickerProps) {
  const languages = useAppSelector(({ auth }) => auth.appSettings.languagesData);
  const [chosen, setChosen] = useState(picker.chosen);
  return (
    <PickerFrame
      title={appStrings.selectlangtofilter}
      onClose={picker.onClose}
      onDone={() => picker.onDone(chosen)}
    >
      <ScrollView contentContainerStyle={styles.languages}>
        {languages?.map((language) => (
          <LangSelectionTile
            key={language.id}
            langData={language}
            selectedFlag={chosen.includes(language.id)}
            onLangSelect={(code) => setChosen(toggle(chosen, code))}
          />
        ))}
      </ScrollView>
    </PickerFrame>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '100%', maxHeight: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', padding: 6 },
  // As wide as the icon, so that the title stands in the middle.
  title: { flex: 1, marginRight: 44, textAlign: 'center' },
  body: { flex: 1 },
  foot: { paddingVertical: 10, paddingHorizontal: 20 },
  search: { paddingHorizontal: 15, paddingBottom: 10 },
  languages: { gap: 10, padding: 15 },
});
