/*
 * Shows products handed in by the parent as one rail and opens the list page on "View All". That
 * page gets the source's name and the title, not the products themselves.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { useNavigate } from '@/core/navigation';

import { getListedProducts } from '../productLists';
import type { ProductMap } from '../types';
import { useWishlistForHearts } from '../wishlist';
import { logViewAll, RailCards, RailHeader } from './ProductRail';

interface HorizontalProductsProps {
  title?: string;
  products: ProductMap;
  /** Source of the products. */
  productsFrom: string;
}

/** A rail of products that its owner has. */
export function HorizontalProducts({ title, products, productsFrom }: HorizontalProductsProps) {
  const navigate = useNavigate();
  useWishlistForHearts();
  // Worked out again only for a new map object, so a map changed in place would go unnoticed.
  const listed = useMemo(() => getListedProducts(products), [products]);

  // The header offers this for an empty map too.
  const openAll = () => {
    logViewAll(productsFrom, { eventFrom: productsFrom });
    navigate('VivuDavedProductsList', {
      dyCollectionTitle: title,
      from: productsFrom,
      initialFetch: false,
    });
  };
  return (
    <View>
      <RailHeader title={title} onViewAll={openAll} />
      <RailCards products={listed} from={productsFrom} label={productsFrom} isFromMainStack />
    </View>
  );
}
