import { createReducer } from '@reduxjs/toolkit';

import { answersOf } from '@/core/api/answers';
import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import type { addressApiSlice } from './addressApi';
import { isHeld } from './selectors';
import type { AddressInfoState, OrderTrackingState, UserAddress } from './types';

const noOrders: OrderTrackingState = { listOfOrders: [], activeOrder: [], unsureGoods: [] };

export const orderTrackingReducer = createReducer(noOrders, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noOrders)
    .addCase(actions.RESET_ORDERS_TO_INITIAL_STATE, () => noOrders)
    .addCase(actions.GET_LIST_OF_ORDERS, (state, { payload }) => {
      state.listOfOrders = payload.ordersData;
    })
    .addCase(actions.GET_ACTIVE_ORDERS, (state, { payload }) => {
      state.activeOrder = payload.activeOrders;
    })
    .addCase(actions.SET_OPEN_CHECKOUT, (state, { payload }) => {
      state.openCheckout = payload;
    })
    .addCase(actions.SET_UNSURE_GOODS, (state, { payload }) => {
      state.unsureGoods = payload;
    })
    .addCase(actions.END_OPEN_CHECKOUT, (state, { payload }) => {
      state.openCheckout = undefined;
      state.lastOrder = payload;
    });
});

const answerTo = answersOf<typeof addressApiSlice.endpoints>();

const noAddresses: AddressInfoState = {
  defaultAddress: {},
  listOfAddress: [],
  shippingAddress: {},
};

/** Orders go to the default address, whichever that is, until she picks another. */
function changeDefault(state: AddressInfoState, address: UserAddress) {
  const { shippingAddress: held, defaultAddress: before } = state;
  const isPicked = isHeld(held) && (held.id === undefined || held.id !== before.id);
  state.defaultAddress = address;
  if (!isPicked) state.shippingAddress = address;
}

export const addressInfoReducer = createReducer(noAddresses, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noAddresses)
    .addCase(actions.addDefaultAddress, (state, { payload }) => {
      state.defaultAddress = { ...payload };
    })
    .addCase(actions.addShippingAddress, (state, { payload }) => {
      state.shippingAddress = { ...payload };
    })
    .addCase(actions.addListOfAddress, (state, { payload }) => {
      state.listOfAddress = [...(payload ?? [])];
      // Deleted on another phone, or here by a call whose answer was lost.
      const { id } = state.shippingAddress;
      const isGone = id !== undefined && !state.listOfAddress.some((held) => held.id === id);
      if (isGone) state.shippingAddress = state.defaultAddress;
    })
    // What she has picked is for one order.
    .addCase(actions.END_OPEN_CHECKOUT, (state) => {
      if (isHeld(state.defaultAddress)) state.shippingAddress = state.defaultAddress;
    })
    .addMatcher(answerTo('getUserDefaultAddress'), (state, { payload }) =>
      changeDefault(state, payload),
    )
    // An order must not go to the house number of before the change.
    .addMatcher(answerTo('updateUserAddressPut'), (state, { payload, meta }) => {
      const address = meta.arg.originalArgs;
      if (payload?.result !== 'Success') return;
      if (address.isDefault) changeDefault(state, address);
      if (address.id === state.shippingAddress.id) state.shippingAddress = address;
    })
    .addMatcher(answerTo('deleteUserAddressPut'), (state, { payload, meta }) => {
      const isShippedTo = meta.arg.originalArgs.id === state.shippingAddress.id;
      if (payload?.result === 'Success' && isShippedTo) {
        state.shippingAddress = state.defaultAddress;
      }
    });
});
