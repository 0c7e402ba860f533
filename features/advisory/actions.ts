/*
 * Reads crop, pest and weather data from the service and hands each answer to the store. The
 * thunks are built alike: withFailureText wraps the work under a failure name, the request is
 * awaited, the matching action is dispatched and the same data is returned. A caller can therefore
 * use its own answer without depending on the shared store. A request that throws never reaches
 * the dispatch, so what was stored before stays. The weather reads also announce their place
 * before they ask.
 */
import { cropShape, type CatalogueCrop } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { fit, request, requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { readProducts, type StoreProduct } from '@/features/shop';

import {
  CURRENT_WEATHER_DATA,
  DETAILED_WEATHER_DATA,
  GET_CROP_GUIDE_STAGES,
  GET_CROPS,
  GET_OTHER_CROPS,
  GET_SORTED_CROPS_BY_ID,
  GET_STAGE_TYPES_BY_CROP_ID,
  GET_TASK_DISEASES_BY_TASK_ID,
  PEST_BIO_PRODUCTS_BY_DISEASE_ID,
  PEST_CHEMICAL_PRODUCTS_BY_DISEASE_ID,
  PESTS_AND_DISEASE_CROP_DATA,
  PESTS_AND_DISEASE_CROP_STAGES,
  WEATHER_PLACE,
} from './actionTypes';
import { readCurrentWeather, readForecast } from './forecast';
import {
  cropGroupShape,
  diseaseShape,
  pestGroupShape,
  stageShape,
  stageTypeShape,
  taskDiseasesShape,
} from './shapes';
import type {
  CropGroup,
  CropGuideStage,
  CurrentWeatherData,
  DetailedWeatherData,
  DiesaseInfo,
  PestStageGroup,
  StageType,
  TaskDiseases,
} from './types';

/*
 * The reads store their answer and resolve to it: the store holds only the last one of a kind, which
 * may be of another crop or disease. Once their signal is aborted, because the farmer has opened
 * another, the answer isn't stored any more.
 */

type Read<Answer> = AppThunk<Promise<Answer>>;

// Crops

export const fetchCategorizedCropsApi =
  (signal?: AbortSignal): Read<CropGroup[]> =>
  (dispatch) =>
    withFailureText('errorfetchcrops', async () => {
      const crops = await requestList<CropGroup>(apiEndpoints.getCategorizedCropsUrl, {
        shape: cropGroupShape,
        language: true,
        signal,
      });
      // Reached only when the request has resolved. The signal isn't looked at again here, so
      // keeping a late answer out of the store rests on the aborted request rejecting.
      dispatch(GET_CROPS({ crops }));
      return crops;
    });

export const fetchSortedCropsByIdApi =
  (signal?: AbortSignal): Read<CatalogueCrop[]> =>
  (dispatch, getState) =>
    withFailureText('errorsortedcrops', async () => {
      // The user id is taken from the state when the thunk runs, not when it is created, so a
      // thunk dispatched after a change of user asks for the new one.
      const sortedCrops = await requestList<CatalogueCrop>(apiEndpoints.getSortedCropsByUserIdUrl, {
        shape: cropShape,
        language: true,
        query: { userId: getState().auth.userId },
        signal,
      });
      dispatch(GET_SORTED_CROPS_BY_ID({ sortedCrops }));
      return sortedCrops;
    });

/** The crops that the farmer has not chosen; only those with crop care, or all of them. */
export const fetchOtherCropsApi =
  (isCropCare: boolean, signal?: AbortSignal): Read<CatalogueCrop[]> =>
  (dispatch, getState) =>
    withFailureText('errorothercrops', async () => {
      // Both values come from one snapshot of the state, taken before the await. An empty or
      // missing language becomes 'en', because this call passes the language itself where its
      // neighbours pass true.
      const { userId, selectedLanguage } = getState().auth;
      const otherCrops = await requestList<CatalogueCrop>(apiEndpoints.getOtherCropsUrl, {
        shape: cropShape,
        language: selectedLanguage || 'en',
        query: { userId, isCropCare },
        version: '2.0',
        signal,
      });
      // The payload doesn't say whether isCropCare was set, so the store can't tell the shorter
      // list from the full one. A caller that needs a certain one should use the resolved value.
      dispatch(GET_OTHER_CROPS({ otherCrops }));
      return otherCrops;
    });

// The season of a crop

export const fetchStagesByCropIdApi =
  (cropId: string, signal?: AbortSignal): Read<CropGuideStage[]> =>
  (dispatch) =>
    withFailureText('errorfetchdetailstages', async () => {
      const stagesData = await requestList<CropGuideStage>(apiEndpoints.getStagesByCropIdUrl, {
        shape: stageShape,
        language: true,
        query: { cropId },
        signal,
      });
      dispatch(GET_CROP_GUIDE_STAGES({ stagesData }));
      return stagesData;
    });

export const fetchStageTypesByCropIdApi =
  (cropId: string, signal?: AbortSignal): Read<StageType[]> =>
  (dispatch) =>
    withFailureText('errorfetchdetailstages', async () => {
      // Fails under the same name as the read of the stages, so both are reported alike.
      const stageTypes = await requestList<StageType>(apiEndpoints.getStageTypesByCropIdUrl, {
        shape: stageTypeShape,
        language: true,
        query: { cropId },
        signal,
      });
      dispatch(GET_STAGE_TYPES_BY_CROP_ID({ stageTypes }));
      return stageTypes;
    });

export const fetchTaskDiseasesByTaskIdApi =
  (taskId: string, signal?: AbortSignal): Read<TaskDiseases> =>
  (dispatch) =>
    withFailureText('errorfetchtaskdiseases', async () => {
      // The reply is a single object and not a list, so it goes through request and is fitted
      // below, where requestList is given the shape directly.
      const reply = await request(apiEndpoints.getTaskDiseasesByTaskIdUrl, {
        language: true,
        query: { taskId },
        signal,
      });
      // Fitting comes before the dispatch: should it throw, nothing is stored and the failure is
      // handled like that of the request.
      const data = fit<TaskDiseases>(taskDiseasesShape, reply);
      dispatch(GET_TASK_DISEASES_BY_TASK_ID({ data }));
      return data;
    });

// Pests and diseases. The service calls a crop's id its name here.

export const getPestsByCropDataApi =
  (cropId: string, signal?: AbortSignal): Read<PestStageGroup[]> =>
  (dispatch) =>
    withFailureText('errorfetchpests', async () => {
      const pestsData = await requestList<PestStageGroup>(apiEndpoints.getPestsDataByCropIdUrl, {
        shape: pestGroupShape,
        language: true,
        query: { cropName: cropId },
        signal,
      });
      dispatch(PESTS_AND_DISEASE_CROP_DATA({ pestsData }));
      return pestsData;
    });

/** All pests and diseases of one group. */
export const getPestsByCropIdWithStagesApi =
  (cropId: string, typeId: string, signal?: AbortSignal): Read<DiesaseInfo[]> =>
  (dispatch) =>
    withFailureText('errorfetchstages', async () => {
      // The group's id travels as stageName. Renaming that query field to match the parameter
      // would change the request.
      const pestStagesData = await requestList<DiesaseInfo>(
        apiEndpoints.getPestsByCropIdWithStagesUrl,
        {
          shape: diseaseShape,
          language: true,
          query: { cropName: cropId, stageName: typeId },
          signal,
        },
      );
      dispatch(PESTS_AND_DISEASE_CROP_STAGES({ pestStagesData }));
      return pestStagesData;
    });

/**
 * Serves both product reads, which differ only in type. It asks for page 1 with a page size of 20
 * and makes no second call. Null entries are dropped before readProducts sees them: { a: product,
 * b: null } becomes { a: product }, and a null reply becomes {}. The caller does the dispatch, so
 * this function leaves the store alone.
 */
async function requestProducts(diseaseId: string, type: string, signal?: AbortSignal) {
  const reply = await request(apiEndpoints.getDiseaseProductsByDiseaseIdUrl, {
    query: { diseaseId, type, pageNum: 1, pageSize: 20 },
    signal,
  });
  // One that the shop lacks is null, and so is an empty reply.
  return readProducts(
    Object.fromEntries(Object.entries(reply ?? {}).filter(([, product]) => product !== null)),
  );
}

export const fetchPestsBioProductsByDiseaseIdApi =
  (diseaseId: string, signal?: AbortSignal): Read<StoreProduct[]> =>
  (dispatch) =>
    withFailureText('errorbioproducts', async () => {
      const pestBioProducts = await requestProducts(diseaseId, 'biological', signal);
      dispatch(PEST_BIO_PRODUCTS_BY_DISEASE_ID({ pestBioProducts }));
      return pestBioProducts;
    });

export const fetchPestsChemicalProductsByDiseaseIdApi =
  (diseaseId: string, signal?: AbortSignal): Read<StoreProduct[]> =>
  (dispatch) =>
    withFailureText('errorchemicalproducts', async () => {
      const pestChemicalProducts = await requestProducts(diseaseId, 'chemical', signal);
      dispatch(PEST_CHEMICAL_PRODUCTS_BY_DISEASE_ID({ pestChemicalProducts }));
      return pestChemicalProducts;
    });

// Weather

export const fetchCurrentWeatherApi =
  (latitude: number, longitude: number): Read<CurrentWeatherData> =>
  (dispatch) =>
    withFailureText('errorweather', async () => {
      const place = { latitude, longitude };
      // Sent before the request, so the store knows which place is meant while the answer is still
      // out, and also when it fails.
      dispatch(WEATHER_PLACE({ place }));
      const weatherData = readCurrentWeather(
        await request(apiEndpoints.getWeatherForecastForOneDayUrl, {
          language: true,
          query: { latitude, longitude },
        }),
      );
      // These reads take no signal, so the answer for an earlier place can arrive after a later
      // WEATHER_PLACE. The place sent along tells which one it belongs to. The time is that of the
      // arrival, not of the question.
      dispatch(CURRENT_WEATHER_DATA({ weatherData, readAt: Date.now(), place }));
      return weatherData;
    });

export const fetchDetailedWeatherForecastDataApi =
  (latitude: number, longitude: number): Read<DetailedWeatherData> =>
  (dispatch) =>
    withFailureText('errordetailedweather', async () => {
      const place = { latitude, longitude };
      dispatch(WEATHER_PLACE({ place }));
      // Reading the reply happens inside withFailureText and before the dispatch, so a forecast
      // that can't be read fails like a request that did.
      const detailedWeatherData = readForecast(
        await request(apiEndpoints.getDetailedWeatherForecastUrl, {
          language: true,
          query: { latitude, longitude },
        }),
      );
      dispatch(DETAILED_WEATHER_DATA({ detailedWeatherData, place }));
      return detailedWeatherData;
    });
