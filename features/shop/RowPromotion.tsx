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

interface RowPromotionProps {
  row: number;
  /** After which row the first one stands; drawn once for each list. */
  firstInsert: number;
  /** Names the list in the events. */
  bannerFrom: string;
}

/** What is promoted behind a row of the forum's lists, if anything is: a banner and a rail in turn. */
export function RowPromotion({ row, firstInsert, bannerFrom }: RowPromotionProps) {
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelPageSize);
  const number = getInsertAfterRow(row, firstInsert, pageSize);
  if (number === undefined) return null;
  return number % 2 === 0 ? <PromotionalInsert bannerFrom={bannerFrom} /> : <BestSellers />;
}

/** Nothing until there are products. */
function BestSellers() {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const settings = useGetNativeStorefrontAppSettings();
  const products = useGetProductsFromState({ type: PRODUCTS_FROM.HOMESCREEN });
  const { isLoading } = productsApiSlice.useGetInfinityScrollProductsQuery(
    { userId: userId ?? '' },
    { skip: !userId || !isOnline },
  );
  if (isLoading || !getListedProducts(products).length) return null;
  return (
    <HorizontalProducts
      title={
        getSettingsTitle(settings.bestSellingCollectionTitle, language) || appStrings.bestselling
      }
      products={products as ProductMap}
      productsFrom={PRODUCTS_FROM.HOMESCREEN}
    />
  );
}
