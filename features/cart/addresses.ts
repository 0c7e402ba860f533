import { newestOnly } from '@/core/requests';

import type { UserAddress } from './types';

const typedFields = ['lastName', 'phone', 'zip', 'address1', 'address2', 'city'] as const;
export const toTypedText = (address: UserAddress) =>
  JSON.stringify(typedFields.map((field) => String(address[field] ?? '').trim()));

/** The record of an address that she has typed, in one of these wordings. */
export const findTyped = (
  addresses: readonly UserAddress[] | undefined,
  ...typed: UserAddress[]
): UserAddress | undefined => {
  const texts = typed.map(toTypedText);
  return addresses?.find((address) => texts.includes(toTypedText(address)));
};

/** One that she has just added has no id until the service's list has come: it is known by its words. */
export const isNew = ({ id }: UserAddress): boolean => id === undefined;

/** The record of an address as it is in the list. */
export const findListed = (
  addresses: readonly UserAddress[] | undefined,
  address: UserAddress,
): UserAddress | undefined =>
  isNew(address) ? findTyped(addresses, address) : addresses?.find(({ id }) => id === address.id);

/** For whatever says where the order goes: she may pick another address while a save is on its way. */
export const beginPick = newestOnly();
