/** How the service is set; a journey changes it through `/control/settings`. */
export interface ServiceSettings {
  /** How long an access token lasts. */
  tokenSeconds: number;
  /** How long a one-time password lasts. */
  otpSeconds: number;
  /** How long a new order's parcel takes from one scan to the next. */
  parcelStepSeconds: number;
  /** How often it has been scanned, where it is not to move on by itself. */
  parcelScans?: number;
  /** How soon the expert answers a new question. */
  expertAnswersAfterSeconds: number;
  /** The kind of campaign that pops up on the home screen; none unless it is set. */
  inAppCampaign?: 'type_1' | 'type_2' | 'type_3' | 'type_4' | 'type_5';
  /** Fields of the app configuration that differ; `additionalSettings` is merged key by key. */
  appConfig: Record<string, unknown>;
  /** Settings of the store that differ, by their top-level keys. */
  storeConfig: Record<string, unknown>;
}

export const createSettings = (): ServiceSettings => ({
  tokenSeconds: Number(process.env.TOKEN_SECONDS || 30 * 86_400),
  otpSeconds: 300,
  parcelStepSeconds: 60,
  expertAnswersAfterSeconds: 20,
  appConfig: {},
  storeConfig: {},
});
