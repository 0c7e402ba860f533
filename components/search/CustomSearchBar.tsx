/*
 * Draws a controlled search bar: the text lives with the caller, and each change goes back through
 * `onSearch`. Typed changes pass `true` as the second argument, spoken ones from `SpeechConverter`
 * pass `false`. An empty `searchText` puts the microphone at the end of the bar, other text the
 * clear button, which hands `''` to `clearSearch`. With `isDisplayOnly` a plain line of text
 * replaces the input, so nothing can be typed or submitted there.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Icon } from '../icons/Icon';
import { SpeechConverter } from '../voice/SpeechConverter';
import { SearchBox } from './SearchBox';

interface CustomSearchBarProps {
  /**
   * Decides what the input shows and also which control stands at the end: at `''` the microphone,
   * at a single space already the clear icon, since the text isn't trimmed.
   */
  searchText: string;
  /**
   * With `isDisplayOnly` this is the text that is drawn in place of the input; `searchText` then
   * only chooses between microphone and clear icon.
   */
  placeholder?: string;
  /** `typed` is false for a text that was spoken. */
  onSearch: (text: string, typed: boolean) => void;
  /** Called with an empty text. */
  clearSearch: (text: string) => void;
  /** The keyboard's search key. */
  onSubmitEnd?: () => void;
  micColor?: string;
  searchIconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** The bar only leads to the search screen; its microphone works. The area around it is pressed. */
  isDisplayOnly?: boolean;
  autoFocus?: boolean;
}

/** Search by typing or speaking: the microphone stands where the clear icon comes with the text. */
export function CustomSearchBar({
  searchText,
  placeholder,
  onSearch,
  clearSearch,
  onSubmitEnd,
  micColor = appColors.sfSecondaryColor,
  searchIconColor = appColors.grey,
  containerStyle,
  isDisplayOnly = false,
  autoFocus,
}: CustomSearchBarProps) {
  return (
    <View style={[styles.frame, containerStyle]}>
      <View style={styles.box}>
        <Icon name="search" color={searchIconColor} />
        {isDisplayOnly ? (
          <Text style={styles.title} numberOfLines={1}>
            {placeholder}
          </Text>
        ) : (
          <SearchBox
            testID="searchTextBox"
            autoFocus={autoFocus}
            value={searchText}
            placeholder={placeholder}
            onChangeText={(text) => onSearch(text, true)}
            onSubmitEditing={() => onSubmitEnd?.()}
          />
        )}
        {searchText === '' ? (
          <View testID="speechConverterView" style={styles.slot}>
            <SpeechConverter
              micSize={20}
              micColor={micColor}
              oStyles={styles.flatMicrophone}
              setDefaultToEnglish
              speechContext="HomeScreenProductSearch"
              onSaveTextHandler={(text) => onSearch(text, false)}
            />
          </View>
        ) : (
          <IconButton
            icon={{ set: 'community', name: 'close' }}
            label={appStrings.clearall}
            testID="clearText"
            size={20}
            color={appColors.sfSecondaryColor}
            style={styles.slot}
            onPress={() => clearSearch('')}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The microphone's wrapper and the clear button are both given `slot`, 44 by 40, so the input
 * keeps its width when one replaces the other.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: 15 },
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    borderRadius: 8,
    backgroundColor: appColors.white,
    ...shadow(4),
  },
  title: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    flex: 1,
    marginLeft: 8,
    // Telugu and Kannada have letters below the line.
    lineHeight: 28,
    color: appColors.disableText,
  },
  slot: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  flatMicrophone: { backgroundColor: 'transparent', elevation: 0, boxShadow: 'none' },
});
