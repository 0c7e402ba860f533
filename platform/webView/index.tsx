import { useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { linking } from '../linking';
import { isForTalk, readAppLink } from './appLinks';
import { onlyShowable } from './onlyShowable';
import { readSending, sendingScript } from './sending';
import type { WebViewProps } from './types';

export type * from './types';

/** What the web view loads by itself; a link to anything else is for an app. */
const ownForm = /^(https?|about|blob|data):/i;

function Page({
  ref,
  url,
  userAgent = 'QuorviaNativeApp',
  onNavigationChange,
  onError,
  onAppAsked,
  opensEveryApp = false,
  onSending,
  renderError,
  spinnerColor,
  cacheEnabled = true,
  showsVerticalScrollBar = true,
  allowsLocalFile = false,
  layer = 'none',
  accessibilityLabel,
  testID,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const shownPage = useRef(url);
  /** A new number makes a new view. */
  const [{ address, number }, setTarget] = useState({ address: url, number: 0 });
  const load = (next: string) => {
    if (next === address) {
      // The view has moved on from its address by itself, so the same one must be set by script.
      view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(next)}; true;`);
    } else {
      setTarget({ address: next, number });
    }
  };
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    load,
  }));

  const isOwn = (next: string) => ownForm.test(next) || (allowsLocalFile && /^file:/i.test(next));
  const openApp = async (link: string) => {
    const { app, page } = readAppLink(link, opensEveryApp);
    // Not asked beforehand: Android answers that only for the apps that the manifest names.
    const hasOpened =
      !!app &&
      (await linking.open(app).then(
        () => true,
        () => false,
      ));
    // She pays in that app, and the page hears of it later.
    if (hasOpened && !isForTalk(app)) onSending?.(true, shownPage.current);
    if (page && !hasOpened) load(page);
    else if (app) onAppAsked?.(hasOpened);
  };

  return (
    <NativeWebView
      key={number}
      ref={view}
      source={{ uri: address }}
      userAgent={userAgent}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: next }) => {
        if (isOwn(next)) return true;
        void openApp(next);
        return false;
      }}
      allowFileAccess={allowsLocalFile}
      // Links that ask for a window of their own stay in this one.
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures
      allowsFullscreenVideo
      cacheEnabled={cacheEnabled}
      startInLoadingState={!!spinnerColor}
      renderLoading={() => (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={spinnerColor} />
        </View>
      )}
      showsVerticalScrollIndicator={showsVerticalScrollBar}
      androidLayerType={layer}
      onNavigationStateChange={(state) => {
        if (isOwn(state.url)) shownPage.current = state.url;
        onNavigationChange?.(state);
      }}
      onError={(event) => {
        const { url: failed, description } = event.nativeEvent;
        if (isOwn(failed)) {
          onError?.(description);
          return;
        }
        // The view waits a quarter of a second for the answer above, then it tries the link itself.
        event.preventDefault();
        view.current?.goBack();
      }}
      // Android takes the memory of a page that a payment app covers, and leaves an empty view. A page
      // that has crashed twice would do so again.
      onRenderProcessGone={({ nativeEvent: { didCrash } }) => {
        if (!didCrash || number === 0) {
          setTarget({ address: shownPage.current, number: number + 1 });
        }
      }}
      {...(onSending && {
        injectedJavaScriptBeforeContentLoaded: sendingScript,
        injectedJavaScript: sendingScript,
        onMessage: ({ nativeEvent }) => {
          const told = readSending(nativeEvent.data);
          if (told) onSending(told.isSending, told.url);
        },
      })}
      renderError={renderError}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={style}
    />
  );
}

export const WebView = onlyShowable(Page);

const styles = StyleSheet.create({
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
