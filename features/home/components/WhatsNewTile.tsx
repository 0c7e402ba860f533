/*
 * Shows the farmer's picture beside a box in which prompts type themselves, each with its own tap
 * handler from the parent. The typing is a chain of timeouts: a timer changes the state, the
 * change runs the effect again, and the effect sets the next timer. When the screen loses the
 * focus the chain stops, and it later goes on from the same letter.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable, ZUDImage } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles, hitSlopFor, touchTarget } from '@/core/theme';

/**
 * A function and not a constant, so that the texts are read at each call, in the language of that
 * moment.
 */
const getPrompts = () => [
  appStrings.whatsnewtoday,
  appStrings.whatsnewtoday2,
  appStrings.whatsnewtoday3,
];

/**
 * A prompt of 20 letters takes 20 × 200 ms to type and then stands for 1000 ms, about 5 seconds in
 * all.
 */
const charMs = 200;
const pauseMs = 1000;

/** One prompt after another, each typed out letter by letter. */
function TypedPrompt() {
  const [prompt, setPrompt] = useState(() => getPrompts()[0]!);
  const isInFront = useIsFocused();
  const [count, setCount] = useState(0);

  useEffect(() => {
    // Behind another screen nobody reads it.
    if (!isInFront) return;
    const isComplete = count >= prompt.length;
    const timer = setTimeout(
      () => {
        if (!isComplete) {
          setCount(count + 1);
          return;
        }
        const prompts = getPrompts();
        // Math.random stays below 1, so three prompts give an index from 0 to 2. The same prompt
        // may come twice running; the count going back to 0 then keeps the chain alive.
        setPrompt(prompts[Math.floor(Math.random() * prompts.length)]!);
        setCount(0);
      },
      isComplete ? pauseMs : charMs,
    );
    // Clears the timer before the next one is set, so there is never more than one, and none after
    // the tile is gone.
    return () => clearTimeout(timer);
  }, [count, prompt, isInFront]);

  // Hidden from screen readers, which would otherwise meet half-typed words; the box around it
  // carries a fixed label.
  return (
    <Text style={globalStyles.defaultText} numberOfLines={2} aria-hidden>
      {prompt.slice(0, count)}
    </Text>
  );
}

interface WhatsNewTileProps {
  onProfilePicPress: () => void;
  onTilePress: () => void;
}

/** Invites the farmer to ask the forum. */
export function WhatsNewTile({ onProfilePicPress, onTilePress }: WhatsNewTileProps) {
  const language = useLanguage();
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  return (
    <View style={styles.row}>
      <Touchable
        onPress={onProfilePicPress}
        hitSlop={hitSlopFor(36)}
        testID="userProfilePic"
        accessibilityLabel={appStrings.userprofile}
      >
        <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
      </Touchable>
      <Touchable
        style={styles.box}
        onPress={onTilePress}
        testID="whatsNewTile"
        accessibilityLabel={appStrings.whatsnewtoday}
      >
        {/* Another language begins anew, and not at the end of the old text. */}
        <TypedPrompt key={language} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomWidth: 5,
    borderColor: appColors.solitude1,
    backgroundColor: appColors.white,
  },
  picture: { width: 36, height: 36, borderRadius: 18 },
  box: {
    flex: 1,
    minHeight: touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: appColors.borderColor,
  },
});
