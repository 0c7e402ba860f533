import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';

/** Tells one event of the cart, the addresses or the checkout. */
export const logStoreEvent = (
  eventName: string,
  contextName: string,
  eventAction: string,
  extra?: object,
): void =>
  void logEventsIntoExternalSource(
    eventName,
    null,
    contextName,
    eventAction,
    getStoreState()?.auth,
    extra,
  );

export const logAddressEvent = (contextName: string, eventAction: string, extra?: object): void =>
  logStoreEvent('store_user_address', contextName, eventAction, extra);
