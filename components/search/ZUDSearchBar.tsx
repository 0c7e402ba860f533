/*
 * Draws a controlled text box for searching, with a border that changes colour while the box has
 * the focus. Each change runs through `onSearchHandler`, which may log it and then hands it to the
 * caller's `searchFilter`; the caller must give it back as `searchText` for the box to keep it.
 * The clear button goes straight to `clearSearch`, past the handler and its logging.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, isNarrowPhone } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Icon } from '../icons/Icon';
import { SearchBox } from './SearchBox';

interface ZUDSearchBarProps {
  /** Names the search in analytics. */
  id?: string;
  searchText: string;
  placeholder?: string;
  searchFilter: (text: string) => void;
  /** Called with an empty text; usually the same function as `searchFilter`. */
  clearSearch: (text: string) => void;
  onSearch?: () => void;
  /** Colours the clear icon. */
  hasOnlyBottomBorder?: boolean;
}

const iconSize = isNarrowPhone ? 22 : 24;

/** Search by typing. The screen holds the text and runs the search. */
export function ZUDSearchBar({
  id,
  searchText,
  placeholder,
  searchFilter,
  clearSearch,
  onSearch,
  hasOnlyBottomBorder = false,
}: ZUDSearchBarProps) {
  const [isFocused, setFocused] = useState(false);

  const onSearchHandler = (text: string) => {
    try {
      // Goes by the length of the text: typing `corn` logs at `c` and not at `co`, deleting back
      // to `c` logs again, and a pasted `corn` logs nothing.
      if (text.length === 1) {
        void logEventsIntoExternalSource('mobile_app_searchinput', null, id, 'click', undefined, {
          inputValue: text,
        });
      }
      searchFilter(text);
    } catch (error) {
      // A throw during the call of `searchFilter` is recorded here and goes no further into the
      // text box's event.
      recordErrorHandler(error, 'onSearchHandler');
    }
  };

  return (
    <View style={[styles.row, isFocused && styles.focused]}>
      <Icon name="search" size={iconSize} color={appColors.disableText} />
      <SearchBox
        testID="searchBar"
        value={searchText}
        placeholder={placeholder}
        onChangeText={onSearchHandler}
        onSubmitEditing={() => onSearch?.()}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {searchText !== '' && (
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.clearall}
          testID="clearSearch"
          size={iconSize}
          color={hasOnlyBottomBorder ? appColors.sfPrimaryColor : appColors.disableText}
          onPress={() => clearSearch('')}
        />
      )}
    </View>
  );
}

/**
 * `focused` comes after `row` in the style array and changes the colour alone; the border is 1
 * wide in both states, so nothing moves on focus.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  focused: { borderColor: appColors.mediumGreen },
});
