import { getCurrentDateWithTime } from '@/core/dates';
import { recordErrorHandler } from '@/core/errors';
import { navigationRef } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import {
  getInstalledVersion,
  hideSecrets,
  readLaunchRecord,
  readTokenRecord,
} from '@/core/session';
import type { SessionState } from '@/core/state/session';
import { appCenterAnalytics } from '@/platform/appCenter';
import { analytics } from '@/platform/firebase';
import { MoEProperties, moengage, type AttributeValue } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';
import { uxcam } from '@/platform/uxcam';

import { userActivityRegisterApi, type ContextId, type UserValues } from './activity';
import { toListForm, toTextForm, type Attributes } from './attributes';
import { ga4Events, netcoreEvents, uxCamEvents } from './eventTables';

/** What an event takes of the `auth` slice. */
export type EventUser = Pick<SessionState, 'userId' | 'selectedLanguage' | 'detailedLocationData'>;

async function resolveUser(authState: EventUser | null | undefined): Promise<UserValues> {
  const appVersion = getInstalledVersion();
  if (authState?.userId) {
    const place = authState.detailedLocationData;
    return {
      userId: authState.userId,
      langCode: authState.selectedLanguage ?? '',
      village: place?.village ?? '',
      mandal: place?.county ?? '',
      city: place?.city ?? '',
      district: place?.district ?? '',
      state: place?.state ?? '',
      country: place?.country ?? '',
      postcode: String(place?.postcode ?? ''),
      appVersion: await appVersion,
    };
  }
  const record = await readTokenRecord();
  return {
    userId: record?.userId ?? null,
    langCode: record?.languageCode ?? '',
    village: '',
    mandal: '',
    city: '',
    district: '',
    state: '',
    country: '',
    postcode: '',
    appVersion: await appVersion,
  };
}

/** Values may be lists and whole records. */
function hideSecretsIn(value: unknown): unknown {
  if (typeof value === 'string') return hideSecrets(value);
  if (Array.isArray(value)) return value.map(hideSecretsIn);
  if (value && typeof value === 'object') return withoutSecrets(value);
  return value;
}

const withoutSecrets = (attributes: object): Attributes =>
  Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [name, hideSecretsIn(value)]),
  );

function toMoEngage(attributes: Attributes): MoEProperties {
  const properties = new MoEProperties();
  for (const [name, value] of Object.entries(toListForm(attributes))) {
    properties.addAttribute(name, value as AttributeValue);
  }
  return properties;
}

/**
 * Tells one event to every analytics service that is to know of it. Never rejects; resolves when
 * the services have it.
 *
 * `contextId` and `contextName` are the thing acted on, `eventAction` is the verb. Without an
 * `authState` the user is taken from the stored session. `extra` must hold no code and no token.
 */
export async function logEventsIntoExternalSource(
  eventName: string,
  contextId: ContextId,
  contextName: string | null | undefined,
  eventAction: string,
  authState?: EventUser | null,
  extra: object = {},
): Promise<void> {
  try {
    const screenName = navigationRef.current?.getCurrentRoute()?.name ?? '';
    const createdOn = getCurrentDateWithTime();
    // Both reads start now: a sign-out that begins after this call removes the stored session.
    const [launch, user] = await Promise.all([readLaunchRecord(), resolveUser(authState)]);

    const ownAttributes = withoutSecrets({
      contextId: contextId || '',
      contextName,
      eventAction,
      userId: user.userId ?? '',
      userLanguage: user.langCode,
      screenName,
      createdOn,
      ...launch,
    });
    const attributes = { ...withoutSecrets(extra), ...ownAttributes };
    const texts = toTextForm(attributes);

    // In this order. The first one that throws ends the event; what fails later is nobody's matter.
    if (!ga4Events.includes(eventName)) startAndForget(analytics.logEvent(eventName, attributes));
    moengage.trackEvent(eventName, toMoEngage(attributes));
    if (netcoreEvents.includes(eventName)) {
      // A route's parameters can be whole records, too much for Netcore.
      const wanted = eventName === 'screen_navigation' ? ownAttributes : attributes;
      netcore.trackEvent(eventName, toListForm(wanted));
    }
    startAndForget(appCenterAnalytics.trackEvent(eventName, texts));
    if (!uxCamEvents.includes(eventName)) uxcam.logEvent(eventName, texts);
    startAndForget(
      userActivityRegisterApi(
        eventName,
        eventAction,
        contextName && hideSecrets(contextName),
        contextId,
        user,
        screenName,
        launch?.sessionId ?? '',
        texts,
      ),
    );
  } catch (error) {
    recordErrorHandler(error, `logEventsIntoExternalSource - ${eventName}`);
  }
}
