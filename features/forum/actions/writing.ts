import type { MediaItem } from '@/components/media/types';
import { apiEndpoints } from '@/core/endpoints';
import { NETWORK_FAILED, request, withFailureText, type UploadFile } from '@/core/requests';
import type { AppThunk, RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { saveDataToAsyncStoreWhenInOffline } from '@/core/utils';
import { storage } from '@/platform/storage';

import {
  CREATE_POST,
  CREATE_POST_OFFLINE,
  DELETE_POST,
  REPORT_PERSON_POST,
  REPORT_RP_POST,
  REPORT_SIMILAR_POST,
  UPDATE_MY_POSTS_VOTE,
  UPDATE_PERSON_POSTS_VOTE,
  UPDATE_POST,
  UPDATE_POST_LEVEL_SOLVED,
  UPDATE_RAVKO_PRANEL_REPLY_VOTE,
  UPDATE_RAVKO_PRANEL_VOTE,
  UPDATE_SIMILAR_POSTS_VOTE,
  UPDATE_VIEWED_USER,
} from '../actionTypes';
import type { WaitingQuestion } from '../types';
import { POST_REFUSED, withRefusalText } from './failures';

interface Question {
  title: string;
  description: string;
  cropId: string;
  media: MediaItem[];
  cropName: string;
}

/** What creating and changing a question say alike. */
function questionBody({ auth }: RootState, question: Question) {
  const { userId, selectedLanguage, pinCode, locData, detailedLocationData: place } = auth;
  const { title, description, cropId, media, cropName } = question;
  return {
    userId,
    postType: 'Question',
    title,
    description,
    tags: [
      cropName,
      place?.district ?? '',
      place?.state ?? '',
      place?.country ?? '',
      String(place?.postcode ?? ''),
      selectedLanguage,
    ],
    medias: media,
    locale: {
      pinCode: pinCode ?? '',
      language: selectedLanguage,
      location: locData ?? { type: 'Point', coordinates: [0, 0] },
    },
    postContext: { cropId, diseaseCause: cropId },
    isDeleted: false,
    isSolved: false,
  };
}

const newQuestionBody = (state: RootState, question: Question, cropDocResultId?: string) => ({
  ...questionBody(state, question),
  upVotes: [],
  viewedUsers: [],
  replyCount: 0,
  cropDoctorId: cropDocResultId || undefined,
});

/** Where questions wait for the network, and where the composer keeps a file picked without one. */
export const WAITING_QUESTIONS = 'createPostData';
export const PICKED_FILE = 'askPranelFileData';

/** Keeps a question for later, together with the file that was picked for it. */
async function keepQuestion(question: WaitingQuestion) {
  const file = await storage.getJson<UploadFile>(PICKED_FILE).catch(() => null);
  const isItsOwn = question.postMedia.some(({ mediaUrl }) => mediaUrl === file?.filePath);
  if (file && isItsOwn) {
    saveDataToAsyncStoreWhenInOffline(WAITING_QUESTIONS, { ...question, fileData: file });
    await storage.removeItem(PICKED_FILE);
  } else {
    saveDataToAsyncStoreWhenInOffline(WAITING_QUESTIONS, question);
  }
}

/** Asks a question. Without a network it is kept and sent later, and the farmer is told so. */
export const createPostApi =
  (
    title: string,
    description: string,
    cropId: string,
    media: MediaItem[],
    cropDocResultId: string | undefined,
    cropName: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const question = { title, description, cropId, media, cropName };
    const body = newQuestionBody(getState(), question, cropDocResultId);
    try {
      await withRefusalText('createPostApi', 'errorcreatepost', POST_REFUSED, () =>
        request(apiEndpoints.createPostUrl, { method: 'POST', body }),
      );
    } catch (failure) {
      const { cause } = failure as Error;
      if ((cause as Error).message !== NETWORK_FAILED) throw failure;
      await keepQuestion({
        postTitle: title,
        postDescription: description,
        cropId,
        postMedia: media,
        cropDocResultId,
        cropName,
      });
      throw new Error(appStrings.warningcreatepostnetworkfail, { cause });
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
      });
      dispatch(CREATE_POST_OFFLINE());
    });

export const updatePostApi =
  (
    postId: string,
    title: string,
    description: string,
    cropId: string,
    media: MediaItem[],
    cropName: string,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withRefusalText('updatePostApi', 'errorupdatepost', POST_REFUSED, async () => {
      const question = { title, description, cropId, media, cropName };
      await request(apiEndpoints.updatePostUrl, {
        method: 'PUT',
        body: { id: postId, ...questionBody(getState(), question) },
      });
      dispatch(UPDATE_POST());
    });

export const deletePostApi =
  (postId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errordeletepost', async () => {
      await request(apiEndpoints.deletePostUrl, { method: 'PUT', body: { postId } });
      dispatch(DELETE_POST());
    });

const voteTypes = {
  RAVKO_PRANEL: UPDATE_RAVKO_PRANEL_VOTE,
  RAVKO_PRANEL_REPLY: UPDATE_RAVKO_PRANEL_REPLY_VOTE,
  PERSON_POSTS: UPDATE_PERSON_POSTS_VOTE,
  SIMILAR_POSTS: UPDATE_SIMILAR_POSTS_VOTE,
  MY_POSTS: UPDATE_MY_POSTS_VOTE,
};

export type VoteContext = keyof typeof voteTypes;

/** Claps, or takes the clap back. */
export const updatePostVoteApi =
  (postId: string, isLike: boolean, context: VoteContext): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatepostvote', async () => {
      const { upVotes } = await request<{ upVotes: string[] }>(apiEndpoints.updatePostVotesUrl, {
        method: 'PUT',
        body: { postId, upvotes: getState().auth.userId, isLike },
      });
      dispatch(voteTypes[context]({ postId, upVotes }));
    });

/** Tells the service that the farmer has opened the post. */
export const updateViewedUsersApi =
  (postId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdateviewedusers', async () => {
      const { viewedUsers } = await request<{ viewedUsers: string[] }>(
        apiEndpoints.updatePostViewedUsersUrl,
        { method: 'PUT', body: { postId, viewedUsers: getState().auth.userId } },
      );
      // Until the post itself has come, the last one opened is still held.
      if (getState().community.post.id === postId) dispatch(UPDATE_VIEWED_USER({ viewedUsers }));
    });

export const updatePostLevelSolvedApi =
  (postId: string, commentId: string, isSolve: boolean): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errorupdatepostlevelsolvedstatus', async () => {
      await request(apiEndpoints.updatePostLevelSolvedUrl, {
        method: 'PUT',
        body: { postId, commentId, isSolve },
      });
      dispatch(UPDATE_POST_LEVEL_SOLVED());
    });

const reportTypes = {
  RavkoPranel: REPORT_RP_POST,
  PersonPosts: REPORT_PERSON_POST,
  SimilarPosts: REPORT_SIMILAR_POST,
};

/** A list that shows other people's posts. */
export type ReportableList = keyof typeof reportTypes;

/** Reports somebody else's post, which then leaves the list that it was reported from. */
export const reportRPPostByIdApi =
  (
    postId: string,
    postUserId: string,
    reportReason: string,
    list: ReportableList,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorfailedtocreatepostreport', async () => {
      await request(apiEndpoints.reportRPPostByIdUrl, {
        method: 'POST',
        body: {
          postId,
          reportUserId: getState().auth.userId,
          postUserId,
          reportReason,
          reportContext: 'ravkoPranel',
        },
      });
      dispatch(reportTypes[list]({ reportedPostId: postId }));
    });
