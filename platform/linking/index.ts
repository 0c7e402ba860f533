import { Linking as NativeLinking } from 'react-native';
import { launchMessage, listenAtDoor } from '../doors';
import type { Linking } from './types';

export type * from './types';

export const linking: Linking = {
  open: async (url) => {
    await NativeLinking.openURL(url);
  },
  canOpen: (url) => NativeLinking.canOpenURL(url).catch(() => false),
  getInitialUrl: async () => launchMessage('appLink') ?? NativeLinking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = NativeLinking.addEventListener('url', ({ url }) => listener(url));
    const stopDoor = listenAtDoor('appLink', listener);
    return () => {
      subscription.remove();
      stopDoor();
    };
  },
  openSettings: () => NativeLinking.openSettings(),
};
