/** The app's illustrations: logo, sign-in scenes, empty and failed states. */
import * as pen from './pen.mjs';
import { farmer, skins } from './people.mjs';

/**
 * Builds every illustration as a string of SVG, using the shapes and colours of the pen module.
 * Small functions and constants return fragments, which are joined with plus signs; a later
 * fragment paints over an earlier one, so the order of the terms is the order of depth, far to
 * near. Most figures are drawn around an origin at their foot, with negative y going up, and are
 * then put in place with at. The finished fragments go through scene or square, which wrap them
 * with their size into the records of appIcons and scenes. Everything is built once at load, so a
 * constant must stand above the first one that uses it.
 */
const { path, line, circle, oval, box, dot, limbs, at, leaf, sprout, flat, drawing } = pen;
const {
  ink,
  green,
  pea,
  mid,
  lime,
  mint,
  cream,
  sand,
  orange,
  peach,
  gold,
  red,
  soil,
  bark,
  sky,
  blue,
  stone,
  grey,
  white,
} = pen;

/**
 * The width and height are the size of the result, while w and h are the units the piece is drawn
 * in. They differ when a drawing is shown larger or smaller: 240 with w 160 shows each unit at
 * 1.5. The key file is left out altogether when no file option is given.
 */
export const scene = (width, height, piece, options = {}) => ({
  width,
  height,
  svg: drawing(options.w ?? width, options.h ?? height, piece, { weight: options.weight ?? 2 }),
  ...(options.file && { file: options.file }),
  ...(options.opaque && {}),
});

// --- The logo: a Q that grows a leaf, and the name in the same stroke.
const shootOfMark = 'M30.5 36.5C44 34 51.5 41 51 54.5 38.5 56 30.5 49.5 30.5 36.5Z';
/**
 * The mask keeps what is white and hides what is black, so the ring is cut where the leaf lies and
 * also 2.5 units around it, half of the black stroke of 5. The leaf is painted outside the masked
 * group and stays whole. Anything of the ring beyond 70 by 75 would vanish too. The mask does not
 * depend on the colours, so its fixed id means the same shape in each logo.
 */
const mark = (ring, shoot) =>
  `<mask id="gap"><path d="M0 0H70V75H0Z" fill="#fff" stroke="none"/><path d="${shootOfMark}" fill="#000" stroke="#000" stroke-width="5"/></mask>` +
  `<g mask="url(#gap)">${circle(27, 33, 18, 'none', `stroke="${ring}" stroke-width="7"`)}</g>` +
  path(shootOfMark, shoot, flat);
/**
 * The stems run from y 32 to 51, and the two circles match them: centre 41.5 with radius 9.5 gives
 * the same top and foot. The last stem stands at 188.5, which is 179 + 9.5, so it touches its bowl
 * and makes an a of the two.
 */
const word = (colour) =>
  line(
    'M64 32V42.5a8 8 0 0 0 16 0V32M80 42V51M120 51V32M120 42a9.5 9.5 0 0 1 9-9.8M135.5 32l8.7 18.5L152.9 32M161 32V51M188.5 32V51',
    colour,
    6.6,
  ) +
  circle(99.5, 41.5, 9.5, 'none', `stroke="${colour}" stroke-width="6.6"`) +
  circle(179, 41.5, 9.5, 'none', `stroke="${colour}" stroke-width="6.6"`) +
  circle(161, 21, 4.1, colour, flat);
/**
 * The mark and the word share one set of coordinates, 198 by 72.6. At 180 by 66 that is 1.1 units
 * to a pixel both ways.
 */
const logo = (width, height, ring, shoot, letters) =>
  scene(width, height, at(0, 0, mark(ring, shoot) + word(letters)), { w: 198, h: 72.6 });

/**
 * The piece is always drawn on 96 by 96 units, whatever the size asked for. Without a ground no
 * background is painted. These records carry the exact flag, which scene does not set.
 */
const square = (size, piece, ground) => ({
  width: size,
  height: size,
  svg: drawing(
    96,
    96,
    (ground ? `<rect width="96" height="96" fill="${ground}" stroke="none"/>` : '') + piece,
  ),
  exact: true,
});
/**
 * Brings the mark's point (29, 35), about its middle, to the centre of the 96-unit square. With
 * scale 1.3 the offset is 48 - 37.7 = 10.3, and 10.3 + 29 × 1.3 is 48 again.
 */
const markAt = (scale, ring, shoot) =>
  at(48 - 29 * scale, 48 - 35 * scale, mark(ring, shoot), { scale, weight: 2 });

/**
 * The adaptive foreground has no ground and the smallest mark, because Android supplies the
 * background and launchers crop the edges. Android uses only the alpha of a notification icon, so
 * there both parts are white and the gap cut by the mask is what tells the leaf from the ring.
 */
export const appIcons = {
  'app/icon': square(1024, markAt(1.3, white, '#cade91'), green),
  'app/adaptiveForeground': square(1024, markAt(0.95, white, '#cade91')),
  'app/favicon': square(
    64,
    `<circle cx="48" cy="48" r="48" fill="${green}" stroke="none"/>` +
      markAt(1.25, white, '#cade91'),
  ),
  'app/notificationIcon': square(96, markAt(1.75, white, white)),
  'app/splash': logo(180, 66, white, '#cade91', white),
};

// --- The land that the scenes stand on.
export const sunny = (w, h, horizon, x = w * 0.8) =>
  `<rect width="${w}" height="${h}" fill="#e6f2ee" stroke="none"/>` +
  circle(x, horizon - 40, 19, gold, flat) +
  path(
    `M0 ${horizon - 12}C${w * 0.12} ${horizon - 42} ${w * 0.3} ${horizon - 40} ${w * 0.45} ${horizon - 10}S${w * 0.8} ${horizon - 38} ${w} ${horizon - 18}V${h}H0Z`,
    '#c4e0d2',
    flat,
  ) +
  path(
    `M0 ${horizon}C${w * 0.25} ${horizon - 16} ${w * 0.6} ${horizon - 6} ${w} ${horizon - 8}V${h}H0Z`,
    lime,
    flat,
  );
/**
 * The origin is the foot of the trunk. In a land made by sunny the near hill meets the right edge
 * at horizon - 8, so with a horizon of 118 it lies at 110 there, and a tree given y 112 stands on
 * it.
 */
export const tree = (x, y, scale = 1) =>
  at(
    x,
    y,
    limbs('M0 0V-16M0-9 5-15', bark, 2.5, 1.6) +
      path(
        'M-13-16a9 9 0 0 1-1-15A12 12 0 0 1 9-37a9.5 9.5 0 0 1 5 17c-2 4-7 5-11 4-5 3-12 3-16 0Z',
        mid,
      ),
    { scale },
  );
const bird = (x, y) => line(`M${x} ${y}c2.5-3 5-3 6.5 0 1.5-3 4-3 6.5 0`, grey, 1.6);

/**
 * Faces right, with the origin on the ground between the legs. The tail and both pairs of legs
 * come before the body so that it covers their upper ends. The first pair keeps its own darker
 * colour whatever the coat, which sets it behind the other.
 */
const bullock = (coat) =>
  limbs(['M-30-36V-4M30-36V-4'], '#e7dcc6', 6.5, 1.8) +
  limbs('M-43-54C-50-48-48-34-50-24', coat, 2, 1.6) +
  limbs(['M-21-36-23-4', 'M21-36 23-4'], coat, 6.5, 1.8) +
  path(
    'M-44-50C-45-62-35-66-24-64L8-64C13-76 25-77 30-66 37-67 42-70 47-73L57-60C51-54 46-51 41-45 37-37 32-33 26-33 8-29-16-30-32-33-41-34-43-42-44-50Z',
    coat,
  ) +
  limbs(['M49-76C47-85 51-91 57-92', 'M56-75C57-83 62-87 67-86'], cream, 2.2, 1.6) +
  path('M44-74C47-81 58-81 61-75L72-59C74-54 67-50 62-53L50-60C45-63 42-69 44-74Z', coat) +
  path('M45-72C39-75 36-73 34-69 39-66 43-67 46-70Z', peach) +
  dot(57, -69, 1.6) +
  line('M66-56.5l2-.8');

/**
 * Fills from top down to the lower edge, then draws up to three furrows with widening gaps. A
 * furrow closer than 4 units to the lower edge is dropped: with h 216 and top 180 the lines would
 * start at 190, 202 and 215, and the last is left out. The lines run 5 units past both sides so
 * that their ends stay out of sight.
 */
const furrows = (w, h, top, colour) =>
  path(
    `M0 ${top}C${w * 0.3} ${top - 7} ${w * 0.7} ${top - 5} ${w} ${top + 1}V${h}H0Z`,
    colour,
    flat,
  ) +
  [10, 22, 35]
    .filter((d) => top + d < h - 4)
    .map((d) =>
      line(
        `M${-5} ${top + d}C${w * 0.3} ${top + d - 6} ${w * 0.7} ${top + d - 5} ${w + 5} ${top + d + 2}`,
        bark,
        1.8,
      ),
    )
    .join('');

/**
 * Each x is one plant rooted at y. The stem is as tall as size and the two leaves reach 0.8 of it,
 * but they always spread 6 units to either side. Rows nearer the viewer are given a lower y
 * position and a larger size.
 */
const paddyRow = (y, xs, size = 11) =>
  xs
    .map((x) =>
      line(
        `M${x} ${y}V${y - size}M${x} ${y}C${x - 1} ${y - size * 0.5} ${x - 4} ${y - size * 0.8} ${x - 6} ${y - size * 0.8}M${x} ${y}C${x + 1} ${y - size * 0.5} ${x + 4} ${y - size * 0.8} ${x + 6} ${y - size * 0.8}`,
        green,
        2.2,
      ),
    )
    .join('');
/**
 * The height is that of the stalk; the ear goes beyond it. For 44 the pairs of grains sit at 44,
 * 39 and 34 above the foot, and the single grain on top is centred at 48 and ends at 51.8. The
 * lean turns the whole plant about its foot.
 */
const wheat = (x, y, height, lean = 0) =>
  at(
    x,
    y,
    line(`M0 0V${-height}`, '#b98526', 2) +
      [0, 5, 10]
        .map(
          (d) =>
            oval(-2.6, -height + d, 2, 3.6, gold, -25, 'stroke-width="1.3"') +
            oval(2.6, -height + d, 2, 3.6, gold, 25, 'stroke-width="1.3"'),
        )
        .join('') +
      oval(0, -height - 4, 2, 3.8, gold, 0, 'stroke-width="1.3"'),
    { turn: lean },
  );

/**
 * The beam and the handle are in the scene's own coordinates, not in those of the figures they
 * join. The handle ends at (126, 138), where the farmer's arms end: 98 + 27 and 190 - 50 give
 * (125, 140) for the front one. Moving the farmer or the bullock means moving these lines as well.
 */
export const ploughing =
  sunny(360, 216, 118, 62) +
  tree(325, 112, 1.05) +
  tree(296, 113, 0.75) +
  bird(120, 38) +
  bird(146, 50) +
  furrows(360, 216, 160, soil) +
  at(236, 186, bullock(white)) +
  limbs('M262 117 152 168', bark, 3.4, 1.8) +
  path('M150 164l18 5-14 20-14 4Z', stone) +
  limbs('M152 170C146 154 136 142 126 138', bark, 3.4, 1.8) +
  at(
    98,
    190,
    farmer({ bend: 0.22, back: [14, -56, 29, -51], front: [8, -52, 27, -50], feet: [-13, 12] }),
  ) +
  line('M20 200h40M190 205h60M290 199h40', bark, 1.8);

/**
 * The rows of paddy are split around the two figures, and the last row comes after them so that it
 * stands in front. Its plant at 172 has its tip at 192 - 15 = 177, just where the first woman's
 * back arm ends: 134 + 40 and 190 - 13 give (174, 177).
 */
export const planting =
  sunny(360, 216, 112, 300) +
  tree(34, 108, 1) +
  tree(62, 109, 0.7) +
  bird(200, 36) +
  bird(224, 48) +
  path('M0 132C110 122 250 124 360 132V216H0Z', sky, flat) +
  paddyRow(146, [14, 44, 74, 264, 294, 324, 352], 10) +
  paddyRow(168, [26, 60, 258, 292, 328], 13) +
  at(
    134,
    190,
    farmer({
      woman: true,
      shirt: red,
      cloth: orange,
      skin: skins[0],
      bend: 1.05,
      back: [34, -34, 40, -13],
      front: [29, -36, 33, -14],
      feet: [-7, 6],
    }),
  ) +
  at(
    224,
    184,
    farmer({
      woman: true,
      shirt: '#7c5a8c',
      cloth: gold,
      skin: skins[2],
      bend: 0.95,
      back: [33, -38, 40, -15],
      front: [28, -39, 34, -15],
      feet: [-7, 6],
    }),
  ) +
  paddyRow(192, [20, 62, 100, 172, 180, 262, 268, 306, 342], 15) +
  path('M0 206C110 201 250 202 360 206V216H0Z', '#b9dbe5', flat);

/**
 * The tank is drawn before the farmer and its strap and lance after him, all inside one at, so
 * they move together. The drops are outside it: the lance ends at 138 + 60 and 194 - 62, which is
 * (198, 132), and the first drop is at (206, 128). Shift both when the farmer moves.
 */
export const spraying =
  sunny(360, 216, 118, 290) +
  tree(40, 114, 1) +
  bird(90, 40) +
  path('M0 150C110 142 250 143 360 150V216H0Z', '#8fb95a', flat) +
  [
    [22, 165],
    [300, 162],
    [340, 168],
    [268, 165],
  ]
    .map(([x, y]) => sprout(x, y, 24))
    .join('') +
  at(
    138,
    194,
    limbs('M-15-72V-46', blue, 15, 1.8) +
      farmer({
        turban: green,
        shirt: cream,
        cloth: '#9fb7a8',
        back: [8, -52, 20, -58],
        front: [4, -50, 18, -47],
        feet: [-9, 10],
      }) +
      line('M-9-70C-4-72 0-66-6-48') +
      limbs('M12-48 60-62', stone, 2, 1.6),
  ) +
  [
    [206, 128],
    [214, 135],
    [222, 126],
    [224, 142],
    [234, 134],
    [236, 149],
    [246, 142],
    [214, 146],
  ]
    .map(([x, y]) => circle(x, y, 2.1, blue, flat))
    .join('') +
  [
    [48, 194],
    [84, 198],
    [206, 194],
    [240, 200],
    [278, 196],
    [318, 200],
  ]
    .map(([x, y]) => sprout(x, y, 36))
    .join('');

/**
 * Heights and leans vary with the index, not by chance, so the picture comes out the same each
 * time: the back row repeats 44, 48, 52 and leans -2, 2. The three stalks after the farmer are the
 * ones he grips. In the sheaf all five stalks fan out from one point, from -21 to 21 degrees, and
 * the pale skirt painted last hides that point.
 */
export const harvesting =
  sunny(360, 216, 118, 74) +
  tree(318, 112, 1.1) +
  bird(236, 40) +
  bird(258, 52) +
  path('M0 148C110 140 250 141 360 148V216H0Z', '#ecd28b', flat) +
  [212, 226, 240, 254, 268, 282, 296, 310, 324, 338, 352]
    .map((x, i) => wheat(x, 176, 44 + (i % 3) * 4, (i % 2) * 4 - 2))
    .join('') +
  at(
    140,
    196,
    farmer({
      turban: red,
      back: [16, -52, 30, -58],
      front: [12, -46, 26, -42],
      bend: 0.25,
      feet: [-11, 10],
    }),
  ) +
  [168, 173, 178].map((x, i) => wheat(x, 190, 58, i * 5 - 2)).join('') +
  limbs('M168 152l6 4', bark, 3, 1.6) +
  path('M174 156c14 8 26-2 20-18 2 12-8 18-18 14Z', stone) +
  [206, 220, 234, 248, 262, 276, 290, 304, 318, 332, 346]
    .map((x, i) => wheat(x, 210, 50 + (i % 3) * 5, (i % 2) * 5 - 3))
    .join('') +
  at(
    62,
    204,
    [-14, -7, 0, 7, 14].map((a) => wheat(0, 0, 50, a * 1.5)).join('') +
      path('M-8-24C-4-27 4-27 8-24L7-17C3-20-3-20-7-17Z', orange) +
      path('M-6-17C-9-10-11-5-12 0H12C11-5 9-10 6-17Z', '#f6e3a8') +
      line('M-3-14-5-3M3-14 5-3'),
  );

// --- States and small illustrations.
const shade = (x, y, w) => oval(x, y, w, w * 0.09, '#e4ebe6', 0, flat);
/**
 * The handle comes before the body and the rim, because its ends at y 58 and 60 must disappear
 * behind the rim, which covers 53 to 63.
 */
const basket =
  shade(60, 104, 44) +
  path('M38 58C30 34 46 22 60 22S90 34 82 58', 'none') +
  limbs('M32 60C30 30 46 20 60 20S90 30 88 60', soil, 3.2, 1.8) +
  path('M20 58H100L92 96A6 6 0 0 1 86 101H34A6 6 0 0 1 28 96Z', sand) +
  line('M24 72H96M27 86H93M42 59 46 100M60 59V100M78 59 74 100') +
  box(16, 53, 88, 10, 4, soil);
const whoops = at(0, 0, basket) + line('M20 24l4 5M100 24l-4 5M12 40l6 2M108 40l-6 2', lime, 2.6);

/**
 * The stem starts at y 46, inside the rim of the pot, which is painted later and hides its end.
 * The mouth curves upwards in the middle, which makes it a frown. The stroke of length .1 serves
 * as the dot of the exclamation mark.
 */
const wilted =
  shade(60, 74, 40) +
  line('M60 46C60 30 64 20 76 20 84 20 87 26 87 31', pea, 3) +
  leaf(87, 29, 20, 172, lime) +
  leaf(66, 27, 19, -118, mid) +
  leaf(61, 38, 17, 118, mid) +
  path('M42 46H78L74 70A4 4 0 0 1 70 73H50A4 4 0 0 1 46 70Z', orange) +
  box(38, 41, 44, 9, 3, peach) +
  dot(54, 58, 1.8) +
  dot(66, 58, 1.8) +
  line('M56 66C58 63.5 62 63.5 64 66') +
  line('M98 40v9M98 55v.1', red, 3);

/**
 * Drawn around its own centre, so x and y say where the middle goes and a caller can turn it in
 * place. The frame is 60 by 46 before scaling; at 0.5 it takes 30 by 23. The landscape stays 1
 * unit inside the frame and repeats its rounded lower corners.
 */
const picture = (x, y, scale, ground = mint) =>
  at(
    x,
    y,
    box(-30, -23, 60, 46, 5, ground) +
      circle(-13, -8, 5.5, gold) +
      path('M-29 14-12 0-1 9 12-6 29 11V17A5 5 0 0 1 24 22H-24A5 5 0 0 1-29 17Z', lime),
    { scale },
  );
/**
 * The lime band runs between the points at 0.4 and 0.6 of the top face's edges: 34 + 0.4 × 46 =
 * 52.4 and 62 - 0.4 × 18 = 54.8 give its first corner. It then hangs 14.8 down the side. If the
 * box changes shape, these points must be worked out again.
 */
const parcel =
  path('M34 62 80 44 126 62V112L80 130 34 112Z', sand) +
  path('M34 62 80 80 126 62 80 44Z', cream) +
  line('M80 80V130') +
  path('M52.4 54.8 61.6 51.2 107.6 69.2V84L98.4 87.6V72.8Z', lime) +
  line('M98.4 72.8l9.2-3.6') +
  sprout(58, 112, 24);

/**
 * The lid is drawn around a point of its own so that it can tilt without the bin. The sheet and
 * the small picture follow it and so lie in front.
 */
const binScene =
  shade(100, 182, 62) +
  path('M56 74H144L136 168A9 9 0 0 1 127 176H73A9 9 0 0 1 64 168Z', mint) +
  line('M80 92 84 158M100 92V158M120 92 116 158', mid, 3.5) +
  at(
    100,
    62,
    box(-52, -8, 104, 15, 6, orange) +
      path('M-14-8V-14A5 5 0 0 1-9-19H9A5 5 0 0 1 14-14V-8', 'none'),
    { turn: -9 },
  ) +
  at(58, 30, box(-13, -16, 26, 32, 3, white) + line('M-6-7H6M-6 0H6M-6 7H1'), { turn: -18 }) +
  at(142, 26, picture(0, 0, 0.5), { turn: 14 }) +
  line('M98 22v10M84 30l3 7M114 30l-3 7', lime, 2.6);

/**
 * The teeth are spread evenly over 360 degrees and painted first, so the disc covers their inner
 * ends. Each reaches from 0.78 to 1.28 of the radius, so 0.28 shows: 6.44 units for a radius of
 * 23.
 */
const gear = (x, y, r, fill, teeth = 8) =>
  Array.from({ length: teeth }, (_, i) =>
    at(x, y, box(-r * 0.2, -r * 1.28, r * 0.4, r * 0.5, 2, fill), { turn: (i * 360) / teeth }),
  ).join('') +
  circle(x, y, r, fill) +
  circle(x, y, r * 0.38, pea);
/**
 * The wheels are set to rest on the road at y 108: the large one ends at 103 - 20 + 25 = 108 and
 * the small one at 103 - 12 + 16 = 107. The cone's path starts at x 176 and is moved back by 146,
 * so it stands at 30.
 */
const maintenance =
  line('M14 108H266', white, 2) +
  gear(222, 76, 23, stone) +
  gear(258, 46, 12, white, 7) +
  at(
    118,
    103,
    limbs('M40-45V-72', grey, 3, 1.6) +
      path('M8-58H62A7 7 0 0 1 69-51V-20H8Z', orange) +
      path('M-36-95H14V-58L22-52V-20H-36Z', mint) +
      path('M-28-87H4V-58H-28Z', white) +
      limbs('M-41-97H20', orange, 4, 1.6) +
      line('M32-46H58M32-38H58') +
      circle(-14, -20, 25, ink) +
      circle(-14, -20, 11, gold) +
      circle(54, -12, 16, ink) +
      circle(54, -12, 6.5, gold),
  ) +
  at(
    -146,
    0,
    path('M176 106l11-31h6l11 31Z', orange) + line('M183.5 88h13M179.5 98h21', white, 3.5),
  );

/**
 * The colours and line lengths are picked by the row's index, so these lists need as many entries
 * as there are rows. The ticks are a separate line with fixed places on the first two rows; the
 * third is pale and has none.
 */
const steps =
  shade(60, 108, 46) +
  box(24, 16, 64, 90, 7, white) +
  path('M44 12H68A3 3 0 0 1 71 15V23H41V15A3 3 0 0 1 44 12Z', orange) +
  [40, 61, 82]
    .map(
      (y, i) =>
        circle(39, y, 6.5, [mid, mid, mint][i]) + line(`M52 ${y}H${[76, 72, 68][i]}`, grey, 3),
    )
    .join('') +
  line('M36 40.5l2.4 2.4 4-4.5M36 61.5l2.4 2.4 4-4.5', white, 2.2) +
  leaf(88, 108, 40, 24, lime) +
  leaf(90, 108, 28, 62, mid);
/**
 * The rays are one upright stroke turned around (60, 50). That stroke runs from y 6 to y 0, the
 * very edge of the picture, so longer rays would be cut off.
 */
const light =
  shade(60, 110, 30) +
  [-62, -31, 0, 31, 62].map((a) => at(60, 50, line('M0-44V-50', orange, 3), { turn: a })).join('') +
  path('M46 82C45 72 30 66 30 47A30 30 0 0 1 90 47C90 66 75 72 74 82Z', '#ffe9b0') +
  sprout(60, 80, 38) +
  box(46, 82, 28, 10, 3, stone) +
  path('M49 92H71L68 102H52Z', stone);
/**
 * Used both as it is and inside the blurred picture. Blurring also fades the edges of the ground,
 * so that picture first paints the same colour unblurred beneath it, and its filter area is
 * widened by a fifth on each side to leave the blur room.
 */
const clear =
  `<rect width="120" height="80" fill="#cfe0c4" stroke="none"/><g>` +
  leaf(18, 76, 76, 52, mid, 0.36) +
  [
    [50, 44],
    [63, 38],
    [58, 52],
    [38, 58],
  ]
    .map(([x, y], i) => circle(x, y, [5, 4, 3, 3.5][i], bark, 'stroke="#f4c444"'))
    .join('') +
  `</g>`;

/**
 * The brackets keep 2 units from the edges of the 240 by 303 picture, so that their stroke of 4 is
 * not cut in half. The plus is centred at (120, 151.5), the exact middle.
 */
const aim =
  line(
    'M2 40V14A12 12 0 0 1 14 2H44M196 2H226A12 12 0 0 1 238 14V40M238 263V289A12 12 0 0 1 226 301H196M44 301H14A12 12 0 0 1 2 289V263',
    white,
    4,
  ) + line('M120 143V160M111.5 151.5H128.5', white, 2.5);

/**
 * The last two digits of the eight-digit colour are its opacity, about 0.85, so what lies under
 * the badge shows through faintly.
 */
const soldOut = at(
  60,
  60,
  circle(0, 0, 46, '#5f6b64d9', 'stroke="#ffffff" stroke-width="3"') +
    circle(0, 0, 39, 'none', 'stroke="#ffffff" stroke-width="1.6" stroke-dasharray="1 5"') +
    path(
      'M-15-6H15L18 18A3 3 0 0 1 15 21H-15A3 3 0 0 1-18 18Z',
      'none',
      'stroke="#ffffff" stroke-width="3"',
    ) +
    line('M-8-7V-11A8 8 0 0 1 8-11V-7M-6 3 6 14M6 3-6 14', white, 3),
  { turn: -10 },
);

/**
 * Each letter is an open stroke that starts at x 0 and stands between y 0 and 20. Only letters
 * listed here can be written.
 */
const letters = {
  H: 'M0 0V20M13 0V20M0 10H13',
  D: 'M0 0V20H5A9.5 10 0 0 0 5 0Z',
  F: 'M12 0H0V20M0 10H10',
  C: 'M14.5 3.2A10 10 0 1 0 14.5 16.8',
  B: 'M0 0V20H7.5A5.3 5.3 0 0 0 7.5 9.4H0M0 0H6.5A4.7 4.7 0 0 1 6.5 9.4',
  A: 'M0 20 7.5 0 15 20M2.7 13.5H12.3',
  N: 'M0 20V0L13 20V0',
  K: 'M0 0V20M12.5 0 0 12.5M4.5 8.5 13 20',
};
/**
 * How far each letter reaches to the right. A letter needs an entry both here and above: without a
 * width, left becomes NaN and every later letter loses its place.
 */
const wide = { H: 13, D: 14.5, F: 12, C: 14.5, B: 12.5, A: 15, N: 13, K: 13 };
/**
 * Keeps left as a running pen position, so the letters must be handled in order. From x 47 a first
 * letter 13 wide puts the second at 47 + 13 + 6 = 66; the whole text of the logo ends at 204.5,
 * within its 212 units.
 */
const lettering = (text, x, y, colour) => {
  let left = x;
  return [...text]
    .map((letter) => {
      // The void discards the new position so that an empty string is returned; otherwise the
      // number would land in the SVG. A space adds 8 to the 6 already left after the previous
      // letter.
      if (letter === ' ') return void (left += 8) ?? '';
      const piece = at(left, y, line(letters[letter], colour, 3.6));
      left += wide[letter] + 6;
      return piece;
    })
    .join('');
};
/**
 * The box spans y 8 to 42 and the letters 15 to 35, so both are centred on 25, half of the
 * drawing's height of about 50.
 */
const bank = at(
  0,
  0,
  box(3, 8, 34, 34, 6, '#00337F', flat) +
    line('M11 20.5 20 15l9 5.5ZM13.5 25v6M20 25v6M26.5 25v6M11 35h18', white, 2.2) +
    lettering('HDFC BANK', 47, 15, '#00337F'),
);

/**
 * Every entry marked jpg starts with a rectangle over its whole area, because JPEG has no
 * transparency; keep that when adding one. In noImgFound the replace puts stroke="none" on each
 * path of the two large leaves, so that they stay a quiet background without outlines.
 */
export const scenes = {
  quorviaWelcomeLogo: logo(180, 66, green, lime, pea),
  quorviaLogoHomeMono: logo(85, 31, white, white, white),
  quorviaLogoMono: logo(180, 66, white, white, white),
  ploughingImg: scene(360, 216, ploughing, {}),
  plantingImg: scene(360, 216, planting, {}),
  sprayingImg: scene(360, 216, spraying, { file: 'jpg' }),
  harvestingImg: scene(360, 216, harvesting, { file: 'jpg' }),
  whoopsIcon: scene(120, 120, whoops),
  somethingWentWrongImg: scene(120, 80, wilted),
  noImage: scene(100, 100, picture(50, 50, 1.05, white), { weight: 2 }),
  noProductImage: scene(
    240,
    240,
    `<rect width="160" height="160" fill="#f4f7f4" stroke="none"/>` + parcel,
    { w: 160, h: 160 },
  ),
  noImg: scene(
    160,
    100,
    `<rect width="160" height="100" fill="${mint}" stroke="none"/>` + picture(80, 50, 0.95, white),
    { file: 'jpg' },
  ),
  noImgFound: scene(
    360,
    240,
    `<rect width="360" height="240" fill="${mint}" stroke="none"/>` +
      leaf(70, 250, 120, -22, '#c4e0d2', 0.4, false).replace(/<path/g, '<path stroke="none"') +
      leaf(300, 250, 130, 20, '#c4e0d2', 0.4, false).replace(/<path/g, '<path stroke="none"') +
      picture(180, 116, 1.7, white),
    { file: 'jpg' },
  ),
  viewAllImage: scene(
    100,
    80,
    at(
      50,
      42,
      at(-17, 3, picture(0, 0, 0.62), { turn: -12 }) +
        at(16, 2, picture(0, 0, 0.62), { turn: 12 }) +
        picture(0, -3, 0.8, white),
    ),
  ),
  soldoutGreyIcon: scene(120, 120, soldOut),
  deleteVectorImg: scene(200, 200, binScene),
  underMaintenanceIcon: scene(280, 118, maintenance),
  updateVersionIcon: scene(
    60,
    60,
    box(14, 4, 32, 52, 6, mint) +
      circle(30, 29, 11, green) +
      line('M30 35V23.5M25 28l5-5 5 5', white, 2.6) +
      line('M26 50h8'),
  ),
  noCommentsIcon: scene(
    120,
    120,
    shade(60, 106, 40) +
      path(
        'M52 44H98A7 7 0 0 1 105 51V79A7 7 0 0 1 98 86H92V98L78 86H52A7 7 0 0 1 45 79V51A7 7 0 0 1 52 44Z',
        peach,
      ) +
      path(
        'M22 18H76A7 7 0 0 1 83 25V57A7 7 0 0 1 76 64H46L30 78V64H22A7 7 0 0 1 15 57V25A7 7 0 0 1 22 18Z',
        white,
      ) +
      [35, 49, 63].map((x) => dot(x, 41, 3.5, mid)).join(''),
  ),
  stepsImg: scene(
    120,
    120,
    `<rect width="120" height="120" fill="#ffffff" stroke="none"/>` + steps,
    { file: 'jpg' },
  ),
  lightImg: scene(120, 120, light),
  clarityImg: scene(240, 160, clear, { w: 120, h: 80 }),
  blurredImg: scene(
    240,
    160,
    `<rect width="120" height="80" fill="#cfe0c4" stroke="none"/><filter id="b" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="4.5"/></filter><g filter="url(#b)">${clear}</g>`,
    { w: 120, h: 80, file: 'jpg' },
  ),
  cameraPointerIcon: scene(240, 303, aim),
  hdfcBankLogo: scene(150, 50, bank, { w: 212, h: ((50 * 212) / 150) * 0.71 }),
  homeOrderTrackingBg: scene(
    250,
    130,
    path('M0 104C60 84 180 84 250 100V130H0Z', mint, flat) +
      line('M10 116H240', white, 3) +
      at(
        70,
        34,
        path('M0 0H78V66H0Z', '#a9d3b9', flat) +
          path('M82 20H108L126 40V66H82Z', lime, flat) +
          path('M90 27H105L115 40H90Z', white, flat) +
          circle(24, 68, 12, '#7f9c8c', flat) +
          circle(24, 68, 5, white, flat) +
          circle(100, 68, 12, '#7f9c8c', flat) +
          circle(100, 68, 5, white, flat) +
          line('M-16 20H-4M-26 36H-4M-14 52H-4', '#a9d3b9', 4) +
          path('M26 48C20 28 32 16 54 16 56 38 46 52 26 48Z', white, flat),
      ) +
      path('M214 62c-11-12-16-20-16-27a16 16 0 0 1 32 0c0 7-5 15-16 27Z', '#fbc27e', flat) +
      circle(214, 35, 6, white, flat),
  ),
  followFarmerBG: scene(
    360,
    240,
    `<rect width="360" height="240" fill="#e8f3ec" stroke="none"/>` +
      circle(300, 44, 24, '#f9e3a6', flat) +
      path('M0 130C80 90 170 96 240 122S330 110 360 116V240H0Z', '#d3e8db', flat) +
      path('M0 176C110 140 250 146 360 170V240H0Z', '#c3dfb6', flat) +
      [20, 50, 84]
        .map((d) =>
          line(
            `M${d * 1.5} 240C${d + 60} 200 ${150 + d * 0.5} 170 ${190 + d * 0.3} 156`,
            '#b3d3a2',
            3,
          ),
        )
        .join(''),
    {},
  ),
};
