import { shallowEqual } from 'react-redux';

import {
  openGalleryToSelectImageHandler,
  runOnce,
  useDraft,
  useIsRunning,
  useOneAtATime,
} from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { uuid } from '@/core/utils';

import { uploadUserProfilePicApi } from '../actions/profile';
import { getProfile, type ProfileChange } from '../saveProfile';

interface ProfileDraft extends ProfileChange {
  /** Names the upload of the picture that she has picked last. */
  upload?: string;
}

/** The farmer's profile as an editor draws it: what she hasn't changed follows the saved one. */
export function useProfileDraft(editor: string) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ auth }) => getProfile(auth), shallowEqual);
  const [{ upload = '', ...profile }, setDraft, forget] = useDraft<ProfileDraft>(editor, saved);
  const change = (part: Partial<ProfileDraft>) => setDraft((held) => ({ ...held, ...part }));
  const changes = Object.entries(profile).filter(
    ([field, value]) => value !== saved[field as keyof ProfileChange],
  );

  const compress = useAppSelector(({ auth }) => auth.appSettings.imageCompressFlag ?? true);
  const quality = useAppSelector(({ auth }) => auth.appSettings.imageQuality ?? 50);
  const [, pickOnce] = useOneAtATime();

  /**
   * Lets her pick a picture and uploads it; it counts once the profile is saved. The upload goes on when
   * a push closes the editor. Its picture comes into the draft that still waits for it: not after Back.
   */
  const uploadUserProfilePicHandler = () =>
    pickOnce(async () => {
      const picked = await openGalleryToSelectImageHandler(compress, quality);
      if (!picked) return;
      const own = uuid();
      change({ upload: own });
      const end = (part: Partial<ProfileDraft>) =>
        setDraft((held) => (held.upload === own ? { ...held, ...part, upload: undefined } : held));
      await runOnce(own, () => dispatch(uploadUserProfilePicApi(picked))).then(
        (profilePic) => end({ profilePic }),
        (error) => {
          end({});
          throw error;
        },
      );
    });

  return {
    saved,
    changes: Object.fromEntries(changes) as Partial<ProfileChange>,
    profile,
    change,
    reset: () => setDraft(saved),
    forget,
    isUploading: useIsRunning(upload),
    uploadUserProfilePicHandler,
  };
}
