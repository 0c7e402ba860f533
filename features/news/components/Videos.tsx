/*
 * Lists the news videos page by page, filtered by language, and plays one inside its card. The id
 * of the playing video lives in the store, while the one started last is remembered here, so a
 * paused card can keep its player. A press goes from the card to one handler, which logs it,
 * changes both ids and reports a view. The full screen is left to the parent.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  CutText,
  Icon,
  IconButton,
  Touchable,
  useIsTabShown,
  usePages,
  ZUDImage,
  ZUDList,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { getDifferenceInDates } from '@/core/dates';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, heightToPercentage } from '@/core/theme';
import { drawFirstInsert } from '@/core/utils';
import { promotionsBelow } from '@/features/shop';
import { getVideoPicture } from '@/platform/youtube/site';

import {
  fetchLatestVideosApi,
  updateCurrentPlayVideoIdToStore,
  updateTivoranViewsApi,
} from '../actions';
import type { NewsId, VideoData } from '../types';
import { useLanguageFilter } from '../useLanguageFilter';
import { Age } from './Age';
import { LanguageFilterButton, LanguageModal } from './LanguageModal';
import { VideoPlayer } from './VideoPlayer';

/**
 * Drawn once when the module loads, so renders and later mounts pass the same value on to the
 * promotions.
 */
const firstInsert = drawFirstInsert();
/**
 * Used for the player and for the box around it; they must agree, or the picture beneath would
 * show at an edge or the video be too tall.
 */
const playerHeight = heightToPercentage(0.28);

type OnVideo = (video: VideoData) => void;

/** The videos. One of them plays in its place; the others are pictures until they are pressed. */
export function Videos({ onVideoFullScreen }: { onVideoFullScreen: OnVideo }) {
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.videosPageSize);
  // Null when nothing plays. It stays set while another tab is shown: the card is only told to
  // pause, and goes on when the tab is back.
  const currentId = useAppSelector(({ ravkoOmbrel }) => ravkoOmbrel.currentPlayVideoId);
  const isTabShown = useIsTabShown();
  const { languages, openSheet, sheet } = useLanguageFilter();
  const pages = usePages({
    question: [...languages],
    loadPage: (page, signal) => dispatch(fetchLatestVideosApi(page, pageSize, languages, signal)),
    pageSize,
    select: ({ ravkoOmbrel }) => ravkoOmbrel.latestVideos,
    held: 'show',
  });
  /** Keeps its player when it pauses, so that it goes on from there. */
  const [startedId, setStartedId] = useState<NewsId | null>(currentId);

  // Pressing video a sets both ids to a. Pressing it again sets the store to null but leaves
  // startedId at a, so it pauses with its player. Pressing b then moves both ids to b, and a is a
  // picture again.
  const handlePlayVideo = useCallback<OnVideo>(
    ({ id, title }) => {
      // Compared with the id of this render, which is why currentId is a dependency: with an old
      // one, a press meant as a pause would count as a start.
      const isPlaying = id === currentId;
      logUserEvent('tivoran_video_play', id, title, isPlaying ? 'pause' : 'play');
      dispatch(updateCurrentPlayVideoIdToStore(isPlaying ? null : id));
      setStartedId(id);
      // A pause isn't a view. Going on after a pause is reported like a first start.
      if (!isPlaying) startAndForget(dispatch(updateTivoranViewsApi(id, 'videos')));
    },
    [currentId, dispatch],
  );

  // The ids and the tab aren't part of the list data, so extraData tells the list that its rows
  // depend on them. Either id gives a card its player: the store's for a video set to play from
  // elsewhere, the local one for a paused video.
  return (
    <View style={styles.page}>
      <LanguageFilterButton onPress={openSheet} disabled={!pages.data && pages.isLoading} />
      <ZUDList
        {...pages}
        extraData={[currentId, startedId, isTabShown]}
        renderItem={({ item }) => (
          <VideoCard
            video={item}
            isPlaying={item.id === currentId && isTabShown}
            hasPlayer={item.id === currentId || item.id === startedId}
            onPlay={handlePlayVideo}
            onFullScreen={onVideoFullScreen}
          />
        )}
        renderBelow={promotionsBelow(firstInsert, pageSize, 'ravkoTivoranVideosBanners')}
        emptyText={appStrings.novideosfound}
      />
      <LanguageModal {...sheet} />
    </View>
  );
}

interface VideoCardProps {
  video: VideoData;
  isPlaying: boolean;
  /**
   * May be true while isPlaying is false: paused, or on a hidden tab. When it turns false the
   * player is unmounted, and what it had loaded goes with it.
   */
  hasPlayer: boolean;
  onPlay: OnVideo;
  /**
   * Called by the button over the video and by a press on the text below.
   */
  onFullScreen: OnVideo;
}

/**
 * The order of the layers matters. The still picture lies at the bottom, the player covers it, and
 * a touch area over both takes the presses, as the player itself takes none. The button for the
 * full screen comes last, so that it lies above that area and gets its own presses.
 */
const VideoCard = memo(function VideoCard({
  video,
  isPlaying,
  hasPlayer,
  onPlay,
  onFullScreen,
}: VideoCardProps) {
  // The videoLink serves both as the source of the still picture and as the id given to the
  // player.
  const { title, description, createdOn, videoLink } = video;
  return (
    <View style={styles.card} testID="videoItem">
      <Text style={[globalStyles.titleStyle, styles.title]}>{title}</Text>
      <View style={styles.player}>
        <ZUDImage
          imageUrl={getVideoPicture(videoLink)}
          resizeMode="cover"
          imageStyle={StyleSheet.absoluteFill}
        />
        {hasPlayer && (
          <VideoPlayer
            videoId={videoLink}
            height={playerHeight}
            play={isPlaying}
            touchable={false}
            accessibilityLabel={title}
          />
        )}
        <Touchable
          pressedOpacity={1}
          onPress={() => onPlay(video)}
          testID="playVideo"
          accessibilityLabel={`${isPlaying ? appStrings.pause : appStrings.play} ${title}`}
          style={styles.cover}
        >
          {!isPlaying && <Icon name="play-circle-outline" size={64} color={appColors.white} />}
        </Touchable>
        <IconButton
          icon={{ name: 'fullscreen' }}
          label={appStrings.fullscreen}
          color={appColors.white}
          onPress={() => onFullScreen(video)}
          testID="fullscreen"
          style={styles.fullScreen}
        />
      </View>
      <Touchable onPress={() => onFullScreen(video)} style={styles.text}>
        <Age>{getDifferenceInDates(createdOn)}</Age>
        <CutText numberOfLines={2} style={globalStyles.defaultText}>
          {description}
        </CutText>
        <Text style={[globalStyles.defaultText, styles.more]}>{appStrings.readmore}</Text>
      </Touchable>
    </View>
  );
});

/**
 * The cover and the button are placed absolutely within the player box, so its fixed height also
 * keeps them in place before anything has loaded.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { marginBottom: 10, backgroundColor: appColors.white },
  title: { paddingHorizontal: 15, paddingVertical: 12 },
  player: { height: playerHeight, backgroundColor: appColors.corduroy },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fullScreen: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  text: { gap: 5, paddingHorizontal: 15, paddingVertical: 12 },
  more: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
