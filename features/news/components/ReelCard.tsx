/*
 * Draws one page of the feed: a still picture, a player over it when one is due, then the header,
 * the actions and the comments sheet. usePlayback works out from the props, the app's state and
 * the network whether the video may run, and keeps two flags of its own: one for the last play
 * having ended, one for another screen having been in front. Presses on comments go to the parent,
 * and the result comes back through showComments. The like shown comes from useWish, which starts
 * from what the props say.
 */
import { memo, useDeferredValue, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  CutText,
  Icon,
  IconButton,
  Touchable,
  ZUDButton,
  ZUDImage,
  ZUDShare,
  type IconReference,
  useFootRoom,
  useWish,
  wish,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { appState } from '@/platform/appState';
import { hardwareBack } from '@/platform/hardwareBack';

import { ReelComments } from './ReelComments';
import { ReelPlayer } from './ReelPlayer';

interface ReelCardProps {
  _id: string;
  /** At the video site. */
  videoId: string;
  /** The id of the page that the farmer sees. */
  viewableItem: string;
  /** What the service knows of her like. */
  liked?: boolean;
  likesCount?: number;
  index: number;
  /** It comes after the one that plays, so it is loaded already. */
  isNext?: boolean;
  height: number;
  pictureUrl?: string;
  backgroundColor?: string;
  onCommentPress?: (change: { id: string; showComments: boolean }) => void;
  /** Tells the service of her like, or that she takes it back. */
  onLikePress?: (change: { id: string; isLiked: boolean }) => Promise<unknown>;
  title?: string;
  showComments?: boolean;
  /** The feed is in front. */
  isFocused: boolean;
  /** Nothing can be done with a linked video before the service has told about it. */
  isFetching?: boolean;
}

/**
 * Gives a plain boolean, so useSyncExternalStore draws the card again only when the answer
 * changes, not when the app passes from one inactive state to another.
 */
const isAppActive = () => appState.current() === 'active';

/** A reel plays this often by itself. */
const PLAYS = 3;

/** Whether the video plays, and what happens at its end. */
function usePlayback({
  _id,
  videoId,
  viewableItem,
  index,
  isNext = false,
  isFocused,
  showComments = false,
}: ReelCardProps) {
  const isCurrent = viewableItem === _id;
  const isActive = useSyncExternalStore(appState.subscribe, isAppActive);
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Set when the last play has ended. It takes the player away and puts the button in its place
  // until the farmer presses it or the card goes out of sight.
  const [isWatchAgain, setIsWatchAgain] = useState(false);
  /** Another screen was in front: the farmer goes on when she wants to. */
  const [isStopped, setIsStopped] = useState(false);
  // The number of the play under way, from 1. It is a ref because the handlers alone read it, and
  // a change of it needs no new drawing.
  const play = useRef(1);

  // The four conditions whose changes matter below. They are compared with those of the render
  // before, as the flags depend on what has just changed and not only on how things stand.
  const now = { isCurrent, isFocused, showComments, isActive };
  const [before, setBefore] = useState(now);
  // State is set during the render, so React draws again before anything reaches the screen, and
  // the player doesn't start for a moment by mistake. setBefore must be among these calls: without
  // it the next pass would find the same difference and the loop would not end.
  if ((Object.keys(now) as (keyof typeof now)[]).some((name) => now[name] !== before[name])) {
    setBefore(now);
    // This comes first because a card that comes into sight or leaves it starts without either
    // flag, whatever else has changed at the same moment.
    if (isCurrent !== before.isCurrent) {
      setIsWatchAgain(false);
      setIsStopped(false);
    } else if (!isFocused) {
      // The stop outlasts the return: when isFocused turns true again, no branch clears it, and so
      // the play button appears.
      setIsStopped(true);
    } else if ((before.showComments && !showComments) || (isActive && !before.isActive)) {
      // Closing the comments or coming back to the app lets the video go on without a press. This
      // branch is reached only with the feed in front.
      setIsStopped(false);
    }
  }

  // Everything but the farmer's own go-ahead. It is kept apart from isPlaying so that resume is
  // offered just where a press would really start the video.
  const canPlay = isCurrent && isFocused && isActive && isOnline && !showComments && !isWatchAgain;
  const isPlaying = canPlay && !isStopped;
  // A player is there for the card that plays and, ahead of time, for the next one. Index 1 counts
  // as well, so the second card can load before the feed has named a page in sight. Offline, or
  // after the last play, there is none.
  return {
    isCurrent,
    isPlaying,
    hasPlayer: isOnline && !isWatchAgain && (isPlaying || isNext || index === 1),
    isWatchAgain: isCurrent && isWatchAgain,
    resume: canPlay && isStopped ? () => setIsStopped(false) : undefined,
    // With PLAYS at 3, the first end raises the count to 2 and the second to 3, both answering
    // true. The third finds 3, asks for the button and answers false.
    onEnded: () => {
      const extra = { videoId, loopCount: play.current + 1 };
      logUserEvent('ravko_byte_viewed', _id, 'view', 'view', extra);
      if (play.current >= PLAYS) {
        setIsWatchAgain(true);
        return false;
      }
      play.current += 1;
      return true;
    },
    watchAgain: () => {
      logUserEvent('ravko_bytes_watch_again', _id, 'watch again', 'click');
      // The count is put at the last play and not back to 1, so one press gives one more play and
      // the next end brings the button again.
      play.current = PLAYS;
      setIsWatchAgain(false);
    },
  };
}

/**
 * Shared by the arrow in the header and the device's back button, so both log the same exit and
 * lead to the same place.
 */
function leave(id: string) {
  logUserEvent('ravko_bytes_exit', id, 'exit', 'exit');
  navigate('Community');
}

/** One short video, as high as the screen, with its likes and comments. */
export const ReelCard = memo(function ReelCard(props: ReelCardProps) {
  useLanguage();
  const { _id, videoId, index, height, pictureUrl, isFocused } = props;
  const { backgroundColor = 'black', title = '', showComments = false, isFetching = false } = props;
  const { liked: isSaved = false, likesCount = 0, onLikePress, onCommentPress } = props;
  // The key under which the like is held. useWish and wish must be given the same one, or a press
  // would not show on this card.
  const like = `like of short video ${_id}`;
  const liked = useWish(like, isSaved);
  // The service's count already holds her saved like, so only the difference is added. With 5
  // likes and none of hers, a press shows 6; with 6 that include hers, taking it back shows 5.
  const likes = likesCount + Number(liked) - Number(isSaved);
  const room = useFootRoom();
  const playback = usePlayback(props);
  // The player is drawn only if both hasPlayer and its deferred copy are true. Its coming may
  // therefore wait, while its going takes effect at once.
  const { isCurrent, isPlaying } = playback;
  // A player is heavy. It comes by itself after what else the swipe has changed.
  const isPlayerDue = useDeferredValue(playback.hasPlayer, false);

  // Only the card in sight listens, and only with the feed in front. Otherwise several mounted
  // cards would answer one press, or a press meant for another screen would lead away from it.
  useEffect(() => {
    if (!isCurrent || !isFocused) return;
    return hardwareBack.subscribe(() => {
      leave(_id);
      return true;
    });
  }, [isCurrent, isFocused, _id]);

  // The work is all in the cleanup, which runs when the card goes out of sight or is unmounted
  // with its comments open. It also runs when onCommentPress changes, so the parent must keep that
  // function the same between renders, or the sheet would close by itself.
  useEffect(() => {
    if (!isCurrent || !showComments) return;
    // Who comes back to the feed another time begins with the video.
    return () => onCommentPress?.({ id: _id, showComments: false });
  }, [isCurrent, showComments, onCommentPress, _id]);

  const onLike = () => {
    logUserEvent('ravko_bytes_like', _id, liked ? 'disliked' : 'liked', 'like');
    // The callback uses the isLiked it is handed and not the liked of this render, which may be
    // out of date by the time it is called.
    void wish(like, !liked, async (isLiked) => onLikePress?.({ id: _id, isLiked }));
  };
  const onComments = () => {
    logUserEvent('ravko_bytes_comment', _id, 'comment', 'click');
    onCommentPress?.({ id: _id, showComments: !showComments });
  };

  // The order of the children is their order in depth. The still lies beneath the player, and the
  // header and actions come after the layers that fill the middle, so they can still be pressed
  // while a button is shown there.
  return (
    <View style={{ height, backgroundColor }} testID={isCurrent ? 'currentReel' : 'reel'}>
      <ZUDImage imageUrl={pictureUrl} resizeMode="contain" imageStyle={styles.still} />
      {playback.hasPlayer && isPlayerDue && (
        <ReelPlayer
          videoId={videoId}
          title={title}
          height={height}
          isPlaying={isPlaying}
          onEnded={playback.onEnded}
        />
      )}
      {playback.isWatchAgain && (
        <View style={styles.middle}>
          <ZUDButton
            id={`watch-again-${index}`}
            title={appStrings.watchagain}
            disableLeafCurve
            onSelect={playback.watchAgain}
          />
        </View>
      )}
      {playback.resume && (
        <View style={styles.middle}>
          <IconButton
            icon={{ name: 'play-arrow' }}
            label={appStrings.play}
            size={56}
            color={appColors.white}
            onPress={playback.resume}
            style={styles.resume}
          />
        </View>
      )}

      <View style={styles.header}>
        <IconButton
          icon={{ name: 'arrow-back' }}
          label={appStrings.back}
          color={appColors.white}
          onPress={() => leave(_id)}
        />
        <CutText numberOfLines={2} style={[globalStyles.titleStyle, styles.title]}>
          {title}
        </CutText>
      </View>
      <View style={[styles.actions, { bottom: 30 + room }]}>
        <Action
          icon={{ set: 'community', name: liked ? 'thumb-up' : 'thumb-up-outline' }}
          color={liked ? appColors.olivine : appColors.white}
          text={likes > 0 ? String(likes) : appStrings.like}
          label={appStrings.like}
          isOn={liked}
          isDisabled={isFetching}
          onPress={onLike}
          testID="likeReel"
        />
        <Action
          icon={{ set: 'community', name: 'comment-outline' }}
          text={appStrings.comments}
          label={appStrings.comments}
          isDisabled={isFetching}
          onPress={onComments}
          testID="commentReel"
        />
        <ZUDShare
          linkType="ravkoreels"
          linkId={`${_id}$${videoId}`}
          linkFormat="UNGUESSABLE"
          linkName="Ravko Reel"
          iconName="share-variant-outline"
          iconColor={appColors.white}
          iconSize={28}
          iconAlignment={styles.share}
          textStyles={styles.actionText}
          isDisabled={isFetching}
        />
      </View>
      {showComments && isCurrent && isFocused && (
        <ReelComments
          mediaId={_id}
          onClose={() => onCommentPress?.({ id: _id, showComments: false })}
        />
      )}
    </View>
  );
});

interface ActionProps {
  icon: IconReference;
  color?: string;
  text: string;
  label: string;
  /**
   * Left out for an action that can't be on or off, such as the comments.
   */
  isOn?: boolean;
  isDisabled: boolean;
  onPress: () => void;
  testID: string;
}

function Action({
  icon,
  color = appColors.white,
  text,
  label,
  isOn,
  isDisabled,
  onPress,
  testID,
}: ActionProps) {
  // A screen reader hears the count with its meaning, as in "Like, 12". Where text and label are
  // the same, the word is said once.
  return (
    <Touchable
      onPress={onPress}
      disabled={isDisabled}
      accessibilityLabel={text === label ? label : `${label}, ${text}`}
      accessibilityState={{ selected: isOn, disabled: isDisabled }}
      testID={testID}
      style={[styles.action, isDisabled && styles.disabled]}
    >
      <Icon {...icon} size={28} color={color} />
      <Text style={styles.actionText}>{text}</Text>
    </Touchable>
  );
}

/** Letters and icons stand on moving pictures of any colour. */
const onPicture = 'rgba(0,0,0,0.55)';

const styles = StyleSheet.create({
  still: { position: 'absolute', inset: 0, opacity: 0.6 },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  resume: { width: 88, height: 88, borderRadius: 44, backgroundColor: 'rgba(0,0,0,0.45)' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingLeft: 5,
    paddingRight: 15,
    backgroundColor: onPicture,
  },
  title: { flex: 1, color: appColors.white },
  actions: {
    position: 'absolute',
    right: 6,
    alignItems: 'center',
    gap: 16,
    padding: 6,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: onPicture,
  },
  action: {
    minWidth: touchTarget + 16,
    minHeight: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.4 },
  share: { alignSelf: 'center' },
  actionText: {
    ...StyleSheet.flatten(globalStyles.defaultSmallText),
    marginTop: 3,
    fontFamily: appFonts.mediumFont,
    color: appColors.white,
    textAlign: 'center',
  },
});
