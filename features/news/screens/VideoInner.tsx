/*
 * Plays one video with its title and description beneath. The whole record comes in the route's
 * params, so nothing is fetched here. The player gets play only while the screen has the focus and
 * isn't being left.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ErrorBoundary, ZUDStatusBar } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, heightToPercentage } from '@/core/theme';

import { VideoPlayer } from '../components/VideoPlayer';

/** One video across the screen. */
export default function VideoInner({ navigation, route }: ScreenProps<'VideoInner'>) {
  const { title, description, videoLink } = route.params.videoData;
  // Turns false when another screen is opened above this one and true again on return, so play
  // follows it both ways.
  const isFocused = useIsFocused();
  // Goes from false to true once and is not set back, as a removed screen is not shown again.
  const [isLeaving, setIsLeaving] = useState(false);
  // Whichever way the farmer leaves, it is silent before the screen has slid away.
  useEffect(() => navigation.addListener('beforeRemove', () => setIsLeaving(true)), [navigation]);
  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <ErrorBoundary errorTitle={appStrings.errorboundarydetailedvideo}>
        <ScrollView contentContainerStyle={styles.content}>
          <VideoPlayer
            videoId={videoLink}
            height={heightToPercentage(0.29)}
            play={isFocused && !isLeaving}
            accessibilityLabel={title}
          />
          <View style={styles.text}>
            <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
              {title}
            </Text>
            <Text style={[globalStyles.defaultText, styles.description]}>{description}</Text>
          </View>
        </ScrollView>
      </ErrorBoundary>
    </View>
  );
}

/**
 * The content grows to at least the height of the screen, which centres a short text, and may
 * still become taller, so a long description can be scrolled. A fixed height would cut it off.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.black },
  content: { flexGrow: 1, justifyContent: 'center' },
  text: { gap: 10, padding: 15 },
  title: { color: appColors.lightGrey },
  description: { color: appColors.white },
});
