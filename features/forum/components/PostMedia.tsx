/*
 * Shows a post's pictures and videos in a carousel with the crop's tag laid over it, or the tag by
 * itself when there is no media. The caller decides what a press does, and handing over
 * `onYoutubePress` also changes how YouTube videos behave here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PostImageCarousel, Touchable, ZUDImage } from '@/components';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import type { PostData } from '../types';

interface PostMediaProps {
  post: PostData;
  onImagePress: () => void;
  onVideoPress: () => void;
  /** In a list a video plays only once its post is open. */
  onYoutubePress?: () => void;
}

/** The pictures of a question, with the crop that it is about. */
export function PostMedia({ post, onImagePress, onVideoPress, onYoutubePress }: PostMediaProps) {
  const { id, media } = post;
  // Without media there is no picture to lie on, so the tag gets a strip of its own, 45 high.
  if (!media.length) {
    return (
      <View style={styles.strip}>
        <CropTag crop={post.crops[0]} />
      </View>
    );
  }
  // One YouTube entry among several pictures is enough to make this true, and then the whole
  // carousel gets the outer press handler.
  const isYoutube = media.some(({ mediaType }) => mediaType === 'youtube');
  const carousel = (
    <PostImageCarousel
      // A reused row starts at the first picture of its new post. A single one is just another.
      key={media.length > 1 ? id : undefined}
      postedImages={media}
      onImagePress={onImagePress}
      onVideoPress={onVideoPress}
      disableYouTubePlay={!!onYoutubePress}
    />
  );
  // Playing is disabled in the carousel by the same prop that wraps it here, so a press can open
  // the post instead. The tag above lets touches through (`pointerEvents: 'none'`) and doesn't
  // block the picture under it.
  return (
    <View>
      {isYoutube && onYoutubePress ? (
        <Touchable pressedOpacity={0.9} onPress={onYoutubePress} accessibilityLabel={post.title}>
          {carousel}
        </Touchable>
      ) : (
        carousel
      )}
      <View style={styles.overPicture}>
        <CropTag crop={post.crops[0]} />
      </View>
    </View>
  );
}

function CropTag({ crop }: { crop: PostData['crops'][number] | undefined }) {
  // `crops[0]` is undefined for a post without crops; then no tag is drawn.
  if (!crop) return null;
  return (
    <View style={styles.tag}>
      <ZUDImage imageUrl={crop.extraAttributes?.imageUrl} imageStyle={styles.crop} />
      <Text style={[globalStyles.defaultSmallText, styles.name]}>{crop.cropName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 45, justifyContent: 'center', alignItems: 'flex-start', paddingLeft: 15 },
  overPicture: { position: 'absolute', left: 15, bottom: 20, pointerEvents: 'none' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  crop: { width: 24, height: 24 },
  name: { fontFamily: appFonts.mediumFont },
});
