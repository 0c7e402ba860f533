import { PermissionsAndroid, Platform, type Permission } from 'react-native';
import type { PermissionName, Permissions } from './types';

export type * from './types';

/** One of them is enough: a farmer may give her approximate location only. */
const androidNames: Record<PermissionName, Permission[]> = {
  camera: ['android.permission.CAMERA'],
  // Android 12 ignores the question about the exact one alone.
  location: [
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ],
  microphone: ['android.permission.RECORD_AUDIO'],
  notifications: ['android.permission.POST_NOTIFICATIONS'],
};

async function check(name: PermissionName): Promise<boolean> {
  // Before Android 13 every app may notify, and the permission doesn't exist.
  if (name === 'notifications' && Number(Platform.Version) < 33) return true;
  return (
    await Promise.all(androidNames[name].map((each) => PermissionsAndroid.check(each)))
  ).includes(true);
}

export const permissions: Permissions = {
  check,
  request: async (name) => {
    if (await check(name)) return 'granted';
    const answers = Object.values(await PermissionsAndroid.requestMultiple(androidNames[name]));
    if (answers.includes('granted')) return 'granted';
    return answers.includes('denied') ? 'denied' : 'blocked';
  },
};
