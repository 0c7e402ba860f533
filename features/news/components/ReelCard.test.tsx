/*
 * Drives ReelCard by rerendering it with other props and by firing events, and judges it mostly by
 * whether its player is in the tree. Swiping and opening another screen are imitated through
 * viewableItem and isFocused.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { ReelCard } from './ReelCard';

jest.mock('@/components/icons/Icon', () => ({ Icon: () => null }));

/**
 * The card reads this flag from the store; were it false, no case here would find a player.
 */
const store = configureStore({ reducer: { auth: () => ({ isConnectedToNetwork: true }) } });

/**
 * By default the card is the one in sight, as _id and viewableItem agree. Props spread last
 * override that.
 */
const card = (props: Partial<ComponentProps<typeof ReelCard>>) => (
  <Provider store={store}>
    <ReelCard
      _id="a"
      videoId="a1B2c3D4e5F"
      viewableItem="a"
      index={0}
      height={700}
      isFocused
      {...props}
    />
  </Provider>
);
const player = () => screen.queryByTestId('reelPlayer');
/**
 * Needs a player on the screen, so after the third end a press must bring one back first.
 */
const end = () => act(() => fireEvent(player()!, 'stateChange', 'ended'));

test('a reel plays three times, then once more for each press, and starts anew when it comes back', () => {
  render(card({}));
  end();
  end();
  expect(player()).toBeTruthy();
  end();
  expect(player()).toBeNull();
  fireEvent.press(screen.getByText('Watch Again'));
  end();
  expect(player()).toBeNull();

  screen.rerender(card({ viewableItem: 'b' }));
  expect(screen.queryByText('Watch Again')).toBeNull();
  screen.rerender(card({}));
  expect(player()).toBeTruthy();
});

// The default index is 0, because index 1 alone is enough to give a card a player.
test.each([
  ['in sight', {}, true],
  ['out of sight', { viewableItem: 'b' }, false],
  ['the next one', { viewableItem: 'b', isNext: true }, true],
  ['the second of the feed', { viewableItem: 'b', index: 1 }, true],
  ['beneath another screen', { isFocused: false }, false],
])('%s, it has a player: %s', (_place, props, hasPlayer) => {
  render(card(props));
  expect(!!player()).toBe(hasPlayer);
});

test('back from another screen it waits for a press', () => {
  render(card({}));
  screen.rerender(card({ isFocused: false }));
  screen.rerender(card({}));
  expect(player()).toBeNull();
  fireEvent.press(screen.getByLabelText('Play'));
  expect(player()).toBeTruthy();
});
