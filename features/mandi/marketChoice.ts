import { useAppSelector } from '@/core/state';

import type { MandiPrice } from './types';

const none: MandiPrice[] = [];

/** The markets of a crop as they are saved, while others are chosen. */
export const useSavedMarkets = (commodity: string): MandiPrice[] =>
  useAppSelector(({ mandi }) => mandi.chosenMarkets[commodity] ?? none);

/** Each market once: a choice tells them apart by their names. */
export const getMarketsOnce = (markets: MandiPrice[]): MandiPrice[] =>
  markets.filter(
    ({ market }, index) => markets.findIndex((other) => other.market === market) === index,
  );
