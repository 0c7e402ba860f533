import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { FileData } from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, type RootState } from '@/core/state';
import { getSession } from '@/core/state/session';
import { showToaster } from '@/core/toasts';

import { deleteAdImageApi, updateAdDraftToStore, uploadAdImageFileDataApi } from './actions/ads';
import { emptyDraft, isEmptyDraft } from './sellForm';
import type { AdData, AdDraft, AdMedia } from './types';

const savingDelay = 400;

/**
 * What the seller has typed, chosen and photographed. It is kept until the ad is sent: a press on
 * back, a refusal or the end of the app loses nothing, and the form opens with it the next time.
 */
export function useAdDraft(form: string, adData: AdData | null) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [draft, setDraft] = useState<AdDraft>(
    () => store.getState().ravkoBazaar.adDrafts[form] ?? emptyDraft,
  );
  const [isRestored, setIsRestored] = useState(() => !isEmptyDraft(draft));
  /** The draft as of the last change, for uploads that end between two drawings. */
  const latest = useRef(draft);
  const isUnsaved = useRef(false);

  const save = useCallback(() => {
    if (!isUnsaved.current) return;
    isUnsaved.current = false;
    const own = latest.current;
    dispatch(updateAdDraftToStore(form, isEmptyDraft(own) ? undefined : own));
  }, [dispatch, form]);

  useEffect(() => {
    const timer = setTimeout(save, savingDelay);
    return () => clearTimeout(timer);
  }, [draft, save]);
  useEffect(() => save, [save]);

  const change = useCallback((update: (held: AdDraft) => AdDraft) => {
    latest.current = update(latest.current);
    isUnsaved.current = true;
    setDraft(latest.current);
  }, []);

  /** The ad has been sent. */
  const forget = useCallback(() => {
    isUnsaved.current = false;
    dispatch(updateAdDraftToStore(form));
  }, [dispatch, form]);

  const shownMedia = (held: AdDraft) => held.media ?? adData?.media ?? [];

  // Uploads
  const [uploading, setUploading] = useState<readonly string[]>([]);
  const running = useRef(new Map<string, Promise<void>>());
  const isWaiting = ({ filePath }: FileData) =>
    !!latest.current.waitingFiles?.some((file) => file.filePath === filePath);

  const removeWaiting = ({ filePath }: FileData) =>
    change((held) => ({
      ...held,
      waitingFiles: held.waitingFiles?.filter((file) => file.filePath !== filePath),
    }));

  const send = async (file: FileData) => {
    const { accessToken } = getSession();
    const [stored] = await uploadAdImageFileDataApi(file, accessToken);
    if (!stored) return;
    if (!isWaiting(file)) {
      // It was taken off again meanwhile.
      startAndForget(deleteAdImageApi(stored.mediaUrl, accessToken));
      return;
    }
    change((held) => ({ ...held, media: [...shownMedia(held), stored] }));
    removeWaiting(file);
    // The form may have been left while this was on its way.
    save();
  };

  /** Uploads a waiting file, once at a time. One that fails goes on waiting. */
  const upload = (file: FileData): Promise<void> => {
    const known = running.current.get(file.filePath);
    if (known) return known;
    const work = send(file).finally(() => {
      running.current.delete(file.filePath);
      setUploading([...running.current.keys()]);
    });
    running.current.set(file.filePath, work);
    setUploading([...running.current.keys()]);
    return work;
  };
  const tryUpload = (file: FileData) =>
    void upload(file).catch((error: Error) =>
      showToaster(error.message, 'EXTRALONG', 'TOP', 'ERROR'),
    );

  const addFile = (file: FileData) => {
    change((held) => ({ ...held, waitingFiles: [...(held.waitingFiles ?? []), file] }));
    tryUpload(file);
  };

  /** Uploads all that still waits, and resolves to the media of the ad as it is now. */
  const finishUploads = async (): Promise<readonly AdMedia[]> => {
    for (const file of latest.current.waitingFiles ?? []) await upload(file);
    return shownMedia(latest.current);
  };

  const removeMedia = async (mediaUrl: string) => {
    // What an ad shows that is already posted is deleted only when the update is through.
    if (!adData) await deleteAdImageApi(mediaUrl, getSession().accessToken);
    change((held) => ({
      ...held,
      media: shownMedia(held).filter((media) => media.mediaUrl !== mediaUrl),
    }));
  };

  const startAfresh = () => {
    if (!adData) {
      for (const { mediaUrl } of latest.current.media ?? []) {
        startAndForget(deleteAdImageApi(mediaUrl, getSession().accessToken));
      }
    }
    change(() => emptyDraft);
    setIsRestored(false);
  };

  return {
    draft,
    isRestored,
    change,
    forget,
    startAfresh,
    uploading,
    addFile,
    tryUpload,
    removeWaiting,
    finishUploads,
    removeMedia,
  };
}
