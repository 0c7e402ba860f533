/*
 * Checks the farmer's place on a ladder of three badges, and the title of the steps towards the
 * next one.
 */
import { appStrings } from '@/core/strings';

import {
  getCurrentBadgePosition,
  getNextBadgeName,
  getNextBadgePosition,
  getStepsTitle,
} from './badgeLadder';

/**
 * The id equals the type here: places are found by id, names are read from the type.
 */
const badge = (type: string) => ({ id: type, type, imageUrl: '' });
const ladder = ['Bronze', 'Silver', 'Gold'].map(badge);

// Each row gives the own badge, its position, the next position and the next name. Gold is at 2,
// and position 3 holds no badge.
test.each([
  ['no badge', undefined, -1, 0, 'Bronze'],
  ['a badge that is not on the ladder', badge('Default'), -1, 0, 'Bronze'],
  ['the one in the middle', badge('Silver'), 1, 2, 'Gold'],
  ['the last one', badge('Gold'), 2, 3, undefined],
])('%s has its place on the ladder', (_, own, current, next, name) => {
  expect(getCurrentBadgePosition(ladder, own)).toBe(current);
  expect(getNextBadgePosition(ladder, own)).toBe(next);
  expect(getNextBadgeName(ladder, own)).toBe(name);
});

test('the steps have a title in every language, with and without a next badge', async () => {
  expect(getStepsTitle('Gold')).toBe('Steps to earn Gold badge');
  expect(getStepsTitle()).toBe('Steps to earn badge');
  await appStrings.setLanguage('te');
  expect(getStepsTitle('Gold')).toMatch(/^Gold \S/);
  // The language is shared by all who use `appStrings`, so it is set back.
  await appStrings.setLanguage('en');
});
