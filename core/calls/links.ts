import { apiEndpoints } from '@/core/endpoints';

import { callService } from './callService';

export type LinkFormat = 'SHORT' | 'UNGUESSABLE';

export interface ShortLinkReply {
  shortUrl: string;
  /** A text to share before the link. */
  smsContent?: string;
}

/** A short link to share something by. `linkType` and `linkId` choose what it opens. */
export const generateDynamicContentFromApi = (
  linkId: string,
  linkType: string,
  linkFormat: LinkFormat,
  isDeepLinkRequired: boolean,
  userId: string,
  accessToken: string,
): Promise<ShortLinkReply> =>
  callService('errordynamiclink', apiEndpoints.getDynamicShortLinkUrl, {
    accessToken,
    query: { linkId, linkType, linkFormat, isDeepLinkRequired, userId },
    version: '3.0',
  });

/** Records that a link was made and shared. */
export const createDeepLinkApi = (
  linkId: string,
  linkType: string,
  linkName: string,
  deepLinkUrl: string,
  generatedBy: string,
  linkFormat: LinkFormat,
  accessToken: string,
): Promise<unknown> =>
  callService('errorcreatedeeplink', apiEndpoints.createDeepLinkUrl, {
    method: 'POST',
    accessToken,
    body: {
      linkId,
      linkType,
      linkName,
      deepLinkUrl,
      generatedBy,
      linkFormat,
      generatedFrom: 'mobile',
    },
  });

/** Records that a link was opened. */
export const createDeepLinkHistoryApi = (
  linkId: string,
  accessedBy: string,
  accessToken: string,
): Promise<unknown> =>
  callService('errorcreatedeeplinkhistory', apiEndpoints.createDeepLinkHistoryUrl, {
    method: 'POST',
    accessToken,
    body: { linkId, accessedBy },
  });
