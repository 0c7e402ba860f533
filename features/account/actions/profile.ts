import type { GeoPoint } from '@/core/calls';
import { apiEndpoints } from '@/core/endpoints';
import { request, startAndForget, withFailureText, type UploadFile } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { isStillHere } from '@/core/state/session';
import { LANGUAGE_CHANGED } from '@/core/state/userData';

import {
  LANGUAGE_CONFIRMED,
  UPDATE_FARMER_TYPE,
  UPDATE_USER_DATA_STORE,
  UPDATE_USER_LANGUAGE,
  UPDATE_USER_LOCATION,
  UPDATE_USER_NAME,
  UPDATE_USER_PINCODE,
  UPDATE_USER_PROFILE_DATA,
  UPLOAD_USER_PROFILE_PIC,
} from '../actionTypes';
import { updateLanguageFilterInFilterRecord } from '../filterRecord';
import {
  sendLocationDataToExternalSource,
  setSelectedCropsToExternalSource,
  setUserAttributesToExternalSource,
  setUserExternalIdToExternalSource,
  setUserIdToExternalSource,
  setUserLanguageToExternalSource,
  setUserNameToExternalSource,
  setUserTypeToExternalSource,
} from '../identity';
import { updateLanguageInTokenRecord } from '../sessionRecord';
import type { FoundLocation } from '../types';
import { saveInTurn } from '../saveInTurn';
import { hasOtherRecord, hasPosition } from '../userRecord';
import { fetchUserFilteredCropsByCropZudApi } from './filter';
import { requestUser } from './requestUser';

/** A save that tells the service her language. Without an answer it may have either one. */
const confirmLanguage =
  <Reply>(language: string, save: () => Promise<Reply>): AppThunk<Promise<Reply>> =>
  async (dispatch) => {
    dispatch(LANGUAGE_CONFIRMED({ language: null }));
    const reply = await save();
    dispatch(LANGUAGE_CONFIRMED({ language }));
    return reply;
  };

/**
 * The service writes its pushes and texts in the language that it was told last. Nobody waits for it, but
 * what she saves meanwhile does: without an answer it gives way, and is told again at the next start.
 */
const tellLanguage = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  saveInTurn(() => {
    const { userId, selectedLanguage } = getState().auth;
    return dispatch(
      confirmLanguage(selectedLanguage, () =>
        request(apiEndpoints.updateUserLanguageUrl, {
          method: 'PUT',
          body: { userId, text: selectedLanguage },
          patience: 10_000,
        }),
      ),
    );
  });

/**
 * The farmer reads this language already, so it holds at once. At the answer, for which nobody waits,
 * she may have chosen another one, or a filter for the forum.
 */
export const updateUserLanguageApi =
  (language: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdatelanguage', async () => {
      setUserLanguageToExternalSource(language);
      updateLanguageFilterInFilterRecord(language);
      dispatch(LANGUAGE_CHANGED());
      dispatch(UPDATE_USER_LANGUAGE({ langId: language }));
      await dispatch(tellLanguage());
    });

export const updateUserLocationApi =
  (latitude: number, longitude: number): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorallowlocation', async () => {
      const { userId } = getState().auth;
      // Far from any village there is no place to a position; it is saved all the same.
      const locationData =
        (await request<FoundLocation | null>(apiEndpoints.updateUserLocationUrl, {
          method: 'PUT',
          body: { userId, longitude, latitude },
        })) ?? {};
      const position = { lat: latitude, long: longitude };
      sendLocationDataToExternalSource(position, null, locationData, false);
      dispatch(UPDATE_USER_LOCATION({ locData: [longitude, latitude], locationData }));
    });

export const updateUserPincodeApi =
  (pincode: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatepincode', async () => {
      const { userId } = getState().auth;
      const locationData = await request<FoundLocation>(apiEndpoints.updateUserPincodeUrl, {
        method: 'PUT',
        body: { userId, text: pincode },
      });
      if (!locationData?.address) throw new Error('The pincode is that of no place');
      sendLocationDataToExternalSource(null, pincode, locationData, false);
      dispatch(UPDATE_USER_PINCODE({ pincode, locationData }));
    });

export const updateUserFarmerTypeApi =
  (farmerTypeId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatefarmer', async () => {
      const { userId } = getState().auth;
      await request(apiEndpoints.updateUserFarmerTypeUrl, {
        method: 'PUT',
        body: { userId, text: farmerTypeId },
      });
      setUserTypeToExternalSource(farmerTypeId);
      dispatch(UPDATE_FARMER_TYPE({ farmerId: farmerTypeId }));
    });

/** Saves the first name alone, as the side menu asks for it. */
export const updateUserNameApi =
  (firstName: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorusernameupdate', () =>
      saveInTurn(async () => {
        const { userId, userLastname } = getState().auth;
        const reply = await request<{ firstName?: string }>(apiEndpoints.updateUserNameUrl, {
          method: 'PUT',
          credentials: 'apiKey',
          body: { userId, userExternalId: 0, firstName, lastName: userLastname || '' },
        });
        if (!reply?.firstName) throw new Error('The reply holds no name');
        // The call speaks for the app, so it goes on when the farmer signs out meanwhile.
        if (!isStillHere(userId)) return;
        dispatch(UPDATE_USER_NAME({ userName: reply.firstName }));
      }),
    );

/** Uploads a picture for the profile; it counts once the profile is saved. */
export const uploadUserProfilePicApi =
  (fileData: UploadFile): AppThunk<Promise<string>> =>
  (dispatch) =>
    withFailureText('errorupdateprofilepic', async () => {
      const reply = await request<{ data?: string }>(apiEndpoints.uploadUserProfilePicUrl, {
        method: 'POST',
        upload: fileData,
      });
      if (!reply?.data) throw new Error('The reply holds no picture');
      dispatch(UPLOAD_USER_PROFILE_PIC({ profilePicUrl: reply.data }));
      return reply.data;
    });

export const updateUserProfileApi =
  (
    firstName: string,
    lastName: string,
    profilePic: string,
    description: string,
    language: string,
    communityLanguage: string,
    userType: string,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdateuserprofile', async () => {
      const { userId, selectedLanguage, filterData, selectedCrops } = getState().auth;
      const profile = {
        firstName,
        lastName,
        profilePic,
        communityLanguage,
        language,
        userType,
        description,
      };
      const userData = await dispatch(
        confirmLanguage(language, () =>
          requestUser(
            apiEndpoints.updateUserProfileDataUrl,
            { method: 'PUT', language, body: { id: userId, ...profile } },
            { ...profile, userCropsLookup: selectedCrops },
          ),
        ),
      );
      setUserLanguageToExternalSource(language);
      setUserTypeToExternalSource(userType);
      setUserNameToExternalSource(firstName, lastName);
      void updateLanguageInTokenRecord(language);
      if (language !== selectedLanguage && filterData.filteredCropZud.length > 0) {
        startAndForget(dispatch(fetchUserFilteredCropsByCropZudApi(language)));
      }
      dispatch(UPDATE_USER_PROFILE_DATA({ userData }));
    });

const toPosition = (location: GeoPoint | null | undefined) =>
  hasPosition(location) ? { lat: location.coordinates[1], long: location.coordinates[0] } : null;

/** Refreshes the farmer's record, here and at the outside services. */
export const updateUserDataToStoreApi =
  (langCode: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorgetuserdata', async () => {
      const held = getState().auth;
      const userId = held.userId ?? '';
      const userData = await requestUser(apiEndpoints.getUserDataByIdUrl, {
        language: langCode,
        query: { Id: userId },
      });
      const now = getState().auth;
      if (hasOtherRecord(held, now)) {
        // What she has saved meanwhile is newer than this reply.
        return dispatch(updateUserDataToStoreApi(now.selectedLanguage));
      }
      setUserIdToExternalSource(userId, userData.userExternalId, false);
      setUserExternalIdToExternalSource(userData.userExternalId);
      setUserAttributesToExternalSource(userData);
      setUserLanguageToExternalSource(langCode);
      setSelectedCropsToExternalSource(userData.userCropsLookup);
      setUserTypeToExternalSource(userData.userType);
      sendLocationDataToExternalSource(
        toPosition(userData.location),
        userData.pincode,
        userData.detailedLocationInfo,
        true,
      );
      dispatch(UPDATE_USER_DATA_STORE({ userData, langCode }));
      // What she has chosen on another phone since this one was confirmed stays as it is.
      if (now.confirmedLanguage !== langCode) startAndForget(dispatch(tellLanguage()));
    });
