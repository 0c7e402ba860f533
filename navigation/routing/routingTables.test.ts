/*
 * Checks the routing tables for pushes, links and in-app messages against the routes that exist.
 * The first test runs every row on made-up input and compares the screen names with `routePaths`,
 * so a new row is covered without a case of its own. The others pin how link ids are split, how
 * store pages part from other pages, and that a script address opens nothing.
 */
import { deployment } from '@/core/config/deployment';

import { routePaths } from '../routes';
import { dynamicLinkTypes } from './dynamicLinkTypes';
import { netcoreInAppTypes, readInAppMessage } from './netcoreInAppTypes';
import type { Opening, RoutingTable } from './opening';
import { pushNotificationTypes, readPush, type PushMessage } from './pushNotificationTypes';

/**
 * Lies outside the store, while `storePage` is built on the store's own base; together they reach
 * both branches of the rows that ask whose page it is.
 */
const webAddress = 'https://news.example/page';
const storePage = `${deployment.storeBaseUrl}products/urea`;

/** What every row of a table opens for one message. */
const openAll = <Message>(table: RoutingTable<Message>, message: Message) =>
  Object.fromEntries(Object.entries(table).map(([type, row]) => [type, row(message)]));

/**
 * Leaves out rows that opened nothing and openings without a `screen`, which have no route name to
 * check.
 */
const namesOf = (openings: Record<string, Opening | undefined>) =>
  Object.values(openings).flatMap((opening) =>
    opening && 'screen' in opening ? [opening.screen] : [],
  );

/**
 * The text is an address because the `url` row of the pushes opens the text itself.
 */
const message: PushMessage = { title: 'Rain', text: webAddress, image: '' };
/**
 * Answers any field with a valid address, so a row that reads a new field needs no change here.
 */
const everyField = new Proxy({}, { get: () => webAddress });

test('every row opens a route of the signed-in app', () => {
  const pushes = openAll(pushNotificationTypes, readPush(everyField, message));
  const links = openAll(dynamicLinkTypes, webAddress);
  const inApp = openAll(netcoreInAppTypes, readInAppMessage(everyField));

  const opened = [pushes, links, inApp].flatMap(namesOf);
  expect(opened.filter((name) => !(name in routePaths))).toEqual([]);
  const openNothing = [pushes, links, inApp].flatMap((openings) =>
    Object.keys(openings).filter((type) => !openings[type]),
  );
  // One row in all three tables may open nothing. A second one fails here by name.
  expect(openNothing).toEqual(['referfriend']);
});

test.each([
  ['mandi', 'u1-Paddy-Basmati', 'CropMandis', { userId: 'u1', commodity: 'Paddy' }],
  ['ravkoreels', 'r1$v1', 'RavkoBytes', { rpVideoData: { id: 'r1', videoId: 'v1' } }],
  ['vivudavedtab', storePage, 'SingleStore', { redirectUrl: storePage }],
  ['vivudavedtab', webAddress, 'Browser', { webUrl: webAddress }],
  ['vivudavedcheckout', storePage, 'CheckoutWebview', { checkoutUrl: storePage }],
  ['vivudavedcheckout', webAddress, 'Browser', { webUrl: webAddress }],
])('a link "%s-%s" opens %s', (type, id, screen, params) => {
  // `toMatchObject` lets further parameters pass, such as `hasHeader`. In the first case
  // "u1-Paddy-Basmati" must split at the dashes into user "u1" and commodity "Paddy".
  expect(dynamicLinkTypes[type]!(id)).toMatchObject({ screen, params });
});

test('an address that is no web page opens nothing', () => {
  const script = 'javascript:alert(1)';
  // The script stands in the payload and in the text, since `url` reads the text and the other
  // push rows a payload field.
  const { url, inhouseurl, externalurl, ravkotivoranblogs, vivudavedcheckout } = openAll(
    pushNotificationTypes,
    readPush(new Proxy({}, { get: () => script }), { ...message, text: script }),
  );
  const { blogs, vivudavedtab } = openAll(dynamicLinkTypes, script);
  expect([
    url,
    inhouseurl,
    externalurl,
    ravkotivoranblogs,
    vivudavedcheckout,
    blogs,
    vivudavedtab,
  ]).toEqual(Array(7).fill(undefined));
});
