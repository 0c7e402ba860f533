/*
 * Checks that getMarketsOnce compares markets by name alone: Wyra of Warangal drops out because
 * Wyra of Khammam came first.
 */
import { getMarketsOnce } from './marketChoice';
import type { MandiPrice } from './types';

const market = (name: string, district: string) =>
  ({ id: `${name} ${district}`, market: name, district }) as MandiPrice;

test('markets of one name are one choice', () => {
  const wyra = market('Wyra', 'Khammam');
  const kodad = market('Kodad', 'Suryapet');
  expect(getMarketsOnce([wyra, kodad, market('Wyra', 'Warangal')])).toEqual([wyra, kodad]);
});
