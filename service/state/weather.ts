/*
 * Makes up believable weather for any spot in India, with no stored state: the results depend on
 * the place, the clock and fixed monthly tables. dayAt settles what holds for a whole Indian
 * calendar day, hourAt turns that into the sky and temperature of one hour, and the exported
 * functions shape both for the app. Asking twice within the same hour therefore gives the same
 * answer, and the hourly and daily lists agree with each other.
 */
import type {
  CurrentWeatherData,
  DailyWeather,
  DetailedWeatherData,
} from '@/features/advisory/types';

import { inLanguage, type Texts } from '../languages';

import { idOf } from './ids';
import { nearestPlace } from './places';

const DAY = 86_400_000;
const HOUR = 3_600_000;
/** Hours that India is ahead of the world's time. */
const INDIA = 5.5;

/** The same number between 0 and 1 for the same thing. */
const chance = (thing: string) => Number.parseInt(idOf(thing).slice(0, 6), 16) / 0xffffff;

/** Mean temperature of each month, January first: in the north it swings more than in the south. */
const north = [14, 17, 23, 29, 33, 33, 31, 30, 29, 26, 20, 15];
/**
 * Like the other monthly tables, this needs twelve entries, since dayAt looks them up by a month
 * from 0 to 11 without a check.
 */
const south = [24, 26, 28, 30, 31, 28, 27, 27, 27, 27, 25, 24];
/** Share of rainy days: the summer monsoon, and the autumn one of the south-east coast. */
const summerMonsoon = [0.03, 0.04, 0.05, 0.07, 0.12, 0.45, 0.7, 0.65, 0.45, 0.18, 0.05, 0.03];
const autumnMonsoon = [0.08, 0.04, 0.04, 0.08, 0.15, 0.2, 0.25, 0.3, 0.35, 0.6, 0.65, 0.4];

interface Place {
  latitude: number;
  longitude: number;
}

/** 0 in the far south, 1 in the north. */
const northness = ({ latitude }: Place) => Math.min(1, Math.max(0, (latitude - 10) / 18));

/**
 * Shifting by 5.5 hours lets the UTC getters read Indian local time: 20:00 UTC on 31 May counts as
 * 1 June, 01:30.
 */
function dayAt(place: Place, time: number) {
  const local = new Date(time + INDIA * HOUR);
  const month = local.getUTCMonth();
  // Each draw adds its own word to this key, so rain, fog and wind vary independently yet stay
  // fixed all day.
  const key = `${place.latitude.toFixed(1)} ${place.longitude.toFixed(1)} ${local.toISOString().slice(0, 10)}`;
  const share = northness(place);
  const isEastCoast = place.latitude < 14 && place.longitude > 78;
  const rainShare = (isEastCoast ? autumnMonsoon : summerMonsoon)[month]!;
  const isRainy = chance(`${key} rain`) < rainShare;
  // A dry day's clouds stay below the rainy share plus 0.35: in April, with 0.07, at most 0.42, so
  // never '04'.
  const clouds = isRainy ? 1 : chance(`${key} clouds`) * (0.35 + rainShare);
  // At latitude 19 the share is 0.5, so May averages (33 + 31) / 2 = 32 degrees, moved by up to
  // 1.5 either way.
  const mean = north[month]! * share + south[month]! * (1 - share) + 3 * (chance(key) - 0.5);
  const swing = (isRainy ? 3 : 6) + 2 * share;
  // A share above 0.7 means a latitude above 22.6; months 11 and 0 are December and January.
  const isFoggy = share > 0.7 && [11, 0].includes(month) && chance(`${key} fog`) < 0.5;
  return {
    isRainy,
    isFoggy,
    clouds,
    isStormy: isRainy && chance(`${key} storm`) < 0.3,
    min: mean - swing,
    max: mean + swing,
    humidity: Math.round(35 + 45 * Math.max(clouds, rainShare) + 10 * (1 - share)),
    wind: 4 + 14 * chance(`${key} wind`) * (0.5 + rainShare),
  };
}

type Day = ReturnType<typeof dayAt>;

/** The sky of an hour, as a picture code without its "d" or "n". */
function skyAt(day: Day, hour: number, key: string): string {
  // Fog is tested first, so it hides rain until ten o'clock.
  if (day.isFoggy && hour >= 3 && hour < 10) return '50';
  if (day.isRainy && chance(`${key} ${hour}`) < 0.5)
    return day.isStormy && hour >= 14 ? '11' : '10';
  if (day.isRainy) return chance(`${key} ${hour} showers`) < 0.3 ? '09' : '04';
  if (day.clouds < 0.15) return '01';
  if (day.clouds < 0.35) return '02';
  return day.clouds < 0.6 ? '03' : '04';
}

/**
 * Needs an entry for each code skyAt can return, because currentWeather reads it without a
 * fallback.
 */
const descriptions: Record<string, Texts> = {
  '01': {
    en: 'clear sky',
    hi: 'साफ़ आसमान',
    te: 'నిర్మలమైన ఆకాశం',
    ta: 'தெளிவான வானம்',
    kn: 'ಸ್ಪಷ್ಟ ಆಕಾಶ',
  },
  '02': { en: 'few clouds', hi: 'थोड़े बादल', te: 'కొద్దిగా మేఘాలు', ta: 'சில மேகங்கள்', kn: 'ಕೆಲವು ಮೋಡಗಳು' },
  '03': {
    en: 'scattered clouds',
    hi: 'छितरे बादल',
    te: 'చెదురుమదురు మేఘాలు',
    ta: 'சிதறிய மேகங்கள்',
    kn: 'ಚದುರಿದ ಮೋಡಗಳು',
  },
  '04': {
    en: 'broken clouds',
    hi: 'घने बादल',
    te: 'దట్టమైన మేఘాలు',
    ta: 'அடர்ந்த மேகங்கள்',
    kn: 'ದಟ್ಟ ಮೋಡಗಳು',
  },
  '09': { en: 'shower rain', hi: 'बौछारें', te: 'జల్లులు', ta: 'தூறல் மழை', kn: 'ತುಂತುರು ಮಳೆ' },
  '10': {
    en: 'moderate rain',
    hi: 'मध्यम बारिश',
    te: 'మోస్తరు వర్షం',
    ta: 'மிதமான மழை',
    kn: 'ಸಾಧಾರಣ ಮಳೆ',
  },
  '11': {
    en: 'thunderstorm',
    hi: 'गरज के साथ बारिश',
    te: 'ఉరుములతో వర్షం',
    ta: 'இடியுடன் மழை',
    kn: 'ಗುಡುಗು ಸಹಿತ ಮಳೆ',
  },
  '50': { en: 'mist', hi: 'कोहरा', te: 'పొగమంచు', ta: 'மூடுபனி', kn: 'ಮಂಜು' },
};

const round = (value: number) => Math.round(value * 100) / 100;

function hourAt(place: Place, time: number) {
  const day = dayAt(place, time);
  const local = new Date(time + INDIA * HOUR);
  const hour = local.getUTCHours();
  const sky = skyAt(day, hour, `${local.toISOString().slice(0, 10)} ${place.latitude.toFixed(1)}`);
  const isDay = hour >= 6 && hour < 18;
  // Warmest at three in the afternoon, coldest twelve hours later.
  const warmth = (1 + Math.cos(((hour - 15) / 12) * Math.PI)) / 2;
  // With a minimum of 24 and a maximum of 40, this gives 40 at 15:00, 32 at 9:00 and 21:00, and 24
  // at 3:00.
  return {
    dt: Math.floor(time / 1000),
    temp: round(day.min + warmth * (day.max - day.min)),
    weather: [{ icon: `${sky}${isDay ? 'd' : 'n'}` }],
    sky,
    day,
  };
}

export function currentWeather(place: Place, language: string): CurrentWeatherData {
  const { temp, weather, sky, day } = hourAt(place, Date.now());
  const { village, county } = nearestPlace(place.latitude, place.longitude).address;
  return {
    name: county || village,
    weather: [{ icon: weather[0]!.icon, description: inLanguage(descriptions[sky]!, language) }],
    main: { temp, humidity: day.humidity },
    wind: { speed: round(day.wind) },
  };
}

function forecastOf(place: Place, time: number): DailyWeather {
  const { min, max, wind, humidity } = dayAt(place, time);
  // Rounds down to Indian midnight, then adds 6.5 hours, which is noon in India told in UTC. At
  // that hour fog has ended and storms can't have begun, so a daily icon is never '50' or '11'.
  const noon = Math.floor((time + INDIA * HOUR) / DAY) * DAY + (12 - INDIA) * HOUR;
  return {
    dt: noon / 1000,
    temp: { min: round(min), max: round(max) },
    windSpeed: round(wind),
    humidity,
    weather: hourAt(place, noon).weather,
  };
}

export function detailedWeather(place: Place): DetailedWeatherData {
  // India's clocks strike at half past the world's hours.
  const thisHour = (Math.floor(Date.now() / HOUR + INDIA) - INDIA) * HOUR;
  // The first hourly entry is the hour already under way: at 15:40 in India the list starts at
  // 15:00.
  return {
    hourly: Array.from({ length: 48 }, (_, hour) => {
      const { dt, temp, weather } = hourAt(place, thisHour + hour * HOUR);
      return { dt, temp, weather };
    }),
    daily: Array.from({ length: 8 }, (_, day) => forecastOf(place, Date.now() + day * DAY)),
  };
}
