import { configureStore } from '@reduxjs/toolkit';

import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';
import { logout } from '@/features/account';

import { rootReducer } from './rootReducer';

const hers = 'Lakshmi';

/** Catalogue data, the same for every farmer: whole slices, or single fields of one. */
const staying = /^(products|ravkoOmbrel)\.|^cropAdvisory\.crops$/;

test('signing out empties every field of the store that is not catalogue data', async () => {
  globalThis.fetch = jest.fn(async () => new Response('{}'));
  const initial = rootReducer(undefined, { type: 'start' });
  const full = Object.fromEntries(
    Object.entries(initial).map(([slice, fields]) => [
      slice,
      Object.fromEntries(Object.keys(fields).map((field) => [field, hers])),
    ]),
  );
  const { getState, dispatch } = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    preloadedState: full as unknown as RootState,
  });
  setStoreAccess({ getState, dispatch: dispatch as AppDispatch });

  await (dispatch as AppDispatch)(logout());

  const left = Object.entries(getState()).flatMap(([slice, fields]) =>
    Object.entries(fields)
      .filter(([, value]) => value === hers)
      .map(([field]) => `${slice}.${field}`),
  );
  expect(left.filter((path) => !staying.test(path))).toEqual([]);
});
