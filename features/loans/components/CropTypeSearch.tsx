/*
 * Lets the farmer pick one crop from a list that is read over the network. The search text and the
 * chosen crop both belong to the parent: typing goes out through onSearch, a choice through
 * onChoose, and the new props decide what is drawn. With a crop chosen, its name and a remove
 * button stand in place of the search box.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { getMediaAddress, Icon, IconButton, TextBox, Touchable, useRead } from '@/components';
import { getHDFCRGCCropTypesDataApi } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { appColors, globalStyles, shadow, touchTarget } from '@/core/theme';

interface CropTypeSearchProps {
  cropType: string;
  onChoose: (cropType: string) => void;
  searchText: string;
  onSearch: (text: string) => void;
}

/** The crops that the bank lends for. */
async function readCropTypes(): Promise<string[]> {
  try {
    const address = getMediaAddress('quorviaapp/hdfc-rgc-croptypes.json');
    const found = await getHDFCRGCCropTypesDataApi(address);
    // Entries that aren't strings are dropped, since the search calls toLowerCase on what remains.
    // An answer without a filter method throws here and is handled as a failed read.
    return found.filter((crop) => typeof crop === 'string');
  } catch (error) {
    recordErrorHandler(error, 'getCropTypes');
    // Thrown again so that useRead learns of the failure; swallowed here, it would look like a
    // successful read, and typing would not start a new one.
    throw error;
  }
}

/** One crop out of many: a search box until one is chosen. */
export function CropTypeSearch({ cropType, onChoose, searchText, onSearch }: CropTypeSearchProps) {
  const {
    data: cropTypes = [],
    hasFailed,
    reload,
  } = useRead('cropTypes', readCropTypes, { quiet: true });
  const wanted = searchText.toLowerCase();
  // Both sides are lowered, and the text may stand anywhere in the name: "IC" finds "Rice". An
  // empty search gives no matches rather than the whole list, so nothing hangs below the box
  // before she types.
  const matches = wanted ? cropTypes.filter((crop) => crop.toLowerCase().includes(wanted)) : [];
  // Also serves for removal: an empty crop brings the search box back. Clearing the search text
  // closes the list and lets the next search begin empty.
  const choose = (crop: string) => {
    onChoose(crop);
    onSearch('');
  };

  // Must stay below useRead, because a hook may not be skipped from one render to the next.
  if (cropType) {
    return (
      <View style={styles.box}>
        <Text style={[globalStyles.defaultText, styles.chosen]}>{cropType}</Text>
        <IconButton
          icon={{ name: 'close' }}
          label={`${cropType}, remove`}
          onPress={() => choose('')}
        />
      </View>
    );
  }
  return (
    <View>
      <View style={styles.box}>
        <TextBox
          testID="cropType"
          accessibilityLabel="Crop Type"
          placeholder="Search"
          style={styles.chosen}
          value={searchText}
          onChangeText={(text) => {
            // Without its crops the form can't be sent.
            if (hasFailed) reload();
            // Passed on whether or not a reload was started, so no typed letter is lost.
            onSearch(text);
          }}
        />
        <Icon name="search" color={appColors.hdfcBlue} />
      </View>
      {matches.length > 0 && (
        <ScrollView style={styles.matches} nestedScrollEnabled keyboardShouldPersistTaps="handled">
          {matches.map((crop) => (
            <Touchable
              key={crop}
              style={styles.match}
              onPress={() => choose(crop)}
              accessibilityLabel={crop}
            >
              <Text style={globalStyles.defaultText}>{crop}</Text>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  chosen: { flex: 1 },
  matches: {
    maxHeight: 150,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(6),
  },
  match: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 12 },
});
