/*
 * Offers the crop catalogue in a bottom sheet, with a search box over a grid of four columns and,
 * if the caller allows it, a button to skip. The outer component handles opening and going back;
 * the inner one holds the search text and filters the crops. The choice is reported to the caller,
 * which also has to close the sheet through isOpen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BottomSheet,
  CropSmallTile,
  ZUDButton,
  ZUDList,
  ZUDSearchBar,
  type CatalogueCrop,
  type Read,
} from '@/components';
import { appStrings } from '@/core/strings';

import { SheetHeader } from './SheetHeader';

interface CropPickerProps {
  isOpen: boolean;
  crops: Read<CatalogueCrop[]>;
  onChoose: (crop: CatalogueCrop) => void;
  /** Sends the question without a crop of its own. */
  onSkip?: () => void;
  /** The back button, which keeps the question waiting for its crop. */
  onBack: () => void;
  /**
   * Called from the sheet's header, whereas the sheet's own close request goes to onBack.
   */
  onClose: () => void;
}

/** The crop that a question is about. */
export function CropPicker({ isOpen, onBack, ...content }: CropPickerProps) {
  // The content is mounted only while the sheet is open, so each opening starts with an empty
  // search.
  return (
    <BottomSheet visible={isOpen} onClose={onBack} keepsOpen animation="slide" style={styles.sheet}>
      {isOpen && <Crops {...content} />}
    </BottomSheet>
  );
}

function Crops({ crops, onChoose, onSkip, onClose }: Omit<CropPickerProps, 'isOpen' | 'onBack'>) {
  const [searchText, setSearchText] = useState('');
  const wanted = searchText.toUpperCase();
  // Ignores case and matches anywhere in the name: 'to' finds both Tomato and Potato. An empty
  // search matches every crop, and a crop without a name is found only then. Before the data is
  // there, found stays undefined rather than an empty list. It must follow the spread of crops
  // below, or the unfiltered data would win.
  const found = crops.data?.filter(({ cropName = '' }) => cropName.toUpperCase().includes(wanted));
  return (
    <>
      <SheetHeader title={appStrings.selectyourcrop} onClose={onClose} />
      <View style={styles.search}>
        <ZUDSearchBar
          id="rpCropSearch"
          searchText={searchText}
          placeholder={appStrings.searchcrop}
          searchFilter={setSearchText}
          clearSearch={setSearchText}
          hasOnlyBottomBorder
        />
      </View>
      <View style={styles.list}>
        <ZUDList
          {...crops}
          data={found}
          numColumns={4}
          emptyText={appStrings.nocropsfound}
          renderItem={({ item }) => <CropSmallTile cropData={item} onSelect={onChoose} />}
        />
      </View>
      {onSkip && (
        <View style={styles.foot}>
          <ZUDButton id="skipsubmit" title={appStrings.skip} onSelect={onSkip} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '90%' },
  search: { paddingHorizontal: 15, paddingVertical: 10 },
  list: { flex: 1, paddingHorizontal: 8 },
  foot: { paddingVertical: 10, paddingHorizontal: 20 },
});
