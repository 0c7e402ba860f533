import { useOnceOnline, useWish, wish } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { reportAs } from '@/core/errors';
import { noteSaved, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { productsApiSlice } from './api';
import { getProductEventData, logShopEvent } from './productEvents';
import { getWishlistProducts } from './selectors';
import { wishShape } from './shapes';
import type { StoreProduct, WishlistEntry, WishlistProduct } from './types';
import { useReportedFailure } from './useReportedFailure';

const { addProductToWishlist, updateWishListProduct, getWishListProducts } =
  productsApiSlice.endpoints;

const describePayload = (payload: object) => JSON.stringify(payload).replaceAll('"', "'");

/** The moment as the store writes it: UTC, to the second. */
const getNow = () => `${new Date().toISOString().slice(0, 19)}Z`;

/** For hearts outside of the store, whose home reads the wish list at each visit. */
export function useWishlistForHearts() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const canAsk = useOnceOnline();
  const query = productsApiSlice.useGetWishListProductsQuery(userId, {
    skip: !userId || !canAsk,
    refetchOnMountOrArgChange: false,
  });
  useReportedFailure(
    query,
    `wishlistFetchAPI | API: ${apiEndpoints.getWishListProductsUrl}?userId=${userId}`,
  );
}

const addToWishlist =
  (product: StoreProduct): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, userExternalId } = getState().auth;
    if (!userExternalId) reportAs('favHandler')(new Error('The farmer has no customer number'));
    const createdOn = getNow();
    const apiPayload: WishlistEntry = {
      productId: null,
      productExternalId: product.productId,
      userId,
      userExternalId: String(userExternalId),
      createdOn,
      updatedOn: createdOn,
      isRemoved: false,
      isDeleted: false,
    };
    const context = `addWishListProductAPI | API: ${apiEndpoints.addWishlistProductUrl}`;
    await dispatch(
      addProductToWishlist.initiate({ apiPayload, pDetails: product }, { track: false }),
    )
      .unwrap()
      .catch(reportAs(`${context} | Payload: ${describePayload(apiPayload)}`));
    noteSaved(wishShape, { id: product.productId, isOn: true });
  };

/** The wish list as it is now: a read that is on its way can be older than her last change. */
const readWishlistAgain =
  (): AppThunk<Promise<Record<string, WishlistProduct>>> => async (dispatch, getState) => {
    const userId = getState().auth.userId ?? '';
    await dispatch(productsApiSlice.util.getRunningQueryThunk('getWishListProducts', userId));
    const read = dispatch(getWishListProducts.initiate(userId, { forceRefetch: true }));
    return read
      .unwrap()
      .catch(
        reportAs(`wishlistFetchAPI | API: ${apiEndpoints.getWishListProductsUrl}?userId=${userId}`),
      )
      .finally(read.unsubscribe);
  };

/** Its failure is reported as `failureName`, or else by its call. */
export const removeFromWishlist =
  (productId: string, failureName?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const entry =
      getWishlistProducts(getState())[productId]?.wishListId ??
      // A heart that was set a moment ago has no id yet.
      (await dispatch(readWishlistAgain()))[productId]?.wishListId;
    if (!entry) return;
    const apiPayload = { id: entry, isRemoved: true } as const;
    const context = `removeWishListProductAPI | API: ${apiEndpoints.removeWishListProductUrl}`;
    const fail = reportAs(failureName ?? `${context} | Payload: ${describePayload(apiPayload)}`);
    const reply = await dispatch(
      updateWishListProduct.initiate({ apiPayload, productId }, { track: false }),
    )
      .unwrap()
      .catch(fail);
    // The answer to an earlier try can have been lost: then it is gone already.
    if (reply?.isError && productId in (await dispatch(readWishlistAgain()))) {
      fail(new Error('The service keeps the product on the wish list'));
    }
    noteSaved(wishShape, { id: productId, isOn: false });
  };

/** The heart of one product: the props of `ZUDFavoriteIconButton`. `from` names the list in events. */
export function useWishlistHeart(product: StoreProduct, from: string) {
  const dispatch = useAppDispatch();
  const { productId } = product;
  const key = `heart of ${productId}`;
  const isSaved = useAppSelector((state) => productId in getWishlistProducts(state));

  const save = (isWanted: boolean) =>
    withFailureText('errorwentwrong', () =>
      dispatch(isWanted ? addToWishlist(product) : removeFromWishlist(productId)),
    );
  const onClick = (isWanted: boolean) => {
    if (isWanted) {
      logShopEvent('store_product_wishlist', product.productName, 'click', {
        ...getProductEventData(product),
        eventFrom: from,
      });
    }
    void wish(key, isWanted, save);
  };
  return { isFav: useWish(key, isSaved), onClick };
}
