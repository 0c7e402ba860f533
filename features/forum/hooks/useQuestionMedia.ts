import { useEffect, useRef, useState } from 'react';

import { useMediaPicker, type FileData, type MediaItem, type PickKind } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget, withFailureText } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { showFailure, showToaster } from '@/core/toasts';
import { files } from '@/platform/files';
import { useLatest } from '@/platform/useLatest';

import { deletePostedImageApi, uploadPostedImageApi } from '../actions/composer';
import { dropFiles, keepFile } from '../pickedFiles';
import type { QuestionMedia } from '../types';

/** The photos of the crop doctor belong to their diagnosis too. */
const isKeptByService = ({ mediaUrl, fileData }: QuestionMedia) =>
  !!fileData || /plantdoctor|file:/.test(mediaUrl);

/**
 * The media of the question that is being written. A picked file is uploaded at once; without a
 * network one of them waits with the question. `posted` are those of a question that is being
 * changed: they leave the service only after the change was saved.
 */
export function useQuestionMedia(initial: readonly QuestionMedia[], posted?: readonly MediaItem[]) {
  const dispatch = useAppDispatch();
  const [items, setItems] = useState<readonly QuestionMedia[]>(() => {
    // An upload may have ended after its composer was left.
    const last = posted ? null : getStoreState()?.community.postedImageUrl;
    const isNew = last && !initial.some(({ mediaUrl }) => mediaUrl === last.mediaUrl);
    return isNew ? [...initial, last] : initial;
  });
  const [uploads, setUploads] = useState(0);

  // With a network several media can be attached, without one a single file: a change begins anew.
  const isConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const [wasConnected, setWasConnected] = useState(isConnected);
  if (wasConnected !== isConnected) {
    setWasConnected(isConnected);
    setItems(posted ? items.filter(({ fileData }) => !fileData) : []);
  }

  // The files of a draft may be gone.
  useEffect(() => {
    const waiting = initial.filter(({ fileData }) => fileData);
    if (!waiting.length) return;
    void Promise.all(waiting.map(({ mediaUrl }) => files.findFile(mediaUrl))).then((found) => {
      const isGone = (item: QuestionMedia) => found[waiting.indexOf(item)] === undefined;
      setItems((now) => now.filter((item) => !waiting.includes(item) || !isGone(item)));
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only what the composer opened with
  }, []);

  const uploadPostedImageHandler = async (file: FileData) => {
    if (!getStoreState()?.auth.isConnectedToNetwork) {
      setItems([await withFailureText('erroruploadimage', () => keepFile(file))]);
      return;
    }
    setUploads((count) => count + 1);
    try {
      const uploaded = await dispatch(uploadPostedImageApi(file));
      setItems((now) => [...now, uploaded]);
    } catch (error) {
      showToaster((error as Error).message, 'EXTRALONG', 'TOP', 'ERROR');
    }
    setUploads((count) => count - 1);
  };

  const pick = useMediaPicker(
    useAppSelector(({ auth }) => auth.appSettings.videoDuration ?? 15),
    posted ? undefined : { place: 'question', onFound: uploadPostedImageHandler },
  );

  /** The network is back: what was picked without it goes the usual way. */
  const uploadWaiting = useLatest(async (waiting: readonly QuestionMedia[]) => {
    for (const { fileData } of waiting) {
      const filePath = fileData && (await files.findFile(fileData.filePath));
      if (filePath) await uploadPostedImageHandler({ ...fileData, filePath });
    }
    dropFiles(waiting);
  });
  const held = useRef({ items, isConnected });
  useEffect(() => {
    const last = held.current;
    held.current = { items, isConnected };
    const gone = last.items.filter((item) => !items.includes(item));
    if (isConnected && !last.isConnected) startAndForget(uploadWaiting.current(gone));
    else dropFiles(gone);
  }, [items, isConnected, uploadWaiting]);

  const cameraGalleryHandler = async (kind: PickKind) => {
    logUserEvent('ask_pranel_media', null, kind, 'click');
    try {
      const file = await pick(kind);
      if (file) await uploadPostedImageHandler(file);
    } catch (error) {
      recordErrorHandler(error, 'cameraGalleryHandler');
      showFailure(error);
    }
  };

  const deletePostedImageHandler = async (item: QuestionMedia) => {
    try {
      if (!posted?.includes(item) && !isKeptByService(item)) {
        await dispatch(deletePostedImageApi(item.mediaUrl));
      }
      setItems((now) => now.filter(({ mediaUrl }) => mediaUrl !== item.mediaUrl));
    } catch (error) {
      recordErrorHandler(error, 'deletePostedImageHandler');
      showFailure(error);
    }
  };

  return {
    items,
    isUploading: uploads > 0,
    isConnected,
    cameraGalleryHandler,
    deletePostedImageHandler,
    onYouTubeLinkSaveHandler: (videoId: string) => {
      logUserEvent('ask_pranel_media', null, 'youtube', 'click');
      setItems([{ mediaUrl: videoId, mediaType: 'youtube' }]);
    },
    clear: () => setItems([]),
    /** The changed question is saved: what was taken out of it can go. */
    deleteTakenOut: () => {
      for (const item of posted ?? []) {
        const isShown = items.some(({ mediaUrl }) => mediaUrl === item.mediaUrl);
        if (!isShown && !isKeptByService(item)) {
          startAndForget(dispatch(deletePostedImageApi(item.mediaUrl)));
        }
      }
    },
  };
}
