/*
 * Draws one comment with its author, age, text and claps, and offers its author the means to edit
 * or delete it. It changes nothing itself: taps go to the callbacks of the parent, while the hooks
 * for wishes let a clap or a deletion show in the tile from what the farmer wants.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommentText, IconButton, useWish } from '@/components';
import { getDifferenceInDates } from '@/core/dates';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { openMemberPosts } from '../openMemberPosts';
import type { CommentData } from '../types';
import { ownComment } from '../wishNames';
import { ClapButton, useClaps } from './ClapButton';
import { MemberLine } from './MemberLine';

interface CommentTileProps {
  /** The signed-in farmer's id. */
  userId: string | null;
  commentData: CommentData;
  /** Of its post: then nothing is changed any more. */
  isSolved: boolean;
  /**
   * The tile is memoized, so the parent should pass callbacks that keep their identity; a new
   * function on each render would make every tile draw again.
   */
  onCommentVoteClap: (commentId: string, isLike: boolean) => void;
  onCommentDelete: (comment: CommentData) => void;
  onCommentEdit: (comment: CommentData) => void;
  onHyperLinkPress: (address: string) => void;
  /**
   * The id of the comment is added to the member's, so the parent knows in which comment the
   * mention was tapped.
   */
  onUserTagPress: (userId: string, commentId: string) => void;
  onDiseaseTagPress: (diseaseId: string) => void;
  allowProfileClick?: boolean;
}

/** One answer below a question. */
export const CommentTile = memo(function CommentTile({
  userId,
  commentData,
  isSolved,
  onCommentVoteClap,
  onCommentDelete,
  onCommentEdit,
  onHyperLinkPress,
  onUserTagPress,
  onDiseaseTagPress,
  allowProfileClick = true,
}: CommentTileProps) {
  const { id, userId: authorId, users, commentedAt, commentFormat, upvotes } = commentData;
  // Read with the same id and upvotes as ClapButton uses, so the number beside the thumb agrees
  // with whether it is filled.
  const claps = useClaps(id, upvotes);
  // With an empty users list the author is undefined; opening the member's posts still has
  // authorId to go by.
  const [author] = users;
  const isThere = useWish(ownComment(id), true);
  // The result isn't needed, only the hook's subscription: memo would otherwise keep the old words
  // while the props stay the same.
  useLanguage();
  // Has to come after all the hooks, since React needs them called in the same order on each
  // render, also for a hidden comment.
  if (!isThere) return null;
  return (
    <View style={styles.row} testID="commentRow">
      <MemberLine
        member={author}
        onPress={allowProfileClick ? () => openMemberPosts(authorId, author) : undefined}
        details={
          <Text style={[globalStyles.defaultSmallText, styles.age]}>
            {getDifferenceInDates(commentedAt)}
          </Text>
        }
      >
        {authorId === userId && !isSolved && (
          <>
            <IconButton
              icon={{ name: 'edit' }}
              label="edit"
              testID="editComment"
              size={18}
              color={appColors.dimGray}
              onPress={() => onCommentEdit(commentData)}
            />
            <IconButton
              icon={{ name: 'delete' }}
              label="delete"
              testID="deleteComment"
              size={18}
              color={appColors.dimGray}
              onPress={() => onCommentDelete(commentData)}
            />
          </>
        )}
      </MemberLine>
      <CommentText
        markup={commentFormat}
        onUserTagPress={(memberId) => onUserTagPress(memberId, id)}
        onDiseaseTagPress={onDiseaseTagPress}
        onHyperLinkPress={onHyperLinkPress}
        style={styles.text}
      />
      <ClapButton
        of={id}
        upvotes={upvotes}
        onVote={(isLike) => onCommentVoteClap(id, isLike)}
        style={styles.clap}
      >
        <Text style={[globalStyles.defaultSmallText, styles.claps]}>
          {claps.length} {appStrings.like}
        </Text>
      </ClapButton>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    paddingTop: 12,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  age: { color: appColors.grey },
  text: { marginTop: 8 },
  clap: { flexDirection: 'row', alignSelf: 'flex-start', gap: 6, paddingRight: 12 },
  claps: { color: appColors.dimGray },
});
