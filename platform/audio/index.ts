import { createAudioPlayer } from 'expo-audio';
import { files } from '../files';
import { freePlayer } from './freePlayer';
import type { AudioPlayer } from './types';

export type * from './types';

export const audio: AudioPlayer = {
  load(source, events, volume = 1) {
    const player = createAudioPlayer(files.addressOf(source), { updateInterval: 250 });
    player.volume = volume;
    let loaded = false;
    let released = false;
    const subscription = player.addListener('playbackStatusUpdate', (status) => {
      if (released) {
        return;
      }
      if (status.error) {
        events.onError?.(new Error(status.error));
        return;
      }
      if (!loaded && status.isLoaded && status.duration > 0) {
        loaded = true;
        events.onLoad?.(status.duration);
      }
      if (status.didJustFinish) {
        // Else the player would start again as soon as somebody seeks back to the beginning.
        player.pause();
        events.onEnd?.();
      } else if (status.playing) {
        events.onProgress?.(status.currentTime);
      }
    });
    return {
      play: () => player.play(),
      pause: () => player.pause(),
      seekTo: (seconds) => player.seekTo(seconds),
      release() {
        if (!released) {
          released = true;
          subscription.remove();
          freePlayer(player);
        }
      },
    };
  },
};
