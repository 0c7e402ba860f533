import { listenAtDoor } from '../doors';
import { recorder } from '../recorder';
import type { Hansel, HanselTracker } from './types';

export type * from './types';

const record = (call: string, ...args: unknown[]) => recorder.record('hansel', call, ...args);

export const hansel: Hansel = {
  setUserId: (id) => record('setUserId', id),
  clearUser: () => record('clearUser'),
};

let registered = false;

export const HanselTrackerRn: HanselTracker = {
  addListener: (_event, listener) =>
    listenAtDoor('hanselEvent', (event) => {
      if (registered) {
        listener(event);
      }
    }),
  registerHanselTrackerListener() {
    registered = true;
    record('registerHanselTrackerListener');
  },
};
