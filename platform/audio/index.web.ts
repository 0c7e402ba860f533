import { files } from '../files';
import type { AudioPlayer } from './types';

export type * from './types';

export const audio: AudioPlayer = {
  load(source, events, volume = 1) {
    const element = new Audio(files.addressOf(source));
    element.preload = 'auto';
    element.volume = volume;
    element.onloadedmetadata = () => events.onLoad?.(element.duration);
    element.ontimeupdate = () => {
      if (!element.paused) {
        events.onProgress?.(element.currentTime);
      }
    };
    element.onended = () => events.onEnd?.();
    element.onerror = () => events.onError?.(new Error(element.error?.message || 'Audio failed'));
    return {
      play() {
        // A source that can't be played is told by `onerror`; a pause meanwhile is no failure.
        element.play().catch(() => undefined);
      },
      pause: () => element.pause(),
      async seekTo(seconds) {
        element.currentTime = seconds;
      },
      release() {
        element.onloadedmetadata = null;
        element.ontimeupdate = null;
        element.onended = null;
        element.onerror = null;
        element.pause();
        element.removeAttribute('src');
      },
    };
  },
};
