/*
 * Checks what `useRead` tells of a read that brings no data itself: whether the present question
 * is answered, is being asked or has failed. Each read waits in `calls`, in the order it was
 * started, until `end` settles it. A new question is asked by rendering the hook again.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useRead } from './useRead';

/** A service that answers when the test says so. */
function start(question: string | false) {
  const calls: { signal: AbortSignal; answer: () => void; fail: () => void }[] = [];
  const read = (signal: AbortSignal) =>
    new Promise<void>((answer, reject) => {
      calls.push({ signal, answer, fail: () => reject(new Error('No connection')) });
    });
  const hook = renderHook((asked: string | false) => useRead(read, asked), {
    initialProps: question,
  });
  const end = (call: number, how: 'answer' | 'fail') => act(async () => calls[call]![how]());
  return { ...hook, calls, end };
}

test('the answer to an earlier question is none to the present one', async () => {
  const { result, rerender, calls, end } = start('Khammam');
  rerender('Warangal');
  expect(calls[0]!.signal.aborted).toBe(true);
  // Comes too late: the read was aborted when the question changed, so it must not count for
  // `Warangal`.
  await end(0, 'answer');
  expect(result.current).toMatchObject({ isRead: false, isLoading: true });
  await end(1, 'answer');
  expect(result.current).toMatchObject({ isRead: true, isLoading: false });

  rerender('Nizamabad');
  expect(result.current).toMatchObject({ isRead: false, isLoading: true });
});

test('a failed read is tried again; one that fails later leaves what was read', async () => {
  const { result, rerender, calls, end } = start('Khammam');
  await end(0, 'fail');
  expect(result.current).toMatchObject({ isRead: false, isLoading: false, hasFailed: true });
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await end(1, 'answer');

  // `false` must start no read, yet leaves `Khammam` marked as read. The next read is therefore
  // call 2.
  rerender(false);
  expect(result.current).toMatchObject({ isRead: true, isLoading: false });
  // The same question is asked anew when it comes back, and its failure takes nothing from the
  // earlier answer.
  rerender('Khammam');
  await end(2, 'fail');
  expect(calls).toHaveLength(3);
  expect(result.current).toMatchObject({ isRead: true, hasFailed: true });
});
