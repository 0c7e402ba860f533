import { useState } from 'react';

import { useAppSelector } from '@/core/state';

/**
 * The question for the `useRead` of a list of prices: false until the prices are out of date, and a
 * new one each time that they are again. `refreshMandis` itself would not do: the list that comes
 * first clears it, while the other views are still reading theirs.
 */
export function usePriceRefresh(): string | false {
  const isOutdated = useAppSelector(({ mandi }) => mandi.refreshMandis);
  const [last, setLast] = useState({ isOutdated: false, count: 0 });
  if (isOutdated !== last.isOutdated) {
    setLast({ isOutdated, count: last.count + (isOutdated ? 1 : 0) });
  }
  return last.count > 0 && String(last.count);
}
