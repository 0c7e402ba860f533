import type { RootState } from '@/core/state';

import type { UserAddress } from './types';

const noAddress: UserAddress = {};
const noAddresses: UserAddress[] = [];

/** Where the next order goes; an empty record while that is open. */
export const getUserShippingAddress = ({ addressInfo }: RootState): UserAddress =>
  addressInfo.shippingAddress ?? noAddress;

export const getUserListOfAddress = ({ addressInfo }: RootState): UserAddress[] =>
  addressInfo.listOfAddress ?? noAddresses;

export const isHeld = (address: UserAddress): boolean => Object.keys(address).length > 0;
