import { createAction } from '@reduxjs/toolkit';

import { appApi } from '@/core/api';
import { storage } from '@/platform/storage';
import { webPages } from '@/platform/webPages';

import type { AppThunk } from './types';

/**
 * What belongs to the signed-in farmer goes when she signs out. A feature takes part with one line:
 *
 * - its reducer: `.addCase(USER_DATA_CLEARED, () => initialState)`, or only the fields that are hers;
 * - a record of its own in the key-value store: its key in `userRecords`.
 *
 * Offline work stays: it carries its user's id and is sent for that user only.
 */
export const USER_DATA_CLEARED = createAction('USER_DATA_CLEARED');

/** The farmer reads another language from now on: what a slice keeps in the one before can go. */
export const LANGUAGE_CHANGED = createAction('LANGUAGE_CHANGED');

/** Keys of the key-value store under which records of the signed-in farmer lie. */
export const userRecords = {
  forumFilter: 'ravkoPranelFilterData',
  lastOrder: 'orderId',
} as const;

/**
 * Empties everything of the user at once; the promise is for the removal of the stored records, and of what
 * web pages have kept of her.
 */
export const clearUserData = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(USER_DATA_CLEARED());
  dispatch(appApi.util.resetApiState());
  await storage.removeMany(Object.values(userRecords)).finally(webPages.forgetAll);
};
