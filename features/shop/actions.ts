import { createAction } from '@reduxjs/toolkit';

import { notBuiltYet } from '@/core/state/notBuiltYet';

export const CLEAR_HOME_TRENDING_PRODUCTS = createAction('CLEAR_HOME_TRENDING_PRODUCTS');

/** Forgets the home screen's trending products, so that they are loaded anew. */
export const emptyHomeProductsCollection = () => CLEAR_HOME_TRENDING_PRODUCTS();

/** Counts a press on a promotional banner. */
export const updateRPBannerClicksApi =
  notBuiltYet<[bannerId: string, type?: string]>('updateRPBannerClicksApi');
