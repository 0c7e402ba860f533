/*
 * Sends events through the real analytics code and looks at what arrives at its two ends: the
 * recorder that stands behind the platform services, and a mocked fetch that takes the request to
 * the activity service. Each test begins with an empty recorder, no stored user, a route named
 * Home and a launch record with session s1. The expected values follow from that start unless a
 * test changes it. Calls that the code doesn't wait for need settle before they are checked.
 */
import { deployment } from '@/core/config/deployment';
import { navigationRef } from '@/core/navigation';
import { LAUNCH_RECORD_KEY, removeTokenRecord, writeTokenRecord } from '@/core/session';
import { moengage } from '@/platform/moengage';
import { recorder } from '@/platform/recorder';
import { storage } from '@/platform/storage';

import {
  logAddToCartEventIntoGA4,
  logBeginCheckoutEventIntoGA4,
  logEventsIntoExternalSource,
  logProductViewedEventIntoGA4,
  logPurchaseEventIntoGA4,
} from './index';

const fetchMock = jest.fn();
/**
 * A timer of 0 fires after the promise callbacks already waiting, which gives calls that nobody
 * awaits the time to finish.
 */
const settle = () => new Promise((done) => setTimeout(done, 0));
/**
 * Reads the values of the first call only, as the second argument after the event name. It is
 * undefined when the service got nothing.
 */
const sentTo = (service: 'firebase' | 'moengage' | 'netcore' | 'appCenter' | 'uxcam') =>
  recorder.calls(service)[0]?.args[1] as Record<string, unknown> | undefined;
/**
 * Reads the first request only, so a test that uses it should log a single event.
 */
const activity = () => JSON.parse(fetchMock.mock.calls[0][1].body);

beforeEach(async () => {
  recorder.clear();
  // Builds a new response for each request, because a body can be read only once.
  fetchMock.mockReset().mockImplementation(async () => new Response('{}'));
  global.fetch = fetchMock;
  navigationRef.current = {
    getCurrentRoute: () => ({ name: 'Home' }),
  } as unknown as typeof navigationRef.current;
  await removeTokenRecord();
  await storage.setJson(LAUNCH_RECORD_KEY, { appOpenSource: 'direct', sessionId: 's1' });
});

test.each([
  ['mobile_app_crash_restart', ['firebase', 'moengage', 'netcore', 'appCenter', 'uxcam']],
  ['screen_navigation', ['moengage', 'netcore', 'appCenter']],
  ['home_drawer', ['firebase', 'moengage', 'appCenter']],
  ['in_no_table', ['firebase', 'moengage', 'appCenter', 'uxcam']],
])('%s goes to %s and to the service', async (name, services) => {
  // No user is passed, so the event looks for one in the stored session, which the setup has
  // emptied.
  await logEventsIntoExternalSource(name, null, 'c', 'click');
  // The comparison covers the order of the calls too. The last row shows the defaults: a name in
  // no table goes to Firebase and UXCam but not to Netcore, because the first two tables exclude
  // and Netcore's admits.
  expect(recorder.calls().map(({ service }) => service)).toEqual(services);
  expect(activity().eventName).toBe(name);
});

test('each service gets the values in its own form, the later layers winning', async () => {
  const auth = {
    userId: 'u1',
    selectedLanguage: 'te',
    detailedLocationData: { county: 'Mandal', postcode: 500001 },
  };
  // The values of sessionId and userId must lose to the event's own, and the others each try one
  // form: a joined text, a list and a null.
  const extra = { ids: 'a::-b::-', sessionId: 'mine', userId: 'other', list: [1, 2], none: null };
  await logEventsIntoExternalSource('refer_friend', 0, 'name', 'share', auth, extra);

  const base = {
    contextId: '',
    contextName: 'name',
    eventAction: 'share',
    userId: 'u1',
    userLanguage: 'te',
    screenName: 'Home',
    createdOn: expect.stringMatching(/^\d{1,2} \w{3} \d{4} \d\d:\d\d [AP]M$/),
    appOpenSource: 'direct',
    sessionId: 's1',
  };
  // In the text form the list [1, 2] becomes '1,2', the null is dropped and the joined text stays
  // whole.
  const texts = { ...base, ids: 'a::-b::-', list: '1,2' };
  expect(sentTo('firebase')).toEqual({ ...base, ids: 'a::-b::-', list: [1, 2], none: null });
  // The mark at the end of 'a::-b::-' yields a third, empty piece. Only texts are split; the list
  // and the null pass unchanged.
  expect(sentTo('moengage')).toEqual({ ...base, ids: ['a', 'b', ''], list: [1, 2], none: null });
  expect(sentTo('netcore')).toEqual(sentTo('moengage'));
  expect(sentTo('appCenter')).toEqual(texts);
  expect(sentTo('uxcam')).toEqual(texts);
  // The id 0 reaches the service as a number, while the attributes carry an empty contextId. The
  // county fills the third tag, the postcode becomes a text, and unknown parts of the place keep
  // their empty positions.
  expect(activity()).toEqual({
    source: 'APP',
    userId: 'u1',
    path: 'share',
    context: 'Home',
    eventName: 'refer_friend',
    verb: 'share',
    target: {
      objectType: 'name',
      targetId: 0,
      tags: ['te', '', 'Mandal', '', '', '', '', '500001', '8.0.14'],
    },
    sessionId: 's1',
    additionalEventAttributes: texts,
  });
});

test('a route change reaches Netcore without the parameters of the route', async () => {
  // The last argument stands for the route's parameters. Netcore gets only the event's own
  // attributes for this name, and MoEngage gets both.
  await logEventsIntoExternalSource('screen_navigation', null, 'x', 'A/B', null, { post: 'p1' });
  expect(sentTo('moengage')).toHaveProperty('post');
  expect(sentTo('netcore')).not.toHaveProperty('post');
});

test('the sign-out event still names the user whose session is being removed', async () => {
  await writeTokenRecord({
    accessToken: 't',
    userId: 'u2',
    expiryDate: '',
    hideCropDoctorSliderFlag: false,
    languageCode: 'hi',
  });
  // Not awaited on purpose: the call runs up to its first await and so begins reading the session
  // before the next line begins to remove it.
  const logged = logEventsIntoExternalSource('mobile_app_signout', null, 'signout', 'signout');
  void removeTokenRecord();
  await logged;
  expect(sentTo('moengage')).toMatchObject({ userId: 'u2', userLanguage: 'hi' });
});

test('without user and launch record the service gets empty values', async () => {
  await storage.removeItem(LAUNCH_RECORD_KEY);
  await logEventsIntoExternalSource('x', null, 'y', 'click');
  // The missing user is null for the service and an empty text for Firebase, whose values are
  // built separately.
  expect(activity()).toMatchObject({ userId: null, sessionId: '', target: { targetId: null } });
  expect(sentTo('firebase')).toMatchObject({ userId: '' });
});

test('a service that throws ends the event and is reported', async () => {
  // MoEngage comes after Firebase and before App Center, so a throw here must keep the event from
  // App Center. It throws once and works again in later tests.
  jest.spyOn(moengage, 'trackEvent').mockImplementationOnce(() => {
    throw new Error('broken kit');
  });
  await logEventsIntoExternalSource('x', null, 'y', 'click');
  await settle();
  expect(recorder.calls('appCenter', 'trackEvent')).toEqual([]);
  const [report] = recorder.calls('crashlytics', 'recordError');
  // The report names the event as well as the function, which tells failures of different events
  // apart.
  expect(report?.args[0]).toContain('logEventsIntoExternalSource - x');
});

test('a secret goes to nobody, wherever it stands', async () => {
  const secret = deployment.liveApiKey;
  // The secret stands inside a longer text, in a list and two records deep, so hiding has to
  // search within texts and go down through lists and records.
  await logEventsIntoExternalSource('x', null, `a${secret}`, 'click', null, {
    list: [secret],
    record: { deep: { link: secret } },
  });
  await settle();
  // Searches everything as one text, with the calls to all recorded services and the request body,
  // where the name is also sent as objectType.
  expect(JSON.stringify([recorder.calls(), activity()])).not.toContain(secret);
});

test('the shop events carry Firebase items', async () => {
  // The name of 120 characters must come out with 98. The value of the event stays 250, the price
  // of one, although the quantity is 3.
  const product = { productId: 7, productName: 'n'.repeat(120), productPrice: 250, quantity: 3 };
  const line = { productName: 'Seeds', vendorName: 'V', title: '1 kg', price: 99, cartQty: 2 };
  const item = {
    item_id: '7',
    item_name: 'n'.repeat(98),
    item_category: '',
    item_brand: '',
    item_variant: '',
    price: 250,
  };
  // A cart line has names of its own: the vendor becomes the brand and the title becomes the
  // variant. The missing product id turns into an empty text.
  const lineItem = {
    item_id: '',
    item_name: 'Seeds',
    item_category: '',
    item_brand: 'V',
    item_variant: '1 kg',
    price: 99,
    quantity: 2,
  };
  // A view counts one item whatever the product's quantity says, while adding to the cart sends
  // the 3.
  logProductViewedEventIntoGA4(product);
  logAddToCartEventIntoGA4(product);
  // Totals are passed on as the caller gives them: 198 is 2 times 99, but the 268 of the purchase
  // is not worked out from the lines.
  logBeginCheckoutEventIntoGA4([line], 198, 'TEN');
  logPurchaseEventIntoGA4([line], '#1001', 268);
  // The four functions return nothing that could be awaited.
  await settle();
  expect(recorder.calls('firebase').map(({ call, args }) => [call, args[0]])).toEqual([
    ['logViewItem', { currency: 'INR', value: 250, items: [{ ...item, quantity: 1 }] }],
    ['logAddToCart', { currency: 'INR', value: 250, items: [{ ...item, quantity: 3 }] }],
    ['logBeginCheckout', { currency: 'INR', value: 198, coupon: 'TEN', items: [lineItem] }],
    [
      'logPurchase',
      {
        currency: 'INR',
        transaction_id: '#1001',
        value: 268,
        coupon: '',
        tax: 0,
        shipping: 0,
        items: [lineItem],
      },
    ],
  ]);
});
