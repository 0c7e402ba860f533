import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CameraTile, PostImageCarousel, useMediaViewers } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { files } from '@/platform/files';

import type { Composer } from '../hooks/useComposer';
import type { PickKind } from '../hooks/useQuestionMedia';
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
  const { items, isConnected, isUploading, cameraGalleryHandler } = media;
  // A file that waits in the app's own folder has another address for those who draw it.
  const shown = items.map((item) => ({ ...item, mediaUrl: files.addressOf(item.mediaUrl) }));
  const viewers = useMediaViewers(shown, { images: title, video: title });

  const hasVideoPage = items.some(({ mediaType }) => mediaType === 'youtube');
  const pick = (kind: PickKind) => () => void cameraGalleryHandler(kind);
  const tile = {
    postMediaData: items,
    isNetworkConnected: isConnected,
    videoDuration,
    maxImageCount,
    disablePress: hasVideoPage,
  };
  const remove = (address: string) => {
    const item = items[shown.findIndex(({ mediaUrl }) => mediaUrl === address)];
    if (item) void media.deletePostedImageHandler(item);
  };

  return (
    <View style={styles.block}>
      <View style={styles.tiles}>
        <CameraTile
          {...tile}
          title={appStrings.image}
          modalTitle={appStrings.chooseimagefrom}
          iconName="image"
          onGalleryPress={pick('imagePicker')}
          onCameraPress={pick('imageCapture')}
        />
        <CameraTile
          {...tile}
          title={appStrings.video}
          modalTitle={appStrings.choosevideofrom}
          iconName="video"
          isNoteRequired
          onGalleryPress={pick('videoPicker')}
          onCameraPress={pick('videoCapture')}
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
