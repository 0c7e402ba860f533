import { useRef, useState } from 'react';

import { useOneAtATime } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { showToaster } from '@/core/toasts';
import { storage } from '@/platform/storage';

import { updateUserDeviceTokenApi } from '../actions/device';
import { updateUserLanguageApi } from '../actions/profile';
import { selectDataAfterSignInApi, temporaryLoginApi, verifyOtpApi } from '../actions/signIn';
import { isWrongOtp } from '../signInReply';

interface Attempt {
  event: string;
  /** Signs in; the data selection comes after it. */
  getSession: (name: string, signal: AbortSignal) => AppThunk<Promise<void>>;
}

const getMessage = (error: unknown) => (error instanceof Error ? error.message : '');

/**
 * The sign-in of the OTP screen, up to the moment at which the main drawer takes its place. Only one
 * runs at a time, whatever starts it: the button, an SMS, or the end of the wait. It ends when she
 * goes back.
 */
export function useOtpSignIn(mobileNo: string, selectedLang: string) {
  const dispatch = useAppDispatch();
  const isUserExists = useAppSelector(({ auth }) => auth.isUserExists);
  const userName = useAppSelector(({ auth }) => auth.userName);
  const [isSigningIn, signInOnce] = useOneAtATime();
  const [isSignedIn, setIsSignedIn] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const isWaitOver = useRef(false);
  /** What the service said of the farmer when she signed in. The OTP is used up from then on. */
  const signedIn = useRef<{ isUserExists: boolean | undefined }>(undefined);

  const byOtp = (code: string): Attempt => ({
    event: 'verify_otp',
    getSession: (name, signal) => verifyOtpApi(mobileNo, code, name, signal),
  });
  const withoutOtp: Attempt = {
    event: 'temporary_login',
    getSession: (name, signal) =>
      temporaryLoginApi(mobileNo, deployment.temporaryLoginCode, name, signal),
  };

  const openSession = async ({ event, getSession }: Attempt, signal: AbortSignal) => {
    const isNewUser = isUserExists === true ? 'NO' : 'YES';
    void logEventsIntoExternalSource(event, null, mobileNo, 'login', undefined, { isNewUser });
    const name = isUserExists === true ? (userName ?? '') : '';
    await dispatch(getSession(name.trim(), signal));
    signedIn.current = { isUserExists };
    setIsSignedIn(true);
    startAndForget(storage.setJson('userLoginData', { mobileNumber: mobileNo }));
    startAndForget(dispatch(updateUserDeviceTokenApi()));
    startAndForget(dispatch(updateUserLanguageApi(selectedLang)));
  };

  const selectData = async (signal: AbortSignal) => {
    try {
      const isKnown = signedIn.current?.isUserExists;
      await dispatch(selectDataAfterSignInApi(isKnown, selectedLang, signal));
    } catch (error) {
      recordErrorHandler(error, 'dispatchApisAfterLoginSuccess');
      throw error;
    }
  };

  const complete = async (attempt: Attempt, signal: AbortSignal) => {
    if (!signedIn.current) await openSession(attempt, signal);
    await selectData(signal);
  };

  const signIn = (attempt: Attempt) =>
    signInOnce(async (signal) => {
      isWaitOver.current = false;
      setIsRefused(false);
      try {
        await complete(attempt, signal).catch((error) => {
          if (signal.aborted || signedIn.current || !isWaitOver.current) throw error;
          return complete(withoutOtp, signal);
        });
      } catch (error) {
        const message = getMessage(error);
        // Nothing is told of a number that she has left.
        if (signal.aborted) return;
        // The screen says so beside the code.
        if (!signedIn.current && isWrongOtp(message)) setIsRefused(true);
        else showToaster(message, 'EXTRALONG', 'TOP', 'ERROR');
      }
    });

  return {
    isSigningIn,
    isSignedIn,
    isRefused,
    forgetRefusal: () => setIsRefused(false),
    signInWithOtp: (code: string) => signIn(byOtp(code)),
    /** The OTP has not come in time. A verification that is under way gets its chance first. */
    signInWithoutOtp: () => {
      isWaitOver.current = true;
      void signIn(withoutOtp);
    },
  };
}
