import { deployment } from '@/core/config/deployment';
import { setStoreAccess, type StoreAccess } from '@/core/state';

import { buildQuery, NETWORK_FAILED, request, requestList, type RequestOptions } from './index';

const fetchMock = jest.fn();
const address = 'https://service.test/api';

const answer = (status: number, body: string) =>
  fetchMock.mockResolvedValueOnce(new Response(body, { status }));

// A reset also drops replies that were queued and not used, and empties the list of calls, which
// the header cases read from its first entry.
beforeEach(() => {
  fetchMock.mockReset();
  global.fetch = fetchMock;
  const auth = { accessToken: 'token-1', userId: 'u1', selectedLanguage: 'te' };
  setStoreAccess({ getState: () => ({ auth }) } as unknown as StoreAccess);
});

// The comma that joins a list stays bare, while one inside an entry is encoded: 'a', 'b,c' and 3
// give a,b%2Cc,3.
test.each([
  [{ text: "a&b=c#d+e f?(g)*'h!" }, '?text=a%26b%3Dc%23d%2Be%20f%3F%28g%29%2A%27h%21'],
  [{ name: 'టమాటా', rest: '-_.~' }, '?name=%E0%B0%9F%E0%B0%AE%E0%B0%BE%E0%B0%9F%E0%B0%BE&rest=-_.~'],
  [{ ids: ['a', 'b,c', 3] }, '?ids=a,b%2Cc,3'],
  [{ flag: false, page: 0, empty: null, left: undefined }, '?flag=false&page=0&empty='],
  [{ left: undefined }, ''],
])('query %#', (values, expected) => {
  expect(buildQuery(values)).toBe(expected);
});

// A text as the last value means that the call must reject with it; anything else is the reply it
// resolves to. The refused picture resolves in spite of its 422 because worded refusals are picked
// out before the status is looked at.
test.each<[string, number, string, RequestOptions, unknown]>([
  ['a result', 200, '{"id":1}', {}, { id: 1 }],
  ['a server error in JSON', 500, '{"id":1}', {}, 'Refused with status 500'],
  ['a page instead of JSON', 200, '<html>', {}, 'Unreadable reply (status 200)'],
  ['nothing at all', 200, '', {}, 'Unreadable reply (status 200)'],
  ['nothing, where nothing is needed', 200, '', { mayBeEmpty: true }, null],
  ['a moderation refusal', 200, '{"result":"Error","message":"No"}', {}, 'No'],
  [
    'the same, handed over',
    400,
    '{"result":"Error"}',
    { failOnErrorResult: false },
    { result: 'Error' },
  ],
  [
    'a refused OTP',
    400,
    '{"ErrorCode":"INVALID_OTP"}',
    { readsOtpRefusals: true },
    { ErrorCode: 'INVALID_OTP' },
  ],
  ['any other error code', 200, '{"ErrorCode":"X"}', {}, 'Refused with status 200'],
  ['a refused picture', 422, '{"message":"IMAGE_INVALID"}', {}, { message: 'IMAGE_INVALID' }],
  ['a lead reply', 500, '{"Response":"{}"}', {}, { Response: '{}' }],
])('%s', async (_name, status, body, options, expected) => {
  answer(status, body);
  const reply = request(address, options);
  if (typeof expected === 'string') await expect(reply).rejects.toThrow(expected);
  else await expect(reply).resolves.toEqual(expected);
});

test('a list read takes nothing but a list', async () => {
  // Readable JSON with a good status, so `request` itself succeeds and the failure comes from the
  // list check.
  answer(200, '{"message":"none"}');
  await expect(requestList(address)).rejects.toThrow();
});

test('a request that cannot be sent fails with the one text that callers compare', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await expect(request(address)).rejects.toHaveProperty('message', NETWORK_FAILED);
});

test('a connection that has died without a word ends as a lost one', async () => {
  // Must come before the call, which starts its timer at once.
  jest.useFakeTimers();
  // Settles only when the call's own signal aborts, as a `fetch` does on a dead line.
  fetchMock.mockImplementationOnce(
    (_url, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => signal!.addEventListener('abort', reject)),
  );
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const failure = expect(request(address)).rejects.toHaveProperty('message', NETWORK_FAILED);
  // Exactly the default patience for a call without an upload.
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
  jest.useRealTimers();
});

test.each<[RequestOptions, Record<string, string>]>([
  [
    { language: true, sendUserId: true },
    { Authorization: 'Bearer token-1', 'user-language': 'te', userId: 'u1' },
  ],
  [
    { accessToken: 'new', body: {} },
    { Authorization: 'Bearer new', 'Content-Type': 'application/json' },
  ],
  [
    { credentials: 'apiKey', language: 'en' },
    { apiKey: deployment.liveApiKey, 'user-language': 'en' },
  ],
  [{ credentials: 'none' }, {}],
])('headers %#', async (options, expected) => {
  answer(200, '{}');
  await request(address, { ...options, query: { q: 1 }, version: '2.0' });
  const [url, { headers }] = fetchMock.mock.calls[0];
  expect(url).toBe(`${address}?q=1&api-version=2.0`);
  // Compares the whole set, so a header too many fails as well: without a body there is no
  // Content-Type.
  expect(headers).toEqual(expected);
});
