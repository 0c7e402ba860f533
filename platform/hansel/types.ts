export interface HanselInternalEvent {
  eventName: string;
  properties: Record<string, unknown>;
}

export interface Hansel {
  setUserId(id: string): void;
  clearUser(): void;
}

/** The native module that reports nudge events. */
export interface HanselTracker {
  addListener(
    event: 'HanselInternalEvent',
    listener: (event: HanselInternalEvent) => void,
  ): () => void;
  /** Events come only after this call. */
  registerHanselTrackerListener(): void;
}
