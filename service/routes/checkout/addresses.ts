/*
 * Keeps the delivery addresses of the calling user and looks up the town that belongs to a
 * pincode. Reading, saving and deleting all work on state.addresses with the caller as owner. A
 * refused read throws, whereas a refused save answers normally with the result Failure.
 */
import { randomUUID } from 'node:crypto';

import type { AddressChangeReply, PincodeDetails, UserAddress } from '@/features/cart/types';

import { refusal, type Call, type Route } from '../../frame';
import { addressesOf, putAddress, removeAddress } from '../../state/addresses';
import { placeOfPincode } from '../../state/places';

/** Addresses are for their owner's eyes only. */
function ownAddresses({ state, query, user }: Call) {
  if (query.userId !== user.id) throw refusal(403, 'These are the addresses of somebody else');
  return addressesOf(state.addresses, user);
}

function findPincode({ query }: Call): PincodeDetails {
  const address = placeOfPincode(query.pincode!)?.address;
  if (!address) throw refusal(404, `There is no pincode ${query.pincode}`);
  // An empty city gives way to the district as well, which `??` would not do.
  return { state: address.state, city: address.city || address.district };
}

const needed = ['lastName', 'address1', 'city', 'province', 'zip', 'phone'] as const;

function change(path: string, method: 'POST' | 'PUT'): Route {
  return {
    method,
    path: `native-service/api/customer/${path}`,
    reply: ({ state, body, user }): AddressChangeReply => {
      const address = body as UserAddress;
      const held = addressesOf(state.addresses, user);
      // Blanks count as missing: a zip of three spaces trims to an empty text and the save fails.
      // address2 is not in the list, so it may be absent.
      const isComplete = needed.every((field) => address[field]?.trim());
      // An update must name an address that this user already holds; a new address skips that
      // check.
      const isKnown = method === 'POST' || held.some(({ id }) => id === address.id);
      if (!isComplete || !isKnown) return { result: 'Failure' };
      // An id that came along is kept, and a body without one gets a fresh id.
      putAddress(state.addresses, user, { ...address, id: address.id ?? randomUUID() });
      return { result: 'Success' };
    },
  };
}

export const addressRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/customer/address-by-userid',
    requires: { query: ['userId'] },
    reply: ownAddresses,
  },
  {
    method: 'GET',
    path: 'native-service/api/customer/default-address-by-userid',
    requires: { query: ['userId'] },
    // A user without a default address gets an empty object, not a 404.
    reply: (call) => ownAddresses(call).find(({ isDefault }) => isDefault) ?? {},
  },
  change('save-address', 'POST'),
  change('update-address', 'PUT'),
  {
    method: 'PUT',
    path: 'native-service/api/customer/delete-address',
    requires: { body: ['id'] },
    reply: ({ state, body, user }): AddressChangeReply => {
      removeAddress(state.addresses, user, body.id);
      return { result: 'Success' };
    },
  },
  {
    method: 'GET',
    path: 'native-service/api/home/get-pincodes-details',
    requires: { query: ['pincode'] },
    reply: findPincode,
  },
];
