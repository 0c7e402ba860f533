import type { AdditionalSettings, AppSettings } from '@/core/config/settings';
import type { RootState } from '@/core/state';

export const selectAppSettings = ({ auth }: RootState): AppSettings => auth.appSettings;

/** A value of the additional settings; one that the service left out is undefined, a switch off. */
export const selectAdditionalSetting =
  <Name extends keyof AdditionalSettings>(name: Name) =>
  ({ auth }: RootState): AdditionalSettings[Name] | undefined =>
    auth.appSettings.additionalSettings?.[name];

export const selectIsBrand = ({ auth }: RootState): boolean =>
  Boolean(auth.selectedFarmer) &&
  auth.selectedFarmer === auth.appSettings.additionalSettings?.brandUserTypeId;
