/*
 * Draws the row of tiles that attach media, a spinner during uploads, and a carousel of what is
 * attached. The composer owns the items and handlers; this component keeps two views of them, the
 * items themselves for the tiles and for removal, and copies with drawable addresses for the
 * carousel and the full-screen viewers.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { MediaTiles, PostImageCarousel, useMediaViewers } from '@/components';
import { useAppSelector } from '@/core/state';
import { appColors } from '@/core/theme';
import { files } from '@/platform/files';

import type { Composer } from '../hooks/useComposer';
import { YouTubeTile } from './YouTubeTile';

interface AttachMediaProps {
  media: Composer['media'];
  /** The question's, over the full-screen viewers. */
  title: string;
  /** Further tiles of the row. */
  children?: ReactNode;
}

/** What is attached to the question that is being written, and the tiles that attach more. */
export function AttachMedia({ media, title, children }: AttachMediaProps) {
  const videoDuration = useAppSelector(({ auth }) => auth.appSettings.videoDuration);
  const maxImageCount = useAppSelector(({ auth }) => auth.appSettings.ravkoPranelImageUploadCount);
  const { items, isUploading, cameraGalleryHandler } = media;
  // A file that waits in the app's own folder has another address for those who draw it.
  const shown = items.map((item) => ({ ...item, mediaUrl: files.addressOf(item.mediaUrl) }));
  const viewers = useMediaViewers(shown, { images: title, video: title });

  // Pictures and videos exclude a YouTube link, and the other way round. With one picture attached
  // the YouTube tile is disabled; with a link the media tiles are; with nothing attached both can
  // be pressed.
  const hasVideoPage = items.some(({ mediaType }) => mediaType === 'youtube');
  // The carousel reports the address it drew, which may differ from the item's own. Since shown
  // keeps the order of items, the index found in one fits the other. An unknown address gives
  // index -1, hence no item, and nothing is removed.
  const remove = (address: string) => {
    const item = items[shown.findIndex(({ mediaUrl }) => mediaUrl === address)];
    if (item) media.deletePostedImageHandler(item);
  };

  return (
    <View style={styles.block}>
      <View style={styles.tiles}>
        <MediaTiles
          attached={items}
          videoDuration={videoDuration}
          maxImageCount={maxImageCount}
          disablePress={hasVideoPage}
          onPick={(kind) => void cameraGalleryHandler(kind)}
        />
        <YouTubeTile
          disablePress={items.length > 0 && !hasVideoPage}
          onYouTubeLinkSave={media.onYouTubeLinkSaveHandler}
        />
        {children}
      </View>
      {isUploading && <ActivityIndicator color={appColors.sfPrimaryColor} testID="uploading" />}
      {items.length > 0 && (
        <PostImageCarousel
          fromPranel
          postedImages={shown}
          widthReduced={40}
          onImagePress={viewers.showImages}
          onVideoPress={viewers.showVideo}
          deletePostedImage={remove}
        />
      )}
      {viewers.element}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
