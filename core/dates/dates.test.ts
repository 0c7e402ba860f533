/*
 * Pins the wording of dates and ages while the clock stands still at 5 March 2024, 21:07 local
 * time. Ages are taken back from that moment, with values on both sides of the borders where the
 * unit changes. Differences in days are tried in both directions.
 */
import dayjs from 'dayjs';

import {
  getDateDetailedMonthYearFromDateTimeWithHyphen,
  getDateFromTimeStamp,
  getDateMonthYearFromDateTimeWithSlash,
  getDifferenceInDates,
  getDifferenceInDays,
  getTimeFromTimeStamp,
} from './index';

const now = new Date(2024, 2, 5, 21, 7);
const hour = 3600;
const day = 24 * hour;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [-hour, '1 min'],
  [59, '1 min'],
  [119, '1 min'],
  [120, '2 min'],
  [hour - 1, '59 min'],
  [hour, '1 h'],
  [day - 1, '23 h'],
  [day, '1 d'],
  [7 * day - 1, '6 d'],
  [7 * day, '1 w'],
  [34 * day, '4 w'],
  [35 * day, '1 m'],
])('something %d seconds old shows %s', (seconds, label) => {
  expect(getDifferenceInDates(now.getTime() - seconds * 1000)).toBe(label);
});

test('long ages follow the calendar, and what is no date is new', () => {
  // Steps back by calendar months, not by a fixed number of days: 25 months give 25 / 12, cut to
  // "2 y".
  const ago = (months: number, days = 0) =>
    getDifferenceInDates(dayjs(now).subtract(months, 'month').subtract(days, 'day').toDate());
  expect([ago(11, 2), ago(12), ago(25)]).toEqual(['11 m', '1 y', '2 y']);
  expect([getDifferenceInDates('soon'), getDifferenceInDates(undefined)]).toEqual([
    '1 min',
    '1 min',
  ]);
});

test('fixed patterns', () => {
  const seconds = (date: Date) => date.getTime() / 1000;
  expect(getDateMonthYearFromDateTimeWithSlash(now)).toBe('05/03/2024');
  expect(getDateDetailedMonthYearFromDateTimeWithHyphen(now)).toBe('05-March-2024');
  expect(getDateFromTimeStamp(seconds(now))).toBe('Tue');
  expect(getTimeFromTimeStamp(seconds(now))).toBe('09:07 pm');
  expect(getTimeFromTimeStamp(seconds(new Date(2024, 2, 5, 0, 30)))).toBe('12:30 am');
  expect(getDateMonthYearFromDateTimeWithSlash(null)).toBe('');
});

// Half days are cut towards zero in both directions. For -12 hours the result must be a plain 0,
// since `toBe` tells -0 from 0.
test.each([
  [36, 1],
  [12, 0],
  [-12, 0],
  [-36, -1],
])('%d hours ahead are %d days', (hours, days) => {
  expect(getDifferenceInDays(now, now.getTime() + hours * hour * 1000)).toBe(days);
});
