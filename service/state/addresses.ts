import type { UserAddress } from '@/features/cart/types';

import type { ServiceUser } from './identity';
import { idOf } from './ids';
import { people } from './people';
import { places } from './places';

/** The delivery addresses of each user, by the user's id. */
export type AddressBook = Map<string, UserAddress[]>;

export const createAddressBook = (): AddressBook => new Map();

function addressAtHome({ id, externalId, firstName, lastName, phone }: ServiceUser): UserAddress[] {
  const person = Object.values(people).find((one) => one.phone === phone);
  if (!person) return [];
  const { village, county, state, postcode } = places[person.place].address;
  const fullName = `${firstName} ${lastName}`.trim();
  return [
    {
      id: idOf(`address ${phone}`),
      userId: id,
      userExternalId: externalId,
      firstName: '',
      lastName: fullName,
      name: ` ${fullName}`,
      address1: `4-112, Main Road, ${village}`,
      address2: 'Near the water tank',
      city: county,
      province: state,
      zip: postcode,
      phone,
      country: 'India',
      countryCode: 'IN',
      countryName: 'India',
      isDefault: true,
      isDeleted: false,
      addressExternalId: 0,
    },
  ];
}

/** Somebody who has been with the app for long has an address; a new farmer has none. */
export function addressesOf(book: AddressBook, user: ServiceUser): UserAddress[] {
  const held = book.get(user.id) ?? addressAtHome(user);
  book.set(user.id, held);
  return held;
}

/** Puts the address in the place of the one with its id, or at the end; only one is the default. */
export function putAddress(book: AddressBook, user: ServiceUser, address: UserAddress) {
  const held = addressesOf(book, user);
  const others = address.isDefault ? held.map((one) => ({ ...one, isDefault: false })) : held;
  const isKnown = held.some(({ id }) => id === address.id);
  book.set(
    user.id,
    isKnown
      ? others.map((one) => (one.id === address.id ? address : one))
      : [...others, { ...address, isDefault: address.isDefault || held.length === 0 }],
  );
}

export function removeAddress(book: AddressBook, user: ServiceUser, id: unknown) {
  book.set(
    user.id,
    addressesOf(book, user).filter((address) => address.id !== id),
  );
}
