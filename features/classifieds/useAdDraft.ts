import { useState } from 'react';

import { runOnce, useDraft, type FileData } from '@/components';
import { nameDraft, readDraft } from '@/core/drafts';
import { startAndForget, wasWithdrawn } from '@/core/requests';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { isSame, keepPickedFile } from '@/core/utils';
import { files } from '@/platform/files';

import { deleteAdImageApi, uploadAdImageFileDataApi } from './actions/ads';
import { startDraft } from './sellForm';
import type { AdData, AdDraft } from './types';

/**
 * What the seller has typed, chosen and photographed. It stays until the ad is sent, also when she
 * goes back: the form opens with it the next time. Uploads that end later find it there too.
 */
export function useAdDraft(form: string, adData: AdData | null) {
  const start = startDraft(adData);
  const [draft, change, forget, getDraft] = useDraft(form, start, { staysAtBack: true });
  const [wasKept, setWasKept] = useState(() => !isSame(draft, start));

  /** An ad shows it, perhaps one that was sent without an answer. */
  const isPosted = (mediaUrl: string) =>
    !!readDraft(nameDraft(form))?.sent ||
    !!adData?.media.some((media) => media.mediaUrl === mediaUrl);
  const isWaiting = ({ filePath }: FileData) =>
    getDraft().waitingFiles.some((file) => file.filePath === filePath);

  const removeWaiting = (file: FileData) => {
    change((held) => ({
      ...held,
      waitingFiles: held.waitingFiles.filter(({ filePath }) => filePath !== file.filePath),
    }));
    // An upload can end when she has been signed out: then the draft goes on as it was.
    if (!isWaiting(file)) startAndForget(files.deleteFile(file.filePath));
  };

  /** Uploads a waiting file. One that fails goes on waiting. */
  const upload = (file: FileData) =>
    runOnce(file.filePath, async () => {
      const { accessToken } = getSession();
      const filePath = (await files.findFile(file.filePath)) ?? file.filePath;
      const [stored] = await uploadAdImageFileDataApi({ ...file, filePath }, accessToken);
      if (!stored?.mediaUrl) throw new Error(appStrings.erroradimageupload);
      if (!isWaiting(file)) {
        // It was taken off again meanwhile.
        startAndForget(deleteAdImageApi(stored.mediaUrl, accessToken));
        return;
      }
      change((held) => ({ ...held, media: [...held.media, stored] }));
      removeWaiting(file);
    });
  const tryUpload = (file: FileData) =>
    void upload(file).catch((error: Error) => {
      if (!wasWithdrawn(error)) showToaster(error.message, 'EXTRALONG', 'TOP', 'ERROR');
    });

  const addFile = async (picked: FileData) => {
    const file = await keepPickedFile(picked).catch(() => picked);
    change((held) => ({ ...held, waitingFiles: [...held.waitingFiles, file] }));
    tryUpload(file);
  };

  /** Uploads all that still waits, and resolves to the draft as it is then. */
  const finishUploads = async (): Promise<AdDraft> => {
    // One that is picked meanwhile goes along.
    for (let file; (file = getDraft().waitingFiles[0]);) await upload(file);
    return getDraft();
  };

  /** What an ad shows stays until the ad is changed. */
  const deleteStored = (mediaUrl: string) => {
    if (!isPosted(mediaUrl)) {
      startAndForget(deleteAdImageApi(mediaUrl, getSession().accessToken));
    }
  };

  /** It leaves the form at once: an ad that is posted a moment later must not name it. */
  const removeMedia = (mediaUrl: string) => {
    deleteStored(mediaUrl);
    change((held) => ({
      ...held,
      media: held.media.filter((media) => media.mediaUrl !== mediaUrl),
    }));
  };

  const startAfresh = () => {
    const { media, waitingFiles } = getDraft();
    for (const { mediaUrl } of media) deleteStored(mediaUrl);
    waitingFiles.forEach(removeWaiting);
    change(start);
    setWasKept(false);
  };

  return {
    draft,
    isRestored: wasKept && !isSame(draft, start),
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
