import { isOnItsWay, runOnce } from '@/components/inputs/useSending';
import { dropDraft, nameDraft, saveDrafts } from '@/core/drafts';
import { apiEndpoints } from '@/core/endpoints';
import { POST_REFUSED, withRefusalText } from '@/core/refusals';
import {
  isRefusedForGood,
  NETWORK_FAILED,
  request,
  requestList,
  startAndForget,
} from '@/core/requests';
import { canBeFrom, listMedia, sendNew } from '@/core/sending';
import { dispatchToStore, getStoreState, type AppThunk } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  forgetOfflineWork,
  isSame,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from '@/core/utils';

import { CREATE_POST, CREATE_POST_OFFLINE } from '../actionTypes';
import { postShape } from '../shapes';
import type { PostData, Question, WaitingQuestion } from '../types';
import { changeWritten, findById, showInFeed } from '../written';
import { updateReloadPostsFlagToStore } from './flags';
import { uploadMedia } from './media';
import { correctPost, newQuestionBody } from './writing';

/** Where questions wait for the network. */
const WAITING_QUESTIONS = 'createPostData';

/** A dead line never answers: the question waits then, and its photos go on uploading. */
const PATIENCE_MS = 120_000;

function withPatience<Result>(work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(NETWORK_FAILED)), PATIENCE_MS);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/** Questions that a photo is being taken for. */
const heldBack = new Set<string>();

/** Lets a question wait until she is back with its photo, or without one. */
export async function holdBack(id: string | undefined, work: () => Promise<void>): Promise<void> {
  if (!id) return work();
  heldBack.add(id);
  try {
    await work();
  } finally {
    heldBack.delete(id);
    startAndForget(replayOfflinePost());
  }
}

/** Sends a question once at a time. Its composer is closed to changes meanwhile, and empty afterwards. */
const sendAlone = (id: string, send: () => Promise<void>): Promise<void> =>
  runOnce(id, async () => {
    await send();
    const written = findById(id);
    if (!written) return;
    dropDraft(written.name);
    // An app that is ended now must not offer it again.
    startAndForget(saveDrafts);
  });

type Farmer = ReturnType<typeof getSession>;

/** From the moment when she submits it, whatever becomes of the network or of the app. */
const keepWaiting = (question: WaitingQuestion, farmer: Farmer) =>
  saveDataToAsyncStoreWhenInOffline(WAITING_QUESTIONS, question, question.id, farmer);

/** Sends the question, unless the service has it from an earlier try. */
const post =
  (url: string, waiting: WaitingQuestion, farmer: Farmer): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {
      postTitle: title,
      postDescription: description,
      cropId,
      cropName,
      tries = [],
    } = waiting;
    const media = await withPatience(dispatch(uploadMedia(waiting.postMedia)));
    const question: Question = { title, description, cropId, cropName, media };
    const isNew = !tries.some(({ sent }) => isSame(sent, question));
    if (isNew) {
      // By its words and by what the service has for its files it is known again there.
      const tried = { tries: [...tries, { at: Date.now(), sent: question }] };
      changeWritten(waiting.id, tried);
      await keepWaiting({ ...waiting, ...tried, postMedia: media }, farmer).catch(() => undefined);
    }
    // What came before took its time. Another farmer must not ask it.
    if (!isStillHere(farmer.userId)) throw new Error('Its farmer has signed out');
    await sendNew(question, tries, {
      read: () =>
        requestList<PostData>(apiEndpoints.getPostsUrl, {
          shape: postShape,
          query: { userId: farmer.userId, pagesize: 10, pagenum: 1 },
        }),
      isIt: (found, sent, at) =>
        found.title === sent.title &&
        found.description === sent.description &&
        found.crops[0]?.id === sent.cropId &&
        listMedia(found.media) === listMedia(sent.media) &&
        canBeFrom(found.postedAt, at),
      create: () =>
        request(url, {
          method: 'POST',
          body: newQuestionBody(getState(), question, waiting.cropDocResultId),
          outlivesSignOut: true,
        }),
      correct: ({ id }) => dispatch(correctPost(id, question)),
    });
  };

/**
 * Asks a question. Until the service has taken or refused it, it waits, in place of what has waited
 * under its id; without a network the farmer is told so.
 */
export const createPostApi =
  (question: WaitingQuestion): AppThunk<Promise<void>> =>
  (dispatch) =>
    sendAlone(question.id, async () => {
      // She may have signed out by the time that the network gives up.
      const farmer = getSession();
      changeWritten(question.id, { ...question, state: 'waiting' });
      const isKept = await saveDrafts()
        .then(() => keepWaiting(question, farmer))
        .then(
          () => true,
          () => false,
        );
      try {
        await withRefusalText('createPostApi', 'errorcreatepost', POST_REFUSED, () =>
          dispatch(post(apiEndpoints.createPostUrl, question, farmer)),
        );
      } catch (failure) {
        const { cause } = failure as Error;
        const hasLeft = !isStillHere(farmer.userId);
        if (isKept && (hasLeft || (cause as Error).message === NETWORK_FAILED)) {
          throw new Error(appStrings.warningcreatepostnetworkfail, { cause });
        }
        forgetOfflineWork(WAITING_QUESTIONS, question.id, farmer);
        changeWritten(question.id, { state: undefined });
        throw failure;
      }
      forgetOfflineWork(WAITING_QUESTIONS, question.id, farmer);
      dispatch(CREATE_POST());
    });

/** Sends a question that has waited for the network. */
export const createPostOfflineApi =
  (question: WaitingQuestion): AppThunk<Promise<void>> =>
  (dispatch) =>
    sendAlone(question.id, () =>
      withRefusalText('createPostOfflineApi', 'errorcreatepost', POST_REFUSED, async () => {
        await dispatch(post(apiEndpoints.createPostOfflineUrl, question, getSession()));
        dispatch(CREATE_POST_OFFLINE());
      }),
    );

const questionSender: WorkSender<WaitingQuestion> = {
  async send(question) {
    const written = findById(question.id);
    const isChanging =
      heldBack.has(question.id) || (written && written.question.state !== 'waiting');
    if (isChanging || isOnItsWay(nameDraft(question.id))) throw new Error('The farmer is at it');
    await dispatchToStore(createPostOfflineApi(question));
    if (!written) return;
    // It has just gone from the composer that showed it.
    dispatchToStore(updateReloadPostsFlagToStore(true));
    showToaster(appStrings.successpostedsucessfully, 'SHORT', 'TOP', 'SUCCESS');
  },
  isFinal: ({ message, cause }) => message === POST_REFUSED || isRefusedForGood(cause),
  /** The question is being written again. */
  onRefused(question, refusal) {
    const isWritten = changeWritten(question.id, { state: undefined });
    if (!isWritten && !showInFeed({ ...question, state: undefined })) return false;
    const text = refusal === POST_REFUSED ? refusal : appStrings.errorcreatepost;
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
