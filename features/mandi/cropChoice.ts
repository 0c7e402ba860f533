import type { MandiCrop, MandiCropCategory, PricedCrop, SelectedMandiCrop } from './types';

/** Adds the crop, or takes it away when it is there. */
export const toggleCrop = (crops: MandiCrop[], crop: MandiCrop): MandiCrop[] =>
  crops.some(({ id }) => id === crop.id)
    ? crops.filter(({ id }) => id !== crop.id)
    : [...crops, crop];

/**
 * The crops chosen now: the saved ones and then the new ones, without those that were tapped away.
 * `toggled` are the crops whose choice the farmer has changed since; they stand apart from the saved
 * ones so that a catalogue which arrives late undoes nothing.
 */
export function getChosenCrops(
  categories: MandiCropCategory[],
  savedCodes: string[],
  toggled: MandiCrop[],
): MandiCrop[] {
  const isSaved = ({ cropCode }: MandiCrop) => savedCodes.includes(cropCode);
  // A crop can stand under several types.
  const catalogue = new Map(
    categories.flatMap(({ plants }) => plants).map((crop) => [crop.id, crop]),
  );
  return toggled.reduce(toggleCrop, [...catalogue.values()].filter(isSaved));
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
