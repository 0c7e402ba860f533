import { launchMessage, listenAtDoor } from '../doors';
import { recorder } from '../recorder';
import type { AttributeValue, MoEngage, MoEngageEvents, MoEPropertiesRecord } from './types';

export type * from './types';

export class MoEProperties implements MoEPropertiesRecord {
  readonly attributes: Record<string, AttributeValue> = {};

  addAttribute(name: string, value: AttributeValue): this {
    this.attributes[name] = value;
    return this;
  }
}

type Handlers = { [E in keyof MoEngageEvents]?: (data: MoEngageEvents[E]) => void };

const handlers: Handlers = {};
const record = (call: string, ...args: unknown[]) => recorder.record('moengage', call, ...args);

listenAtDoor('moengagePushClick', (payload) => handlers.pushClicked?.({ data: { payload } }));
listenAtDoor('moengageInAppAction', (keyValuePair) =>
  handlers.inAppCampaignCustomAction?.({ data: { action: { keyValuePair } } }),
);

export const moengage: MoEngage = {
  initialize(appKey) {
    record('initialize', appKey);
    const payload = launchMessage('moengagePushClick');
    if (payload) {
      handlers.pushClicked?.({ data: { payload: { ...payload, FROM_BACKGROUND: true } } });
    }
  },
  showInApp: () => record('showInApp'),
  setAppStatus: (status) => record('setAppStatus', status),
  setEventListener(event, handler) {
    (handlers as Record<string, unknown>)[event] = handler;
  },
  trackEvent: (name, properties) => record('trackEvent', name, properties.attributes),
  setUserUniqueID: (id) => record('setUserUniqueID', id),
  setUserName: (name) => record('setUserName', name),
  setUserFirstName: (name) => record('setUserFirstName', name),
  setUserLastName: (name) => record('setUserLastName', name),
  setUserEmailID: (email) => record('setUserEmailID', email),
  setUserContactNumber: (number) => record('setUserContactNumber', number),
  setUserAttribute: (name, value) => record('setUserAttribute', name, value),
  setUserAttributeISODateString: (name, isoDate) =>
    record('setUserAttributeISODateString', name, isoDate),
  setUserLocation: (latitude, longitude) => record('setUserLocation', latitude, longitude),
  pushPermissionResponseAndroid: (granted) => record('pushPermissionResponseAndroid', granted),
  logout: () => record('logout'),
};
