/**
 * Splits the App Center calls into user, events and errors, each answering with a promise.
 */
export interface AppCenter {
  setUserId(id: string): Promise<void>;
}

export interface AppCenterAnalytics {
  /** Takes texts only. */
  trackEvent(name: string, properties: Record<string, string>): Promise<void>;
}

export interface AppCenterCrashes {
  trackError(error: Error): Promise<void>;
}
