import { recorder } from '../recorder';
import type { AppCenter, AppCenterAnalytics, AppCenterCrashes } from './types';

export type * from './types';

const record = async (call: string, ...args: unknown[]) =>
  recorder.record('appCenter', call, ...args);

export const appCenter: AppCenter = {
  setUserId: (id) => record('setUserId', id),
};

export const appCenterAnalytics: AppCenterAnalytics = {
  trackEvent: (name, properties) => record('trackEvent', name, properties),
};

export const appCenterCrashes: AppCenterCrashes = {
  trackError: (error) => record('trackError', error.message),
};
