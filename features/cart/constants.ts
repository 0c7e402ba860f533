/** Why the address list or form is opened: to choose where an order goes, or to manage addresses. */
export const ADDRESS_FROM = {
  CART: 'Cart',
  OTHER: 'Other',
} as const;

export type AddressFrom = (typeof ADDRESS_FROM)[keyof typeof ADDRESS_FROM];
