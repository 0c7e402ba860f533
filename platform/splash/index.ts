import * as ExpoSplashScreen from 'expo-splash-screen';
import type { SplashScreen } from './types';

export type * from './types';

/** Serves the browser too, which has no start picture: both calls do nothing there. */
export const splash: SplashScreen = {
  keep: () => void ExpoSplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => void ExpoSplashScreen.hideAsync().catch(() => undefined),
};
