import { useMemo } from 'react';
import { View } from 'react-native';

import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';

import { getListedProducts } from '../productLists';
import { clearProducts } from '../storeReducer';
import type { ProductMap } from '../types';
import { logViewAll, RailCards, RailHeader } from './ProductRail';

interface HorizontalProductsProps {
  title?: string;
  products: ProductMap;
  /** Source of the products. */
  productsFrom: string;
}

/** A rail of products that its owner has. */
export function HorizontalProducts({ title, products, productsFrom }: HorizontalProductsProps) {
  const dispatch = useAppDispatch();
  const listed = useMemo(() => getListedProducts(products), [products]);

  const openAll = () => {
    logViewAll(productsFrom, { eventFrom: productsFrom });
    dispatch(clearProducts({ type: productsFrom }));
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
