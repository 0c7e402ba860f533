import type { Network, NetworkState } from './types';

export type * from './types';

function readState(): NetworkState {
  const online = navigator.onLine;
  return {
    type: online ? 'wifi' : 'none',
    isConnected: online,
    isInternetReachable: online,
    isWifiEnabled: online,
    details: { ipAddress: '', strength: null, frequency: null },
  };
}

export const network: Network = {
  fetch: async () => readState(),
  subscribe: (listener) => {
    const tell = () => listener(readState());
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    const first = setTimeout(tell, 0);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
