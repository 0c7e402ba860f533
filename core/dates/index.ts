import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

// For the "th" of a day.
dayjs.extend(advancedFormat);

/** A date as the service sends it, a date value, or milliseconds since 1970. */
export type DateInput = string | number | Date | null | undefined;

const minute = 60 * 1000;
const hour = 60 * minute;
const day = 24 * hour;

// The library reads a missing value as now; here it is a date that isn't there.
const read = (date: DateInput) => dayjs(date ?? null);

/** Milliseconds since 1970; NaN for what is no date. */
export const toTime = (date: DateInput): number => read(date).valueOf();

/** Month and weekday names are English in every app language. What is no date gives "". */
function write(date: DateInput, pattern: string) {
  const value = read(date);
  return value.isValid() ? value.format(pattern) : '';
}

/** "5 Mar 2024 09:07 PM" */
export const getCurrentDateWithTime = () => write(Date.now(), 'D MMM YYYY hh:mm A');

/** "5 Mar 09:07 PM", of now or of when something was current */
export const getCurrentDateMonthTime = (date: DateInput = Date.now()) =>
  write(date, 'D MMM hh:mm A');

/** "Tue", from a time in seconds since 1970 */
export const getDateFromTimeStamp = (unixTime: number) => write(unixTime * 1000, 'ddd');

/** "09:07 pm", from a time in seconds since 1970 */
export const getTimeFromTimeStamp = (unixTime: number) => write(unixTime * 1000, 'hh:mm a');

/** "5 Mar" */
export const getDateMonthFromDateTime = (date: DateInput) => write(date, 'D MMM');

/** "5 Mar 2024" */
export const getDateMonthYearFromDateTimeWithSpace = (date: DateInput) => write(date, 'D MMM YYYY');

/** "05/03/2024" */
export const getDateMonthYearFromDateTimeWithSlash = (date: DateInput) => write(date, 'DD/MM/YYYY');

/** "05-03-2024" */
export const getDateMonthYearFromDateTimeWithHyphen = (date: DateInput) =>
  write(date, 'DD-MM-YYYY');

/** "05-March-2024" */
export const getDateDetailedMonthYearFromDateTimeWithHyphen = (date: DateInput) =>
  write(date, 'DD-MMMM-YYYY');

/** "5-Mar-2024" */
export const getDateShortMonthYearWithHyphen = (date: DateInput) => write(date, 'D-MMM-YYYY');

/** "Mar 5 2024" */
export const getMonthDateYear = (date: DateInput) => write(date, 'MMM D YYYY');

/** "Mar 5th 2024" */
export const getMonthOrdinalYear = (date: DateInput) => write(date, 'MMM Do YYYY');

/** "3:07 pm" */
export const getTimeOfDay = (date: DateInput) => write(date, 'h:mm a');

/** "Mar 2024" */
export const getMonthYearFromDateTime = (date: DateInput) => write(date, 'MMM YYYY');

/**
 * Age of a post, comment or ad: "5 min", "3 h", "2 d", "4 w", "11 m" (months), "1 y". It never
 * falls below "1 min", also for a time ahead of the phone's clock.
 */
export function getDifferenceInDates(time: DateInput): string {
  const now = dayjs();
  const then = read(time);
  const elapsed = now.valueOf() - then.valueOf();
  const count = (unit: number) => Math.floor(elapsed / unit);

  if (!(elapsed >= minute)) return '1 min';
  if (elapsed < hour) return `${count(minute)} min`;
  if (elapsed < day) return `${count(hour)} h`;
  if (elapsed < 7 * day) return `${count(day)} d`;
  if (elapsed < 35 * day) return `${count(7 * day)} w`;

  const months = now.diff(then, 'month');
  return months < 12 ? `${months} m` : `${Math.floor(months / 12)} y`;
}

/** Whole days from one date to another, cut towards zero; negative when `to` is the earlier one. */
export function getDifferenceInDays(from: DateInput, to: DateInput): number {
  // "|| 0" also turns the −0 of a few hours back into a plain 0.
  return Math.trunc((read(to).valueOf() - read(from).valueOf()) / day) || 0;
}
