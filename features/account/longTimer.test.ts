import { startLongTimer } from './longTimer';

const day = 86_400_000;

test('a timer of sixty days calls back once, after sixty days', () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const onStopped = jest.fn();
  startLongTimer(60 * day, onEnd);
  const stop = startLongTimer(60 * day, onStopped);

  jest.advanceTimersByTime(59 * day);
  expect(onEnd).not.toHaveBeenCalled();

  stop();
  jest.advanceTimersByTime(day);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(onStopped).not.toHaveBeenCalled();
  jest.useRealTimers();
});
