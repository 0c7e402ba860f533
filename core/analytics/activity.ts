/*
 * Posts one event to the activity endpoint, with the user's language, place and app version packed
 * into a list of tags, and gives the request's promise back to the caller.
 */
import { apiEndpoints } from '@/core/endpoints';
import { request, withFailureText } from '@/core/requests';

/**
 * Zero counts as an id: only null and undefined are sent as null.
 */
export type ContextId = string | number | null | undefined;

/**
 * An unknown text is empty and not left out, because the tags are told apart by position. With
 * just language, mandal and postcode known, the postcode must still be the eighth tag.
 */
export interface UserValues {
  userId: string | null;
  langCode: string;
  village: string;
  mandal: string;
  city: string;
  district: string;
  state: string;
  country: string;
  postcode: string;
  appVersion: string;
}

/** Records an event at the service itself. */
export function userActivityRegisterApi(
  eventName: string,
  path: string,
  objectType: string | null | undefined,
  targetId: ContextId,
  user: UserValues,
  context: string,
  sessionId: string,
  additionalEventAttributes: Record<string, string>,
): Promise<unknown> {
  // The one path argument fills both path and verb in the body.
  const { userId, langCode, village, mandal, city, district, state, country, postcode } = user;
  return withFailureText('errorfailedtoregisteractivity', () =>
    request(apiEndpoints.userActivityRegisterUrl, {
      method: 'POST',
      credentials: 'apiKey',
      body: {
        source: 'APP',
        userId,
        path,
        context,
        eventName,
        verb: path,
        target: {
          objectType,
          targetId: targetId ?? null,
          // The service tells them apart by their places.
          tags: [
            langCode,
            village,
            mandal,
            city,
            district,
            state,
            country,
            postcode,
            user.appVersion,
          ],
        },
        sessionId,
        additionalEventAttributes,
      },
    }),
  );
}
