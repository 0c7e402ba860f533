import { fit, request, type RequestOptions } from '@/core/requests';

import { userShape } from '../shapes';
import type { UserDetails } from '../types';

const withoutGaps = (record: object | null) =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => (value ?? null) !== null));

/**
 * A call that answers with the farmer's record. A read without her crops is none. A save is done all
 * the same: what its answer leaves out is as it was `saved`.
 */
export async function requestUser(
  url: string,
  options: RequestOptions,
  saved?: Partial<UserDetails>,
): Promise<UserDetails> {
  const answer = await request<UserDetails | null>(url, options);
  const user = { ...saved, ...withoutGaps(answer) };
  if (!Array.isArray(user.userCropsLookup)) throw new Error('The reply is no user record');
  return fit(userShape, user);
}
