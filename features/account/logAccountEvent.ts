import { logEventsIntoExternalSource } from '@/core/analytics';
import { startAndForget } from '@/core/requests';
import { getStoreState } from '@/core/state';

/** Tells what the signed-in farmer did with her account. */
export const logAccountEvent = (
  eventName: string,
  contextName: string,
  action: string,
  extra?: object,
): void =>
  startAndForget(
    logEventsIntoExternalSource(eventName, null, contextName, action, getStoreState()?.auth, extra),
  );
