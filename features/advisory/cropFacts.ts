import type { CropData } from './types';

/** Stands for every crop outside the catalogue: there is no advice, guide or season for it. */
export const isOtherCrop = ({ cropType }: CropData): boolean => cropType === 'Other';

export const hasSowingDate = ({ sowingDate }: CropData): boolean => !!sowingDate;
