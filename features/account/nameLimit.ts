/** How long a name may become. A longer one that is there already is kept whole. */
export const getNameLimit = (name: string): number => Math.max(20, name.length);
