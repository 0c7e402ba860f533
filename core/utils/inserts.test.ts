/*
 * Checks which rows are followed by a promotion, and its number; a page size of 0 leaves only the
 * first.
 */
import { getInsertAfterRow } from './inserts';

test.each([
  [4, 10, { 4: 0, 14: 1, 24: 2 }],
  [3, 10, { 3: 0, 13: 1, 23: 2 }],
  [5, 12, { 5: 0, 17: 1 }],
  [5, 0, { 5: 0 }],
])('promotions from row %d on, with pages of %d', (first, pageSize, expected) => {
  // Rows end at 27, so for 5 and 12 the third, after row 29, is not reached.
  const rows = Array.from({ length: 28 }, (_, row) => [
    row,
    getInsertAfterRow(row, first, pageSize),
  ]);
  expect(Object.fromEntries(rows.filter(([, insert]) => insert !== undefined))).toEqual(expected);
});
