import * as Application from 'expo-application';
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import YoutubeIframe, { type YoutubeIframeRef } from 'react-native-youtube-iframe';
import type { YoutubePlayerProps, YoutubeState } from './types';
import { readVideoId } from './videoId';

export type * from './types';

/** The player refuses pages without an address of their own; an app names itself by its id. */
const pageAddress = `https://${Application.applicationId ?? 'localhost'}`;

/** The player's page keeps to 16:9 by a padded box; without it the video fills the view. */
const fillScript = `
  var box = document.getElementsByClassName('container')[0];
  if (box) { box.style.position = 'static'; box.style.paddingBottom = '0'; }
  true;`;

const isPlayerPage = (url: string) =>
  url === 'about:blank' ||
  url.startsWith(pageAddress) ||
  /^https:\/\/www\.youtube(-nocookie)?\.com\/embed\//.test(url);

/**
 * The library stays at 2.3.0: the next release sends "play" and "pause" to the page's window, where
 * Android's web view doesn't deliver them.
 */
export function YoutubePlayer({
  ref,
  videoId,
  height,
  width,
  play = false,
  rel = false,
  loop = false,
  controls = true,
  preventFullScreen = false,
  modestBranding = true,
  showClosedCaptions = false,
  touchable = true,
  fillHeight = false,
  onStateChange,
  onError,
  accessibilityLabel = 'Video',
  testID,
}: YoutubePlayerProps) {
  const player = useRef<YoutubeIframeRef | null>(null);
  useImperativeHandle(ref, () => ({
    seekTo: (seconds) => player.current?.seekTo(seconds, true),
  }));
  const id = readVideoId(videoId);

  return (
    <View
      style={{ height, width: width ?? '100%' }}
      pointerEvents={touchable ? 'auto' : 'none'}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {id ? (
        <YoutubeIframe
          ref={player}
          videoId={id}
          height={height}
          width={width}
          play={play}
          useLocalHTML
          baseUrlOverride={pageAddress}
          initialPlayerParams={{
            rel,
            controls,
            preventFullScreen,
            showClosedCaptions,
            iv_load_policy: 3,
            ...{ modestbranding: modestBranding },
          }}
          onChangeState={(state: string) => {
            onStateChange?.(state as YoutubeState);
            if (loop && state === 'ended') {
              player.current?.seekTo(0, true);
            }
          }}
          onError={onError}
          // The slight transparency keeps some phones from crashing when the screen is left.
          webViewStyle={{ opacity: 0.99 }}
          webViewProps={{
            androidLayerType: 'hardware',
            injectedJavaScript: fillHeight ? fillScript : undefined,
            onShouldStartLoadWithRequest: ({ url }: { url: string }) => isPlayerPage(url),
          }}
        />
      ) : null}
    </View>
  );
}
