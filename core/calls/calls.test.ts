import { deployment } from '@/core/config/deployment';
import { apiEndpoints } from '@/core/endpoints';
import { LAUNCH_RECORD_KEY } from '@/core/session';
import { appStrings } from '@/core/strings';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';

import {
  deleteNotificationFromAlertsApi,
  generateDynamicContentFromApi,
  registerDeviceInfoApi,
  registerNetworkInfoApi,
} from './index';

const fetchMock = jest.fn();
const sent = () => {
  const [url, { method, headers, body }] = fetchMock.mock.calls[0];
  return { url, method, headers, body: body && JSON.parse(body) };
};

beforeEach(() => {
  fetchMock.mockReset().mockImplementation(async () => new Response('{"userDeviceInfoId":"d9"}'));
  global.fetch = fetchMock;
});

test('a short link is asked for in the name of the given user', async () => {
  await generateDynamicContentFromApi('r1$v1', 'ravkoreels', 'UNGUESSABLE', true, 'u1', 'tok');
  expect(sent()).toMatchObject({
    url: `${apiEndpoints.getDynamicShortLinkUrl}?linkId=r1%24v1&linkType=ravkoreels&linkFormat=UNGUESSABLE&isDeepLinkRequired=true&userId=u1&api-version=3.0`,
    headers: { Authorization: 'Bearer tok' },
  });
});

test('the alert of an opened push is deleted without a token', async () => {
  await deleteNotificationFromAlertsApi('n1');
  expect(sent()).toEqual({
    url: `${apiEndpoints.deleteRavkoPranelPostAlertUrl}?notificationId=n1&api-version=2.0`,
    method: 'DELETE',
    headers: { apiKey: deployment.liveApiKey, 'Content-Type': 'application/json' },
    body: undefined,
  });
});

const registerPhone = () =>
  registerDeviceInfoApi(
    null,
    'dev',
    false,
    'andr',
    33,
    'Brand',
    'Model',
    '100',
    '8.0.14',
    true,
    '10.0.0.1',
    'Carrier',
    'wifi',
    0,
    '02:00',
  );

test('a phone is registered before sign-in, and the services learn its id', async () => {
  recorder.clear();
  await registerPhone();
  expect(sent().body).toEqual({
    userId: null,
    deviceId: 'dev',
    signedIn: false,
    androidId: 'andr',
    sdkVersion: '33',
    deviceName: 'Brand',
    deviceModal: 'Model',
    versionCode: '100',
    appVersion: '8.0.14',
    locationEnabled: true,
    ipAddress: '10.0.0.1',
    networkCarrier: 'Carrier',
    networkType: 'wifi',
    signalStrength: '',
    macAddress: '02:00',
    guestUserId: '',
    createdSessionId: '',
    updatedSessionId: '',
    source: 'APP',
    additionalInfo: {},
  });
  expect(recorder.calls().map(({ args }) => args)).toEqual([
    ['userDeviceInfoId', 'd9'],
    [{ USER_DEVICE_INFO_ID: 'd9' }],
  ]);
});

test('the network record carries the launch it belongs to', async () => {
  await storage.setJson(LAUNCH_RECORD_KEY, { appOpenSource: 'direct', sessionId: 's1' });
  const location = { type: 'Point' as const, coordinates: [0, 0] as [number, number] };
  await registerNetworkInfoApi('dev', 'u1', '', false, '', null, true, 'wifi', 80, null, location);
  expect(sent().body).toMatchObject({
    sessionId: 's1',
    signalStrength: '80',
    signalFrequency: '',
    location,
  });
});

test('a failed call tells its own text', async () => {
  fetchMock.mockResolvedValueOnce(new Response('{}', { status: 500 }));
  await expect(registerPhone()).rejects.toThrow(appStrings.errorfailedtoregisterdeviceinfo);
});
