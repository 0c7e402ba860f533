import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useDraft, useIsRunning, useRead, type CatalogueCrop } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { uuid } from '@/core/utils';
import { fetchSortedCropsByIdApi } from '@/features/advisory';
import { useLatest } from '@/platform/useLatest';

import type { PostData, WrittenQuestion } from '../types';
import { draftKey, startQuestion, type ComposerParams } from '../written';
import { useQuestionMedia } from './useQuestionMedia';

/** The question that is being written or changed: its words, media and crop. */
export function useWrittenQuestion(params: ComposerParams) {
  const { postEditFlag = false, postData, youtubeLinkId } = params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // It may have been read again since, above this composer.
  const edited = useAppSelector(({ community: { post } }) => {
    if (!postEditFlag) return undefined;
    return post.id === postData?.id ? (post as PostData) : postData;
  });

  const openedKey = draftKey(params);
  const [key, setKey] = useState(openedKey);
  const [question, change, forget] = useDraft(
    key,
    startQuestion({ ...params, postData: edited ?? postData }),
    { staysAtBack: !edited },
  );
  const isSaving = useIsRunning(key);
  // Also when it was sent by a composer that a push has closed, or by the return of the network.
  const isBeingAsked = useIsRunning(question.id ?? '');
  const isOnItsWay = isSaving || isBeingAsked;

  const edit = (update: (held: WrittenQuestion) => Partial<WrittenQuestion>) => {
    // What is being sent stays as it was submitted.
    if (isOnItsWay) return;
    change((held) => {
      const next = { ...held, id: held.id ?? uuid(), ...update(held) };
      if (!held.state) return next;
      // Nothing is left of the words that she has submitted: what follows may be another question.
      const isAnew = held.state === 'begunAnew' || !next.postTitle.trim();
      return { ...next, state: isAnew ? 'begunAnew' : 'changed' };
    });
  };
  const media = useQuestionMedia(
    key,
    question,
    (update) => edit(({ postMedia }) => ({ postMedia: update(postMedia) })),
    edited?.media,
  );

  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const crops = useRead<CatalogueCrop[]>(
    language,
    (signal) => dispatch(fetchSortedCropsByIdApi(signal)),
    {
      select: ({ cropAdvisory }) => cropAdvisory.sortedCrops,
      held: 'show',
      // Who writes without a network knows it, and the crops of the last time serve.
      quiet: !media.isConnected,
    },
  );
  const { cropId, cropName } = question;
  const crop: CatalogueCrop | undefined = cropId
    ? (crops.data?.find(({ id }) => id === cropId) ?? { id: cropId, cropName })
    : undefined;

  // A video that another app has shared belongs to the open question. It would take the place of
  // photos, so beside them it begins a question of its own.
  const attachSharedVideo = useLatest((videoId: string) => {
    if (key !== openedKey && media.items.some(({ mediaType }) => mediaType !== 'youtube')) {
      setKey(openedKey);
      return;
    }
    media.onYouTubeLinkSaveHandler(videoId);
    navigation.setParams({ youtubeLinkId: undefined } as never);
  });
  useEffect(() => {
    if (!youtubeLinkId) return;
    const timer = setTimeout(() => attachSharedVideo.current(youtubeLinkId), 750);
    return () => clearTimeout(timer);
  }, [youtubeLinkId, key, attachSharedVideo]);

  return {
    key,
    edited,
    question,
    /** As she writes; `change` is for what isn't her writing. */
    edit,
    change,
    forget,
    isOnItsWay,
    media,
    crops,
    crop,
    setCrop: (chosen?: CatalogueCrop) =>
      edit(() => ({ cropId: chosen?.id ?? '', cropName: chosen?.cropName ?? '' })),
  };
}

export type WritingOfQuestion = ReturnType<typeof useWrittenQuestion>;
