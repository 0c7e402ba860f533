import * as Location from 'expo-location';
import type { PositionReader } from './types';

export type * from './types';

export const position: PositionReader = {
  switchOn: async () => {
    if (await Location.hasServicesEnabledAsync()) {
      return true;
    }
    try {
      await Location.enableNetworkProviderAsync();
      return true;
    } catch {
      return false;
    }
  },
  getCurrent: async ({ timeoutMs = 5000 } = {}) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('No position within the time')), timeoutMs);
    });
    try {
      const { coords } = await Promise.race([
        Location.getCurrentPositionAsync({
          accuracy: Location.Accuracy.High,
          distanceInterval: 10,
          mayShowUserSettingsDialog: false,
        }),
        timeout,
      ]);
      return { longitude: coords.longitude, latitude: coords.latitude };
    } finally {
      clearTimeout(timer);
    }
  },
};
