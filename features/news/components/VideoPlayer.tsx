import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { YoutubePlayer, type YoutubePlayerProps } from '@/platform/youtube';

/**
 * A video of the news. A player that was opened without a network stays dark for good, so it is
 * opened when there is one. A video that has begun keeps its player, and what that has loaded.
 */
export function VideoPlayer(props: YoutubePlayerProps) {
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const [hasBegun, setHasBegun] = useState(false);
  if (!isOnline && !hasBegun) {
    return (
      <View style={[styles.notice, { height: props.height }]}>
        <Text style={[globalStyles.defaultText, styles.text]}>{appStrings.somethingwentwrong}</Text>
      </View>
    );
  }
  return (
    <YoutubePlayer
      {...props}
      rel={false}
      loop
      onStateChange={(state) => state === 'playing' && setHasBegun(true)}
    />
  );
}

const styles = StyleSheet.create({
  notice: { justifyContent: 'flex-end', padding: 15, backgroundColor: 'rgba(0,0,0,0.55)' },
  text: { color: appColors.white, textAlign: 'center' },
});
