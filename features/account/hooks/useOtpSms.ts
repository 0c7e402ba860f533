import { useEffect, useState } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { smsRetriever } from '@/platform/smsRetriever';
import { useLatest } from '@/platform/useLatest';

/** The OTP is the first word of the message. */
function findOtpInSms(message: string): string | undefined {
  const word = message.split(/[\r\n]/, 1)[0]?.split(' ', 1)[0];
  return word?.length === 4 ? word : undefined;
}

/**
 * Gives the OTP of the SMS that the service sends. The phone listens for one message only, so
 * whoever asks for another OTP calls the returned function.
 */
export function useOtpSms(onOtp: (code: string) => void): () => void {
  const [generation, setGeneration] = useState(0);
  const latest = useLatest(onOtp);

  useEffect(() => {
    const report = (error: unknown) => recordErrorHandler(error, 'autoReadOTPHandler');
    const onMessage = (message: string) => {
      try {
        const code = findOtpInSms(message);
        if (code) latest.current(code);
      } catch (error) {
        recordErrorHandler(error, 'autoReadOTPListener');
      }
    };
    try {
      const remove = smsRetriever.addMessageListener(onMessage);
      smsRetriever.startRetriever().catch(report);
      return remove;
    } catch (error) {
      report(error);
      return undefined;
    }
  }, [generation, latest]);

  return () => setGeneration((last) => last + 1);
}
