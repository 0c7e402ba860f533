import { request, type RequestOptions } from '@/core/requests';

import type { Crop, UserDetails } from '../types';

/**
 * A call that answers with the user's record. A read without her crops is none; a save is done all the
 * same, and `savedCrops` are hers.
 */
export async function requestUser(
  url: string,
  options: RequestOptions,
  savedCrops?: Crop[],
): Promise<UserDetails> {
  const user = await request<UserDetails>(url, options);
  if (user && savedCrops && !Array.isArray(user.userCropsLookup)) {
    return { ...user, userCropsLookup: savedCrops };
  }
  if (!Array.isArray(user?.userCropsLookup)) throw new Error('The reply is no user record');
  return { ...user, userCropsLookup: user.userCropsLookup.filter(Boolean) };
}
