/*
 * Shows how media are picked, listed and viewed at full size. The composer keeps its own list of
 * picked files, while the section keeps which viewer is open; pressing a picture in the composer,
 * the post carousel or the banner carousel opens the picture viewer, and a video opens the other
 * one. Sharing and sound stand apart from that state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  CameraTile,
  openCameraToCaptureImageHandler,
  openCameraToCaptureVideoHandler,
  openGalleryToSelectImageHandler,
  openGalleryToSelectVideoHandler,
  playSound,
  PostImageCarousel,
  ZUDButton,
  ZUDCarousel,
  ZUDImageViewer,
  ZUDShare,
  ZUDVideoViewer,
  type FileData,
  type MediaItem,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { images } from '@/src/assets/images';

import { addressOf } from '../samples';
import { Specimen } from '../Specimen';

/**
 * Goes to the tiles and to both video handlers, so that what a tile is told and what the camera or
 * gallery is asked for stay the same.
 */
const videoDuration = 15;
const maxImageCount = 3;

/** A composer's media: what was picked is shown and can be taken off again. */
function Composer({ onLook }: { onLook: () => void }) {
  // Items are told apart by mediaUrl alone: taking one off removes each entry with that address,
  // so a file picked twice goes entirely. With an empty list the carousel isn't drawn at all.
  const [media, setMedia] = useState<MediaItem[]>([]);
  // Takes the kind first and the file later, so attach('image') can be given straight to then. The
  // file's own data isn't asked for its kind; the tile that was pressed decides it.
  const attach = (mediaType: MediaItem['mediaType']) => (file?: FileData) => {
    // Without a file the list stays as it was. Picking takes time, so the new item is added to the
    // list as it is when the file arrives, not as it was at the press; otherwise an item added or
    // removed meanwhile would be lost or come back.
    if (file) setMedia((held) => [...held, { mediaUrl: file.filePath, mediaType }]);
  };
  // Shared by the two working tiles, so both see the whole list, pictures and videos together. The
  // third tile gets none of this, as it only shows the disabled look.
  const tile = { postMediaData: media, isNetworkConnected: true, maxImageCount, videoDuration };
  return (
    <>
      <View style={styles.row}>
        <CameraTile
          {...tile}
          iconName="image"
          title={appStrings.image}
          modalTitle={appStrings.chooseimagefrom}
          onCameraPress={() => void openCameraToCaptureImageHandler(true, 50).then(attach('image'))}
          onGalleryPress={() =>
            void openGalleryToSelectImageHandler(true, 50).then(attach('image'))
          }
        />
        <CameraTile
          {...tile}
          iconName="video"
          title={appStrings.video}
          modalTitle={appStrings.choosevideofrom}
          isNoteRequired
          onCameraPress={() =>
            void openCameraToCaptureVideoHandler(videoDuration).then(attach('video'))
          }
          onGalleryPress={() =>
            void openGalleryToSelectVideoHandler(videoDuration).then(attach('video'))
          }
        />
        <CameraTile iconName="video" title={appStrings.video} disablePress />
      </View>
      {media.length > 0 && (
        <PostImageCarousel
          fromPranel
          postedImages={media}
          widthReduced={30}
          onImagePress={onLook}
          deletePostedImage={(address) =>
            setMedia((held) => held.filter(({ mediaUrl }) => mediaUrl !== address))
          }
        />
      )}
    </>
  );
}

export function ViewerSection() {
  // Holds the open viewer's name, or undefined when both are closed. One value instead of two
  // flags means that the viewers can't be open together.
  const [viewer, setViewer] = useState<'pictures' | 'video'>();
  const pictures = [images.sprayingImg, images.harvestingImg, images.stepsImg].map(addressOf);
  // Index 1 becomes the video, so the post carousel has both kinds: image, video, image. The video
  // viewer below takes pictures[1], the same item, so the two places must change together.
  const media: MediaItem[] = pictures.map((mediaUrl, index) => ({
    mediaUrl,
    mediaType: index === 1 ? 'video' : 'image',
  }));
  // Ignores its arguments, so either viewer can only close through it, whatever flag it passes.
  const close = () => setViewer(undefined);
  // The banners used here are declared further down the module. That works because the component
  // is drawn only after the whole module has run; reading them while it loads would throw.
  return (
    <>
      <Specimen title="CameraTile">
        <Composer onLook={() => setViewer('pictures')} />
      </Specimen>
      <Specimen title="PostImageCarousel" style={styles.wide}>
        <PostImageCarousel
          postedImages={media}
          onImagePress={() => setViewer('pictures')}
          onVideoPress={() => setViewer('video')}
        />
      </Specimen>
      <Specimen title="ZUDCarousel" style={styles.wide}>
        <ZUDCarousel
          carouselData={banners}
          isAutoScroll
          imageResizeMode="cover"
          onBannerPress={() => setViewer('pictures')}
        />
      </Specimen>
      <Specimen title="ZUDShare, playSound" style={styles.row}>
        <ZUDShare
          linkType="news"
          linkId="gallery"
          linkFormat="UNGUESSABLE"
          linkName="Ravko Tivoran News"
        />
        <ZUDShare
          linkType="news"
          linkId="gallery"
          linkFormat="UNGUESSABLE"
          linkName="Ravko Tivoran News"
          displayText={false}
          iconColor={appColors.sfPrimaryColor}
        />
        <ZUDButton title={appStrings.claps} onSelect={() => playSound('clap.wav')} />
      </Specimen>
      <ZUDImageViewer
        title={appStrings.image}
        imagesArray={pictures.map((url) => ({ url }))}
        modalVisibleFlag={viewer === 'pictures'}
        setModalVisibleFlag={close}
      />
      <ZUDVideoViewer
        title={appStrings.video}
        videoUrl={pictures[1] ?? ''}
        modalVisibleFlag={viewer === 'video'}
        setModalVisibleFlag={close}
      />
    </>
  );
}

/** One list for good: a new one would start the carousel's clock again. */
const banners = [images.plantingImg, images.ploughingImg, images.harvestingImg].map(
  (picture, id) => ({ id, imageUrl: addressOf(picture) }),
);

/**
 * The carousels reach 15 beyond the specimen on each side. The row style serves the composer's
 * tiles as well as the share buttons, and wraps when they don't fit the width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, marginBottom: 10 },
  wide: { marginHorizontal: -15 },
});
