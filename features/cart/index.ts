/** Addresses, cart, checkout and orders as the rest of the app sees them. */
export {
  addDefaultAddress,
  addListOfAddress,
  addShippingAddress,
  END_OPEN_CHECKOUT,
  SET_OPEN_CHECKOUT,
  SET_UNSURE_GOODS,
} from './actionTypes';
export { AddressBar } from './components/AddressBar';
export { ADDRESS_FROM, type AddressFrom } from './constants';
export {
  clearOrderHistoryInfo,
  fetchActiveOrdersOfUserApi,
  fetchAllUserOrdersApi,
} from './orderActions';
export { getOrderStatus } from './orderStatus';
export { addressInfoReducer, orderTrackingReducer } from './reducer';
export { getUserListOfAddress, getUserShippingAddress } from './selectors';
export { useDefaultAddress } from './useDefaultAddress';

export type * from './types';
