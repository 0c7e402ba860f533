export interface Occlusion {
  /** Names of the screens that are blurred in the recording. */
  screens: string[];
  blurRadius: number;
  hideGestures: boolean;
}

export interface UXCamConfiguration {
  userAppKey: string;
  enableAutomaticScreenNameTagging: boolean;
  enableImprovedScreenCapture: boolean;
  occlusions: Occlusion[];
}

export interface UXCam {
  startWithConfiguration(configuration: UXCamConfiguration): void;
  tagScreenName(name: string): void;
  logEvent(name: string, properties: Record<string, string>): void;
  setUserIdentity(id: string): void;
  setUserProperty(name: string, value: string): void;
  /** True just before a picker of another app opens, false after it has returned. */
  allowShortBreakForAnotherApp(allowed: boolean): void;
  /** Ends the recording and sends what it has. */
  stopSessionAndUploadData(): void;
  /** Addresses of the recording; empty texts while nothing is recorded. */
  urlForCurrentSession(): Promise<string>;
  urlForCurrentUser(): Promise<string>;
}
