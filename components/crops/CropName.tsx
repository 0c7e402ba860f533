import type { StyleProp, TextStyle } from 'react-native';

import { deviceDimensions, fitFontSize, globalStyles } from '@/core/theme';

import { CutText } from '../text/CutText';

/** A quarter of the page less its margins. */
const width = (deviceDimensions.deviceWidth - 20) / 4 - 6;

/** The name below a crop's picture, four to a line. It breaks between words only. */
export function CropName({ name = '', style }: { name?: string; style?: StyleProp<TextStyle> }) {
  const usual = globalStyles.defaultSmallText;
  const fontSize = fitFontSize(name, usual.fontSize, width);
  return (
    <CutText numberOfLines={2} style={[usual, { textAlign: 'center' }, style, { fontSize }]}>
      {name}
    </CutText>
  );
}
