export interface AudioEvents {
  onLoad?: (durationSeconds: number) => void;
  /** About four times a second while it plays. */
  onProgress?: (positionSeconds: number) => void;
  onEnd?: () => void;
  onError?: (error: Error) => void;
}

export interface AudioTrack {
  play(): void;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  /** Frees the player; no event comes afterwards. */
  release(): void;
}

export interface AudioPlayer {
  /** Starts loading and stays paused. `source` is an address or a path written with `files`. */
  load(source: string, events: AudioEvents, volume?: number): AudioTrack;
}
