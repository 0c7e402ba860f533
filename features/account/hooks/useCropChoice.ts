import { useCallback, useEffect, useMemo } from 'react';
import { Keyboard } from 'react-native';

import { showCropLimit, useDraft } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { systemAlert } from '@/platform/alert';
import { useLatest } from '@/platform/useLatest';

import {
  changeCropChoice,
  getVisibleGroups,
  startCropChoice,
  type CropChange,
} from '../cropChoice';
import type { Crop } from '../types';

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
  const maxCropCount = useAppSelector(({ auth }) => auth.appSettings.maxCropCount ?? 8);
  const [choice, setChoice, forget] = useDraft('crops', () => startCropChoice(savedCrops));
  const change = useCallback(
    (what: CropChange) => setChoice((held) => changeCropChoice(held, what)),
    [setChoice],
  );
  const visibleGroups = useMemo(() => getVisibleGroups(catalogue, choice), [catalogue, choice]);

  useEffect(() => {
    change({ type: 'saved', crops: savedCrops });
  }, [savedCrops, change]);

  const onSearchCropHandler = orReport('onSearchCropHandler', (text: string) => {
    if (text === '') Keyboard.dismiss();
    else logUserEvent('select_crop_search', null, text, 'search');
    change({ type: 'searched', text });
  });

  const selectCrop = useLatest(
    orReport('onCropSelection', (crop: Crop) => {
      if (choice.crops.length >= maxCropCount) {
        showCropLimit(maxCropCount);
      } else if (choice.crops.some(({ id }) => id === crop.id)) {
        showToaster(appStrings.notecropselected, 'LONG', 'TOP', 'NOTE');
      } else {
        change({ type: 'chosen', crop });
      }
    }),
  );
  // The same function each time, so that the groups of the catalogue are not drawn again for it.
  const onCropSelection = useCallback((crop: Crop) => selectCrop.current(crop), [selectCrop]);

  const removeCropFromSelectedCrops = orReport('removeCropFromSelectedCrops', (cropId: string) =>
    change({ type: 'removed', cropId }),
  );

  const onCropRemove = orReport('onCropRemove', (cropId: string) => {
    const crop = choice.crops.find(({ id }) => id === cropId);
    change({ type: 'searchTextCleared' });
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
    crops: choice.crops,
    searchText: choice.searchText,
    visibleGroups,
    maxCropCount,
    onSearchCropHandler,
    onCropSelection,
    onCropRemove,
    forget,
  };
}
