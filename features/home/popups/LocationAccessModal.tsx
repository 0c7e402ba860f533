/*
 * Saves where the farmer is in one of two ways, from the phone's position or from a typed pincode,
 * with local state choosing which half of the sheet is drawn. Both ways dispatch an account
 * update, log their progress and close the sheet only once the update has gone through. They run
 * through the same guard, whose busy flag also drives the loading state of both buttons. Skipping
 * logs and closes without an update.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet, IconButton, useOneAtATime, ZUDButton, ZUDInput, ZUDLink } from '@/components';
import { readOwnPosition } from '@/core/position';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { updateUserLocationApi, updateUserPincodeApi } from '@/features/account';

import { logHomeEvent } from '../logHomeEvent';

interface LocationAccessModalProps {
  modalVisible: boolean;
  /**
   * Called here with false only: after a saved place, after a skip and when the sheet itself asks
   * to close.
   */
  setModalVisible: (isVisible: boolean) => void;
}

/**
 * Fixes the event name, so entries differ by context and action. A pincode that gets saved leaves
 * "save" and then "success" under "pincode".
 */
const log = (contextName: string, eventAction: string, extra?: object) =>
  logHomeEvent('location_access_new', contextName, { eventAction, extra });

/** Asks a farmer who has just signed in where she is: by her phone, or by her pincode. */
export function LocationAccessModal({ modalVisible, setModalVisible }: LocationAccessModalProps) {
  const dispatch = useAppDispatch();
  const [isByPincode, setIsByPincode] = useState(false);
  // Value and validity are replaced together by the input's callback. They are held here because
  // going back removes the input; on return it starts again from both, so a typed pincode is not
  // lost.
  const [pincode, setPincode] = useState({ value: '', isValid: false });
  const [isBusy, once] = useOneAtATime();
  const close = () => setModalVisible(false);

  const locationAccessHandler = () =>
    once(async () => {
      log('location', 'save');
      // Gives either a position or a reason for having none. A reason other than the two handled
      // below shows no message and leaves the sheet open.
      const { position, refusal } = await readOwnPosition();
      if (position) {
        const { latitude, longitude } = position;
        // Marks that a position was read, before it is sent. The pincode way logs its success
        // after the update.
        log('location', 'success', { latitude, longitude });
        try {
          // Awaited so that a failed update goes to the catch, skipping both the success message
          // and the closing.
          await dispatch(updateUserLocationApi(latitude, longitude));
          showToaster(appStrings.successlocationsaved, 'LONG', 'TOP', 'SUCCESS');
          close();
        } catch {
          // She may try again: the sheet stays.
          showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
        }
      } else if (refusal === 'switchedOff') {
        showToaster(appStrings.erroraccessdenied, 'LONG', 'TOP', 'ERROR');
      } else if (refusal === 'noFix') {
        showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
      }
    });

  const onPincodeSaveHandler = () => {
    // The save button can be pressed while the pincode is incomplete; only its colour turns
    // silver. Such a press explains itself with a note and stops before the guard, so it logs
    // nothing and sends nothing.
    if (!pincode.isValid) {
      showToaster(appStrings.noteaddpincode, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void once(async () => {
      log('pincode', 'save', { pincode: pincode.value });
      await dispatch(updateUserPincodeApi(pincode.value));
      log('pincode', 'success', { pincode: pincode.value });
      close();
      showToaster(appStrings.successpincodesaved, 'LONG', 'TOP', 'SUCCESS');
    });
  };
  // Logged separately from closing: dismissing the sheet through its onClose runs close alone and
  // leaves no entry.
  const skip = () => {
    log('skip location', 'skip');
    close();
  };

  return (
    <BottomSheet visible={modalVisible} onClose={close} animation="slide" style={styles.sheet}>
      {isByPincode && (
        <IconButton
          icon={{ name: 'arrow-back' }}
          label={appStrings.back}
          onPress={() => setIsByPincode(false)}
        />
      )}
      <Text style={[globalStyles.titleStyle, styles.text]}>
        {appStrings.locationaccesspopuptitle}
      </Text>
      {isByPincode ? (
        <>
          <Text style={[globalStyles.defaultText, styles.text]}>
            {appStrings.enterpincodeaccesstitle}
          </Text>
          <ZUDInput
            id="pinCode"
            keyboardType="number-pad"
            placeholder="000000"
            accessibilityLabel={appStrings.enterpincodeaccesstitle}
            maxLength={6}
            required
            inputType="number"
            regEx={/^[0-9]*$/}
            extraStyleAttributes={styles.digits}
            initialValue={pincode.value}
            initiallyValid={pincode.isValid}
            onInputChange={(_id, value, isValid) => setPincode({ value, isValid })}
          />
          <ZUDButton
            id="save"
            title={appStrings.save}
            isLoading={isBusy}
            buttonColor={pincode.isValid ? appColors.sfSecondaryColor : appColors.silver}
            onSelect={onPincodeSaveHandler}
          />
        </>
      ) : (
        <>
          <Text style={[globalStyles.defaultText, styles.text]}>
            {appStrings.locationaccesspopupsubtitle}
          </Text>
          <ZUDButton
            id="allow"
            title={appStrings.allowaccess.toUpperCase()}
            isLoading={isBusy}
            buttonColor={appColors.sfSecondaryColor}
            onSelect={() => void locationAccessHandler()}
          />
          <Text style={[globalStyles.defaultText, styles.text]}>{appStrings.or.toUpperCase()}</Text>
          <ZUDLink
            id="enterPincode"
            title={appStrings.enterpincodeaccess}
            onSelect={() => setIsByPincode(true)}
          />
        </>
      )}
      <View style={styles.skip}>
        <ZUDLink id="skip" title={appStrings.skip} onSelect={skip} />
      </View>
    </BottomSheet>
  );
}

/**
 * The wide letterSpacing sets the six digits apart as if each had its own place, though they share
 * one input.
 */
const styles = StyleSheet.create({
  sheet: { gap: 15, padding: 20, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  text: { textAlign: 'center' },
  digits: { fontSize: 20, letterSpacing: 20, textAlign: 'center' },
  skip: { alignSelf: 'flex-end' },
});
