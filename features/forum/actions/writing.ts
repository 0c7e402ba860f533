/*
 * Sends a farmer's corrections, deletions, claps, views, solved marks and reports to the service,
 * and builds the body for a new question. The store is changed only after the request has
 * resolved, so a failure leaves it as it was. Where fields of a post change, the confirmed patch
 * goes to noteSaved before it is dispatched, so that a list read earlier can still be brought up
 * to it. Replacing a question takes two thunks: one uploads its media, the next sends the text
 * with what the uploads gave.
 */
import { apiEndpoints } from '@/core/endpoints';
import { POST_REFUSED, withRefusalText } from '@/core/refusals';
import { noteSaved, request, requestDeletion, requestList, withFailureText } from '@/core/requests';
import type { AppThunk, RootState } from '@/core/state';

import {
  DELETE_POST,
  REPORT_PERSON_POST,
  REPORT_RP_POST,
  REPORT_SIMILAR_POST,
  UPDATE_POST,
  UPDATE_POST_LEVEL_SOLVED,
  UPDATE_VIEWED_USER,
  voteTypes,
} from '../actionTypes';
import { postShape } from '../shapes';
import type { PostData, Question, QuestionMedia } from '../types';
import { uploadMedia } from './media';

/** What creating and changing a question say alike. */
function questionBody({ auth }: RootState, question: Question) {
  // The place may be missing, yet tags keeps its six positions because each absent part becomes an
  // empty string. Without a place, a crop named Rice and the language en give Rice, four empty
  // strings and en.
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

/**
 * Adds the empty claps, views and reply count that only a new question starts with; a correction
 * leaves them out of its body. An empty cropDocResultId becomes undefined, like a missing one.
 */
export const newQuestionBody = (
  state: RootState,
  question: Question,
  cropDocResultId?: string,
) => ({
  ...questionBody(state, question),
  upVotes: [],
  viewedUsers: [],
  replyCount: 0,
  cropDoctorId: cropDocResultId || undefined,
});

/** Puts these words in the place of those of a question that is there. */
export const correctPost =
  (id: string, question: Question): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const body = questionBody(getState(), question);
    await request(apiEndpoints.updatePostUrl, { method: 'PUT', body: { id, ...body } });
    // The service is sent the list as medias, while the post in the store calls it media, hence
    // the renaming.
    const { title, description, tags, medias: media } = body;
    // Without the catalogue she can't have chosen another crop.
    const crop = getState().cropAdvisory.sortedCrops.find((one) => one.id === question.cropId);
    // If no crop was found, the spread adds nothing and the patch has no crops key at all, rather
    // than an empty list or undefined.
    const post = { id, title, description, tags, media, ...(crop && { crops: [crop] }) };
    noteSaved<PostData>(postShape, post);
    dispatch(UPDATE_POST({ post }));
  };

export const updatePostApi =
  (
    postId: string,
    title: string,
    description: string,
    cropId: string,
    media: readonly QuestionMedia[],
    cropName: string,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    withRefusalText('updatePostApi', 'errorupdatepost', POST_REFUSED, async () => {
      // Must finish before the body is built, because the request needs the media as the service
      // knows them. A refused file is left out after a toast, so two good pictures and one refused
      // still save the question with two. Any other upload error ends the thunk here, before the
      // question is sent.
      const uploaded = await dispatch(uploadMedia(media));
      await dispatch(
        correctPost(postId, { title, description, cropId, media: uploaded, cropName }),
      );
    });

export const deletePostApi =
  (postId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('errordeletepost', async () => {
      await requestDeletion(apiEndpoints.deletePostUrl, { method: 'PUT', body: { postId } });
      // Deletion is kept as a flag on the post, the same form that readPost gives to a post that
      // is gone.
      const post = { id: postId, isDeleted: true };
      noteSaved<PostData>(postShape, post);
      dispatch(DELETE_POST({ post }));
    });

export type VoteContext = keyof typeof voteTypes;

/** Claps, or takes the clap back. */
export const updatePostVoteApi =
  (postId: string, isLike: boolean, context: VoteContext): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdatepostvote', async () => {
      // The request carries one id, the farmer's own, but the answer is read as the list of ids
      // under upVotes, and that list replaces the one held.
      const upVotes = await requestList<string>(apiEndpoints.updatePostVotesUrl, {
        method: 'PUT',
        body: { postId, upvotes: getState().auth.userId, isLike },
        listField: 'upVotes',
        shape: '',
      });
      noteSaved<PostData>(postShape, { id: postId, upvotes: upVotes });
      // The context picks the action, so the claps reach the list or screen in which the farmer
      // tapped.
      dispatch(voteTypes[context]({ postId, upVotes }));
    });

/** Tells the service that the farmer has opened the post. */
export const updateViewedUsersApi =
  (postId: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorupdateviewedusers', async () => {
      const viewedUsers = await requestList<string>(apiEndpoints.updatePostViewedUsersUrl, {
        method: 'PUT',
        body: { postId, viewedUsers: getState().auth.userId },
        listField: 'viewedUsers',
        shape: '',
      });
      noteSaved<PostData>(postShape, { id: postId, viewedUsers });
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
      // commentId goes to the service only; the patch holds just the flag, and isSolve false opens
      // the question again.
      const post = { id: postId, isSolved: isSolve };
      noteSaved<PostData>(postShape, post);
      dispatch(UPDATE_POST_LEVEL_SOLVED({ post }));
    });

/**
 * The keys also make up ReportableList, so a further list needs its action here before a post can
 * be reported from it.
 */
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
