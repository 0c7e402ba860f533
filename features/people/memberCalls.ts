/*
 * Reads a member's details and her question count from the server, each for a given access token.
 * Both calls are wrapped with the same failure text key, so the caller gets one kind of message
 * for either. Results go back to the caller only; nothing is stored here.
 */
import { apiEndpoints } from '@/core/endpoints';
import { request, requestRecord, withFailureText } from '@/core/requests';
import { personShape, type ForumUser } from '@/features/forum';

const headers = { 'Content-Type': 'application/json' };

/** What the page of a member shows of her. */
export const getPostUserDetailsByUserIdApi = (
  userId: string,
  accessToken: string,
  language: string,
): Promise<ForumUser> =>
  withFailureText('errorgetuserdata', () =>
    requestRecord<ForumUser>(apiEndpoints.getUserDataByIdUrl, {
      shape: personShape,
      query: { Id: userId },
      accessToken,
      language,
      headers,
    }),
  );

/** How many questions a member has asked. */
export const getPostUserUploadsCountApi = (
  userId: string,
  accessToken: string,
): Promise<{ ravkoPranelPosts?: number }> =>
  withFailureText('errorgetuserdata', () =>
    request<{ ravkoPranelPosts?: number }>(apiEndpoints.getUserUploadsCountUrl, {
      query: { userId, type: 'rp' },
      accessToken,
      headers,
    }),
  );
