import type { CropGroup } from '@/features/advisory';

import type { Crop } from './types';

/** What she looks for in the catalogue. */
export interface CropSearch {
  /** What stands in the search field. */
  text: string;
  /** What the list was searched for. It outlives the text while a removal is being asked about. */
  filter: string;
  /** Chosen from the results of this search, and so no longer among them. */
  taken: readonly string[];
}

export const noSearch: CropSearch = { text: '', filter: '', taken: [] };

/**
 * The catalogue without the chosen crops. A search finds them too, so that the farmer learns that
 * she has them.
 */
export function getVisibleGroups(
  groups: readonly CropGroup[],
  crops: readonly Crop[],
  { filter, taken }: CropSearch,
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
