import { launchMessage, listenAtDoor } from '../doors';
import { permissions } from '../permissions';
import { recorder } from '../recorder';
import type { Netcore } from './types';

export type * from './types';

const record = (call: string, ...args: unknown[]) => recorder.record('netcore', call, ...args);
let launchTapTaken = false;

export const netcore: Netcore = {
  trackEvent: (name, properties) => record('trackEvent', name, properties),
  updateUserProfile: (fields) => record('updateUserProfile', fields),
  login: (identity) => record('login', identity),
  setUserIdentity: (identity) => record('setUserIdentity', identity),
  logoutAndClearUserIdentity: (clear) => record('logoutAndClearUserIdentity', clear),
  setUserLocation: (latitude, longitude) => record('setUserLocation', latitude, longitude),

  requestNotificationPermission(callback) {
    permissions.request('notifications').then(
      (answer) => callback(answer === 'granted'),
      () => callback(false),
    );
  },
  updateNotificationPermission: (code) => record('updateNotificationPermission', code),
  SMT_PN_PERMISSION_GRANTED: 1,
  SMT_PN_PERMISSION_DENIED: 0,

  addInAppClickListener: (listener) =>
    listenAtDoor('netcoreInAppClick', (payload) => listener({ smtCustomPayload: payload })),
  addPushReceivedListener: (listener) =>
    listenAtDoor('netcorePushReceived', (payload) => listener({ smtCustomPayload: payload })),
  addPushTapListener: (listener) => listenAtDoor('netcorePushTap', listener),
  async getLaunchPushTap() {
    // The signed-in root asks again after every sign-in: the tap must not be routed twice.
    const tap = launchTapTaken ? undefined : launchMessage('netcorePushTap');
    launchTapTaken = true;
    return tap ?? null;
  },
};
