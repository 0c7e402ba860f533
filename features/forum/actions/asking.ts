import { dropDraft, saveDrafts, writeDraft } from '@/core/drafts';
import { apiEndpoints } from '@/core/endpoints';
import { POST_REFUSED, withRefusalText } from '@/core/refusals';
import {
  isRefusedForGood,
  NETWORK_FAILED,
  request,
  startAndForget,
  withFailureText,
} from '@/core/requests';
import { dispatchToStore, getStoreState, type AppThunk } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import {
  forgetOfflineWork,
  saveDataToAsyncStoreWhenInOffline,
  sendOfflineWork,
  type WorkSender,
} from '@/core/utils';

import { CREATE_POST, CREATE_POST_OFFLINE, QUESTION_ON_ITS_WAY } from '../actionTypes';
import type { WaitingQuestion } from '../types';
import { findWritten, showInFeed } from '../written';
import { updateReloadPostsFlagToStore } from './flags';
import { uploadMedia } from './media';
import { newQuestionBody } from './writing';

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

const findById = (id: string) => findWritten((question) => question.id === id);

/** Sends a question once at a time. Its composer is closed to changes meanwhile, and empty afterwards. */
const sendAlone =
  (id: string, send: () => Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().community.questionsOnTheirWay.includes(id)) {
      throw new Error('The question is on its way already');
    }
    dispatch(QUESTION_ON_ITS_WAY({ id, isOnItsWay: true }));
    try {
      await send();
      const written = findById(id);
      if (written) {
        dropDraft(written.name);
        // An app that is ended now must not offer it again.
        startAndForget(saveDrafts);
      }
    } finally {
      dispatch(QUESTION_ON_ITS_WAY({ id, isOnItsWay: false }));
    }
  };

const ask =
  (url: string, question: WaitingQuestion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { postTitle: title, postDescription: description, cropId, cropName } = question;
    const media = await dispatch(uploadMedia(question.postMedia));
    await request(url, {
      method: 'POST',
      body: newQuestionBody(
        getState(),
        { title, description, cropId, media, cropName },
        question.cropDocResultId,
      ),
      outlivesSignOut: true,
    });
  };

/**
 * Asks a question. Without a network it waits, in place of what has waited under its id, and the farmer
 * is told so.
 */
export const createPostApi =
  (question: WaitingQuestion): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      sendAlone(question.id, async () => {
        // She may have signed out by the time that the network gives up.
        const farmer = getSession();
        try {
          await withRefusalText('createPostApi', 'errorcreatepost', POST_REFUSED, async () => {
            const postMedia = await withPatience(dispatch(uploadMedia(question.postMedia)));
            await dispatch(ask(apiEndpoints.createPostUrl, { ...question, postMedia }));
          });
        } catch (failure) {
          const { cause } = failure as Error;
          if ((cause as Error).message !== NETWORK_FAILED) {
            forgetOfflineWork(WAITING_QUESTIONS, question.id);
            throw failure;
          }
          await withFailureText('errorcreatepost', () =>
            saveDataToAsyncStoreWhenInOffline(WAITING_QUESTIONS, question, question.id, farmer),
          );
          const written = findById(question.id);
          if (written) writeDraft(written.name, { value: { ...question, state: 'waiting' } });
          throw new Error(appStrings.warningcreatepostnetworkfail, { cause });
        }
        forgetOfflineWork(WAITING_QUESTIONS, question.id);
        dispatch(CREATE_POST());
      }),
    );

/** Sends a question that has waited for the network. */
export const createPostOfflineApi =
  (question: WaitingQuestion): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      sendAlone(question.id, () =>
        withRefusalText('createPostOfflineApi', 'errorcreatepost', POST_REFUSED, async () => {
          await dispatch(ask(apiEndpoints.createPostOfflineUrl, question));
          dispatch(CREATE_POST_OFFLINE());
        }),
      ),
    );

const questionSender: WorkSender<WaitingQuestion> = {
  async send(question) {
    const written = findById(question.id);
    if (written?.question.state === 'changed') throw new Error('The farmer is changing it');
    await dispatchToStore(createPostOfflineApi(question));
    if (!written) return;
    // It has just gone from the composer that showed it.
    dispatchToStore(updateReloadPostsFlagToStore(true));
    showToaster(appStrings.successpostedsucessfully, 'SHORT', 'TOP', 'SUCCESS');
  },
  isFinal: ({ message, cause }) => message === POST_REFUSED || isRefusedForGood(cause),
  /** The question is being written again. */
  onRefused(question, refusal) {
    const written = findById(question.id);
    if (written) writeDraft(written.name, { value: { ...written.question, state: undefined } });
    else if (!showInFeed({ ...question, state: undefined })) return false;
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
