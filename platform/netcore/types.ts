export interface NetcorePushTap {
  smtPayload?: {
    /** The push's own payload, with its `notificationType`. */
    smtCustomPayload?: Record<string, unknown>;
    smtPayload?: { title?: string; body?: string; mediaUrl?: string };
  };
}

export interface NetcoreMessage {
  smtCustomPayload?: Record<string, unknown>;
}

type Remove = () => void;

export interface Netcore {
  trackEvent(name: string, properties: Record<string, unknown>): void;
  updateUserProfile(fields: Record<string, unknown>): void;
  login(identity: string): void;
  setUserIdentity(identity: string): void;
  /** Logs out; with `true` the identity is cleared as well. */
  logoutAndClearUserIdentity(clearIdentity: boolean): void;
  setUserLocation(latitude: number, longitude: number): void;

  /** Shows the phone's own prompt for notifications. */
  requestNotificationPermission(callback: (granted: boolean) => void): void;
  updateNotificationPermission(code: number): void;
  SMT_PN_PERMISSION_GRANTED: 1;
  SMT_PN_PERMISSION_DENIED: 0;

  addInAppClickListener(listener: (click: NetcoreMessage) => void): Remove;
  addPushReceivedListener(listener: (message: NetcoreMessage) => void): Remove;
  addPushTapListener(listener: (tap: NetcorePushTap) => void): Remove;
  /** The tap that started the app, given once; null when there was none. */
  getLaunchPushTap(): Promise<NetcorePushTap | null>;
}
