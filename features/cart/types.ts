export interface OrderTrackingState {
  listOfOrders: { id: number | string }[];
  activeOrder: { id: number | string }[];
}

/** A delivery address; empty where none is held. */
export interface UserAddress {
  id?: string;
}

export interface AddressInfoState {
  defaultAddress: UserAddress;
  listOfAddress: UserAddress[];
  /** Where the next order goes. */
  shippingAddress: UserAddress;
}

declare module '@/core/state/types' {
  interface RootState {
    orderTracking: OrderTrackingState;
    addressInfo: AddressInfoState;
  }
}
