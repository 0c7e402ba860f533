import { useContext, useEffect, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { registerToastHost, type Toast } from './showToaster';
import { Toaster } from './Toaster';

const slideTime = 300;
const releaseTime = 200;
/** An upward drag longer than this hides the banner. */
const dismissDistance = 20;
/** A toast stands below the header, whose back arrow stays free. */
const headerHeight = 64;
/** A finger that moved less than this has tapped. */
const tapDistance = 5;
/** Assumed until the first banner has been measured. */
const usualHeight = 120;

/**
 * Shows one toast at a time. One asked for meanwhile sends the present one away and follows it; of
 * several that wait, only the last is shown.
 */
class Banner {
  readonly offset = new Animated.Value(-usualHeight);
  private height = usualHeight;
  private current: Toast | undefined;
  private next: Toast | undefined;
  private isLeaving = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly draw: (toast: Toast | undefined) => void) {}

  readonly show = (toast?: Toast) => {
    if (this.current || !toast) {
      this.next = toast;
      this.hide();
      return;
    }
    this.current = toast;
    this.draw(toast);
    this.offset.setValue(-this.height);
    this.slide(0, slideTime);
    this.startTimer();
  };

  readonly hide = (time = slideTime) => {
    if (!this.current || this.isLeaving) return;
    this.isLeaving = true;
    clearTimeout(this.timer);
    this.slide(-this.height, time, () => {
      const { next } = this;
      this.current = undefined;
      this.next = undefined;
      this.isLeaving = false;
      if (next) this.show(next);
      else this.draw(undefined);
    });
  };

  readonly measure = (height: number) => {
    this.height = Math.max(height, usualHeight);
  };

  readonly dispose = () => {
    clearTimeout(this.timer);
    this.draw(undefined);
    this.current = undefined;
    this.next = undefined;
    this.isLeaving = false;
  };

  /** While a finger holds the banner its time stands still; letting go starts it afresh. */
  readonly panHandlers = PanResponder.create({
    onStartShouldSetPanResponder: () => !this.isLeaving,
    onMoveShouldSetPanResponder: () => !this.isLeaving,
    onPanResponderGrant: () => {
      clearTimeout(this.timer);
      this.offset.stopAnimation();
    },
    onPanResponderMove: (_event, { dy }) => {
      if (!this.isLeaving) this.offset.setValue(Math.min(dy, 10));
    },
    onPanResponderRelease: (_event, { dx, dy }) => {
      if (Math.hypot(dx, dy) < tapDistance) this.hide();
      else if (dy < -dismissDistance) this.hide(releaseTime);
      else this.springBack();
    },
    onPanResponderTerminate: () => this.springBack(),
  }).panHandlers;

  private springBack() {
    if (this.isLeaving) return;
    this.slide(0, releaseTime);
    this.startTimer();
  }

  private startTimer() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.hide(), this.current?.duration);
  }

  private slide(toValue: number, duration: number, onEnd?: () => void) {
    Animated.timing(this.offset, {
      toValue,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    }).start(onEnd);
  }
}

/**
 * Stands after everything else that is drawn, and lies over all of it: once in the app, and in each
 * dialog that can ask for a toast.
 */
export function ToastHost() {
  const [toast, setToast] = useState<Toast>();
  const [banner] = useState(() => new Banner(setToast));
  const topInset = useContext(SafeAreaInsetsContext)?.top ?? 0;

  useEffect(() => {
    const withdraw = registerToastHost(banner.show);
    return () => {
      withdraw();
      banner.dispose();
    };
  }, [banner]);

  // The region itself stays mounted: screen readers announce what appears inside a known one.
  return (
    <View
      style={[styles.region, { top: topInset + headerHeight }]}
      accessibilityLiveRegion={toast?.title === 'ERROR' ? 'assertive' : 'polite'}
    >
      {toast && (
        <Animated.View
          testID="toast"
          accessible
          accessibilityLabel={toast.description}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={() => banner.hide()}
          onLayout={({ nativeEvent }) => banner.measure(nativeEvent.layout.height)}
          style={[styles.banner, { transform: [{ translateY: banner.offset }] }]}
          {...banner.panHandlers}
        >
          <Toaster title={toast.title} description={toast.description} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  region: {
    position: 'absolute',
    left: 0,
    right: 0,
    // It comes out from beneath the header.
    overflow: 'hidden',
    zIndex: 9999,
    elevation: 9999,
    pointerEvents: 'box-none',
  },
  // Room for the card's shadow. In a browser a drag would else select the text and be taken away.
  banner: { paddingBottom: 12, userSelect: 'none' },
});
