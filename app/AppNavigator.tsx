/*
 * Draws the app inside the store: a maintenance page, a start-up page or the navigators, picked
 * from three values in the auth state. The work of a start runs beside it: settings are fetched at
 * once, network details are registered a little later, and recording waits for a setting. The
 * container's ready and state events keep route tracking and the hardware back button in step with
 * the screens. A navigation that no mounted navigator handles ends in openFromAnywhere.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationAction,
  type ParamListBase,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { deployment } from '@/core/config/deployment';
import { noteUse } from '@/core/crash';
import { recordErrorHandler } from '@/core/errors';
import {
  countBackSteps,
  isReadyRef,
  navigate,
  navigationRef,
  registerRoutePaths,
} from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ToastHost } from '@/core/toasts';
import { getAppSettingsApi, selectAdditionalSetting } from '@/features/account';
import { MainDrawerNavigator, routePaths, UserStackNavigator } from '@/navigation';
import { hardwareBack } from '@/platform/hardwareBack';
import { splash } from '@/platform/splash';
import { uxcam } from '@/platform/uxcam';

import { AppStartupScreen } from './AppStartupScreen';
import { Maintenance } from './Maintenance';
import { Network } from './Network';
import { registerNetworkDetails } from './registerNetworkDetails';
import { noteFirstRoute, onNavigationStageChangeHandler } from './routeTracking';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'rgb(255,255,255)' },
};

/** Screens with a photo, a code or what a bank asks of a farmer. */
const hiddenFromRecording = ['PlantDoctorIntro', 'OtpInput', 'GoldLoan', 'RavkoGoldCard'];

// Runs as the module loads, so the paths are registered before the container can mount.
registerRoutePaths(routePaths);

/** A screen may open any route by its name, also one that its own navigators don't reach. */
function openFromAnywhere({ type, payload }: NavigationAction) {
  // Other unhandled actions, such as going back with nothing behind, are dropped without a report.
  if (type !== 'NAVIGATE') return;
  const { name = '', params } = payload as { name?: string; params?: object };
  // MainStack among the root's own route names means that the signed-in tree is mounted. Without
  // it even a name found in routePaths is reported as an error instead of opened.
  const isSignedIn = navigationRef.current?.getRootState()?.routeNames?.includes('MainStack');
  if (isSignedIn && routePaths[name]) navigate(name, params);
  else recordErrorHandler(new Error(`There is no way to the route "${name}"`), 'openFromAnywhere');
}

/**
 * React calls this with null when the container goes, for instance when maintenance replaces the
 * tree. Hence the optional chaining wherever the ref is read.
 */
function setNavigationRef(container: NavigationContainerRef<ParamListBase> | null) {
  navigationRef.current = container;
}

/**
 * Both functions read the ref when they run, so they see the container and the state of that
 * moment.
 */
function followBackSteps() {
  hardwareBack.followScreens(
    () => countBackSteps(navigationRef.current?.getRootState()),
    () => {
      // Without this check a step back from the first screen would become an unhandled action.
      if (navigationRef.current?.canGoBack()) navigationRef.current.goBack();
    },
  );
}

/** It asks the phone for much that the first screen doesn't need. By then that one stands. */
const REGISTRATION_AFTER_MS = 1500;

function useStartWork() {
  const dispatch = useAppDispatch();
  const isRecorded = useAppSelector(selectAdditionalSetting('enableUserAnalytics'));

  useEffect(() => {
    const registration = setTimeout(registerNetworkDetails, REGISTRATION_AFTER_MS);
    startAndForget(dispatch(getAppSettingsApi()));
    return () => {
      clearTimeout(registration);
      // The container goes together with this component, so the flag that onReady set is
      // withdrawn.
      isReadyRef.current = false;
    };
  }, [dispatch]);

  // Runs again when the setting changes, so a permission that arrives after the first drawing
  // still starts the recording.
  useEffect(() => {
    if (!isRecorded) return;
    uxcam.startWithConfiguration({
      userAppKey: deployment.liveUXCamApiKey,
      enableAutomaticScreenNameTagging: false,
      enableImprovedScreenCapture: true,
      occlusions: [{ screens: hiddenFromRecording, blurRadius: 20, hideGestures: false }],
    });
  }, [isRecorded]);
}

function CurrentTree() {
  const isUnderMaintenance = useAppSelector(({ auth }) => auth.appSettings.underMaintanance);
  const hasTriedSignIn = useAppSelector(({ auth }) => auth.didTryAutoLogin);
  const isSignedIn = useAppSelector(({ auth }) => auth.isUserDataSelected);

  // The order counts: maintenance wins over everything, also over a sign-in under way, and
  // unmounts the screens with their navigation state.
  if (isUnderMaintenance) return <Maintenance />;
  if (!hasTriedSignIn) return <AppStartupScreen />;
  return (
    <View
      style={styles.fill}
      nativeID="hansel_ignore_view_overlay"
      onStartShouldSetResponderCapture={() => {
        noteUse();
        // The touch stays with what she has touched.
        return false;
      }}
    >
      <NavigationContainer
        ref={setNavigationRef}
        theme={theme}
        onReady={() => {
          // The container doesn't call onStateChange for its initial state, so the first route and
          // its back steps are dealt with here.
          isReadyRef.current = true;
          noteFirstRoute();
          followBackSteps();
        }}
        onStateChange={() => {
          onNavigationStageChangeHandler();
          followBackSteps();
        }}
        onUnhandledAction={openFromAnywhere}
      >
        <Network>{isSignedIn ? <MainDrawerNavigator /> : <UserStackNavigator />}</Network>
      </NavigationContainer>
    </View>
  );
}

/** The top of everything that is drawn. Stays while farmers sign in and out. */
export function AppNavigator() {
  // Called above CurrentTree, so a change between its pages neither restarts the timer nor fetches
  // the settings again.
  useStartWork();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <View style={styles.fill} onLayout={splash.hide}>
        <CurrentTree />
      </View>
      <ToastHost />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
