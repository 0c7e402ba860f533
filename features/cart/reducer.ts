/*
 * Two reducers keep what the checkout needs to remember: one holds the order lists and the
 * checkout that is open, the other the addresses and where the order goes. The ending of a
 * checkout reaches both, so one action closes the page's checkout and sets the shipping address
 * back to the default. Address answers from the server and the plain list action pass through
 * changeList, which settles the default first and the shipping address after it. When the user's
 * data is cleared, both go back to their empty start.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { answersOf } from '@/core/api/answers';
import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import type { addressApiSlice } from './addressApi';
import { findListed, isNew } from './addresses';
import { isHeld } from './selectors';
import type { AddressInfoState, OrderTrackingState, UserAddress } from './types';

/**
 * Holds neither openCheckout nor lastOrder, so going back to this state drops both of them too.
 */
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
      // The checkout page compares its own address with openCheckout, so clearing it here is what
      // tells that page its order is over. unsureGoods stays as it was.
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
  // Both are read before the default is replaced; afterwards the comparison would be with the new
  // default.
  const { shippingAddress: held, defaultAddress: before } = state;
  // With default 1 and shipping 1, a new default 2 takes the shipping address along. With default
  // 1 and shipping 3 the ids differ, so 3 counts as picked and stays.
  const isPicked = isHeld(held) && (isNew(held) || held.id !== before.id);
  state.defaultAddress = address;
  if (!isPicked) state.shippingAddress = address;
}

/** What else is held of her addresses follows the list. */
function changeList(state: AddressInfoState, addresses: UserAddress[]) {
  state.listOfAddress = addresses;
  // A list in which none is marked as default leaves the default address as it was.
  const found = addresses.find(({ isDefault }) => isDefault);
  if (found) changeDefault(state, found);
  // Read again, since changeDefault may just have replaced both. If shipping is 3 and the new list
  // is 1 (default) and 2, then 3 isn't found and shipping becomes 1. One that is found is replaced
  // by its listed record, so corrections to it come along.
  const { shippingAddress: held, defaultAddress } = state;
  // No order goes to one that was deleted, here or on another phone.
  state.shippingAddress = findListed(addresses, held) ?? (isNew(held) ? held : defaultAddress);
}

/** Only one is the default. */
function withSaved(addresses: UserAddress[], saved: UserAddress): UserAddress[] {
  // Without the check for undefined, two addresses that both lack an id would pass for the same
  // one.
  const isIt = ({ id }: UserAddress) => id !== undefined && id === saved.id;
  const others = saved.isDefault
    ? addresses.map((address) => ({ ...address, isDefault: false }))
    : addresses;
  // A listed address keeps the fields that the saved one doesn't carry; an unlisted one goes to
  // the end. Saving 2 as default in a list of 1 (default) and 2 leaves 1 unmarked and 2 marked, in
  // the same order.
  return others.some(isIt)
    ? others.map((address) => (isIt(address) ? { ...address, ...saved } : address))
    : [...others, saved];
}

/**
 * Redux Toolkit wants the cases ahead of the matchers, so a new addCase belongs above the first
 * addMatcher.
 */
export const addressInfoReducer = createReducer(noAddresses, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => noAddresses)
    .addCase(actions.addDefaultAddress, (state, { payload }) => {
      state.defaultAddress = { ...payload };
    })
    .addCase(actions.addShippingAddress, (state, { payload }) => {
      state.shippingAddress = { ...payload };
    })
    .addCase(actions.addListOfAddress, (state, { payload }) => changeList(state, payload ?? []))
    // What she has picked is for one order.
    .addCase(actions.END_OPEN_CHECKOUT, (state) => {
      // Without a default address the picked one stays, rather than being replaced by an empty
      // object.
      if (isHeld(state.defaultAddress)) state.shippingAddress = state.defaultAddress;
    })
    .addMatcher(answerTo('getUserAddress'), (state, { payload }) => changeList(state, payload))
    .addMatcher(answerTo('getUserDefaultAddress'), (state, { payload }) =>
      changeDefault(state, payload),
    )
    .addMatcher(
      isAnyOf(answerTo('saveAddressPost'), answerTo('updateUserAddressPut')),
      (state, { meta }) => {
        // What was sent is what goes into the list, not the body of the answer.
        const saved = meta.arg.originalArgs;
        // Whether her order goes there too is for the save to say: she may have picked another meanwhile.
        if (saved.isDefault) state.defaultAddress = saved;
        changeList(state, withSaved(state.listOfAddress, saved));
      },
    )
    .addMatcher(answerTo('deleteUserAddressPut'), (state, { meta }) => {
      // If the order was to go to the deleted address, changeList moves it to the default one.
      const { id } = meta.arg.originalArgs;
      changeList(
        state,
        state.listOfAddress.filter((address) => address.id !== id),
      );
    });
});
