import { View } from 'react-native';
import type { YoutubePlayerProps } from '../types';

/** An empty box; tests fire its events by their names. */
export function YoutubePlayer({
  accessibilityLabel = 'Video',
  testID = 'youtube-player',
}: YoutubePlayerProps) {
  return <View accessibilityLabel={accessibilityLabel} testID={testID} />;
}
