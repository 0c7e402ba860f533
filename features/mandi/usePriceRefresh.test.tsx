/*
 * Mounts usePriceRefresh over a store that holds just the mandi slice and follows its answer
 * through three actions. It is to be false at first, then a question that stays the same when one
 * list arrives, and a different one after the next change.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import * as actions from './actionTypes';
import { mandiReducer } from './reducer';
import { usePriceRefresh } from './usePriceRefresh';

test('a list that comes first does not end the read of another one', () => {
  const store = configureStore({ reducer: { mandi: mandiReducer } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(usePriceRefresh, { wrapper });
  expect(result.current).toBe(false);

  act(() => void store.dispatch(actions.UPDATE_CROP_MANDIS()));
  const first = result.current;
  expect(first).toBeTruthy();
  // The home list is one reader among several; a new question here would start the reads of the
  // others again.
  act(() => void store.dispatch(actions.GET_HOME_MANDI_LIST({ homeMandiDetails: [] })));
  expect(result.current).toBe(first);

  act(() => void store.dispatch(actions.UPDATE_CROP_MANDIS()));
  expect(result.current).not.toBe(first);
});
