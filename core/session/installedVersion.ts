import { device } from '@/platform/device';

let version: Promise<string> | undefined;

/** The installed app's version name. It can't change while the app runs, so it's asked for once. */
export const getInstalledVersion = (): Promise<string> =>
  (version ??= device.getDetails().then(({ appVersion }) => appVersion));
