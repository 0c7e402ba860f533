/*
 * Shows an ad's comments in a bottom sheet, with a box below them for writing. The comments are
 * read first and the people who can be mentioned after them, both through the store. The writing
 * hook holds the text and calls save, which either posts a new comment or updates the edited one.
 * Deleting and clapping go through wish, which is given the wanted end state and the call that
 * brings it about.
 */
import { useCallback, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  BottomSheet,
  CommentComposer,
  Error,
  IconButton,
  RowGuard,
  SecondTapShield,
  useCommentWriting,
  useRead,
  wish,
  ZUDActivityIndicator,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles, isNarrowPhone } from '@/core/theme';
import { images } from '@/src/assets/images';

import {
  deleteAdCommentApi,
  getAdCommentsByAdIdApi,
  getAdUsersByAdIdApi,
  postAdCommentApi,
  updateAdCommentApi,
  updateAdCommentClapApi,
} from '../actions/comments';
import type { AdComment, ListContext } from '../types';
import { commentClap, ownComment } from '../wishNames';
import { AdCommentTile } from './AdCommentTile';

interface CommentModalProps {
  /** The ad. */
  postId: string;
  /** Brought into view once the comments are there. */
  commentId?: string | null;
  /** The list or screen from which it was opened. */
  commentContext: ListContext;
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
}

/** The comments of an ad, and the box to write one. */
export function CommentModal({
  postId,
  commentId,
  commentContext,
  showModal,
  setShowModal,
}: CommentModalProps) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  // The store has one slot for comments, whichever ad they belong to, so select checks the owner.
  // With ad 5 here and the comments of ad 9 in the slot it gives undefined, which the list below
  // treats as not there yet.
  const comments = useRead(postId, (signal) => dispatch(getAdCommentsByAdIdApi(postId, signal)), {
    // A push may open those of another ad above this sheet.
    select: ({ ravkoBazaar }) =>
      ravkoBazaar.commentedAdId === postId ? ravkoBazaar.adComments : undefined,
  });
  // Whoever has commented can be mentioned, so they are read after the comments.
  const people = useRead(
    comments.data && !comments.isLoading ? postId : false,
    (signal) => dispatch(getAdUsersByAdIdApi(postId, signal)),
    { select: ({ ravkoBazaar }) => ravkoBazaar.adUsers },
  );

  const list = useRef<ScrollView>(null);
  const composer = useRef<{ focus: () => void }>(null);
  // A ref, since it changes during layout and nothing has to be drawn again for it. Its value is
  // settled at the first mount: a commentId that arrives later isn't scrolled to.
  const isSought = useRef(!!commentId);
  // Stays set after the deletion. It is the key of the shield, so deleting another comment mounts
  // a new shield.
  const [deletedId, setDeletedId] = useState<string>();
  const writing = useCommentWriting({
    about: `ad ${postId}`,
    comments,
    scrollToOwn: () => list.current?.scrollToEnd({ animated: true }),
    // An editedId means that an existing comment is being changed, and the update needs only that
    // id. A new comment needs the ad, and the context from which the sheet was opened. If the
    // dispatch rejects, the success event is skipped and the error goes on to the caller.
    save: async (written, editedId) => {
      const kind = editedId ? 'edit' : 'create';
      logUserEvent('ravko_bazaar_comment_reply', postId, kind, 'save');
      await dispatch(
        editedId
          ? updateAdCommentApi(editedId, written)
          : postAdCommentApi(postId, written, commentContext),
      );
      logUserEvent('ravko_bazaar_comment_reply', postId, kind, 'success');
    },
  });
  // The close button and the sheet's own onClose both come through here, so the writing is left
  // before the parent is told to hide the sheet.
  const close = () => {
    writing.leave();
    setShowModal(false);
  };

  // Taken out of their objects so that the callbacks below depend on the functions alone. The
  // objects themselves may be new on each render, which would give every tile new handlers.
  const { reload } = comments;
  const { edit } = writing;
  const onCommentEdit = useCallback(
    (comment: AdComment) => {
      edit(comment);
      composer.current?.focus();
    },
    [edit],
  );
  const deleteAdCommentHandler = useCallback(
    ({ id }: AdComment) => {
      setDeletedId(id);
      // False is the wanted state: the comment is to be gone. The promise is dropped with void, as
      // the press doesn't wait for it.
      void wish(ownComment(id), false, async () => {
        await dispatch(deleteAdCommentApi(postId, id, commentContext));
        // Comes after the awaited deletion; a read started sooner could still bring the deleted
        // comment along.
        reload();
      });
    },
    [dispatch, postId, commentContext, reload],
  );
  // Sends the state that wish hands over as isWanted, not the isLike of this press, so wish
  // decides what goes out.
  const adCommentClapHandler = useCallback(
    (id: string, isLike: boolean) =>
      void wish(commentClap(id), isLike, (isWanted) =>
        dispatch(updateAdCommentClapApi(id, isWanted)),
      ),
    [dispatch],
  );

  const renderCommentsSection = () => {
    // Data is looked at before the failure, so comments that are there stay visible even if
    // hasFailed is set. Error and spinner are for having nothing to show.
    if (!comments.data) {
      return comments.hasFailed ? (
        <Error tryAgainHandler={reload} />
      ) : (
        <ZUDActivityIndicator iconSize="large" />
      );
    }
    // An empty array is truthy, so an ad without comments passes the check above and ends up here.
    if (!comments.data.length) {
      return (
        <View style={styles.empty}>
          <Image
            source={images.noCommentsIcon}
            resizeMode="contain"
            style={globalStyles.icon120}
            accessible={false}
          />
          <Text style={[globalStyles.defaultText, styles.emptyText]}>
            {appStrings.nocommentsyet}
          </Text>
        </View>
      );
    }
    return (
      <ScrollView ref={list} keyboardShouldPersistTaps="handled" testID="adComments">
        {comments.data.map((comment) => (
          <View
            key={comment.id}
            onLayout={({ nativeEvent }) => {
              // A row's place is known only once it is laid out, so the scroll starts from here.
              // The row is a direct child of the scroll content, which makes its y the offset to
              // scroll to.
              if (!isSought.current || comment.id !== String(commentId)) return;
              // onLayout fires again when a row's size or place changes. Without this, a later
              // change in the list would pull the reader back to the sought comment.
              isSought.current = false;
              list.current?.scrollTo({ y: nativeEvent.layout.y, animated: true });
            }}
          >
            <RowGuard
              item={comment}
              render={() => (
                <AdCommentTile
                  commentData={comment}
                  userId={userId}
                  onAdCommentClap={adCommentClapHandler}
                  onCommentDelete={deleteAdCommentHandler}
                  onCommentEdit={onCommentEdit}
                />
              )}
            />
          </View>
        ))}
      </ScrollView>
    );
  };

  return (
    <BottomSheet visible={showModal} onClose={close} keepsOpen style={styles.sheet}>
      <View style={styles.head}>
        <IconButton
          icon={{ name: 'close' }}
          size={isNarrowPhone ? 24 : 26}
          label={appStrings.close}
          testID="closeComments"
          onPress={close}
        />
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {appStrings.comments}
          {comments.data && ` (${comments.data.length})`}
        </Text>
      </View>
      <View style={styles.list}>
        {renderCommentsSection()}
        {/* The next comment comes up under her finger. */}
        {deletedId && <SecondTapShield key={deletedId} />}
      </View>
      <CommentComposer
        ref={composer}
        value={writing.text}
        onChange={writing.setText}
        onSend={writing.send}
        isSending={writing.isSending}
        people={people.data?.map(({ id, name, profilepic }) => ({
          id,
          name,
          imageUrl: profilepic,
        }))}
        profilePic={profilePic}
        speechContext="RavkoBazaarComment"
      />
    </BottomSheet>
  );
}

/**
 * The sheet's height is worked out once, when the module loads: 640 on a device 800 high. The list
 * is the flexible part and takes what the head and the composer leave.
 */
const styles = StyleSheet.create({
  sheet: { height: deviceDimensions.deviceHeight * 0.8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 5,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  // As much room on the right as the icon takes on the left keeps it in the middle.
  title: { flex: 1, marginRight: 44, paddingVertical: 12, textAlign: 'center' },
  list: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  emptyText: { marginTop: 10, color: appColors.nevada, textAlign: 'center' },
});
