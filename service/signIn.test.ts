/*
 * Plays the phone's part in signing in: asks for a one-time password, verifies it and uses the
 * access token that comes back. start builds a service and the helpers, of which askOtp and verify
 * both go through call. The /control paths let a test read the password, set lifetimes and cause
 * faults. Within a test the order of calls matters, since the service remembers numbers, tries and
 * settings.
 */
import { createCipheriv } from 'node:crypto';

import { deployment } from '@/core/config/deployment';

import { createService } from './frame';
import { routes } from './routes';

/** The service, and the calls that a phone makes of it. */
function start() {
  const service = createService(routes);
  const call = async (
    method: string,
    path: string,
    { body, token, headers }: { body?: unknown; token?: string; headers?: object } = {},
  ) => {
    const response = await service.request(path, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { ...(token && { authorization: `Bearer ${token}` }), ...headers },
    });
    // Every reply is parsed as JSON, so a path that answers with something else makes the call
    // fail here.
    return { status: response.status, reply: await response.json() };
  };
  const askOtp = async (mobileNumber: string) => {
    const content = {
      mobileNumber,
      hashCode: 'FA+9qCX9VSu',
      referredBy: '',
      playerId: 'phone',
      isInvited: false,
      currentDate: new Date().toISOString(),
    };
    // AES-256 in CBC mode takes a key of 32 bytes and an initialization vector of 16, hence the
    // two cuts. With fewer bytes createCipheriv throws.
    const key = (deployment.secretKey + deployment.saltKey).slice(0, 32);
    const cipher = createCipheriv('aes-256-cbc', key, deployment.ivKey.slice(0, 16));
    const encryptedData =
      cipher.update(JSON.stringify(content), 'utf8', 'base64') + cipher.final('base64');
    const { reply } = await call('POST', '/identity/api/otp/send-otp?api-version=2.0', {
      body: { encryptedData },
    });
    // The password is added to the reply, so a test gets it together with isUserExists.
    const { otp } = (await call('GET', `/control/otp/${mobileNumber}`)).reply;
    return { ...reply, otp };
  };
  const verify = (mobileNumber: string, otpCode: string) =>
    call('POST', '/identity/api/otp/verify-otp', {
      body: { mobileNumber, name: '', otpCode, referredBy: '', creationType: 'MOBILE' },
    });
  return { call, askOtp, verify };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

test('a known farmer signs in and keeps her crops, a new one starts without', async () => {
  const { call, askOtp, verify } = start();
  const cropsOf = async (mobileNumber: string) => {
    const { otp, isUserExists } = await askOtp(mobileNumber);
    const { userId, accessToken } = (await verify(mobileNumber, otp)).reply;
    const { reply } = await call('GET', `/identity/api/users/get-user-by-Id?Id=${userId}`, {
      token: accessToken,
      headers: { 'user-language': 'te' },
    });
    return [
      isUserExists,
      reply.userCropsLookup.map(({ cropName }: { cropName: string }) => cropName),
    ];
  };
  expect(await cropsOf('9876543210')).toEqual([true, ['పత్తి', 'మిరప', 'వరి', 'కంది']]);
  // The first sign-in makes the number known, so the same call gives false here and true on the
  // next line.
  expect(await cropsOf('7012345678')).toEqual([false, []]);
  expect(await cropsOf('7012345678')).toEqual([true, []]);
});

test('refuses wrong, too many and outdated one-time passwords in the words that the app shows', async () => {
  const { call, askOtp, verify } = start();
  const number = '7012345678';
  const { otp } = await askOtp(number);
  const invalid = {
    ErrorCode: 'INVALID_OTP',
    Error: expect.stringContaining('OTP verification failed'),
  };
  for (let tries = 0; tries < 3; tries++) {
    expect((await verify(number, 'none')).reply).toEqual(invalid);
  }
  // Three failed tries use up the limit, so now even the right password is refused.
  expect((await verify(number, otp)).reply).toEqual({
    ErrorCode: 'EXCEEDED_LIMIT',
    ExceptionMessage: expect.stringContaining('Exceeded'),
  });

  // With -1 second a password has ended as soon as it is made. Asking for a new one also lifts the
  // limit reached above: the answer is INVALID_OTP again, not EXCEEDED_LIMIT.
  await call('POST', '/control/settings', { body: { otpSeconds: -1 } });
  expect((await verify(number, (await askOtp(number)).otp)).reply).toEqual(invalid);
});

test('an access token ends, and a path misbehaves for as long as it is told to', async () => {
  const { call, askOtp, verify } = start();
  const signIn = async (tokenSeconds: number) => {
    await call('POST', '/control/settings', { body: { tokenSeconds } });
    const { otp } = await askOtp('9876543210');
    return (await verify('9876543210', otp)).reply.accessToken;
  };
  const path = '/crop/api/plant/get-categorize-crops';
  const read = async (token: string) => (await call('GET', path, { token })).status;
  expect(await read(await signIn(-1))).toBe(401);
  expect(await read('made.up')).toBe(401);

  const token = await signIn(60);
  // A part of the path is enough here. With times at 1 the first read gets 503 and the second 200;
  // the array awaits them in that order.
  await call('POST', '/control/faults', {
    body: { path: 'categorize-crops', status: 503, times: 1 },
  });
  expect([await read(token), await read(token)]).toEqual([503, 200]);
});
