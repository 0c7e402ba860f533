/** Values of one event by name, as the caller gave them. */
export type Attributes = Record<string, unknown>;

/** Callers join a list into one text with this mark. */
const LIST_MARK = '::-';

const mapValues = <From, To>(values: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, change(value)]));

/** For the services that take lists: a joined text becomes its pieces again. */
export const toListForm = (attributes: Attributes): Attributes =>
  mapValues(attributes, (value) =>
    typeof value === 'string' && value.includes(LIST_MARK) ? value.split(LIST_MARK) : value,
  );

function toText(value: unknown): string {
  if (Array.isArray(value))
    return value.map((item) => (item == null ? '' : toText(item))).join(',');
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

/** For the services that take texts only. What has no value is left out. */
export const toTextForm = (attributes: Attributes): Record<string, string> =>
  mapValues(
    Object.fromEntries(Object.entries(attributes).filter(([, value]) => value != null)),
    toText,
  );
