/**
 * Describes a log of calls to outside services, whose entries can be read back by service and by
 * call name.
 */
export type OutsideService =
  | 'appCenter'
  | 'crashlytics'
  | 'firebase'
  | 'hansel'
  | 'inAppUpdate'
  | 'moengage'
  | 'netcore'
  | 'uxcam';

export interface RecordedCall {
  service: OutsideService;
  call: string;
  args: unknown[];
  /** Milliseconds since 1970. */
  at: number;
}

export interface Recorder {
  /**
   * Arguments are kept as passed, not copied: an object changed later looks changed in the log
   * too.
   */
  record(service: OutsideService, call: string, ...args: unknown[]): void;
  /** Oldest first; only the latest 500 are kept. */
  calls(service?: OutsideService, call?: string): RecordedCall[];
  clear(): void;
}
