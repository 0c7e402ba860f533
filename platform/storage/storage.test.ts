/*
 * Checks the order of the store's operations and its handling of damaged text, on a memory backend
 * with delayed writes. The early writes wait longest, so without the queue a later one would
 * overtake them.
 */
import { createKeyValueStore } from './keyValueStore';
import { createMemoryBackend } from './memoryBackend';

/** A store whose every write takes less time than the one before: the worst case for order. */
function createUnevenStore() {
  const backend = createMemoryBackend();
  let delay = 20;
  const wait = () =>
    new Promise((resolve) => setTimeout(resolve, (delay = Math.max(0, delay - 8))));
  return createKeyValueStore({
    ...backend,
    set: async (key, text) => {
      await wait();
      // The backend sees JSON, so the text broken arrives with its quotes.
      if (text === '"broken"') {
        throw new Error('disk full');
      }
      await backend.set(key, text);
    },
  });
}

test('operations that nobody waits for take effect in the order of their calls', async () => {
  const store = createUnevenStore();
  const record = { step: 1, place: { village: 'A', state: 'B' }, crops: [1, 2] };
  void store.setJson('session', record);
  record.step = 99;
  const failing = store.setJson('session', 'broken');
  // Merges over the first record, which the failed write left as it was: `village` changes,
  // `state` stays and the list is replaced.
  void store.mergeJson('session', { step: 2, place: { village: 'C' }, crops: [3] });
  const read = store.getJson('session');
  void store.removeMany(['session']);

  await expect(failing).rejects.toThrow('disk full');
  expect(await read).toEqual({ step: 2, place: { village: 'C', state: 'B' }, crops: [3] });
  expect(await store.getItem('session')).toBeNull();
});

test('a record that is no JSON reads as missing and can be merged over', async () => {
  const store = createUnevenStore();
  await store.setItem('filter', '{"half":');
  expect(await store.getJson('filter')).toBeNull();
  await store.mergeJson('filter', { sortBy: '' });
  expect(await store.getJson('filter')).toEqual({ sortBy: '' });
});
