/**
 * Between the rows of a paged list stand promotions: the first after row 3, 4 or 5, and one more a
 * page further on. Drawn once for each list when its module loads, so it is the same all day long.
 */
export const drawFirstInsert = (): number => Math.floor(Math.random() * 3) + 3;

/** The number, from 0, of the promotion that follows the row; undefined where none does. */
export function getInsertAfterRow(
  row: number,
  firstInsert: number,
  pageSize: number,
): number | undefined {
  const distance = row - firstInsert;
  if (distance === 0) return 0;
  return distance > 0 && pageSize > 0 && distance % pageSize === 0
    ? distance / pageSize
    : undefined;
}
