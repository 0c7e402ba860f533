import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { YoutubePlayerProps, YoutubeState } from './types';
import { videoSite } from './site';
import { readVideoId } from './videoId';

export type * from './types';

const states: Record<string, YoutubeState> = {
  '-1': 'unstarted',
  '0': 'ended',
  '1': 'playing',
  '2': 'paused',
  '3': 'buffering',
  '5': 'video cued',
};

interface PlayerMessage {
  event?: string;
  info?: unknown;
}

function readMessage(data: unknown): PlayerMessage {
  try {
    return typeof data === 'string' ? ((JSON.parse(data) as PlayerMessage | null) ?? {}) : {};
  } catch {
    return {};
  }
}

/** The player's own page in a frame, steered by the messages that it understands. */
export function YoutubePlayer(props: YoutubePlayerProps) {
  const {
    ref,
    videoId,
    height,
    width,
    play = false,
    rel = false,
    controls = true,
    preventFullScreen = false,
    modestBranding = true,
    showClosedCaptions = false,
    touchable = true,
    accessibilityLabel = 'Video',
    testID,
  } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useLatest(props);

  const post = (message: object) =>
    frame.current?.contentWindow?.postMessage(JSON.stringify(message), '*');
  const command = (func: string, ...args: unknown[]) => post({ event: 'command', func, args });

  useImperativeHandle(ref, () => ({ seekTo: (seconds) => command('seekTo', seconds, true) }));

  useEffect(() => {
    command(play ? 'playVideo' : 'pauseVideo');
  }, [play]); // eslint-disable-line react-hooks/exhaustive-deps

  useEffect(() => {
    const onMessage = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) {
        return;
      }
      const { event, info } = readMessage(data);
      if (event === 'onReady' && latest.current.play) {
        command('playVideo');
      } else if (event === 'onError') {
        latest.current.onError?.(String(info));
      } else if (event === 'onStateChange') {
        const state = states[String(info)];
        if (state) {
          latest.current.onStateChange?.(state);
        }
        if (state === 'ended' && latest.current.loop) {
          command('seekTo', 0, true);
        }
      }
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, []); // eslint-disable-line react-hooks/exhaustive-deps

  const id = readVideoId(videoId);
  const parameters = new URLSearchParams({
    enablejsapi: '1',
    playsinline: '1',
    iv_load_policy: '3',
    rel: rel ? '1' : '0',
    controls: controls ? '1' : '0',
    fs: preventFullScreen ? '0' : '1',
    modestbranding: modestBranding ? '1' : '0',
    cc_load_policy: showClosedCaptions ? '1' : '0',
    origin: window.location.origin,
  });

  return (
    <View
      style={{ height, width: width ?? '100%' }}
      pointerEvents={touchable ? 'auto' : 'none'}
      testID={testID}
    >
      {id ? (
        <iframe
          ref={frame}
          src={`${videoSite.playerUrl}${id}?${parameters.toString()}`}
          title={accessibilityLabel}
          style={{ border: 0, width: '100%', height: '100%' }}
          allow="autoplay; encrypted-media; fullscreen"
          allowFullScreen={!preventFullScreen}
          onLoad={() => {
            post({ event: 'listening' });
            ['onReady', 'onStateChange', 'onError'].forEach((name) =>
              command('addEventListener', name),
            );
          }}
        />
      ) : null}
    </View>
  );
}
