import { launchMessage, listenAtDoor } from '../doors';
import type { AndroidIntentsModule } from './types';

/** `take` gives what the phone was handed since the last call. */
export function createAndroidIntents(take: () => string | null): AndroidIntentsModule {
  let waiting = launchMessage('sharedLink') ?? null;
  listenAtDoor('sharedLink', (link) => {
    waiting = link;
  });
  return {
    async getIntents() {
      const weblink = waiting ?? take();
      waiting = null;
      return { data: { weblink } };
    },
  };
}
