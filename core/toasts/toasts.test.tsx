/*
 * Drives the real host through `showToaster` on fake timers, covering display times, early
 * dismissal and replacement. Each wait allows for the 300 ms slide-out that follows a toast's own
 * time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showToaster, ToastHost } from './index';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));
const ask = (...toast: Parameters<typeof showToaster>) => act(() => showToaster(...toast));

test('a toast goes after its time, and earlier when it is tapped', () => {
  // No host is registered yet, so this one is dropped, not kept for later.
  showToaster('Nobody there yet', 'LONG', 'TOP', 'NOTE');
  render(<ToastHost />);
  expect(screen.queryByTestId('toast')).toBeNull();

  ask('Saved', 'SHORT', 'CENTER', 'SUCCESS');
  wait(1900);
  expect(screen.getByText('Saved')).toBeTruthy();
  // 2400 ms in all: 2000 of display and 300 of sliding out are over.
  wait(500);
  expect(screen.queryByText('Saved')).toBeNull();

  ask('No duration word');
  wait(2900);
  expect(screen.getByText('No duration word')).toBeTruthy();
  fireEvent(screen.getByTestId('toast'), 'accessibilityAction', {
    nativeEvent: { actionName: 'activate' },
  });
  wait(400);
  expect(screen.queryByTestId('toast')).toBeNull();
});

test('a new toast replaces the one showing, and of several only the last is shown', () => {
  render(<ToastHost />);
  ask('First', 'EXTRATOOLONG', 'TOP', 'ERROR');
  wait(1000);
  ask('Second', 'LONG', 'TOP', 'ERROR');
  ask('Third', 'LONG', 'TOP', 'ERROR');
  ask('Fourth', 'SHORT', 'TOP', 'NOTE');
  // First has left after 300 ms, and Fourth, the last to overwrite the waiting place, has begun
  // its own 2000.
  wait(400);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Fourth')).toBeTruthy();
  wait(2500);
  expect(screen.queryByTestId('toast')).toBeNull();
});
