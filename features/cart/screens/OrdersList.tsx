/*
 * Lists the user's orders and opens one of them at a chosen item. `read` only starts the thunk and
 * returns nothing; the rows come out of `orderTracking.listOfOrders` in the store, through
 * `select`. What `useRead` gives back is spread straight into the list.
 */
import { useCallback } from 'react';

import { useRead, ZUDList, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { OnlineOnly } from '../components/OnlineOnly';
import { OrderCard } from '../components/OrderCard';
import { fetchAllUserOrdersApi } from '../orderActions';
import type { StoreOrder } from '../types';

/** Every order of the farmer. Those of the last visit stand there until the new list has come. */
export default function OrdersList({ navigation }: ScreenProps<'OrdersList'>) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const userExternalId = useAppSelector(({ auth }) => auth.userExternalId);

  const read = async (signal: AbortSignal) => {
    try {
      await dispatch(fetchAllUserOrdersApi(signal));
    } catch (error) {
      // Built for the error record only; the request itself is made by the thunk.
      const address = `${apiEndpoints.getAllOrdersByUserExternalId}?userExternalId=${userExternalId}&status=any`;
      // A read that was aborted leaves no record, but it is still rethrown, so that `useRead`
      // doesn't take it for a finished one.
      if (!signal.aborted) recordErrorHandler(error, `fetchAllUserOrdersApi | API: ${address}`);
      throw error;
    }
  };
  // Offline the key is `false` instead of an array. The user's id is in the key because the orders
  // belong to one account.
  const orders = useRead(isOnline && [userExternalId], read, {
    select: ({ orderTracking }) => orderTracking.listOfOrders,
    held: 'show',
    quiet: true,
  });

  // `lineItemId` is used as a position in `order.lineItems`: 1 gives the `productId` of the second
  // item, and a position past the end gives undefined.
  const openOrder = useCallback(
    (order: StoreOrder, lineItemId: number) =>
      navigation.navigate('OrderDetail', {
        orderId: order.id,
        orderInfo: order,
        lineItemId,
        productId: order.lineItems[lineItemId]?.productId,
      }),
    [navigation],
  );

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <OnlineOnly>
        <ZUDList
          {...orders}
          renderItem={({ item }) => <OrderCard order={item} onPress={openOrder} />}
          emptyText={appStrings.noorders}
        />
      </OnlineOnly>
    </ZUDScreen>
  );
}
