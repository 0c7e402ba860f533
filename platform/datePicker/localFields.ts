const two = (value: number) => String(value).padStart(2, '0');

/** The day or time of a date as an input element holds it, in local time. */
export const toField = (date: Date, mode: 'date' | 'time') =>
  mode === 'time'
    ? `${two(date.getHours())}:${two(date.getMinutes())}`
    : `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** The same to read: day, month, year, as everywhere in the app. */
export const toShown = (field: string, mode: 'date' | 'time') =>
  mode === 'time' ? field : field.split('-').reverse().join('/');

/** The other way round; what the field doesn't hold stays as it is in `base`. Null when empty. */
export function fromField(text: string, mode: 'date' | 'time', base: Date): Date | null {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) {
    return null;
  }
  const date = new Date(base);
  if (mode === 'time') {
    date.setHours(first, second, 0, 0);
  } else {
    date.setFullYear(first, second - 1, third ?? 1);
  }
  return date;
}
