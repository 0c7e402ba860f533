/*
 * Draws the store's first screen: a search entry, the store's sections as a header and an endless
 * grid of products below. On the side, useShopper starts the requests for address, wishlist,
 * access token and dynamic collections, which the screen itself does not wait for. Scrolling the
 * grid also drives the support button's style, so that it can step aside.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useOnceOnline, usePages, useRead, useStepAside, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';
import { getShopifyAccessToken } from '@/features/account';
import { useDefaultAddress } from '@/features/cart';

import { productsApiSlice } from '../api';
import { ProductGrid } from '../components/ProductGrid';
import { SearchBand, SearchDoor } from '../components/SearchBand';
import { StoreSections } from '../components/StoreSections';
import { SupportButton } from '../components/SupportButton';
import { PRODUCTS_FROM } from '../constants';
import { loadDynamicCollections } from '../dynamicCollections';
import { logShopEvent } from '../productEvents';
import { fetchProductsPage } from '../productPages';
import { useReportedFailure } from '../useReportedFailure';
import { getProductKey } from '../productLists';

/**
 * Goes to the page loader and to the grid, so that both speak of the same source.
 */
const from = PRODUCTS_FROM.HOMESCREEN;

/** What the cart, the checkout and the hearts of the cards rely on. */
function useShopper() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const canAsk = useOnceOnline();
  // The wishlist is asked for a known user only; the empty id set above counts as none.
  const skip = !canAsk || !userId;
  const address = useDefaultAddress();
  const wishlist = productsApiSlice.useGetWishListProductsQuery(userId, { skip });
  useReportedFailure(
    address,
    `addressFetchAPI | API: ${apiEndpoints.getDeFaultAddressOfUser}?userId=${userId}`,
  );
  useReportedFailure(
    wishlist,
    `wishlistFetchAPI | API: ${apiEndpoints.getWishListProductsUrl}?userId=${userId}`,
  );
  // Asks for the token at mount if possible, otherwise as soon as canAsk turns true.
  useEffect(() => {
    if (canAsk) startAndForget(dispatch(getShopifyAccessToken()));
  }, [dispatch, canAsk]);
  // Not tied to a user, unlike the wishlist. The result is not used here, as the action is
  // dispatched for its effect on the store.
  useRead(canAsk && 'collections', () => dispatch(loadDynamicCollections()), { quiet: true });
}

/** The first screen of the store. */
export default function VivuDavedHome({ navigation }: ScreenProps<'VivuDavedHome'>) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId);
  const canAsk = useOnceOnline();
  useShopper();
  const support = useStepAside();
  // Waits for both a connection and a user id. The !! turns a missing or empty id into a plain
  // false, which means no question.
  const bestSelling = usePages({
    question: canAsk && !!userId && 'bestSelling',
    loadPage: (page, signal) => dispatch(fetchProductsPage({ from }, page, signal)),
    getKey: getProductKey,
    quiet: true,
  });

  // A phrase means voice: "seeds" is logged as "seeds" with "voice" and handed on to the search
  // screen. Without one, "search" and "text" are logged and the screen opens with no params, so
  // its bar has no routed phrase.
  const openSearch = (searchPhrase?: string) => {
    const name = searchPhrase ?? 'search';
    logShopEvent('store_search_bar', name, searchPhrase ? 'voice' : 'text');
    navigation.navigate(
      'ProductSearch',
      searchPhrase ? { hasHeader: false, searchPhrase } : undefined,
    );
  };
  // Before a connection the grid keeps its empty view hidden, since having no products then says
  // nothing about the store; there is no offline panel on this screen.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryvivudaved}>
      <SearchBand>
        <SearchDoor onOpen={openSearch} />
      </SearchBand>
      <View style={globalStyles.mainContainer}>
        <ProductGrid
          pages={bestSelling}
          from={from}
          label="bestSellingProductCardView"
          topAfter={1000}
          header={<StoreSections />}
          hidesEmpty={!canAsk}
          onScroll={support.follow}
        />
        <SupportButton style={support.style} />
      </View>
    </ZUDScreen>
  );
}
