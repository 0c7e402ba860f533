import type { Ref } from 'react';

export type YoutubeState =
  'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'video cued';

export interface YoutubePlayerHandle {
  seekTo(seconds: number): void;
}

export interface YoutubePlayerProps {
  ref?: Ref<YoutubePlayerHandle>;
  /** The id of the video, or an address that holds it. */
  videoId: string;
  height: number;
  /** The full width of its place unless given. */
  width?: number;
  /** Whether the video is to play; false unless given. */
  play?: boolean;
  /** Related videos of other makers; false unless given. */
  rel?: boolean;
  loop?: boolean;
  /** The player's own buttons; true unless given. */
  controls?: boolean;
  preventFullScreen?: boolean;
  modestBranding?: boolean;
  showClosedCaptions?: boolean;
  /** False lets touches through to what lies under or around the player; true unless given. */
  touchable?: boolean;
  /** Lets the video fill the whole height, for upright videos. */
  fillHeight?: boolean;
  onStateChange?: (state: YoutubeState) => void;
  onError?: (description: string) => void;
  accessibilityLabel?: string;
  testID?: string;
}
