/**
 * The pen that every picture of the app is drawn with: one palette, one line weight, round ends.
 * Sizes are in the units of the screen; the build renders them three times as large.
 */
export const ink = '#24352b';
export const green = '#298e4d';
export const pea = '#2a6049';
export const mid = '#4eaa6f';
export const lime = '#a8c35d';
export const mint = '#d9e9df';
export const cream = '#fbf5e6';
export const sand = '#f1dfbd';
export const orange = '#fa9527';
export const peach = '#ffd6a3';
export const gold = '#f4c444';
export const red = '#e75258';
export const soil = '#a9764c';
export const bark = '#7d5638';
export const sky = '#cfe7ee';
export const blue = '#5aa9c4';
export const stone = '#cfd6d0';
export const grey = '#8b958e';
export const plum = '#7c5a8c';
export const white = '#ffffff';

export const flat = 'stroke="none"';

export const path = (d, fill = 'none', more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d, colour, width) =>
  `<path d="${d}" fill="none"${colour ? ` stroke="${colour}"` : ''}${
    width ? ` stroke-width="${width}"` : ''
  }/>`;
export const circle = (x, y, r, fill = 'none', more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const oval = (x, y, rx, ry, fill = 'none', turn = 0, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" transform="rotate(${turn} ${x} ${y})" ${more}/>`;
export const box = (x, y, w, h, r = 0, fill = 'none', more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
export const dot = (x, y, r = 1.4, colour = ink) => circle(x, y, r, colour, flat);

/** Moves, turns and scales a piece; the line keeps the weight it has elsewhere. */
export const at = (x, y, piece, { turn = 0, scale = 1, flip = false, weight = 2 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})"${
    scale === 1 ? '' : ` stroke-width="${weight / scale}"`
  }>${piece}</g>`;

/** Thick strokes with one outline around all of them: limbs, stems, handles, letters. */
export const limbs = (strokes, colour, width, edge = 2, edgeColour = ink) => {
  const all = [strokes].flat();
  return (
    all.map((d) => line(d, edgeColour, width + 2 * edge)).join('') +
    all.map((d) => line(d, colour, width)).join('')
  );
};

/** A leaf that grows from x, y; 0 degrees points up. */
export const leaf = (x, y, length, turn = 0, fill = mid, fat = 0.42, vein = true) => {
  const w = length * fat;
  return at(
    x,
    y,
    path(
      `M0 0C${-w} ${-length * 0.25} ${-w} ${-length * 0.7} 0 ${-length}C${w} ${-length * 0.7} ${w} ${-length * 0.25} 0 0Z`,
      fill,
    ) + (vein ? line(`M0 0V${-length * 0.62}`) : ''),
    { turn },
  );
};

export const sprout = (x, y, size, fill = mid, other = lime) =>
  line(`M${x} ${y}V${y - size * 0.6}`) +
  leaf(x, y - size * 0.45, size * 0.62, -58, fill, 0.42, false) +
  leaf(x, y - size * 0.6, size * 0.62, 52, other, 0.42, false);

/** Closes a drawing into an SVG document. */
export const drawing = (width, height, piece, { weight = 2, colour = ink } = {}) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${piece}</g></svg>`;
