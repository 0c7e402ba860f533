import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';

import { deployment } from '@/core/config/deployment';
import { request, requestList, ServiceError, type RequestOptions } from '@/core/requests';
import { getSession } from '@/core/state/session';

const apiTags = [
  'Products',
  'Address',
  'wishlistproducts',
  'ravkobytes',
  'rb-comments',
  'rp-posts',
] as const;

/** One call of the cache, or only its address, which begins behind the service's own. */
export type ApiCall =
  | string
  | (Pick<
      RequestOptions,
      'method' | 'query' | 'body' | 'headers' | 'failOnErrorResult' | 'mayBeEmpty'
    > & {
      url: string;
      /** Another reply is a failure, so that it never comes into a slice. */
      expects?: 'list' | 'record';
      /** Asks for a list of such records: each is made whole, and keeps what is saved meanwhile. */
      shape?: object;
      /** Makes the reply whole. What it throws is a failure. */
      read?: (reply: unknown) => unknown;
    });

/** Why a call of the cache has failed. */
export interface ApiFailure {
  message: string;
  /** Absent when the service hasn't answered. */
  status?: number;
  /** What the service said to it. */
  data?: unknown;
}

/** An operation marks an upload by its content type. Nothing tells who asks while nobody has signed in. */
function getHeaders(own: Record<string, string> = {}): Record<string, string> {
  const { accessToken, userId, language } = getSession();
  const isUpload = own['Content-Type'] === 'multipart/form-data';
  return {
    'Content-Type': 'application/json',
    ...own,
    ...(isUpload && { Accept: 'application/json' }),
    ...(accessToken && { userId, 'user-language': language }),
  };
}

function checkReply(reply: unknown, expects: 'list' | 'record' | undefined) {
  const found = Array.isArray(reply) ? 'list' : reply && typeof reply === 'object' && 'record';
  if (expects && found !== expects) throw new ServiceError(`A ${expects} was expected`, 200, reply);
}

const sendCall: BaseQueryFn<ApiCall, unknown, ApiFailure> = async (call, { signal }) => {
  const { url, expects, shape, read, headers, ...given } =
    typeof call === 'string' ? { url: call } : call;
  const address = deployment.liveApiBaseUrl + url;
  try {
    const options: RequestOptions = {
      ...given,
      credentials: getSession().accessToken ? 'token' : 'none',
      headers: getHeaders(headers),
      signal,
    };
    const data = await (shape
      ? requestList(address, { ...options, shape })
      : request(address, options));
    checkReply(data, expects);
    return { data: read ? read(data) : data };
  } catch (error) {
    const { message, status, reply } = error as Partial<ServiceError>;
    return { error: { message: message ?? '', status, data: reply } };
  }
};

/**
 * The request cache of the shop, the addresses, the short videos and the forum's filter chips. It
 * declares no operation itself: those features inject theirs. Its calls go the way of all others, so
 * a reply that isn't `fulfilled` data never reaches a slice.
 */
export const appApi = createApi({
  reducerPath: 'appApi',
  tagTypes: apiTags,
  baseQuery: sendCall,
  // A screen that opens asks again; what is held is drawn until the answer comes.
  refetchOnMountOrArgChange: true,
  // What a save has changed is read again at once, whatever else is on its way.
  invalidationBehavior: 'immediately',
  endpoints: () => ({}),
});

declare module '@/core/state/types' {
  interface RootState {
    appApi: ReturnType<typeof appApi.reducer>;
  }
}
