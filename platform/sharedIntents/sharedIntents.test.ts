/*
 * Shares a link through the development door and checks that each share is read once. The same
 * address shared again counts as new, since nothing compares it with the earlier one.
 */
import type { DeveloperAccess } from '../doors';
import { AndroidIntents } from '.';

const { doors } = (globalThis as unknown as { quorvia: DeveloperAccess }).quorvia;

test('a shared link is reported once, and the next one again', async () => {
  const weblink = async () => (await AndroidIntents.getIntents()).data.weblink;
  expect(await weblink()).toBeNull();
  doors.shareLink('https://youtu.be/abcdefghijk');
  expect([await weblink(), await weblink()]).toEqual(['https://youtu.be/abcdefghijk', null]);
  doors.shareLink('https://youtu.be/abcdefghijk');
  expect(await weblink()).toBe('https://youtu.be/abcdefghijk');
});
