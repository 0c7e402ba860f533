import type { TextStyle } from 'react-native';

import { textBoxText } from '../inputs/textBoxText';

/** The text box of a search. */
export const searchTextStyle: TextStyle = {
  ...textBoxText,
  flex: 1,
  minWidth: 0,
  minHeight: 40,
  paddingVertical: 0,
  paddingHorizontal: 8,
};
