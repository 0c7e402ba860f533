/*
 * Builds the table of native modules that the bundle gets in place of a phone's own, with fixed
 * answers: a light, active, left-to-right app whose requests for permission are granted. Constants
 * come from getConstants, while other answers go to a callback or a promise, in the way the caller
 * of each module expects. The measuring functions alone come from outside: the view layer makes
 * them and NativeDOMCxx passes them on, so that sizes asked for here agree with those in its
 * layout events.
 */
import type { createViewLayer } from './views';

/**
 * Physical pixels: divided by the scale of 3 they give 360 by 780, the width and screenHeight that
 * views.ts lays out with. Change them together.
 */
const pixels = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };

type Measuring = ReturnType<typeof createViewLayer>['measuring'];

/**
 * Stands in for the modules that React Native itself brings on Android. What isn't written out here
 * does nothing and answers nothing; an empty module is there all the same.
 */
export const createReactNativeModules = (measuring: Measuring): Record<string, object> => ({
  AccessibilityInfo: {
    isReduceMotionEnabled: (answer: (isOn: boolean) => void) => answer(false),
    isTouchExplorationEnabled: (answer: (isOn: boolean) => void) => answer(false),
  },
  Appearance: { getColorScheme: () => 'light' },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  Clipboard: {},
  DeviceEventManager: {},
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
  },
  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
  },
  ExceptionsManager: {},
  HeadlessJsTaskSupport: {},
  I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
  ImageLoader: {},
  IntentAndroid: {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async () => true,
  },
  NativeAnimatedModule: {
    // Draws no frames in between. The end is told in a later turn, after the caller has gone on,
    // with the value at toValue: 0 for an animation that has none.
    startAnimatingNode: (
      _animation: number,
      _node: number,
      { toValue = 0 }: { toValue?: number },
      end: (result: object) => void,
    ) => void setTimeout(end, 0, { finished: true, value: toValue }),
  },
  NativeDOMCxx: { ...measuring, linkRootNode: () => ({}), isConnected: () => true },
  NativeIdleCallbacksCxx: {
    // The time left stays at 10 however long the work runs, so work that watches it stops only
    // when it is done. The handle is a timer's, which lets clearTimeout cancel it.
    requestIdleCallback: (run: (deadline: object) => void) =>
      setTimeout(run, 0, { timeRemaining: () => 10, didTimeout: false }),
    cancelIdleCallback: clearTimeout,
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  NativeReactNativeFeatureFlagsCxx: {},
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, 'granted'])),
  },
  PlatformConstants: {
    getConstants: () => ({
      Version: 34,
      Release: '14',
      Brand: 'brand',
      Manufacturer: 'maker',
      Model: 'model',
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 85, patch: 3, prerelease: null },
      uiMode: 'normal',
    }),
  },
  ShareModule: { share: async () => ({ action: 'sharedAction' }) },
  SoundManager: {},
  SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
  ToastAndroid: {},
  Vibration: {},
  WebSocketModule: {},
});
