/*
 * Sends the signed-in user's clap, view or bookmark for one ad to the service and shares out the
 * list of users that comes back. Each thunk waits for its PUT, hands the list to noteSaved under
 * the ad's id, and then dispatches the action that commentContext picks from a table. Both steps
 * come after the await, so a failed request changes neither, and its error passes through
 * withFailureText with the thunk's own key.
 */
import { apiEndpoints } from '@/core/endpoints';
import { noteSaved, requestList, withFailureText } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import { bookmarkTypes, clapTypes, viewedUserTypes } from '../actionTypes';
import { adShape } from '../shapes';
import type { AdData, ListContext } from '../types';

/*
 * Each answer lists the users after the change.
 */

export const updateAdClapApi =
  (postId: string, isLike: boolean, commentContext: ListContext): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('erroradclap', async () => {
      const upVotes = await requestList<string>(apiEndpoints.updateAdClapUrl, {
        method: 'PUT',
        body: { postId, upvotes: getState().auth.userId, isLike },
        listField: 'upVotes',
        shape: '',
      });
      // The same list goes to two places: noteSaved gets it as a partial ad, just the id and the
      // changed field, and the reducer gets it under the name that its action expects.
      noteSaved<AdData>(adShape, { id: postId, claps: upVotes });
      dispatch(clapTypes[commentContext]({ adId: postId, upVotes }));
    });

export const updateAdViewedUsersApi =
  (postId: string, commentContext: ListContext): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('erroradviewusers', async () => {
      const viewedUsers = await requestList<string>(apiEndpoints.updateAdViewsUrl, {
        method: 'PUT',
        body: { postId, viewedUsers: getState().auth.userId },
        listField: 'viewedUsers',
        shape: '',
      });
      noteSaved<AdData>(adShape, { id: postId, views: viewedUsers });
      dispatch(viewedUserTypes[commentContext]({ adId: postId, viewedUsers }));
    });

export const updateAdBookmarkApi =
  (adId: string, isBookmark: boolean, commentContext: ListContext): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('erroradbookmark', async () => {
      // Unlike the two calls above, this PUT carries its values in the query and has no body, so
      // the content type is set by hand.
      const bookmarkUsers = await requestList<string>(apiEndpoints.updateAdBookmarkUrl, {
        method: 'PUT',
        query: { postId: adId, userId: getState().auth.userId, isbookmark: isBookmark },
        headers: { 'Content-Type': 'application/json' },
        listField: 'bookmarks',
        shape: '',
      });
      noteSaved<AdData>(adShape, { id: adId, bookmarks: bookmarkUsers });
      dispatch(bookmarkTypes[commentContext]({ adId, bookmarkUsers }));
    });
