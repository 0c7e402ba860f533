import type { MandiPrice } from './types';

/** A choice tells markets apart by their names. */
export const getMarketName = ({ market }: MandiPrice) => market;

/** Each market once. */
export const getMarketsOnce = (markets: MandiPrice[]): MandiPrice[] =>
  markets.filter(
    ({ market }, index) => markets.findIndex((other) => other.market === market) === index,
  );
