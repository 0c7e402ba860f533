/*
 * Handles the comments under forum posts and offers the people and diseases that can be tagged
 * there. The comments of all posts lie together in state.forum.comments, and commentsOf picks
 * those of one post. Changing a text and deleting go through ownComment, which finds the comment
 * and then checks its author, while a clap just needs the comment to exist.
 */
import { refusal, userNamed, type Call, type Route } from '../../frame';
import { inLanguage } from '../../languages';
import { diseaseId, diseaseKeys, diseases } from '../../state/diseases';
import type { ForumComment } from '../../state/forum';
import type { ServiceUser } from '../../state/identity';
import { idOf } from '../../state/ids';
import { farmerType } from '../../state/people';
import { personRecord } from '../identity/records';

import { clap, commentRecord, commentsOf, isUnwanted, postNamed } from './records';

/**
 * An unwanted text gets this as a normal reply, not as a thrown refusal, both when a comment is
 * created and when it is changed.
 */
const refused = {
  result: 'Error',
  message: 'Some irrelevant text detected while creation.Please change comment',
};

function commentNamed({ state, body }: Call): ForumComment {
  const comment = state.forum.comments.find(({ id }) => id === body.commentId);
  if (!comment) throw refusal(404, 'There is no such comment');
  return comment;
}

/**
 * The lookup comes first, so an unknown comment gives 404 and one of another author gives 403.
 */
function ownComment(call: Call): ForumComment {
  const comment = commentNamed(call);
  if (comment.userId !== call.user.id) throw refusal(403, 'Only the author may do this');
  return comment;
}

function createComment({ state, body, user }: Call) {
  const { comments } = state.forum;
  // The id is taken from the post that was found, not from the body, so a comment is stored only
  // once its post is known.
  const { id: postId } = postNamed(state, body.postId);
  if (isUnwanted(body.comment)) return refused;
  comments.push({
    id: idOf(`comment ${user.id} ${comments.length}`),
    postId,
    userId: user.id,
    commentFormat: String(body.commentFormat),
    upvotes: [],
    commentedAt: new Date().toISOString(),
  });
  return { result: 'Success', message: 'Comment created' };
}

function updateComment(call: Call) {
  const comment = ownComment(call);
  // The check stands before the assignment, so a refused text leaves the stored comment as it was.
  if (isUnwanted(call.body.comment)) return refused;
  comment.commentFormat = String(call.body.commentFormat);
  return { result: 'Success', message: 'Comment updated' };
}

/** Those who take part stand first, then whom the farmer follows, then the experts. */
function getUserTags({ state, query, user }: Call) {
  const { users } = state.identity;
  const post = postNamed(state, query.postId);
  const experts = [...users.values()].filter(({ userType }) => userType === farmerType.expert);
  // A Set keeps each id where it first came in, which gives the order of the tags. With a post by
  // A, comments by B and A, C being followed and B an expert, the result is A, B, C.
  const ids = new Set([
    post.userId,
    ...commentsOf(state, post.id).map(({ userId }) => userId),
    ...user.following,
    ...experts.map(({ id }) => id),
  ]);
  // The caller may have come in as author, commenter or expert, so one delete after the set is
  // complete covers all these ways.
  ids.delete(user.id);
  // Ids that have no user in the state are dropped before the records are built. The trim removes
  // the space that stays when the first or last name is empty.
  return [...ids]
    .map((id) => users.get(id))
    .filter((one): one is ServiceUser => Boolean(one))
    .map(({ id, firstName, lastName, profilePic }) => ({
      id,
      name: `${firstName} ${lastName}`.trim(),
      profilepic: profilePic,
    }));
}

const comments = (name: string) => `ravko-pranel/api/comments/${name}`;
const community = (name: string) => `ravko-pranel/api/community/${name}`;

export const commentRoutes: Route[] = [
  {
    method: 'GET',
    path: comments('get-comments-by-postId'),
    requires: { query: ['postId'] },
    reply: ({ state, query }) =>
      commentsOf(state, query.postId!).map((comment) => commentRecord(state, comment)),
  },
  {
    method: 'POST',
    path: comments('create-comment'),
    requires: { body: ['postId', 'comment', 'commentFormat', 'mentions'] },
    reply: createComment,
  },
  {
    method: 'PUT',
    path: comments('update-comment'),
    requires: { body: ['commentId', 'comment', 'commentFormat', 'mentions'] },
    reply: updateComment,
  },
  {
    method: 'PUT',
    path: comments('delete-comment-by-Id'),
    requires: { body: ['commentId'] },
    reply: (call) => {
      // This throws unless the caller wrote the comment, so nothing is removed for others.
      const { id } = ownComment(call);
      const { forum } = call.state;
      // Assigns a new array instead of changing the old one, so a reference to the list taken
      // earlier would no longer show the current comments.
      forum.comments = forum.comments.filter((comment) => comment.id !== id);
    },
  },
  {
    method: 'PUT',
    path: comments('update-upvotes'),
    requires: { body: ['commentId', 'upvotes', 'isLike'] },
    // Uses commentNamed and not ownComment, because claps come from other users than the author
    // too.
    reply: (call) => clap(commentNamed(call), call),
  },
  {
    method: 'PUT',
    path: community('update-solved-comment'),
    requires: { body: ['postId', 'commentId', 'isSolve'] },
    reply: (call) => {
      commentNamed(call);
    },
  },
  {
    method: 'GET',
    path: community('get-post-user-tags'),
    version: '2.0',
    requires: { query: ['postId'] },
    reply: getUserTags,
  },
  {
    method: 'GET',
    path: community('get-post-disease-tags'),
    version: '2.0',
    requires: { query: ['postId'] },
    // A disease without photos gets an empty text, so imageUrl is never undefined.
    reply: ({ language }) =>
      diseaseKeys.map((key) => ({
        id: diseaseId(key),
        name: inLanguage(diseases[key].name, language),
        imageUrl: diseases[key].photos[0] ?? '',
      })),
  },
  {
    method: 'GET',
    path: community('get-mentioned-user'),
    version: '2.0',
    requires: { query: ['userId'] },
    reply: ({ state, query }) => personRecord(userNamed(state, query.userId)),
  },
  {
    method: 'GET',
    path: community('get-brand-profile-handle'),
    requires: { query: ['userId'] },
    reply: ({ state, query }) => {
      const { firstName, lastName } = userNamed(state, query.userId);
      return { title: `${firstName} ${lastName}`, collectionHandle: 'seeds' };
    },
  },
];
