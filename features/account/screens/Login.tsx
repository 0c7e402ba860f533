import { useEffect, useReducer, useRef, useState } from 'react';
import { Keyboard, Text } from 'react-native';

import {
  FORM_INPUT_UPDATE,
  formReducer,
  useOneAtATime,
  ZUDButton,
  ZUDInput,
  type FormState,
} from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { smsRetriever } from '@/platform/smsRetriever';
import { storage } from '@/platform/storage';
import { images } from '@/src/assets/images';

import { sendOtpApi } from '../actions/signIn';
import { ConsentSentence } from '../components/ConsentSentence';
import { SignInPage } from '../components/SignInPage';
import { readMobileNumber } from '../mobileNumber';

const emptyForm: FormState<'mobileNo'> = {
  inputValues: { mobileNo: '' },
  inputValidites: { mobileNo: false },
  formIsValid: false,
};

const legalPages = {
  terms: { title: 'Terms of Use', handler: 'onTermsOfUsePressHandler' },
  privacy: { title: 'Privacy Policy', handler: 'onPrivacyPolicyPressHandler' },
} as const;

/** The text that lets the phone hand the service's SMS to this app; empty until it is known. */
function useSmsHash(): string {
  const [hashCode, setHashCode] = useState('');
  useEffect(() => {
    smsRetriever
      .getHash()
      .then(([first]) => setHashCode(first ?? ''))
      .catch((error) => recordErrorHandler(error, 'generateHashHandler'));
  }, []);
  return hashCode;
}

export default function Login({ navigation, route }: ScreenProps<'Login'>) {
  const { selectedLang } = route.params;
  const dispatch = useAppDispatch();
  const hashCode = useSmsHash();
  const [form, updateForm] = useReducer(formReducer<'mobileNo'>, emptyForm);
  const [isSending, sendOnce] = useOneAtATime();
  const hasTyped = useRef(false);
  const { mobileNo } = form.inputValues;

  useEffect(() => {
    storage
      .getJson<{ mobileNumber: string }>('userLoginData')
      .then((last) => {
        if (!last?.mobileNumber || hasTyped.current) return;
        const value = last.mobileNumber;
        updateForm({ type: FORM_INPUT_UPDATE, input: 'mobileNo', value, isValid: true });
      })
      .catch((error) => recordErrorHandler(error, 'checkLoggedInBackFromTemporary'));
  }, []);

  const onInputChange = (input: 'mobileNo', text: string) => {
    hasTyped.current ||= text !== '';
    const number = readMobileNumber(text);
    updateForm({ type: FORM_INPUT_UPDATE, input, value: number ?? text, isValid: !!number });
  };

  const logEvent = (name: string, contextName: string, action: string) =>
    void logEventsIntoExternalSource(name, null, contextName, action);

  const sendOtpHandler = () => {
    Keyboard.dismiss();
    if (!form.formIsValid) {
      showToaster(appStrings.notemobilenumber, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void sendOnce(async (signal) => {
      logEvent('send_otp', mobileNo, 'send');
      await dispatch(sendOtpApi(mobileNo, hashCode, signal));
      logEvent('send_otp_success', mobileNo, 'success');
      navigation.navigate('OtpInput', { mobileNo, selectedLang, hashCode });
    });
  };

  const openLegalPage = (content: keyof typeof legalPages) => {
    const { title, handler } = legalPages[content];
    try {
      logEvent('accept_policy', content, 'click');
      navigation.navigate('PrivacyPolicy', { content, title });
    } catch (error) {
      recordErrorHandler(error, handler);
    }
  };

  return (
    <SignInPage picture={images.ploughingImg} errorTitle={appStrings.errorboundarylogin}>
      <Text style={globalStyles.titleStyle}>{appStrings.signin}</Text>
      <ZUDInput
        id="mobileNo"
        keyboardType="number-pad"
        placeholder={appStrings.mobilenumberplaceholder}
        maxLength={20}
        required
        inputType="number"
        regEx={/^[0-9]*$/}
        hasIcon
        initialValue={mobileNo}
        initiallyValid={form.inputValidites.mobileNo}
        onInputChange={onInputChange}
        onSubmitEditing={sendOtpHandler}
      />
      <ZUDButton
        id="sendOtp"
        title={appStrings.sendotp}
        buttonColor={appColors.sfSecondaryColor}
        isReady={form.formIsValid}
        isLoading={isSending}
        onSelect={sendOtpHandler}
      />
      <ConsentSentence
        onTermsPress={() => openLegalPage('terms')}
        onPrivacyPress={() => openLegalPage('privacy')}
      />
    </SignInPage>
  );
}
