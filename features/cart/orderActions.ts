/*
 * Reads orders and parcel tracking from the service and passes each reply through fit with a shape
 * before it is handed on. The two list thunks share readOrders and put what it returns into the
 * state, while the thunks for one order and for tracking only return their result. Each read runs
 * inside withFailureText.
 */
import { apiEndpoints } from '@/core/endpoints';
import { fit, request, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import {
  GET_ACTIVE_ORDERS,
  GET_LIST_OF_ORDERS,
  RESET_ORDERS_TO_INITIAL_STATE,
} from './actionTypes';
import { orderShape, trackingShape } from './shapes';
import type { OrderTrackingReply, StoreOrder } from './types';

/**
 * Leaves the state alone, so that each caller decides where its orders are kept. The farmer's id
 * is taken from the state when the thunk runs, not when it is made.
 */
const readOrders =
  (
    status: 'any' | 'active',
    signal?: AbortSignal,
    patience?: number,
  ): AppThunk<Promise<StoreOrder[]>> =>
  (_dispatch, getState) =>
    withFailureText('errorfetchalluserordersapibystate', async () => {
      const reply = await request<{ orders?: unknown }>(apiEndpoints.getAllOrdersByUserExternalId, {
        language: true,
        query: { userExternalId: String(getState().auth.userExternalId), status },
        signal,
        patience,
      });
      // A farmer without orders may be sent no list; anything else in its place is no answer.
      const orders = reply.orders ?? [];
      // Thrown inside withFailureText, so it takes the same way out as a failed request. A reply
      // of { orders: {} } ends here, while a missing or null list has become [] above.
      if (!Array.isArray(orders)) throw new Error('A list of orders was expected');
      return fit<StoreOrder[]>([orderShape], orders);
    });

/** Reads every order of the farmer. */
export const fetchAllUserOrdersApi =
  (signal?: AbortSignal, patience?: number): AppThunk<Promise<StoreOrder[]>> =>
  async (dispatch) => {
    const ordersData = await dispatch(readOrders('any', signal, patience));
    // A rejected read leaves at the await above, so the list that is already held isn't replaced
    // by an empty one.
    dispatch(GET_LIST_OF_ORDERS({ ordersData }));
    return ordersData;
  };

/** Reads the orders that are on their way. */
export const fetchActiveOrdersOfUserApi =
  (signal?: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const activeOrders = await dispatch(readOrders('active', signal));
    dispatch(GET_ACTIVE_ORDERS({ activeOrders }));
  };

export const fetchOrderInfoUsingOrderId =
  (orderId: number | string, signal?: AbortSignal): AppThunk<Promise<StoreOrder>> =>
  () =>
    withFailureText('errorfetchorderinfousingorderid', async () =>
      fit<StoreOrder>(
        orderShape,
        await request(apiEndpoints.getOrderDetailByOrderId, {
          language: true,
          query: { orderId },
          signal,
        }),
      ),
    );

/** Reads where a parcel has been. */
export const fetchOrderTrackingInfoUsingTrackingIdAndLogisticPartnerUrl =
  (
    trackingId: string,
    logisticPartnerUrl: string,
    orderId: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<OrderTrackingReply>> =>
  () =>
    withFailureText('errorfetchordertrackinginfousingtrackingidAndlogisticpartnerUrl', async () =>
      fit<OrderTrackingReply>(
        trackingShape,
        await request(apiEndpoints.getTrackingInfoOfOrder, {
          language: true,
          query: { trackingId, logisticPartnerUrl, orderId },
          signal,
        }),
      ),
    );

export const clearOrderHistoryInfo = () => RESET_ORDERS_TO_INITIAL_STATE();
