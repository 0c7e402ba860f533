import { View } from 'react-native';
import type { WebViewProps } from '../types';

/** An empty box; tests fire its events by their names. */
export function WebView({ accessibilityLabel, testID = 'web-view' }: WebViewProps) {
  return <View accessibilityLabel={accessibilityLabel} testID={testID} />;
}
