import { createAction } from '@reduxjs/toolkit';

import type {
  CommodityMandiPrices,
  MandiCropCategory,
  SelectedMandiCrop,
  UserMandiCrops,
} from './types';

/** Every change of the `mandi` slice. */
export const GET_MANDI_LIST = createAction<{ mandiDetails: CommodityMandiPrices[] }>(
  'GET_MANDI_LIST',
);
export const GET_HOME_MANDI_LIST = createAction<{ homeMandiDetails: CommodityMandiPrices[] }>(
  'GET_HOME_MANDI_LIST',
);
export const GET_MANDIS_BY_CROP = createAction<{ mandisByCrop: CommodityMandiPrices | null }>(
  'GET_MANDIS_BY_CROP',
);
export const GET_MANDI_BY_STATE = createAction<{ mandiByState: string[] }>('GET_MANDI_BY_STATE');
export const GET_MANDI_BY_DISTRICT = createAction<{ mandiByDistrict: string[] }>(
  'GET_MANDI_BY_DISTRICT',
);
export const GET_MANDI_MARKET_BY_DISTRICT = createAction<{
  mandiMarketByState: CommodityMandiPrices[];
}>('GET_MANDI_MARKET_BY_DISTRICT');
export const GET_CATEGORIZED_MANDI_CROPS = createAction<{ mandiCrops: MandiCropCategory[] }>(
  'GET_CATEGORIZED_MANDI_CROPS',
);
export const GET_USER_MANDI_CROPS = createAction<{ userMandiCrops: UserMandiCrops }>(
  'GET_USER_MANDI_CROPS',
);
/** The farmer begins to choose the markets of a crop, with those that she sees. */
export const OPEN_MARKET_CHOICE = createAction<CommodityMandiPrices>('OPEN_MARKET_CHOICE');
/** The service has taken a choice of crops or markets. */
export const UPDATE_CROP_MANDIS = createAction<{ selectedMandis: SelectedMandiCrop[] }>(
  'UPDATE_CROP_MANDIS',
);
export const UPDATE_REFESH_MANDIS_FLAG = createAction<{ refreshFlag: boolean }>(
  'UPDATE_REFESH_MANDIS_FLAG',
);
