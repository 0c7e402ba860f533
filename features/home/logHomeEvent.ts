import { logUserEvent } from '@/core/analytics';

/** Tells of a tap on the home screen. */
export const logHomeEvent = (
  eventName: string,
  contextName: string | null | undefined,
  {
    contextId = null,
    eventAction = 'click',
    extra,
  }: { contextId?: string | null; eventAction?: string; extra?: object } = {},
): void => logUserEvent(eventName, contextId, contextName, eventAction, extra);
