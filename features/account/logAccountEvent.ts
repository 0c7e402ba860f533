import { logUserEvent } from '@/core/analytics';

/** Tells what the signed-in farmer did with her account. */
export const logAccountEvent = (
  eventName: string,
  contextName: string,
  action: string,
  extra?: object,
  contextId: string | null = null,
): void => logUserEvent(eventName, contextId, contextName, action, extra);
