import type { CommunityState, PostData } from './types';

const lists = ['posts', 'myPosts', 'personPosts', 'similarPosts'] as const;

/** A question can be in several lists and open besides. */
const copiesOf = (state: CommunityState, postId: string | undefined): PostData[] =>
  [...lists.map((name) => state[name]), [state.post as PostData]].flatMap(
    (list) => list.find(({ id }) => id === postId) ?? [],
  );

/** Changes every copy of a question. A deleted one leaves its lists. */
export function changePost(state: CommunityState, change: Partial<PostData>): void {
  for (const copy of copiesOf(state, change.id)) Object.assign(copy, change);
  if (!change.isDeleted) return;
  for (const name of lists) state[name] = state[name].filter(({ id }) => id !== change.id);
}

/** Brings the copies up to what a page has told of others. The rest comes in that page's language. */
export function takeCounts(state: CommunityState, page: readonly PostData[]): void {
  for (const { id, upvotes, viewedUsers, replyCount } of page) {
    changePost(state, { id, upvotes, viewedUsers, replyCount });
  }
}
