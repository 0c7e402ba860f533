import { apiEndpoints } from '@/core/endpoints';
import { useAppSelector } from '@/core/state';

import { productsApiSlice } from './api';
import { useGetFarmMechineryData } from './selectors';
import type { ProductFilter } from './types';
import { useOnceOnline } from './useOnceOnline';
import { useReportedFailure } from './useReportedFailure';

type Collection = NonNullable<
  NonNullable<ProductFilter['subTypes']>[number]['collections']
>[number];

/** A kind of machinery with its collections. */
export interface MachineryCategory {
  label: string;
  /** Absent for the one that stands for all of them. */
  image?: string;
  collections: readonly Collection[];
}

const all: Collection = { collectionName: 'All', handle: 'agri-implements' };

/** The kinds of machinery, headed by one that has them all. */
export function getMachineryCategories({ subTypes = [] }: ProductFilter): MachineryCategory[] {
  const kinds = subTypes.map(({ subTypeName, subTypeImage, collections = [] }) => ({
    label: subTypeName,
    image: subTypeImage,
    collections,
  }));
  if (!kinds.length) return [];
  return [
    { label: 'All', collections: [all, ...kinds.flatMap(({ collections }) => collections)] },
    ...kinds,
  ];
}

/** The collections with those pressed at the front, the last one first. */
export function orderCollections(
  collections: readonly Collection[],
  pressed: readonly string[],
): Collection[] {
  const rank = ({ collectionName }: Collection) => pressed.lastIndexOf(collectionName);
  return [...collections].sort((one, other) => rank(other) - rank(one));
}

/** What the service tells of the kinds of machinery. */
export function useMachinery() {
  const canAsk = useOnceOnline();
  const lang = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const filter = useGetFarmMechineryData({ type: 'FarmMachinery' });
  const query = productsApiSlice.useGetProductFiltersDataQuery(
    { input: 'Farm Machinery', lang },
    { skip: !canAsk },
  );
  useReportedFailure(query, `productFiltersFetchAPI | API: ${apiEndpoints.getProductFiltersUrl}`);
  const hasData = !!filter.subTypes?.length;
  return {
    filter,
    canAsk,
    isLoading: !hasData && (query.isFetching || query.isUninitialized),
    hasFailed: !hasData && query.isError,
    reload: () => void query.refetch(),
  };
}
