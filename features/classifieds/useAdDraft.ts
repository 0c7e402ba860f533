import { useState } from 'react';
import { useStore } from 'react-redux';

import type { FileData } from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { keepPickedFile } from '@/core/utils';
import { files } from '@/platform/files';
import { useLatest } from '@/platform/useLatest';

import { deleteAdImageApi, updateAdDraftToStore, uploadAdImageFileDataApi } from './actions/ads';
import { runOnce } from './running';
import { emptyDraft, isEmptyDraft } from './sellForm';
import type { AdData, AdDraft } from './types';

/**
 * What the seller has typed, chosen and photographed. It lies in the store until the ad is sent: a
 * press on back, a refusal or the end of the app loses nothing, and the form opens with it the next
 * time. Uploads that end later find it there too.
 */
export function useAdDraft(form: string, adData: AdData | null) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const select = ({ ravkoBazaar }: RootState) => ravkoBazaar.adDrafts[form] ?? emptyDraft;
  const getDraft = () => select(store.getState());
  const kept = useAppSelector(select);
  const drawn = useLatest(kept);
  const [wasKept, setWasKept] = useState(kept !== emptyDraft);
  /** Still drawn while the form goes away. */
  const [sent, setSent] = useState<AdDraft>();

  const change = (update: (held: AdDraft) => AdDraft) => {
    const draft = update(getDraft());
    dispatch(updateAdDraftToStore(form, isEmptyDraft(draft) ? undefined : draft));
  };

  /** The ad has been sent. */
  const forget = (isLeaving: boolean) => {
    // Another form of the same ad may have forgotten the draft just now.
    if (isLeaving) setSent(drawn.current);
    dispatch(updateAdDraftToStore(form));
  };

  const shownMedia = (held: AdDraft) => held.media ?? adData?.media ?? [];

  const isPosted = (mediaUrl: string) =>
    !!adData?.media.some((media) => media.mediaUrl === mediaUrl);
  const isWaiting = ({ filePath }: FileData) =>
    !!getDraft().waitingFiles?.some((file) => file.filePath === filePath);

  const removeWaiting = ({ filePath }: FileData) => {
    change((held) => ({
      ...held,
      waitingFiles: held.waitingFiles?.filter((file) => file.filePath !== filePath),
    }));
    startAndForget(files.deleteFile(filePath));
  };

  /** Uploads a waiting file. One that fails goes on waiting. */
  const upload = (file: FileData) =>
    runOnce(file.filePath, async () => {
      const { accessToken } = getSession();
      const filePath = (await files.findFile(file.filePath)) ?? file.filePath;
      const [stored] = await uploadAdImageFileDataApi({ ...file, filePath }, accessToken);
      if (!stored) throw new Error(appStrings.erroradimageupload);
      if (!isWaiting(file)) {
        // It was taken off again meanwhile.
        startAndForget(deleteAdImageApi(stored.mediaUrl, accessToken));
        return;
      }
      change((held) => ({ ...held, media: [...shownMedia(held), stored] }));
      removeWaiting(file);
    });
  const tryUpload = (file: FileData) =>
    void upload(file).catch((error: Error) =>
      showToaster(error.message, 'EXTRALONG', 'TOP', 'ERROR'),
    );

  const addFile = async (picked: FileData) => {
    const file = await keepPickedFile(picked).catch(() => picked);
    change((held) => ({ ...held, waitingFiles: [...(held.waitingFiles ?? []), file] }));
    tryUpload(file);
  };

  /** Uploads all that still waits, and resolves to the draft as it is then. */
  const finishUploads = async (): Promise<AdDraft> => {
    // One that is picked meanwhile goes along.
    for (let file; (file = getDraft().waitingFiles?.[0]);) await upload(file);
    return getDraft();
  };

  const removeMedia = async (mediaUrl: string) => {
    // What the posted ad shows is deleted only when the update is through.
    if (!isPosted(mediaUrl)) await deleteAdImageApi(mediaUrl, getSession().accessToken);
    change((held) => ({
      ...held,
      media: shownMedia(held).filter((media) => media.mediaUrl !== mediaUrl),
    }));
  };

  const startAfresh = () => {
    const { media = [], waitingFiles = [] } = getDraft();
    for (const { mediaUrl } of media) {
      if (!isPosted(mediaUrl)) {
        startAndForget(deleteAdImageApi(mediaUrl, getSession().accessToken));
      }
    }
    waitingFiles.forEach(removeWaiting);
    change(() => emptyDraft);
    setWasKept(false);
  };

  return {
    draft: sent ?? kept,
    isRestored: wasKept && kept !== emptyDraft,
    change,
    forget,
    startAfresh,
    addFile,
    tryUpload,
    removeWaiting,
    finishUploads,
    removeMedia,
  };
}
