/*
 * Draws a button that attaches a picture or a video and, when pressed, offers gallery and camera
 * in a card. A press first asks `getRefusal`, with the props of the moment, whether one more item
 * fits: a refusal goes to a toast, otherwise the card opens. Choosing a source closes the card and
 * calls the parent's handler for it, which is left to do the picking. The sole state is whether
 * the card is open; what is attached stays with the parent, so the limits follow the list it
 * passes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { Touchable } from '../buttons/Touchable';
import { CardModal } from '../dialogs/CardModal';
import { Icon, type IconName } from '../icons/Icon';
import { GallarySvg, VideoSvg } from '../icons/MediaIcons';
import type { MediaItem } from './types';

interface CameraTileProps {
  title?: string;
  modalTitle?: string;
  /**
   * Decides more than the drawing: it is also the test id, the spoken name where `title` is
   * missing, and what makes the rule of one video apply.
   */
  iconName: 'image' | 'video';
  /** Tells in the sheet how long a video may be. */
  isNoteRequired?: boolean;
  /** What is attached already. */
  postMediaData?: readonly Pick<MediaItem, 'mediaType'>[];
  disablePress?: boolean;
  /**
   * Left undefined it counts as offline, where one attachment is the limit.
   */
  isNetworkConnected?: boolean;
  /** Seconds. */
  videoDuration?: number;
  /**
   * Pictures and videos count together. Without it there is no upper limit online; offline it
   * isn't looked at.
   */
  maxImageCount?: number;
  onCameraPress?: () => void;
  onGalleryPress?: () => void;
}

/** Why nothing more can be attached, or nothing when it can. */
export function getRefusal({
  iconName,
  postMediaData = [],
  isNetworkConnected,
  maxImageCount = Infinity,
}: Pick<CameraTileProps, 'iconName' | 'postMediaData' | 'isNetworkConnected' | 'maxImageCount'>):
  string | undefined {
  const { notecannotadd, moremediafiles, cannotaddmorethanonevideo } = appStrings;
  // Being offline is checked first and overrides `maxImageCount`: with nothing attached one item
  // may be added, with one attached the next is refused, whatever its kind.
  if (!isNetworkConnected) {
    return postMediaData.length > 0 ? appStrings.noteonlyonemediaallowedoffline : undefined;
  }
  // The list is full at the limit itself: with a limit of 3, two pictures and a video refuse a
  // fourth item for either `iconName`. A full list that holds a video gets this text rather than
  // the one about videos.
  if (postMediaData.length >= maxImageCount) {
    return `${notecannotadd}${maxImageCount}${moremediafiles}`;
  }
  // A video blocks just the next video; pictures can still join it up to the limit.
  const hasVideo = postMediaData.some(({ mediaType }) => mediaType === 'video');
  return iconName === 'video' && hasVideo ? cannotaddmorethanonevideo : undefined;
}

/** Attaches a picture or a video to a post or an ad, from the gallery or the camera. */
export function CameraTile(props: CameraTileProps) {
  const {
    title,
    modalTitle,
    iconName,
    isNoteRequired,
    disablePress = false,
    videoDuration,
  } = props;
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    const refusal = getRefusal(props);
    if (refusal === undefined) setOpen(true);
    else showToaster(refusal, 'LONG', 'TOP', 'NOTE');
  };
  // Builds the press handler for one source. Closing doesn't depend on the handler, so the card
  // goes away also where the parent gave none.
  const choose = (onChoice?: () => void) => () => {
    setOpen(false);
    onChoice?.();
  };

  return (
    <>
      <Touchable
        onPress={open}
        disabled={disablePress}
        testID={iconName}
        accessibilityLabel={title || iconName}
        accessibilityState={{ disabled: disablePress }}
        style={[styles.tile, disablePress && styles.disabled]}
      >
        <View style={[styles.holder, disablePress && styles.faded]}>
          {iconName === 'video' ? <VideoSvg /> : <GallarySvg />}
        </View>
        <Text
          style={[globalStyles.defaultText, styles.title, disablePress && styles.disabledTitle]}
        >
          {title}
        </Text>
      </Touchable>
      <CardModal visible={isOpen} onClose={() => setOpen(false)} cardStyle={styles.card}>
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.heading]}>
          {modalTitle}
        </Text>
        <View style={styles.choices}>
          <SourceChoice
            id="gallery"
            icon="images"
            title={appStrings.gallery}
            onPress={choose(props.onGalleryPress)}
          />
          <SourceChoice
            id="camera"
            icon="camera"
            title={appStrings.camera}
            onPress={choose(props.onCameraPress)}
          />
        </View>
        {isNoteRequired && (
          <Text style={[globalStyles.defaultSmallText, styles.note]}>
            <Text style={styles.noteWord}>{appStrings.note}</Text>
            {appStrings.mediarestrictioncontent1}
            {videoDuration}
            {appStrings.mediarestrictioncontent2}
          </Text>
        )}
      </CardModal>
    </>
  );
}

interface SourceChoiceProps {
  id: string;
  icon: IconName<'awesome5'>;
  title: string;
  onPress: () => void;
}

/**
 * Knows nothing of the card around it: closing that is part of the `onPress` that `choose` has
 * built.
 */
function SourceChoice({ id, icon, title, onPress }: SourceChoiceProps) {
  return (
    <Touchable style={styles.choice} onPress={onPress} testID={id} accessibilityLabel={title}>
      <Icon
        set="awesome5"
        name={icon}
        size={isNarrowPhone ? 30 : 36}
        color={appColors.sfPrimaryColor}
      />
      <Text style={[globalStyles.defaultText, styles.choiceTitle]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingVertical: 5,
    paddingLeft: 6,
    paddingRight: 16,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  disabled: { backgroundColor: appColors.scratchCardColor },
  holder: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
  title: { flexShrink: 1 },
  faded: { opacity: 0.5 },
  disabledTitle: { color: appColors.disableText },
  card: { padding: 20 },
  heading: { textAlign: 'center' },
  choices: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 15 },
  choice: { flexShrink: 1, minWidth: 100, alignItems: 'center', padding: 10 },
  choiceTitle: { marginTop: 8, textAlign: 'center' },
  note: { marginTop: 15, color: appColors.grey, textAlign: 'center' },
  noteWord: { fontFamily: appFonts.mediumFont },
});
