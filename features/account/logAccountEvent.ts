import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';

/** Tells what the signed-in farmer did with her account. */
export const logAccountEvent = (
  eventName: string,
  contextName: string,
  action: string,
  extra?: object,
  contextId: string | null = null,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    action,
    getStoreState()?.auth,
    extra,
  );
