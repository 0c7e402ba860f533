import { logEventsIntoExternalSource } from '@/core/analytics';
import { deleteNotificationFromAlertsApi } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { getOpenScreen } from '@/core/navigation';
import { newestOnly, startAndForget } from '@/core/requests';
import { addToLaunchRecord } from '@/core/session';
import { dispatchToStore } from '@/core/state';
import { getStoreBases, isStoreAddress, modifyPushNotificationPayload } from '@/core/utils';
import {
  deleteRavkoPranelPostAlertApi,
  fetchAlertsCountByUserIdApi,
  openAdUnlessGone,
} from '@/features/people';
import type { MoEngagePushClick } from '@/platform/moengage';
import type { NetcoreMessage, NetcorePushTap } from '@/platform/netcore';
import { storage } from '@/platform/storage';

import { open } from './open';
import { findRow, readType, to, toCampaign, toPhone, toUpdate, type Opening } from './opening';
import { pushNotificationTypes, readPush, type PushMessage } from './pushNotificationTypes';
import { signedInRoot } from './signedInRoot';

type Payload = Record<string, unknown>;
export type MoEngageTap = MoEngagePushClick['data'];

const parkedTapKey = 'notificationPayload';

/** These pushes repeat an alert of the farmer's inbox: once opened, it is old. */
const typesWithAlert = ['ravko-pranel', 'user-follow', 'ravko-bazaar'];
/** These pushes come with a new alert. */
const typesWithNewAlert = [...typesWithAlert, 'url', 'text'];

const readPushType = (payload: Payload) => readType(payload.notificationType) || 'other';

const tagLaunch = (payload: Payload) =>
  addToLaunchRecord({
    appOpenSource: 'pushNotification',
    utmSourceName: 'APP',
    utmMediumName: 'PUSH',
    utmCampaignName: toCampaign(payload.campaignName),
  });

/** Pushes of a type that this version doesn't know may name an address instead. */
function openFallback(address: unknown, storeBases: string[]): Opening {
  if (isStoreAddress(address, storeBases)) {
    return to('SingleStore', { hasHeader: true, redirectUrl: address });
  }
  return toPhone(String(address ?? '')) ?? toUpdate();
}

const beginTap = newestOnly();

/** Whether the farmer still waits for what she has tapped: she may have gone on, or tapped another push. */
function watchWaiting(): () => boolean {
  const isNewest = beginTap();
  const screen = getOpenScreen();
  return () => isNewest() && (!screen || screen === getOpenScreen());
}

interface Tap {
  payload: Payload;
  message: PushMessage;
  event: 'pushnotification_foreground' | 'pushnotification_background';
  eventValues: object;
  deleteAlert: (id: string) => Promise<unknown>;
  storeBases: string[];
}

/** The road that every tapped push takes. The event comes first: it names the screen left behind. */
function routeTap({ payload, message, event, eventValues, deleteAlert, storeBases }: Tap) {
  const type = readPushType(payload);
  const isWaiting = watchWaiting();
  void logEventsIntoExternalSource(event, null, type, 'click', null, eventValues);
  if (typesWithAlert.includes(type) && payload.notification) {
    startAndForget(() => deleteAlert(String(payload.notification)));
  }
  const row = findRow(pushNotificationTypes, type);
  const openScreen = () =>
    open(
      row ? row(readPush(payload, message)) : openFallback(payload.productinfo, storeBases),
      'pushNotification',
    );
  if (type === 'ravko-bazaar' && payload.postId && signedInRoot.isMounted) {
    startAndForget(openAdUnlessGone(String(payload.postId), () => isWaiting() && openScreen()));
  } else openScreen();
}

const readMoEngageTap = ({ payload }: MoEngageTap) => ({
  payload,
  message: {
    title: String(payload.gcm_title ?? ''),
    text: String(payload.gcm_alert ?? ''),
    image: String(payload.gcm_image_url ?? ''),
  },
  eventValues: modifyPushNotificationPayload({ ...payload }) ?? {},
});

const deleteOwnAlert = (id: string) => dispatchToStore(deleteRavkoPranelPostAlertApi(id));

/** Routes a MoEngage tap of the app in the foreground. */
export function onForegroundNotificationClicked(tap: MoEngageTap) {
  try {
    routeTap({
      ...readMoEngageTap(tap),
      event: 'pushnotification_foreground',
      deleteAlert: deleteNotificationFromAlertsApi,
      storeBases: [],
    });
  } catch (error) {
    recordErrorHandler(error, 'onForegroundNotificationClicked');
  }
}

/** Routes a MoEngage tap that brought the app to the front. */
export function onNotificationOpened(tap: MoEngageTap) {
  try {
    routeTap({
      ...readMoEngageTap(tap),
      event: 'pushnotification_background',
      deleteAlert: deleteOwnAlert,
      storeBases: getStoreBases(),
    });
  } catch (error) {
    recordErrorHandler(error, 'onNotificationOpened');
  }
}

/** Routes a Netcore tap; `isBackground` is the one that started the app. */
export function onNetCoreNotificationOpened(
  tap: NetcorePushTap | null | undefined,
  isBackground: boolean,
) {
  try {
    const payload = tap?.smtPayload?.smtCustomPayload;
    if (!payload) return;
    const { title = '', body = '', mediaUrl = '' } = tap.smtPayload?.smtPayload ?? {};
    tagLaunch(payload);
    routeTap({
      payload,
      message: { title, text: body, image: mediaUrl },
      event: isBackground ? 'pushnotification_background' : 'pushnotification_foreground',
      eventValues: payload,
      deleteAlert: deleteOwnAlert,
      storeBases: getStoreBases(),
    });
  } catch (error) {
    recordErrorHandler(error, 'onNetCoreNotificationOpened');
  }
}

/** Routes the parked MoEngage tap. Reading takes it away, so that no tap is routed twice. */
export async function checkNotificationExists() {
  try {
    const reading = storage.getJson<{ payload?: MoEngageTap }>(parkedTapKey);
    startAndForget(storage.removeItem(parkedTapKey));
    const tap = (await reading)?.payload;
    if (tap) onNotificationOpened(tap);
  } catch (error) {
    recordErrorHandler(error, 'checkNotificationExists');
  }
}

/**
 * Every tap on a MoEngage push comes here. One that is ahead of the sign-in waits for the signed-in
 * root: the tap that has brought the app to the front, or one while she types her password.
 */
export async function onMobilePushNotificationClicked(tap: MoEngageTap) {
  try {
    tagLaunch(tap.payload);
    if (signedInRoot.isMounted && !tap.payload.FROM_BACKGROUND) {
      onForegroundNotificationClicked(tap);
      return;
    }
    await storage.setJson(parkedTapKey, { payload: tap });
    if (signedInRoot.isMounted) await checkNotificationExists();
  } catch (error) {
    recordErrorHandler(error, 'onMobilePushNotificationClicked');
  }
}

/** A Netcore push that arrives while the app is in use may have added an alert. */
export function foregroundNetCoreNotificationReceivedHandler(received: NetcoreMessage) {
  try {
    const payload = received.smtCustomPayload;
    if (payload && typesWithNewAlert.includes(readPushType(payload))) {
      startAndForget(dispatchToStore(fetchAlertsCountByUserIdApi()));
    }
  } catch (error) {
    recordErrorHandler(error, 'foregroundNetCoreNotificationReceivedHandler');
  }
}
