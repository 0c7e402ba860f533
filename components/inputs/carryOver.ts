import { isSame } from '@/core/utils';

type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isListOfRecords = (value: unknown): value is Fields[] =>
  Array.isArray(value) && value.every(isFields);

/** A market is known by its name, its id is that of a day's price. Files are known by their address. */
const nameOf = ({ market, id, mediaUrl }: Fields) => market ?? id ?? mediaUrl;
const namesOf = (items: unknown) => new Set(isListOfRecords(items) ? items.map(nameOf) : []);

/**
 * Lays what she has changed over the value as it is `now`, which others may have changed meanwhile. She
 * went from `from` to `to`. What she left alone follows. What has changed on both sides stays as it is now,
 * unless hers is the newest (`isNewest`). Of a list of records she takes out and adds. A field that `to`
 * doesn't know is as it is now.
 */
export function carryOver<Value>(from: unknown, to: unknown, now: Value, isNewest = false): Value {
  if (to === undefined || isSame(from, to)) return now;
  if (isFields(now) && isFields(to)) {
    const before = isFields(from) ? from : {};
    const fields = Object.keys({ ...now, ...to });
    const merged = fields.map((name) => [
      name,
      carryOver(before[name], to[name], now[name], isNewest),
    ]);
    return Object.fromEntries(merged) as Value;
  }
  if (isSame(from, now)) return to as Value;
  if (!isListOfRecords(now) || !isListOfRecords(to)) return isNewest ? (to as Value) : now;
  const [before, wanted, present] = [from, to, now].map(namesOf) as [
    Set<unknown>,
    Set<unknown>,
    Set<unknown>,
  ];
  const kept = now.filter((item) => wanted.has(nameOf(item)) || !before.has(nameOf(item)));
  const added = to.filter((item) => !before.has(nameOf(item)) && !present.has(nameOf(item)));
  return [...kept, ...added] as Value;
}
