import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useOneAtATime, ZUDButton, ZUDInput } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { images } from '@/src/assets/images';

import { sendOtpApi } from '../actions/signIn';
import { OtpBoxes, otpLength } from '../components/OtpBoxes';
import { ResendLink, SecondsLeft } from '../components/ResendOtp';
import { SignInPage } from '../components/SignInPage';
import { useCountdown } from '../hooks/useCountdown';
import { useOtpSignIn } from '../hooks/useOtpSignIn';
import { useOtpSms } from '../hooks/useOtpSms';
import { selectAdditionalSetting } from '../selectors';

const usualResendSecs = 45;

export default function OtpInput({ route }: ScreenProps<'OtpInput'>) {
  const { mobileNo, selectedLang, hashCode } = route.params;
  const dispatch = useAppDispatch();
  const isKnownUser = useAppSelector(({ auth }) => auth.isUserExists === true);
  const userName = useAppSelector(({ auth }) => auth.userName);
  const resendSecs = useAppSelector(selectAdditionalSetting('resendOtpSecs')) ?? usualResendSecs;
  const signsInWithoutOtp = useAppSelector(selectAdditionalSetting('temporaryLoginEnabledV2'));
  const [code, setCode] = useState('');
  const [isResending, resendOnce] = useOneAtATime();
  const signIn = useOtpSignIn(mobileNo, selectedLang);
  const { isSigningIn, isSignedIn } = signIn;
  const isComplete = code.length === otpLength;

  const resend = useCountdown(resendSecs, !signsInWithoutOtp && !isSignedIn);
  const wait = useCountdown(
    resendSecs,
    Boolean(signsInWithoutOtp) && !isSignedIn,
    signIn.signInWithoutOtp,
  );

  const changeCode = (text: string) => {
    setCode(text);
    signIn.forgetRefusal();
  };

  const listenForSms = useOtpSms((otp) => {
    changeCode(otp);
    if (isKnownUser) void signIn.signInWithOtp(otp);
  });

  const loginHandler = () => {
    // Once she is signed in the OTP is used up, and only the rest is left to do.
    if (isComplete || isSignedIn) void signIn.signInWithOtp(code);
    else showToaster(appStrings.warningotpmandatory, 'LONG', 'TOP', 'WARNING');
  };

  const reSendOtpHandler = () =>
    resendOnce(async (signal) => {
      changeCode('');
      void logEventsIntoExternalSource('resend_otp', null, mobileNo, 'resend');
      try {
        await dispatch(sendOtpApi(mobileNo, hashCode, signal));
        showToaster(appStrings.successsendotpsucess, 'SHORT', 'TOP', 'SUCCESS');
      } finally {
        listenForSms();
        resend.restart();
      }
    });

  return (
    <SignInPage picture={images.plantingImg} errorTitle={appStrings.errorboundaryverifyotp}>
      <View>
        <Text style={globalStyles.titleStyle}>{appStrings.verifyotp}</Text>
        {isKnownUser && (
          <Text style={[globalStyles.titleStyle, styles.greeting]}>
            {appStrings.welcomeback + (userName ?? '')}
          </Text>
        )}
      </View>
      <ZUDInput
        id="mobileNo"
        hasIcon
        maxLength={10}
        placeholder={appStrings.mobilenumberplaceholder}
        editable={false}
        initialValue={mobileNo}
        initiallyValid
      />
      <View style={styles.code}>
        <OtpBoxes
          code={code}
          onChange={changeCode}
          isWrong={signIn.isRefused}
          accessibilityLabel={appStrings.verifyotp}
        />
        {signIn.isRefused && (
          <Text style={[globalStyles.defaultText, styles.refusal]} accessibilityRole="alert">
            {appStrings.otprefused}
          </Text>
        )}
      </View>
      <ZUDButton
        id="login"
        title={appStrings.login}
        buttonColor={appColors.sfSecondaryColor}
        isReady={isComplete}
        isLoading={isSigningIn}
        onSelect={loginHandler}
      />
      {signsInWithoutOtp
        ? resendSecs > 0 && <SecondsLeft text={appStrings.waitforotp} seconds={wait.secondsLeft} />
        : resend.secondsLeft > 0 && (
            <SecondsLeft text={appStrings.resendotpin} seconds={resend.secondsLeft} />
          )}
      {!signsInWithoutOtp && resend.secondsLeft === 0 && !isSigningIn && !isSignedIn && (
        <ResendLink isSending={isResending} onPress={reSendOtpHandler} />
      )}
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  greeting: { color: appColors.sfPrimaryColor },
  code: { gap: 10 },
  refusal: { textAlign: 'center', color: appColors.scarlet },
});
