import { memo, useState } from 'react';

import { RPPromotionalBanner } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';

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
