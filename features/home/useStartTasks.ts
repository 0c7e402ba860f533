/*
 * Runs the silent work of a signed-in farmer's start: registering the phone, asking for
 * notifications and sending what was kept while offline. useStartTasks ties each of these to its
 * own value in the store, so one that arrives late starts only its own task. Failures are recorded
 * or left to startAndForget, and none reaches the screen.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { registerThisPhone } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { useAppSelector } from '@/core/state';
import { getAuthSession, getSession } from '@/core/state/session';
import { selectAdditionalSetting } from '@/features/account';
import { replayOfflineDiagnosis } from '@/features/cropdoctor';
import { replayOfflinePost } from '@/features/forum';
import { appState } from '@/platform/appState';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';

export async function registerDeviceDetailsAfterLogin(): Promise<void> {
  try {
    // The user id is read from the session at the moment of the call, so the session must hold the
    // user before this runs.
    await registerThisPhone(getSession().userId, true);
  } catch (error) {
    recordErrorHandler(error, 'registerDeviceDetailsAfterLogin');
  }
}

/** Asks whether the phone may show notifications, and tells the services that send them. */
export function checkNotificationPermission(): void {
  // On other platforms nothing is asked and no answer is logged.
  if (Platform.OS !== 'android') return;
  try {
    netcore.requestNotificationPermission((granted) => {
      // A grant is told to both services, a refusal to netcore alone. The answer comes in a
      // callback, after the surrounding try has been left, so that catch covers only the request
      // itself.
      if (granted) moengage.pushPermissionResponseAndroid(true);
      netcore.updateNotificationPermission(
        granted ? netcore.SMT_PN_PERMISSION_GRANTED : netcore.SMT_PN_PERMISSION_DENIED,
      );
      void logEventsIntoExternalSource(
        'home_push_notification_prompt',
        null,
        granted ? 'granted' : 'denied',
        'access',
        getAuthSession(),
      );
    });
  } catch (error) {
    recordErrorHandler(error, 'checkNotificationPermission');
  }
}

const selectAsksForPushes = selectAdditionalSetting('enablePushNotificationPopup');

function sendWaitingWork() {
  // The two replays start side by side; the second doesn't wait for the first.
  startAndForget(replayOfflinePost());
  startAndForget(replayOfflineDiagnosis());
}

/** What begins as soon as a farmer is signed in and shows nothing of its own. */
export function useStartTasks() {
  const isNewHere = useAppSelector(({ auth }) => auth.userOnboarded);
  const asksForPushes = useAppSelector(selectAsksForPushes);
  const isConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);

  useEffect(() => {
    if (isNewHere) void registerDeviceDetailsAfterLogin();
  }, [isNewHere]);

  useEffect(() => {
    if (asksForPushes) checkNotificationPermission();
  }, [asksForPushes]);

  useEffect(() => {
    // Runs at mount and whenever isConnected changes. The subscription is handed back as the
    // effect's cleanup, so a change replaces the listener instead of adding a second one.
    sendWaitingWork();
    // A network without a way out looks like any other: nothing changes when it has one again.
    return appState.subscribe((state) => {
      if (state === 'active') sendWaitingWork();
    });
  }, [isConnected]);
}
