type Fields = Record<string, unknown>;

/**
 * The fields that screens rely on, each with what it is when the service leaves it out. A field that
 * may be missing isn't named. The one entry of a list tells the shape of them all.
 */
export type Shape<Value> = Value extends readonly (infer Entry)[]
  ? readonly Shape<Entry>[]
  : Value extends object
    ? { readonly [Name in keyof Value]?: Shape<NonNullable<Value[Name]>> }
    : Value;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Some services send "70" for 70, and count ids that elsewhere are texts. */
function fitPlain(shape: unknown, answer: unknown): unknown {
  if (typeof answer === typeof shape) return answer;
  if (typeof shape === 'string' && typeof answer === 'number') return String(answer);
  if (typeof shape === 'number' && typeof answer === 'string' && answer.trim()) {
    const number = Number(answer);
    return Number.isFinite(number) ? number : shape;
  }
  return shape;
}

function fitAny(shape: unknown, answer: unknown): unknown {
  if (Array.isArray(shape)) {
    const entries: unknown[] = Array.isArray(answer) ? answer : [];
    const [entry] = shape;
    // Texts can count by their position; a gap among records is no record.
    return isRecord(entry)
      ? entries.filter(isRecord).map((one) => fitAny(entry, one))
      : entries.map((one) => fitAny(entry, one));
  }
  if (!isRecord(shape)) return fitPlain(shape, answer);
  const given = isRecord(answer) ? answer : {};
  const fields = Object.entries(shape).map(([name, inner]) => [name, fitAny(inner, given[name])]);
  return { ...given, ...Object.fromEntries(fields) };
}

/**
 * The answer with every field that its shape names, so that no screen has to look whether it is there.
 * What is missing, null or of another kind takes the value that stands in the shape.
 */
export const fit = <Value>(shape: Shape<NoInfer<Value>>, answer: unknown): Value =>
  fitAny(shape, answer) as Value;

const sent = new WeakMap<object, number>();

export function noteSent<List extends object>(list: List, count: number): List {
  sent.set(list, count);
  return list;
}

/** How many entries the service sent, also those that were no records: a short page is the last one. */
export const countSent = (list: readonly unknown[]): number => sent.get(list) ?? list.length;
