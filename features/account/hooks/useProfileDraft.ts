import { useState } from 'react';

import { useAppSelector } from '@/core/state';

import type { ProfileChange } from '../saveProfile';

type Draft = Pick<ProfileChange, 'description' | 'language' | 'communityLanguage' | 'userType'>;

/** What the editor holds beside names and picture. What she hasn't touched follows the profile. */
export function useProfileDraft() {
  const description = useAppSelector(({ auth }) => auth.userDescription ?? '');
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const communityLanguage = useAppSelector(({ auth }) => auth.communityLanguage || language);
  const userType = useAppSelector(({ auth }) => auth.selectedFarmer ?? '');
  const [changes, setChanges] = useState<Partial<Draft>>({});
  const draft: Draft = { description, language, communityLanguage, userType, ...changes };
  const change = (part: Partial<Draft>) => setChanges((earlier) => ({ ...earlier, ...part }));
  return { draft, change };
}
