import type { AdditionalSettings, AppLanguage } from '@/core/config/settings';
import type { RootState } from '@/core/state';

/** A value of the additional settings; one that the service left out is undefined, a switch off. */
export const selectAdditionalSetting =
  <Name extends keyof AdditionalSettings>(name: Name) =>
  ({ auth }: RootState): AdditionalSettings[Name] | undefined =>
    auth.appSettings.additionalSettings?.[name];

export const selectIsBrand = ({ auth }: RootState): boolean =>
  Boolean(auth.selectedFarmer) &&
  auth.selectedFarmer === auth.appSettings.additionalSettings?.brandUserTypeId;

const noLanguages: AppLanguage[] = [];

/** The languages that the app is offered in. */
export const selectLanguages = ({ auth }: RootState): readonly AppLanguage[] =>
  auth.appSettings.languagesData ?? noLanguages;
