import type { HanselInternalEvent } from '../hansel/types';
import type { NetcorePushTap } from '../netcore/types';
import type { Recorder } from '../recorder/types';

/** What can come from outside, by name. */
export interface DoorMessages {
  dynamicLink: string;
  /** A web address or one of the app's own scheme that opens the app. */
  appLink: string;
  /** Text or link shared from another app. */
  sharedLink: string;
  /** The push's payload, `notificationType` among it. */
  moengagePushClick: Record<string, unknown>;
  /** The campaign's own keys. */
  moengageInAppAction: Record<string, string>;
  netcorePushTap: NetcorePushTap;
  netcorePushReceived: Record<string, unknown>;
  netcoreInAppClick: Record<string, unknown>;
  hanselEvent: HanselInternalEvent;
  /** Text of an SMS. */
  sms: string;
  /** A phrase that the user speaks while the recogniser listens. */
  speech: string;
  /** Any screen by its name, as a developer wants to see it. */
  screen: { name: string; params?: object };
  /** Another language for the texts alone. */
  language: string;
}

export type DoorName = keyof DoorMessages;

/** Those that can start the app. */
export type LaunchMessages = Partial<
  Pick<
    DoorMessages,
    'dynamicLink' | 'appLink' | 'sharedLink' | 'moengagePushClick' | 'netcorePushTap'
  >
>;

export interface Doors {
  openDynamicLink(url: string): void;
  openAppLink(url: string): void;
  shareLink(link: string): void;
  clickMoEngagePush(payload: Record<string, unknown>, options?: { fromBackground?: boolean }): void;
  clickMoEngageInApp(keyValuePair: Record<string, string>): void;
  tapNetcorePush(
    payload: Record<string, unknown>,
    notification?: { title?: string; body?: string; mediaUrl?: string },
  ): void;
  receiveNetcorePush(payload: Record<string, unknown>): void;
  clickNetcoreInApp(payload: Record<string, unknown>): void;
  sendHanselEvent(eventName: string, properties?: Record<string, unknown>): void;
  receiveSms(message: string): void;
  speak(phrase: string): void;
  openScreen(name: string, params?: object): void;
  setLanguage(code: string): void;
  /** Reload the app after this: the next start takes these as what started it. */
  onNextStart(messages: LaunchMessages): void;
}

/** Stands as `quorvia` on `window`, and on the global object of a phone's debugger. */
export interface DeveloperAccess {
  doors: Doors;
  /** The calls made to outside services: `quorvia.calls('netcore', 'trackEvent')`. */
  calls: Recorder['calls'];
}
