import type { MandiPrice } from './types';

/** Each market once: a choice tells them apart by their names. */
export const getMarketsOnce = (markets: MandiPrice[]): MandiPrice[] =>
  markets.filter(
    ({ market }, index) => markets.findIndex((other) => other.market === market) === index,
  );
