import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window at start. Rotating the phone or splitting the screen later changes nothing here. */
export const deviceDimensions = { deviceWidth: width, deviceHeight: height } as const;

/** Narrow phones get text and icons one step smaller. */
export const isNarrowPhone = width < 360;

/** Part of the window's width: 0.6 gives 60 %. */
export const widthToPercentage = (fraction: number) => width * fraction;

/** Part of the window's height: 0.6 gives 60 %. */
export const heightToPercentage = (fraction: number) => height * fraction;
