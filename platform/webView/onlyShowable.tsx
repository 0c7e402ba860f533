import { useEffect, useRef, type ComponentType } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';

/** Pages of the web, and the phone's own files on request. */
const isShowable = (url: string, allowsLocalFile: boolean) =>
  (allowsLocalFile ? /^(https?:\/\/|file:|blob:)/i : /^https?:\/\//i).test(url);

/** Any other address counts as a page that can't be loaded. */
export const onlyShowable = (Page: ComponentType<WebViewProps>) =>
  function WebView(props: WebViewProps) {
    const { url, allowsLocalFile = false } = props;
    return isShowable(url, allowsLocalFile) ? (
      <Page key={url} {...props} />
    ) : (
      <Refused {...props} />
    );
  };

function Refused({ onError, renderError, style, testID }: WebViewProps) {
  const report = useRef(onError);
  useEffect(() => {
    report.current?.('This address is not shown here');
  }, []);
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {renderError?.()}
    </View>
  );
}
