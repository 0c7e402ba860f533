import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateEvents, AppStateName } from './types';

export type * from './types';

const toName = (state: AppStateStatus | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

/** Serves the browser too: there a hidden tab is in the background. */
export const appState: AppStateEvents = {
  current: () => toName(AppState.currentState),
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', (state) => listener(toName(state)));
    return () => subscription.remove();
  },
};
