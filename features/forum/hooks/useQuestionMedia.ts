import { useEffect, useState } from 'react';

import { useMediaPicker, useOneAtATime, type FileData, type PickKind } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { nameDraft, readDraft, writeDraft } from '@/core/drafts';
import { reportAs } from '@/core/errors';
import { NETWORK_FAILED, startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { showToaster } from '@/core/toasts';
import { keepPickedFile } from '@/core/utils';
import { useLatest } from '@/platform/useLatest';

import { holdBack } from '../actions/asking';
import { deletePostedImageApi, uploadPostedImageApi } from '../actions/media';
import type { QuestionMedia, WrittenQuestion } from '../types';
import { findWritten } from '../written';

/** The photos of the crop doctor belong to their diagnosis too, and a file isn't there yet. */
function deleteAtService({ mediaUrl, fileData }: QuestionMedia) {
  if (fileData || mediaUrl.includes('plantdoctor')) return;
  startAndForget(deletePostedImageApi(mediaUrl).catch(reportAs('deletePostedImageHandler')));
}

/** Puts what the service has in the place of a file, wherever its question is being written by now. */
function replaceFile({ mediaUrl }: QuestionMedia, media: readonly QuestionMedia[]) {
  const isThis = (item: QuestionMedia) => item.mediaUrl === mediaUrl;
  const written = findWritten(({ postMedia }) => postMedia.some(isThis));
  if (!written) return;
  const { name, question } = written;
  const postMedia = question.postMedia.flatMap((item) => (isThis(item) ? media : item));
  writeDraft(name, { value: { ...question, postMedia } });
}

/**
 * The media of the question that is being written. A picked file is uploaded at once; while there is no
 * network it stays with the question. `posted` are those of a question that is being changed: they leave
 * the service only after the change was saved. `place` names the question to a camera that outlives the app.
 */
export function useQuestionMedia(
  place: string,
  { id, postMedia: items, state }: WrittenQuestion,
  change: (update: (items: readonly QuestionMedia[]) => readonly QuestionMedia[]) => void,
  posted: readonly QuestionMedia[] | undefined,
) {
  const dispatch = useAppDispatch();
  const [uploads, setUploads] = useState(0);
  const [isPicking, pickOnce] = useOneAtATime();

  const upload = async (item: QuestionMedia) => {
    if (!item.fileData) return;
    setUploads((count) => count + 1);
    try {
      replaceFile(item, [await dispatch(uploadPostedImageApi(item.fileData))]);
    } catch (error) {
      const { message, cause } = error as Error;
      if ((cause as Error).message !== NETWORK_FAILED) {
        replaceFile(item, []);
        showToaster(message, 'EXTRALONG', 'TOP', 'ERROR');
      }
    }
    setUploads((count) => count - 1);
  };

  const isConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const uploadWaiting = useLatest(() => items.forEach((item) => void upload(item)));
  useEffect(() => {
    if (isConnected) uploadWaiting.current();
  }, [isConnected, uploadWaiting]);

  const uploadPostedImageHandler = async (picked: FileData) => {
    const fileData = await keepPickedFile(picked).catch(() => picked);
    const mediaType = picked.fileType.startsWith('video') ? 'video' : 'image';
    const item: QuestionMedia = { mediaUrl: fileData.filePath, mediaType, fileData };
    change((held) => [...held, item]);
    void upload(item);
  };
  const pick = useMediaPicker(
    useAppSelector(({ auth }) => auth.appSettings.videoDuration ?? 15),
    { place, onFound: uploadPostedImageHandler },
  );

  return {
    items,
    isUploading: uploads > 0,
    isConnected,
    /** What she has picked isn't in the question yet. */
    isPicking,
    cameraGalleryHandler: (kind: PickKind) => {
      logUserEvent('ask_pranel_media', null, kind, 'click');
      return pickOnce(() =>
        holdBack(id, async () => {
          const file = await pick(kind);
          if (file) await uploadPostedImageHandler(file);
        }),
      );
    },
    deletePostedImageHandler: (item: QuestionMedia) => {
      change((held) => held.filter(({ mediaUrl }) => mediaUrl !== item.mediaUrl));
      // What was submitted may still go as it was, or stand there without an answer.
      const isWanted =
        state ||
        readDraft(nameDraft(place))?.sent ||
        posted?.some(({ mediaUrl }) => mediaUrl === item.mediaUrl);
      if (!isWanted) deleteAtService(item);
    },
    onYouTubeLinkSaveHandler: (videoId: string) => {
      logUserEvent('ask_pranel_media', null, 'youtube', 'click');
      change(() => [{ mediaUrl: videoId, mediaType: 'youtube' }]);
    },
    /** The changed question is saved: what was taken out of it can go. */
    deleteTakenOut: () => {
      for (const item of posted ?? []) {
        const isShown = items.some(({ mediaUrl }) => mediaUrl === item.mediaUrl);
        if (!isShown) deleteAtService(item);
      }
    },
  };
}
