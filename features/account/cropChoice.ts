import type { CropGroup } from '@/features/advisory';

import type { Crop } from './types';

/** The crop selection as it stands on the screen; nothing of it is saved yet. */
export interface CropChoice {
  /** Those saved before, then the others in the order in which they were chosen. */
  crops: Crop[];
  /** Those that the farmer's record held when it was last looked at. */
  saved: Crop[];
  /** What stands in the search field. */
  searchText: string;
  /** What the list was searched for. It outlives the text while a removal is being asked about. */
  filter: string;
  /** Chosen from the results of this search, and so no longer among them. */
  taken: string[];
}

export type CropChange =
  | { type: 'saved'; crops: Crop[] }
  | { type: 'searched'; text: string }
  | { type: 'chosen'; crop: Crop }
  | { type: 'searchTextCleared' }
  | { type: 'removed'; cropId: string };

export const startCropChoice = (crops: Crop[]): CropChoice => ({
  crops,
  saved: crops,
  searchText: '',
  filter: '',
  taken: [],
});

const getIds = (crops: Crop[]) => crops.map(({ id }) => id).join();

/**
 * The record was read again. With the same crops it is no reason to drop what she has chosen since,
 * but what it tells about them, such as the sowing date, is newer.
 */
function takeUpSaved(choice: CropChoice, saved: Crop[]): CropChoice {
  if (saved === choice.saved) return choice;
  if (getIds(saved) !== getIds(choice.saved)) return { ...choice, crops: saved, saved };
  const renew = (crop: Crop) =>
    choice.saved.includes(crop) ? (saved.find(({ id }) => id === crop.id) ?? crop) : crop;
  return { ...choice, crops: choice.crops.map(renew), saved };
}

export function changeCropChoice(choice: CropChoice, change: CropChange): CropChoice {
  switch (change.type) {
    case 'saved':
      return takeUpSaved(choice, change.crops);
    case 'searched':
      return { ...choice, searchText: change.text, filter: change.text, taken: [] };
    case 'chosen':
      return {
        ...choice,
        crops: [...choice.crops, change.crop],
        taken: [...choice.taken, change.crop.id],
      };
    case 'searchTextCleared':
      return { ...choice, searchText: '' };
    case 'removed':
      return {
        ...startCropChoice(choice.crops.filter(({ id }) => id !== change.cropId)),
        saved: choice.saved,
      };
  }
}

/**
 * The catalogue without the chosen crops. A search finds them too, so that the farmer learns that
 * she has them.
 */
export function getVisibleGroups(
  groups: readonly CropGroup[],
  { crops, filter, taken }: CropChoice,
): CropGroup[] {
  // Keyboards that offer whole words put a blank behind them.
  const wanted = filter.trim().toUpperCase();
  const hidden = new Set(filter === '' ? crops.map(({ id }) => id) : taken);
  return groups
    .map(({ cropType, plants }) => ({
      cropType,
      plants: plants.filter(
        ({ id, cropName }) =>
          !hidden.has(id) && (filter === '' || cropName?.toUpperCase().includes(wanted)),
      ),
    }))
    .filter(({ plants }) => plants.length > 0);
}
