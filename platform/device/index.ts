import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import * as ExpoDevice from 'expo-device';
import * as Location from 'expo-location';
import type { Device } from './types';

export type * from './types';

/** What every Android since version 6 gives to apps in place of the real address. */
const hiddenMacAddress = '02:00:00:00:00:00';

function readAndroidId() {
  try {
    return Application.getAndroidId() ?? '';
  } catch {
    return '';
  }
}

const isLocationEnabled = () => Location.hasServicesEnabledAsync().catch(() => false);

export const device: Device = {
  isLocationEnabled,
  getDetails: async () => {
    const androidId = readAndroidId();
    const [carrier, locationEnabled] = await Promise.all([
      Cellular.getCarrierNameAsync().catch(() => null),
      isLocationEnabled(),
    ]);
    return {
      // The Android id is already one for each app and phone, and survives a new installation.
      uniqueId: androidId,
      androidId,
      apiLevel: ExpoDevice.platformApiLevel ?? 0,
      brand: ExpoDevice.brand ?? '',
      model: ExpoDevice.modelName ?? '',
      buildNumber: Application.nativeBuildVersion ?? '',
      appVersion: Application.nativeApplicationVersion ?? '',
      carrier: carrier ?? '',
      macAddress: hiddenMacAddress,
      locationEnabled,
    };
  },
};
