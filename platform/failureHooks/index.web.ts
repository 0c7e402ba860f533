import type { FailureHooks } from './types';

export type * from './types';

export const failureHooks: FailureHooks = {
  setLogicFailureHandler(handler) {
    if (!__DEV__) {
      window.addEventListener('error', ({ error }) => {
        // Without an error object it is a notice of the browser itself, not a failure of the app.
        if (error) {
          handler(error);
        }
      });
    }
  },
  takeNativeFailure: () => null,
};
