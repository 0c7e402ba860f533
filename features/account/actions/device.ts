/*
 * Tells the service about the farmer's phone and installed app version, and asks whether she has
 * uploads of type `cd`. Each thunk takes the user id from the store, makes one request and
 * dispatches only after the answer, so a failure leaves the store untouched.
 */
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { request, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { storage } from '@/platform/storage';

import { CREATE_APP_VERSION, GET_HAS_CROP_DOCTOR_UPLOADS, UPDATE_FCM_TOKEN } from '../actionTypes';
import { setLastOpenedTimeToExternalSource, setUserVersionToExternalSource } from '../identity';

/** Ties this phone to the farmer, so that pushes reach her. */
export const updateUserDeviceTokenApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorupdatetoken', async () => {
    try {
      const { userId } = getState().auth;
      const device = await storage.getJson<{ pushToken: string; playerId: string }>(
        'deviceDetails',
      );
      // Without stored details there is no token to send, so the call ends here and takes the same
      // path as a refused request.
      if (!device) throw new Error('The phone is not registered yet');
      await request(apiEndpoints.updateUserDeviceTokenUrl, {
        method: 'PUT',
        body: { id: userId, deviceTokens: [device.pushToken], playerId: device.playerId },
      });
      dispatch(UPDATE_FCM_TOKEN());
    } catch (error) {
      recordErrorHandler(error, 'updateUserDeviceTokenApi');
      // Thrown again after being recorded, because `withFailureText` and the caller would
      // otherwise take the failure for a success.
      throw error;
    }
  });

/** Records the installed version for the farmer. */
export const updateUserVersionApi =
  (currentAppVersion: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorcreateuserversion', async () => {
      // Renamed because the parameter has the same name. With 1.0 in the store and 1.1 passed in,
      // the body holds `currentUserVersion` 1.0 and `currentAppVersion` 1.1.
      const { userId, currentAppVersion: currentUserVersion } = getState().auth;
      await request(apiEndpoints.updateUserVersionUrl, {
        method: 'PUT',
        body: { userId, currentUserVersion, currentAppVersion },
      });
      setUserVersionToExternalSource(currentAppVersion);
      setLastOpenedTimeToExternalSource();
      dispatch(CREATE_APP_VERSION({ versionNumber: currentAppVersion }));
    });

export const getHasCropDoctorUploadsApi = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  withFailureText('errorgetuserdata', async () => {
    const { userId } = getState().auth;
    const reply = await request<{ hasCropDoctorUploads?: boolean }>(
      apiEndpoints.getUserUploadsCountUrl,
      { query: { userId, type: 'cd' } },
    );
    // An empty reply or a missing field counts as no uploads.
    const hasCDUploads = reply?.hasCropDoctorUploads ?? false;
    dispatch(GET_HAS_CROP_DOCTOR_UPLOADS({ hasCDUploads }));
  });
