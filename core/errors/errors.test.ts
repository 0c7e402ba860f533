/*
 * Follows a call of `recordErrorHandler` to the places it reports to: two crash reporters, which
 * get the same line, and a log reached through `fetch`. Each test waits with `settle` before it
 * ends, so that work still pending after the call can finish. Recorded calls are cleared before
 * each test, so index 0 is the first call of the test at hand.
 */
import { deployment } from '@/core/config/deployment';
import { routeNameRef } from '@/core/navigation';
import { removeTokenRecord, writeTokenRecord } from '@/core/session';
import { setStoreAccess, type StoreAccess } from '@/core/state';
import { crashlytics } from '@/platform/firebase';
import { recorder } from '@/platform/recorder';

import { recordErrorHandler } from './index';

const fetchMock = jest.fn();
const settle = () => new Promise((done) => setTimeout(done, 0));

beforeEach(() => {
  recorder.clear();
  fetchMock.mockReset().mockRejectedValue(new Error('offline'));
  global.fetch = fetchMock;
  routeNameRef.current = undefined;
});

const circular: Record<string, unknown> = {};
circular.self = circular;

// A message is taken as it stands, quotes included, while other values become JSON with single
// quotes. An empty error, a missing one and an object that contains itself all end as {}.
test.each<[unknown, string]>([
  [new Error('Network request failed'), 'Network request failed'],
  [{ message: 'Refused "so"' }, 'Refused "so"'],
  ['a text', "'a text'"],
  [{ a: [1, 'b'] }, "{'a':[1,'b']}"],
  [new Error(), '{}'],
  [undefined, '{}'],
  [circular, '{}'],
])('error text %#', async (error, text) => {
  await removeTokenRecord();
  recordErrorHandler(error, 'someApi');
  await settle();
  const line = `AppVersion: 8.0.14 Method: someApi Screen: NoScreenFound UserId:  Error: ${text}}`;
  expect(recorder.calls('crashlytics', 'recordError')[0]?.args).toEqual([line]);
  expect(recorder.calls('appCenter', 'trackError')[0]?.args).toEqual([line]);
});

test('one line reaches the log whole, names user and screen, and holds no secret', async () => {
  const token = 'secret-token';
  const auth = { accessToken: token };
  setStoreAccess({ getState: () => ({ auth }) } as unknown as StoreAccess);
  await writeTokenRecord({
    accessToken: token,
    userId: 'u1',
    expiryDate: '',
    hideCropDoctorSliderFlag: false,
  });
  routeNameRef.current = 'Home';

  recordErrorHandler(
    new Error('a & b?'),
    `readApi | API: https://m.test/x${deployment.sasToken} ${token}`,
  );
  // Changed before the sending has settled: the line must still say Home, the screen at the moment
  // of the call.
  routeNameRef.current = 'Later';
  await settle();

  const [url, init] = fetchMock.mock.calls[0];
  // Had the "&" of the error gone into the address unescaped, it would end the parameter and the
  // message would break off after "a".
  const message = new URL(url).searchParams.get('message') ?? '';
  expect(message).toContain('Screen: Home UserId: u1 Error: a & b?}');
  expect(message).not.toContain(token);
  expect(message).not.toContain('bG9jYWwt');
  expect(init.headers).toEqual({
    apiKey: deployment.liveApiKey,
    'Content-Type': 'application/json',
  });
});

test('a failing crash reporter reaches nobody', async () => {
  jest.spyOn(crashlytics, 'recordError').mockImplementationOnce(() => {
    throw new Error('broken kit');
  });
  expect(() => recordErrorHandler('x', 'y')).not.toThrow();
  await settle();
});
