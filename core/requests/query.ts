export type QueryValue = string | number | boolean | null | undefined;
export type QueryValues = Record<string, QueryValue | readonly QueryValue[]>;

/** Keeps letters, digits and "-_.~" only; `encodeURIComponent` alone leaves five marks as they are. */
export const encodeQueryValue = (value: QueryValue): string =>
  encodeURIComponent(value ?? '').replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/**
 * "?name=value&…" in the order given. A list keeps its commas, `undefined` leaves the parameter out,
 * `null` sends it empty.
 */
export function buildQuery(values: QueryValues): string {
  const pairs = Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const text = Array.isArray(value)
        ? value.map(encodeQueryValue).join(',')
        : encodeQueryValue(value as QueryValue);
      return `${name}=${text}`;
    });
  return pairs.length ? `?${pairs.join('&')}` : '';
}
