/*
 * Holds the market prices, the places and crops to choose from, and the farmer's choice. A reply
 * of the service simply replaces its field, while a saved choice also raises refreshMandis and
 * empties two price lists. That count grows until the user's data are cleared, so a read that has
 * it in its key or version sees a new value after each change.
 */
import { createReducer } from '@reduxjs/toolkit';

import { USER_DATA_CLEARED } from '@/core/state/userData';

import * as actions from './actionTypes';
import { getMarketsOnce } from './marketChoice';
import type { MandiState } from './types';

const initialState: MandiState = {
  mandiData: [],
  mandiByState: [],
  mandiByDistrict: [],
  mandiMarketByDistrict: [],
  refreshMandis: 0,
  mandiCrops: [],
  userMandiCrops: { selectedCrops: [] },
  mandisByCrop: null,
  homeMandiDetails: [],
  chosenMarkets: {},
};

export const mandiReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(USER_DATA_CLEARED, () => initialState)

    // Prices
    .addCase(actions.GET_MANDI_LIST, (state, { payload }) => {
      state.mandiData = payload.mandiDetails;
    })
    .addCase(actions.GET_HOME_MANDI_LIST, (state, { payload }) => {
      state.homeMandiDetails = payload.homeMandiDetails;
    })
    .addCase(actions.GET_MANDIS_BY_CROP, (state, { payload }) => {
      state.mandisByCrop = payload.mandisByCrop;
    })

    // What there is to choose from
    .addCase(actions.GET_MANDI_BY_STATE, (state, { payload }) => {
      state.mandiByState = payload.mandiByState;
    })
    .addCase(actions.GET_MANDI_BY_DISTRICT, (state, { payload }) => {
      state.mandiByDistrict = payload.mandiByDistrict;
    })
    .addCase(actions.GET_MANDI_MARKET_BY_DISTRICT, (state, { payload }) => {
      state.mandiMarketByDistrict = payload.mandiMarketByState;
    })
    .addCase(actions.GET_CATEGORIZED_MANDI_CROPS, (state, { payload }) => {
      state.mandiCrops = payload.mandiCrops;
    })

    // The farmer's choice
    .addCase(actions.GET_USER_MANDI_CROPS, (state, { payload }) => {
      state.userMandiCrops = payload.userMandiCrops;
    })
    .addCase(actions.OPEN_MARKET_CHOICE, (state, { payload }) => {
      // Starts a choice afresh: what was held for this crop is overwritten by the markets that the
      // action brings.
      state.chosenMarkets[payload.commodity] = getMarketsOnce(payload.mandi);
    })
    .addCase(actions.UPDATE_CROP_MANDIS, (state, { payload }) => {
      for (const { commodity, mandis } of payload.selectedMandis) {
        // A crop sent without markets keeps those it has, so its entry here must stay too. With
        // cotton sent as [] and chilli with two markets, only chilli's entry changes.
        if (mandis.length) state.chosenMarkets[commodity] = mandis;
      }
      state.refreshMandis += 1;
      // They are those of the choice before. A saved copy would outlive a read that fails now.
      state.mandiData = [];
      state.homeMandiDetails = [];
    })
    .addCase(actions.UPDATE_REFESH_MANDIS_FLAG, (state, { payload }) => {
      if (payload.refreshFlag) state.refreshMandis += 1;
    });
});
