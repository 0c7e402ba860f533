import { getMarketsOnce, toggleMarket } from './marketChoice';
import type { MandiPrice } from './types';

const market = (name: string, district: string) =>
  ({ id: `${name} ${district}`, market: name, district }) as MandiPrice;

test('markets of one name are one choice', () => {
  const wyra = market('Wyra', 'Khammam');
  const kodad = market('Kodad', 'Suryapet');
  const otherWyra = market('Wyra', 'Warangal');

  const chosen = getMarketsOnce([wyra, kodad, otherWyra]);
  expect(chosen).toEqual([wyra, kodad]);
  expect(toggleMarket(chosen, otherWyra)).toEqual([kodad]);
  expect(toggleMarket([kodad], otherWyra)).toEqual([kodad, otherWyra]);
});
