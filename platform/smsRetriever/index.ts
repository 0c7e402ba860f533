import OtpVerify from 'react-native-otp-verify';
import type { SmsRetriever } from './types';

export type * from './types';

/** The library reports the end of the wait as if it were a message. */
const TIMEOUT = 'Timeout Error.';

export const smsRetriever: SmsRetriever = {
  getHash: () => OtpVerify.getHash(),
  async startRetriever() {
    await OtpVerify.getOtp();
  },
  addMessageListener(listener) {
    const subscription = OtpVerify.addListener((message) => {
      if (message && message !== TIMEOUT) {
        listener(message);
      }
    });
    return () => subscription.remove();
  },
};
