import { launchMessage, listenAtDoor } from '../doors';
import { linking } from '../linking';
import { readTarget } from './shortLinks';
import type { DynamicLink, DynamicLinks } from './types';

/** Short links lead to a web address with this parameter. Such an address is the dynamic link. */
const isDynamicLink = (url: string) => /[?&]deepLinkParam=[^&#]/.test(url);

/** The farmer waits for her screen, and on a slow network better for none than for good. */
const PATIENCE_MS = 10_000;

let shortLinksUrl: string | undefined;
let asked: { address: string; target: Promise<string> } | undefined;

/** Android hands over a short link as it was tapped. It is asked once, however many want to know. */
function findTarget(address: string): Promise<string> {
  if (asked?.address === address) return asked.target;
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), PATIENCE_MS);
  const target = readTarget(address, call.signal)
    .then((url) => {
      // A busy service answers too.
      if (!url || !isDynamicLink(url)) throw new Error(`The short link ${address} leads nowhere`);
      return url;
    })
    .finally(() => clearTimeout(timer));
  asked = { address, target };
  // The next tap tries again.
  target.catch(() => (asked = undefined));
  return target;
}

async function findDynamicLink(address: string | null): Promise<DynamicLink | null> {
  if (!address) return null;
  if (isDynamicLink(address)) return { url: address };
  // Nobody else is asked where an address leads.
  if (!shortLinksUrl || !address.startsWith(shortLinksUrl)) return null;
  return { url: await findTarget(address) };
}

export const dynamicLinks: DynamicLinks = {
  setShortLinks(baseUrl) {
    shortLinksUrl = baseUrl;
  },
  async getInitialLink() {
    const url = launchMessage('dynamicLink');
    return url ? { url } : findDynamicLink(await linking.getInitialUrl());
  },
  onLink(listener, onFailure) {
    /** What was tapped after it counts, and nothing after the end. */
    let newest: object | undefined;
    const stopDoor = listenAtDoor('dynamicLink', (url) => listener({ url }));
    const stopLinks = linking.subscribe((address) => {
      const tap = { address };
      newest = tap;
      findDynamicLink(address).then(
        (link) => link && newest === tap && listener(link),
        (error) => newest === tap && onFailure?.(error),
      );
    });
    return () => {
      newest = undefined;
      stopDoor();
      stopLinks();
    };
  },
};
