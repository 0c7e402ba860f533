import { logEventsIntoExternalSource } from '@/core/analytics';
import { getAuthSession } from '@/core/state/session';

/** Tells what the signed-in farmer did in the forum. */
export const logForumEvent = (
  eventName: string,
  contextId: string | null,
  contextName: string | null,
  action: string,
  extra?: object,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    action,
    getAuthSession(),
    extra,
  );
