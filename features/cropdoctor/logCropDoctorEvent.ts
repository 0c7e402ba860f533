import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';

/** Tells what the signed-in farmer did with the crop doctor. */
export const logCropDoctorEvent = (
  eventName: string,
  contextId: string | null,
  contextName: string | null | undefined,
  action = 'click',
  extra?: object,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    contextId,
    contextName,
    action,
    getStoreState()?.auth,
    extra,
  );
