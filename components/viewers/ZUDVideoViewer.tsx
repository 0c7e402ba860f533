/*
 * Plays one video on the full screen by loading its address in a `WebView` below the header that
 * `ViewerModal` draws. Title, visibility and closing go to that modal untouched; only `videoUrl`
 * is used here.
 */
import { StyleSheet } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { WebView } from '@/platform/webView';

import { ViewerModal, type ViewerProps } from './ViewerModal';

interface ZUDVideoViewerProps extends ViewerProps {
  /** A complete address. */
  videoUrl: string;
}

export function ZUDVideoViewer({ videoUrl, ...viewer }: ZUDVideoViewerProps) {
  return (
    <ViewerModal {...viewer}>
      <WebView
        url={videoUrl}
        // A composer shows what was just picked.
        allowsLocalFile
        layer="hardware"
        spinnerColor={appColors.white}
        accessibilityLabel={appStrings.video}
        style={styles.video}
      />
    </ViewerModal>
  );
}

/**
 * Transparent, so that the dark ground of the modal shows around the video.
 */
const styles = StyleSheet.create({ video: { flex: 1, backgroundColor: 'transparent' } });
