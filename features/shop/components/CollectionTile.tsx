/*
 * Shows one product of a collection as a tile and handles the press on it. The press dispatches a
 * thunk that first logs the view, then opens either the product page in the app or a store link
 * that carries the campaign. The state at the time of the press decides between the two.
 */
import { memo } from 'react';

import { logProductViewedEventIntoGA4 } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { buildQuery } from '@/core/requests';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { openInStoreTab } from '@/core/utils';

import { PRODUCTS_FROM } from '../constants';
import { getViewedProductData, logShopEvent } from '../productEvents';
import { selectHasNativeStore } from '../selectors';
import type { StoreProduct } from '../types';
import { ShopifyProductTile } from './ShopifyProductTile';

interface CollectionTileProps {
  product: StoreProduct;
  /** Handle of the collection. */
  collection: string;
  /** The push campaign that led here. */
  campaignName: string;
}

const selectProduct =
  ({ product, collection, campaignName }: CollectionTileProps): AppThunk =>
  (_dispatch, getState) => {
    // Covers logging as well as opening, so a failure in either is recorded instead of thrown at
    // the touch handler. As logging comes first, a throw there means that no page opens.
    try {
      const event = getViewedProductData(product, 'productsCollectionList');
      logProductViewedEventIntoGA4(event);
      logShopEvent('store_product_viewed', product.productName || 'products', 'view', event);
      if (selectHasNativeStore(getState())) {
        const { productId } = product;
        navigate('ProductDetail', { productId, from: PRODUCTS_FROM.OTHER, isFetch: false });
        return;
      }
      // The base is joined to "products/" with nothing between, so it has to end in a slash.
      const store = getState().auth.vivuDavedBaseUrl || deployment.storeBaseUrl;
      const { handle } = product;
      const campaign = buildQuery({
        utm_source: 'APP',
        utm_medium: 'PUSH',
        utm_campaign: campaignName,
        utm_term: handle,
        utm_content: collection,
      });
      // The handle is encoded because it is a path segment: "a/b" becomes "a%2Fb" and can't add a
      // level.
      const redirectUrl = `${store}products/${encodeURIComponent(handle)}${campaign}`;
      openInStoreTab(redirectUrl);
    } catch (error) {
      recordErrorHandler(error, 'onProductSelection');
    }
  };

/** One product of a collection that a push has opened. */
export const CollectionTile = memo(function CollectionTile(props: CollectionTileProps) {
  const dispatch = useAppDispatch();
  const { productName, productImages, mapVariant } = props.product;
  // The first variant in key order stands for the product, and integer-like keys come first, in
  // ascending order. An empty map leaves this undefined, and the tile shows no price.
  const [first] = Object.values(mapVariant);
  return (
    <ShopifyProductTile
      productTitle={productName}
      productUrl={productImages[0] ?? 'noImage'}
      hasPrice={!!first}
      actualPrice={first?.compareAtPrice}
      discountPrice={first?.price}
      quantity={first?.title}
      onProductPress={() => dispatch(selectProduct(props))}
      marginRequired={false}
    />
  );
});
