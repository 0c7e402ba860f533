export type PermissionName = 'camera' | 'location' | 'microphone' | 'notifications';

/** "blocked": refused for good; only the phone's settings can grant it now. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

export interface Permissions {
  /** True when granted. Never shows a dialog. */
  check(name: PermissionName): Promise<boolean>;
  /** Shows the system dialog when it is needed and allowed. */
  request(name: PermissionName): Promise<PermissionAnswer>;
}
