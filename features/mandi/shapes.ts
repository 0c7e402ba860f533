import { cropShape } from '@/components';
import type { Shape } from '@/core/requests';

import type { CommodityMandiPrices, MandiCropCategory } from './types';

/** A price that is missing stays so: nothing can stand in for it. */
export const cropPricesShape: Shape<CommodityMandiPrices> = {
  commodity: '',
  mandi: [
    {
      id: '',
      cropId: '',
      cropName: '',
      commodity: '',
      imageUrl: '',
      market: '',
      variety: '',
      district: '',
      state: '',
      createdAt: '',
    },
  ],
};

export const cropCategoryShape: Shape<MandiCropCategory> = { cropType: '', plants: [cropShape] };
