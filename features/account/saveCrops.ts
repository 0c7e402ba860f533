import { carryOver } from '@/components';
import type { AppThunk } from '@/core/state';

import { updateCropProfileApi, updateUserSelectedCropsApi } from './actions/crops';
import { saveInTurn } from './saveInTurn';
import type { Crop } from './types';

/**
 * Saves which crops she grows; she has chosen them over those that were `saved` then. The service takes them
 * whole, with what is known of each when the turn has come. One that she took out and added again is new.
 */
export const saveCropChoice =
  (
    saved: readonly Crop[],
    chosen: readonly Crop[],
    isOnboarding: boolean,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    saveInTurn(() => {
      const { selectedCrops, selectedLanguage } = getState().auth;
      const crops = carryOver([saved], chosen, selectedCrops);
      const ids = crops.map(({ id }) => id);
      return dispatch(updateUserSelectedCropsApi(ids, crops, isOnboarding, selectedLanguage));
    });

type CropProfile = Pick<Crop, 'farmArea' | 'farmAreaType' | 'npk'> & { sowingDate: string };

/** Saves what she tells of one of her crops; the rest of its profile goes with it as it is known by then. */
export const saveCropProfile =
  (cropId: string, told: CropProfile): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    saveInTurn(() => {
      const crop = getState().auth.selectedCrops.find(({ id }) => id === cropId);
      const { sowingDate, farmArea, farmAreaType, npk } = { ...crop, ...told };
      const [n = 0, p = 0, k = 0] = npk ?? [];
      return dispatch(
        updateCropProfileApi(cropId, sowingDate, farmArea ?? 0, farmAreaType || 'acre', n, p, k),
      );
    });
