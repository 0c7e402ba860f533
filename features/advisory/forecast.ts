import dayjs from 'dayjs';

import { fit, type Shape } from '@/core/requests';

import type {
  CurrentWeatherData,
  DailyWeather,
  DetailedWeatherData,
  HourlyWeather,
  Place,
} from './types';

const HOUR_MS = 3_600_000;
/** About 5 kilometres: a position read twice is never quite the same. */
const SAME_PLACE = 0.05;

export const isSamePlace = (one: Place | null, other: Place): boolean =>
  !!one &&
  Math.abs(one.latitude - other.latitude) < SAME_PLACE &&
  Math.abs(one.longitude - other.longitude) < SAME_PLACE;

// A number that is missing has nothing to stand in for it: by 0 km/h of wind she would spray.

const currentShape: Shape<CurrentWeatherData> = {
  name: '',
  weather: [{ icon: '', description: '' }],
  main: { temp: NaN, humidity: NaN },
  wind: { speed: NaN },
};

const forecastShape: Shape<DetailedWeatherData> = {
  hourly: [{ dt: NaN, temp: NaN, weather: [{ icon: '' }] }],
  daily: [
    {
      dt: NaN,
      temp: { min: NaN, max: NaN },
      windSpeed: NaN,
      humidity: NaN,
      weather: [{ icon: '' }],
    },
  ],
};

const areKnown = (...values: number[]) => values.every(Number.isFinite);

export function readCurrentWeather(reply: unknown): CurrentWeatherData {
  const weather = fit<CurrentWeatherData>(currentShape, reply);
  if (!areKnown(weather.main.temp, weather.main.humidity, weather.wind.speed)) {
    throw new Error('The reply holds no weather');
  }
  return weather;
}

/** An hour or a day of which something is missing is left out. */
export function readForecast(reply: unknown): DetailedWeatherData {
  const { hourly, daily, ...rest } = fit<DetailedWeatherData>(forecastShape, reply);
  const forecast = {
    ...rest,
    hourly: hourly.filter(({ dt, temp }) => areKnown(dt, temp)),
    daily: daily.filter(({ dt, temp, windSpeed, humidity }) =>
      areKnown(dt, temp.min, temp.max, windSpeed, humidity),
    ),
  };
  if (!forecast.hourly.length && !forecast.daily.length) {
    throw new Error('The reply holds no forecast');
  }
  return forecast;
}

/** Whether what was so then still tells of now, or of later. */
export const isOfThisHour = (time: number, now: number): boolean => time + HOUR_MS > now;

/** What of a forecast still lies ahead; the first hour is the running one. */
export interface ComingWeather {
  hourly: HourlyWeather[];
  today: DailyWeather | undefined;
  /** After today. */
  days: DailyWeather[];
}

/**
 * The phone keeps the last forecast for when there is no network: after a while it begins in the past,
 * and at last nothing of it lies ahead.
 */
export function getComingWeather(
  { hourly, daily }: DetailedWeatherData,
  now: number,
): ComingWeather | null {
  const today = daily.find(({ dt }) => dayjs(dt * 1000).isSame(now, 'day'));
  const days = daily.filter(({ dt }) => dayjs(dt * 1000).isAfter(now, 'day'));
  if (daily.length && !today && !days.length) return null;
  return { hourly: hourly.filter(({ dt }) => isOfThisHour(dt * 1000, now)), today, days };
}
