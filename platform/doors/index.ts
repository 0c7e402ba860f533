import { recorder } from '../recorder';
import { takeLaunchMessages, writeLaunchMessages } from './launch';
import type { DeveloperAccess, DoorMessages, DoorName, Doors, LaunchMessages } from './types';

export type * from './types';

/**
 * Doors let a developer or a browser journey send what otherwise comes from outside the app: links,
 * pushes, campaign clicks. They are open in development and where the build asks for them.
 */
const doorsAreOpen = __DEV__ || process.env.EXPO_PUBLIC_DOORS === '1';

type Listener<N extends DoorName> = (message: DoorMessages[N]) => void;

const listeners = new Map<DoorName, Set<Listener<never>>>();
let launchMessages: LaunchMessages | undefined;

/** For adapters: hears what is sent through one door. Returns the end of the subscription. */
export function listenAtDoor<N extends DoorName>(name: N, listener: Listener<N>): () => void {
  const ofDoor = listeners.get(name) ?? new Set();
  listeners.set(name, ofDoor);
  ofDoor.add(listener);
  return () => {
    ofDoor.delete(listener);
  };
}

/** For adapters: what started the app, or undefined. The same answer for the whole run. */
export function launchMessage<N extends keyof LaunchMessages>(name: N): LaunchMessages[N] {
  if (!doorsAreOpen) {
    return undefined;
  }
  launchMessages ??= takeLaunchMessages();
  return launchMessages[name];
}

function send<N extends DoorName>(name: N, message: DoorMessages[N]): void {
  for (const listener of [...(listeners.get(name) ?? [])] as Listener<N>[]) {
    listener(message);
  }
}

const doors: Doors = {
  openDynamicLink: (url) => send('dynamicLink', url),
  openAppLink: (url) => send('appLink', url),
  shareLink: (link) => send('sharedLink', link),
  clickMoEngagePush: (payload, options) =>
    send(
      'moengagePushClick',
      options?.fromBackground ? { ...payload, FROM_BACKGROUND: true } : payload,
    ),
  clickMoEngageInApp: (keyValuePair) => send('moengageInAppAction', keyValuePair),
  tapNetcorePush: (payload, notification = {}) =>
    send('netcorePushTap', {
      smtPayload: { smtCustomPayload: payload, smtPayload: notification },
    }),
  receiveNetcorePush: (payload) => send('netcorePushReceived', payload),
  clickNetcoreInApp: (payload) => send('netcoreInAppClick', payload),
  sendHanselEvent: (eventName, properties = {}) => send('hanselEvent', { eventName, properties }),
  receiveSms: (message) => send('sms', message),
  speak: (phrase) => send('speech', phrase),
  openScreen: (name, params) => send('screen', { name, params }),
  setLanguage: (code) => send('language', code),
  onNextStart: writeLaunchMessages,
};

if (doorsAreOpen) {
  const access: DeveloperAccess = { doors, calls: recorder.calls };
  Object.assign(globalThis, { quorvia: access });
}
