/*
 * Gives tests a phone with fixed details and location switched on.
 */
import type { Device } from '../types';

/**
 * The two answers aren't linked: overriding `isLocationEnabled` leaves `locationEnabled` in
 * `getDetails` true.
 */
export const device: jest.Mocked<Device> = {
  isLocationEnabled: jest.fn(async () => true),
  getDetails: jest.fn(async () => ({
    uniqueId: 'a1b2c3d4e5f60718',
    androidId: 'a1b2c3d4e5f60718',
    apiLevel: 33,
    brand: 'Testphone',
    model: 'T1',
    buildNumber: '100',
    appVersion: '8.0.14',
    carrier: 'Testnet',
    macAddress: '02:00:00:00:00:00',
    locationEnabled: true,
  })),
};
