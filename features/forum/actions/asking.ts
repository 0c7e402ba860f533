import type { MediaItem } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { POST_REFUSED, withRefusalText } from '@/core/refusals';
import { isRefusedForGood, NETWORK_FAILED, request, withFailureText } from '@/core/requests';
import { dispatchToStore, getStoreState, type AppThunk } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { saveDataToAsyncStoreWhenInOffline, sendOfflineWork, type WorkSender } from '@/core/utils';
import { files } from '@/platform/files';

import { CREATE_POST, CREATE_POST_OFFLINE } from '../actionTypes';
import { dropFiles, keepFile } from '../pickedFiles';
import type { QuestionMedia, WaitingQuestion } from '../types';
import { draftAskPranelData, PictureRefused, uploadAskPranelFileDataApi } from './composer';
import { newQuestionBody } from './writing';

/** Where questions wait for the network. */
const WAITING_QUESTIONS = 'createPostData';

/** The same question has the same id, however often it is tried. */
const idOf = ({ postTitle, cropId, postMedia }: WaitingQuestion) =>
  JSON.stringify([
    postTitle.trim(),
    cropId,
    ...postMedia.filter(({ mediaType }) => mediaType === 'youtube').map(({ mediaUrl }) => mediaUrl),
  ]);

/**
 * What became of the questions that the open composer has handed over to wait. It still shows them,
 * so they may be submitted again, before or after they were sent. An error is a refusal for good.
 */
const outcomes = new Map<string, 'waiting' | 'sent' | Error>();

let openComposers = 0;

/** For a composer that begins anew; what it gives is called when the composer closes. */
export function beginComposer() {
  outcomes.clear();
  openComposers += 1;
  return () => {
    openComposers -= 1;
  };
}

/** Keeps a question for later, with files of its own, for the farmer who has asked it. */
const keepQuestion = (question: WaitingQuestion, farmer: ReturnType<typeof getSession>) =>
  withFailureText('errorcreatepost', async () => {
    const postMedia = await Promise.all(
      question.postMedia.map(({ fileData, ...item }) =>
        fileData ? keepFile(fileData, `waiting-${fileData.filePath.split('/').pop()}`) : item,
      ),
    );
    await saveDataToAsyncStoreWhenInOffline(
      WAITING_QUESTIONS,
      { ...question, postMedia },
      idOf(question),
      farmer,
    );
    outcomes.set(idOf(question), 'waiting');
  });

/** Asks a question. Without a network it is kept and sent later, and the farmer is told so. */
export const createPostApi =
  (
    title: string,
    description: string,
    cropId: string,
    media: QuestionMedia[],
    cropDocResultId: string | undefined,
    cropName: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const question: WaitingQuestion = {
      postTitle: title,
      postDescription: description,
      cropId,
      postMedia: media,
      cropDocResultId,
      cropName,
    };
    const id = idOf(question);
    // She may have signed out by the time that the network gives up.
    const farmer = getSession();
    const known = outcomes.get(id);
    const hasFile = media.some(({ fileData }) => fileData);
    if (known === 'waiting' || (!known && hasFile)) {
      // Media may have been added since. None means that a change of the network took them away.
      if (media.length) await keepQuestion(question, farmer);
      await replayOfflinePost();
    }
    const outcome = outcomes.get(id);
    if (outcome === 'waiting') throw new Error(appStrings.warningcreatepostnetworkfail);
    outcomes.delete(id);
    if (outcome instanceof Error) throw outcome;

    if (outcome !== 'sent') {
      const body = newQuestionBody(
        getState(),
        { title, description, cropId, media, cropName },
        cropDocResultId,
      );
      try {
        await withRefusalText('createPostApi', 'errorcreatepost', POST_REFUSED, () =>
          request(apiEndpoints.createPostUrl, { method: 'POST', body }),
        );
      } catch (failure) {
        const { cause } = failure as Error;
        if ((cause as Error).message !== NETWORK_FAILED) throw failure;
        await keepQuestion(question, farmer);
        throw new Error(appStrings.warningcreatepostnetworkfail, { cause });
      }
    }
    dispatch(CREATE_POST());
  };

/** Sends a question that has waited for the network. */
export const createPostOfflineApi =
  (
    title: string,
    description: string,
    cropId: string,
    media: MediaItem[],
    cropDocResultId: string | undefined,
    cropName: string,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withRefusalText('createPostOfflineApi', 'errorcreatepost', POST_REFUSED, async () => {
      const question = { title, description, cropId, media, cropName };
      await request(apiEndpoints.createPostOfflineUrl, {
        method: 'POST',
        body: newQuestionBody(getState(), question, cropDocResultId),
        outlivesSignOut: true,
      });
      dispatch(CREATE_POST_OFFLINE({ title }));
    });

/** What the service has for an item: itself, or what its file becomes there. */
async function uploadWaiting({ fileData, ...item }: QuestionMedia): Promise<MediaItem[]> {
  // A file of the phone says nothing to anybody else.
  if (!fileData) return /^(file|content|blob):/.test(item.mediaUrl) ? [] : [item];
  const filePath = await files.findFile(fileData.filePath);
  if (!filePath) return [];
  try {
    return await uploadAskPranelFileDataApi({ ...fileData, filePath }, getSession().accessToken);
  } catch (error) {
    const isRefused = error instanceof PictureRefused;
    if (!isRefused && !isRefusedForGood(error)) throw error;
    // The question itself can still be answered.
    const text = isRefused ? error.message : appStrings.erroruploadimage;
    showToaster(text, 'EXTRALONG', 'TOP', 'ERROR');
    return [];
  }
}

const questionSender: WorkSender<WaitingQuestion> = {
  async send({ postTitle, postDescription, cropId, postMedia, cropDocResultId, cropName }) {
    const media: MediaItem[] = [];
    for (const item of postMedia) media.push(...(await uploadWaiting(item)));
    await dispatchToStore(
      createPostOfflineApi(postTitle, postDescription, cropId, media, cropDocResultId, cropName),
    );
  },
  isFinal: ({ message, cause }) => message === POST_REFUSED || isRefusedForGood(cause),
  onSent(question) {
    dropFiles(question.postMedia);
    outcomes.set(idOf(question), 'sent');
  },
  /** The question goes back to the composer, as its draft. */
  onRefused(question, refusal) {
    const { postTitle, postDescription, postMedia } = question;
    const text = refusal === POST_REFUSED ? refusal : appStrings.errorcreatepost;
    const draft = getStoreState()?.community.askPranelDraftData;
    const isInComposer = outcomes.has(idOf(question));
    if (isInComposer) outcomes.set(idOf(question), new Error(text));
    // Another question has the place of the draft, or is being written and ends with that place
    // empty. This one waits until it is free.
    if ((draft && draft.title !== postTitle) || (openComposers && !isInComposer)) return false;
    dispatchToStore(draftAskPranelData(postTitle, postDescription, postMedia));
    showToaster(text, 'EXTRALONG', 'TOP', 'WARNING');
    return true;
  },
};

/**
 * Sends the questions that the signed-in farmer wrote without a network. For the start of the home
 * screen and each return of the network.
 */
export async function replayOfflinePost(): Promise<void> {
  if (getStoreState()?.auth.isConnectedToNetwork === false) return;
  await sendOfflineWork(WAITING_QUESTIONS, questionSender);
}
