import type { PermissionAnswer, PermissionName, Permissions } from './types';

export type * from './types';

const browserNames: Record<PermissionName, string> = {
  camera: 'camera',
  location: 'geolocation',
  microphone: 'microphone',
  notifications: 'notifications',
};

async function readState(name: PermissionName): Promise<PermissionState> {
  try {
    const status = await navigator.permissions.query({
      name: browserNames[name] as globalThis.PermissionName,
    });
    return status.state;
  } catch {
    return 'prompt';
  }
}

/** A browser asks only when the thing itself is used, so it is used for a moment. */
const askFor: Record<PermissionName, () => Promise<unknown>> = {
  camera: () => openMediaBriefly({ video: true }),
  microphone: () => openMediaBriefly({ audio: true }),
  location: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(resolve, resolve, { timeout: 5000 }),
    ),
  notifications: () => Notification.requestPermission(),
};

async function openMediaBriefly(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  stream.getTracks().forEach((track) => track.stop());
}

export const permissions: Permissions = {
  check: async (name) => (await readState(name)) === 'granted',
  request: async (name): Promise<PermissionAnswer> => {
    if ((await readState(name)) === 'prompt') {
      await askFor[name]().catch(() => undefined);
    }
    const state = await readState(name);
    return state === 'granted' ? 'granted' : state === 'denied' ? 'blocked' : 'denied';
  },
};
