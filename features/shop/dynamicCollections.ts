/*
 * Fetches the collections, gives each a list name made from its handle, registers those names in
 * the store and then saves the collections together with them. A failure is recorded and passed on
 * to the caller.
 */
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import type { AppThunk } from '@/core/state';

import { productsApiSlice } from './api';
import { getCollectionListName } from './productLists';
import { addProductType, setDynamicCollections } from './storeReducer';

/** Reads which collections the store home shows as rails; each gets a list of its own. */
export const loadDynamicCollections = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const found = await dispatch(
      productsApiSlice.endpoints.getVivuDavedDynamicCollections.initiate({}, { track: false }),
    ).unwrap();
    // An empty handle falls back to the position: the first collection then becomes
    // "dyCollection0", which has no hyphen and so stays as it is.
    const dyCollections = found.map((collection, index) => ({
      ...collection,
      productTypeName: getCollectionListName(collection.handleName || `dyCollection${index}`),
    }));
    for (const { productTypeName } of dyCollections) dispatch(addProductType({ productTypeName }));
    dispatch(setDynamicCollections({ dyCollections }));
  } catch (error) {
    recordErrorHandler(
      error,
      `getVivuDavedDynamicCollectionsAPI | API: ${apiEndpoints.getVivuDavedHomeDynamicCollectionsUrl}`,
    );
    throw error;
  }
};
