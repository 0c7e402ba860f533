export type IconFont = 'MaterialIcons' | 'MaterialCommunityIcons' | 'FontAwesome' | 'FontAwesome5';

/** The families of the theme: "OpenSans-Regular", "OpenSans-Medium" and "OpenSans-Bold". */
export interface Fonts {
  /** Loads the three faces and those of the icons. Never rejects: without them the system's font is drawn. */
  load(): Promise<void>;
  /**
   * Makes the letters of "hi", "te", "ta" and "kn" readable. Phones bring their own; the browser
   * build loads a face for the script, which joins the three families. Never rejects.
   */
  loadLanguageFont(languageCode: string): Promise<void>;
}
