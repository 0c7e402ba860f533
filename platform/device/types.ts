/** What the phone tells about itself; a text that it can't give is empty. */
export interface DeviceDetails {
  uniqueId: string;
  androidId: string;
  /** Android API level; 0 when there is none. */
  apiLevel: number;
  brand: string;
  model: string;
  buildNumber: string;
  appVersion: string;
  carrier: string;
  /** Android keeps the real address from apps and gives "02:00:00:00:00:00" to all of them. */
  macAddress: string;
  locationEnabled: boolean;
}

export interface Device {
  /** Never rejects. */
  getDetails(): Promise<DeviceDetails>;
  /** True when the phone's location services are switched on. Never rejects. */
  isLocationEnabled(): Promise<boolean>;
}
