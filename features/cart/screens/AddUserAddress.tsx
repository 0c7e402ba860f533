/*
 * A form saves a new or changed address and then either starts the checkout with it or returns to
 * the address list. A tap on the button first checks the input, then sends within saveInTurn,
 * where the address is matched against the held list to decide between an update and an addition.
 * Only after a successful save does the address become the shipping address, and only if no later
 * pick was made meanwhile. A failed request is turned into a thrown error, which skips all of
 * those later steps.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import {
  AboveKeyboard,
  areInputsValid,
  CutText,
  FormFields,
  useSending,
  ZUDButton,
  ZUDCheckBox,
  ZUDScreen,
} from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { addShippingAddress } from '../actionTypes';
import {
  readAddresses,
  saveInTurn,
  useSaveAddressPostMutation,
  useUpdateUserAddressPutMutation,
} from '../addressApi';
import { beginPick, findListed, findTyped } from '../addresses';
import { findAddressWarning, toUserAddress } from '../addressForm';
import { AddressFields } from '../components/AddressFields';
import { OnlineOnly } from '../components/OnlineOnly';
import { ADDRESS_FROM } from '../constants';
import { logAddressEvent } from '../logStoreEvent';
import type { UserAddress } from '../types';
import { useAddressList } from '../useAddressList';
import { useAddressForm } from '../useAddressForm';
import { useCheckout } from '../useCheckout';

/** Adds a delivery address or changes one. On the way to an order it leads on to the checkout. */
export default function AddUserAddress({ navigation, route }: ScreenProps<'AddUserAddress'>) {
  // The screen can be opened without params; it then adds an address and ends at the list.
  const { isEditMode = false, editAddressInfo, source, intiateCheckout } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { data: addresses } = useAddressList();
  // Another form above this one may have changed it since.
  const opened = editAddressInfo ?? {};
  // The listed record wins over the one handed in by the route, which is a copy from the moment of
  // opening. If the list doesn't have it, or hasn't come yet, the handed-in one is used.
  const edited = isEditMode ? (findListed(addresses, opened) ?? opened) : undefined;
  const fields = useAddressForm(edited);
  const { inputValues } = fields.form;
  // The first address is always the default one, and that one stays it. Without an answer none is the first.
  const isAlwaysDefault = addresses?.length === 0 || !!edited?.isDefault;
  // The tick in the form counts only where there is a choice. Otherwise the checkbox isn't drawn
  // and this is true, even if the form's own value is false.
  const isDefault = isAlwaysDefault || fields.form.isDefault;
  const [saveAddressPost] = useSaveAddressPostMutation();
  const [updateUserAddressPut] = useUpdateUserAddressPutMutation();
  // The draft is forgotten in both cases. The move to the list happens only for false, which is
  // what the save returns when no checkout was asked for.
  const [isSaving, saveOnce] = useSending(fields.draftKey, (isAtCheckout: boolean) => {
    fields.forget();
    if (isAtCheckout) return;
    // Without a checkout she goes on from her addresses: another tap here would save a second one.
    navigation.popTo('UserAddressList', {
      source: source === ADDRESS_FROM.CART ? ADDRESS_FROM.CART : ADDRESS_FROM.OTHER,
    });
  });
  const checkout = useCheckout('buildAndSubmitCartPayload | AddUserAddress');

  const title = isEditMode ? appStrings.editAddress : appStrings.addnewAddress;
  // A layout effect sets the title before the screen is painted, so no other title shows first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <CutText numberOfLines={2} accessibilityRole="header" style={styles.title}>
          {title}
        </CutText>
      ),
    });
  }, [navigation, title]);

  /** From the cart, also by way of the list that she manages, she means this address for her order. */
  const isForOrder = () =>
    source === ADDRESS_FROM.CART ||
    navigation.getState().routes.some(({ name }) => name === 'Cart');

  // Sends one address and throws if that fails, so the caller can treat whatever comes after the
  // await as saved.
  const saveAddress = async (body: UserAddress) => {
    const contextName = isEditMode ? 'edit' : 'add';
    const values = {
      name: body.lastName,
      address1: body.address1,
      address2: body.address2,
      city: body.city,
      state: body.province,
      pincode: body.zip,
      phone: body.phone,
      country: 'India',
    };
    logAddressEvent(contextName, 'save', values);
    // The id decides, not the mode of the screen: an addition that turns out to be in the list
    // already is sent as an update, though it is still logged as 'add'.
    const isKnown = body.id !== undefined;
    // A mutation of RTK Query resolves with an error instead of rejecting, so the result has to be
    // looked at here.
    const { error } = await (isKnown ? updateUserAddressPut : saveAddressPost)(body);
    if (error) {
      const path = isKnown ? apiEndpoints.updateUserAddressUrl : apiEndpoints.saveUserAddressUrl;
      recordErrorHandler(error, `UserAddressSubmit | API: ${path}`);
      // Without this throw the caller would go on to set the shipping address and show the success
      // message.
      throw new Error(appStrings.errorsomeoccured);
    }
    logAddressEvent(contextName, 'success', values);
  };

  const save = () => {
    // Checked before saveOnce, so input with a warning is neither sent nor noted as a try.
    const warning = findAddressWarning(inputValues);
    if (warning) {
      showToaster(appStrings[warning], 'LONG', 'TOP', 'WARNING');
      return;
    }
    void saveOnce(async (noteTry) => {
      // Taken at the tap, ahead of the waiting: an address picked while this one is being saved
      // makes isLatest false, and that pick is kept.
      const isLatest = beginPick();
      // True only when this save makes the address the default. For one that was the default
      // already it is false, which leaves that question to staysDefault below.
      const becomesDefault = isDefault && !edited?.isDefault;
      const body = await saveInTurn(async () => {
        // The store is read when the task runs and not at the tap, so the list is the one of that
        // moment.
        const { auth, addressInfo } = getStoreState()!;
        // This version is for noting the try and for matching. What is sent is built further down,
        // once the id and the default mark are known.
        const typed = toUserAddress(inputValues, auth, isDefault);
        // The answer to an earlier try can have been lost: another one must not add the address again.
        const tries = noteTry(typed);
        // On a first try the list in the store will do. With an earlier try noted, the list is
        // read anew, as that try may have added the address without the store learning of it.
        const held = tries.length
          ? await dispatch(readAddresses(auth.userId ?? ''))
          : addressInfo.listOfAddress;
        // Other words than those of an earlier visit can be another address.
        const corrected = tries
          .filter(({ isOfEarlierVisit }) => !isOfEarlierVisit)
          .map(({ sent }) => sent);
        // An edited address that has left the list still keeps its own record and id, so it goes
        // out as an update. A new one is searched for by what is typed now and by what was sent
        // earlier in this visit.
        const known = edited
          ? (findListed(held, edited) ?? edited)
          : findTyped(held, typed, ...corrected);
        // Another one can have become the default address since she opened the form.
        const staysDefault = !!known?.isDefault;
        // Suppose the address was the default at the tap, but the list now marks another. Then
        // becomesDefault is false and staysDefault is false, so saving a corrected phone number
        // doesn't take the default back.
        const changed = toUserAddress(inputValues, auth, becomesDefault || staysDefault, known?.id);
        await saveAddress(changed);
        return changed;
      });
      // An address that is neither for an order nor a new default is saved without touching where
      // the order goes. This comes before the checkout, so the store already holds the address
      // when that begins.
      if ((isForOrder() || becomesDefault) && isLatest()) dispatch(addShippingAddress(body));
      if (intiateCheckout) return checkout(body);
      const saved = isEditMode ? appStrings.successaddressupdated : appStrings.successaddresssaved;
      showToaster(saved, 'LONG', 'TOP', 'SUCCESS');
      return false;
    });
  };

  // In edit mode the button is open at once, even if the stored fields wouldn't pass;
  // findAddressWarning still stops the save at the tap.
  const isReady = isEditMode || areInputsValid(fields.form);
  const getButtonTitle = () => {
    if (intiateCheckout) return appStrings.proceedtocheckout;
    return isEditMode ? appStrings.updateaddress : appStrings.save;
  };
  return (
    <AboveKeyboard>
      <ZUDScreen
        errorTitle={appStrings.errorboundaryinappnotification}
        footer={
          <ZUDButton
            id="saveAddress"
            title={getButtonTitle()}
            isReady={isReady}
            disabledClickEvent={!isReady}
            isLoading={isSaving}
            onSelect={save}
          />
        }
      >
        <OnlineOnly>
          <ScrollView
            style={styles.page}
            contentContainerStyle={styles.form}
            keyboardShouldPersistTaps="handled"
          >
            <FormFields isSending={isSaving} style={styles.fields}>
              <AddressFields {...fields} />
              {!isAlwaysDefault && (
                <ZUDCheckBox
                  title={appStrings.makemydefaultaddress}
                  isChecked={isDefault}
                  checkHandler={fields.setIsDefault}
                />
              )}
            </FormFields>
          </ScrollView>
        </OnlineOnly>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  title: { ...globalStyles.header5Style, color: appColors.white },
  page: { backgroundColor: appColors.white },
  form: { padding: 20 },
  fields: { gap: 20 },
});
