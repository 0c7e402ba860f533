/**
 * Where the video site's pages and pictures are. The build for the local service names its stand-in,
 * as an address or as a path beside the app.
 */
const standIn = process.env.EXPO_PUBLIC_VIDEO_SITE_URL;

const below = (folder: string) => {
  const isPage = typeof window !== 'undefined' && !!window.location?.href;
  return isPage && standIn
    ? new URL(`${standIn}${folder}`, window.location.href).href
    : `${standIn}${folder}`;
};

export const videoSite = {
  /** The player's own page; the id follows. */
  playerUrl: standIn ? below('embed/') : 'https://www.youtube.com/embed/',
  watchUrl: 'https://www.youtube.com/watch?v=',
} as const;

const picturesUrl = standIn ? below('vi/') : 'https://i.ytimg.com/vi/';

/** A still picture of a video: 120 × 90, 320 × 180 or 480 × 360. */
export const getVideoPicture = (
  videoId: string,
  size: 'default' | 'mqdefault' | 'hqdefault' = 'hqdefault',
): string => `${picturesUrl}${videoId}/${size}.jpg`;
