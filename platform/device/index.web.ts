import Constants from 'expo-constants';
import type { Device } from './types';

export type * from './types';

const idKey = 'device:id';

/** One id for each browser, made at the first question. */
function readBrowserId() {
  const known = window.localStorage.getItem(idKey);
  if (known) {
    return known;
  }
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  window.localStorage.setItem(idKey, id);
  return id;
}

const isLocationEnabled = async () => 'geolocation' in navigator;

export const device: Device = {
  isLocationEnabled,
  getDetails: async () => {
    const id = readBrowserId();
    return {
      uniqueId: id,
      androidId: id,
      apiLevel: 0,
      brand: 'Browser',
      model: navigator.platform,
      buildNumber: '1',
      appVersion: Constants.expoConfig?.version ?? '',
      carrier: '',
      macAddress: '',
      locationEnabled: await isLocationEnabled(),
    };
  },
};
