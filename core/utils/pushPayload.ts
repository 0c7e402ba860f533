import { recordErrorHandler } from '@/core/errors';

/** Delivery details of the push service that say nothing in an analytics event. */
const deliveryKeys = [
  'gcm_activityName',
  'from_appOpen',
  'gcm_image_url',
  'FROM_BACKGROUND',
  'gcm_alert',
  'gcm_notificationType',
  'push_from',
  'moe_app_id',
  'gcm_campaign_id',
  'moe_channel_id',
  'moe_push_source',
  'moe_cid_attr',
  'MOE_NOTIFICATION_ID',
  'inbox_expiry',
  'moe_template_meta',
  'MOE_MSG_RECEIVED_TIME',
  'gcm_title',
  'moe_notification_posted_time',
  'moeFeatures',
];

/** Makes a push's payload fit for an event. Changes the record itself: hand over a copy. */
export function modifyPushNotificationPayload<Payload extends Record<string, unknown>>(
  payload: Payload,
): Payload | undefined {
  try {
    Object.assign(payload, {
      notificationTitle: payload.gcm_title || '',
      notificationMessage: payload.gcm_alert || '',
      notificationImage: payload.gcm_image_url || '',
    });
    for (const key of deliveryKeys) delete payload[key];
    return payload;
  } catch (error) {
    recordErrorHandler(error, 'removeUnwantedDataFromPushNotificationPayload');
    return undefined;
  }
}
