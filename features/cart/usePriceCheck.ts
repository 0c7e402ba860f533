import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { productsApiSlice } from '@/features/shop';

import { updateCartPrice } from './priceCheck';

/**
 * Has the store confirm the prices and the stock of what is in the cart: when the cart opens, when a
 * product comes in or leaves, and when the network is back. An answer that comes when she has gone on
 * waits until she sees her bill again. Returns how far that is, for the events.
 */
export function usePriceCheck(productZud: string[]) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const { currentData, error, isLoading } = productsApiSlice.useGetCartProductsPricePostQuery(
    productZud,
    { skip: !isOnline || productZud.length === 0, refetchOnMountOrArgChange: true },
  );
  const isPending = useRef(true);
  const isFocused = useIsFocused();
  const applied = useRef<typeof currentData>(undefined);

  useEffect(() => {
    if (!currentData || !isFocused || currentData === applied.current) return;
    applied.current = currentData;
    dispatch(updateCartPrice(currentData, productZud));
    isPending.current = false;
    // An answer is applied once; what it changes in the cart is no new answer.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [currentData, isFocused, dispatch]);

  useEffect(() => {
    if (!error) return;
    isPending.current = false;
    const context = `useGetCartProductsPriceQuery | Products: ${productZud.join(',')}`;
    recordErrorHandler(error, context);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [error]);

  return () => `${isLoading} - ${isPending.current}`;
}
