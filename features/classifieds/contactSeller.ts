import { logUserEvent } from '@/core/analytics';
import { generateDynamicContentFromApi } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { encodeQueryValue, startAndForget } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showFailure, showToaster } from '@/core/toasts';
import { linking } from '@/platform/linking';

import type { AdData } from './types';

/** The number was typed by another user: nothing but a number may reach the dialler. */
export const toDialledNumber = (phone: string): string =>
  (phone.trim().startsWith('+') ? '+' : '') + phone.replace(/\D/g, '');

export const callSeller =
  ({ id, title, contactDetails }: AdData): AppThunk =>
  () => {
    try {
      logUserEvent('ravko_bazaar_call', id, title, 'call');
      startAndForget(linking.open(`tel:${toDialledNumber(contactDetails.phone)}`));
    } catch (error) {
      recordErrorHandler(error, 'onCallIconPress');
    }
  };

/**
 * Opens a chat with the seller that begins with a link to the ad. Who has gone on to another screen before
 * there was a link is left alone.
 */
export const writeToSeller =
  ({ id, title, contactDetails }: AdData, isWaiting: () => boolean): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const { auth } = getState();
    try {
      logUserEvent('ravko_bazaar_whatsapp', id, title, 'send');
      if (!(await linking.canOpen('whatsapp://send'))) {
        showToaster(appStrings.notewhatsappnotinstalled, 'LONG', 'TOP', 'NOTE');
        return;
      }
      const { shortUrl } = await generateDynamicContentFromApi(
        id,
        'buySellAd',
        'UNGUESSABLE',
        true,
        auth.userId ?? '',
        auth.accessToken ?? '',
      );
      if (!isWaiting()) return;
      const phone = encodeQueryValue(contactDetails.phone);
      startAndForget(
        linking.open(`whatsapp://send?text=${encodeQueryValue(shortUrl)}&phone=${phone}`),
      );
    } catch (error) {
      if (isWaiting()) showFailure(error);
    }
  };
