import type { RootState } from '@/core/state';
import { USER_DATA_CLEARED } from '@/core/state/userData';
import { addTotalAmount } from '@/features/shop';
import { storage } from '@/platform/storage';

/** The records as an earlier run of the app has left them. */
const save = (key: string, slice: object) =>
  storage.setJson(
    `persist:${key}`,
    Object.fromEntries(Object.entries(slice).map(([name, value]) => [name, JSON.stringify(value)])),
  );

const savedFields = async (key: string) =>
  Object.keys((await storage.getJson<object>(`persist:${key}`)) ?? {})
    .filter((name) => name !== '_persist')
    .sort();

async function startApp() {
  // Building the store begins to read, so it is loaded only now.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { persistor, rootStore } = require('./store') as typeof import('./store');
  await new Promise<void>((done) => {
    const look = () => persistor.getState().bootstrapped && done();
    persistor.subscribe(look);
    look();
  });
  return { persistor, dispatch: rootStore.dispatch, state: rootStore.getState() as RootState };
}

test('a start takes up the saved state, keeps new fields and saves no secret', async () => {
  await save('root', {
    alerts: { myAlertsByPage: [{ id: 'a' }] },
    community: { posts: [{ id: 'p' }] },
    // It has a record of its own since.
    orderTracking: { unsureGoods: ['urea'] },
  });
  await save('auth', { userFirstname: 'Lakshmi', appSettings: { underMaintanance: true } });
  await save('newVivuDaved', { total: 40 });

  const { persistor, state } = await startApp();

  // Field by field within each slice of the common record.
  expect(state.alerts).toEqual({
    alertsCount: {},
    myAlertsByPage: [{ id: 'a' }],
    inAppNotification: {},
  });
  // Field by field, each of them whole, in the records of their own.
  expect(state.auth).toMatchObject({ userFirstname: 'Lakshmi', selectedLanguage: 'en' });
  expect(Object.keys(state.auth.appSettings).sort()).toEqual(['sasToken', 'underMaintanance']);
  expect(state.newVivuDaved).toMatchObject({ total: 40, discount: 0 });

  expect(state.orderTracking).toMatchObject({ unsureGoods: ['urea'], listOfOrders: [] });

  await persistor.flush();
  expect(await savedFields('orderTracking')).toContain('unsureGoods');
  expect(await savedFields('root')).toEqual([
    'addressInfo',
    'alerts',
    'comments',
    'community',
    'cropAdvisory',
    'cropDoctor',
    'products',
    'ravkoOmbrel',
    'weather',
  ]);
  const auth = await savedFields('auth');
  expect(auth).toContain('appSettings');
  for (const field of [
    'accessToken',
    'shopifyAccessToken',
    'didTryAutoLogin',
    'isUserDataSelected',
    'isFilterApplied',
    'userOnboarded',
    'homeScreenInitialScrollFlag',
  ]) {
    expect(auth).not.toContain(field);
  }
  expect(await storage.getItem('persist:auth')).not.toContain('sig=');
  expect(await savedFields('mandi')).not.toContain('refreshMandis');
  expect(await savedFields('ravkoBazaar')).not.toContain('isFilterApplied');
  expect(await savedFields('newVivuDaved')).toHaveLength(16);
});

test('a phone without room for the emptied state keeps none of the farmer who has left', async () => {
  const { persistor, dispatch } = await startApp();
  dispatch(addTotalAmount(40));
  await persistor.flush();
  expect(await savedFields('newVivuDaved')).toContain('total');
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('No room'));
  jest.spyOn(console, 'error').mockReturnValue();
  dispatch(USER_DATA_CLEARED());
  await persistor.flush();
  expect(await savedFields('newVivuDaved')).toEqual([]);
});
