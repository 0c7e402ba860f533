import type { PositionReader } from './types';

export type * from './types';

export const position: PositionReader = {
  switchOn: async () => 'geolocation' in navigator,
  getCurrent: ({ timeoutMs = 5000 } = {}) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ longitude: coords.longitude, latitude: coords.latitude }),
        (error) => reject(new Error(error.message)),
        { enableHighAccuracy: true, timeout: timeoutMs },
      );
    }),
};
