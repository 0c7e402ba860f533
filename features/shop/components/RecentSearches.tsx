/*
 * Lists the stored search phrases with a way to repeat one, remove one or clear them together. The
 * list lives in the store: removing and clearing dispatch actions, and the selector brings the
 * shortened list back. Repeating a phrase is left to the caller through onPress.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton, Touchable } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { useGetRecentSearches } from '../selectors';
import { clearAllRecentSearches, removeRecentSearch } from '../storeReducer';

/** What the farmer has searched for and opened, the newest first. */
export function RecentSearches({ onPress }: { onPress: (text: string) => void }) {
  const dispatch = useAppDispatch();
  // Makes a reversed copy, because reversing in place would change the array held in the store. A
  // stored list of "seeds", "urea" shows "urea" first.
  const searches = useGetRecentSearches().toReversed();
  // With nothing stored, the heading and the button that clears the list are left out as well.
  if (!searches.length) {
    return (
      <View style={styles.block}>
        <Text style={[globalStyles.defaultText, styles.none]}>{appStrings.norecentsearch}</Text>
      </View>
    );
  }
  // The phrase serves as the React key and as the argument for removal, so phrases have to be
  // unique. Removing by index would hit the wrong entry, since the order here is the reverse of
  // the stored one.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={[globalStyles.titleStyle, styles.text]} accessibilityRole="header">
          {appStrings.recentsearch}
        </Text>
        <Touchable
          style={styles.clear}
          onPress={() => dispatch(clearAllRecentSearches())}
          accessibilityLabel={appStrings.clearall}
        >
          <Text style={globalStyles.textButton}>{appStrings.clearall}</Text>
        </Touchable>
      </View>
      {searches.map((searchKey) => (
        <View key={searchKey} style={styles.row}>
          <Touchable
            style={[styles.clear, styles.text]}
            onPress={() => onPress(searchKey)}
            testID="recentSearch"
            accessibilityLabel={searchKey}
          >
            <Text style={globalStyles.defaultText}>{searchKey}</Text>
          </Touchable>
          <IconButton
            icon={{ name: 'close' }}
            size={18}
            color={appColors.nevada}
            label={`${searchKey}, ${appStrings.remove}`}
            onPress={() => dispatch(removeRecentSearch({ searchKey }))}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The flex of "text" lets the heading and the phrases take the free width, which pushes the
 * buttons to the right edge.
 */
const styles = StyleSheet.create({
  block: {
    minHeight: 100,
    justifyContent: 'center',
    paddingHorizontal: 15,
    backgroundColor: appColors.white,
  },
  none: { textAlign: 'center', color: appColors.nevada },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  clear: { minHeight: touchTarget, justifyContent: 'center' },
});
