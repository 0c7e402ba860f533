import { openDomDialog } from '../alert/domDialog';
import type { ShareSheet } from './types';

export type * from './types';

/** For browsers without a share sheet: the text to look at and to copy. */
const showOwnSheet = (message: string) =>
  new Promise<void>((resolve) => {
    openDomDialog({
      title: 'Share',
      message,
      buttons: [
        { text: 'Close', style: 'cancel', onPress: resolve },
        {
          text: 'Copy',
          onPress: () => {
            navigator.clipboard?.writeText(message).catch(() => undefined);
            resolve();
          },
        },
      ],
    });
  });

export const shareSheet: ShareSheet = {
  share: async (message) => {
    if (!navigator.share) {
      return showOwnSheet(message);
    }
    try {
      await navigator.share({ text: message });
    } catch (error) {
      // Closed without sharing: an ordinary end. Refused, as long after a tap: our own sheet does it.
      if ((error as Error).name !== 'AbortError') {
        await showOwnSheet(message);
      }
    }
  },
};
