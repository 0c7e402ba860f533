/*
 * Draws one tile of the home grid: an icon, a title of up to two lines and, if asked for, a "New"
 * label that stands still or blinks. The caller gives a pressKey and gets it back on a tap, so one
 * unchanging onTilePress can serve many tiles and memo can skip those whose props stay the same.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, Image, Platform, StyleSheet, Text, View } from 'react-native';

import { CutText, Touchable } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

function NewLabel() {
  // TabTile is memoized and this text isn't among its props, so the label follows the language by
  // itself.
  useLanguage();
  return (
    <View style={styles.label}>
      <Text style={styles.labelText}>{appStrings.new}</Text>
    </View>
  );
}

/** "New", fading in and out. The display moves it by itself. */
export function Blink({ blinkPosition }: { blinkPosition: { top: number; right: number } }) {
  // Made once by the initializer; a new value at each render would leave the running loop moving
  // one that is no longer shown.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 1000,
        useNativeDriver: Platform.OS !== 'web',
        // It never ends, and in the browser lists wait for the end of an interaction.
        isInteraction: false,
      });
    // Each step takes one second. The value starts at 0 and first goes to 0, so the label stays
    // unseen for its first second.
    const loop = Animated.loop(Animated.sequence([to(0), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return (
    <Animated.View style={[styles.place, blinkPosition, { opacity }]}>
      <NewLabel />
    </Animated.View>
  );
}

interface TabTileProps {
  imagePath: number;
  title: string;
  pressKey: string;
  onTilePress: (pressKey: string) => void;
  /**
   * The two flags are independent: with both set, two labels are drawn.
   */
  showBlink?: boolean;
  showNewCard?: boolean;
}

/** One feature in the grid of the home screen. */
export const TabTile = memo(function TabTile({
  imagePath,
  title,
  pressKey,
  onTilePress,
  showBlink = false,
  showNewCard = false,
}: TabTileProps) {
  return (
    <Touchable
      style={styles.tile}
      onPress={() => onTilePress(pressKey)}
      testID={title}
      accessibilityLabel={title}
    >
      <Image source={imagePath} style={styles.icon} accessible={false} />
      <CutText style={styles.title} numberOfLines={2} adjustsFontSizeToFit minimumFontScale={0.8}>
        {title}
      </CutText>
      {showNewCard && (
        <View style={[styles.place, { top: -4, right: 8 }]}>
          <NewLabel />
        </View>
      )}
      {showBlink && <Blink blinkPosition={{ top: 2, right: -5 }} />}
    </Touchable>
  );
});

/**
 * At 25% four tiles fill one line of their parent. Labels are placed absolutely, so they never
 * move the icon or the title. The title spreads the flattened default text first, so that its own
 * font and size win.
 */
const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 8 },
  icon: { width: 36, height: 36, resizeMode: 'contain' },
  title: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    fontFamily: appFonts.mediumFont,
    fontSize: 13,
    lineHeight: 17,
    textAlign: 'center',
  },
  place: { position: 'absolute' },
  label: { paddingHorizontal: 5, borderRadius: 6, backgroundColor: appColors.scarlet },
  labelText: {
    fontFamily: appFonts.mediumFont,
    fontSize: 10,
    lineHeight: 15,
    color: appColors.white,
  },
});
