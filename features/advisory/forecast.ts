import dayjs from 'dayjs';

import type { DetailedWeatherData } from './types';

const HOUR_MS = 3_600_000;

/**
 * What of a forecast still lies ahead, with the running hour and today as the first. The phone keeps
 * the last forecast for when there is no network: after a while it begins in the past.
 */
export function getComingWeather(
  { hourly, daily }: DetailedWeatherData,
  now: number,
): DetailedWeatherData | null {
  const days = daily.filter(({ dt }) => !dayjs(dt * 1000).isBefore(now, 'day'));
  if (daily.length && !days.length) return null;
  return { hourly: hourly.filter(({ dt }) => dt * 1000 + HOUR_MS > now), daily: days };
}
