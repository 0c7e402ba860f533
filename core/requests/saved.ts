import type { Shape } from './fit';

/** A record's id, with what is known of it now. A deleted one leaves the lists. */
export type Saved<Item> = { id: string; isDeleted?: boolean } & Partial<Item>;

/** What the service has said of single records in this run of the app, oldest first. */
const news: { shape: unknown; change: Saved<object> }[] = [];

/**
 * Notes what the service has confirmed of one record: answers that are on their way may be older. The
 * records of a kind are those that are read with the same `shape`. The copies in the store are changed by
 * the save's action.
 */
export function noteSaved<Item>(shape: Shape<NoInfer<Item>>, change: Saved<Item>): void {
  news.push({ shape, change });
}

/** Begins a read. What it returns brings the answer up to what was confirmed since. */
export function beginRead(shape: unknown): <Item>(records: Item[]) => Item[] {
  const begun = news.length;
  return (records) => {
    const latest = new Map<string, Saved<object>>();
    for (const { shape: kind, change } of news.slice(begun)) {
      const id = String(change.id);
      if (kind === shape) latest.set(id, { ...latest.get(id), ...change });
    }
    if (!latest.size) return records;
    return records.flatMap((record) => {
      const change = latest.get(String((record as Partial<Saved<object>>).id));
      if (!change) return record;
      return change.isDeleted ? [] : { ...record, ...change, id: (record as { id: string }).id };
    });
  };
}
