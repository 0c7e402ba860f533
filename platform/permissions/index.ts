import { PermissionsAndroid, Platform, type Permission } from 'react-native';
import type { PermissionAnswer, PermissionName, Permissions } from './types';

export type * from './types';

const androidNames: Record<PermissionName, Permission> = {
  camera: 'android.permission.CAMERA',
  fineLocation: 'android.permission.ACCESS_FINE_LOCATION',
  microphone: 'android.permission.RECORD_AUDIO',
  notifications: 'android.permission.POST_NOTIFICATIONS',
};

const answers: Record<string, PermissionAnswer> = {
  [PermissionsAndroid.RESULTS.GRANTED]: 'granted',
  [PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

/** Before Android 13 every app may notify, and the permission doesn't exist. */
const needsNoAsking = (name: PermissionName) =>
  name === 'notifications' && Number(Platform.Version) < 33;

export const permissions: Permissions = {
  check: async (name) => needsNoAsking(name) || PermissionsAndroid.check(androidNames[name]),
  request: async (name) => {
    if (needsNoAsking(name)) {
      return 'granted';
    }
    return answers[await PermissionsAndroid.request(androidNames[name])] ?? 'denied';
  },
};
