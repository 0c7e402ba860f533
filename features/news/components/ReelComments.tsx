/*
 * Shows the comments on one short video in a bottom sheet, with a line beneath to write a new one.
 * useComments asks for pages by number, but the rows come from what the store holds for the
 * mediaId, so pages read earlier stay in the list. A new comment goes through useCommentWriting,
 * which holds the text and calls the save given here; the list then returns to its top, where the
 * newest stand. The parent decides whether the sheet is there at all, and closing it means calling
 * onClose.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { memo, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  CutText,
  FormFields,
  IconButton,
  TextBox,
  useCommentWriting,
  ZUDImage,
  ZUDList,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { getDifferenceInDates } from '@/core/dates';
import { recordErrorHandler } from '@/core/errors';
import { canBeFrom, sendNew } from '@/core/sending';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, heightToPercentage, touchTarget } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { getUserFullname } from '@/core/utils';
import { seperatorView } from '@/features/shop';

import {
  readNewestComments,
  useGetRavkoByteCommentsByMediaIdQuery,
  useSaveRavkoByteUserActivityMutation,
} from '../api';
import { describeActivity } from '../describeActivity';
import { listComments, useGetRavkoByteCommentsData } from '../selectors';
import type { RavkoByteActivity, RavkoByteComment } from '../types';
import { BottomModal } from './BottomModal';

/**
 * Taken with ||, so an empty address falls back to it as well as a missing one.
 */
const noPicture = 'users/defaultUserImg.png';
/**
 * Serves to work out the next page from the number of rows held. It isn't passed to the query, so
 * it must agree with the number of rows that a page brings.
 */
const PAGE_SIZE = 10;

/** The comments, a page at a time. Beyond eight of them there may be more. */
function useComments(mediaId: string) {
  const [pageNum, setPageNum] = useState(1);
  const { isLoading, isFetching, isError, refetch } = useGetRavkoByteCommentsByMediaIdQuery({
    mediaId,
    pageNum,
  });
  // Read from the store and not from the query's own result, which would cover just the page asked
  // for.
  const held = useGetRavkoByteCommentsData({ mediaId });
  const data = listComments(held);
  // The list gets this as it is, but the hook's own hasEnded also asks for rows, so the notice of
  // the end doesn't stand beneath the one that says there are no comments.
  const hasEnded = held?.isEndReached === true;
  // One query serves the first page and the later ones. Without rows, its loading and failure
  // belong to the whole list; with rows, they belong to the next page, and what has been read
  // stays in sight.
  const isNext = data.length > 0;
  return {
    isReading: isFetching,
    showNewest: () => setPageNum(1),
    hasEnded: hasEnded && isNext,
    list: {
      data,
      isLoading: isLoading && !isNext,
      hasFailed: isError && !isNext,
      reload: () => void refetch(),
      next: {
        isLoading: isFetching && isNext,
        hasFailed: isError && isNext,
        hasEnded,
        // With 10 rows on page 1 this asks for page 2. With 30 rows held from before and the page
        // back at 1, it takes the greater of 1 and 3 and asks for page 4. After an error it does
        // nothing, so scrolling at the end doesn't repeat a failing request; that is left to
        // retry.
        load: () => {
          if (isFetching || isError || hasEnded || data.length <= 8) return;
          // What was read at an earlier visit isn't asked for again.
          setPageNum((page) => Math.max(page, Math.floor(data.length / PAGE_SIZE)) + 1);
        },
        // Asks for the same page again, as pageNum has not moved since the failure.
        retry: () => void refetch(),
      },
    },
  };
}

interface ReelCommentsProps {
  mediaId: string;
  onClose: () => void;
}

/** What others say about a short video, and a line to write in. */
export function ReelComments({ mediaId, onClose }: ReelCommentsProps) {
  const { bottom } = useSafeAreaInsets();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  const { list, hasEnded, isReading, showNewest } = useComments(mediaId);
  const ownName = useAppSelector(({ auth }) =>
    getUserFullname(auth.userFirstname, auth.userLastname),
  );
  const dispatch = useAppDispatch();
  const [save] = useSaveRavkoByteUserActivityMutation();
  const rows = useRef<FlashListRef<RavkoByteComment>>(null);

  // The subject carries the mediaId, which keeps the writing for one video apart from that for
  // another.
  const { text, setText, isSending, send } = useCommentWriting({
    about: `short video ${mediaId}`,
    comments: { isLoading: isReading, reload: showNewest },
    // Offset 0 is the right place because new comments are put first.
    scrollToOwn: () => rows.current?.scrollToOffset({ offset: 0, animated: true }),
    save: async ({ commentFormat: comments, earlier }) => {
      logUserEvent('ravko_bytes_comment_save', mediaId, comments, 'save');
      // The same object is sent and, on failure, described in the error record, so the record
      // shows what was really sent.
      const activity: RavkoByteActivity = { activityType: 'COMMENT', mediaId, userId, comments };
      // unwrap turns a failed reply into a thrown error. Without it the mutation would resolve
      // either way and the catch below would not see the failure.
      const create = () => save(activity).unwrap();
      try {
        // isIt tells whether a comment that was read is the one sent. Words alone would not do, as
        // two people can write the same, so the name and the time must fit too.
        await sendNew(comments, earlier, {
          read: () => dispatch(readNewestComments(mediaId)),
          isIt: (found, sent, at) =>
            found.comments === sent &&
            found.publisherName === ownName &&
            canBeFrom(found.updatedOn, at),
          create,
          // None can be changed: her new words stand beside those that have arrived.
          correct: create,
        });
      } catch (error) {
        // The full error is recorded here, since what is thrown next carries a general message for
        // the farmer and keeps the first error as its cause. Were it not thrown again, the caller
        // would take a failed save for a finished one.
        recordErrorHandler(error, describeActivity('Comment', activity));
        throw new Error(appStrings.errorboundaryinappnotification, { cause: error });
      }
    },
  });
  // Lengths are taken after trimming. Blanks alone bring the warning, and three characters are the
  // least that is sent: "nice" goes out, "ok" stays in the box.
  const onSend = () => {
    Keyboard.dismiss();
    if (!text.trim()) showToaster(appStrings.warningemptycomment, 'LONG', 'TOP', 'ERROR');
    else if (text.trim().length > 2) send();
  };

  // modalVisible is fixed at true because the sheet is mounted only while it is open. Every way of
  // closing it has to reach onClose, which makes the parent take it away.
  return (
    <BottomModal
      modalVisible
      setModalVisible={onClose}
      height={heightToPercentage(0.6)}
      closeOnDragDown
      dragFromTopOnly
      closeOnPressMask={false}
      showCloseIcon
      onCloseIconPress={onClose}
    >
      <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
        {appStrings.comments}
      </Text>
      {seperatorView({ height: 2 })}
      <View style={styles.list}>
        <ZUDList
          {...list}
          ref={rows}
          onEndReachedThreshold={0.8}
          // A new comment comes first, and is to be seen.
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={({ item }) => <Comment comment={item} />}
          emptyView={<Text style={styles.notice}>{appStrings.nocomments}</Text>}
          footer={hasEnded ? <Text style={styles.notice}>{appStrings.endreached}</Text> : undefined}
        />
      </View>
      {seperatorView({ height: 1 })}
      <FormFields isSending={isSending} style={[styles.write, { paddingBottom: 8 + bottom }]}>
        <ZUDImage imageUrl={profilePic || noPicture} resizeMode="cover" imageStyle={styles.face} />
        <TextBox
          value={text}
          onChangeText={setText}
          multiline
          placeholder={appStrings.writecomment}
          accessibilityLabel="commentTextBox"
          testID="commentTextBox"
          style={styles.box}
        />
        {isSending ? (
          <ActivityIndicator color={appColors.sfPrimaryColor} style={styles.posting} />
        ) : (
          <IconButton
            icon={{ name: 'send' }}
            label={appStrings.submit}
            color={text ? appColors.sfPrimaryColor : appColors.silver}
            onPress={onSend}
            testID="sendComment"
          />
        )}
      </FormFields>
    </BottomModal>
  );
}

/**
 * Each letter typed draws the whole sheet again. Thanks to memo, a row whose comment object is
 * unchanged is left as it is.
 */
const Comment = memo(function Comment({ comment }: { comment: RavkoByteComment }) {
  const { publisherImageUrl, publisherName, updatedOn, comments } = comment;
  return (
    <View style={styles.row} testID="reelComment">
      <ZUDImage
        imageUrl={publisherImageUrl || noPicture}
        resizeMode="cover"
        imageStyle={styles.face}
      />
      <View style={styles.said}>
        <View style={styles.author}>
          <CutText style={[globalStyles.defaultText, styles.name]} numberOfLines={1}>
            {publisherName || 'Quorvia Farmer'}
          </CutText>
          <Text style={[globalStyles.defaultSmallText, styles.age]}>
            {getDifferenceInDates(updatedOn)}
          </Text>
        </View>
        <Text style={globalStyles.defaultText}>{comments}</Text>
      </View>
    </View>
  );
});

/**
 * The list takes the height that the rest of the sheet leaves, which keeps the writing line at the
 * foot. The box grows with its text from touchTarget to 90, so long words don't push the comments
 * out.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 50, paddingBottom: 10, textAlign: 'center' },
  list: { flex: 1 },
  notice: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    padding: 15,
    textAlign: 'center',
    color: appColors.nevada,
  },
  row: { flexDirection: 'row', gap: 10, paddingVertical: 10, paddingHorizontal: 15 },
  said: { flex: 1, gap: 2 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontFamily: appFonts.mediumFont },
  age: { color: appColors.nevada },
  face: { width: 36, height: 36, borderRadius: 18, backgroundColor: appColors.solitude1 },
  write: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 8, paddingLeft: 15 },
  box: { flex: 1, maxHeight: 90, minHeight: touchTarget, paddingVertical: 12 },
  posting: { width: touchTarget },
});
