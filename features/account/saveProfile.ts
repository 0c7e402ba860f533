import type { AppThunk } from '@/core/state';

import { updateUserProfileApi } from './actions/profile';
import { refreshLanguageDependentData } from './refreshLanguageDependentData';
import { saveInTurn } from './saveInTurn';
import type { AuthState } from './types';

export interface ProfileChange {
  firstName: string;
  lastName: string;
  profilePic: string;
  description: string;
  language: string;
  communityLanguage: string;
  userType: string;
}

export const getProfile = (auth: AuthState): ProfileChange => {
  const language = auth.selectedLanguage || 'en';
  return {
    firstName: auth.userFirstname ?? '',
    lastName: auth.userLastname ?? '',
    profilePic: auth.profilePic ?? '',
    description: auth.userDescription ?? '',
    language,
    communityLanguage: auth.communityLanguage || language,
    userType: auth.selectedFarmer ?? '',
  };
};

/**
 * Saves what has changed of the farmer's profile; the service takes it whole. A new language takes
 * effect at once.
 */
export const saveProfile =
  (change: Partial<ProfileChange>): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    saveInTurn(async () => {
      const held = getProfile(getState().auth);
      const profile = { ...held, ...change };
      await dispatch(
        updateUserProfileApi(
          profile.firstName.trim(),
          profile.lastName.trim(),
          profile.profilePic,
          profile.description,
          profile.language,
          profile.communityLanguage,
          profile.userType,
        ),
      );
      if (profile.language !== held.language) {
        await dispatch(refreshLanguageDependentData(profile.language));
      }
    });
