import { launchMessage, listenAtDoor } from '../doors';
import { linking } from '../linking';
import type { DynamicLinks } from './types';

/**
 * Short links end at a web address with this parameter, and the phone opens the app with it. Such
 * an address is the dynamic link.
 */
const isDynamicLink = (url: string) => /[?&]deepLinkParam=[^&#]/.test(url);

export const dynamicLinks: DynamicLinks = {
  async getInitialLink() {
    const url = launchMessage('dynamicLink');
    if (url) {
      return { url };
    }
    const address = await linking.getInitialUrl();
    return address && isDynamicLink(address) ? { url: address } : null;
  },
  onLink(listener) {
    const stopDoor = listenAtDoor('dynamicLink', (url) => listener({ url }));
    const stopLinks = linking.subscribe((url) => {
      if (isDynamicLink(url)) {
        listener({ url });
      }
    });
    return () => {
      stopDoor();
      stopLinks();
    };
  },
};
