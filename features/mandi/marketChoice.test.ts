import { applyChanges } from './choice';
import { getMarketName, getMarketsOnce } from './marketChoice';
import type { MandiPrice } from './types';

const market = (name: string, district: string) =>
  ({ id: `${name} ${district}`, market: name, district }) as MandiPrice;

test('markets of one name are one choice', () => {
  const wyra = market('Wyra', 'Khammam');
  const kodad = market('Kodad', 'Suryapet');
  const otherWyra = market('Wyra', 'Warangal');

  const held = getMarketsOnce([wyra, kodad, otherWyra]);
  expect(held).toEqual([wyra, kodad]);
  const taken = applyChanges(held, [{ item: otherWyra, isChosen: false }], getMarketName);
  expect(taken).toEqual([kodad]);
});
