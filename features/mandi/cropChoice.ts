import { applyChanges, type Change } from './choice';
import type { MandiCrop, MandiCropCategory, PricedCrop, SelectedMandiCrop } from './types';

export const getCropId = ({ id }: MandiCrop) => id;

/** The crops chosen now: the saved ones, found in the catalogue by their codes, and the farmer's changes. */
export function getChosenCrops(
  categories: MandiCropCategory[],
  savedCodes: string[],
  changes: readonly Change<MandiCrop>[],
): MandiCrop[] {
  const isSaved = ({ cropCode }: MandiCrop) => savedCodes.includes(cropCode);
  // A crop can stand under several types.
  const catalogue = new Map(
    categories.flatMap(({ plants }) => plants).map((crop) => [crop.id, crop]),
  );
  return applyChanges([...catalogue.values()].filter(isSaved), changes, getCropId);
}

/** Finds a crop by its code, for one that has no price to tell of it. */
export function findCrop(
  categories: MandiCropCategory[],
  commodity: string,
): PricedCrop | undefined {
  const crop = categories
    .flatMap(({ plants }) => plants)
    .find(({ cropCode }) => cropCode === commodity);
  return (
    crop && { cropId: crop.id, cropName: crop.cropName, imageUrl: crop.extraAttributes?.imageUrl }
  );
}

/** A crop goes without markets: the service keeps those that it has. */
export const toSelectedMandiCrop = ({ id, cropCode }: MandiCrop): SelectedMandiCrop => ({
  cropId: id,
  commodity: cropCode,
  mandis: [],
});
