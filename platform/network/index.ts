import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

export type * from './types';

function toNetworkState(state: NetInfoState): NetworkState {
  const details = state.details as {
    ipAddress?: string | null;
    strength?: number | null;
    frequency?: number | null;
  } | null;
  return {
    type: state.type,
    // Unknown for a moment at the start: not a reason to tell the farmer that there is no network.
    isConnected: state.isConnected ?? true,
    isInternetReachable: state.isInternetReachable ?? null,
    isWifiEnabled: state.isWifiEnabled ?? state.type === 'wifi',
    details: {
      ipAddress: details?.ipAddress ?? '',
      strength: details?.strength ?? null,
      frequency: details?.frequency ?? null,
    },
  };
}

export const network: Network = {
  fetch: async () => toNetworkState(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
};
