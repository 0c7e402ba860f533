import { useOnceOnline } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { productsApiSlice } from './api';
import { noFilter, useGetFarmMechineryData } from './selectors';
import type { ProductFilter } from './types';

import { useReportedFailure } from './useReportedFailure';

type Collection = ProductFilter['subTypes'][number]['collections'][number];

/** A kind of machinery with its collections. */
export interface MachineryCategory {
  label: string;
  /** Absent for the one that stands for all of them. */
  image?: string;
  collections: readonly Collection[];
}

/** The kinds of machinery, headed by one that has them all. */
export function getMachineryCategories({ subTypes }: ProductFilter): MachineryCategory[] {
  const kinds = subTypes.map((kind) => ({
    label: kind.subTypeName,
    image: kind.subTypeImage,
    collections: kind.collections,
  }));
  if (!kinds.length) return [];
  const all = { collectionName: appStrings.all, handle: 'agri-implements' };
  const collections = [all, ...kinds.flatMap((kind) => kind.collections)];
  // Two kinds can share a collection.
  const once = [...new Map(collections.map((one) => [one.handle, one])).values()];
  return [{ label: appStrings.all, collections: once }, ...kinds];
}

/** The collections with those pressed at the front, the last one first. `pressed` has their handles. */
export function orderCollections(
  collections: readonly Collection[],
  pressed: readonly string[],
): Collection[] {
  const rank = ({ handle }: Collection) => pressed.lastIndexOf(handle);
  return [...collections].sort((one, other) => rank(other) - rank(one));
}

/** What the service tells of the kinds of machinery. */
export function useMachinery() {
  const canAsk = useOnceOnline();
  const lang = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const held = useGetFarmMechineryData({ type: 'FarmMachinery' });
  // A kind is known by its name: one of another language would be missing in the next answer.
  const filter = held.language === lang ? held : noFilter;
  const query = productsApiSlice.useGetProductFiltersDataQuery(
    { input: 'Farm Machinery', lang },
    { skip: !canAsk },
  );
  useReportedFailure(query, `productFiltersFetchAPI | API: ${apiEndpoints.getProductFiltersUrl}`);
  const hasData = filter.subTypes.length > 0;
  return {
    filter,
    canShow: canAsk,
    isLoading: !hasData && query.isFetching,
    hasFailed: !hasData && query.isError,
    reload: () => void query.refetch(),
  };
}
