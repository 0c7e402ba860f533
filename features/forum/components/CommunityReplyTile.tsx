/*
 * Draws one opened post in full, from its head and media down to the clap and share buttons. Media
 * addresses are completed from the app settings in the store and go to useMediaViewers, whose
 * handlers PostMedia calls when a picture or a video is pressed. What the viewers show is rendered
 * as the last child of the card. A clap travels the other way, up to the parent with the post's
 * id.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useMediaViewers, ZUDShare } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

import type { PostData } from '../types';
import { ClapButton } from './ClapButton';
import { PostCounts } from './PostCounts';
import { PostHead } from './PostHead';
import { PostMedia } from './PostMedia';

interface CommunityReplyTileProps {
  postData: PostData;
  /**
   * ClapButton supplies isLike and the tile adds the id. Memo compares props shallowly, so a
   * parent that passes a new function at each render has the tile drawn again each time.
   */
  onPostVoteClap: (postId: string, isLike: boolean) => void;
  allowProfileClick?: boolean;
}

/** The whole question, above its comments. */
export const CommunityReplyTile = memo(function CommunityReplyTile({
  postData,
  onPostVoteClap,
  allowProfileClick = true,
}: CommunityReplyTileProps) {
  const { id, title, description, media, upvotes } = postData;
  // Base, path and token are joined as they stand, so each must bring its own slash or question
  // mark: 'B/', 'p/1.jpg' and '?t' give 'B/p/1.jpg?t'.
  const mediaBaseUrl = useAppSelector(({ auth }) => auth.appSettings.mediaBaseUrl);
  const sasToken = useAppSelector(({ auth }) => auth.appSettings.sasToken);
  useLanguage();

  // Anything but a safe web address is a path in the media store: another farmer has sent it.
  const addressOf = ({ mediaUrl }: { mediaUrl: string }) =>
    mediaUrl.startsWith('https://') ? mediaUrl : `${mediaBaseUrl}${mediaUrl}${sasToken}`;
  // Works on copies, so postData keeps its short paths. Order and number stay those of
  // postData.media, the list that PostMedia draws from.
  const viewers = useMediaViewers(
    media.map((item) => ({ ...item, mediaUrl: addressOf(item) })),
    { images: title, video: title },
  );

  return (
    <View style={styles.card} testID="openedPost">
      <PostHead post={postData} allowProfileClick={allowProfileClick} />
      <PostMedia
        post={postData}
        onImagePress={viewers.showImages}
        onVideoPress={viewers.showVideo}
      />
      <View style={styles.texts}>
        <Text style={globalStyles.titleStyle}>{title}</Text>
        {!!description && <Text style={globalStyles.defaultText}>{description}</Text>}
      </View>
      <PostCounts post={postData} />
      <View style={styles.actions}>
        <ClapButton of={id} upvotes={upvotes} onVote={(isLike) => onPostVoteClap(id, isLike)}>
          <Text style={[globalStyles.defaultSmallText, styles.label]}>{appStrings.like}</Text>
        </ClapButton>
        <ZUDShare
          linkType="ravkoPranelReply"
          linkId={id}
          linkFormat="UNGUESSABLE"
          linkName="Ravko Pranel Post"
          textStyles={[globalStyles.defaultSmallText, styles.label]}
        />
      </View>
      {viewers.element}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: appColors.white },
  texts: { gap: 4, paddingTop: 12, paddingHorizontal: 15 },
  actions: {
    minHeight: touchTarget + 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 25,
  },
  label: { marginTop: 2, fontFamily: appFonts.mediumFont, color: appColors.dimGray },
});
