/*
 * Covers reading an order from a page's address and claiming it once, in memory and through
 * storage.
 */
import { storage } from '@/platform/storage';

import { claimOrder, readConfirmation } from './confirmation';

test.each([
  ['https://s.example/checkout/c1/payment-mode?x=1', undefined],
  ['https://s.example/12/orders/a1B2/thank_you?key=1', '#a1B2'],
  ['https://s.example/orders/7/THANK_YOU', ''],
  ['https://s.example/orders/100%/thank_you', '#100%'],
  // The bank's page, which knows the way back.
  ['https://bank.example/pay?return=https://s.example/orders/7/thank_you', undefined],
  ['', undefined],
])('%s', (address, orderId) => {
  expect(readConfirmation(address)?.orderId).toBe(orderId);
});

test('an order counts once, however often and however fast its page tells of itself', async () => {
  // The calls don't wait for each other: the second '#1' gets false because claimOrder notes the
  // id in memory before its first await.
  expect(await Promise.all([claimOrder('#1'), claimOrder('#1'), claimOrder('#2')])).toEqual([
    true,
    false,
    true,
  ]);
  expect(await claimOrder('#1')).toBe(false);
  // Confirmed before the app was started.
  await storage.setItem('orderId', '#3');
  // '#3' was not claimed in this run, so only the stored value can give false.
  expect(await claimOrder('#3')).toBe(false);
});
