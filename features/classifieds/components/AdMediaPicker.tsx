/*
 * Lets a seller add photos and a video to an ad, and shows what is attached and what still waits
 * for its upload. The parent owns both lists; a pick, a new try or a removal is only reported
 * through callbacks. Waiting files are drawn as cards with their own upload state, and uploaded
 * media in a carousel that opens the full-screen viewers.
 */
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  Icon,
  IconButton,
  MediaTiles,
  PostImageCarousel,
  Touchable,
  useIsRunning,
  useMediaPicker,
  useMediaViewers,
  useRetryOnline,
  ZUDImage,
  type FileData,
  type PickKind,
} from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { showFailure } from '@/core/toasts';
import { files } from '@/platform/files';

import type { AdMedia } from '../types';

/**
 * "video/mp4" gives "video"; whatever does not begin with "video" counts as an image.
 */
const mediaTypeOf = ({ fileType }: FileData) =>
  fileType.startsWith('video') ? ('video' as const) : ('image' as const);

interface AdMediaPickerProps {
  /** Names the ad: a photo that was taken for one must not come back to another. */
  form: string;
  media: readonly AdMedia[];
  /** Picked, but not uploaded yet. */
  waitingFiles: readonly FileData[];
  /**
   * Reached in two ways: from the promise of a pick, and from the picker's onFound.
   */
  onPick: (file: FileData) => void;
  onTryAgain: (file: FileData) => void;
  onRemoveWaiting: (file: FileData) => void;
  /**
   * Uploaded media are removed by address, whereas a waiting file has none yet and is handed back
   * whole.
   */
  onRemove: (mediaUrl: string) => void;
}

/** The photos and the one video of an ad. */
export function AdMediaPicker({
  form,
  media,
  waitingFiles,
  onPick,
  onTryAgain,
  onRemoveWaiting,
  onRemove,
}: AdMediaPickerProps) {
  // With no settings at all both defaults hold. With only maxImageCount set to 8, the result is 20
  // and 8. A default replaces undefined, not null.
  const { videoDuration = 20, maxImageCount = 5 } =
    useAppSelector(({ auth }) => auth.appSettings.ravkoBazaarSettings) ?? {};
  // The form goes along as the place, so that a file reported through onFound belongs to this ad.
  // It is handled just like one picked directly.
  const pick = useMediaPicker(videoDuration, { place: form, onFound: onPick });
  // Gets the uploaded media only, so a waiting file cannot be opened in full screen.
  const viewers = useMediaViewers(media, { images: appStrings.images, video: appStrings.video });

  // A pick that yields no file is ignored. showFailure, as the second argument of then, handles a
  // rejected pick but not an error thrown by onPick.
  const cameraGalleryHandler = (kind: PickKind) =>
    void pick(kind).then((file) => file && onPick(file), showFailure);

  // Waiting files are counted together with the uploaded ones: three uploaded photos and one
  // waiting make four entries to hold against the maximum. The file path is the key of a waiting
  // card, so two waiting files must not share one.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
        {appStrings.admediadescription}
      </Text>
      <View style={styles.tiles}>
        <MediaTiles
          attached={[...media, ...waitingFiles.map((file) => ({ mediaType: mediaTypeOf(file) }))]}
          videoDuration={videoDuration}
          maxImageCount={maxImageCount}
          onPick={cameraGalleryHandler}
        />
      </View>
      {waitingFiles.length > 0 && (
        <ScrollView horizontal contentContainerStyle={styles.waiting}>
          {waitingFiles.map((file) => (
            <WaitingMedium
              key={file.filePath}
              file={file}
              onTryAgain={() => onTryAgain(file)}
              onRemove={() => onRemoveWaiting(file)}
            />
          ))}
        </ScrollView>
      )}
      {media.length > 0 && (
        <PostImageCarousel
          fromPranel
          postedImages={media}
          widthReduced={30}
          deletePostedImage={onRemove}
          onImagePress={viewers.showImages}
          onVideoPress={viewers.showVideo}
        />
      )}
      {viewers.element}
    </View>
  );
}

interface WaitingMediumProps {
  file: FileData;
  /**
   * Runs on a press and also through useRetryOnline, so it must not rely on the seller having
   * asked for it.
   */
  onTryAgain: () => void;
  onRemove: () => void;
}

/** Stays with the seller until it is uploaded. */
function WaitingMedium({ file, onTryAgain, onRemove }: WaitingMediumProps) {
  // The upload is looked up by file path, so it has to be run under that same path for the spinner
  // to appear.
  const isUploading = useIsRunning(file.filePath);
  // Switched off while an upload is running, so that the automatic retry does not start a second
  // one for the same file.
  useRetryOnline(!isUploading, onTryAgain);
  // The spinner takes the place of the retry button, so no new try can be pressed during an
  // upload. Removing stays possible in both states. A video gets an icon instead of a preview.
  return (
    <View style={styles.medium} testID="waitingMedium">
      {mediaTypeOf(file) === 'image' ? (
        <ZUDImage
          imageUrl={files.addressOf(file.filePath)}
          resizeMode="cover"
          imageStyle={styles.picture}
        />
      ) : (
        <View style={[styles.picture, styles.film]}>
          <Icon name="videocam" color={appColors.white} />
        </View>
      )}
      {isUploading ? (
        <View style={styles.state}>
          <ActivityIndicator color={appColors.sfPrimaryColor} />
        </View>
      ) : (
        <Touchable onPress={onTryAgain} testID="uploadAgain" style={styles.state}>
          <Icon name="refresh" size={18} color={appColors.sfPrimaryColor} />
          <Text style={[globalStyles.defaultSmallText, styles.again]}>{appStrings.tryagain}</Text>
        </Touchable>
      )}
      <IconButton
        icon={{ name: 'close' }}
        size={18}
        color={appColors.white}
        label={appStrings.delete}
        testID="removeWaiting"
        onPress={onRemove}
        style={styles.remove}
      />
    </View>
  );
}

/**
 * The spinner and the retry button share the state style, which gives both the same minimum
 * height. The hidden overflow clips the picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: 15 },
  title: { textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  waiting: { gap: 10 },
  medium: {
    width: 130,
    borderRadius: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  picture: { width: '100%', height: 90 },
  film: { alignItems: 'center', justifyContent: 'center', backgroundColor: appColors.corduroy },
  state: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 6,
  },
  again: { flexShrink: 1, color: appColors.sfPrimaryColor },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderBottomLeftRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
