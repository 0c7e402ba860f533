/** The four distances that the spacing and position entries of `globalStyles` are made of. */
export const spacing = { L: 20, M: 15, SM: 10, XS: 5 } as const;

/** Smallest width and height of anything that can be tapped. */
export const touchTarget = 44;

/** Hit slop that brings a control drawn `width` × `height` up to the touch target. */
export function hitSlopFor(width: number, height = width) {
  const missing = (length: number) => Math.max(0, Math.ceil((touchTarget - length) / 2));
  return {
    top: missing(height),
    bottom: missing(height),
    left: missing(width),
    right: missing(width),
  };
}
