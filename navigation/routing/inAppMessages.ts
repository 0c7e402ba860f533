/*
 * Handles a tap on a Netcore in-app message: it notes the campaign in the launch record, logs the
 * click and opens the row for the message's type. A message without a payload does nothing at all.
 */
import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { addToLaunchRecord } from '@/core/session';
import type { NetcoreMessage } from '@/platform/netcore';

import { netcoreInAppTypes, readInAppMessage } from './netcoreInAppTypes';
import { open } from './open';
import { findRow, readType, toCampaign } from './opening';

/** Opens what a tapped in-app message names; nothing for a type that this version doesn't know. */
export function onNetCoreInAppNotificationClickHandler({ smtCustomPayload }: NetcoreMessage) {
  try {
    if (!smtCustomPayload) return;
    const type = readType(smtCustomPayload.inAppType);
    addToLaunchRecord({
      appOpenSource: 'inAppNotification',
      utmCampaignName: toCampaign(smtCustomPayload.campaignName),
    });
    void logEventsIntoExternalSource(
      'inapp_notification',
      null,
      type,
      'click',
      null,
      smtCustomPayload,
    );
    const row = findRow(netcoreInAppTypes, type);
    // An unknown type makes this undefined, and open then returns before it counts as a newer
    // opening.
    open(row?.(readInAppMessage(smtCustomPayload)), 'inAppNotification');
  } catch (error) {
    recordErrorHandler(error, 'onNetCoreInAppNotificationClickHandler');
  }
}
