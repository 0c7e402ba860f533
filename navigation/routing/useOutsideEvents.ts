/*
 * Connects the signed-in root to what reaches the app from outside. On mounting, one effect raises
 * the shared `signedInRoot` flag, subscribes to each source and fetches what came before: the
 * launch link, the parked tap and the Netcore launch tap. On unmounting it lowers the flag and
 * ends the subscriptions.
 */
import { useEffect } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { checkYoutubeIntent } from '@/core/utils';
import { appState } from '@/platform/appState';
import { dynamicLinks } from '@/platform/firebase';
import { netcore, type NetcorePushTap } from '@/platform/netcore';

import {
  handleFirebaseDynamicLinkOnBackground,
  handleFirebaseDynamicLinkOnForeground,
} from './dynamicLinks';
import { onNetCoreInAppNotificationClickHandler } from './inAppMessages';
import {
  checkNotificationExists,
  foregroundNetCoreNotificationReceivedHandler,
  onNetCoreNotificationOpened,
} from './pushRouters';
import { signedInRoot } from './signedInRoot';

const foregroundNetCoreNotificationClickHandler = (tap: NetcorePushTap) =>
  onNetCoreNotificationOpened(tap, false);

/** The tap that started the app. */
async function backgroundNotificationClickHandler() {
  try {
    // Awaited inside the `try`, so that a failed read is recorded and not left as an unhandled
    // rejection. Without a launch tap the handler returns early.
    onNetCoreNotificationOpened(await netcore.getLaunchPushTap(), true);
  } catch (error) {
    recordErrorHandler(error, 'backgroundNotificationClickHandler');
  }
}

/**
 * For the signed-in root: turns links, pushes, in-app messages and shared addresses into screens for
 * as long as it stands, beginning with what waited for it.
 */
export function useOutsideEvents() {
  useEffect(() => {
    // Comes before the rest because the push handlers read it: while it is false, a MoEngage tap
    // is parked and an ad opens without being looked up.
    signedInRoot.isMounted = true;
    const stopLinks = dynamicLinks.onLink(handleFirebaseDynamicLinkOnForeground);
    void handleFirebaseDynamicLinkOnBackground();
    const stopAppState = appState.subscribe((state) => {
      if (state === 'active') checkYoutubeIntent(navigate);
    });
    // The subscription reports changes only, so an app that is active already needs this first
    // check.
    checkYoutubeIntent(navigate);
    void checkNotificationExists();
    const stopInApp = netcore.addInAppClickListener(onNetCoreInAppNotificationClickHandler);
    const stopReceived = netcore.addPushReceivedListener(
      foregroundNetCoreNotificationReceivedHandler,
    );
    const stopTaps = netcore.addPushTapListener(foregroundNetCoreNotificationClickHandler);
    void backgroundNotificationClickHandler();
    return () => {
      // Lowered first: a MoEngage tap from here on is parked for the next signed-in root.
      signedInRoot.isMounted = false;
      for (const stop of [stopLinks, stopAppState, stopInApp, stopReceived, stopTaps]) stop();
    };
  }, []);
}
