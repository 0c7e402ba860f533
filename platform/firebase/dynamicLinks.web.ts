/*
 * Wraps bare addresses from the doors as links, both at launch and while running; an empty launch
 * address gives null.
 */
import { launchMessage, listenAtDoor } from '../doors';
import type { DynamicLinks } from './types';

export const dynamicLinks: DynamicLinks = {
  async getInitialLink() {
    const url = launchMessage('dynamicLink');
    return url ? { url } : null;
  },
  onLink: (listener) => listenAtDoor('dynamicLink', (url) => listener({ url })),
};
