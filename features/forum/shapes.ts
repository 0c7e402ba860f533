/*
 * Describes the forum's records by example, one value for each field, typed against the interfaces
 * so that the two can't drift apart unnoticed.
 */
import type { Shape } from '@/core/requests';

import type { CommentData, ForumUser, PostData } from './types';

export const personShape: Shape<ForumUser> = { id: '', firstName: '', lastName: '' };

/**
 * A list holds one example element: `users` reuses `personShape`, and `upvotes` is a list of
 * strings.
 */
export const postShape: Shape<PostData> = {
  id: '',
  userId: '',
  users: [personShape],
  title: '',
  description: '',
  crops: [{ id: '', cropName: '' }],
  tags: [''],
  media: [{ mediaUrl: '', mediaType: 'image' }],
  upvotes: [''],
  viewedUsers: [''],
  replyCount: 0,
  postedAt: '',
  isDeleted: false,
  isSolved: false,
};

export const commentShape: Shape<CommentData> = {
  id: '',
  userId: '',
  users: [personShape],
  commentedAt: '',
  commentFormat: '',
  upvotes: [''],
};

/** A person or a disease that a comment can name. */
export const tagShape = { id: '', name: '' };
