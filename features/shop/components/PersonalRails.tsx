/*
 * Shows three product rails for the current user through one shared component. A RailKind holds
 * what differs between them, such as the source, the query hook and the behaviour on failure. The
 * query starts the read and tells how it went, while the cards come from the store's list under
 * the same source. Each exported rail has an error boundary of its own, so a crash in one leaves
 * the others standing.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { ErrorBoundary, useOnceOnline } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { useNavigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';

import { productsApiSlice } from '../api';
import { PRODUCTS_FROM } from '../constants';
import { getListedProducts } from '../productLists';
import { useGetNativeStorefrontAppSettings, useGetProductsFromState } from '../selectors';
import { getSettingsTitle } from '../storeSettings';
import type { StoreSettings, TitleRecord } from '../types';
import { useReportedFailure } from '../useReportedFailure';
import { logViewAll, RailCards, RailHeader, RailState } from './ProductRail';

interface PersonalRailProps {
  hideVariantPopUp?: boolean;
  /** The product whose page shows the rail: it isn't in it. */
  productId?: string;
  title?: string;
  isFromMainStack?: boolean;
}

/**
 * A mounted rail must keep its kind, because useProductsQuery is a hook: another kind would call a
 * different hook in the same place. Constants of the module ensure that.
 */
interface RailKind {
  from: string;
  label: string;
  /**
   * The type is borrowed from one query, so the other kinds' queries must take the same argument
   * and give a matching result.
   */
  useProductsQuery: typeof productsApiSlice.useGetRecommendedProductsQuery;
  /** The title in the store's settings, and the text where they have none. */
  getTitle: (settings: StoreSettings) => TitleRecord | undefined;
  usualTitle: StringKey;
  errorName: string;
  url: string;
  /**
   * Where true, a failed read that leaves the rail empty also removes the link from the header.
   */
  hidesViewAllOnFailure: boolean;
}

function PersonalRail({
  kind,
  hideVariantPopUp = false,
  productId = '',
  title,
  isFromMainStack = false,
}: PersonalRailProps & { kind: RailKind }) {
  const navigate = useNavigate();
  const { from, label, errorName, url } = kind;
  const canAsk = useOnceOnline();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const settings = useGetNativeStorefrontAppSettings();
  const list = useGetProductsFromState({ type: from });
  // Nothing is asked until canAsk is true and a user id is there; a missing id is '' and counts as
  // none. A new id makes a new query.
  const query = kind.useProductsQuery({ userId }, { skip: !canAsk || !userId });
  const { isError, isFetching, refetch } = query;
  // This text is put together for the report alone, paging included, so a change to the request
  // has to be repeated here.
  useReportedFailure(query, `${errorName} | API: ${url}?userId=${userId}&pageNum=1&pageSize=10`);

  // On the page of product B a list of A, B and C shows A and C. The default '' matches no real
  // id, so the whole list stays.
  const products = useMemo(
    () => getListedProducts(list).filter((product) => product.productId !== productId),
    [list, productId],
  );
  // The caller's title wins, then the settings' text in the user's language, then the app's own.
  // An empty string is passed over like a missing one, so the header is never blank on its
  // account.
  const shownTitle =
    title || getSettingsTitle(kind.getTitle(settings), language) || appStrings[kind.usualTitle];

  // Products already in the list outweigh a failed read: they stay on display and no failure is
  // shown.
  const hasFailed = isError && !products.length;

  const openAll = () => {
    logViewAll(from, { eventFrom: from });
    // The title goes along already resolved, so the page needn't look it up again.
    navigate('VivuDavedProductsList', {
      from,
      dyCollectionTitle: shownTitle,
      productId,
      isFromMainStack,
      initialFetch: false,
    });
  };
  return (
    <View>
      <RailHeader
        title={shownTitle}
        onViewAll={hasFailed && kind.hidesViewAllOnFailure ? undefined : openAll}
      />
      {products.length ? (
        <RailCards products={products} {...{ from, label, hideVariantPopUp, isFromMainStack }} />
      ) : (
        <RailState isLoading={isFetching} hasFailed={hasFailed} reload={refetch} />
      )}
    </View>
  );
}

const popular: RailKind = {
  from: PRODUCTS_FROM.MOSTYIELDING,
  label: 'mostYielding',
  useProductsQuery: productsApiSlice.useGetProductsBasedOnLocationQuery,
  getTitle: (settings) => settings.popularCollectionTitle,
  usualTitle: 'popularCollectionTitle',
  errorName: 'mostYieldProductsFetchAPI',
  url: apiEndpoints.getProductsBasedOnLocationUrl,
  hidesViewAllOnFailure: true,
};

/**
 * The link stays even after a failed read, so the list page can still be reached from an empty
 * rail.
 */
const recommended: RailKind = {
  from: PRODUCTS_FROM.RECOMND,
  label: 'recommended',
  useProductsQuery: productsApiSlice.useGetRecommendedProductsQuery,
  getTitle: (settings) => settings.recommendedCollectionTitle,
  usualTitle: 'recommendedproducts',
  errorName: 'recommendedProductsFetchAPI',
  url: apiEndpoints.getRecommendedProductsUrl,
  hidesViewAllOnFailure: false,
};

const topSearched: RailKind = {
  from: PRODUCTS_FROM.TOPSEARCH,
  label: 'topSearch',
  useProductsQuery: productsApiSlice.useGetTopSearchedProductsQuery,
  // Unlike the flat titles of the other kinds, this one is read through productSearchScreenConfig,
  // which the settings must therefore always contain.
  getTitle: (settings) => settings.productSearchScreenConfig.topSearchCollectionTitle,
  usualTitle: 'topSearchProducts',
  errorName: 'topSearchedProductsFetchAPI',
  url: apiEndpoints.getTopSearchedProductsUrl,
  hidesViewAllOnFailure: false,
};

/** What farmers nearby buy. */
export const MostYieldCropsArea = (props: PersonalRailProps) => (
  <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
    <PersonalRail {...props} kind={popular} />
  </ErrorBoundary>
);

/** What the service recommends to this farmer. */
export const RecommendedProducts = (props: PersonalRailProps) => (
  <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
    <PersonalRail {...props} kind={recommended} />
  </ErrorBoundary>
);

/** What farmers look for most. */
export const TopSearchedProducts = (props: PersonalRailProps) => (
  <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
    <PersonalRail {...props} kind={topSearched} />
  </ErrorBoundary>
);
