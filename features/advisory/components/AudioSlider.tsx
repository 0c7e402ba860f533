import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useIsScreenInFront, ZUDSlider } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, hitSlopFor } from '@/core/theme';
import { getHourMinSecFromSecs } from '@/core/utils';
import { useLatest } from '@/platform/useLatest';

import { useAudioTrack } from '../hooks/useAudioTrack';

interface Spoken {
  /** The row is to play. Only the host decides that: the row reports what was pressed. */
  playFlag: boolean;
  /** Address or path of the sound; "" until it has been made. */
  audioUrl: string;
  /** Makes the sound and sets `audioUrl`. False when that has failed. */
  audioGenerator: () => Promise<boolean | void>;
  /** The farmer has turned to it; true unless given. */
  isInFront?: boolean;
}

/** With a context, the row names itself by it in all it reports. */
export type AudioSliderProps<Context extends string> = Spoken &
  (
    | {
        audioContext: Context;
        setPlayFlag: (context: Context, value: boolean) => void;
        togglePlay: (context: Context) => void;
      }
    | {
        audioContext?: undefined;
        setPlayFlag: (value: boolean) => void;
        togglePlay: () => void;
      }
  );

/** The player of a spoken text: its sound is made when it is first played. */
export function AudioSlider<Context extends string>(props: AudioSliderProps<Context>) {
  const { playFlag, audioUrl, isInFront = true } = props;
  const isHeard = useIsScreenInFront() && isInFront;
  const latest = useLatest({ ...props, isHeard });
  const [isMaking, setIsMaking] = useState(false);
  // A second press can come before the row is drawn as busy, and each speech is paid for.
  const isBusy = useRef(false);

  /** The context goes first where the row has one. */
  const tell = (listener: unknown, ...values: boolean[]) => {
    const { audioContext } = latest.current;
    const call = listener as (...told: unknown[]) => void;
    call(...(audioContext === undefined ? values : [audioContext, ...values]));
  };
  const report = (value: boolean) => tell(latest.current.setPlayFlag, value);
  const toggle = () => tell(latest.current.togglePlay);
  const { isLoading, duration, elapsed, seekTo } = useAudioTrack(audioUrl, playFlag, () =>
    report(false),
  );

  const audioHandler = async () => {
    if (playFlag || audioUrl) return toggle();
    if (isBusy.current) return;
    isBusy.current = true;
    setIsMaking(true);
    try {
      // Without a sound the symbol stays on play, and the next press asks for it again. Who has turned to
      // something else while it was made isn't spoken to.
      if ((await latest.current.audioGenerator()) !== false && latest.current.isHeard) toggle();
    } catch (error) {
      recordErrorHandler(error, 'audioHandler');
    }
    isBusy.current = false;
    setIsMaking(false);
  };

  const seekHandler = (value: number) => {
    if (!audioUrl) {
      void audioHandler();
      return;
    }
    seekTo(Math.round(value));
    report(true);
  };

  return (
    <View style={styles.pill}>
      {!!audioUrl && (
        <Text style={globalStyles.defaultSmallText} testID="audioTime">
          {`${getHourMinSecFromSecs(elapsed)} / ${getHourMinSecFromSecs(duration)}`}
        </Text>
      )}
      <ZUDSlider
        style={styles.slider}
        maximumValue={Math.max(duration, 1, elapsed + 1)}
        value={elapsed}
        onSlidingComplete={seekHandler}
        accessibilityLabel={appStrings.listen}
      />
      {isMaking || isLoading ? (
        <ActivityIndicator size="small" color={appColors.sfPrimaryColor} style={styles.button} />
      ) : (
        <Touchable
          onPress={() => void audioHandler()}
          hitSlop={hitSlopFor(BUTTON)}
          testID={playFlag ? 'pauseAudio' : 'playAudio'}
          accessibilityLabel={playFlag ? appStrings.pause : appStrings.listen}
          style={[styles.button, styles.play]}
        >
          <Icon name={playFlag ? 'pause' : 'play-arrow'} size={22} color={appColors.white} />
        </Touchable>
      )}
    </View>
  );
}

const BUTTON = 36;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 10,
    paddingVertical: 4,
    paddingLeft: 14,
    paddingRight: 5,
    borderRadius: 23,
    backgroundColor: appColors.clearDay,
  },
  slider: { flex: 1, height: BUTTON, marginHorizontal: 8 },
  button: { width: BUTTON, height: BUTTON },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: appColors.sfPrimaryColor,
  },
});
