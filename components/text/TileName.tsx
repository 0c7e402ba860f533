import type { StyleProp, TextStyle } from 'react-native';

import { deviceDimensions, fitFontSize, globalStyles, openSeams } from '@/core/theme';

import { CutText } from './CutText';

/** A quarter of the page less its margins. */
const quarter = (deviceDimensions.deviceWidth - 20) / 4 - 6;

interface TileNameProps {
  name?: string;
  /** What it has room in; usually below a picture, four to a line. */
  width?: number;
  style?: StyleProp<TextStyle>;
}

/** The name on a narrow tile, such as a crop's. It breaks between words only. */
export function TileName({ name = '', width = quarter, style }: TileNameProps) {
  const usual = globalStyles.defaultSmallText;
  const text = openSeams(name);
  const fontSize = fitFontSize(text, usual.fontSize, width);
  return (
    <CutText numberOfLines={2} style={[usual, { textAlign: 'center' }, style, { fontSize }]}>
      {text}
    </CutText>
  );
}
