import { appStrings } from '@/core/strings';

import type { SignInReply } from './types';

interface Refusal {
  ErrorCode?: string;
  Error?: string;
  ExceptionMessage?: string;
}

/** The reply of a sign-in, if it is one: only a token with its user counts. */
export function readSignInReply(reply: Partial<SignInReply> & Refusal): SignInReply {
  if (reply?.ErrorCode === 'INVALID_OTP') throw new Error(reply.Error);
  if (reply?.ErrorCode === 'EXCEEDED_LIMIT') throw new Error(reply.ExceptionMessage);
  if (!reply?.accessToken || !reply.userId) throw new Error('The reply holds no session');
  return reply as SignInReply;
}

/** The service has said no to the code itself, unlike a lost connection or too many tries. */
export const isWrongOtp = (failure: string) => failure.includes('OTP verification failed');

/** Refusals that the service words for the farmer; she reads any other failure in the app's words. */
const shownRefusals = ['OTP verification failed', 'Exceeded'];

export function getSignInFailureText(error: unknown): string {
  const text = error instanceof Error ? error.message : '';
  return shownRefusals.some((words) => text.includes(words)) ? text : appStrings.errorverifyotp;
}

const dayMs = 86_400_000;

/** A token without a lifetime serves this run only. */
export const getExpiryDate = (signedInAt: number, tokenExpiryDays: number | undefined): string =>
  new Date(signedInAt + (tokenExpiryDays || 0) * dayMs).toISOString();
