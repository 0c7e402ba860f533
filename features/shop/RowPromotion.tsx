import { useAppSelector } from '@/core/state';
import { getInsertAfterRow } from '@/core/utils';

import { PromotionalInsert } from './PromotionalInsert';

interface RowPromotionProps {
  row: number;
  /** After which row the first one stands; drawn once for each list. */
  firstInsert: number;
  /** Names the list in the events. */
  bannerFrom: string;
}

/** What is promoted behind a row of the forum's lists, if anything is: a banner and a rail in turn. */
export function RowPromotion({ row, firstInsert, bannerFrom }: RowPromotionProps) {
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const number = getInsertAfterRow(row, firstInsert, pageSize);
  if (number === undefined) return null;
  return number % 2 === 0 ? <PromotionalInsert bannerFrom={bannerFrom} /> : null;
}
