import { ScrollView, StyleSheet, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions } from '@/core/theme';
import { YoutubePlayer } from '@/platform/youtube';
import { getYoutubePicture } from '@/platform/youtube/videoId';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { CardPart } from '../list/CardPart';
import type { MediaItem } from '../media/types';
import { ZUDImage } from '../media/ZUDImage';
import { PageDots } from './PageDots';
import { usePagedStrip } from './usePagedStrip';

interface PostImageCarouselProps {
  /** The composer's mode: what is attached can be taken off again. */
  fromPranel?: boolean;
  postedImages: readonly MediaItem[];
  onImagePress?: () => void;
  onVideoPress?: () => void;
  /** What the window's width loses to the margins around the strip. */
  widthReduced?: number;
  /** Shows only a picture of the video, and touches go through to the card around it. */
  disableYouTubePlay?: boolean;
  deletePostedImage?: (mediaUrl: string) => void;
}

const { deviceWidth, deviceHeight } = deviceDimensions;
const height = deviceHeight * 0.35;

/** The media of a post or an ad. */
export function PostImageCarousel(props: PostImageCarouselProps) {
  const { postedImages, fromPranel = false, disableYouTubePlay = false } = props;
  const [first] = postedImages;
  if (!first || !postedImages.some(({ mediaType }) => mediaType === 'youtube')) {
    return (
      <View style={styles.ground}>
        <CardPart height={height}>
          <MediaStrip {...props} />
        </CardPart>
      </View>
    );
  }
  if (disableYouTubePlay) {
    // A player is a whole page of its own: too much for a card in a list that never plays it.
    return (
      <View style={[styles.youtube, styles.video, styles.untouchable]}>
        <ZUDImage
          imageUrl={getYoutubePicture(first.mediaUrl)}
          imageStyle={styles.still}
          resizeMode="cover"
        />
        <PlayMark />
      </View>
    );
  }
  return (
    <View style={styles.youtube}>
      <YoutubePlayer
        videoId={first.mediaUrl}
        height={height}
        rel={false}
        loop
        accessibilityLabel={appStrings.video}
      />
      {fromPranel && <DeleteButton onPress={() => props.deletePostedImage?.(first.mediaUrl)} />}
    </View>
  );
}

function MediaStrip({
  fromPranel = false,
  postedImages,
  onImagePress,
  onVideoPress,
  widthReduced = 0,
  deletePostedImage,
}: PostImageCarouselProps) {
  const width = deviceWidth - widthReduced;
  const count = postedImages.length;
  const { page, showPage, stripProps } = usePagedStrip(count, width);
  const pages = postedImages.map(({ mediaUrl, mediaType }, index) => {
    const isVideo = mediaType === 'video';
    const name = isVideo ? appStrings.video : appStrings.image;
    return (
      // By place alone, so that a reused row draws its next photo into the same views.
      <View key={index} style={{ width }}>
        <Touchable
          pressedOpacity={0.9}
          onPress={() => (isVideo ? onVideoPress : onImagePress)?.()}
          testID={isVideo ? 'video' : 'image'}
          accessibilityLabel={count > 1 ? `${name} ${index + 1} / ${count}` : name}
          style={isVideo && styles.video}
        >
          <ZUDImage imageUrl={mediaUrl} resizeMode="cover" imageStyle={{ width, height }} />
          {isVideo && <PlayMark />}
        </Touchable>
        {fromPranel && <DeleteButton onPress={() => deletePostedImage?.(mediaUrl)} />}
      </View>
    );
  });
  // Most posts have one photo, and a long list is lighter without a strip around each.
  if (count === 1) return <View style={[styles.strip, { width }]}>{pages}</View>;
  return (
    <View style={[styles.strip, { width }]}>
      <ScrollView
        {...stripProps}
        // What was just attached or taken off is looked at from the start.
        onContentSizeChange={fromPranel ? () => showPage(0) : undefined}
      >
        {pages}
      </ScrollView>
      <PageDots count={count} page={page} />
    </View>
  );
}

const PlayMark = () => (
  <View style={styles.play} testID="video-icon">
    <Icon name="play-circle-outline" size={70} color={appColors.white} style={styles.playMark} />
  </View>
);

function DeleteButton({ onPress }: { onPress: () => void }) {
  return (
    <IconButton
      icon={{ name: 'delete' }}
      label={appStrings.delete}
      testID="delete"
      size={26}
      color={appColors.white}
      onPress={onPress}
      style={styles.delete}
    />
  );
}

const styles = StyleSheet.create({
  youtube: { height, backgroundColor: appColors.bodyColor },
  untouchable: { pointerEvents: 'none' },
  still: { width: '100%', height },
  // Also while the strip is still to be drawn.
  ground: { backgroundColor: appColors.bodyColor },
  strip: { height },
  // A video often has no picture of its own; the white mark needs something dark behind it.
  video: { backgroundColor: appColors.corduroy },
  play: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: deviceHeight * 0.28,
    alignItems: 'center',
    justifyContent: 'center',
  },
  playMark: { borderRadius: 35, backgroundColor: 'rgba(0,0,0,0.3)' },
  delete: {
    position: 'absolute',
    top: 10,
    right: 10,
    zIndex: 999,
    borderRadius: 22,
    backgroundColor: 'rgba(0,0,0,.5)',
  },
});
