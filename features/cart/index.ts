export { ADDRESS_FROM, type AddressFrom } from './constants';
export { addressInfoReducer, orderTrackingReducer } from './reducer';
export type { UserAddress } from './types';
