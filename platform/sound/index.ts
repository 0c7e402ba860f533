import { createAudioPlayer } from 'expo-audio';
import { freePlayer } from '../audio/freePlayer';
import type { Sound } from './types';

export type * from './types';

export const sound: Sound = {
  play(source) {
    try {
      const player = createAudioPlayer(source);
      player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
        if (didJustFinish || error) {
          freePlayer(player);
        }
      });
      player.play();
    } catch {
      // A missing sound is no reason to disturb anybody.
    }
  },
};
