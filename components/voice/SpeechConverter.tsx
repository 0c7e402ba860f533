/*
 * Draws a microphone button and a card that tells how the listening goes. The state lives in
 * useVoiceInput: presses go to its open, close and tryAgain, and isOpen, isListening and heard
 * come back to choose the text, the ring and the offer to try again. Only the value that moves the
 * ring is kept here, started and reset by isListening.
 */
import { memo, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { CardModal } from '../dialogs/CardModal';
import { Icon } from '../icons/Icon';
import { getRecognition, useVoiceInput, type Heard } from './useVoiceInput';

interface SpeechConverterProps {
  /** Gets what was said, once for each time somebody speaks. */
  onSaveTextHandler?: (phrase: string) => void;
  /** Names the place in analytics. */
  speechContext?: string;
  /**
   * Comes after the button's own style, so it wins where both set the same property.
   */
  oStyles?: StyleProp<ViewStyle>;
  micSize?: number;
  micColor?: string;
  /** Listens to English whatever the app's language. */
  setDefaultToEnglish?: boolean;
}

/** The microphone beside a text box, and the view that listens. */
export const SpeechConverter = memo(function SpeechConverter({
  onSaveTextHandler,
  speechContext,
  oStyles,
  micSize = 20,
  micColor = appColors.sfSecondaryColor,
  setDefaultToEnglish = false,
}: SpeechConverterProps) {
  const voice = useVoiceInput({ onSaveTextHandler, speechContext, setDefaultToEnglish });
  // Trying again needs both conditions: the wait can run out while somebody is still speaking, and
  // then "missed" alone would offer a new start in the middle of it.
  return (
    <>
      <Touchable
        style={[styles.button, oStyles]}
        onPress={() => void voice.open()}
        accessibilityLabel={appStrings.trysayingsomething}
        testID="microphone"
        hitSlop={2}
      >
        <Icon set="awesome5" name="microphone-alt" size={micSize} color={micColor} />
      </Touchable>
      <CardModal visible={voice.isOpen} cardStyle={styles.card}>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          testID="closeSpeech"
          style={styles.close}
          onPress={voice.close}
        />
        <ListeningMicrophone isListening={voice.isListening} />
        <Text style={[globalStyles.titleStyle, styles.status]} accessibilityLiveRegion="polite">
          {describe(voice.heard, voice.isListening)}
        </Text>
        <TryAgain
          isOffered={!voice.isListening && voice.heard === 'missed'}
          onPress={voice.tryAgain}
        />
        <Text style={[globalStyles.defaultSmallText, styles.language]}>
          {getRecognition(setDefaultToEnglish).label}
        </Text>
      </CardModal>
    </>
  );
});

/**
 * Listening outranks what was heard. If somebody speaks for 6 seconds, heard turns to "missed"
 * after 5, yet the text stays at listening until the speech ends. Between the end of speech and
 * the phrase the text is empty.
 */
function describe(heard: Heard, isListening: boolean): string {
  if (isListening) return appStrings.listening;
  // A phrase has to be taken out before the lookup below, which has entries for the three plain
  // states only.
  if (typeof heard === 'object') return heard.phrase;
  return {
    nothing: appStrings.trysayingsomething,
    started: '',
    missed: appStrings.tryspeakingagain,
  }[heard];
}

/** A ring goes out from it while somebody speaks. */
function ListeningMicrophone({ isListening }: { isListening: boolean }) {
  // Made once, on the first render, and never replaced, so renders don't restart the effect that
  // depends on it.
  const [wave] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // At rest the value is 0: the ring has scale 1 and lies exactly behind the microphone's
    // circle.
    if (!isListening) return;
    // Each round takes 1400 ms and begins again from 0. The loop has no end, so it must not count
    // as an interaction, or work put off until interactions are over would wait as long as it
    // runs. The web has no native driver.
    const waves = Animated.loop(
      Animated.timing(wave, {
        toValue: 1,
        duration: 1400,
        easing: Easing.out(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    waves.start();
    // Runs when the speech ends and when the view goes away. Stopping alone would leave the ring
    // where it was, for example at scale 1.2 and opacity 0.3 for a value of 0.5.
    return () => {
      waves.stop();
      wave.setValue(0);
    };
  }, [isListening, wave]);
  // The ring grows from 100 to 140, which is the microphone plus the padding of 20 on both sides,
  // so it just fills its room and moves nothing around it.
  return (
    <View style={styles.microphoneRoom}>
      <Animated.View
        style={[
          styles.wave,
          {
            opacity: wave.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] }),
            transform: [{ scale: wave.interpolate({ inputRange: [0, 1], outputRange: [1, 1.4] }) }],
          },
        ]}
      />
      <View style={styles.microphone}>
        <Icon set="awesome5" name="microphone-alt" size={30} color={appColors.sfPrimaryColor} />
      </View>
    </View>
  );
}

/** Keeps its room while it is not offered, so that the card stays as it is. */
function TryAgain({ isOffered, onPress }: { isOffered: boolean; onPress: () => void }) {
  // Opacity 0 only makes the button invisible. It would still take presses and be read aloud, so
  // it is disabled and hidden from accessibility as well.
  return (
    <Touchable
      style={[styles.tryAgain, !isOffered && styles.hidden]}
      disabled={!isOffered}
      onPress={onPress}
      accessibilityLabel={appStrings.tryagain}
      aria-hidden={!isOffered}
      importantForAccessibility={isOffered ? 'auto' : 'no-hide-descendants'}
      testID="speakAgain"
    >
      <Text style={[globalStyles.defaultText, styles.tryAgainText]}>{appStrings.tryagain}</Text>
    </Touchable>
  );
}

/**
 * Some sizes depend on each other: the wave's top and left equal the padding of microphoneRoom,
 * and its width, height and radius equal those of microphone. Change them together or the ring is
 * no longer centred. The minHeight of status keeps the card's height while the text is empty.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.scratchCardColor,
    ...shadow(5),
  },
  card: { alignItems: 'center', padding: 20, paddingTop: 6 },
  close: { alignSelf: 'flex-start', marginLeft: -14 },
  microphoneRoom: { padding: 20 },
  microphone: {
    width: 100,
    height: 100,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
    ...shadow(10),
  },
  wave: {
    position: 'absolute',
    top: 20,
    left: 20,
    width: 100,
    height: 100,
    borderRadius: 50,
    backgroundColor: appColors.mediumGreenQtr,
  },
  status: { minHeight: 44, marginTop: 6, textAlign: 'center' },
  tryAgain: {
    minHeight: touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 20,
    marginBottom: 6,
  },
  hidden: { opacity: 0 },
  tryAgainText: {
    fontFamily: appFonts.mediumFont,
    color: appColors.sfSecondaryText,
    textAlign: 'center',
  },
  language: { color: appColors.grey, textAlign: 'center' },
});
