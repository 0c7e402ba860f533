import type { Call } from './frame';

/** The part of a list that a call asks for. An empty one ends the list. */
export const takePage = <Item>(
  items: readonly Item[],
  { pageNum, pageSize }: Call['query'],
): Item[] => {
  const start = (Number(pageNum) - 1) * Number(pageSize);
  return items.slice(start, start + Number(pageSize));
};
