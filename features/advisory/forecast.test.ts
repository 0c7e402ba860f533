import { getComingWeather } from './forecast';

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
// One of each is missing: that once closed the app.
const forecast = { hourly: [null!, ...hours], daily: [null!, ...days] };

test.each([
  ['as it came', 0.9, 48, 8],
  ['in the evening', 11.5, 37, 8],
  ['the next day', 24, 24, 7],
  ['after three days', 72, 0, 5],
  ['when all of it has passed', 200, undefined, undefined],
])('a kept forecast %s', (_, hours, hoursLeft, daysLeft) => {
  const coming = getComingWeather(forecast, start + hours * hour);
  expect([coming?.hourly.length, coming?.daily.length]).toEqual([hoursLeft, daysLeft]);
});
