/** Icons of 24 units: bars, buttons and rows. `size` names those drawn larger than that. */
import * as pen from './pen.mjs';

/**
 * Only the names taken here can be used bare while icons is being built. The second group, with
 * at, limbs and gold, is declared below icons, and reading one of them earlier throws a
 * ReferenceError. That is why clap goes through pen.at and pen.limbs.
 */
const { line, path, circle, dot, box, pea, white, green, orange, red, mid, lime } = pen;

const quiet = '#707070';
const faint = '#c2c2c2';

/**
 * The piece is always drawn in a 24-unit square; size changes only the width and height reported
 * beside the SVG, so a 70-wide camera button still uses coordinates from 0 to 24. The colour is
 * the stroke inherited by pieces that set none of their own. Fills and dots do not follow it and
 * must be given their colour in the piece.
 */
const icon = (piece, colour = pea, size = 24) => ({
  width: size,
  height: size,
  svg: pen.drawing(24, 24, piece, { weight: 1.7, colour }),
});

/**
 * The foot of the stem is at x, y, and the sprout reaches 7 units up, 3.9 to the left and 3.6 to
 * the right. It sets no stroke, so a surrounding group can colour it. It must stay a single path
 * element: chooseDateIcon adds its transform by replacing the first path tag only, so a second
 * element would keep its full size.
 */
const smallSprout = (x, y) =>
  line(
    `M${x} ${y}v-3.6M${x} ${y - 2.6}c0-2.1-1.5-3.3-3.9-3.3 0 2.2 1.6 3.3 3.9 3.3M${x} ${y - 3.6}c0-2.2 1.4-3.4 3.6-3.4 0 2.3-1.4 3.4-3.6 3.4`,
  );

/** The bottom tabs: filled in the colour of the active label, drawn in the grey of the others. */
const tabs = {
  // In each of these functions f is the fill of the main shape and d the colour of the details on
  // it. The string 'none' for f also selects the outlined door here; the filled house gets a door
  // without a stroke, cut out of it in d.
  home: (f, d) =>
    path('M3.4 11 12 3.6 20.6 11h-2v8.2a1.3 1.3 0 0 1-1.3 1.3H6.7a1.3 1.3 0 0 1-1.3-1.3V11Z', f) +
    (f === 'none'
      ? line('M9.7 20.3v-4.6a1 1 0 0 1 1-1h2.6a1 1 0 0 1 1 1v4.6')
      : path('M9.3 20.6v-4.9a1.3 1.3 0 0 1 1.3-1.3h2.8a1.3 1.3 0 0 1 1.3 1.3v4.9Z', d, pen.flat)),
  pranel: (f, d) =>
    path(
      'M5 4.2h14A1.8 1.8 0 0 1 20.8 6v9.4a1.8 1.8 0 0 1-1.8 1.8h-6.3l-4.6 3.6v-3.6H5a1.8 1.8 0 0 1-1.8-1.8V6A1.8 1.8 0 0 1 5 4.2Z',
      f,
    ) + `<g stroke="${d}">${smallSprout(12.1, 14)}</g>`,
  // The stalk is two lines meeting at 9, 15.2. The outer one takes the icon's stroke, while the
  // inner one lies on the leaf and takes d, because in the stroke colour it would vanish against
  // the filled leaf.
  doctor: (f, d) =>
    line(
      'M3.5 8V5.2a1.7 1.7 0 0 1 1.7-1.7H8M16 3.5h2.8a1.7 1.7 0 0 1 1.7 1.7V8M20.5 16v2.8a1.7 1.7 0 0 1-1.7 1.7H16M8 20.5H5.2a1.7 1.7 0 0 1-1.7-1.7V16',
    ) +
    path('M8.4 15.8C6.2 10.6 10 7 17 7c.4 6.6-3.4 10.6-8.6 8.8Z', f) +
    line('M6.8 17.4 9 15.2') +
    line('M9 15.2l4-4', d),
  // The awning's lower edge runs back from x 20.9 in three half circles of 5.93, 5.94 and 5.93,
  // ending at 3.1. The scallops therefore meet at 14.97 and 9.03, which is where the two seams
  // start; move one and the other has to follow.
  bazaar: (f, d) =>
    line('M4.7 12.3v6.9a1.3 1.3 0 0 0 1.3 1.3h12a1.3 1.3 0 0 0 1.3-1.3v-6.9') +
    path(
      'M5.3 3.8h13.4l2.2 5.4a2.97 2.97 0 0 1-5.93 0 2.97 2.97 0 0 1-5.94 0 2.97 2.97 0 0 1-5.93 0Z',
      f,
    ) +
    line('M9.03 9.2l.9-5.2M14.97 9.2l-.9-5.2', d) +
    line('M9.6 20.3v-3.6a1 1 0 0 1 1-1h2.8a1 1 0 0 1 1 1v3.6'),
  store: (f, d) =>
    path('M5.6 7.8h12.8l1.3 11a1.5 1.5 0 0 1-1.5 1.7H5.8a1.5 1.5 0 0 1-1.5-1.7Z', f) +
    line('M8.6 7.6v-.7a3.4 3.4 0 0 1 6.8 0v.7') +
    `<g stroke="${d}">${line('M9.7 17.2c-1.1-3.5 1-5.7 5.4-5.7.3 4.2-2.1 6.5-5.4 5.7ZM9.7 17.2l2.6-2.7')}</g>`,
};
/**
 * Returns the filled icon first and the outlined one second, and the destructuring below relies on
 * that order. In the outlined version details and strokes share the same grey, so d has no visible
 * effect of its own there.
 */
const tab = (name) => [icon(tabs[name](pea, white), pea), icon(tabs[name]('none', quiet), quiet)];
const [homeIcon, homeOutlineIcon] = tab('home');
const [ravkoPranelIcon, ravkopranelOutlineIcon] = tab('pranel');
const [cropDoctorIcon, cropdoctorOutlineIcon] = tab('doctor');
const [ravkoBazarIcon, ravkobazarOutlineIcon] = tab('bazaar');
const [vivuDavedIcon, vivudavedOutlineIcon] = tab('store');

/**
 * Each finger is drawn with its own outline, so a later one overlaps its neighbour. The palm then
 * goes on without a stroke to hide the outlined finger ends, and an open line puts back the edge
 * around the hand but not across the knuckles. The three short strokes are added outside the
 * group, so they are neither turned nor scaled with the hand.
 */
const clap = (skin, edge) => {
  // The edge of 1.25 is added on both sides, so the outline beneath is 2.1 + 2 * 1.25 = 4.6 wide
  // and the skin stroke covers its middle 2.1.
  const finger = (d) => pen.limbs(d, skin, 2.1, 1.25, edge);
  return (
    pen.at(
      11.2,
      13.4,
      ['M5.4 4.5 8 .2', 'M3.7 1V-5.3', 'M1.1 0v-7.7', 'M-1.5 0v-7.3', 'M-4 1v-5.2']
        .map(finger)
        .join('') +
        path('M-5.05 1h9.8l.5 3.6c0 3-2.4 4.8-5.2 4.8s-5.1-1.9-5.1-4.7Z', skin, pen.flat) +
        line('M-5.6 0v4.8c0 3.2 2.5 5.1 5.6 5.1 2.9 0 4.9-1.3 6.2-3.9', edge, 1.25),
      { turn: -32, scale: 0.93, weight: 1.7 },
    ) + line('M14.7 2.2l-.3 2M18.3 3.3l-1.2 1.7M20.9 6.3l-1.9 1', edge, 1.4)
  );
};
const phone =
  'M7.6 3.8 9.4 4a1.2 1.2 0 0 1 1 .9l.6 2.9a1.3 1.3 0 0 1-.5 1.3L9 10.3a11 11 0 0 0 4.7 4.7l1.2-1.5a1.3 1.3 0 0 1 1.3-.5l2.9.6a1.2 1.2 0 0 1 .9 1l.2 1.8a3 3 0 0 1-3 3.3C10.4 19.7 4.3 13.6 4.3 6.8a3 3 0 0 1 3.3-3Z';
/**
 * The handset is shrunk to 0.54, which would thin the inherited line of 1.7 to about 0.9. The
 * group's own width of 2.6 brings it to 2.6 * 0.54, about 1.4, so it stays legible inside the
 * bubble.
 */
const chat = (fill) =>
  path('M12 3.4a8.6 8.6 0 0 0-7.4 13l-1.2 4.2 4.3-1.2A8.6 8.6 0 1 0 12 3.4Z', fill) +
  `<g transform="translate(5.6 5.5) scale(.54)" stroke-width="2.6">${line(phone)}</g>`;
const bin = line(
  'M4.5 6.5h15M9.3 6.3V4.8a1.2 1.2 0 0 1 1.2-1.2h3a1.2 1.2 0 0 1 1.2 1.2v1.5M6.2 6.7l.8 12.4a1.5 1.5 0 0 0 1.5 1.4h7a1.5 1.5 0 0 0 1.5-1.4l.8-12.4M10.2 10.5l.2 6M13.8 10.5l-.2 6',
);
const pencil = 'M4 20l.9-4.2L15.7 5a1.8 1.8 0 0 1 2.5 0l.8.8a1.8 1.8 0 0 1 0 2.5L8.2 19.1Z';
const photo =
  box(3.5, 4.5, 17, 15, 2.2) +
  circle(8.6, 9.4, 1.5) +
  line('M4 17.2l4.2-3.7 3 2.6 4.5-4.6 4.6 4.5');
/**
 * The round head has its centre at 12, 10 and a radius of 6.9; locationIcon puts its inner circle
 * on that same centre.
 */
const pin =
  'M12 21c-4.6-4.6-6.9-8.1-6.9-11A6.9 6.9 0 0 1 12 3.1 6.9 6.9 0 0 1 18.9 10c0 2.9-2.3 6.4-6.9 11Z';
/**
 * The rule at 9.7 and the lower edge at 20.5 leave the space that chooseDateIcon fills. Its
 * sprout, with its foot at 17.6, is scaled by 0.89 and moved down by 1.9 and 0.9, so it ends up
 * between about 12.2 and 18.5.
 */
const calendar = box(4, 5, 16, 15.5, 2) + line('M4.2 9.7h15.6M8.3 3.2v3.2M15.7 3.2v3.2');
/**
 * One fill goes to the top left and bottom right squares, the other to the remaining diagonal.
 * Both margins are 3.8 and the gap is 2.8, which keeps the group centred in 24 units.
 */
const fourSquares = (f, g) =>
  box(3.8, 3.8, 6.8, 6.8, 1.7, f) +
  box(13.4, 3.8, 6.8, 6.8, 1.7, g) +
  box(3.8, 13.4, 6.8, 6.8, 1.7, g) +
  box(13.4, 13.4, 6.8, 6.8, 1.7, f);
/**
 * The centre is x, y and r reaches to the outer tips. The inner corners lie at 0.48 of r; a larger
 * share makes the star plumper, a smaller one more spiky.
 */
const star = (x, y, r, fill) => {
  const points = Array.from({ length: 10 }, (_, i) => {
    // Steps of 36 degrees, starting a quarter turn back so that the first tip points up, as y
    // grows downwards. For star(12, 9.2, 3) point 0 is 12.00 6.20, and point 1, at -54 degrees and
    // a distance of 1.44, is 12.85 8.04.
    const a = (Math.PI * i) / 5 - Math.PI / 2;
    const d = i % 2 ? r * 0.48 : r;
    return `${(x + d * Math.cos(a)).toFixed(2)} ${(y + d * Math.sin(a)).toFixed(2)}`;
  });
  return path(`M${points.join('L')}Z`, fill);
};
/**
 * The corners are 4, 7.2, then 12, 3.6, then 20, 7.2, and the same mirrored below.
 * estimatedAffectedAreaIcon repeats the lower right corners, 20, 16.8 and 12, 20.4, in its red
 * quarter, and both area icons end their cross 0.2 inside the outline, so these shapes have to
 * change together.
 */
const plotCorners = 'M4 7.2 12 3.6l8 3.6v9.6l-8 3.6-8-3.6Z';
/**
 * The ring carries its own stroke, so the icon's colour does not reach it. With half its width it
 * ends at 11.4, inside the 24-unit square, and a gap of 1.5 remains between it and the disc.
 */
const shutter = (ring, fill) =>
  circle(12, 12, 10.8, 'none', `stroke="${ring}" stroke-width="1.2"`) +
  circle(12, 12, 8.7, fill, pen.flat);

/**
 * Within a piece the order is the painting order: the white wheels of trackShipmentIcon come last
 * to cover the lines of the van behind them. Dots in the white icons name white explicitly, as
 * their default is the dark ink.
 */
export const icons = {
  homeIcon,
  homeOutlineIcon,
  ravkoPranelIcon,
  ravkopranelOutlineIcon,
  cropDoctorIcon,
  cropdoctorOutlineIcon,
  ravkoBazarIcon,
  ravkobazarOutlineIcon,
  vivuDavedIcon,
  vivudavedOutlineIcon,

  // Toasts: white, on a block in the colour of the kind.
  noteIcon: icon(circle(12, 12, 8.8) + line('M12 11.3v5') + dot(12, 7.9, 1.15, white), white),
  successIcon: icon(circle(12, 12, 8.8) + line('M8 12.3l2.8 2.8 5.3-5.7'), white),
  warningIcon: icon(
    path('M10.5 4.3a1.7 1.7 0 0 1 3 0l7 12.8a1.7 1.7 0 0 1-1.5 2.5H5a1.7 1.7 0 0 1-1.5-2.5Z') +
      line('M12 9.3v4.2') +
      dot(12, 16.5, 1.1, white),
    white,
  ),
  errorIcon: icon(circle(12, 12, 8.8) + line('M9 9l6 6M15 9l-6 6'), white),

  clapIcon: icon(clap('#ffe3bf', orange)),
  unClapIcon: icon(clap(white, quiet)),
  commentIcon: icon(
    line(
      'M5 4.6h14a1.7 1.7 0 0 1 1.7 1.7v9a1.7 1.7 0 0 1-1.7 1.7h-6.3l-4.5 3.4V17H5a1.7 1.7 0 0 1-1.7-1.7v-9A1.7 1.7 0 0 1 5 4.6ZM7.7 9.1h8.6M7.7 12.6h5.6',
    ),
    quiet,
  ),
  callIcon: icon(path(phone), green),
  callIconDisabled: icon(path(phone), faint),
  whatsappIcon: icon(chat('none'), green),
  whatsappIconDisabled: icon(chat('none'), faint),
  editIcon: icon(path(pencil) + line('M13.7 7l3.3 3.3'), green),
  deleteIcon: icon(bin, red),
  farmerIcon: icon(
    line(
      'M8.5 8.5v1a3.5 3.5 0 0 0 7 0v-1M4.9 8.2h14.2M8.2 8c0-2.9 1.5-4.5 3.8-4.5s3.8 1.6 3.8 4.5M4.8 20.3c.4-3.7 3.2-5.5 7.2-5.5s6.8 1.8 7.2 5.5',
    ),
    quiet,
  ),
  multiBadgeIcon: icon(
    circle(12, 9.2, 5.9, '#fde3b9') +
      star(12, 9.2, 3, orange) +
      line('M8.3 14l-1.3 6.8 5-2.6 5 2.6-1.3-6.8'),
    orange,
  ),
  weightBalanceIcon: icon(
    line('M12 4v16M8 20.3h8M5 6.6 12 5l7 1.6') +
      path(
        'M2.6 13.3 5.1 7l2.5 6.3a2.6 2.6 0 0 1-5 0ZM16.4 13.3 18.9 7l2.5 6.3a2.6 2.6 0 0 1-5 0Z',
        '#e7f0d3',
      ),
  ),
  humidityIcon: icon(
    path('M12 3.2c4 4.6 6.2 8 6.2 11a6.2 6.2 0 0 1-12.4 0c0-3 2.2-6.4 6.2-11Z', '#cfe7ee') +
      line('M9.2 14.6a2.9 2.9 0 0 0 2.6 2.7'),
    '#3f8ca8',
  ),
  trackShipmentIcon: icon(
    path('M2.8 6h11.4v10.8H2.8Z', '#d9e9df') +
      path('M14.2 9.7h3.7l3.3 3.7v3.4h-7Z', white) +
      circle(7.2, 17.6, 2.1, white) +
      circle(17.1, 17.6, 2.1, white),
  ),
  addCropDetailIcon: icon(
    line(
      'M4 20.4h9.5M10 20.4V12M10 14.5c0-3.5-2.4-5.4-6.4-5.4 0 3.6 2.5 5.4 6.4 5.4M10 12.2c0-3.9 2.2-6.4 6.4-6.4 0 4-2.3 6.4-6.4 6.4M18.2 12.5v6M15.2 15.5h6',
    ),
  ),
  chooseDateIcon: icon(
    calendar +
      `<g transform="translate(0 .9)">${smallSprout(12.1, 17.6).replace('<path', '<path transform="translate(1.3 1.9) scale(.89)"')}</g>`,
  ),
  allCategoriesIcon: icon(fourSquares('#c4e0d2', '#ffe3c0'), pea, 40),
  locationIcon: icon(path(pin) + circle(12, 10, 2.4), white),
  estimatedCropAreaIcon: icon(path(plotCorners, '#e2efc8') + line('M12 3.8v16.4M4.2 12h15.6')),
  estimatedAffectedAreaIcon: icon(
    path(plotCorners, '#e2efc8') +
      path('M12 12h8v4.8l-8 3.6Z', '#f6b5a9') +
      line('M12 3.8v16.4M4.2 12h15.6'),
  ),
  openAccountIcon: icon(
    line('M3.6 9.3 12 4l8.4 5.3ZM6 12v5.6M10 12v5.6M14 12v5.6M18 12v5.6M3.8 20.3h16.4'),
    white,
  ),

  // The camera's own buttons, white over the picture.
  helpIcon: icon(
    circle(12, 12, 8.8) +
      line('M9.5 9.6a2.6 2.6 0 1 1 3.7 2.4c-.8.4-1.2.9-1.2 1.8') +
      dot(12, 16.6, 1.1, white),
    white,
  ),
  recentPostsIcon: icon(line('M4.3 8.6A8.6 8.6 0 1 1 3.4 12M4 4.3v4.5h4.5M12 7.5V12l3.2 2'), white),
  galleryIcon: icon(photo, white),
  cameraButtonIcon: icon(shutter(white, white), white, 70),
  cameraDisabledButtonIcon: icon(
    shutter('#8b958e', '#8b958e') + line('M6.5 17.5l11-11', white),
    white,
    70,
  ),
};

/** Icons of 48 units in colour: the home screen's tiles and the loans. */
const { ink, oval, leaf, at, limbs, cream, sand, peach, gold, soil, mint, sky, blue, stone } = pen;
const tile = (piece, size = 48) => ({
  width: size,
  height: size,
  svg: pen.drawing(48, 48, piece, { weight: 1.9 }),
});

/**
 * The sign is designed for a radius of 7.5 and scaled from there, with its line held at 1.6: for a
 * radius of 24 the scale is 3.2 and the group's stroke 0.5. At exactly 7.5 the scale is 1, so at
 * sets no width and the sign takes the line of the surrounding drawing instead.
 */
export const coin = (x, y, r) =>
  circle(x, y, r, gold) +
  at(x, y, line('M-2.8-3.6h5.6M-2.8-1h5.6M-2.8-3.6c4.5 0 4.5 5 0 5l3.8 3.6'), {
    scale: r / 7.5,
    weight: 1.6,
  });
const wheel = (x, y, r) => circle(x, y, r, '#5b6a61') + circle(x, y, r * 0.42, cream);
/**
 * Both wheels stand on the same ground, 33.5 + 8.3 = 41.8 and 36.7 + 5.1 = 41.8, so a changed
 * radius needs a changed centre. They are added last to cover the lower edge of the body.
 */
export const tractor =
  path('M21 23h15.5a3 3 0 0 1 3 3v7H21Z', red) +
  path('M8.5 10.5h14v13l4 3V33H10Z', mint) +
  line('M6.5 10.5h18M34 23v-8.5M28 27h7') +
  wheel(15.5, 33.5, 8.3) +
  wheel(36, 36.7, 5.1);
/**
 * One coin, shared by two loan tiles. It has to be the last piece of a tile to lie on top of the
 * picture.
 */
const coinStack = coin(36.5, 36.5, 7.5);
/**
 * Drawn around 0, 0 with the head up, then turned and scaled as a whole. Legs and feelers come
 * first so that head and body hide their inner ends; the middle line and the spots come after the
 * body, or its fill would cover them.
 */
export const beetle = (x, y, scale, turn) =>
  at(
    x,
    y,
    line(
      'M-6-4-9.5-6.5M-6.5 1h-4.5M-6 5.5l-3.5 3M6-4l3.5-2.5M6.5 1H11M6 5.5l3.5 3M-2-9.5-4-12.5M2-9.5l2-3',
    ) +
      circle(0, -6.5, 3.9, ink) +
      oval(0, 2, 6.8, 8, red) +
      line('M0-5.5V9.8') +
      dot(-3.2, 0, 1.3) +
      dot(3.2, 0, 1.3) +
      dot(-2.8, 5, 1.2) +
      dot(2.8, 5, 1.2),
    { scale, turn, weight: 1.9 },
  );
/**
 * Unscaled it is 35 high and centred on 0, 0; at 1.22 that makes 42.7, which placed at 24 leaves
 * about 2.6 units free above and below in a tile.
 */
const shield = (x, y, fill) =>
  at(
    x,
    y,
    path(
      'M0-17.5c4.8 3.4 9.5 4.7 14.5 5V-1C14.5 8.5 8.5 14 0 17.5-8.5 14-14.5 8.5-14.5-1v-11.5c5-.3 9.7-1.6 14.5-5Z',
      fill,
    ),
    { scale: 1.22, weight: 1.9 },
  );

const cropLoan = path('M5 39c5-6 33-6 38 0v3.5H5Z', soil) + pen.sprout(18, 36, 25);
const house =
  path('M7 22 24 8l17 14', 'none') +
  path('M11.5 19v20.5h25V19L24 8.8Z', cream) +
  path('M20 39.5V29a1.5 1.5 0 0 1 1.5-1.5h5A1.5 1.5 0 0 1 28 29v10.5', peach) +
  limbs('M7.5 22.5 24 9l16.5 13.5', orange, 2.4, 1.9);

/**
 * These are finished tiles, not bare pieces, and media.mjs turns each key into a file name, so
 * renaming a key renames its picture. The awning of businessLoanIcon follows the same rule as the
 * bazaar tab: four arcs of 9.25 run from 42.5 back to 5.5, and the seams start at 33.25, 24 and
 * 14.75.
 */
export const loans = {
  goldLoanIcon: tile(
    path('M12 21h10l3 9H9Z', gold) +
      path('M26 21h10l3 9H23Z', gold) +
      path('M19 10h10l3 9H16Z', gold) +
      path('M5 33h38v5.5a1.5 1.5 0 0 1-1.5 1.5h-35A1.5 1.5 0 0 1 5 38.5Z', mint),
  ),
  cropLoanIcon: tile(cropLoan + coinStack),
  tractorLoanIcon: tile(at(0, -1, tractor)),
  personalLoanIcon: tile(
    path('M6 41c.8-8.5 6.3-12.5 14.5-12.5S34 32.5 35 41Z', mid) +
      circle(20.5, 16.5, 8.3, peach) +
      path(
        'M12.3 15c0-6.5 3.5-9.5 8.2-9.5s8.2 3 8.2 9.5c-5 0-7-1-9-3.5-1.5 2.5-4 3.5-7.4 3.5Z',
        ink,
      ) +
      coinStack,
  ),
  homeLoanIcon: tile(house),
  twoWheelerLoanIcon: tile(
    wheel(11.5, 34, 6.8) +
      wheel(37, 34, 6.8) +
      limbs('M32 13.5l5 20', stone, 1.8, 1.5) +
      path('M12 33c.5-7 4.5-9 9-9h3c3 0 5-2 7.5-5l2.5 6.5c-3.5 5-6 8.5-11 8.5H12Z', orange) +
      path('M10.5 21.5h12.5l-1 3.5H13Z', ink) +
      line('M27.5 12.5l5 .8 4-1.2'),
  ),
  fourWheelerLoanIcon: tile(
    path('M10.5 22l4.3-8.3A4 4 0 0 1 18.4 11.5h12a4 4 0 0 1 3.4 2L38 22Z', sky) +
      line('M24.5 11.8V22') +
      path('M5 25.5A4 4 0 0 1 9 21.5h29a5 5 0 0 1 5 5v7.5H5Z', blue) +
      wheel(13.5, 34.2, 4.9) +
      wheel(34.5, 34.2, 4.9),
  ),
  businessLoanIcon: tile(
    path('M8.5 20h31v19.5h-31Z', cream) +
      path('M22 39.5V28.5h11.5v11', sky) +
      path('M12.5 28.5H18v5.5h-5.5Z', sky) +
      path(
        'M10 8.5h28l4.5 10a4.62 4.62 0 0 1-9.25 0 4.62 4.62 0 0 1-9.25 0 4.62 4.62 0 0 1-9.25 0 4.62 4.62 0 0 1-9.25 0Z',
        orange,
      ) +
      line('M14.75 18.5 17 8.7M24 18.5V8.7M33.25 18.5 31 8.7'),
  ),
};

/**
 * Pieces are layered from back to front. In cropDoctorTile the lens has a partly transparent white
 * fill, so the leaf drawn before it shows through; in pestCareTile the shield must precede the
 * beetle.
 */
export const tiles = {
  quorviaLoansIcon: tile(
    path('M6 19.5 24 8l18 11.5Z', mid) +
      box(6.5, 35.5, 35, 5, 1.2, mint) +
      [10.5, 20.5, 30.5].map((x) => box(x, 21, 6.5, 13.5, 0.5, cream)).join('') +
      coin(36.8, 34.5, 7.2),
  ),
  ravkoPranelTile: tile(
    path(
      'M20 20h20a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-2v5l-6-5H20a3 3 0 0 1-3-3V23a3 3 0 0 1 3-3Z',
      peach,
    ) +
      path(
        'M8 6.5h22a3 3 0 0 1 3 3v13a3 3 0 0 1-3 3H17l-6.5 5.5v-5.5H8a3 3 0 0 1-3-3v-13a3 3 0 0 1 3-3Z',
        white,
      ) +
      pen.sprout(19, 22, 14.5),
  ),
  ravkoBazaarTile: tile(
    path(
      'M22 6.5h15.5a4 4 0 0 1 4 4V26a4 4 0 0 1-1.2 2.8L27.8 41.3a4 4 0 0 1-5.6 0L6.7 25.8a4 4 0 0 1 0-5.6L19.2 7.7A4 4 0 0 1 22 6.5Z',
      orange,
    ) +
      circle(34, 14, 2.9, white) +
      at(21.5, 26.5, line('M-5.5-6.5h11M-5.5-2h11M-5.5-6.5c8.5 0 8.5 9 0 9L2.5 9', white, 2.4)),
  ),
  ravkoTivoranTile: tile(
    path('M36 15h4a2.5 2.5 0 0 1 2.5 2.5V37a3.5 3.5 0 0 1-7 0Z', sand) +
      path(
        'M5.5 11A2.5 2.5 0 0 1 8 8.5h25.5A2.5 2.5 0 0 1 36 11v26a3.5 3.5 0 0 0 3.3 3.5H9a3.5 3.5 0 0 1-3.5-3.5Z',
        white,
      ) +
      box(10.5, 14, 11, 9.5, 1, lime) +
      line('M26 15h5M26 19h5M26 23h5M10.5 29h20.5M10.5 34.3h14'),
  ),
  cropDoctorTile: tile(
    leaf(10, 39.5, 37, 38, mid, 0.4) +
      circle(30, 30, 9.5, '#ffffffd9') +
      line('M30 25.5v9M25.5 30h9', red, 2.6) +
      limbs('M37.2 37.2l5 5', orange, 2.6, 1.7),
  ),
  cropCareTile: tile(
    path(
      'M5.5 33.5c6-4 12-4 17 0h9.5c3 0 3 4.2 0 4.2l9-5c3-1.5 4.5 1.5 2.5 3.3C37 41.5 33 43 27 43H5.5Z',
      peach,
    ) + pen.sprout(25, 29.5, 27),
  ),
  pestCareTile: tile(shield(24, 24, mint) + beetle(24, 24.5, 0.92, 18)),
  reels: tile(
    box(12, 4.5, 24, 39, 4, white) +
      path(
        'M12.5 34c6-5 10-5 14-1.5 3.5-3 6-3 9-.5v7.5a3.5 3.5 0 0 1-3.5 3.5H16a3.5 3.5 0 0 1-3.5-3.5Z',
        lime,
      ) +
      path(
        'M20.5 14.5v11.5a1 1 0 0 0 1.5.9l9-5.8a1 1 0 0 0 0-1.7l-9-5.8a1 1 0 0 0-1.5.9Z',
        orange,
      ) +
      line('M5.5 13v22M42.5 13v22'),
  ),
  mandiPriceTile: tile(
    path('M9 18c-4 6-5 12-4 18a5 5 0 0 0 5 4.5h13A5 5 0 0 0 28 36c1-6 0-12-4-18Z', sand) +
      path('M10 11.5l3.5 6.5h6l3.5-6.5c-3 1.5-4.5-1-6.5-1s-3.5 2.5-6.5 1Z', sand) +
      line('M9.5 18h14') +
      pen.sprout(16.5, 35, 11.5) +
      line('M30.5 21.5l4.5-6 4 3.5 4.5-8M38.8 10.5l5-.2.4 4.8', green, 2.3) +
      coin(36.5, 34.5, 7.5),
  ),
};
