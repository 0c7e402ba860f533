import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
  type PanResponderGestureState,
} from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { isDialogOpen } from '@/core/toasts';
import { hardwareBack } from '@/platform/hardwareBack';

const PART_OF_WINDOW = 0.7;
/** A closed drawer is pulled in from this close to the edge. */
const EDGE = 32;
/** A finger that has moved less may still be pressing something. */
const SLACK = 10;
/** A drag of this length opens or closes it. */
const DECIDED = 60;
/** Points in a millisecond: a flick decides by its direction, not by its length. */
const FLICK = 0.4;
const DURATION_MS = 220;

interface SideDrawerProps {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  drawer: ReactNode;
  children: ReactNode;
}

const isSideways = ({ dx, dy }: PanResponderGestureState) =>
  Math.abs(dx) > SLACK && Math.abs(dx) > 2 * Math.abs(dy);

/** `x0` is known only after the finger was given to the drawer. */
const isFromEdge = ({ moveX, dx }: PanResponderGestureState) => dx > 0 && moveX - dx < EDGE;

/** Whether the finger has left it open; undefined where it was too timid to say. */
function getEnd({ dx, vx }: PanResponderGestureState): boolean | undefined {
  if (Math.abs(vx) > FLICK) return vx > 0;
  return Math.abs(dx) > DECIDED ? dx > 0 : undefined;
}

/** Slides a panel in from the left over its children, by `isOpen` or by the finger. */
export function SideDrawer({ isOpen, onOpen, onClose, drawer, children }: SideDrawerProps) {
  const width = useWindowDimensions().width * PART_OF_WINDOW;
  // 0 is closed, 1 is open.
  const [place] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const isFirst = useRef(true);

  const pan = useMemo(() => {
    const from = isOpen ? 1 : 0;
    const reach = ({ dx }: PanResponderGestureState) => Math.min(1, Math.max(0, from + dx / width));
    const settle = (next: boolean) => {
      if (next !== isOpen) (next ? onOpen : onClose)();
      else slideTo(place, from);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_: GestureResponderEvent, move) =>
        isSideways(move) && !isDialogOpen() && (isOpen ? move.dx < 0 : isFromEdge(move)),
      onPanResponderMove: (_, move) => place.setValue(reach(move)),
      onPanResponderRelease: (_, move) => settle(getEnd(move) ?? isOpen),
      onPanResponderTerminate: () => settle(isOpen),
      onPanResponderTerminationRequest: () => false,
    });
  }, [isOpen, onOpen, onClose, place, width]);

  useEffect(() => {
    if (!isFirst.current) slideTo(place, isOpen ? 1 : 0);
    isFirst.current = false;
    if (isOpen) Keyboard.dismiss();
  }, [isOpen, place]);

  useEffect(() => {
    if (!isOpen) return;
    // Newer than the listener of the screen beneath, which would take the press otherwise.
    return hardwareBack.subscribe(() => {
      onClose();
      return true;
    });
  }, [isOpen, onClose]);

  const slide = place.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View style={styles.fill} {...pan.panHandlers}>
      <View style={styles.fill} {...outOfReach(isOpen)}>
        {children}
      </View>
      <Animated.View
        style={[styles.shade, { opacity: place, pointerEvents: isOpen ? 'auto' : 'none' }]}
        {...outOfReach(!isOpen)}
      >
        <Pressable
          style={styles.fill}
          onPress={onClose}
          focusable={false}
          accessibilityLabel={isOpen ? appStrings.close : undefined}
        />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          { width, transform: [{ translateX: slide }], pointerEvents: isOpen ? 'auto' : 'none' },
        ]}
        {...outOfReach(!isOpen)}
      >
        {drawer}
      </Animated.View>
    </View>
  );
}

/** Neither a screen reader nor, in the browser, the keyboard gets to what is covered or put away. */
const outOfReach = (isAway: boolean) => ({
  'aria-hidden': isAway,
  inert: isAway,
});

const useNativeDriver = Platform.OS !== 'web';

function slideTo(place: Animated.Value, toValue: number) {
  Animated.timing(place, { toValue, duration: DURATION_MS, useNativeDriver }).start();
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shade: { position: 'absolute', inset: 0, backgroundColor: appColors.overlayColor },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: appColors.clearDay,
  },
});
