import { requireOptionalNativeModule } from 'expo';
import type { FailureHooks } from './types';

export type * from './types';

interface NativeFailures {
  watch(): void;
  addListener(event: 'failure', listener: (event: { description: string }) => void): unknown;
}

export const failureHooks: FailureHooks = {
  setLogicFailureHandler(handler) {
    if (!__DEV__) {
      ErrorUtils.setGlobalHandler((error, isFatal) => handler(error, isFatal === true));
    }
  },
  setNativeFailureHandler(handler) {
    // Absent in Expo Go and wherever else the app's own native code isn't built in.
    const native = requireOptionalNativeModule<NativeFailures>('NativeFailures');
    native?.addListener('failure', ({ description }) => handler(description));
    native?.watch();
  },
};
