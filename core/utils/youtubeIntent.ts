import { recordErrorHandler } from '@/core/errors';
import { AndroidIntents } from '@/platform/sharedIntents';

const youtubeAddress =
  /^(?:https?:\/\/)?(?:m\.|www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?.+&v=))([A-Za-z0-9_-]{11})\S*$/;

/** The id of the video that an address of a video page names. */
export const getYoutubeVideoId = (address: string): string | undefined =>
  youtubeAddress.exec(address)?.[1];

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
