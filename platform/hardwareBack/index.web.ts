import { coverScreen, followScreens } from './browserHistory';
import type { HardwareBack } from './types';

export type * from './types';

const listeners: { call: () => boolean }[] = [];

const askListeners = () => [...listeners].reverse().some((listener) => listener.call());

// Open modals close at the key's release and keep it from getting as far as the window, as a phone's
// modal keeps the back button to itself.
function onKeyUp(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.isComposing) {
    askListeners();
  }
}

export const hardwareBack: HardwareBack = {
  subscribe: (listener) => {
    // One entry for each call: the same function may be subscribed twice.
    const entry = { call: listener };
    if (listeners.length === 0) {
      window.addEventListener('keyup', onKeyUp);
    }
    listeners.push(entry);
    return () => {
      const index = listeners.indexOf(entry);
      if (index < 0) {
        return;
      }
      listeners.splice(index, 1);
      if (listeners.length === 0) {
        window.removeEventListener('keyup', onKeyUp);
      }
    };
  },
  followScreens: (countSteps, goBack) =>
    followScreens(countSteps, () => {
      if (!askListeners()) {
        goBack();
      }
    }),
  coverScreen,
  // A page may close only windows that it opened itself; else it leaves an empty one behind.
  exitApp: () => {
    window.close();
    window.location.replace('about:blank');
  },
};
