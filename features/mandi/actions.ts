import { apiEndpoints } from '@/core/endpoints';
import { fit, inTurn, request, requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_CATEGORIZED_MANDI_CROPS,
  GET_HOME_MANDI_LIST,
  GET_MANDI_BY_DISTRICT,
  GET_MANDI_BY_STATE,
  GET_MANDI_LIST,
  GET_MANDI_MARKET_BY_DISTRICT,
  GET_MANDIS_BY_CROP,
  GET_USER_MANDI_CROPS,
  UPDATE_CROP_MANDIS,
  UPDATE_REFESH_MANDIS_FLAG,
} from './actionTypes';
import { cropCategoryShape, cropPricesShape } from './shapes';
import type {
  CommodityMandiPrices,
  MandiCropCategory,
  MandiPrice,
  SelectedMandiCrop,
  UserMandiCrops,
  UserMandiSelection,
} from './types';

/*
 * The reads store their answer and resolve to it. They take a signal from the screen that shows it:
 * once that is aborted, because the farmer has opened another crop, state or district, the answer
 * isn't stored any more.
 */

/** Reads the prices of the farmer's crops. A count of 0 crops gives all of them. */
export const fetchMandiPricesApi =
  (
    cropsCount: number,
    marketCount: number,
    isForHome: boolean,
    signal?: AbortSignal,
  ): AppThunk<Promise<CommodityMandiPrices[]>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchmandiprices', async () => {
      const { selectedCropZud, userId } = getState().auth;
      const prices = await requestList<CommodityMandiPrices>(apiEndpoints.getMandiUrl, {
        shape: cropPricesShape,
        language: true,
        query: { cropsData: selectedCropZud, userId, marketCount, cropsCount },
        signal,
      });
      dispatch(
        isForHome
          ? GET_HOME_MANDI_LIST({ homeMandiDetails: prices })
          : GET_MANDI_LIST({ mandiDetails: prices }),
      );
      return prices;
    });

/** Reads the prices of one crop at the markets of a farmer, who can be another one. */
export const getMandiPriceByCommodityApi =
  (
    userId: string,
    commodity: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<CommodityMandiPrices | null>> =>
  (dispatch) =>
    withFailureText('errorfetchmandiprices', async () => {
      const [mandisByCrop = null] = await requestList<CommodityMandiPrices>(
        apiEndpoints.getMandiPriceByCommodityUrl,
        { shape: cropPricesShape, language: true, query: { userId, cropName: commodity }, signal },
      );
      dispatch(GET_MANDIS_BY_CROP({ mandisByCrop }));
      return mandisByCrop;
    });

export const fetchMandiBystateApi =
  (cropId: string, signal?: AbortSignal): AppThunk<Promise<string[]>> =>
  (dispatch) =>
    withFailureText('errorfetchmandibystate', async () => {
      const mandiByState = await requestList<string>(apiEndpoints.getMandiByStateUrl, {
        language: true,
        query: { cropId },
        listField: 'states',
        signal,
      });
      dispatch(GET_MANDI_BY_STATE({ mandiByState }));
      return mandiByState;
    });

export const fetchMandiByDistrictApi =
  (cropId: string, state: string, signal?: AbortSignal): AppThunk<Promise<string[]>> =>
  (dispatch) =>
    withFailureText('errorfetchmandibydistrict', async () => {
      const mandiByDistrict = await requestList<string>(apiEndpoints.getMandiByDistrictUrl, {
        language: true,
        query: { cropId, state },
        listField: 'districts',
        signal,
      });
      dispatch(GET_MANDI_BY_DISTRICT({ mandiByDistrict }));
      return mandiByDistrict;
    });

export const fetchMandiMarketByDistrictApi =
  (
    cropId: string,
    state: string,
    district: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<CommodityMandiPrices[]>> =>
  (dispatch) =>
    withFailureText('errormandimarketbydistict', async () => {
      const mandiMarketByState = await requestList<CommodityMandiPrices>(
        apiEndpoints.getMandiMarketByDistrictUrl,
        { shape: cropPricesShape, language: true, query: { cropId, state, district }, signal },
      );
      dispatch(GET_MANDI_MARKET_BY_DISTRICT({ mandiMarketByState }));
      return mandiMarketByState;
    });

export const fetchCategorizedMandiCropsApi =
  (signal?: AbortSignal): AppThunk<Promise<MandiCropCategory[]>> =>
  (dispatch) =>
    withFailureText('errorfetchcategorizedmandicrops', async () => {
      const mandiCrops = await requestList<MandiCropCategory>(
        apiEndpoints.getMandiCategorizedCropsUrl,
        { shape: cropCategoryShape, language: true, signal },
      );
      dispatch(GET_CATEGORIZED_MANDI_CROPS({ mandiCrops }));
      return mandiCrops;
    });

export const fetchUserMandiCropsApi =
  (signal?: AbortSignal): AppThunk<Promise<string[]>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchusermandicrops', async () => {
      const reply = await request(apiEndpoints.getMandiUserCropsUrl, {
        language: true,
        query: { userId: getState().auth.userId },
        signal,
      });
      if (!reply) throw new Error('The reply is no choice of crops');
      // Who has never chosen has no list.
      const { selectedCrops } = fit<UserMandiCrops>({ selectedCrops: [''] }, reply);
      dispatch(GET_USER_MANDI_CROPS({ userMandiCrops: { selectedCrops } }));
      return selectedCrops;
    });

/** Saves all crops of the crop choice, or the markets of one crop. */
export const updateUserMandiCropsApi =
  (selectedMandis: SelectedMandiCrop[], isCropScreen: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdateselectedmandicrops', async () => {
      const { userId } = getState().auth;
      await request(apiEndpoints.createUserMandiUrl, {
        method: 'POST',
        query: { IsCropScreen: isCropScreen },
        body: { userId, tags: [], selectedMandis } satisfies UserMandiSelection,
      });
      dispatch(UPDATE_CROP_MANDIS({ selectedMandis }));
    });

const saveInTurn = inTurn();

/**
 * Saves the markets of a crop. The service takes them whole, and she chooses them state by state: `choose`
 * gets those that are saved when the turn has come.
 */
export const saveMarkets =
  (
    { cropId, commodity }: Pick<SelectedMandiCrop, 'cropId' | 'commodity'>,
    choose: (saved: MandiPrice[]) => MandiPrice[],
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    saveInTurn(() => {
      const mandis = choose(getState().mandi.chosenMarkets[commodity] ?? []);
      return dispatch(updateUserMandiCropsApi([{ cropId, commodity, mandis }], false));
    });

/** Makes every view of prices load again. */
export const updateMandiRefreshFlagToStore = (refreshFlag: boolean) =>
  UPDATE_REFESH_MANDIS_FLAG({ refreshFlag });
