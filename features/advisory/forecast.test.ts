/*
 * Pins down two things: how a kept forecast shrinks as the clock moves on, and which gaps in a
 * reply cost one entry or the whole read. Both tests share 48 hours from 9:00 and 8 days stamped
 * at noon. Entry times are in seconds, while `now` is in milliseconds.
 */
import { getComingWeather, readCurrentWeather, readForecast } from './forecast';

const start = new Date(2024, 5, 10, 9).getTime();
const hour = 3_600_000;
const sky = [{ icon: '01d' }];
const at = (hours: number) => (start + hours * hour) / 1000;
const hours = Array.from({ length: 48 }, (_, index) => ({ dt: at(index), temp: 30, weather: sky }));
const days = Array.from({ length: 8 }, (_, day) => ({
  dt: at(3 + 24 * day),
  temp: { min: 20, max: 30 },
  windSpeed: 5,
  humidity: 50,
  weather: sky,
}));

test.each([
  ['as it came', 0.9, 48, 7],
  ['in the evening', 11.5, 37, 7],
  ['the next day', 24, 24, 6],
  ['after three days', 72, 0, 4],
  ['when all of it has passed', 200, undefined, undefined],
])('a kept forecast %s', (_, passed, hoursLeft, daysLeft) => {
  // At 11.5 hours the clock shows 20:30: the hour begun at 20:00 still runs, so 48 - 11 = 37 are
  // left.
  const coming = getComingWeather({ hourly: hours, daily: days }, start + passed * hour);
  expect([coming?.hourly.length, coming?.days.length]).toEqual([hoursLeft, daysLeft]);
});

test('a missing number is never told as 0', () => {
  const now = { main: { temp: 30, humidity: 60 }, wind: { speed: 0 } };
  expect(readCurrentWeather(now)).toMatchObject({ ...now, name: '', weather: [] });
  expect(() => readCurrentWeather({ ...now, wind: null })).toThrow();

  const [day] = days;
  const daily = [null, day, { ...day, windSpeed: null }, { ...day, temp: null }];
  expect(readForecast({ hourly: [{ dt: at(1) }], daily })).toEqual({ hourly: [], daily: [day] });
  expect(() => readForecast({ daily: [null] })).toThrow();
});
