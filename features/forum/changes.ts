/** A question or comment, or what has changed of it. */
interface Change {
  id: string;
}

/** For each answer on its way, what has changed since it was asked for. */
const waiting = new Set<Change[]>();

/** To be told of whatever the service has just said of one record: answers on their way may be older. */
export function noteChange<Item extends Change>(change: Change & Partial<Item>): void {
  for (const changes of waiting) changes.push(change);
}

/** Reads records. What was learnt of one of them meanwhile holds over the answer. */
export async function readCurrent<Item extends Change>(
  read: () => Promise<Item[]>,
): Promise<Item[]> {
  const changes: Change[] = [];
  waiting.add(changes);
  try {
    const records = await read();
    for (const change of changes) {
      const record = records.find(({ id }) => id === change.id);
      if (record) Object.assign(record, change);
    }
    return records;
  } finally {
    waiting.delete(changes);
  }
}
