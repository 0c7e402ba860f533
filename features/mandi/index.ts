/** Market prices as the rest of the app sees them. The screens are loaded by the navigators. */
export { fetchMandiPricesApi, updateMandiRefreshFlagToStore } from './actions';
export { Price, PriceRange } from './components/Price';
export { mandiReducer } from './reducer';
export { mandiSaving } from './saving';

export type * from './types';
