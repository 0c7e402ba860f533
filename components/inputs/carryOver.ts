import { isSame } from '@/core/utils';

type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isListOfRecords = (value: unknown): value is Fields[] =>
  Array.isArray(value) && value.every(isFields);

/** Forms send their words without the blanks around them. */
const asSent = (value: unknown) =>
  JSON.stringify(value, (_name, part) => (typeof part === 'string' ? part.trim() : part));

/** A market is known by its name, its id is that of a day's price. Files are known by their address. */
const nameOf = ({ market, id, mediaUrl }: Fields) => market ?? id ?? mediaUrl;
const namesOf = (items: unknown) => new Set(isListOfRecords(items) ? items.map(nameOf) : []);

/**
 * Lays what she has changed over the value as it is `now`, which others may have changed meanwhile. She
 * began with the first of `bases`; the others are what she has tried to save since, and may be what stands
 * there now. What she left alone follows. What others have changed too stays as it is now, unless she
 * `isWriting` at this moment. Of a list of records she takes out and adds. A field that `to` doesn't know is
 * as it is now.
 */
export function carryOver<Value>(
  bases: readonly unknown[],
  to: unknown,
  now: Value,
  isWriting = false,
): Value {
  if (to === undefined) return now;
  if (isFields(now) && isFields(to)) {
    const merged = Object.keys({ ...now, ...to }).map((name) => {
      const before = bases.map((base) => (isFields(base) ? base[name] : undefined));
      return [name, carryOver(before, to[name], now[name], isWriting)];
    });
    return Object.fromEntries(merged) as Value;
  }
  if (bases.some((base) => asSent(base) === asSent(now))) return to as Value;
  const [from] = bases;
  if (isListOfRecords(now) && isListOfRecords(to)) {
    const [wanted, present, begun] = [namesOf(to), namesOf(now), namesOf(from)];
    const wasThere = (item: Fields) => bases.some((base) => namesOf(base).has(nameOf(item)));
    const kept = now.filter((item) => wanted.has(nameOf(item)) || !wasThere(item));
    const added = to.filter((item) => !begun.has(nameOf(item)) && !present.has(nameOf(item)));
    return [...kept, ...added] as Value;
  }
  return isWriting && !isSame(from, to) ? (to as Value) : now;
}
