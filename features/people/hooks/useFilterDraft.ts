/*
 * Keeps an editable copy of the stored feed filter and writes it back only when it is applied.
 * Changes from the screen are merged into the draft, and the ids of chosen crops are matched with
 * known crops to get their names. Applying sends the whole draft to the store and goes to the feed
 * if that succeeds. When the stored filter is replaced meanwhile, the draft starts again from it.
 */
import { useState } from 'react';

import { useOneAtATime, useRead } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  updateFilteredDataToStore,
  type Crop,
  type FilterData,
  type SortOrder,
} from '@/features/account';
import { fetchSortedCropsByIdApi } from '@/features/advisory';

interface Draft {
  yourPosts: boolean;
  unsolved: boolean;
  /** Ids; none is all crops. */
  cropZud: readonly string[];
  sort: SortOrder;
  /** Codes; none is all languages. */
  languages: readonly string[];
}

/**
 * nearBy wins if both flags are set. Undefined means that the filter names no order, and the
 * caller's fallback is used.
 */
const readSort = ({ mostViewedPosts, nearBy }: FilterData): SortOrder | undefined => {
  if (nearBy) return 'nearBy';
  return mostViewedPosts ? 'popular' : undefined;
};

const toDraft = (filter: FilterData, sort: SortOrder): Draft => ({
  yourPosts: filter.yourPosts,
  unsolved: filter.unsolved,
  cropZud: filter.filteredCropZud,
  sort: readSort(filter) ?? sort,
  // The feed's own panel names all languages by a word.
  languages: filter.filteredLanguages.filter((code) => code !== 'all'),
});

/** The filter as it is being changed. It counts once it is applied. */
export function useFilterDraft() {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const filter = useAppSelector(({ auth }) => auth.filterData);
  const ownCrops = useAppSelector(({ auth }) => auth.selectedCrops);
  const ownCropZud = useAppSelector(({ auth }) => auth.selectedCropZud);
  const ownLanguage = useAppSelector(({ auth }) => auth.selectedLanguage);
  const [isApplying, applyOnce] = useOneAtATime();
  const language = useLanguage();
  const catalogue = useRead(language, (signal) => dispatch(fetchSortedCropsByIdApi(signal)), {
    select: ({ cropAdvisory }) => cropAdvisory.sortedCrops,
    held: 'show',
  });

  const [followed, setFollowed] = useState(filter);
  const [draft, setDraft] = useState(() => toDraft(filter, 'latest'));
  // Setting state while rendering makes React render again at once with the new draft; remembering
  // the filter stops this from repeating. Unapplied changes are dropped here, except that the sort
  // stays if the new filter names none: a draft on 'popular' remains so.
  if (followed !== filter) {
    setFollowed(filter);
    setDraft(toDraft(filter, draft.sort));
  }
  const change = (part: Partial<Draft>) => setDraft((last) => ({ ...last, ...part }));

  // A filter may have been set with the crops' ids alone.
  const known: readonly Crop[] = [...(catalogue.data ?? []), ...filter.filteredCrops, ...ownCrops];
  // The first match wins, so the catalogue goes before the stored and own crops. An id without a
  // match drops out here but stays in the draft: with ids 3 and 9 and only 3 known, one crop is
  // listed and both ids are applied.
  const crops = draft.cropZud.flatMap((id) => known.find((crop) => crop.id === id) ?? []);

  const onFiltersAppliedHandler = () =>
    applyOnce(async () => {
      try {
        logUserEvent('ravko_pranel_filter', null, 'apply', 'click');
        const { cropZud, yourPosts, unsolved, sort, languages } = draft;
        const isDone = await dispatch(
          updateFilteredDataToStore(crops, [...cropZud], yourPosts, unsolved, sort, [...languages]),
        );
        // Only an explicit false brings the error message. Other falsy results end without a
        // message on the next line, and the screen stays open.
        if (isDone === false) showToaster(appStrings.errorfetchposts, 'LONG', 'TOP', 'ERROR');
        if (!isDone) return;
        navigate('Community');
        showToaster(appStrings.successfilterapplied, 'SHORT', 'TOP', 'SUCCESS');
      } catch (error) {
        recordErrorHandler(error, 'onFiltersAppliedHandler');
      }
    });

  return {
    draft,
    change,
    /** Those of the chosen crops whose names are known. */
    crops,
    catalogue,
    isApplying,
    // An empty list means all, so the switch goes from any choice to all, and from all back to the
    // farmer's own crops.
    onToggleAllCrops: () => change({ cropZud: draft.cropZud.length ? [] : ownCropZud }),
    onToggleAllLanguages: () => change({ languages: draft.languages.length ? [] : [ownLanguage] }),
    onFiltersResetHandler: () =>
      change({
        yourPosts: false,
        unsolved: false,
        sort: 'latest',
        cropZud: ownCropZud,
        languages: [ownLanguage],
      }),
    onFiltersAppliedHandler: () => void onFiltersAppliedHandler(),
  };
}
