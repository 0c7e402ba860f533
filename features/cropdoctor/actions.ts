import { cropShape, type CatalogueCrop, type FileData } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import {
  fit,
  NETWORK_FAILED,
  newestOnly,
  request,
  requestList,
  ServiceError,
  startAndForget,
  withFailureText,
} from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { diseaseShape, type DiesaseInfo } from '@/features/advisory';

import * as changes from './actionTypes';
import { diagnosePhoto, type PhotoSource } from './diagnosePhoto';
import { historyShape, plotShape, resultShape, sharedResultShape } from './shapes';
import type {
  CropDocResult,
  CropDocResultResponse,
  Degrees,
  MapDetails,
  SharedCropDocResultData,
} from './types';
import {
  forgetPhoto,
  isFinal,
  keepPhoto,
  leavePhoto,
  replayOfflineDiagnosis,
} from './waitingPhotos';

const beginDiagnosis = newestOnly();

/** How long she is kept waiting. After that the photo goes on by itself. */
const PATIENCE_MS = 120_000;

/**
 * Has a photo diagnosed. It is kept until there is an answer: without a network, with a very slow one, or
 * when the service is busy, it is sent later, and the farmer is told so. The answer to an older photo
 * doesn't take the place of a newer one's.
 */
export const diagnoseCropApi =
  (
    fileData: FileData,
    lat: Degrees,
    lon: Degrees,
    cropId: string,
    cropDocId: string,
    uploadedFrom: PhotoSource,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isNewest = beginDiagnosis();
    const farmer = getSession();
    const start = Date.now();
    const asked = { fileData, lat, lon, cropId, cropDocId };
    // A phone that is full can still send it.
    const kept = await keepPhoto(asked, farmer).catch((error) =>
      recordErrorHandler(error, 'keepPhoto'),
    );
    const photo = kept ?? fileData;
    try {
      const diagnoseData = await diagnosePhoto(
        { ...asked, fileData: photo, uploadedFrom },
        PATIENCE_MS,
      );
      forgetPhoto(photo, farmer);
      if (!isStillHere(farmer.userId)) return;
      const uploadImageData = { fileData: photo, latitude: lat, longitude: lon };
      dispatch(
        isNewest()
          ? changes.DIAGNOSE_CROP_IMAGE({ diagnoseData, uploadImageData })
          : changes.WAITING_PHOTO_DIAGNOSED(),
      );
    } catch (cause) {
      recordErrorHandler(cause, 'diagnoseCropApi');
      const isWaiting = !!kept && !isFinal(cause);
      if (isWaiting) leavePhoto(kept);
      else forgetPhoto(photo, farmer);
      // There is a network, but a slow one: the photo goes on without her.
      if (Date.now() - start >= PATIENCE_MS) startAndForget(replayOfflineDiagnosis());
      const isOffline = (cause as Error).message === NETWORK_FAILED;
      throw new Error(
        isWaiting
          ? appStrings[isOffline ? 'warninguploadimagenetworkfail' : 'warninguploadimagebusy']
          : appStrings.errordiagnoseimage,
        { cause },
      );
    }
  };

/** Takes the diagnosis off the screen, for a new photo. */
export const removeDiagnosisDataInStore = (): AppThunk => (dispatch) => {
  dispatch(changes.REMOVE_DIAGNOSIS_DATA());
};

/** One page of the farmer's diagnoses, the newest first. */
export const fetchCropDocResultsApi =
  (pageNum?: number, signal?: AbortSignal): AppThunk<Promise<CropDocResult[]>> =>
  (dispatch, getState) =>
    withFailureText('errordiagnosedetails', async () => {
      const { userId, appSettings } = getState().auth;
      const cropDocResults = await requestList<CropDocResult>(
        apiEndpoints.getDiagnoseDetailsByUserIdUrl,
        {
          shape: historyShape,
          query: { userId, pageNum: pageNum || 1, pageSize: appSettings.cropDoctorResultsPageSize },
          language: true,
          signal,
        },
      );
      const pageRefresh = !pageNum || pageNum === 1;
      dispatch(changes.GET_CROP_DOCTOR_RESULTS({ cropDocResults, pageRefresh }));
      return cropDocResults;
    });

export const updateCropDocReadApi =
  (cropDocId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdatecropdocread', async () => {
      await request(apiEndpoints.updateCropdocReadUrl, {
        method: 'PUT',
        query: { cropdocId: cropDocId },
      });
      dispatch(changes.UPDATE_CROPDOC_READ());
    });

/** One earlier diagnosis as a whole. */
export const fetchCropDoctorResultByCropDocIdApi =
  (cropDocId: string, signal?: AbortSignal): AppThunk<Promise<CropDocResultResponse>> =>
  (dispatch) =>
    withFailureText('errorboundarycropdocsharedresult', async () => {
      const cropDocResponse = fit<CropDocResultResponse>(
        resultShape,
        await request(apiEndpoints.getCropDocResultResponseByCropDocIdUrl, {
          query: { cropDoctorId: cropDocId },
          language: true,
          signal,
        }),
      );
      const { uploadedImage, diseaseDetails } = cropDocResponse;
      if (!uploadedImage && !diseaseDetails.length) throw new ServiceError('No diagnosis', 200);
      dispatch(changes.CROPDOC_RESULT_RESPONSE({ cropDocResponse }));
      return cropDocResponse;
    });

/** Where the plot of a diagnosis lies. */
export const getDorozaruUserLocationApi =
  (cropDocId: string, plotId: string, signal?: AbortSignal): AppThunk<Promise<MapDetails>> =>
  (dispatch, getState) =>
    withFailureText('errorfetchusermap', async () => {
      const data = fit<MapDetails>(
        plotShape,
        await request(apiEndpoints.getDorozaruUserLocationUrl, {
          query: { userId: getState().auth.userId, plotId, cropDoctorId: cropDocId },
          signal,
        }),
      );
      if (!Number.isFinite(data.input_Latitude + data.input_Langitude)) {
        throw new ServiceError('No position', 200);
      }
      dispatch(changes.GET_USER_MAP({ data }));
      return data;
    });

/** A card of a diagnosis has begun to speak, or has stopped. */
export const updateAudioStatusFlagToStore =
  (index: number, status: boolean): AppThunk =>
  (dispatch) => {
    dispatch(changes.UPDATE_AUDIO_STATUS({ index, status }));
  };

/** All that is known of a disease: a list with one record. */
export const getDiagnoseInfoByDiseaseIdApi = (
  diseaseId: string,
  accessToken?: string,
  language: string | true = true,
  signal?: AbortSignal,
): Promise<DiesaseInfo[]> =>
  withFailureText('errordiagnoseinfo', async () => {
    const diseases = await requestList<DiesaseInfo>(apiEndpoints.getDiagnoseInfoByDiseaseIdUrl, {
      shape: diseaseShape,
      query: { diseaseId },
      accessToken,
      language,
      signal,
    });
    if (!diseases[0]) throw new ServiceError('No such disease', 200);
    return diseases;
  });

export const fetchDiagnoseInfoByDiseaseIdApi =
  (diseaseId: string, signal?: AbortSignal): AppThunk<Promise<DiesaseInfo[]>> =>
  async (dispatch) => {
    const diagnoseDiseaseData = await getDiagnoseInfoByDiseaseIdApi(
      diseaseId,
      undefined,
      true,
      signal,
    );
    dispatch(changes.GET_DIAGNOSE_DISEASE_DATA({ diagnoseDiseaseData }));
    return diagnoseDiseaseData;
  };

/** The crops that the crop doctor knows, or those that it doesn't. */
export const fetchCropsByCropDoctorFlagApi = (
  isCropDocEnabled: boolean,
  language: string | true = true,
  accessToken?: string,
  signal?: AbortSignal,
): Promise<CatalogueCrop[]> =>
  withFailureText('errorfetchcrops', () =>
    requestList<CatalogueCrop>(apiEndpoints.getCropsByCropDoctorFlagUrl, {
      shape: cropShape,
      query: { isCropDocEnabled },
      accessToken,
      language,
      signal,
    }),
  );

/** A diagnosis that somebody has shared. */
export const getCropDoctorResultByCropDocIdApi = (
  cropDoctorId: string,
  accessToken?: string,
  language: string | true = true,
  signal?: AbortSignal,
): Promise<SharedCropDocResultData> =>
  withFailureText('errorboundarycropdocsharedresult', async () => {
    const result = fit<SharedCropDocResultData>(
      sharedResultShape,
      await request(apiEndpoints.getCropDocResultByCropDocIdUrl, {
        query: { cropDoctorId },
        accessToken,
        language,
        signal,
      }),
    );
    if (!result.uploadedImage && !result.diseaseDetails.length)
      throw new ServiceError('No diagnosis', 200);
    return result;
  });
