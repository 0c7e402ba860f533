import { logEventsIntoExternalSource } from '@/core/analytics';
import { createDeepLinkHistoryApi } from '@/core/calls';
import { apiEndpoints } from '@/core/endpoints';
import { openDrafts } from '@/core/drafts';
import { recordErrorHandler } from '@/core/errors';
import { request, startAndForget, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { clearUserData } from '@/core/state/userData';
import { storage } from '@/platform/storage';

import { SEND_OTP, TEMPORARY_LOGIN, VALID_OTP } from '../actionTypes';
import { writeDefaultFilterRecord } from '../filterRecord';
import {
  setLoginAttributesToExternalSource,
  setUserExternalIdToExternalSource,
  setUserIdToExternalSource,
} from '../identity';
import { saveSession } from '../sessionRecord';
import { getExpiryDate, getSignInFailureText, readSignInReply } from '../signInReply';
import type { SendOtpReply, SignInReply } from '../types';
import { updateIsUserDataSelectedFlag, updateUserSelectedCropsApi } from './crops';

/** Stored when an invitation link opened the app. */
const referralKey = 'referredDetails';
const readReferral = () => storage.getJson<{ referredUserId?: string }>(referralKey);

/** Without an invitation an empty text; an invitation that names nobody leaves the field out. */
const getReferredBy = (referral: { referredUserId?: string } | null) =>
  referral ? referral.referredUserId : '';

/*
 * All of a sign-in belongs to its screen: who has gone back, perhaps to another number, must not be
 * signed in with the one that she has left. Each step takes the signal of the screen.
 */

export const sendOtpApi =
  (mobileNumber: string, hashCode: string, signal?: AbortSignal): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorsendotp', async () => {
      try {
        const [referral, device] = await Promise.all([
          readReferral(),
          storage.getJson<{ playerId?: string }>('deviceDetails'),
        ]);
        // The service reads the fields in this order.
        const content = JSON.stringify({
          mobileNumber,
          hashCode,
          referredBy: getReferredBy(referral),
          playerId: device ? device.playerId : '',
          isInvited: Boolean(referral),
          currentDate: new Date().toISOString(),
        });
        // Only who signs in needs the cipher.
        const { encipherOtpRequest } = await import('../otpCipher');
        const resData = await request<SendOtpReply & { ErrorCode?: string }>(
          apiEndpoints.sendOtpUrl,
          {
            method: 'POST',
            credentials: 'none',
            version: '2.0',
            body: { encryptedData: encipherOtpRequest(content) },
            signal,
          },
        );
        if (!resData || resData.ErrorCode) throw new Error(resData?.ErrorCode ?? 'Empty reply');
        dispatch(SEND_OTP({ resData }));
      } catch (error) {
        recordErrorHandler(error, 'sendOtpApi');
        throw error;
      }
    });

interface WayIn {
  /** Name under which failures are reported. */
  name: string;
  url: string;
  credentials: 'none' | 'apiKey';
  event: string;
  toAction: typeof VALID_OTP | typeof TEMPORARY_LOGIN;
  /** Tells the service that the invitation was taken. */
  reportsReferral: boolean;
}

const byOtp: WayIn = {
  name: 'verifyOtpApi',
  url: apiEndpoints.verifyOtpUrl,
  credentials: 'none',
  event: 'verify_otp_success',
  toAction: VALID_OTP,
  reportsReferral: true,
};

const withoutOtp: WayIn = {
  name: 'temporaryLoginApi',
  url: apiEndpoints.temporaryLoginUrl,
  credentials: 'apiKey',
  event: 'temporary_login_success',
  toAction: TEMPORARY_LOGIN,
  reportsReferral: false,
};

async function requestSession(
  way: WayIn,
  body: object,
  signal?: AbortSignal,
): Promise<SignInReply> {
  try {
    const { url, credentials } = way;
    return readSignInReply(
      await request(url, { method: 'POST', credentials, body, signal, readsOtpRefusals: true }),
    );
  } catch (error) {
    recordErrorHandler(error, way.name);
    throw new Error(getSignInFailureText(error), { cause: error });
  }
}

/** A session can end without a sign-out; what it left must not reach another farmer. */
export const clearOtherUser =
  (userId: string): AppThunk =>
  (dispatch, getState) => {
    const heldUserId = getState().auth.userId;
    if (!heldUserId || heldUserId === userId) return;
    startAndForget(dispatch(clearUserData()));
    startAndForget(writeDefaultFilterRecord());
  };

type SignIn = (
  mobileNumber: string,
  otpCode: string,
  name: string,
  signal?: AbortSignal,
) => AppThunk<Promise<void>>;

const createSignIn =
  (way: WayIn): SignIn =>
  (mobileNumber, otpCode, name, signal) =>
  async (dispatch, getState) => {
    try {
      const { creationType, isUserExists } = getState().auth;
      const referral = await readReferral();
      const referredBy = getReferredBy(referral);
      const reply = await requestSession(
        way,
        { mobileNumber, name, otpCode, referredBy, creationType },
        signal,
      );
      const { userId, userExternalId, accessToken } = reply;

      if (way.reportsReferral && referredBy) {
        startAndForget(createDeepLinkHistoryApi(referredBy, userId, accessToken));
      }
      startAndForget(storage.removeItem(referralKey));

      setUserIdToExternalSource(userId, userExternalId, true);
      setUserExternalIdToExternalSource(userExternalId);
      setLoginAttributesToExternalSource(name, mobileNumber, creationType, reply);

      dispatch(clearOtherUser(userId));
      dispatch(way.toAction({ resData: reply }));
      const saved = saveSession({
        accessToken,
        userId,
        expiryDate: getExpiryDate(Date.now(), reply.tokenExpiryDays),
        hideCropDoctorSliderFlag: false,
      });
      // Behind the new session's record, from which the event takes its user.
      startAndForget(
        logEventsIntoExternalSource(way.event, userId, mobileNumber, 'success', null, {
          isNewUser: isUserExists ? 'NO' : 'YES',
        }),
      );
      await Promise.all([saved, openDrafts(userId)]);
    } catch (error) {
      recordErrorHandler(error, way.name);
      throw error;
    }
  };

/** Signs in with the OTP; rejects with the text to show. */
export const verifyOtpApi = createSignIn(byOtp);

/** Signs in with the fixed code of the build, when the service allows it. */
export const temporaryLoginApi = createSignIn(withoutOtp);

/**
 * The last step of a sign-in, which opens the main drawer. It can be repeated by itself when it
 * fails. A new farmer starts with no crops; only a plain "not known" of the service counts as new,
 * because saving no crops would take hers from a known one.
 */
export const selectDataAfterSignInApi =
  (
    isUserExists: boolean | undefined,
    selectedLang: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      isUserExists === false
        ? updateUserSelectedCropsApi([], [], true, selectedLang, signal)
        : updateIsUserDataSelectedFlag(true, selectedLang, signal),
    );
