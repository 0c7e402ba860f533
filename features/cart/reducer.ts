import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import type { AddressInfoState, OrderTrackingState } from './types';

const noOrders: OrderTrackingState = { listOfOrders: [], activeOrder: [] };

export const orderTrackingReducer = createReducer(noOrders, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => noOrders);
});

const noAddresses: AddressInfoState = {
  defaultAddress: {},
  listOfAddress: [],
  shippingAddress: {},
};

export const addressInfoReducer = createReducer(noAddresses, (builder) => {
  builder.addCase(USER_DATA_CLEARED, () => noAddresses);
});
