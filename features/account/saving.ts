import { createTransform } from 'redux-persist';

import { deployment } from '@/core/config/deployment';
import type { AppSettings } from '@/core/config/settings';

import type { AuthState } from './types';

/** Fields that start anew in every run; tokens are kept in protected storage only. */
const unsavedFields: (keyof AuthState)[] = [
  'accessToken',
  'shopifyAccessToken',
  'isUserDataSelected',
  'didTryAutoLogin',
  'isFilterApplied',
  'userOnboarded',
  // They come with the farmer's record: `withOwnRecord` knows by them whether this run has read it.
  'notifications',
  'referralCampaignDetails',
  'usersReferralRankDetails',
  'homeScreenInitialScrollFlag',
];

/** The media store's access query is a secret: until the service sends it, the build's own serves. */
const withoutMediaAccess = createTransform<AppSettings, AppSettings>(
  ({ sasToken: _sasToken, ...settings }) => settings,
  (settings) => ({ ...settings, sasToken: deployment.sasToken }),
  { whitelist: ['appSettings'] },
);

/** How the slice is saved, for the store's persistence. */
export const authSaving = {
  key: 'auth',
  blacklist: unsavedFields,
  transforms: [withoutMediaAccess],
};
