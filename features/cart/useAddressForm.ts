import { useEffect, useRef, useState } from 'react';

import { changeInput, useDraft } from '@/components';
import { useAppSelector } from '@/core/state';
import { showToaster } from '@/core/toasts';
import { readMobileNumber, selectAdditionalSetting } from '@/features/account';
import { useLatest } from '@/platform/useLatest';

import { getAddressByPincodeApi } from './addressApi';
import { NO_STATE, startAddressForm, type AddressField } from './addressForm';
import { logStoreEvent } from './logStoreEvent';
import type { UserAddress } from './types';

const selectProvinces = selectAdditionalSetting('provinces');

/** The fields of the address form. A whole pincode fills in the state and the city. */
export function useAddressForm(edited?: UserAddress) {
  const provinces = useAppSelector(selectProvinces);
  const draftKey = edited ? `change of address ${edited.id}` : 'address ';
  const [form, change, forget] = useDraft(draftKey, startAddressForm(edited));
  /** Off while the state is the pincode's own. */
  const [canPickState, setCanPickState] = useState(true);
  const values = useLatest(form.inputValues);
  const lookup = useRef<AbortController>(undefined);
  useEffect(() => () => lookup.current?.abort(), []);

  const set = (input: AddressField, value: string, isValid: boolean) =>
    change((held) => changeInput(held, input, value, isValid));
  const setIsDefault = (isDefault: boolean) => change((held) => ({ ...held, isDefault }));

  const getPincodeData = async (pincode: string, signal: AbortSignal) => {
    try {
      const { state, city } = await getAddressByPincodeApi(pincode, signal);
      if (signal.aborted) return;
      const isKnown = provinces?.some(({ title }) => title === state) ?? false;
      setCanPickState(!isKnown);
      if (!isKnown) return;
      set('state', state, true);
      // On a slow network she has typed it herself meanwhile.
      if (!values.current.city.trim()) set('city', city, true);
    } catch (error) {
      if (signal.aborted) return;
      showToaster((error as Error).message, 'LONG', 'TOP', 'NOTE');
      logStoreEvent('store_user_pincode_failed', pincode, 'fetch');
    }
  };

  const onInputChange = (input: AddressField, value: string, isValid: boolean) => {
    // A field reports itself when it is entered too.
    const isNew = value !== values.current[input];
    const number = input === 'mobileNo' && readMobileNumber(value);
    if (number) set(input, number, true);
    else set(input, value, isValid);
    if (input !== 'pinCode' || !isNew) return;
    lookup.current?.abort();
    if (value.trim().length !== 6) return;
    // No parcel goes to the place of the pincode before, whatever becomes of the answer.
    set('state', NO_STATE, true);
    set('city', '', true);
    setCanPickState(true);
    lookup.current = new AbortController();
    void getPincodeData(value.trim(), lookup.current.signal);
  };

  return { draftKey, form, onInputChange, setIsDefault, forget, provinces, canPickState };
}
