/*
 * Shows one comment on an ad with its author, its text and a clap button, and adds edit and delete
 * if the signed-in user wrote it. Claps and the comment's very presence are read through wishes
 * named after the comment's id, so the tile can change or vanish without a new comment object.
 * Presses are handed to the caller, which does the actual work.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { CommentText, playSound, Touchable, useWish, useWishAmong } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { images } from '@/src/assets/images';

import type { AdComment } from '../types';
import { commentClap, ownComment } from '../wishNames';
import { ActionButton } from './ActionButton';
import { AuthorHead } from './AuthorHead';

interface AdCommentTileProps {
  commentData: AdComment;
  /** The signed-in user: only her own comments can be changed. */
  userId: string;
  /**
   * isLike is the wanted state. Edit and delete get the whole comment instead of its id.
   */
  onAdCommentClap: (commentId: string, isLike: boolean) => void;
  onCommentDelete: (comment: AdComment) => void;
  onCommentEdit: (comment: AdComment) => void;
}

/**
 * With memo, a new render of the list redraws only tiles whose props have changed. This works only
 * if the caller keeps the three callbacks and the comment objects the same between renders.
 */
export const AdCommentTile = memo(function AdCommentTile({
  commentData: comment,
  userId,
  onAdCommentClap,
  onCommentDelete,
  onCommentEdit,
}: AdCommentTileProps) {
  const claps = useWishAmong(commentClap(comment.id), comment.upvotes);
  const isClapped = claps.includes(userId);
  // The second argument is the value without a wish: a comment counts as present until something
  // else is noted under its name.
  const isThere = useWish(ownComment(comment.id), true);
  // This early return has to stay below the hooks, which must run in the same order on each
  // render.
  if (!isThere) return null;
  return (
    <View style={styles.tile} testID="adComment">
      <View style={styles.head}>
        <AuthorHead authors={comment.users} writtenAt={comment.commentedAt} />
        {comment.userId === userId && (
          <>
            <IconAction
              image={images.editIcon}
              id="edit"
              label={appStrings.edit}
              onPress={() => onCommentEdit(comment)}
            />
            <IconAction
              image={images.deleteIcon}
              id="delete"
              label={appStrings.delete}
              onPress={() => onCommentDelete(comment)}
            />
          </>
        )}
      </View>
      <CommentText markup={comment.commentFormat} style={styles.text} />
      <ActionButton
        isRow
        shrinks
        image={isClapped ? images.clapIcon : images.unClapIcon}
        title={`${claps.length}${appStrings.claps}`}
        isSelected={isClapped}
        testID="clapComment"
        onPress={() => {
          // Played at once, for giving a clap and for taking it back.
          playSound('clap.wav');
          onAdCommentClap(comment.id, !isClapped);
        }}
      />
    </View>
  );
});

interface IconActionProps {
  image: number;
  id: string;
  label: string;
  onPress: () => void;
}

/**
 * The picture is hidden from screen readers, so the label on the touchable is all that they can
 * announce; id serves only as the test handle.
 */
const IconAction = ({ image, id, label, onPress }: IconActionProps) => (
  <Touchable onPress={onPress} testID={id} accessibilityLabel={label} style={styles.action}>
    <Image source={image} resizeMode="contain" style={globalStyles.icon20} accessible={false} />
  </Touchable>
);

/**
 * The action style gives edit and delete a full touch target each way, with the smaller icon
 * centred in it.
 */
const styles = StyleSheet.create({
  tile: {
    paddingTop: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  action: {
    width: touchTarget,
    height: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { marginTop: 6, marginLeft: 50 },
});
