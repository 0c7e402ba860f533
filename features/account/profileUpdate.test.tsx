import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setStoreAccess, type AppDispatch, type RootState } from '@/core/state';

import { authReducer, ProfileUpdateModal } from '.';
import { initialState } from './initialState';

const setShowModal = jest.fn();
const reloadUserPosts = jest.fn();

/** Opens the sheet over a service that answers with what it was sent, or refuses. */
function open(status = 200) {
  const sent: Record<string, unknown>[] = [];
  globalThis.fetch = jest.fn(async (address: string, init: RequestInit) => {
    if (!address.includes('update-user-profile')) return new Response('{}');
    const body = JSON.parse(init.body as string);
    sent.push(body);
    return new Response(JSON.stringify({ ...body, userCropsLookup: [] }), { status });
  }) as unknown as typeof fetch;

  const farmerTypes = [
    { id: 'farmer', title: 'Farmer', imagePath: '' },
    { id: 'dealer', title: 'Input Dealer', imagePath: '' },
  ];
  const auth = {
    ...initialState,
    userId: 'u1',
    userFirstname: 'Lakshmi',
    userLastname: 'Gaddam',
    userDescription: 'Cotton',
    selectedLanguage: 'te',
    selectedFarmer: 'farmer',
    farmerTypes,
  };
  const store = configureStore({ reducer: { auth: authReducer }, preloadedState: { auth } });
  setStoreAccess({
    getState: store.getState as unknown as () => RootState,
    dispatch: store.dispatch as AppDispatch,
  });
  render(
    <Provider store={store}>
      <ProfileUpdateModal showModal setShowModal={setShowModal} reloadUserPosts={reloadUserPosts} />
    </Provider>,
  );
  return { sent, getAuth: () => store.getState().auth };
}

const typeName = (name: string) => fireEvent.changeText(screen.getByTestId('userName'), name);
const apply = () => act(async () => fireEvent.press(screen.getByTestId('apply')));

beforeEach(() => jest.clearAllMocks());

test('another user type is saved without touching the rest of the profile', async () => {
  const { sent, getAuth } = open();
  fireEvent.press(screen.getByText('Input Dealer'));
  await apply();
  expect(sent).toEqual([
    expect.objectContaining({
      firstName: 'Lakshmi',
      lastName: 'Gaddam',
      description: 'Cotton',
      language: 'te',
      userType: 'dealer',
    }),
  ]);
  expect(getAuth().selectedFarmer).toBe('dealer');
  expect(setShowModal).toHaveBeenCalledWith(false);
  expect(reloadUserPosts).toHaveBeenCalledTimes(1);
});

test('a new name takes the place of both names, and a blank one is refused', async () => {
  const { sent } = open();
  typeName('   ');
  await apply();
  expect(sent).toEqual([]);
  typeName(' Sita Devi ');
  await apply();
  expect(sent).toEqual([expect.objectContaining({ firstName: 'Sita Devi', lastName: '' })]);
});

test('a refused change leaves the sheet open with what was typed', async () => {
  const { getAuth } = open(500);
  typeName('Sita');
  await apply();
  expect(screen.getByTestId('userName').props.value).toBe('Sita');
  expect(getAuth().userFirstname).toBe('Lakshmi');
  expect(setShowModal).not.toHaveBeenCalled();
});
