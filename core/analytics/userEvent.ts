import { getAuthSession } from '@/core/state/session';

import type { ContextId } from './activity';
import { logEventsIntoExternalSource } from './events';

/** Tells what the signed-in farmer did. Nobody waits for it. */
export const logUserEvent = (
  eventName: string,
  contextId: ContextId,
  contextName: string | null | undefined,
  eventAction = 'click',
  extra?: object,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    eventAction,
    getAuthSession(),
    extra,
  );
