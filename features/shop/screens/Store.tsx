/*
 * Runs the web store inside the app and ties it to the app's own navigation. The web view reports
 * each change of page; from these reports come the back and forward buttons, the screens opened by
 * links within the store, and the event for a placed order. Its failures are counted to choose
 * between loading the store's home and showing an error with a retry. The device's back button
 * walks through the page history first and leaves the screen when that is used up.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AboveKeyboard,
  Error,
  Icon,
  Touchable,
  useOnceOnline,
  ZUDScreen,
  type IconName,
} from '@/components';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate, type ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { decodeLink, getQueryParamsFromFirebaseDynamicLink, noteMissingApp } from '@/core/utils';
import { crashlytics } from '@/platform/firebase';
import { hardwareBack } from '@/platform/hardwareBack';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';
import { WebView, type WebViewHandle, type WebViewNavigation } from '@/platform/webView';

import { OfflinePanel } from '../components/OfflinePanel';
import { logShopEvent } from '../productEvents';

import { findOrderId, webStoreLinkTypes } from '../webStoreLinks';

/** The web store, with its own way back and forward. */
export default function Store({
  navigation,
  route,
}: ScreenProps<'Store'> | ScreenProps<'SingleStore'>) {
  // With a header above it the bar needs no padding of its own; otherwise it pads by the top inset
  // to clear the status bar.
  const { hasHeader = false, redirectUrl } = route.params ?? {};
  const navigate = useNavigate();
  const { top } = useSafeAreaInsets();
  // An empty address in the account state also falls back to the deployment's.
  const storeHome = useAppSelector(({ auth }) => auth.vivuDavedBaseUrl) || deployment.storeBaseUrl;
  const canShow = useOnceOnline();
  // Null until the web view is mounted, and again when it is gone, hence the ?. at each call.
  const page = useRef<WebViewHandle>(null);
  // Mirrors the last report of the web view. Before the first report both are false, so a back
  // press then leaves the screen.
  const [history, setHistory] = useState({ canGoBack: false, canGoForward: false });
  /** Pages that failed in a row: after one the store's home is tried, then she is asked. */
  const [failures, setFailures] = useState(0);

  // Once per mount; nothing here takes the marks back on leaving.
  useEffect(() => {
    moengage.setUserAttribute('fromMobileWeb', true);
    netcore.updateUserProfile({ IS_MOBILE_WEB_USER: 'YES' });
  }, []);

  // Taken out of the object because each report creates a new one. Depending on the boolean, the
  // back handler changes when canGoBack flips, not at every page event.
  const { canGoBack, canGoForward } = history;
  const onDeviceBackButtonPress = useCallback(() => {
    try {
      if (canGoBack) page.current?.goBack();
      else navigation.goBack();
    } catch (error) {
      recordErrorHandler(error, 'onDeviceBackButtonPress');
    }
    // Returned after a caught error too; true is React Native's sign that a press has been dealt
    // with.
    return true;
  }, [canGoBack, navigation]);
  // Listens while this screen has the focus, so a screen opened on top gets its own back presses.
  // The inner useCallback is required: a new function at each drawing would make useFocusEffect
  // subscribe anew each time.
  useFocusEffect(
    useCallback(() => hardwareBack.subscribe(onDeviceBackButtonPress), [onDeviceBackButtonPress]),
  );

  // Called for the start and the end of a load alike, so one page can pass through here several
  // times.
  const onStateChangeHandler = (state: WebViewNavigation) => {
    try {
      if (!state.loading) setFailures(0);
      const address = decodeLink(state.url ?? '');
      // Comes before the early return below, so that the buttons stay right for deep links as
      // well.
      setHistory({ canGoBack: state.canGoBack, canGoForward: state.canGoForward });
      if (address.includes('deepLinkParam=')) {
        // The page goes on loading, and telling so, beneath the screen that it has opened.
        const { deepLinkType } = getQueryParamsFromFirebaseDynamicLink(address);
        // An unknown type yields an empty pair: no screen is opened, yet the handler still returns
        // and the address is not checked for an order.
        const [screen, params] = webStoreLinkTypes[deepLinkType] ?? [];
        if (screen) navigate(screen, params);
        return;
      }
      // Reports with loading off are passed over, so the end of the same load does not log the
      // order again. Lower case is for the comparison only; findOrderId gets the address with its
      // letters as they were.
      if (state.loading && address.toLowerCase().includes('/thank_you')) {
        logShopEvent('order_placed_webview', findOrderId(address), 'auto');
      }
    } catch (error) {
      recordErrorHandler(error, 'onStateChangeHandler');
    }
  };
  // The first failure finds 0, sets 1 and loads the home page. If that fails too, it finds 1, sets
  // 2 and loads nothing, and renderError switches from the loading text to the error. A finished
  // load in between starts the count over.
  const onPageFailed = () => {
    // The global Error is named in full because the imported component of that name hides it here.
    crashlytics.recordError(new globalThis.Error('Screen: Store, Error: Store Back Click'));
    setFailures(failures + 1);
    if (!failures) page.current?.load(storeHome);
  };
  // Resetting the count gives the next failure its automatic reload again and brings back the
  // loading text. The home page is loaded, not redirectUrl.
  const tryAgain = () => {
    setFailures(0);
    page.current?.load(storeHome);
  };

  return (
    <AboveKeyboard>
      <ZUDScreen errorTitle={appStrings.errorboundaryvivudaved}>
        {canShow ? (
          <>
            <LinearGradient
              colors={[appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor]}
              style={[styles.bar, { paddingTop: hasHeader ? 0 : top }]}
            >
              {canGoBack && (
                <Control
                  title={appStrings.back}
                  icon="chevron-left"
                  onPress={() => page.current?.goBack()}
                />
              )}
              <View style={styles.space} />
              {canGoForward && (
                <Control
                  title={appStrings.forward}
                  icon="chevron-right"
                  isIconLast
                  onPress={() => page.current?.goForward()}
                />
              )}
            </LinearGradient>
            <WebView
              ref={page}
              url={redirectUrl || storeHome}
              onNavigationChange={onStateChangeHandler}
              onError={onPageFailed}
              opensEveryApp
              onAppAsked={noteMissingApp}
              renderError={() =>
                failures > 1 ? (
                  <Error errorMsg={appStrings.errorboundaryvivudaved} tryAgainHandler={tryAgain} />
                ) : (
                  <Text style={[globalStyles.defaultText, styles.loading]}>Loading...</Text>
                )
              }
              spinnerColor={appColors.sfPrimaryColor}
              accessibilityLabel={appStrings.store}
            />
          </>
        ) : (
          <OfflinePanel />
        )}
      </ZUDScreen>
    </AboveKeyboard>
  );
}

/**
 * The title is both the visible text, in capitals, and the accessibility label, in its own case.
 */
interface ControlProps {
  title: string;
  icon: IconName;
  /**
   * Puts the icon behind the text, as the forward button does; by default it comes first.
   */
  isIconLast?: boolean;
  onPress: () => void;
}

function Control({ title, icon, isIconLast = false, onPress }: ControlProps) {
  const mark = <Icon name={icon} color={appColors.white} />;
  return (
    <Touchable style={styles.control} onPress={onPress} accessibilityLabel={title}>
      {!isIconLast && mark}
      <Text style={styles.controlText}>{title.toUpperCase()}</Text>
      {isIconLast && mark}
    </Touchable>
  );
}

/**
 * Flattening gives a plain object to spread; font and colour come after it so that they win over
 * the defaults.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: 12 },
  space: { flex: 1 },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchTarget,
    paddingHorizontal: 10,
  },
  controlText: {
    ...StyleSheet.flatten(globalStyles.defaultText),
    fontFamily: appFonts.mediumFont,
    color: appColors.white,
  },
  loading: { flex: 1, textAlign: 'center', textAlignVertical: 'center' },
});
