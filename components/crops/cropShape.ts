import type { Shape } from '@/core/requests';

import type { CatalogueCrop } from './CropTile';

/** What every list of crops may rely on. A season's length that is missing is none. */
export const cropShape = {
  id: '',
  cropCode: '',
  cropName: '',
  extraAttributes: { imageUrl: '' },
} satisfies Shape<CatalogueCrop>;
