import { useState } from 'react';

import { getStoreState, useAppDispatch } from '@/core/state';
import { showFailure } from '@/core/toasts';

import { updateUserProfileApi } from '../actions/profile';
import { refreshLanguageDependentData } from '../refreshLanguageDependentData';

interface ProfileChange {
  firstName: string;
  lastName: string;
  profilePic: string;
  description: string;
  language: string;
  communityLanguage: string;
  userType: string;
}

/** The profile as it is held. The service takes it whole, also for the change of one field. */
function getProfile(): ProfileChange {
  const auth = getStoreState()?.auth;
  const language = auth?.selectedLanguage || 'en';
  return {
    firstName: auth?.userFirstname ?? '',
    lastName: auth?.userLastname ?? '',
    profilePic: auth?.profilePic ?? '',
    description: auth?.userDescription ?? '',
    language,
    communityLanguage: auth?.communityLanguage || language,
    userType: auth?.selectedFarmer ?? '',
  };
}

/**
 * Saves what has changed of the farmer's profile. A new language takes effect at once. Tells whether
 * it was saved; when it was not, the farmer has been told.
 */
export function useProfileSave() {
  const dispatch = useAppDispatch();
  const [isSaving, setIsSaving] = useState(false);

  const saveProfile = async (change: Partial<ProfileChange>): Promise<boolean> => {
    const before = getProfile();
    const profile = { ...before, ...change };
    setIsSaving(true);
    try {
      await dispatch(
        updateUserProfileApi(
          profile.firstName,
          profile.lastName,
          profile.profilePic,
          profile.description,
          profile.language,
          profile.communityLanguage,
          profile.userType,
        ),
      );
      if (profile.language !== before.language) {
        dispatch(refreshLanguageDependentData(profile.language));
      }
      return true;
    } catch (error) {
      showFailure(error);
      return false;
    } finally {
      setIsSaving(false);
    }
  };

  return { isSaving, saveProfile };
}
