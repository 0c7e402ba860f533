import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { showToaster } from '@/core/toasts';
import { linking } from '@/platform/linking';

import { TOASTER_MSG } from './constants';

export type LoansEvent =
  | 'zozoz_account_opening'
  | 'zozoz_loans'
  | 'zozoz_know_more'
  | 'zozoz_loan_accept_policy'
  | 'zozoz_loan_privacy_policy'
  | 'zozoz_additional_info_link'
  | 'zozoz_loan_submit';

export const logLoansEvent = (name: LoansEvent, values?: Record<string, string | undefined>) =>
  logUserEvent(name, null, 'HDFC', 'click', values);

/** Leaves time to read that she is being sent out of the app. */
const noticeMs = 1000;
let opening: ReturnType<typeof setTimeout> | undefined;

/** Opens a page of the bank outside the app, also when the screen has been left meanwhile. */
export function openBankPage(address: string, context: string) {
  showToaster(TOASTER_MSG, 'LONG', 'TOP', 'NOTE');
  // A second tap opens no second page.
  clearTimeout(opening);
  opening = setTimeout(() => {
    linking.open(address).catch((error) => recordErrorHandler(error, context));
  }, noticeMs);
}
