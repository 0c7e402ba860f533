import { useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { lazyComponent } from '@/components';
import { deployment } from '@/core/config/deployment';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { navigate, navigationRef } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { appStrings } from '@/core/strings';
import { routePaths } from '@/navigation';
import { listenAtDoor } from '@/platform/doors';
import { fonts } from '@/platform/fonts';
import { HanselTrackerRn } from '@/platform/hansel';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';
import { updates } from '@/platform/updates';

import { AppNavigator } from './AppNavigator';
import { readGalleryRequest } from './gallery/request';
import { watchOpeningLinks } from './openingLinks';
import { RootBoundary } from './RootBoundary';
import { persistor, rootStore } from './store';

/** The component kit on show, for developers; no part of a store build. */
let openGallery: (() => ReactNode) | undefined;
// Written out, so that the bundler sees the condition and leaves the gallery out.
if (__DEV__ || process.env.EXPO_PUBLIC_DOORS === '1') {
  const request = readGalleryRequest();
  const Gallery = lazyComponent(async () => ({
    default: (await import('./gallery/Gallery')).Gallery,
  }));
  listenAtDoor('screen', ({ name, params }) => {
    // Those of the sign-up are open to whoever is signed out.
    const isAtTop = navigationRef.current?.getRootState()?.routeNames.includes(name);
    if (!isAtTop && !(name in routePaths)) throw new Error(`No screen is called ${name}`);
    navigate(name, params);
  });
  listenAtDoor('language', (code) => startAndForget(appStrings.setLanguage(code)));
  if (request) openGallery = () => <Gallery {...request} />;
}

function startOutsideServices() {
  HanselTrackerRn.addListener('HanselInternalEvent', ({ eventName, properties }) =>
    netcore.trackEvent(eventName, properties),
  );
  HanselTrackerRn.registerHanselTrackerListener();
  void logEventsIntoExternalSource('mobile_app_opened', null, 'App Opened', 'open');
  moengage.initialize(deployment.moEngageAppKey);
  moengage.showInApp();
  moengage.setAppStatus('Install');
  moengage.setAppStatus('Update');
  startAndForget(updates.checkOnStart());
}

/**
 * Android draws a text in another font for good when its face isn't there yet. The browser changes
 * the letters once they arrive, so there nobody waits for them.
 */
function FontGate({ children }: { children: ReactNode }) {
  const [areLoaded, setAreLoaded] = useState(Platform.OS === 'web');
  useEffect(() => {
    void fonts.load().then(() => setAreLoaded(true));
  }, []);
  return areLoaded ? children : null;
}

function Contents() {
  useEffect(() => {
    startOutsideServices();
    return watchOpeningLinks();
  }, []);

  if (openGallery) return openGallery();
  return (
    <Provider store={rootStore}>
      <FontGate>
        <PersistGate persistor={persistor}>
          <AppNavigator />
        </PersistGate>
      </FontGate>
    </Provider>
  );
}

export default function App() {
  return (
    <RootBoundary>
      <Contents />
    </RootBoundary>
  );
}
