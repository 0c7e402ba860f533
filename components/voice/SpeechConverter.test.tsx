/*
 * Plays the recogniser by calling the handlers that the component last gave to speech.setHandlers,
 * and moves a faked clock through the waits of the listening view. A new render with cleared mocks
 * precedes each test, so what was listened to, saved or shown belongs to that test alone. The fake
 * timers have to be in place before the render, and the real ones come back afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { showToaster } from '@/core/toasts';
import { permissions } from '@/platform/permissions';
import { speech } from '@/platform/speech';

import { SpeechConverter } from './SpeechConverter';

jest.mock('@/core/analytics', () => ({ logEventsIntoExternalSource: jest.fn() }));
jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('@/core/toasts', () => ({ showToaster: jest.fn(), ToastHost: () => null }));
jest.mock('../icons/Icon', () => ({ Icon: () => null }));

const onSaveTextHandler = jest.fn();
const listen = jest.spyOn(speech, 'setHandlers');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<SpeechConverter onSaveTextHandler={onSaveTextHandler} speechContext="test" />);
});
afterEach(() => jest.useRealTimers());

const open = () => act(async () => fireEvent.press(screen.getByTestId('microphone')));
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
/** What the recogniser reports to whoever listens now. */
const recogniser = () => listen.mock.lastCall![0];

test('a phrase is handed over once, after it could be read, and leaves nothing behind', async () => {
  await open();
  await act(async () => {
    recogniser().onSpeechStart?.();
    recogniser().onSpeechEnd?.();
    recogniser().onSpeechResults?.(['paddy', 'daddy']);
    recogniser().onSpeechResults?.(['paddy again']);
  });
  screen.getByText('paddy');
  // The phrase waits 500 ms: at 499 it is only on the screen, and one more millisecond hands it
  // over.
  await wait(499);
  expect(onSaveTextHandler).not.toHaveBeenCalled();
  await wait(1);
  expect(onSaveTextHandler.mock.calls).toEqual([['paddy']]);

  // Waiting out the 5000 ms shows that no timer of the first round is left to turn the prompt into
  // the missed message.
  await open();
  await wait(5000);
  screen.getByText('Try saying something');
});

test('speech that is not understood can be said again', async () => {
  await open();
  await act(async () => {
    recogniser().onSpeechStart?.();
    recogniser().onSpeechEnd?.();
  });
  const start = jest.spyOn(speech, 'start');
  // Until the wait has run out the button is there but disabled and hidden, so the query must
  // include hidden elements and the press does nothing.
  fireEvent.press(screen.getByTestId('speakAgain', { includeHiddenElements: true }));
  expect(start).not.toHaveBeenCalled();
  await wait(5000);
  screen.getByText("Didn't catch that. Try speaking again");
  fireEvent.press(screen.getByTestId('speakAgain'));
  expect(start).toHaveBeenCalledWith('en-us');
});

test('without the microphone the view stays closed and says why', async () => {
  jest.mocked(permissions.check).mockResolvedValueOnce(false);
  jest.mocked(permissions.request).mockResolvedValueOnce('denied');
  await open();
  expect(showToaster).toHaveBeenCalledWith(
    'Please allow audio permissions by opening app settings',
    'LONG',
    'TOP',
    'NOTE',
  );
  expect(logEventsIntoExternalSource).not.toHaveBeenCalled();
  expect(listen).not.toHaveBeenCalled();
});
