import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { LANGUAGE_CHANGED } from '@/core/state/userData';
import { appStrings } from '@/core/strings';
import { updateMandiRefreshFlagToStore } from '@/features/mandi';
import {
  fetchPromotionalBannerApi,
  fetchShopifyProductsCollectionApi,
  fetchTrendingProductsForHomePageApi,
} from '@/features/shop';

import { getAppFarmerTypeApi } from './actions/settings';

/**
 * Switches the texts and loads anew what the service words in the farmer's language. It comes after
 * the profile was saved: the loads take the language from there. None of them is waited for.
 */
export const refreshLanguageDependentData =
  (language: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(LANGUAGE_CHANGED());
    startAndForget(dispatch(fetchTrendingProductsForHomePageApi(1, 10)));
    startAndForget(dispatch(fetchShopifyProductsCollectionApi()));
    startAndForget(dispatch(fetchPromotionalBannerApi()));
    dispatch(updateMandiRefreshFlagToStore(true));
    startAndForget(dispatch(getAppFarmerTypeApi(language)));
    await appStrings
      .setLanguage(language)
      .catch((error) => recordErrorHandler(error, 'setLanguage'));
  };
