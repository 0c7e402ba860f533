/*
 * Runs `readOwnPosition` against mocked permissions and position: once for each refusal, once with
 * a fix, and then without asking. Each case overrides one answer for a single call; the other
 * answers are the mocks' defaults.
 */
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';

import { readOwnPosition, type PositionRefusal } from './position';

jest.mock('@/platform/permissions');
jest.mock('@/platform/position');
const phone = { permissions: jest.mocked(permissions), position: jest.mocked(position) };

const refusals: [PositionRefusal | undefined, () => unknown][] = [
  ['denied', () => phone.permissions.request.mockResolvedValueOnce('denied')],
  ['blocked', () => phone.permissions.request.mockResolvedValueOnce('blocked')],
  ['switchedOff', () => phone.position.switchOn.mockResolvedValueOnce(false)],
  ['noFix', () => phone.position.getCurrent.mockRejectedValueOnce(new Error('indoors'))],
  [undefined, () => undefined],
];
test.each(refusals)('the refusal is %s', async (refusal, prepare) => {
  prepare();
  const answer = await readOwnPosition();
  expect(answer.refusal).toBe(refusal);
  expect(Boolean(answer.position)).toBe(!refusal);
});

test('a quiet read asks for nothing', async () => {
  // Calls counted in the cases above would break the two zero-call expectations below. Clearing
  // drops the counts and keeps the default answers.
  jest.clearAllMocks();
  // Holds for one read only; the second finds the permission granted.
  phone.permissions.check.mockResolvedValueOnce(false);
  expect(await readOwnPosition({ asks: false })).toEqual({ refusal: 'denied' });
  expect((await readOwnPosition({ asks: false })).position).toBeDefined();
  expect(phone.permissions.request).not.toHaveBeenCalled();
  expect(phone.position.switchOn).not.toHaveBeenCalled();
});
