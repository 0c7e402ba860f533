import { newestOnly, startAndForget } from '@/core/requests';
import { linking } from '@/platform/linking';

import { openAnyScreen } from '../openScreen';
import type { Opening } from './opening';
import { signedInRoot } from './signedInRoot';

/** How a screen was reached, as it finds it in its parameters. */
type NavigationSource = 'pushNotification' | 'firebaseDynamicLink' | 'inAppNotification';

/** What is looked up before it opens comes late: it opens only when nothing newer has come. */
export const beginOpening = newestOnly();

export function open(opening: Opening | undefined, navigationSource?: NavigationSource) {
  if (!opening) return;
  beginOpening();
  if ('address' in opening) startAndForget(linking.open(opening.address));
  // Some screens stand in the sign-in stack too; an outside event opens nothing there.
  else if (signedInRoot.isMounted) {
    openAnyScreen(opening.screen, { ...opening.params, navigationSource });
  }
}
