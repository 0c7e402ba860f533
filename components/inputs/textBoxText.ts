import { Platform, type TextStyle } from 'react-native';

import { globalStyles } from '@/core/theme';

const { fontFamily, fontSize, color } = globalStyles.defaultText;

/** The border of a box shows the focus; the browser's own ring would double it. */
const withoutRing = Platform.select({ web: { outlineStyle: 'none' } as unknown as TextStyle });

/**
 * The default text style for boxes to type in. A line height would push the text off the middle on
 * some phones, and cut off what stands below the line in Telugu and Kannada.
 */
export const textBoxText: TextStyle = { fontFamily, fontSize, color, ...withoutRing };
