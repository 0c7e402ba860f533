import { request, type RequestOptions } from '@/core/requests';

import type { UserDetails } from '../types';

/** A call that answers with the user's record; a reply without her crops is none. */
export async function requestUser(url: string, options: RequestOptions): Promise<UserDetails> {
  const user = await request<UserDetails>(url, options);
  if (!Array.isArray(user?.userCropsLookup)) throw new Error('The reply is no user record');
  return user;
}
