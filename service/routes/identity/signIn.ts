/*
 * Signs a user in by phone number in two calls. The first deciphers and checks a request, stores a
 * new code under the number and prints it to the console; the second checks the code, finds or
 * adds the user and issues a token. Both work on `state.identity.otps`, keyed by mobile number, so
 * verifying needs an earlier request for a code.
 */
import { createDecipheriv, randomInt } from 'node:crypto';

import { deployment } from '@/core/config/deployment';

import { Refusal, refusal, type Call, type Route } from '../../frame';
import { findOrAddUser, userIdOf, type ServiceUser } from '../../state/identity';
import { issueToken } from '../../tokens';

const MOST_WRONG_TRIES = 3;

/** The content of a request for an OTP, in this order. */
const otpFields = {
  // Exactly ten digits, without a country code, because this text becomes the key in `otps`.
  mobileNumber: (value: unknown) => typeof value === 'string' && /^\d{10}$/.test(value),
  hashCode: (value: unknown) => typeof value === 'string',
  // An invitation without a name leaves it out.
  referredBy: (value: unknown) => value === undefined || typeof value === 'string',
  playerId: (value: unknown) => typeof value === 'string',
  isInvited: (value: unknown) => typeof value === 'boolean',
  // Checks the shape that `toISOString` gives, milliseconds and `Z` included, not whether the
  // month or day exists.
  currentDate: (value: unknown) =>
    typeof value === 'string' && /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/.test(value),
};

function decipher(encryptedData: unknown): Record<string, unknown> {
  // AES-256 takes a key of 32 bytes and CBC an IV of 16, hence the two slices. A configured value
  // that is too short throws inside the `try` and ends as the same 400.
  const key = (deployment.secretKey + deployment.saltKey).slice(0, 32);
  try {
    const cipher = createDecipheriv('aes-256-cbc', key, deployment.ivKey.slice(0, 16));
    const text = cipher.update(String(encryptedData), 'base64', 'utf8') + cipher.final('utf8');
    // Parsing stays inside the `try`, so deciphered text that isn't JSON is refused like a wrong
    // key.
    return JSON.parse(text);
  } catch {
    throw refusal(400, 'encryptedData cannot be deciphered');
  }
}

function readOtpRequest(encryptedData: unknown) {
  const content = decipher(encryptedData);
  // Absent fields reach their check as undefined: that fails for all but `referredBy`.
  const wrong = Object.entries(otpFields).filter(([name, isRight]) => !isRight(content[name]));
  // The known fields that are present, in the order of `otpFields`. Comparing this with the
  // content's own keys catches both an extra field and a swapped pair, even when every value is
  // right.
  const order = Object.keys(otpFields).filter((name) => name in content);
  if (wrong.length || order.join() !== Object.keys(content).join()) {
    throw refusal(
      400,
      `encryptedData must hold ${Object.keys(otpFields).join(', ')}; wrong: ${wrong.map(([name]) => name).join(', ') || 'other fields, or their order'}`,
    );
  }
  return content as { mobileNumber: string; isInvited: boolean };
}

function sendOtp({ state, body }: Call) {
  const { mobileNumber, isInvited } = readOtpRequest(body.encryptedData);
  const user = state.identity.users.get(userIdOf(mobileNumber));
  // The upper bound is exclusive, so codes run from 1000 to 9999 and always have four digits.
  const code = String(randomInt(1000, 10_000));
  // Replaces any earlier entry, so only the latest code counts and the wrong tries start again
  // from zero.
  state.identity.otps.set(mobileNumber, { code, sentAt: Date.now(), wrongTries: 0 });
  console.log(`\n  SMS to +91 ${mobileNumber}: your OTP is ${code}\n`);
  // The user isn't added yet. An unknown number gets an empty name, and `REFERRAL` or `MOBILE`
  // depending on `isInvited`.
  return {
    isUserExists: Boolean(user),
    name: user ? `${user.firstName} ${user.lastName}`.trim() : '',
    creationType: user?.creationType ?? (isInvited ? 'REFERRAL' : 'MOBILE'),
  };
}

const wrongOtp = (reason: string) =>
  new Refusal(400, { ErrorCode: 'INVALID_OTP', Error: `OTP verification failed. ${reason}` });

function checkOtp({ state, body }: Call) {
  const otp = state.identity.otps.get(String(body.mobileNumber));
  if (!otp) throw wrongOtp('Please ask for a new OTP');
  // Stands before the comparison: after three wrong codes even the right one is refused until a
  // new request replaces the entry.
  if (otp.wrongTries >= MOST_WRONG_TRIES) {
    throw new Refusal(400, {
      ErrorCode: 'EXCEEDED_LIMIT',
      ExceptionMessage: 'Exceeded the number of attempts. Please ask for a new OTP',
    });
  }
  if (Date.now() - otp.sentAt > state.settings.otpSeconds * 1000) {
    throw wrongOtp('The OTP has expired, please ask for a new one');
  }
  // A strict comparison with a stored string: the number 1234 doesn't match the code `1234`.
  if (otp.code !== body.otpCode) {
    // Changes the entry held in the map, so the count lasts from call to call.
    otp.wrongTries++;
    throw wrongOtp('Please enter the OTP of the latest SMS');
  }
}

function greet({ state, body }: Call, phone: string): ServiceUser {
  const { identity } = state;
  // Must be read before `findOrAddUser`, after which the number is always known.
  const isNew = !identity.users.has(userIdOf(phone));
  const user = findOrAddUser(identity, phone);
  // A known user keeps name, creation type and referrer, whatever the body says.
  if (!isNew) return user;
  if (body.name) user.firstName = String(body.name);
  user.creationType = String(body.creationType || 'MOBILE');
  const by = String(body.referredBy ?? '');
  // A referral is recorded only when `by` is the id of an existing user; any other value is passed
  // over.
  if (identity.users.has(by)) {
    identity.referrals.push({ by, userId: user.id, at: user.createdAt });
  }
  return user;
}

function signIn(call: Call) {
  const phone = String(call.body.mobileNumber);
  const user = greet(call, phone);
  const { tokenSeconds } = call.state.settings;
  // Uses the code up: the same code sent again finds no entry and is refused.
  call.state.identity.otps.delete(phone);
  return {
    userId: user.id,
    userExternalId: user.externalId,
    accessToken: issueToken({ phone, expiresAt: Date.now() + tokenSeconds * 1000 }),
    tokenExpiryDays: tokenSeconds / 86_400,
    firstName: user.firstName,
    lastName: user.lastName,
    email: user.email,
    profilePic: user.profilePic,
    createdAt: user.createdAt,
  };
}

const requires = { body: ['mobileNumber', 'name', 'otpCode', 'creationType'] };

export const signInRoutes: Route[] = [
  {
    method: 'POST',
    path: 'identity/api/otp/send-otp',
    access: 'none',
    version: '2.0',
    requires: { body: ['encryptedData'] },
    reply: sendOtp,
  },
  {
    method: 'POST',
    path: 'identity/api/otp/verify-otp',
    access: 'none',
    requires,
    reply: (call) => {
      // Throws on any failure, so `signIn` is reached only with a matching code.
      checkOtp(call);
      return signIn(call);
    },
  },
  {
    // For phones that no SMS reaches: the app's own code stands for the OTP.
    method: 'POST',
    path: 'identity/api/otp/verify-non-otp',
    access: 'apiKey',
    requires,
    reply: (call) => {
      const wasAsked = call.state.identity.otps.has(String(call.body.mobileNumber));
      if (!wasAsked || call.body.otpCode !== deployment.temporaryLoginCode) {
        throw wrongOtp('Please ask for a new OTP');
      }
      return signIn(call);
    },
  },
];
