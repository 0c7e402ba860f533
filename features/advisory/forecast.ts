import dayjs from 'dayjs';

import type { DetailedWeatherData } from './types';

const HOUR_MS = 3_600_000;

/** Whether what was so then still tells of now, or of later. */
export const isOfThisHour = (time: number, now: number): boolean => time + HOUR_MS > now;

/**
 * What of a forecast still lies ahead, with the running hour and today as the first. The phone keeps
 * the last forecast for when there is no network: after a while it begins in the past.
 */
export function getComingWeather(
  { hourly, daily }: DetailedWeatherData,
  now: number,
): DetailedWeatherData | null {
  const days = daily.filter((day) => day?.temp && !dayjs(day.dt * 1000).isBefore(now, 'day'));
  if (daily.length && !days.length) return null;
  return {
    hourly: hourly.filter((hour) => hour && isOfThisHour(hour.dt * 1000, now)),
    daily: days,
  };
}
