import { useEffect, useRef, useState } from 'react';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { forgetFailure, showToaster } from '@/core/toasts';
import { storage } from '@/platform/storage';

import { updateUserDeviceTokenApi } from '../actions/device';
import { updateUserLanguageApi } from '../actions/profile';
import { selectDataAfterSignInApi, temporaryLoginApi, verifyOtpApi } from '../actions/signIn';
import { isWrongOtp } from '../signInReply';

interface Attempt {
  event: string;
  /** Signs in; the data selection comes after it. */
  getSession: (name: string) => AppThunk<Promise<void>>;
}

const getMessage = (error: unknown) => (error instanceof Error ? error.message : '');

/**
 * The sign-in of the OTP screen, up to the moment at which the main drawer takes its place. Only one
 * runs at a time, whatever starts it: the button, an SMS, or the end of the wait.
 */
export function useOtpSignIn(mobileNo: string, selectedLang: string) {
  const dispatch = useAppDispatch();
  const isUserExists = useAppSelector(({ auth }) => auth.isUserExists);
  const userName = useAppSelector(({ auth }) => auth.userName);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [isSignedIn, setIsSignedIn] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const isBusy = useRef(false);
  const isWaitOver = useRef(false);
  const isLeft = useRef(false);
  /** What the service said of the farmer when she signed in. The OTP is used up from then on. */
  const signedIn = useRef<{ isUserExists: boolean | undefined }>(undefined);

  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  const byOtp = (code: string): Attempt => ({
    event: 'verify_otp',
    getSession: (name) => verifyOtpApi(mobileNo, code, name),
  });
  const withoutOtp: Attempt = {
    event: 'temporary_login',
    getSession: (name) => temporaryLoginApi(mobileNo, deployment.temporaryLoginCode, name),
  };

  const openSession = async ({ event, getSession }: Attempt) => {
    const isNewUser = isUserExists === true ? 'NO' : 'YES';
    void logEventsIntoExternalSource(event, null, mobileNo, 'login', undefined, { isNewUser });
    const name = isUserExists === true ? (userName ?? '') : '';
    await dispatch(getSession(name.trim()));
    signedIn.current = { isUserExists };
    setIsSignedIn(true);
    startAndForget(storage.setJson('userLoginData', { mobileNumber: mobileNo }));
    startAndForget(dispatch(updateUserDeviceTokenApi()));
    startAndForget(dispatch(updateUserLanguageApi(selectedLang)));
  };

  const selectData = async () => {
    try {
      await dispatch(selectDataAfterSignInApi(signedIn.current?.isUserExists, selectedLang));
    } catch (error) {
      recordErrorHandler(error, 'dispatchApisAfterLoginSuccess');
      throw error;
    }
  };

  const signIn = async (attempt: Attempt): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSigningIn(true);
    setIsRefused(false);
    forgetFailure();
    let followUp: Attempt | undefined;
    try {
      if (!signedIn.current) await openSession(attempt);
      await selectData();
    } catch (error) {
      const message = getMessage(error);
      if (isLeft.current) {
        // She has gone back, perhaps to another number: nothing more is tried or told for this one.
      } else if (isWaitOver.current && !signedIn.current) {
        followUp = withoutOtp;
      } else if (!signedIn.current && isWrongOtp(message)) {
        // The screen says so beside the code.
        setIsRefused(true);
      } else {
        showToaster(message, 'EXTRALONG', 'TOP', 'ERROR');
      }
    }
    isWaitOver.current = false;
    isBusy.current = false;
    if (followUp) return signIn(followUp);
    setIsSigningIn(false);
  };

  return {
    isSigningIn,
    isSignedIn,
    isRefused,
    forgetRefusal: () => setIsRefused(false),
    signInWithOtp: (code: string) => signIn(byOtp(code)),
    /** The OTP has not come in time. A verification that is under way gets its chance first. */
    signInWithoutOtp: () => {
      if (isBusy.current) isWaitOver.current = true;
      else void signIn(withoutOtp);
    },
  };
}
