import { apiEndpoints } from '@/core/endpoints';
import { startAndForget } from '@/core/requests';
import { readLaunchRecord } from '@/core/session';
import { device } from '@/platform/device';
import { moengage } from '@/platform/moengage';
import { netcore } from '@/platform/netcore';
import { network } from '@/platform/network';

import { callService } from './callService';

export interface GeoPoint {
  type: 'Point';
  /** Longitude, latitude; [0, 0] is an unknown position. */
  coordinates: [number, number];
}

/** The phone gives 0 or nothing when it doesn't know; the service wants an empty text then. */
const measured = (value: number | string | null | undefined) => (value ? String(value) : '');

const readSessionId = async () => (await readLaunchRecord())?.sessionId ?? '';

/** Registers the phone, before sign-in without a user. */
export async function registerDeviceInfoApi(
  userId: string | null,
  deviceId: string,
  signedIn: boolean,
  androidId: string,
  sdkVersion: number | string | null,
  deviceName: string,
  deviceModal: string,
  versionCode: string,
  appVersion: string,
  locationEnabled: boolean,
  ipAddress: string,
  networkCarrier: string,
  networkType: string,
  signalStrength: number | string | null,
  macAddress: string,
): Promise<{ userDeviceInfoId?: string }> {
  const sessionId = await readSessionId();
  const reply = await callService<{ userDeviceInfoId?: string }>(
    'errorfailedtoregisterdeviceinfo',
    apiEndpoints.registerDeviceInfoUrl,
    {
      method: 'POST',
      credentials: 'apiKey',
      body: {
        userId: userId || null,
        deviceId,
        signedIn,
        androidId,
        sdkVersion: measured(sdkVersion),
        deviceName,
        deviceModal,
        versionCode,
        appVersion,
        locationEnabled,
        ipAddress,
        networkCarrier,
        networkType,
        signalStrength: measured(signalStrength),
        macAddress,
        guestUserId: '',
        createdSessionId: sessionId,
        updatedSessionId: sessionId,
        source: 'APP',
        additionalInfo: {},
      },
    },
  );
  moengage.setUserAttribute('userDeviceInfoId', reply?.userDeviceInfoId);
  netcore.updateUserProfile({ USER_DEVICE_INFO_ID: reply?.userDeviceInfoId });
  return reply;
}

/**
 * Registers the phone as it is now. It fails when the phone can't tell about itself; nobody waits for
 * the service.
 */
export async function registerThisPhone(userId: string | null, signedIn: boolean): Promise<void> {
  const phone = await device.getDetails();
  const { isConnected, type, details } = await network.fetch();
  if (!isConnected) throw new Error('There is no network to tell of');
  startAndForget(
    registerDeviceInfoApi(
      userId,
      phone.uniqueId,
      signedIn,
      phone.androidId,
      phone.apiLevel,
      phone.brand,
      phone.model,
      phone.buildNumber,
      phone.appVersion,
      phone.locationEnabled,
      details.ipAddress,
      phone.carrier,
      type,
      details.strength,
      phone.macAddress,
    ),
  );
}

/** Tells the service from which network the app is used, and where when that is allowed. */
export async function registerNetworkInfoApi(
  deviceId: string,
  userId: string | null,
  ipAddress: string,
  locationEnabled: boolean,
  networkCarrier: string,
  internetReachable: boolean | null,
  wifiEnabled: boolean,
  networkType: string,
  signalStrength: number | string | null,
  signalFrequency: number | string | null,
  location: GeoPoint,
): Promise<unknown> {
  const sessionId = await readSessionId();
  return callService('errorfailedtoregisternetworkinfo', apiEndpoints.registerNetworkInfoUrl, {
    method: 'POST',
    credentials: 'apiKey',
    body: {
      deviceId,
      userId: userId || null,
      ipAddress,
      locationEnabled,
      networkCarrier,
      internetReachable,
      wifiEnabled,
      networkType,
      signalStrength: measured(signalStrength),
      signalFrequency: measured(signalFrequency),
      location,
      sessionId,
      source: 'APP',
      guestUserId: '',
      additionalInfo: {},
    },
  });
}
