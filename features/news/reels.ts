import type { AppThunk } from '@/core/state';
import { readVideoId } from '@/platform/youtube/videoId';
import { getVideoPicture, videoSite } from '@/platform/youtube/site';

import { updateRavkoBytes } from './actionTypes';
import type { HeldEntry, RavkoByte } from './types';

/** How the feed is opened: at a video that was pressed or linked, or at its beginning. */
export interface FeedStart {
  navigatedFrom?: string;
  rpVideoData?: { id: string; videoId?: string };
}

const takenAt = '2023-06-30T23:36:31.599Z';

/** Stands for a linked video until the service has told about it. */
export function generateYoutubeObject(id: string, contentId: string): Record<string, HeldEntry> {
  const entry = {
    id,
    title: 'unknown',
    thumbnail: {
      default: { url: getVideoPicture(contentId, 'default'), width: 120, height: 90 },
      medium: { url: getVideoPicture(contentId, 'mqdefault'), width: 320, height: 180 },
      high: { url: getVideoPicture(contentId, 'hqdefault'), width: 480, height: 360 },
    },
    contentType: 'video',
    createdOn: takenAt,
    contentProps: {
      owner: '',
      source: 'youtube',
      contentId,
      mediaUrl: `${videoSite.watchUrl}${contentId}`,
      durationInSeconds: 15,
      publishedAtSource: takenAt,
      contentTags: [],
      locale: { region: null, country: null, language: null },
    },
    isPublic: true,
    activityStats: { views: 0, likes: 0, dislikes: 0 },
    sourceStats: { rating: 0, subscribers: 0, likes: 0, views: 0, tags: [], dislikes: 0 },
    validations: { userid: '', validatedOn: '' },
    updatedAt: '',
    isActive: true,
    isDeleted: false,
    isLiked: false,
  };
  return { [id]: entry satisfies RavkoByte };
}

/** The id of the video that a link names, if it names one that can be played. */
export const getLinkedId = ({ navigatedFrom, rpVideoData }: FeedStart): string | undefined =>
  navigatedFrom === 'deeplink' && readVideoId(rpVideoData?.videoId ?? '')
    ? rpVideoData?.id || undefined
    : undefined;

/** Puts the video at which the feed is opened before the others. */
export const startFeedAt =
  (start: FeedStart): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { navigatedFrom = '', rpVideoData } = start;
    const id = rpVideoData?.id;
    if (!id || !['RavkoPranel', 'deeplink'].includes(navigatedFrom)) return;
    const { bytes } = getState().ravkoBytes;
    if (bytes[id]?.id !== undefined) {
      dispatch(updateRavkoBytes(bytes, id));
    } else if (getLinkedId(start)) {
      const videoId = readVideoId(rpVideoData.videoId ?? '')!;
      dispatch(updateRavkoBytes(generateYoutubeObject(id, videoId), id));
    }
  };
