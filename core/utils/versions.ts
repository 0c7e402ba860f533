/** True when version `a` is lower than version `b`; a missing part counts as 0. */
export function versionCompare(a: unknown, b: unknown): boolean {
  if (typeof a !== 'string' || typeof b !== 'string') return false;
  const left = a.split('.');
  const right = b.split('.');
  for (let part = 0; part < Math.max(left.length, right.length); part += 1) {
    // A part without leading digits has no value (NaN), and no comparison with it holds.
    const x = parseInt(left[part] || '0', 10);
    const y = parseInt(right[part] || '0', 10);
    if (x > y) return false;
    if (x < y) return true;
  }
  return false;
}
