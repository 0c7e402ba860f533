export interface SharedIntent {
  /** `weblink` is the text or link that another app shared; null when there is none. */
  data: { weblink: string | null };
}

export interface AndroidIntentsModule {
  /** Reports each shared link once: asking again gives null until something new is shared. */
  getIntents(): Promise<SharedIntent>;
}
