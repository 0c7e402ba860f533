/*
 * A small menu laid over a post. It is open for as long as it is mounted: mounting reports it as
 * shown, unmounting as gone, and the parent removes it when `onClose` is called. While its screen
 * is in front it also takes the Back button.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable, useIsScreenInFront } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow, touchTarget } from '@/core/theme';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

interface PostOptionsProps {
  /** An option without a handler isn't offered. */
  onSimilarPosts?: () => void;
  onReport?: () => void;
  onShown?: (isShown: boolean) => void;
  onClose: () => void;
}

/** What can be done with a post beside reading it. */
export function PostOptions({ onSimilarPosts, onReport, onShown, onClose }: PostOptionsProps) {
  // Holds the newest `onClose` in a ref, so a parent that passes a new function on each render
  // doesn't cause the Back subscription to be made again.
  const close = useLatest(onClose);
  const isInFront = useIsScreenInFront();
  // This effect depends on the callback itself. Pass a stable `onShown`; a new one on each render
  // would report false and then true every time.
  useEffect(() => {
    onShown?.(true);
    return () => onShown?.(false);
  }, [onShown]);
  useEffect(() => {
    // The author's picture and the tabs lead away while it is open: there Back isn't meant for it.
    if (!isInFront) return;
    // What `subscribe` returns becomes the effect's cleanup, so it runs when the menu goes or its
    // screen is no longer in front.
    return hardwareBack.subscribe(() => {
      close.current();
      return true;
    });
  }, [isInFront, close]);
  return (
    <View style={styles.panel} accessibilityRole="menu">
      {onSimilarPosts && <Option title={appStrings.similarposts} onPress={onSimilarPosts} />}
      {onReport && <Option title={appStrings.reportpost} onPress={onReport} />}
    </View>
  );
}

const Option = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable
    style={styles.option}
    onPress={onPress}
    accessibilityRole="menuitem"
    accessibilityLabel={title}
  >
    <Text style={globalStyles.defaultText}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 58,
    right: 15,
    zIndex: 10,
    minWidth: 150,
    borderRadius: 8,
    backgroundColor: appColors.white,
    ...shadow(8),
  },
  option: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 15 },
});
