import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { deployment } from '@/core/config/deployment';
import type { SessionState } from '@/core/state/session';

const apiTags = [
  'Products',
  'Address',
  'wishlistproducts',
  'ravkobytes',
  'rb-comments',
  'rp-posts',
] as const;

/** Headers of every request of the cache. An operation marks an upload by its content type. */
function prepareHeaders(headers: Headers, auth: SessionState | undefined): Headers {
  if (headers.get('Content-Type') === 'multipart/form-data') {
    headers.set('Accept', 'application/json');
  } else {
    headers.set('Content-Type', 'application/json');
  }
  if (auth?.accessToken) {
    headers.set('Authorization', `Bearer ${auth.accessToken}`);
    headers.set('userId', auth.userId ?? '');
    headers.set('user-language', auth.selectedLanguage || 'en');
  }
  return headers;
}

/**
 * The request cache of the shop, the addresses, the short videos and the forum's filter chips. It
 * declares no operation itself: those features inject theirs.
 */
export const appApi = createApi({
  reducerPath: 'appApi',
  tagTypes: apiTags,
  baseQuery: fetchBaseQuery({
    baseUrl: deployment.liveApiBaseUrl,
    prepareHeaders: (headers, { getState }) =>
      prepareHeaders(headers, (getState() as { auth?: SessionState }).auth),
  }),
  endpoints: () => ({}),
});

declare module '@/core/state/types' {
  interface RootState {
    appApi: ReturnType<typeof appApi.reducer>;
  }
}
