import { memo, useState } from 'react';

import { RPPromotionalBanner } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getInsertAfterRow } from '@/core/utils';

import { pressPromotionalBanner } from './promotions';

/**
 * One of the promotional banners, drawn by lot, for the place between two rows of a list; nothing
 * while there are none. `bannerFrom` names the list in the events.
 */
export const PromotionalInsert = memo(function PromotionalInsert({
  bannerFrom,
}: {
  bannerFrom: string;
}) {
  const dispatch = useAppDispatch();
  const [lot] = useState(Math.random);
  const banner = useAppSelector(({ products: { rpBannersData: banners } }) =>
    Array.isArray(banners) ? banners[Math.floor(lot * banners.length)] : undefined,
  );
  if (!banner) return null;
  return (
    <RPPromotionalBanner
      bannerData={banner}
      bannerFrom={bannerFrom}
      onBannerClick={() => dispatch(pressPromotionalBanner(banner, bannerFrom))}
    />
  );
});

/**
 * For a paged list's `renderBelow`: a banner below `firstRow`, and one more each page further on.
 * `firstRow` is drawn once for each list, `bannerFrom` names it in the events.
 */
export const promotionsBelow = (firstRow: number, pageSize: number, bannerFrom: string) =>
  function renderPromotion(row: number) {
    if (getInsertAfterRow(row, firstRow, pageSize) === undefined) return null;
    return <PromotionalInsert bannerFrom={bannerFrom} />;
  };
