import { launchMessage, listenAtDoor } from '../doors';
import type { Linking } from './types';

export type * from './types';

/** The web page that does in a browser what the app of this scheme does on a phone. */
function toWebAddress(url: string) {
  if (url.startsWith('whatsapp://')) {
    return url.replace('whatsapp://', 'https://api.whatsapp.com/');
  }
  return url.replace(/^market:\/\//, 'https://play.google.com/store/apps/');
}

const isOpenable = (url: string) => /^(https?|tel|mailto|sms):/i.test(toWebAddress(url));

export const linking: Linking = {
  open: async (url) => {
    if (!isOpenable(url)) {
      throw new Error(`Nothing here opens ${url}`);
    }
    window.open(toWebAddress(url), '_blank', 'noopener');
  },
  canOpen: async (url) => isOpenable(url),
  // A page is opened, never an app: links come through the development doors.
  getInitialUrl: async () => launchMessage('appLink') ?? null,
  subscribe: (listener) => listenAtDoor('appLink', listener),
  openSettings: async () => undefined,
};
