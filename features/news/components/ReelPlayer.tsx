/*
 * Plays one short YouTube video without controls of its own and lays a spinner or an error text
 * over it. The parent decides through a prop when it runs; the events of the player move a small
 * local state, and that state decides whether the video can be seen. At the end the parent is
 * asked whether to start over.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { YoutubePlayer, type YoutubePlayerHandle, type YoutubeState } from '@/platform/youtube';

interface ReelPlayerProps {
  videoId: string;
  title: string;
  height: number;
  /** False: loaded, and ready to start. */
  isPlaying: boolean;
  /** Tells whether it is to play again. */
  onEnded: () => boolean;
}

/** The short video itself. Fingers go through it to the feed. */
export function ReelPlayer({ videoId, title, height, isPlaying, onEnded }: ReelPlayerProps) {
  const player = useRef<YoutubePlayerHandle>(null);
  // Starts as waiting, so the player is mounted and loading but transparent. A later 'playing'
  // also leads out of 'failed'.
  const [state, setState] = useState<'waiting' | 'running' | 'failed'>('waiting');

  // States not named here, such as a pause, change nothing: a video paused while running stays
  // visible on its frame.
  const onStateChange = (next: YoutubeState) => {
    if (next === 'buffering' || next === 'unstarted') setState('waiting');
    if (next === 'playing') setState('running');
    // The && keeps the order: the parent is asked only at an end, and the jump to second 0 follows
    // only its yes.
    if (next === 'ended' && onEnded()) player.current?.seekTo(0);
  };
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={state !== 'running' && styles.unseen}>
        <YoutubePlayer
          ref={player}
          videoId={videoId}
          height={height}
          play={isPlaying}
          rel={false}
          loop={false}
          controls={false}
          preventFullScreen
          modestBranding
          showClosedCaptions={false}
          touchable={false}
          fillHeight
          onStateChange={onStateChange}
          onError={() => setState('failed')}
          accessibilityLabel={title}
          testID="reelPlayer"
        />
      </View>
      {isPlaying && state !== 'running' && (
        <View style={styles.notice}>
          {state === 'waiting' ? (
            <ActivityIndicator size="large" color={appColors.white} />
          ) : (
            <Text style={[globalStyles.defaultText, styles.text]}>
              {appStrings.errorboundaryinappnotification}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The still picture beneath is shown until there is a moving one.
  unseen: { opacity: 0 },
  notice: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    pointerEvents: 'none',
  },
  text: { color: appColors.white, textAlign: 'center' },
});
