/*
 * A tile that opens a card where a link can be typed or pasted, and hands the parent the id of the
 * video in it. Pressing the tile empties the field before the card opens. Saving reads the id from
 * the link: without one the card stays open with a message, with one the parent is told and the
 * card closes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { CardModal, Icon, IconButton, TextBox, Touchable, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getYoutubeVideoId } from '@/platform/youtube/videoId';

interface YouTubeTileProps {
  disablePress: boolean;
  /**
   * Gets the id taken from the link, not the link itself, and isn't called for a link without one.
   */
  onYouTubeLinkSave: (videoId: string) => void;
}

/** Attaches a video by the address of its page. */
export function YouTubeTile({ disablePress, onYouTubeLinkSave }: YouTubeTileProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [link, setLink] = useState('');
  // Set when saving, not while typing, so a half-written address isn't called wrong. Once shown,
  // the message stays until the next save or until the field is emptied.
  const [isWrong, setIsWrong] = useState(false);
  const [isFocused, setIsFocused] = useState(false);

  // Resets the link and the message together, so no complaint is left standing over an empty
  // field. Used by the clear button and on opening.
  const empty = () => {
    setLink('');
    setIsWrong(false);
  };
  // Closing leaves the old link in the state, since this component stays mounted; emptying here is
  // what makes each opening start afresh.
  const onModalOpenHandler = () => {
    empty();
    setIsOpen(true);
  };
  // Runs from the button and from the keyboard's submit key alike, so both go through the same
  // check.
  const onLinkSave = () => {
    const videoId = getYoutubeVideoId(link);
    // Set on success as well as on failure: after a wrong link and then a right one, this takes
    // the message away. An empty field has no id to find and is treated like any other wrong link.
    setIsWrong(!videoId);
    if (!videoId) return;
    onYouTubeLinkSave(videoId);
    setIsOpen(false);
  };

  // The tile's disabled state is given twice: `disabled` stops the press, `accessibilityState` is
  // what a screen reader announces. The clear button is there just while the field has text.
  return (
    <>
      <Touchable
        onPress={onModalOpenHandler}
        disabled={disablePress}
        testID="youtube"
        accessibilityLabel={appStrings.youtube}
        accessibilityState={{ disabled: disablePress }}
        style={styles.tile}
      >
        <YoutubeSvg />
        <Text style={globalStyles.defaultText}>{appStrings.youtube}</Text>
      </Touchable>
      <CardModal visible={isOpen} onClose={() => setIsOpen(false)} cardStyle={styles.card}>
        <View style={styles.heading}>
          <Icon name="smart-display" size={28} color={appColors.youtubeColor} />
          <Text accessibilityRole="header" style={globalStyles.titleStyle}>
            {appStrings.youtube}
          </Text>
        </View>
        <View style={[styles.field, isFocused && styles.focused]}>
          <TextBox
            testID="youtubeLink"
            value={link}
            onChangeText={setLink}
            placeholder={appStrings.youtubelinkplaceholder}
            inputMode="url"
            autoCapitalize="none"
            autoCorrect={false}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            onSubmitEditing={onLinkSave}
            style={styles.link}
          />
          {link !== '' && (
            <IconButton icon={{ name: 'close' }} label={appStrings.clearall} onPress={empty} />
          )}
        </View>
        {isWrong && (
          <View style={styles.wrong} accessibilityLiveRegion="polite">
            <Icon set="community" name="close-circle" size={18} color={appColors.scarlet} />
            <Text style={[globalStyles.defaultText, styles.wrongText]}>
              {appStrings.wrongyoutubelink}
            </Text>
          </View>
        )}
        <ZUDButton id="addYouTubeLink" title={appStrings.addyoutubelink} onSelect={onLinkSave} />
      </CardModal>
    </>
  );
}

/** A film with a play mark and a plus. */
const YoutubeSvg = () => (
  <Svg width={21} height={15} viewBox="0 0 21 15" fill="none">
    <Path
      stroke={appColors.sfPrimaryColor}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M11.5 1.5H3.5A2.25 2.25 0 0 0 1.250 3.750v7.500A2.250 2.250 0 0 0 3.500 13.500h11a2.250 2.250 0 0 0 2.250-2.250V8.500M17.250 1v5M14.750 3.500h5"
    />
    <Path
      fill={appColors.sfPrimaryColor}
      d="M7.300 5.200v4.600c0 .3.330.480.580.320l3.500-2.300a.380.380 0 0 0 0-.640l-3.500-2.300a.380.380 0 0 0-.580.320z"
    />
  </Svg>
);

/**
 * `focused` comes after `field` in the style array, so its border colour wins while the field is
 * in use. `minWidth: 0` lets the input shrink, so a long address doesn't push the clear button out
 * of the row.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  card: { gap: 15, padding: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: appColors.borderColor,
    borderRadius: 10,
  },
  focused: { borderColor: appColors.mediumGreen },
  link: { flex: 1, minWidth: 0, paddingHorizontal: 12, paddingVertical: 10 },
  wrong: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  wrongText: { flex: 1, color: appColors.scarlet },
});
