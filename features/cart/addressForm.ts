import type { FormInputs } from '@/components';
import type { StringKey } from '@/core/strings';
import { readMobileNumber } from '@/features/account';

import type { UserAddress } from './types';

export type AddressField =
  | 'firstName'
  | 'lastName'
  | 'mobileNo'
  | 'country'
  | 'pinCode'
  | 'state'
  | 'city'
  | 'address1'
  | 'address2';

export type AddressValues = Record<AddressField, string>;

/** The value of the state until one is chosen. */
export const NO_STATE = 'Please Select';

// The service may give a number.
const toText = (value: unknown) => String(value ?? '');

/** Forms that the app has saved hold the whole name in `lastName`. */
export const getAddressee = ({ firstName, lastName }: UserAddress): string =>
  firstName ? `${firstName} ${lastName ?? ''}` : (lastName ?? '');

interface AddressForm extends FormInputs<AddressField> {
  /** What she has ticked; the first address is the default one anyway. */
  isDefault: boolean;
}

/** The fields at the start: empty, or those of the address that is changed. */
export const startAddressForm = (edited?: UserAddress): AddressForm => ({
  inputValues: {
    firstName: '',
    lastName: edited ? getAddressee(edited) : '',
    mobileNo: readMobileNumber(toText(edited?.phone)) ?? toText(edited?.phone),
    country: 'India',
    pinCode: toText(edited?.zip),
    state: edited ? toText(edited.province) : NO_STATE,
    city: toText(edited?.city),
    address1: toText(edited?.address1),
    address2: toText(edited?.address2),
  },
  inputValidites: {
    firstName: true,
    lastName: false,
    mobileNo: false,
    country: true,
    pinCode: false,
    state: false,
    city: false,
    address1: false,
    address2: true,
  },
  isDefault: !!edited?.isDefault,
});

/** The first thing that is missing, as the farmer is told it. */
export function findAddressWarning(values: AddressValues): StringKey | undefined {
  const isEmpty = (field: AddressField) => !values[field].trim();
  if (isEmpty('lastName')) return 'warningaddressname';
  if (!readMobileNumber(values.mobileNo)) return 'warningaddressmobile';
  if (!/^\d{6}$/.test(values.pinCode.trim())) return 'warningaddresspincode';
  if (isEmpty('city')) return 'warningaddresscity';
  if (isEmpty('state') || values.state === NO_STATE) return 'warningaddressprovince';
  if (isEmpty('address1')) return 'warningaddresshouse';
  return undefined;
}

interface Owner {
  userId: string | null;
  userExternalId: string | number | null;
}

/** The record that is saved; with the id of the address that it replaces. */
export function toUserAddress(
  values: AddressValues,
  { userId, userExternalId }: Owner,
  isDefault: boolean,
  id?: string,
): UserAddress {
  const { firstName, lastName, address1, address2, city, state, pinCode, mobileNo } = values;
  return {
    ...(id !== undefined && { id }),
    userId,
    userExternalId: Number(userExternalId),
    firstName,
    lastName,
    address1,
    address2,
    city,
    province: state,
    zip: pinCode.trim(),
    phone: mobileNo,
    name: `${firstName} ${lastName}`,
    isDefault,
    isDeleted: false,
    country: 'India',
    countryCode: 'IN',
    countryName: 'India',
    addressExternalId: 0,
    ...(isDefault && { isDefaultAddressUpdated: true }),
  };
}
