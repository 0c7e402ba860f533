import type { MandiCrop, MandiCropCategory, PricedCrop, SelectedMandiCrop } from './types';

/** The saved crops, found in the catalogue by their codes. One can stand under several types there. */
export function getSavedCrops(categories: MandiCropCategory[], savedCodes: string[]): MandiCrop[] {
  const catalogue = new Map(
    categories.flatMap(({ plants }) => plants).map((crop) => [crop.id, crop]),
  );
  return [...catalogue.values()].filter(({ cropCode }) => savedCodes.includes(cropCode));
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
