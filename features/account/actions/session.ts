import { logEventsIntoExternalSource } from '@/core/analytics';
import { clearDrafts, openDrafts } from '@/core/drafts';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { removeTokenRecord } from '@/core/session';
import type { AppThunk } from '@/core/state';
import { clearUserData } from '@/core/state/userData';
import { hansel } from '@/platform/hansel';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';

import { AUTHENTICATE, LOGOUT, UPDATE_CROP_DOCTOR_SLIDER_FLAG } from '../actionTypes';
import { setLoggedOutTimeToExternalSource, setUserIdToExternalSource } from '../identity';
import { startLongTimer } from '../longTimer';
import { updateCropDoctorSliderFlagInTokenRecord } from '../sessionRecord';
import { getAppSettingsApi } from './settings';

let stopLogoutTimer: (() => void) | undefined;

export function clearLogoutTimer(): void {
  stopLogoutTimer?.();
  stopLogoutTimer = undefined;
}

async function clearOutsideIdentity() {
  // The services take the event for the user whom they still know.
  await logEventsIntoExternalSource('mobile_app_signout', null, 'signout', 'signout');
  netcore.logoutAndClearUserIdentity(true);
  hansel.clearUser();
}

/**
 * Signs the farmer out and empties what belongs to her. The store is empty when this returns; the
 * promise is for the stored records. It never rejects. Who is signed out without having asked for it
 * finds what she was writing at her next sign-in.
 */
export const logout =
  ({ keepsDrafts = false } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const report = (error: unknown) => recordErrorHandler(error, 'logout');

    clearOutsideIdentity().catch(report);
    clearLogoutTimer();
    setLoggedOutTimeToExternalSource();
    try {
      moengage.logout();
    } catch (error) {
      report(error);
    }
    const removals = [removeTokenRecord(), dispatch(clearUserData())];
    if (!keepsDrafts) removals.push(clearDrafts());
    dispatch(LOGOUT());
    // That has put the built-in settings in force.
    startAndForget(dispatch(getAppSettingsApi()));
    await Promise.all(removals.map((removal) => removal.catch(report)));
  };

/** Signs the farmer out when her token's lifetime ends. */
export const setLogoutTimer =
  (delayMs: number, userId: string): AppThunk =>
  (dispatch) => {
    clearLogoutTimer();
    stopLogoutTimer = startLongTimer(delayMs, () => {
      startAndForget(
        logEventsIntoExternalSource('mobile_app_auto_signout', userId, 'auto signout', 'auto'),
      );
      startAndForget(dispatch(logout({ keepsDrafts: true })));
    });
  };

/** Restores a stored session. It never rejects. */
export const authenticate =
  (
    userId: string,
    accessToken: string,
    isUserDataSelected: boolean,
    remainingMs: number,
    hideCropDoctorSliderFlag: boolean,
    languageCode: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await openDrafts(userId);
      dispatch(setLogoutTimer(remainingMs, userId));
      setUserIdToExternalSource(userId, null, false);
      dispatch(
        AUTHENTICATE({
          userId,
          accessToken,
          isUserDataSelected,
          hideCropDoctorSliderFlag,
          languageCode,
        }),
      );
    } catch (error) {
      recordErrorHandler(error, 'authenticate');
    }
  };

/** Remembers whether the crop doctor's introduction was seen, also for the next start. */
export const updateCropDoctorSliderFlagToStore =
  (hideFlag: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    void updateCropDoctorSliderFlagInTokenRecord(hideFlag);
    dispatch(UPDATE_CROP_DOCTOR_SLIDER_FLAG({ hideFlag }));
  };
