import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';

/** Tells of a tap on the home screen. */
export const logHomeEvent = (
  eventName: string,
  contextName: string | null | undefined,
  {
    contextId = null,
    eventAction = 'click',
    extra,
  }: { contextId?: string | null; eventAction?: string; extra?: object } = {},
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    eventAction,
    getStoreState()?.auth,
    extra,
  );
