import { requireOptionalNativeModule } from 'expo';
import type { FailureHooks } from './types';

export type * from './types';

interface NativeFailures {
  takeLast(): string | null;
}

export const failureHooks: FailureHooks = {
  setLogicFailureHandler(handler) {
    if (!__DEV__) {
      ErrorUtils.setGlobalHandler(handler);
    }
  },
  // Absent in Expo Go and wherever else the app's own native code isn't built in.
  takeNativeFailure: () =>
    requireOptionalNativeModule<NativeFailures>('NativeFailures')?.takeLast() ?? null,
};
