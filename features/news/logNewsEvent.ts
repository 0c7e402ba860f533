import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';

/** Tells one event of the news or the short videos. */
export const logNewsEvent = (
  eventName: string,
  contextId: string | number | null,
  contextName: string,
  eventAction: string,
  extra?: object,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    eventAction,
    getStoreState()?.auth,
    extra,
  );
