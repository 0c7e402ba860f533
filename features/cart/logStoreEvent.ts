import { logUserEvent } from '@/core/analytics';

/** Tells one event of the cart, the addresses or the checkout. */
export const logStoreEvent = (
  eventName: string,
  contextName: string,
  eventAction: string,
  extra?: object,
): void => logUserEvent(eventName, null, contextName, eventAction, extra);

export const logAddressEvent = (contextName: string, eventAction: string, extra?: object): void =>
  logStoreEvent('store_user_address', contextName, eventAction, extra);
