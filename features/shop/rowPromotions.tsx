import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOnceOnline } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { getInsertAfterRow } from '@/core/utils';

import { productsApiSlice } from './api';
import { HorizontalProducts } from './components/HorizontalProducts';
import { PRODUCTS_FROM } from './constants';
import { getListedProducts } from './productLists';
import { PromotionalInsert } from './PromotionalInsert';
import { useGetNativeStorefrontAppSettings, useGetProductsFromState } from './selectors';
import { getSettingsTitle } from './storeSettings';
import type { ProductMap } from './types';

/**
 * For the `renderBelow` of the forum's lists: what is promoted below a row, a banner and a rail of
 * products in turn. `firstInsert` is drawn once for each list, `bannerFrom` names it in the events.
 */
export function useRowPromotions(firstInsert: number, bannerFrom: string) {
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  return function renderPromotion(row: number) {
    const number = getInsertAfterRow(row, firstInsert, pageSize);
    if (number === undefined) return null;
    return number % 2 === 0 ? <PromotionalInsert bannerFrom={bannerFrom} /> : <BestSellers />;
  };
}

/** Nothing until there are products. */
function BestSellers() {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const canAsk = useOnceOnline();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const settings = useGetNativeStorefrontAppSettings();
  const products = useGetProductsFromState({ type: PRODUCTS_FROM.HOMESCREEN });
  const { isLoading } = productsApiSlice.useGetInfinityScrollProductsQuery(
    { userId: userId ?? '' },
    { skip: !userId || !canAsk },
  );
  // They may arrive under a moving finger.
  const isReady = useDeferredValue(!isLoading && getListedProducts(products).length > 0);
  if (!isReady) return null;
  return (
    <View style={styles.rail}>
      <HorizontalProducts
        title={
          getSettingsTitle(settings.bestSellingCollectionTitle, language) || appStrings.bestselling
        }
        products={products as ProductMap}
        productsFrom={PRODUCTS_FROM.HOMESCREEN}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rail: { marginBottom: 10 } });
