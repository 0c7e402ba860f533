import { recordErrorHandler } from '@/core/errors';
import { AndroidIntents } from '@/platform/sharedIntents';
import { getYoutubeVideoId } from '@/platform/youtube/videoId';

/** Opens the question composer with the video when another app shared a YouTube link into this one. */
export function checkYoutubeIntent(navigate: (route: string, params: object) => void): void {
  try {
    AndroidIntents.getIntents()
      .then((intent) => {
        const youtubeLinkId = getYoutubeVideoId(intent?.data?.weblink ?? '');
        if (youtubeLinkId) {
          navigate('AskPranel', { postEditFlag: false, navigatedFrom: 'Home', youtubeLinkId });
        }
      })
      .catch(() => undefined);
  } catch (error) {
    recordErrorHandler(error, 'checkYoutubeIntent');
  }
}
