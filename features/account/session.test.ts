/*
 * Checks the account's actions from end to end against a real store and the real storage module,
 * with only `fetch` replaced. Each test sets the service's replies by path, dispatches actions and
 * then looks at the state, at the storage or at the requests that were recorded. Many of them are
 * about timing: replies are held back and released in a chosen order, to show that an older answer
 * doesn't undo a newer change. The set-up before each test signs out and empties the storage,
 * since both outlive a single store.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';

import { appApi } from '@/core/api';
import { deployment } from '@/core/config/deployment';
import { wasWithdrawn } from '@/core/requests';
import { readTokenRecord } from '@/core/session';
import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { communityReducer } from '@/features/forum';
import { storage } from '@/platform/storage';

import {
  authenticate,
  authReducer,
  authSaving,
  fetchFellowFarmersApi,
  fetchFollowingUserApi,
  getShopifyAccessToken,
  logout,
  selectDataAfterSignInApi,
  sendOtpApi,
  updateFilteredDataToStore,
  updateUserDataToStoreApi,
  updateUserFollowApi,
  updateUserLanguageApi,
  updateUserLocationApi,
  verifyOtpApi,
  writeDefaultFilterRecord,
} from '.';
import { readFilterRecord } from './filterRecord';
import { initialState } from './initialState';
import { saveCropChoice, saveCropProfile } from './saveCrops';
import { saveProfile } from './saveProfile';
import type { AuthState } from './types';

/**
 * Without a status the reply counts as a 200.
 */
type Reply = { status?: number; body: unknown };

/** Answers by the end of the path; what a test doesn't care about gets an empty record. */
function serve(replies: Record<string, Reply | (() => Promise<Reply>)>) {
  // The returned list keeps growing as requests come in, so a test can hold on to it and read it
  // after its actions.
  const calls: { path: string; query: URLSearchParams; body: Record<string, unknown> }[] = [];
  globalThis.fetch = jest.fn(async (address: string, init: RequestInit) => {
    const { pathname, searchParams: query } = new URL(address);
    const path = pathname.split('/').pop()!;
    // Recorded before the reply is awaited, so a request can be seen while its answer is still
    // held back.
    calls.push({ path, query, body: init.body ? JSON.parse(init.body as string) : {} });
    const reply = replies[path] ?? { body: {} };
    // A function is called anew for each request, which lets a test answer the first one
    // differently from the next or hold each on its own.
    const { status = 200, body } = typeof reply === 'function' ? await reply() : reply;
    return { ok: status < 300, status, json: async () => body };
  }) as unknown as typeof fetch;
  return calls;
}

/**
 * Builds the account state from the initial one plus what a test gives. Its reducer is wrapped for
 * saving as `authSaving` says, but nothing is written until a test starts a persistor.
 */
function createStore(auth: Partial<AuthState> = {}) {
  const store = configureStore({
    reducer: combineReducers({
      auth: persistReducer({ ...authSaving, storage, timeout: 0 }, authReducer),
      community: communityReducer,
      [appApi.reducerPath]: appApi.reducer,
    }),
    preloadedState: { auth: { ...initialState, ...auth } } as never,
    // The actions of redux-persist carry functions, which the check for serializable values would
    // report.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  const access = {
    getState: store.getState as unknown as () => RootState,
    dispatch: store.dispatch as AppDispatch,
  };
  // Code that reaches the store outside a dispatch gets the one registered last, so a test should
  // create its store before it starts any action.
  setStoreAccess(access);
  return { ...access, store };
}

const session = {
  userId: 'u2',
  accessToken: 'secret-token',
  tokenExpiryDays: 30,
  firstName: 'Sita',
};
/** A crop that was taken out of the catalogue leaves a gap. */
const userRecord = { userCropsLookup: [null, { id: 'cotton' }] };

// The service is replaced before the sign-out, so that no request of it lands in the replies or
// records of the preceding test.
beforeEach(async () => {
  await storage.removeMany(await storage.getAllKeys());
  serve({});
  await createStore().dispatch(logout());
});

// Each row holds a name, the reply and the text that the farmer gets to see. A refusal can come
// with status 200, so the error code in the body has to count as well. The service's own words are
// shown in the first two rows, but "SqlException" gives way to the app's text.
test.each<[string, Reply, string]>([
  [
    'a wrong code',
    { status: 400, body: { ErrorCode: 'INVALID_OTP', Error: 'Sorry, OTP verification failed' } },
    'Sorry, OTP verification failed',
  ],
  [
    'too many tries',
    { body: { ErrorCode: 'EXCEEDED_LIMIT', ExceptionMessage: 'Exceeded 5 attempts' } },
    'Exceeded 5 attempts',
  ],
  [
    'a refusal in words that are not for farmers',
    { body: { ErrorCode: 'INVALID_OTP', Error: 'SqlException' } },
    appStrings.errorverifyotp,
  ],
  ['a reply without a token', { body: { userId: 'u2' } }, appStrings.errorverifyotp],
  ['a broken service', { status: 500, body: session }, appStrings.errorverifyotp],
])('%s signs nobody in', async (_name, reply, text) => {
  const { dispatch, getState } = createStore();
  // Stored beforehand to show that a failed sign-in doesn't use up the referral.
  await storage.setJson('referredDetails', { referredUserId: 'friend' });
  serve({ 'verify-otp': reply });

  await expect(dispatch(verifyOtpApi('9876543210', '1234', ''))).rejects.toThrow(text);

  expect(getState().auth.accessToken).toBeNull();
  expect(await readTokenRecord()).toBeNull();
  expect(await storage.getJson('referredDetails')).toEqual({ referredUserId: 'friend' });
});

// The token record is written in two steps: first the token, then the language and the mark that
// the data was selected.
test('a sign-in is complete for the next start only after the data selection', async () => {
  const { dispatch, getState } = createStore();
  serve({ 'verify-otp': { body: session }, 'get-user-by-Id': { body: userRecord } });

  await dispatch(verifyOtpApi('9876543210', '1234', ''));
  const record = await readTokenRecord();
  expect(record).toMatchObject({ userId: 'u2', accessToken: 'secret-token' });
  expect(record).not.toHaveProperty('languageCode');
  // The session lasts 30 days, and 29.9 are asked for. The difference of 0.1 day, or 2.4 hours,
  // absorbs the time between writing the record and this line.
  expect(Date.parse(record!.expiryDate) - Date.now()).toBeGreaterThan(29.9 * 86_400_000);

  await dispatch(selectDataAfterSignInApi(true, 'te'));
  expect(await readTokenRecord()).toMatchObject({ languageCode: 'te', isUserDataSelected: true });
  // The null in the served crop list is gone, and the remaining crop has been given an empty name.
  expect(getState().auth).toMatchObject({
    isUserDataSelected: true,
    selectedCrops: [{ id: 'cotton', cropName: '' }],
  });
});

test('a known farmer keeps her crops when the OTP cannot be sent again', async () => {
  const { dispatch, getState } = createStore();
  serve({ 'send-otp': { body: { isUserExists: true, name: 'Sita' } } });
  await dispatch(sendOtpApi('9876543210', 'hash'));
  // Replaces the first reply, so the second request for the same number is refused.
  serve({ 'send-otp': { status: 429, body: { ErrorCode: 'EXCEEDED_LIMIT' } } });
  await expect(dispatch(sendOtpApi('9876543210', 'hash'))).rejects.toThrow(appStrings.errorsendotp);
  // What the first answer said about the farmer must outlive the failure, since it decides later
  // whether an empty crop list is saved over hers.
  expect(getState().auth.isUserExists).toBe(true);
});

test('a new farmer gets in when her saved crops are not repeated in the reply', async () => {
  const { dispatch, getState } = createStore();
  // The reply has no crop list and no coordinates, and neither gap may stop the sign-in.
  serve({ 'update-user-crops': { body: { id: 'u2', location: { coordinates: null } } } });
  await dispatch(selectDataAfterSignInApi(false, 'te'));
  expect(getState().auth).toMatchObject({ isUserDataSelected: true, selectedCrops: [] });
});

// Only an explicit false saves the empty list. When it isn't known whether the farmer exists,
// nothing is written, as that could wipe the crops of one who does.
test.each([
  [false, true],
  [true, false],
  [undefined, false],
])('known: %s, so the empty crop list is saved: %s', async (isUserExists, saves) => {
  const { dispatch } = createStore();
  const calls = serve({
    'update-user-crops': { body: userRecord },
    'get-user-by-Id': { body: userRecord },
  });
  await dispatch(selectDataAfterSignInApi(isUserExists, 'te'));
  expect(calls.some(({ path }) => path === 'update-user-crops')).toBe(saves);
});

test('another farmer who signs in after an expired session finds nothing of the last one', async () => {
  // The state still holds the last farmer's data because her session ended without a sign-out.
  const { dispatch, getState } = createStore({
    userId: 'u1',
    pinCode: '500001',
    followersUserData: [{ id: 'friend' }],
    selectedLanguage: 'te',
  });
  serve({ 'verify-otp': { body: session } });
  await dispatch(verifyOtpApi('9876543210', '1234', ''));
  // The personal fields are back at their initial values, while the language, which was chosen
  // before signing in, is kept.
  expect(getState().auth).toMatchObject({
    userId: 'u2',
    pinCode: null,
    followersUserData: [],
    selectedLanguage: 'te',
  });
});

test('signing out leaves nothing, not even through a reply that comes late', async () => {
  const { dispatch, getState } = createStore();
  await writeDefaultFilterRecord();
  await dispatch(authenticate('u1', 'secret-token', true, 86_400_000, false, 'te'));
  // A placeholder until the request is made; the promise below then puts its own resolver here.
  let answer: (reply: Reply) => void = () => undefined;
  serve({ 'get-user-by-Id': () => new Promise((resolve) => (answer = resolve)) });
  const refresh = dispatch(updateUserDataToStoreApi('te'));

  await dispatch(logout());
  // Released only after the sign-out has finished, so this reply belongs to a farmer who is gone.
  // The refresh has to reject, and `wasWithdrawn` has to recognise that rejection as no real
  // failure.
  answer({ body: { ...userRecord, firstName: 'Lakshmi' } });

  // Nor is a failure told to whoever signs in next.
  await expect(refresh.catch(wasWithdrawn)).resolves.toBe(true);
  expect(getState().auth).toMatchObject(initialState);
  expect(await readTokenRecord()).toBeNull();
  expect(await storage.getItem('ravkoPranelFilterData')).toBeNull();
});

test('what is saved while the record is being read is not undone by the older reply', async () => {
  const { dispatch, getState } = createStore({ userId: 'u1', userFirstname: 'Lakshmi' });
  const changed = { body: { ...userRecord, firstName: 'Sita' } };
  // Undefined until the first read has been asked for. That read hangs on the resolver, while any
  // later one gets the changed record at once.
  let answer: ((reply: Reply) => void) | undefined;
  serve({
    'get-user-by-Id': async () =>
      answer ? changed : new Promise<Reply>((resolve) => (answer = resolve)),
    'update-user-profile': changed,
  });
  // Started but not awaited, so the save on the next line overtakes it.
  const refresh = dispatch(updateUserDataToStoreApi('en'));
  await dispatch(saveProfile({ firstName: 'Sita' }));
  // The old name arrives last and would win if replies were simply stored as they come. The test
  // leaves open whether the read is repeated or its reply dropped.
  answer!({ body: { ...userRecord, firstName: 'Lakshmi' } });
  await refresh;
  expect(getState().auth.userFirstname).toBe('Sita');
});

test('of two saves the later one keeps what the first has changed', async () => {
  const { dispatch, getState } = createStore({ userId: 'u1', userFirstname: 'Lakshmi' });
  const answers: (() => void)[] = [];
  // The answers repeat nothing of what was saved.
  const calls = serve({
    'update-user-profile': () =>
      new Promise((resolve) => answers.push(() => resolve({ body: { id: 'u1' } }))),
  });
  // Both saves are started at once, without waiting for the first.
  const saves = [{ firstName: 'Sita' }, { description: 'Grows okra' }].map((change) =>
    dispatch(saveProfile(change)),
  );
  for (const save of saves) {
    // Gives the pending save a turn to send its request, so that there is an answer to release.
    // Just one may be waiting at a time: if both requests were out, `pop` would answer the second
    // and the first would hang.
    await new Promise((done) => setTimeout(done, 0));
    answers.pop()!();
    await save;
  }
  const { body } = calls.filter(({ path }) => path === 'update-user-profile')[1]!;
  // The second request carries the first one's name too, although its own change was only the
  // description.
  expect(body).toMatchObject({ firstName: 'Sita', description: 'Grows okra' });
  expect(getState().auth).toMatchObject({ userFirstname: 'Sita', userDescription: 'Grows okra' });
});

test('the service hears of her language again until it has confirmed it, and only then', async () => {
  const { dispatch } = createStore({ userId: 'u1' });
  const readRecord = async () => {
    const calls = serve({ 'get-user-by-Id': { body: userRecord } });
    await dispatch(updateUserDataToStoreApi('te'));
    // The language may be sent after the read itself has finished, so its request is given one
    // more turn before the calls are looked at.
    await new Promise((done) => setTimeout(done, 0));
    return calls.flatMap(({ path, body }) => (path === 'update-user-language' ? body.text : []));
  };
  // The farmer's choice fails at the service, so it remains unconfirmed.
  serve({ 'update-user-language': { status: 500, body: {} } });
  await expect(dispatch(updateUserLanguageApi('te'))).rejects.toThrow();
  // The first read sends the language again and gets the default reply with status 200, which
  // confirms it. That is why the second read sends none.
  expect(await readRecord()).toEqual(['te']);
  expect(await readRecord()).toEqual([]);

  // The service may have taken the other language, which she doesn't read.
  serve({ 'update-user-profile': { status: 504, body: {} } });
  await expect(dispatch(saveProfile({ language: 'hi' }))).rejects.toThrow();
  expect(await readRecord()).toEqual(['te']);
});

/** Answers that come when the test says so, each with what the service knew when it was asked. */
function holdAnswers() {
  // In the order in which the requests arrived: the first entry answers the oldest one.
  const answers: ((body: unknown) => Promise<void>)[] = [];
  const reply = () =>
    new Promise<Reply>((resolve) =>
      answers.push(async (body) => {
        resolve({ body });
        // Waits a turn after answering, so that the code under test has acted on the reply before
        // the next one is released.
        await new Promise((done) => setTimeout(done, 0));
      }),
    );
  return { answers, reply };
}

test('a crop added while the details of another one are on their way takes nothing back', async () => {
  const cotton = { id: 'cotton', sowingDate: null };
  const { dispatch, getState } = createStore({ userId: 'u1', selectedCrops: [cotton] });
  const { answers, reply } = holdAnswers();
  // The follow request has no entry here and is answered at once, while the two crop requests are
  // held.
  const calls = serve({ 'update-crop-profile': reply, 'update-user-crops': reply });
  const told = { sowingDate: '2026-06-20', farmArea: 2, farmAreaType: 'acre', npk: [5, 0, 2] };
  const saves = [
    dispatch(saveCropProfile('cotton', told)),
    dispatch(saveCropChoice([cotton], [cotton, { id: 'okra' }], false)),
    dispatch(updateUserFollowApi('sita', true)),
  ];
  await new Promise((done) => setTimeout(done, 0));
  await answers[0]!({});
  // This reply still says that she follows nobody, although the follow has been made in the
  // meantime.
  await answers[1]!({ id: 'u1', followingUsers: [] });
  await Promise.all(saves);

  const { body } = calls.find(({ path }) => path === 'update-user-crops')!;
  // The choice was made from a cotton without a sowing date, yet the request has to carry the
  // details that were just told.
  expect(body.crops).toEqual([{ ...cotton, ...told }, { id: 'okra' }]);
  expect(getState().auth.selectedCrops).toMatchObject([told, { id: 'okra' }]);
  expect(getState().auth.following).toEqual(['sita']);
});

test('a crop that she takes out and adds again has no sowing date any more', async () => {
  const sown = { id: 'cotton', sowingDate: '2026-06-20' };
  const { dispatch } = createStore({ userId: 'u1', selectedCrops: [sown, { id: 'okra' }] });
  const calls = serve({});
  // Cotton comes back as a bare entry, as if picked from the catalogue, so its old date may not be
  // filled in from the saved list.
  const chosen = [{ id: 'okra' }, { id: 'cotton' }];
  await dispatch(saveCropChoice([sown, { id: 'okra' }], chosen, false));
  expect(calls[0]!.body.crops).toEqual(chosen);
});

test('a suggested farmer who is followed stays so, whatever older lists say', async () => {
  const [sita, ravi] = [{ id: 'sita' }, { id: 'ravi' }];
  const { dispatch, getState } = createStore({ userId: 'u1', fellowFarmersData: [sita, ravi] });
  const { answers, reply } = holdAnswers();
  serve({ 'get-following-users': reply, 'get-fellow-users': reply });
  // Both lists are requested before the follow, so their answers are older than it.
  const reads = [dispatch(fetchFollowingUserApi()), dispatch(fetchFellowFarmersApi())];
  await dispatch(updateUserFollowApi('sita', true));
  await answers[0]!([]);
  await answers[1]!([sita, ravi]);
  await Promise.all(reads);
  const { followingUserData, fellowFarmersData } = getState().auth;
  // The empty list can't remove the new follow, and the old suggestions can't bring the followed
  // farmer back among them.
  expect([followingUserData, fellowFarmersData]).toEqual([[sita], [ravi]]);
});

test('a position far from any place is saved all the same', async () => {
  const { dispatch, getState } = createStore({ userId: 'u1' });
  serve({ 'update-user-location': { body: null } });
  await dispatch(updateUserLocationApi(17.8, 79.8));
  // Stored in the reverse order of the arguments, and kept although the service's reply is null.
  expect(getState().auth.locData.coordinates).toEqual([79.8, 17.8]);
});

test('a filter counts as applied only when the feed was loaded with it', async () => {
  const { dispatch, getState } = createStore();
  const apply = (crop = 'cotton') =>
    dispatch(updateFilteredDataToStore([], [crop], false, false, 'popular', []));
  // Gives the stored record its default content, so that the check after the failed load has
  // something to compare with.
  await writeDefaultFilterRecord();

  serve({ 'get-posts': { status: 500, body: { message: 'broken' } } });
  // The action reports the failure by its result and doesn't reject; both the state and the stored
  // record keep the earlier filter.
  expect(await apply()).toBe(false);
  expect(getState().auth.filterData.filteredCropZud).toEqual([]);
  expect(await readFilterRecord()).toMatchObject({ cropZudFilter: [] });

  serve({ 'get-posts': { body: [{ id: 'p1' }] } });
  expect(await apply()).toBe(true);
  expect(getState().auth.filterData).toMatchObject({
    filteredCropZud: ['cotton'],
    mostViewedPosts: true,
  });

  const answers: ((reply: Reply) => void)[] = [];
  serve({ 'get-posts': () => new Promise((resolve) => answers.push(resolve)) });
  const both = [apply('maize'), apply('rice')];
  await new Promise((done) => setTimeout(done, 0));
  // Answered in reverse, so the older choice gets its reply last. The later one still has to stand
  // in both the state and the record.
  answers[1]!({ body: [] });
  answers[0]!({ body: [] });
  await Promise.all(both);
  expect(getState().auth.filterData.filteredCropZud).toEqual(['rice']);
  expect(await readFilterRecord()).toMatchObject({ cropZudFilter: ['rice'] });
});

/**
 * Worked out when the tests are loaded: 3,600,000 milliseconds ahead, which leaves the token valid
 * for the whole run.
 */
const inAnHour = new Date(Date.now() + 3_600_000).toISOString();

// The last column lists the numbers that the service is asked for, and an empty list means no
// request. "+919876543210" and "9876543210" have to lead to the same query.
test.each<[string, Partial<AuthState>, string[]]>([
  ['none held', { mobileNumber: '+919876543210', userFirstname: 'Sita' }, ['9876543210']],
  ['a number without prefix', { mobileNumber: '9876543210' }, ['9876543210']],
  [
    'an outdated one held',
    { mobileNumber: '9876543210', shopifyAccessToken: { expiresAt: '2020-01-01T00:00:00Z' } },
    ['9876543210'],
  ],
  [
    'a valid one held',
    { mobileNumber: '9876543210', shopifyAccessToken: { expiresAt: inAnHour } },
    [],
  ],
  ['nobody to ask for', {}, []],
])('the store token is asked for only when it is needed: %s', async (_name, auth, numbers) => {
  const { dispatch, getState } = createStore(auth);
  const customerAccessToken = { accessToken: 'store-token', expiresAt: inAnHour };
  const calls = serve({
    'get-customer-token': { body: { customerAccessTokenCreate: { customerAccessToken } } },
  });
  await dispatch(getShopifyAccessToken());
  // Covers each recorded call, so a second or an unrelated request would fail the test as well.
  expect(calls.map(({ query }) => query.get('mobileNumber'))).toEqual(numbers);
  if (numbers.length) expect(getState().auth.shopifyAccessToken).toEqual(customerAccessToken);
});

test('neither tokens nor the access query of the media store are saved with the state', async () => {
  const { store, dispatch } = createStore();
  const persistor = persistStore(store);
  serve({ 'verify-otp': { body: session } });
  await dispatch(verifyOtpApi('9876543210', '1234', ''));
  // Writes out what is still pending; without it the storage could be read before the state has
  // been saved.
  await persistor.flush();

  const saved = await storage.getItem('persist:auth');
  // Proves that the state was saved at all, since the two checks below would also hold for a
  // record without content.
  expect(saved).toContain('Sita');
  expect(saved).not.toContain('secret-token');
  // Compared without its first character, so a copy saved without that character is found as well.
  expect(saved).not.toContain(deployment.sasToken.slice(1));
  // Stops this persistor from writing into the storage of later tests.
  persistor.pause();
});
