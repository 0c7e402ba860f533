import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useLatest } from '../useLatest';
import { onlyShowable } from './onlyShowable';
import { readSending } from './sending';
import type { WebViewProps } from './types';

export type * from './types';

function Page({
  ref,
  url,
  onNavigationChange,
  onSending,
  spinnerColor,
  accessibilityLabel = 'Web page',
  testID,
  style,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The pages seen in this frame, as far as it lets us know. */
  const trail = useRef({ pages: [url], index: 0, title: '' });
  /** A new number makes a new frame: its steps then stay out of the browser's own history. */
  const [target, setTarget] = useState({ url, number: 0 });
  const [loading, setLoading] = useState(true);

  const latestChange = useLatest(onNavigationChange);
  const latestSending = useLatest(onSending);

  const report = (isLoading: boolean) => {
    const { pages, index, title } = trail.current;
    latestChange.current?.({
      url: pages[index] ?? url,
      title,
      loading: isLoading,
      canGoBack: index > 0,
      canGoForward: index < pages.length - 1,
    });
  };

  useEffect(() => report(true), [target]); // eslint-disable-line react-hooks/exhaustive-deps

  useEffect(() => {
    const onMessage = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      const told = readSending(data);
      if (told) latestSending.current?.(told.isSending, told.url);
      if (data?.type !== 'navigation') return;
      const next = String(data.url);
      const { pages, index } = trail.current;
      trail.current =
        pages[index] === next
          ? { pages, index, title: String(data.title ?? '') }
          : {
              pages: [...pages.slice(0, index + 1), next],
              index: index + 1,
              title: String(data.title ?? ''),
            };
      report(true);
      report(false);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, []); // eslint-disable-line react-hooks/exhaustive-deps

  const show = (pages: string[], index: number) => {
    trail.current = { pages, index, title: '' };
    setLoading(true);
    setTarget(({ number }) => ({ url: pages[index] ?? url, number: number + 1 }));
  };
  const step = (by: number) => {
    const { pages, index } = trail.current;
    if (pages[index + by] !== undefined) {
      show(pages, index + by);
    }
  };
  useImperativeHandle(ref, () => ({
    goBack: () => step(-1),
    goForward: () => step(1),
    reload: () => show(trail.current.pages, trail.current.index),
    load: (next) => {
      const { pages, index } = trail.current;
      show([...pages.slice(0, index + 1), next], index + 1);
    },
  }));

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe
        key={target.number}
        ref={frame}
        src={target.url}
        title={accessibilityLabel}
        style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        // Shop pages like to take over the whole window; here they may not.
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-modals"
        allow="autoplay; fullscreen; encrypted-media"
        onLoad={() => {
          setLoading(false);
          report(false);
        }}
      />
      {spinnerColor && loading ? (
        <View style={[StyleSheet.absoluteFill, styles.loading]} pointerEvents="none">
          <ActivityIndicator size="large" color={spinnerColor} />
        </View>
      ) : null}
    </View>
  );
}

export const WebView = onlyShowable(Page);

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
