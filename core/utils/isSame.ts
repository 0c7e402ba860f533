/** Compares what can be written to the disk, also when one of the two has been there since. */
export const isSame = (one: unknown, other: unknown): boolean =>
  one === other || JSON.stringify(one) === JSON.stringify(other);
