import { recordErrorHandler } from '@/core/errors';

/** Fills the last line of a grid; drawn as an empty cell. */
export interface BlankCell {
  id: string;
  empty: true;
}

/** A copy of the list without what is missing in it, padded with blank cells to whole lines. */
export function formatFlatListData<Item>(
  list: readonly Item[],
  columns: number,
): (Item | BlankCell)[] | undefined {
  try {
    const cells: (Item | BlankCell)[] = list.filter((item) => item !== null && item !== undefined);
    const inLastLine = cells.length % columns;
    for (let cell = inLastLine; cell > 0 && cell < columns; cell += 1) {
      cells.push({ id: `blankId-${cell}`, empty: true });
    }
    return cells;
  } catch (error) {
    recordErrorHandler(error, 'formatFlatListData');
    return undefined;
  }
}
