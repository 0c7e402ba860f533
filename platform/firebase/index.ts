import { recorder } from '../recorder';
import type { Analytics, Crashlytics } from './types';

export type * from './types';
export { dynamicLinks } from './dynamicLinks';

const toAnalytics = async (call: string, ...args: unknown[]) =>
  recorder.record('firebase', call, ...args);

export const analytics: Analytics = {
  logEvent: (name, attributes) => toAnalytics('logEvent', name, attributes),
  logScreenView: (screen) => toAnalytics('logScreenView', screen),
  logViewItem: (event) => toAnalytics('logViewItem', event),
  logAddToCart: (event) => toAnalytics('logAddToCart', event),
  logRemoveFromCart: (event) => toAnalytics('logRemoveFromCart', event),
  logBeginCheckout: (event) => toAnalytics('logBeginCheckout', event),
  logPurchase: (event) => toAnalytics('logPurchase', event),
  setUserId: (id) => toAnalytics('setUserId', id),
  setUserProperty: (name, value) => toAnalytics('setUserProperty', name, value),
};

export const crashlytics: Crashlytics = {
  recordError: (error) => recorder.record('crashlytics', 'recordError', error.message),
  setAttributes: async (attributes) => recorder.record('crashlytics', 'setAttributes', attributes),
  setUserId: async (id) => recorder.record('crashlytics', 'setUserId', id),
};
