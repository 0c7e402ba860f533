/**
 * What the farmer changes of a choice that the service holds. Each change says what she wants, so it
 * stays right when the held choice changes meanwhile: after a save whose answer was lost, or another one.
 */
export interface Change<Item> {
  item: Item;
  isChosen: boolean;
}

type GetKey<Item> = (item: Item) => string;

export const addChange = <Item>(
  changes: readonly Change<Item>[],
  change: Change<Item>,
  getKey: GetKey<Item>,
): Change<Item>[] => [
  ...changes.filter(({ item }) => getKey(item) !== getKey(change.item)),
  change,
];

/** What is chosen now: the held ones that she hasn't touched, then those that she has added. */
export const applyChanges = <Item>(
  held: readonly Item[],
  changes: readonly Change<Item>[],
  getKey: GetKey<Item>,
): Item[] => [
  ...held.filter((one) => !changes.some(({ item }) => getKey(item) === getKey(one))),
  ...changes.filter(({ isChosen }) => isChosen).map(({ item }) => item),
];
