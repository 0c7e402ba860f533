import { shallowEqual } from 'react-redux';

import { useDraft } from '@/components';
import { useAppSelector } from '@/core/state';

import { getProfile, type ProfileChange } from '../saveProfile';

const unchanged: Partial<ProfileChange> = {};

/** The farmer's profile as an editor draws it: what she hasn't changed follows the saved one. */
export function useProfileDraft(editor: string) {
  const saved = useAppSelector(({ auth }) => getProfile(auth), shallowEqual);
  const [changes, setChanges, forget] = useDraft(editor, unchanged);

  const change = (part: Partial<ProfileChange>) =>
    setChanges((held) => {
      const next = Object.entries({ ...held, ...part }).filter(
        ([field, value]) => value !== saved[field as keyof ProfileChange],
      );
      return next.length ? Object.fromEntries(next) : unchanged;
    });

  return {
    saved,
    changes,
    profile: { ...saved, ...changes },
    change,
    reset: () => setChanges(unchanged),
    forget,
  };
}
