export interface NetworkDetails {
  /** Empty when the phone doesn't tell. */
  ipAddress: string;
  /** Signal strength of the Wi-Fi in percent; null when unknown. */
  strength: number | null;
  /** Frequency of the Wi-Fi in MHz; null when unknown. */
  frequency: number | null;
}

export interface NetworkState {
  /** "wifi", "cellular", "none", "unknown", … */
  type: string;
  isConnected: boolean;
  /** Null while it hasn't been found out yet. */
  isInternetReachable: boolean | null;
  isWifiEnabled: boolean;
  details: NetworkDetails;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Tells the present state soon after the call and then every change. Returns the way to stop. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
