/*
 * Draws the feed of short videos on a black page, with the offline panel laid over it while there
 * is no network. If the route has params, startFeedAt first puts the wanted video in front, and
 * only then is the feed mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary, ZUDStatusBar } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { OfflinePanel } from '@/features/shop';

import { ReelFeed } from '../components/ReelFeed';
import { getLinkedId, startFeedAt } from '../reels';

/** The short videos. */
export default function RavkoBytes({ route }: ScreenProps<'RavkoBytes'>) {
  const { params } = route;
  const dispatch = useAppDispatch();
  // A state that isn't known yet counts as offline, as the test below is for a falsy value.
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  /** The feed is drawn when the video at which it is opened stands first. */
  const [started, setStarted] = useState<typeof params>();
  // Params are compared by identity. Without any, started and params are both undefined and the
  // feed is drawn at once. When new ones come, started still holds the former object, so the feed
  // is taken down until the dispatch for the new ones has resolved.
  useEffect(() => {
    if (params) void dispatch(startFeedAt(params)).then(() => setStarted(params));
  }, [dispatch, params]);

  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.black} />
      <ErrorBoundary errorTitle={appStrings.errorboundaryravkoreels}>
        {started === params && (
          <ReelFeed
            // Another link starts it anew.
            key={params?.rpVideoData?.id}
            linkedId={params && getLinkedId(params)}
          />
        )}
        {/* The feed stays beneath, and goes on where it was. */}
        {!isOnline && (
          <View style={styles.offline}>
            <OfflinePanel />
          </View>
        )}
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.black },
  offline: { position: 'absolute', inset: 0, backgroundColor: appColors.white },
});
