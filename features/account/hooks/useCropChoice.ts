/*
 * Holds the farmer's choice as a draft over the crops saved in the store, next to the state of the
 * catalogue search. The visible groups are derived from the catalogue, the draft and the search.
 * Choosing a crop changes both draft and search; removing one may first ask her, and then resets
 * the search. Nothing here writes to the store.
 */
import { useCallback, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';

import { showCropLimit, useDraft } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { systemAlert } from '@/platform/alert';
import { useLatest } from '@/platform/useLatest';

import { getVisibleGroups, noSearch } from '../cropChoice';
import type { Crop } from '../types';

/**
 * Wraps a handler so that what it throws is recorded under the given name and does not reach the
 * caller. It catches synchronous errors only, which suffices for handlers that return nothing.
 */
function orReport<Arguments extends unknown[]>(name: string, work: (...args: Arguments) => void) {
  return (...args: Arguments) => {
    try {
      work(...args);
    } catch (error) {
      recordErrorHandler(error, name);
    }
  };
}

/** The farmer's choice among the crops of the catalogue. */
export function useCropChoice() {
  const savedCrops = useAppSelector(({ auth }) => auth.selectedCrops);
  const catalogue = useAppSelector(({ cropAdvisory }) => cropAdvisory.crops);
  // The 8 stands in for null or undefined only; a configured 0 is kept and lets no crop be chosen.
  const maxCropCount = useAppSelector(({ auth }) => auth.appSettings.maxCropCount ?? 8);
  const [crops, setCrops, forget] = useDraft('chosen crops', savedCrops);
  const [search, setSearch] = useState(noSearch);
  const visibleGroups = useMemo(
    () => getVisibleGroups(catalogue, crops, search),
    [catalogue, crops, search],
  );

  const onSearchCropHandler = orReport('onSearchCropHandler', (text: string) => {
    if (text === '') Keyboard.dismiss();
    else logUserEvent('select_crop_search', null, text, 'search');
    // A new text empties taken. Rice chosen under "ri" leaves that list, but is found again under
    // "ric", where pressing it brings the note that she has it.
    setSearch({ text, filter: text, taken: [] });
  });

  const selectCrop = useLatest(
    orReport('onCropSelection', (crop: Crop) => {
      // The limit is tested first, so with a full list even a crop she already has brings the
      // limit message.
      if (crops.length >= maxCropCount) {
        showCropLimit(maxCropCount);
      } else if (crops.some(({ id }) => id === crop.id)) {
        showToaster(appStrings.notecropselected, 'LONG', 'TOP', 'NOTE');
      } else {
        setCrops((held) => [...held, crop]);
        // The filter stays, so the other results remain for her next choice.
        setSearch((held) => ({ ...held, taken: [...held.taken, crop.id] }));
      }
    }),
  );
  // The same function each time, so that the groups of the catalogue are not drawn again for it.
  const onCropSelection = useCallback((crop: Crop) => selectCrop.current(crop), [selectCrop]);

  const removeCropFromSelectedCrops = orReport('removeCropFromSelectedCrops', (cropId: string) => {
    setCrops((held) => held.filter(({ id }) => id !== cropId));
    setSearch(noSearch);
  });

  const onCropRemove = orReport('onCropRemove', (cropId: string) => {
    const crop = crops.find(({ id }) => id === cropId);
    setSearch((held) => ({ ...held, text: '' }));
    // Only a crop with a sowing date is asked about. An id that is not among the crops also goes
    // straight on, and the removal then leaves the draft's crops as they are.
    if (!crop?.sowingDate) {
      removeCropFromSelectedCrops(cropId);
      return;
    }
    systemAlert.show(appStrings.warning, appStrings.warningdescription, [
      { text: appStrings.cancel, style: 'cancel' },
      { text: appStrings.ok, onPress: () => removeCropFromSelectedCrops(cropId) },
    ]);
  });

  return {
    savedCrops,
    crops,
    searchText: search.text,
    visibleGroups,
    maxCropCount,
    onSearchCropHandler,
    onCropSelection,
    onCropRemove,
    forget,
  };
}
