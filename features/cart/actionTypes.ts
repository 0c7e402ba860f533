import { createAction } from '@reduxjs/toolkit';

import type { OpenCheckout, StoreOrder, UserAddress } from './types';

/** Every change of the `orderTracking` slice. */
export const GET_LIST_OF_ORDERS = createAction<{ ordersData: StoreOrder[] }>('GET_LIST_OF_ORDERS');
export const GET_ACTIVE_ORDERS = createAction<{ activeOrders: StoreOrder[] }>('GET_ACTIVE_ORDERS');
export const SET_OPEN_CHECKOUT = createAction<OpenCheckout>('SET_OPEN_CHECKOUT');
/** Ids of the products that may be paid for. */
export const SET_UNSURE_GOODS = createAction<string[]>('SET_UNSURE_GOODS');
/** The open checkout has come to the order of this name. */
export const END_OPEN_CHECKOUT = createAction<string>('END_OPEN_CHECKOUT');
export const RESET_ORDERS_TO_INITIAL_STATE = createAction('RESET_ORDERS_TO_INITIAL_STATE');

/** Every change of the `addressInfo` slice. Without an address none is held any more. */
export const addDefaultAddress = createAction<UserAddress | null | undefined>('addDefaultAddress');
export const addShippingAddress = createAction<UserAddress | null | undefined>(
  'addShippingAddress',
);
export const addListOfAddress = createAction<UserAddress[] | null | undefined>('addListOfAddress');
