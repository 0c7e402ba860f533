export type AttributeValue = string | number | boolean | null | undefined | unknown[] | object;

/** Attributes of one event. */
export interface MoEPropertiesRecord {
  addAttribute(name: string, value: AttributeValue): this;
  readonly attributes: Readonly<Record<string, AttributeValue>>;
}

export interface MoEngagePushClick {
  data: {
    /** `FROM_BACKGROUND` is set when the click brought the app to the front or started it. */
    payload: Record<string, unknown>;
  };
}

export interface MoEngagePushToken {
  platform: string;
  pushService: string;
  token: string;
}

/** `data.action.keyValuePair` holds the campaign's own keys. */
export interface MoEngageInAppAction {
  data: { action: { keyValuePair: Record<string, string> } };
}

export interface MoEngageEvents {
  pushClicked: MoEngagePushClick;
  pushTokenGenerated: MoEngagePushToken;
  inAppCampaignCustomAction: MoEngageInAppAction;
}

export interface MoEngage {
  /** A click that started the app is reported after this call. */
  initialize(appKey: string): void;
  showInApp(): void;
  setAppStatus(status: 'Install' | 'Update'): void;
  /** One handler an event; a later one takes its place. */
  setEventListener<E extends keyof MoEngageEvents>(
    event: E,
    handler: (data: MoEngageEvents[E]) => void,
  ): void;
  trackEvent(name: string, properties: MoEPropertiesRecord): void;
  setUserUniqueID(id: string): void;
  setUserName(name: string): void;
  setUserFirstName(name: string): void;
  setUserLastName(name: string): void;
  setUserEmailID(email: string): void;
  setUserContactNumber(number: string): void;
  setUserAttribute(name: string, value: AttributeValue): void;
  setUserAttributeISODateString(name: string, isoDate: string): void;
  setUserLocation(latitude: number, longitude: number): void;
  pushPermissionResponseAndroid(granted: boolean): void;
  logout(): void;
}
