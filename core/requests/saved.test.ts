import { setStoreAccess, type StoreAccess } from '@/core/state';

import { noteSaved, requestList, requestRecord } from './index';

interface Ad {
  id: string;
  price: number;
  claps: string[];
}
const adShape = { id: '', price: 0, claps: [''] };
const commentShape = { id: '' };

const ads = [
  { id: 1, price: 100, claps: [] },
  { id: 2, price: 200, claps: [] },
  { id: 3, price: 300, claps: [] },
];

test('what is confirmed while a read is on its way holds over its answer, and only over that', async () => {
  setStoreAccess({ getState: () => ({}) } as unknown as StoreAccess);
  // The service has read its records before the farmer's changes, and answers after them.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  const replies = [ads, ads[0], ads[1]].map((reply) => new Response(JSON.stringify(reply)));
  global.fetch = () => isAnswered.then(() => replies.shift()!);

  noteSaved<Ad>(adShape, { id: '3', price: 1 });
  const list = requestList<Ad>('/ads', { shape: adShape });
  const changed = requestRecord<Ad>('/ad/1', { shape: adShape });
  const deleted = requestRecord<Ad>('/ad/2', { shape: adShape });
  noteSaved<Ad>(adShape, { id: '1', price: 150 });
  noteSaved<Ad>(adShape, { id: '1', claps: ['asha'] });
  noteSaved(commentShape, { id: '3', isDeleted: true });
  noteSaved<Ad>(adShape, { id: '2', isDeleted: true });
  answer();

  const known = { id: '1', price: 150, claps: ['asha'] };
  expect(await list).toEqual([known, { id: '3', price: 300, claps: [] }]);
  expect(await changed).toEqual(known);
  await expect(deleted).rejects.toMatchObject({ status: 410 });
});
