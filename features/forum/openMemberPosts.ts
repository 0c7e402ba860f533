/*
 * Compares the pressed member's id with that of the session to choose between two screens.
 * Whatever throws on the way is recorded and not passed on to the caller.
 */
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { dispatchToStore } from '@/core/state';
import { getSession } from '@/core/state/session';

import { clearPersonPostsFromStore } from './actions/reading';
import type { ForumUser } from './types';

/** A press on an author: opens her posts, or the farmer's own. */
export function openMemberPosts(memberId: string, member?: ForumUser, postTitle?: string): void {
  try {
    logUserEvent('ravko_pranel_person_posts', memberId, postTitle ?? null, 'click');
    if (memberId === getSession().userId) {
      navigate('MyPosts', { postEditFlag: false, navigatedFrom: 'Community' });
      return;
    }
    // Emptied before the screen opens, so that it doesn't begin with the posts of the member seen
    // before.
    dispatchToStore(clearPersonPostsFromStore());
    navigate('PersonPosts', { postUserId: memberId, userData: member ?? {} });
  } catch (error) {
    recordErrorHandler(error, 'profilePicClickHandler');
  }
}
