import { LogBox } from 'react-native';

import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { LAUNCH_RECORD_KEY, type LaunchRecord } from '@/core/session';
import { uuid } from '@/core/utils';
import { inAppNavigationHandler, onMobilePushNotificationClicked } from '@/navigation';
import { failureHooks } from '@/platform/failureHooks';
import { moengage } from '@/platform/moengage';
import { splash } from '@/platform/splash';
import { storage } from '@/platform/storage';

/** What has to stand before anything is drawn. Runs once for each load of the app's code. */
export function prepareLaunch(): void {
  splash.keep();
  LogBox.ignoreAllLogs();
  const nativeFailure = failureHooks.takeNativeFailure();
  if (nativeFailure) recordErrorHandler(new Error(nativeFailure), 'AppCrash');

  // Nobody waits: the storage takes these before whatever a link or a push adds.
  startAndForget(storage.removeMany([LAUNCH_RECORD_KEY, 'hasExternalNavigation']));
  startAndForget(
    storage.setJson(LAUNCH_RECORD_KEY, {
      appOpenSource: 'direct',
      sessionId: uuid(),
    } satisfies LaunchRecord),
  );

  moengage.setEventListener('inAppCampaignCustomAction', ({ data }) =>
    inAppNavigationHandler(data),
  );
  moengage.setEventListener('pushClicked', ({ data }) => onMobilePushNotificationClicked(data));
  moengage.setEventListener('pushTokenGenerated', (token) =>
    startAndForget(storage.setJson('pushToken', token)),
  );
}
