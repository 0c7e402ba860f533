import { recorder } from '../recorder';
import type { UXCam } from './types';

export type * from './types';

const record = (call: string, ...args: unknown[]) => recorder.record('uxcam', call, ...args);

export const uxcam: UXCam = {
  startWithConfiguration: (configuration) => record('startWithConfiguration', configuration),
  tagScreenName: (name) => record('tagScreenName', name),
  logEvent: (name, properties) => record('logEvent', name, properties),
  setUserIdentity: (id) => record('setUserIdentity', id),
  setUserProperty: (name, value) => record('setUserProperty', name, value),
  allowShortBreakForAnotherApp: (allowed) => record('allowShortBreakForAnotherApp', allowed),
  stopSessionAndUploadData: () => record('stopSessionAndUploadData'),
  urlForCurrentSession: async () => '',
  urlForCurrentUser: async () => '',
};
