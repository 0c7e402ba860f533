import type { AudioPlayer } from '../types';

/** A test plays the track's events through the second argument of the recorded call. */
export const audio: AudioPlayer = {
  load: jest.fn(() => ({
    play: jest.fn(),
    pause: jest.fn(),
    seekTo: jest.fn(async () => undefined),
    release: jest.fn(),
  })),
};
