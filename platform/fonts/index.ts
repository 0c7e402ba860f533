import * as Font from 'expo-font';
import { iconFaces } from './iconFaces';
import type { Fonts } from './types';

export type * from './types';

const faces = {
  'OpenSans-Regular': require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
  'OpenSans-Medium': require('@expo-google-fonts/open-sans/500Medium/OpenSans_500Medium.ttf'),
  'OpenSans-Bold': require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
  ...iconFaces,
};

export const fonts: Fonts = {
  // Faces that were built into the app count as loaded, and this is over at once.
  load: () => Font.loadAsync(faces).catch(() => undefined),
  loadLanguageFont: async () => undefined,
};
