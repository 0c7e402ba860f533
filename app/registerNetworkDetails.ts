import { registerNetworkInfoApi, type GeoPoint } from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { startAndForget } from '@/core/requests';
import { readTokenRecord } from '@/core/session';
import { device, type DeviceDetails } from '@/platform/device';
import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { storage } from '@/platform/storage';

const noPosition: GeoPoint = { type: 'Point', coordinates: [0, 0] };

const report = (error: unknown) => recordErrorHandler(error, 'registerNetworkDetails');

/** Written once for each installation; signing in sends it. */
async function onRecordDevice({ androidId, uniqueId }: DeviceDetails) {
  if ((await storage.getItem('deviceDetails')) !== null) return;
  await storage.setJson('deviceDetails', { pushToken: androidId, playerId: uniqueId });
}

/** Without a permission that was given before, or without a fix (as often indoors), none is known. */
async function readPoint(isLocationEnabled: boolean): Promise<GeoPoint> {
  if (!isLocationEnabled || !(await permissions.check('location'))) return noPosition;
  try {
    const { longitude, latitude } = await position.getCurrent();
    return { type: 'Point', coordinates: [longitude, latitude] };
  } catch (error) {
    report(error);
    return noPosition;
  }
}

/** Tells the service from which phone and network the app is used. Never rejects. */
export async function registerNetworkDetails(): Promise<void> {
  try {
    const details = await device.getDetails();
    onRecordDevice(details).catch(report);
    const { uniqueId, carrier, locationEnabled } = details;
    const [record, state] = await Promise.all([readTokenRecord(), network.fetch()]);
    const point = await readPoint(locationEnabled);
    startAndForget(
      registerNetworkInfoApi(
        uniqueId,
        record?.userId ?? null,
        state.details.ipAddress,
        locationEnabled,
        carrier,
        state.isInternetReachable,
        state.isWifiEnabled,
        state.type,
        state.details.strength,
        state.details.frequency,
        point,
      ),
    );
  } catch (error) {
    report(error);
  }
}
