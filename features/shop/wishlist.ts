import { useState } from 'react';

import { useOnceOnline } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { AppThunk } from '@/core/state';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

import { productsApiSlice } from './api';
import { getProductEventData, logShopEvent } from './productEvents';
import { getWishlistProducts } from './selectors';
import type { StoreProduct, WishlistEntry } from './types';
import { useReportedFailure } from './useReportedFailure';

const { addProductToWishlist, updateWishListProduct, getWishListProducts } =
  productsApiSlice.endpoints;

const showFailure = () => showToaster(appStrings.errorwentwrong, 'LONG', 'TOP', 'ERROR');

const describePayload = (payload: object) => JSON.stringify(payload).replaceAll('"', "'");

/** The moment as the store writes it: UTC, to the second. */
const getNow = () => `${new Date().toISOString().slice(0, 19)}Z`;

/** Reads the wish list again. What is shown as liked follows the answer. */
export const readWishlistAgain = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userId } = getState().auth;
  if (!userId) return;
  const read = dispatch(getWishListProducts.initiate(userId, { forceRefetch: true }));
  const { error } = await read;
  read.unsubscribe();
  if (error) {
    recordErrorHandler(
      error,
      `wishlistFetchAPI | API: ${apiEndpoints.getWishListProductsUrl}?userId=${userId}`,
    );
  }
};

/** Names the entry that is to go. One that was saved when the list couldn't be read again has no id yet. */
export const findWishListId =
  (productId: string): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const find = () => getWishlistProducts(getState())[productId];
    if (find() && !find()?.wishListId) await dispatch(readWishlistAgain());
    const entry = find();
    if (entry && !entry.wishListId) throw new Error('The wish list can not be read');
    return entry?.wishListId;
  };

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
  (product: StoreProduct, from: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, userExternalId } = getState().auth;
    logShopEvent('store_product_wishlist', product.productName, 'click', {
      ...getProductEventData(product),
      eventFrom: from,
    });
    if (!userExternalId) throw new Error('The farmer has no customer number');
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
    const { error } = await dispatch(
      addProductToWishlist.initiate({ apiPayload, pDetails: product }, { track: false }),
    );
    if (error) {
      recordErrorHandler(
        error,
        `addWishListProductAPI | API: ${apiEndpoints.addWishlistProductUrl} | Payload: ${describePayload(apiPayload)}`,
      );
      showFailure();
      return;
    }
    await dispatch(readWishlistAgain());
  };

const removeFromWishlist =
  (productId: string, wishListId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const apiPayload = { id: wishListId, isRemoved: true } as const;
    const userId = getState().auth.userId ?? undefined;
    const { data, error } = await dispatch(
      updateWishListProduct.initiate({ apiPayload, productId, userId }, { track: false }),
    );
    if (error) {
      recordErrorHandler(
        error,
        `removeWishListProductAPI | API: ${apiEndpoints.removeWishListProductUrl} | Payload: ${describePayload(apiPayload)}`,
      );
    }
    if (error || data?.isError) showFailure();
    if (!error) await dispatch(readWishlistAgain());
  };

const changeWishlist =
  (product: StoreProduct, isFav: boolean, from: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { productId } = product;
    try {
      if (isFav) {
        await dispatch(addToWishlist(product, from));
        return;
      }
      const wishListId = await dispatch(findWishListId(productId));
      if (wishListId) await dispatch(removeFromWishlist(productId, wishListId));
    } catch (error) {
      recordErrorHandler(error, 'favHandler');
      showFailure();
    }
  };

/** The heart of one product: the props of `ZUDFavoriteIconButton`. `from` names the list in events. */
export function useWishlistHeart(product: StoreProduct, from: string) {
  const dispatch = useAppDispatch();
  const { productId } = product;
  const isFav = useAppSelector((state) => productId in getWishlistProducts(state));
  // Rows of a list are used again for other products.
  const [busyId, setBusyId] = useState<string>();

  const favHandler = async (isWanted: boolean) => {
    setBusyId(productId);
    await dispatch(changeWishlist(product, isWanted, from));
    setBusyId((id) => (id === productId ? undefined : id));
  };
  return { isFav, isLoading: busyId === productId, onClick: favHandler };
}
