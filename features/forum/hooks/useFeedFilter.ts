/*
 * Keeps what is chosen in the feed's filter apart from what is in force in the store. A pressed
 * crop chip is applied at once, whereas languages and order wait in the sheet for its apply
 * button. Both ways end in the same `apply`, which sends crops, languages and order together, so a
 * chip also carries along what was changed in the sheet.
 */
import { useCallback, useState } from 'react';

import { logUserEvent } from '@/core/analytics';
import { newestOnly } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { updateFilteredDataToStore, type FilterData, type SortOrder } from '@/features/account';
import { useLatest } from '@/platform/useLatest';

import { toggleChoice } from '../filterChoice';

/**
 * If both flags are set, 'popular' wins. Undefined leaves the order in the sheet as it is.
 */
const sortOf = ({ mostViewedPosts, nearBy }: FilterData): SortOrder | undefined => {
  if (mostViewedPosts) return 'popular';
  return nearBy ? 'nearBy' : undefined;
};

const allCrops = ['all'];

/** The crop chips and the sheet of the feed's filter. What is chosen counts once it is applied. */
export function useFeedFilter() {
  const dispatch = useAppDispatch();
  const filter = useAppSelector(({ auth }) => auth.filterData);
  const [followed, setFollowed] = useState<FilterData>();
  const [languages, setLanguages] = useState(['all']);
  const [sort, setSort] = useState<SortOrder>('latest');
  /** Crops that were pressed, until their posts have come. */
  const [pressedCrops, setPressedCrops] = useState<string[]>();
  const [isOpen, setIsOpen] = useState(false);
  const [isApplying, setIsApplying] = useState(false);
  // React calls newestOnly once, as the initial state, so every apply of this screen draws from
  // the same counter.
  const [beginApply] = useState(newestOnly);

  // The sheet follows a filter that was applied elsewhere.
  if (followed !== filter) {
    // Set during render, so the filter must be remembered first: without this the condition would
    // stay true and rendering would never end.
    setFollowed(filter);
    setSort(sortOf(filter) ?? sort);
    if (filter.filteredLanguages.length) setLanguages(filter.filteredLanguages);
  }

  // The store holds an empty list for no restriction, the chips show it as 'all'; `apply`
  // translates back.
  const heldCrops = filter.filteredCropZud.length ? filter.filteredCropZud : allCrops;
  const crops = pressedCrops ?? heldCrops;

  const apply = async (chosenCrops: string[]) => {
    const isLatest = beginApply();
    setIsApplying(true);
    const cropZud = chosenCrops.includes('all') ? [] : chosenCrops;
    const isDone = await dispatch(
      updateFilteredDataToStore([], cropZud, false, false, sort, languages),
    );
    // Another chip was pressed meanwhile: what comes of that one counts.
    if (!isLatest()) return;
    if (isDone) showToaster(appStrings.successfilterapplied, 'SHORT', 'TOP', 'SUCCESS');
    if (isDone === false) showToaster(appStrings.errorfetchposts, 'LONG', 'TOP', 'ERROR');
    // From here the chips show the store's crops again, so after a failure they fall back to the
    // filter still in force.
    setPressedCrops(undefined);
    setIsApplying(false);
  };

  const pressCrop = useLatest((cropId: string) => {
    // Builds on crops still being applied: 'cotton' and then 'wheat' pressed quickly give both.
    const next = toggleChoice(crops, cropId);
    setPressedCrops(next);
    void apply(next);
  });

  return {
    isApplying,
    chips: {
      chosen: crops,
      onPress: useCallback((cropId: string) => pressCrop.current(cropId), [pressCrop]),
    },
    toggleSheet: () => {
      logUserEvent('ravko_pranel_filter', null, 'filter', 'click');
      setIsOpen(!isOpen);
    },
    sheet: {
      isOpen,
      isApplying,
      languages,
      sort,
      onClose: () => setIsOpen(false),
      onLanguagePress: (id: string) => setLanguages(toggleChoice(languages, id)),
      onSortPress: setSort,
      // Changes the sheet alone; the feed stays as it is until apply is pressed.
      onReset: () => {
        logUserEvent('ravko_pranel_filter', null, 'reset', 'click');
        setLanguages(['all']);
        setSort('latest');
      },
      onApply: async () => {
        logUserEvent('ravko_pranel_filter', null, 'apply', 'click');
        await apply(crops);
        setIsOpen(false);
      },
    },
  };
}
