import type { AdditionalSettings, AppLanguage } from '@/core/config/settings';
import type { RootState } from '@/core/state';

import type { Badge } from './types';

/** A value of the additional settings; one that the service left out is undefined, a switch off. */
export const selectAdditionalSetting =
  <Name extends keyof AdditionalSettings>(name: Name) =>
  ({ auth }: RootState): AdditionalSettings[Name] | undefined =>
    auth.appSettings.additionalSettings?.[name];

export const selectIsBrand = ({ auth }: RootState): boolean =>
  Boolean(auth.selectedFarmer) &&
  auth.selectedFarmer === auth.appSettings.additionalSettings?.brandUserTypeId;

/** The farmer's badge; the service calls having none a badge too. */
export const selectOwnBadge = ({ auth }: RootState): Badge | undefined => {
  const badge = auth.userBadgeData?.[0];
  return badge?.type === 'Default' ? undefined : badge;
};

const noLanguages: AppLanguage[] = [];

/** The languages that the app is offered in. */
export const selectLanguages = ({ auth }: RootState): readonly AppLanguage[] =>
  auth.appSettings.languagesData ?? noLanguages;
