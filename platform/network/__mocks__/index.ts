/*
 * Jest mock that reports one fixed Wi-Fi state from fetch; subscribe never calls its listener and
 * returns a stop function that does nothing.
 */
import type { Network, NetworkState } from '../types';

const online: NetworkState = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  isWifiEnabled: true,
  details: { ipAddress: '192.168.1.20', strength: 80, frequency: 2412 },
};

export const network: jest.Mocked<Network> = {
  fetch: jest.fn(async () => online),
  subscribe: jest.fn((_listener) => () => undefined),
};
