/*
 * Holds the state of a tracking sheet: whether it shows, whether a read is running, and the scans
 * found last. A tap opens the sheet at once and then starts the read through a thunk; its end
 * fills the scans or empties them, and failures are reported.
 */
import { useRef, useState } from 'react';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchOrderTrackingInfoUsingTrackingIdAndLogisticPartnerUrl } from './orderActions';
import type { OrderFulfillment, OrderScan, StoreOrder } from './types';

interface History {
  isLoading: boolean;
  scans: OrderScan[] | undefined;
}

/** Opens the sheet with a parcel's history and reads it anew each time. */
export function useTracking(order: StoreOrder, shipment: OrderFulfillment | undefined) {
  const dispatch = useAppDispatch();
  const userExternalId = useAppSelector(({ auth }) => auth.userExternalId);
  const [visible, setVisible] = useState(false);
  const [history, setHistory] = useState<History>({ isLoading: false, scans: undefined });
  // A ref, not state: counting a read must not render, and reads still under way have to see the
  // current number.
  const newest = useRef(0);

  const getShipmentInfo = async () => {
    setVisible(true);
    const orderTrackingNumber = shipment?.trackingNumber;
    const orderTrackingURL = shipment?.trackingUrl;
    const nameOfOrder = order.name.replace('#', '');
    // With a value missing the sheet is open already, but nothing is read and the history stays as
    // it was.
    if (!orderTrackingNumber || !orderTrackingURL || !userExternalId) {
      const values = { orderTrackingNumber, orderTrackingURL, nameOfOrder, userExternalId };
      recordErrorHandler(
        'Cannot fetch tracking info | Some values are null',
        `fetchOrderTrackingInfoUsingTrackingIdAndLogisticPartnerUrl | Payload: ${JSON.stringify(values).replace(/"/g, "'")}`,
      );
      return;
    }

    const attempt = ++newest.current;
    const end = (scans: OrderScan[] | undefined) => {
      // Two quick taps start reads 1 and 2. If 1 ends last, 1 is not 2 and its scans are dropped.
      if (attempt === newest.current) setHistory({ isLoading: false, scans });
    };
    // Earlier scans remain in place while the new read runs.
    setHistory((last) => ({ ...last, isLoading: true }));
    try {
      const { status, orderStatusDetails } = await dispatch(
        fetchOrderTrackingInfoUsingTrackingIdAndLogisticPartnerUrl(
          orderTrackingNumber,
          orderTrackingURL,
          nameOfOrder,
        ),
      );
      // An answer with status 500 and an empty list both end as undefined, never as an empty
      // array.
      end(status === 500 || !orderStatusDetails.length ? undefined : orderStatusDetails);
    } catch (error) {
      end(undefined);
      recordErrorHandler(
        error,
        `onOrderDetail fetchOrderTrackingInfoUsingTrackingIdAndLogisticPartnerUrl | API: ${apiEndpoints.getTrackingInfoOfOrder}?trackingId=${orderTrackingNumber}&logisticPartnerUrl=${orderTrackingURL}&orderId=${nameOfOrder}`,
      );
    }
  };

  return { getShipmentInfo, sheet: { ...history, visible, onClose: () => setVisible(false) } };
}
