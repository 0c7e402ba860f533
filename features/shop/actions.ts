import { createAction } from '@reduxjs/toolkit';

export const CLEAR_HOME_TRENDING_PRODUCTS = createAction('CLEAR_HOME_TRENDING_PRODUCTS');

/** Forgets the home screen's trending products, so that they are loaded anew. */
export const emptyHomeProductsCollection = () => CLEAR_HOME_TRENDING_PRODUCTS();
