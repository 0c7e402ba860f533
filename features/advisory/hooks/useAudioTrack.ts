import { useEffect, useRef, useState } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { audio, type AudioTrack } from '@/platform/audio';
import { useLatest } from '@/platform/useLatest';

const VOLUME = 0.7;

/** Times in whole seconds. */
interface Progress {
  source: string;
  isLoading: boolean;
  duration: number;
  elapsed: number;
}

/** How a sound stands before the first word of its player. */
const start = (source: string): Progress => ({
  source,
  isLoading: source !== '',
  duration: 0,
  elapsed: 0,
});

/**
 * Holds the player of one sound, which plays while `isPlaying` is set and otherwise keeps its place.
 * `onStop` tells that it has come to its end or can't be played.
 */
export function useAudioTrack(source: string, isPlaying: boolean, onStop: () => void) {
  const track = useRef<AudioTrack | null>(null);
  const [heard, setHeard] = useState(start(''));
  const progress = heard.source === source ? heard : start(source);
  const latestOnStop = useLatest(onStop);

  useEffect(() => {
    if (!source) return;
    const change = (part: Partial<Progress>) =>
      setHeard((last) => ({ ...(last.source === source ? last : start(source)), ...part }));
    const stop = () => {
      change({ isLoading: false, elapsed: 0 });
      latestOnStop.current();
    };
    const loaded = audio.load(
      source,
      {
        onLoad: (seconds) => change({ isLoading: false, duration: Math.floor(seconds) }),
        onProgress: (seconds) => change({ elapsed: Math.floor(seconds) }),
        onEnd: () => {
          loaded.seekTo(0).catch((error) => recordErrorHandler(error, 'resetAudio'));
          stop();
        },
        onError: (error) => {
          recordErrorHandler(error, 'AudioSlider');
          stop();
        },
      },
      VOLUME,
    );
    track.current = loaded;
    return () => {
      loaded.release();
      track.current = null;
    };
  }, [source, latestOnStop]);

  useEffect(() => {
    if (isPlaying) track.current?.play();
    else track.current?.pause();
  }, [source, isPlaying]);

  const seekTo = (seconds: number) => {
    setHeard({ ...progress, elapsed: seconds });
    track.current?.seekTo(seconds).catch((error) => recordErrorHandler(error, 'AudioSlider'));
  };

  return { ...progress, seekTo };
}
