import { useReducer, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  FORM_INPUT_UPDATE,
  formReducer,
  ZUDButton,
  ZUDInput,
  ZUDLink,
  type FormState,
} from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showFailure, showToaster } from '@/core/toasts';
import { images } from '@/src/assets/images';

import { updateUserPincodeApi } from '../actions/profile';
import { OnboardingPage } from '../components/OnboardingPage';
import { OnboardingQuestion } from '../components/OnboardingQuestion';
import { useOnboardingEvent } from '../hooks/useOnboardingEvent';

const emptyForm: FormState<'pinCode'> = {
  inputValues: { pinCode: '' },
  inputValidites: { pinCode: false },
  formIsValid: false,
};

export default function PincodeAccess({ navigation }: ScreenProps<'PincodeAccess'>) {
  const dispatch = useAppDispatch();
  const logEvent = useOnboardingEvent('pincode_access');
  const [form, updateForm] = useReducer(formReducer<'pinCode'>, emptyForm);
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);

  const savePincodeHandler = async () => {
    if (!form.formIsValid) {
      showToaster(appStrings.noteaddpincode, 'LONG', 'TOP', 'NOTE');
      return;
    }
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSaving(true);
    const pinCode = form.inputValues.pinCode.trim();
    logEvent(pinCode, 'save');
    try {
      await dispatch(updateUserPincodeApi(pinCode));
      logEvent(pinCode, 'success');
      if (navigation.isFocused()) navigation.navigate('FarmerType');
    } catch (error) {
      showFailure(error);
    }
    isBusy.current = false;
    setIsSaving(false);
  };

  const onSkipPincodeHandler = () => {
    try {
      logEvent('skip pincode', 'skip');
      navigation.navigate('FarmerType');
    } catch (error) {
      recordErrorHandler(error, 'onSkipPincodeHandler');
    }
  };

  return (
    <OnboardingPage errorTitle={appStrings.errorboundarypincode}>
      <OnboardingQuestion
        picture={images.harvestingImg}
        title={appStrings.pincode}
        text={appStrings.pincodecontent}
      >
        <ZUDInput
          id="pinCode"
          keyboardType="number-pad"
          placeholder="000000"
          accessibilityLabel={appStrings.pincode}
          maxLength={6}
          required
          inputType="number"
          regEx={/^[0-9]*$/}
          extraStyleAttributes={styles.digits}
          onInputChange={(input, value, isValid) =>
            updateForm({ type: FORM_INPUT_UPDATE, input, value, isValid })
          }
        />
        <ZUDButton
          id="save"
          title={appStrings.save}
          buttonColor={form.formIsValid ? appColors.sfSecondaryColor : appColors.silver}
          isLoading={isSaving}
          onSelect={savePincodeHandler}
        />
        <ZUDLink id="skip" title={appStrings.skip} onSelect={onSkipPincodeHandler} />
      </OnboardingQuestion>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({ digits: { textAlign: 'center', letterSpacing: 20 } });
