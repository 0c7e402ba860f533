import type { ViewStyle } from 'react-native';

import { deviceDimensions } from '@/core/theme';

/** On a low phone the title of the first card would lie beneath the button: it floats over the photo. */
const lift = deviceDimensions.deviceHeight < 660 ? 45 : 0;

/** Where a floating button stands over cards with photos. */
export const placeOverCards: ViewStyle = { position: 'absolute', right: 15, bottom: 15 + lift };

/** Below a list that a floating button stands above, so that its last row can be seen whole. */
export const floatingButtonRoom = 76 + lift;
