import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { onlyShowable } from './onlyShowable';
import type { WebViewProps } from './types';

export type * from './types';

function Page({
  ref,
  url,
  userAgent = 'QuorviaNativeApp',
  onNavigationChange,
  onError,
  renderError,
  showsLoading = false,
  cacheEnabled = true,
  showsVerticalScrollBar = true,
  allowsLocalFile = false,
  layer = 'none',
  accessibilityLabel,
  testID,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [address, setAddress] = useState(url);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      goForward: () => view.current?.goForward(),
      reload: () => view.current?.reload(),
      load: (next) => {
        if (next === address) {
          // The view has moved on from its address by itself, so the same one must be set by script.
          view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(next)}; true;`);
        } else {
          setAddress(next);
        }
      },
    }),
    [address],
  );

  return (
    <NativeWebView
      ref={view}
      source={{ uri: address }}
      userAgent={userAgent}
      // Links of other schemes (a phone number, a payment app) go to the phone.
      originWhitelist={
        allowsLocalFile ? ['http://*', 'https://*', 'file://*'] : ['http://*', 'https://*']
      }
      allowFileAccess={allowsLocalFile}
      // Links that ask for a window of their own stay in this one.
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures
      allowsFullscreenVideo
      cacheEnabled={cacheEnabled}
      startInLoadingState={showsLoading}
      showsVerticalScrollIndicator={showsVerticalScrollBar}
      androidLayerType={layer}
      onNavigationStateChange={onNavigationChange}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      renderError={renderError}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={style}
    />
  );
}

export const WebView = onlyShowable(Page);
