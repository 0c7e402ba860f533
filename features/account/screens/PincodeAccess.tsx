/*
 * Asks the farmer for a pincode and saves it, or lets her pass on without one. Each keystroke goes
 * from the input through the form reducer, which holds the text together with its validity, and
 * that validity decides whether the save handler sends anything. Saving and skipping both end at
 * the farmer type screen, but saving gets there only once the update has gone through.
 */
import { useReducer } from 'react';
import { StyleSheet } from 'react-native';

import {
  FORM_INPUT_UPDATE,
  formReducer,
  useOneAtATime,
  ZUDButton,
  ZUDInput,
  ZUDLink,
  type FormState,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { images } from '@/src/assets/images';

import { updateUserPincodeApi } from '../actions/profile';
import { OnboardingPage } from '../components/OnboardingPage';
import { OnboardingQuestion } from '../components/OnboardingQuestion';

/**
 * Starts as invalid, so pressing save before anything has been typed ends in the note and sends no
 * request.
 */
const emptyForm: FormState<'pinCode'> = {
  inputValues: { pinCode: '' },
  inputValidites: { pinCode: false },
  formIsValid: false,
};

export default function PincodeAccess({ navigation }: ScreenProps<'PincodeAccess'>) {
  const dispatch = useAppDispatch();
  const [form, updateForm] = useReducer(formReducer<'pinCode'>, emptyForm);
  const [isSaving, saveOnce] = useOneAtATime();

  // The validity is checked again here, so the handler doesn't depend on the button's `isReady` to
  // hold back a bad value.
  const savePincodeHandler = () => {
    if (!form.formIsValid) {
      showToaster(appStrings.noteaddpincode, 'LONG', 'TOP', 'NOTE');
      return;
    }
    const pinCode = form.inputValues.pinCode.trim();
    // The order inside matters: if the update rejects, neither the success event nor the
    // navigation is reached, and the farmer stays here with her input.
    void saveOnce(async () => {
      logUserEvent('pincode_access', null, pinCode, 'save');
      await dispatch(updateUserPincodeApi(pinCode));
      logUserEvent('pincode_access', null, pinCode, 'success');
      navigation.navigate('FarmerType');
    });
  };

  // Sends no update, so the pincode stays as it was. There is no promise to wait for, and whatever
  // the two calls throw is recorded here.
  const onSkipPincodeHandler = () => {
    try {
      logUserEvent('pincode_access', null, 'skip pincode', 'skip');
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
          buttonColor={appColors.sfSecondaryColor}
          isReady={form.formIsValid}
          isLoading={isSaving}
          onSelect={savePincodeHandler}
        />
        <ZUDLink id="skip" title={appStrings.skip} onSelect={onSkipPincodeHandler} />
      </OnboardingQuestion>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  // The gap behind the last digit counts as text: the same before the first keeps them centred.
  digits: { textAlign: 'center', letterSpacing: 20, paddingLeft: 32 },
});
