import type { MandiPrice } from './types';

/** Each market once. */
export const getMarketsOnce = (markets: MandiPrice[]): MandiPrice[] =>
  markets.filter(
    ({ market }, index) => markets.findIndex((other) => other.market === market) === index,
  );

/** Adds the market, or takes it away when it is there. */
export const toggleMarket = (chosen: MandiPrice[], market: MandiPrice): MandiPrice[] =>
  chosen.some((other) => other.market === market.market)
    ? chosen.filter((other) => other.market !== market.market)
    : [...chosen, market];
