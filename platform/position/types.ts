export interface Position {
  longitude: number;
  latitude: number;
}

/** Both calls need the permission "location"; neither asks for it. */
export interface PositionReader {
  /**
   * Asks the farmer to switch location services on when they are off. True when they are on
   * afterwards, false when the farmer declined.
   */
  switchOn(): Promise<boolean>;
  /** One fix of high accuracy. Rejects when there is none within the time (5000 ms by default). */
  getCurrent(options?: { timeoutMs?: number }): Promise<Position>;
}
