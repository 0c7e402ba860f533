import type { CommentData, ForumUser, PostData } from '@/features/forum/types';

import { refusal, type Call } from '../../frame';
import type { ServiceState } from '../../state';
import { askedCropRecord } from '../../state/crops';
import type { ForumComment, ForumPost } from '../../state/forum';
import { personRecord } from '../identity/records';

const authorOf = ({ identity }: ServiceState, userId: string): ForumUser[] => {
  const author = identity.users.get(userId);
  return author ? [personRecord(author)] : [];
};

/** Those that are there to be read, the oldest first. */
export const commentsOf = ({ forum }: ServiceState, postId: string): ForumComment[] => {
  const now = new Date().toISOString();
  return forum.comments
    .filter((comment) => comment.postId === postId && comment.commentedAt <= now)
    .sort((one, other) => one.commentedAt.localeCompare(other.commentedAt));
};

export const postRecord = (state: ServiceState, post: ForumPost, language: string): PostData => ({
  id: post.id,
  userId: post.userId,
  users: authorOf(state, post.userId),
  title: post.title,
  description: post.description,
  crops: [askedCropRecord(post.crop, language)],
  tags: post.tags,
  media: post.media,
  upvotes: post.upvotes,
  viewedUsers: post.viewedUsers,
  replyCount: commentsOf(state, post.id).length,
  postedAt: post.postedAt,
  isDeleted: post.isDeleted,
  isSolved: post.isSolved,
});

export const commentRecord = (state: ServiceState, comment: ForumComment): CommentData => ({
  id: comment.id,
  userId: comment.userId,
  users: authorOf(state, comment.userId),
  commentedAt: comment.commentedAt,
  commentFormat: comment.commentFormat,
  upvotes: comment.upvotes,
});

export function postNamed({ forum }: ServiceState, id: unknown): ForumPost {
  const post = forum.posts.find((one) => one.id === id);
  if (!post) throw refusal(404, 'There is no such post');
  return post;
}

/** The post of a call that only its author may make. */
export function ownPost({ state, user }: Call, id: unknown): ForumPost {
  const post = postNamed(state, id);
  if (post.userId !== user.id) throw refusal(403, 'Only the author may do this');
  return post;
}

/** Sets or takes back one member's clap, and gives those who clap now. */
export function clap(item: { upvotes: string[] }, { user, body }: Call) {
  item.upvotes = item.upvotes.filter((id) => id !== user.id);
  if (body.isLike) item.upvotes.push(user.id);
  return { upVotes: item.upvotes };
}

/** What has no place among farmers' questions, and what a journey writes to be turned down. */
const unwanted = /\b(lottery|casino|betting)\b/i;

export const isUnwanted = (...texts: unknown[]): boolean =>
  texts.some((text) => unwanted.test(String(text)));
