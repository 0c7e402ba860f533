export { logEventsIntoExternalSource, type EventUser } from './events';
export { ga4Events, netcoreEvents, uxCamEvents } from './eventTables';
export {
  logAddToCartEventIntoGA4,
  logBeginCheckoutEventIntoGA4,
  logProductViewedEventIntoGA4,
  logPurchaseEventIntoGA4,
  logRemoveFromCartEventIntoGA4,
  type CartLineEventData,
  type ProductEventData,
} from './commerce';
export { logUserEvent } from './userEvent';
