/*
 * Reads the products of one collection and shows them in one or two rails with a link to the full
 * list. The cards don't come from the answer of the request but from the store's list for the same
 * source. useFilledList holds on to the last filled list, so the rail keeps its cards when "View
 * All" clears the store's. Rails with the same source share one list.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { ErrorBoundary, useOnceOnline, useRead } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';

import { productsApiSlice } from '../api';
import { PRODUCTS_FROM } from '../constants';
import { getListedProducts } from '../productLists';
import { useGetProductsFromState } from '../selectors';
import { clearProducts } from '../storeReducer';
import { logViewAll, RailCards, RailHeader, RailState, railLength } from './ProductRail';

interface HorizantalCollectionProps {
  /** Source of the products, and the name of their list in the store. */
  from?: string;
  /** Handle of the collection. */
  collectionName?: string;
  title?: string;
  /**
   * Only the value 2 adds a second rail, and only with more than 10 products, so
   * noOfProductsToFetch, 10 by default, has to leave room for that.
   */
  noOfRows?: number;
  noOfProductsToFetch?: number;
  isFromMainStack?: boolean;
}

/** The list of a source as it was last filled: "View All" empties it for the page that it opens. */
function useFilledList(from: string) {
  const list = useGetProductsFromState({ type: from });
  const [filled, setFilled] = useState({ from, list });
  // Setting state during render makes React render again at once, before the children are drawn. A
  // new source is taken over even with an empty list, so that the former one's products don't
  // linger; within one source an empty list is ignored. After the update the condition is false,
  // which ends the repetition.
  if (filled.from !== from || (list !== filled.list && Object.keys(list ?? {}).length > 0)) {
    setFilled({ from, list });
  }
  return useMemo(() => getListedProducts(filled.list), [filled.list]);
}

function Collection({
  from = PRODUCTS_FROM.OTHER,
  collectionName = '',
  title = appStrings.products,
  noOfRows = 1,
  noOfProductsToFetch = 10,
  isFromMainStack = false,
}: HorizantalCollectionProps) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const canAsk = useOnceOnline();
  const products = useFilledList(from);

  const read = async (signal: AbortSignal) => {
    const payload = [collectionName];
    const call = dispatch(
      productsApiSlice.endpoints.getHorizantalProductsAPI.initiate(
        { payload, pageSize: noOfProductsToFetch, from },
        { track: false },
      ),
    );
    // Passes the abort of the read on to the request, which wouldn't stop by itself.
    signal.addEventListener('abort', () => call.abort());
    const { error } = await call;
    // An aborted request ends with an error too, so this check keeps a cancelled read from being
    // reported as a failure.
    if (!error || signal.aborted) return;
    // For the collection "seeds" and the source "x" the report reads
    // {'payload':['seeds'],'from':'x'}.
    const asked = JSON.stringify({ payload, from }).replaceAll('"', "'");
    recordErrorHandler(
      error,
      `productsByCollectionHandleFetchAPI | API: ${apiEndpoints.getProductsByCollectionHandle} | Payload: ${asked}`,
    );
    // Thrown again after the report, so that useRead learns of the failure as well.
    throw error;
  };
  const collection = useRead(!!collectionName && canAsk && [collectionName, from], read, {
    quiet: true,
  });

  const openAll = () => {
    logViewAll(from || 'HomeScreenCollection', { collectionName, eventFrom: from });
    // Clearing has to come before the navigation, or it could wipe what the opened page has put
    // into the same list.
    dispatch(clearProducts({ type: from }));
    navigate('VivuDavedProductsList', {
      from,
      dyCollectionTitle: title,
      dyCollectionHandle: collectionName,
      initialFetch: false,
    });
  };
  const cards = { from, label: from, isFromMainStack };
  return (
    <View>
      <RailHeader title={title} onViewAll={products.length ? openAll : undefined} />
      {products.length ? (
        <>
          <RailCards products={products} {...cards} />
          {noOfRows === 2 && products.length > 10 && (
            <RailCards products={products} start={railLength} {...cards} />
          )}
        </>
      ) : (
        <RailState {...collection} />
      )}
    </View>
  );
}

/** A rail that reads the products of one collection. */
export const HorizantalCollection = (props: HorizantalCollectionProps) => (
  <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
    <Collection {...props} />
  </ErrorBoundary>
);
