/*
 * Shows one post with its comments and a composer beneath them. The post and the comments are read
 * by `postId` into the store and picked out again only while the store holds that same id.
 * `useCommentWriting` owns the text being written; the composer, the edit and delete handlers of
 * the comments and the way back all work through it. Leaving is refused while a comment is being
 * added, and otherwise hands the post back to the list that it was opened from.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import {
  AboveKeyboard,
  CommentComposer,
  Error,
  useRead,
  wish,
  ZUDActivityIndicator,
  ZUDHeaderButton,
  ZUDHeaderIcon,
  ZUDList,
  ZUDScreen,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate, type ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { onScrollViewHandler } from '@/core/utils';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';
import { images } from '@/src/assets/images';

import { fetchCommentsByPostIdApi, updateCommentVoteApi } from '../actions/comments';
import {
  clearPersonPostsFromStore,
  fetchPostsByIdApi,
  getMentionedUserDataByUserId,
  getPostDiseaseTagsApi,
  getPostUserTagsApi,
  isPostList,
  updatePostDataBackToStoreApi,
} from '../actions/reading';
import { updatePostVoteApi, updateViewedUsersApi } from '../actions/writing';
import { CommentTile } from '../components/CommentTile';
import { CommunityReplyTile } from '../components/CommunityReplyTile';
import { useCommentWriting } from '../hooks/useCommentWriting';
import { openCommentLink } from '../openLink';
import type { CommentData, PostData } from '../types';
import { clapOn } from '../wishNames';

/** One question with its answers. */
export default function CommunityReply({ navigation, route }: ScreenProps<'CommunityReply'>) {
  const navigate = useNavigate();
  const { postId, focusCommentField, commentId } = route.params;
  // A push about the question that is open doesn't change which list it was opened from.
  const [opening, setOpening] = useState(route.params);
  // Setting state during render makes React render again at once, before anything is shown; the
  // two are equal then, so it doesn't loop. When a push replaces the params and its `navFrom` is
  // no list, `opening` keeps the old origin while `postId` and `commentId` above already follow
  // the push.
  if (opening !== route.params && isPostList(route.params.navFrom)) setOpening(route.params);
  const { showEditButton, navFrom } = opening;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId);
  // The store has room for one open post. Comparing the ids keeps the one opened before from
  // showing under this `postId` until its own answer is there.
  const post = useRead<PostData>(postId, (signal) => dispatch(fetchPostsByIdApi(postId, signal)), {
    select: ({ community }) =>
      community.post.id === postId ? (community.post as PostData) : undefined,
  });
  // Comments left over from another post come out as undefined, not as an empty list, so they
  // can't pass for this post's.
  const comments = useRead<CommentData[]>(
    // A push can tell of a new comment while the post is open.
    [postId, commentId],
    (signal) => dispatch(fetchCommentsByPostIdApi(postId, signal)),
    { select: (state) => (state.comments.postId === postId ? state.comments.comments : undefined) },
  );
  const list = useRef<FlashListRef<CommentData>>(null);
  const composer = useRef<{ focus: () => void }>(null);
  const writing = useCommentWriting(postId, comments, () => void list.current?.scrollToEnd());

  useEffect(() => {
    startAndForget(dispatch(updateViewedUsersApi(postId)));
  }, [dispatch, postId]);

  // False while the post is loading and when it is deleted. In both cases neither list nor
  // composer is mounted, so focus, scrolling and the edit button all depend on it.
  const isShown = !!post.data && !post.data.isDeleted;
  useEffect(() => {
    // The composer mounts together with the post, and its ref is null before that. `isShown` among
    // the dependencies runs this again once there is something to focus.
    if (isShown && focusCommentField) composer.current?.focus();
  }, [isShown, focusCommentField]);
  // Without comments the hook does nothing. Handing them over early would let it mark the comment
  // as shown while there is no list to scroll.
  useScrollToComment(list, isShown ? comments.data : undefined, commentId);

  const { isAdding } = writing;
  // Serves the header's arrow and the hardware button alike. It returns true on both paths, also
  // when it refuses, so that a refused press doesn't close the screen by another way.
  const leave = useCallback(() => {
    // Asked at the moment of leaving, so the answer isn't one from an earlier render.
    if (isAdding()) {
      showToaster(appStrings.notecommentupdating, 'SHORT', 'TOP', 'NOTE');
      return true;
    }
    // The list shows what has changed here. Nobody waits for that on a slow network.
    if (isPostList(navFrom)) {
      startAndForget(dispatch(updatePostDataBackToStoreApi(postId, navFrom)));
    }
    navigation.goBack();
    return true;
  }, [dispatch, navFrom, navigation, postId, isAdding]);
  useFocusEffect(useCallback(() => hardwareBack.subscribe(leave), [leave]));
  // Handing over no post is what hides the edit button, be it that the opener didn't ask for one
  // or that the post is deleted or still loading.
  useHeader(navigation, leave, showEditButton && isShown ? post.data : undefined);

  const { edit, remove } = writing;
  // This object is new on every render. Reached through `current`, it lets `callbacks` call the
  // latest versions without depending on them.
  const commentActions = useLatest({
    edit: (comment: CommentData) => {
      edit(comment);
      composer.current?.focus();
    },
    remove,
  });
  // Spread into each comment's tile. The handlers stay the same functions across rerenders, for
  // instance while a comment is being typed.
  const callbacks = useMemo(
    () => ({
      onCommentVoteClap: (id: string, isLike: boolean) => {
        logUserEvent('ravko_pranel_comment_clap', id, 'clap', 'clap');
        // The request sends the value that `wish` passes in, not the tapped `isLike`. The name
        // comes from the id: 'c12' gives 'clap on c12'.
        void wish(clapOn(id), isLike, (isWanted) => dispatch(updateCommentVoteApi(id, isWanted)));
      },
      onCommentEdit: (comment: CommentData) => commentActions.current.edit(comment),
      onCommentDelete: (comment: CommentData) => commentActions.current.remove(comment),
      onHyperLinkPress: openCommentLink,
      // The member is fetched before anything else changes. If that fails, the error is recorded,
      // the screen stays, and the posts in the store are left as they were. The session is read at
      // the tap, so language and token are the current ones.
      onUserTagPress: async (memberId: string) => {
        const { language, accessToken } = getSession();
        try {
          const member = await getMentionedUserDataByUserId(memberId, language, accessToken);
          // Has to come before the navigation, or the next screen could open on the posts of the
          // person looked at before.
          dispatch(clearPersonPostsFromStore());
          navigate('PersonPosts', { postUserId: member.id, userData: member });
        } catch (error) {
          recordErrorHandler(error, 'userTagPressHandler');
        }
      },
      onDiseaseTagPress: (diseaseId: string) => navigate('PostDiseaseInfo', { diseaseId }),
    }),
    [commentActions, dispatch, navigate],
  );
  const onPostVoteClap = useCallback(
    (id: string, isLike: boolean) => {
      logUserEvent('ravko_pranel_clap', id, 'ravkopranelreply', 'clap');
      void wish(clapOn(id), isLike, (isWanted) =>
        dispatch(updatePostVoteApi(id, isWanted, 'RAVKO_PRANEL_REPLY')),
      );
    },
    [dispatch],
  );

  const renderContent = () => {
    // Asked before `isLoading`, so a post that is already there stays visible while it is read
    // again. With no post and nothing loading, trying again reloads the comments too.
    if (!post.data) {
      return post.isLoading ? (
        <ZUDActivityIndicator iconSize="large" />
      ) : (
        <View style={styles.middle}>
          <Error tryAgainHandler={() => [post, comments].forEach(({ reload }) => reload())} />
        </View>
      );
    }
    // A deleted post gets neither comments nor composer, so nobody can answer it from here.
    if (post.data.isDeleted) {
      return <Picture source={images.deleteVectorImg} text={appStrings.postdeleted} />;
    }
    return (
      <>
        <View style={styles.list}>
          <ZUDList
            {...comments}
            ref={list}
            // Who writes an answer looks the question up meanwhile.
            keyboardDismissMode="none"
            onScroll={onScrollViewHandler}
            scrollEventThrottle={400}
            ListHeaderComponent={
              <CommunityReplyTile postData={post.data} onPostVoteClap={onPostVoteClap} />
            }
            emptyView={<Picture source={images.noCommentsIcon} text={appStrings.nocommentsyet} />}
            renderItem={({ item }) => (
              <CommentTile
                {...callbacks}
                userId={userId}
                commentData={item}
                isSolved={!!post.data?.isSolved}
              />
            )}
          />
        </View>
        <Composer ref={composer} postId={postId} writing={writing} />
      </>
    );
  };

  return (
    <AboveKeyboard>
      <ZUDScreen errorTitle={appStrings.errorboundaryrppost}>{renderContent()}</ZUDScreen>
    </AboveKeyboard>
  );
}

/** Once the comments are there, the one that a push or an alert is about comes into view. */
function useScrollToComment(
  list: React.RefObject<FlashListRef<CommentData> | null>,
  comments: CommentData[] | undefined,
  commentId: string | null,
) {
  // Remembers which comment has been dealt with, so that a later change of the comments, such as a
  // clap, doesn't move the list again. A ref does this without a render.
  const shownId = useRef<string>(undefined);
  useEffect(() => {
    if (!comments?.length || !commentId || shownId.current === commentId) return;
    shownId.current = commentId;
    const index = comments.findIndex(({ id }) => id === commentId);
    if (index < 0) return;
    // The post above takes its height first.
    const timer = setTimeout(() => {
      list.current
        ?.scrollToIndex({ index, animated: true, viewPosition: 0 })
        .catch(() => undefined);
    }, 300);
    // Leaving within the 300 ms cancels the scroll.
    return () => clearTimeout(timer);
  }, [comments, commentId, list]);
}

/** The way back, and for the farmer's own question the way to its editor. */
function useHeader(
  navigation: ScreenProps<'CommunityReply'>['navigation'],
  leave: () => void,
  editable: PostData | undefined,
) {
  const navigate = useNavigate();
  // False without a post. The button thus needs a post that was handed over and that belongs to
  // the farmer.
  const isOwn = useAppSelector(({ auth }) => !!editable && editable.userId === auth.userId);
  // A layout effect sets the header before the screen is painted, so it doesn't flash in its
  // default form.
  useLayoutEffect(() => {
    // `startQuestion` fills the editor from `postData` because of this `navigatedFrom`.
    // `postEditFlag` gives the draft a key of its own: post 42 is kept under 'change of question
    // 42'.
    const openEditor = () =>
      navigate('AskPranel', {
        navigatedFrom: 'CommunityReply',
        postData: editable,
        postEditFlag: true,
      });
    // Options are merged into those set before, so `headerRight` has to be named as undefined for
    // an earlier button to go away.
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon
          title={appStrings.back}
          iconName="arrow-back"
          color={appColors.white}
          onPress={leave}
        />
      ),
      headerRight: isOwn
        ? () => (
            <ZUDHeaderButton
              title={appStrings.editpost}
              iconName="edit"
              backgroundColor={appColors.sfSecondaryColor}
              onSelect={openEditor}
            />
          )
        : undefined,
    });
  }, [editable, isOwn, leave, navigate, navigation]);
}

interface ComposerProps {
  ref: React.Ref<{ focus: () => void }>;
  postId: string;
  writing: ReturnType<typeof useCommentWriting>;
}

/**
 * Mounted only below a post that is shown, so the names for mentions and tags aren't asked for
 * before that.
 */
function Composer({ ref, postId, writing }: ComposerProps) {
  const dispatch = useAppDispatch();
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  const quiet = { quiet: true };
  const users = useRead(postId, (signal) => dispatch(getPostUserTagsApi(postId, signal)), quiet);
  const diseases = useRead(
    postId,
    (signal) => dispatch(getPostDiseaseTagsApi(postId, signal)),
    quiet,
  );
  // Renames `profilepic` to the `imageUrl` that the composer is given. The memo keeps the same
  // array while the text changes with each letter.
  const people = useMemo(
    () => users.data?.map(({ id, name, profilepic }) => ({ id, name, imageUrl: profilepic })),
    [users.data],
  );
  return (
    <CommentComposer
      ref={ref}
      value={writing.text}
      onChange={writing.setText}
      onSend={writing.send}
      isSending={writing.isSending}
      people={people}
      diseases={diseases.data}
      profilePic={profilePic}
      speechContext="RavkoPranelComment"
    />
  );
}

/**
 * Hidden from screen readers as an image, since the text below it says the same.
 */
const Picture = ({ source, text }: { source: number; text: string }) => (
  <View style={styles.middle}>
    <Image source={source} resizeMode="contain" style={styles.picture} accessible={false} />
    <Text style={[globalStyles.defaultText, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  picture: { width: 160, height: 160 },
  text: { marginTop: 10, textAlign: 'center', color: appColors.dimGray },
});
