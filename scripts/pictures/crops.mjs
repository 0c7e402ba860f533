/** Crops, on a square of 48. */
import {
  path,
  line,
  circle,
  oval,
  box,
  dot,
  limbs,
  at,
  leaf,
  ink,
  green,
  mid,
  lime,
  cream,
  sand,
  orange,
  gold,
  red,
  soil,
  bark,
  plum,
  white,
  peach,
} from './pen.mjs';

/**
 * One grain for `ear`, about half as wide as it is long at any size: the default 4 gives 2.08 by
 * 4. `ear` sets them in pairs, 3.2 to either side of its stem and leaning 24 degrees each way, one
 * pair every 5 units, and closes with an upright one. With five pairs the lowest stand at 0, the
 * highest at -20 and the tip at -24.5. The outline has its own stroke width here, as the grains
 * overlap closely.
 */
const grain = (x, y, colour, turn, size = 4) =>
  oval(x, y, size * 0.52, size, colour, turn, 'stroke-width="1.5"');
/** An ear that hangs or stands: pairs of grains along a stem. */
const ear = (x, y, turn, colour, pairs = 5, beard = 0) =>
  at(
    x,
    y,
    Array.from(
      { length: pairs },
      (_, i) =>
        grain(-3.2, -i * 5, colour, -24) +
        grain(3.2, -i * 5, colour, 24) +
        (beard
          ? line(`M-5 ${-i * 5 - 4}l-2.5-${beard}M5 ${-i * 5 - 4}l2.5-${beard}`, '#b98526', 1.2)
          : ''),
    ).join('') + grain(0, -pairs * 5 + 0.5, colour, 0),
    { turn },
  );
/**
 * A pod that grows upwards from its foot at 0,0 and is then set at x,y and turned about that foot.
 * Its left side is pulled out to 9 and its right to 5, so the seeds sit at -1.8 to look centred.
 * They share the length evenly, with a gap at both ends: 5 seeds in a length of 38 stand 6.33
 * apart, from -6.33 to -31.67. No seeds give an empty pod, as okra uses it. The length must be
 * positive, because the path text already has the minus signs in it.
 */
const pod = (x, y, length, turn, colour, seeds, seedColour = colour) =>
  at(
    x,
    y,
    path(
      `M0 0C-9-${length * 0.2}-9-${length * 0.8} 0-${length} 5-${length * 0.75} 5-${length * 0.25} 0 0Z`,
      colour,
    ) +
      Array.from({ length: seeds }, (_, i) =>
        circle(-1.8, (-length * (i + 1)) / (seeds + 1), 2.3, seedColour, 'stroke-width="1.3"'),
      ).join(''),
    { turn },
  );
/**
 * A round fruit with a white gleam at its upper left. The arc is measured from the radius and so
 * stays inside at any size: for the guava, r 16.5 at 24,27, it runs from about 14.9,25.4 to
 * 21.5,17.1. Its stroke stays 2 wide, for a grape of 5.6 as well. It comes after the circle, which
 * would cover it otherwise. As in `pod`, the minus sign is part of the text, so r must be
 * positive.
 */
const round = (x, y, r, colour) =>
  circle(x, y, r, colour) +
  line(
    `M${x - r * 0.55} ${y - r * 0.1}a${r * 0.6} ${r * 0.6} 0 0 1 ${r * 0.4}-${r * 0.5}`,
    white,
    2,
  );
/**
 * Two pods whose feet stand 11 apart and which lean away from each other, so that both fit on the
 * square; the right one is drawn later and lies in front where they meet. Mind the order of the
 * colours: here the seeds come first and the husk second, while `pod` takes the husk first and the
 * seeds last. The lengths and counts keep the seeds about equally far apart in both: 38/6 is 6.33
 * and 35/5 is 7.
 */
const beans = (colour, husk) =>
  pod(19, 43, 38, -14, husk, 5, colour) + pod(30, 43, 35, 16, husk, 4, colour);
/**
 * Six loose seeds in front of an open pod: four in a row at the bottom, then two that lie on them,
 * which is why they come last in the list. Each is turned 25 degrees further than the one before,
 * from 0 to 125, so that the heap does not look stamped. With `eye` each seed gets a level white
 * stroke 3 wide across its middle; without it nothing is added. The brackets around that choice
 * are needed: `+` binds tighter than `?`, so the oval would become part of the condition and
 * vanish.
 */
const seedHeap = (colour, husk, eye) =>
  pod(14, 38, 32, 26, husk, 4, colour) +
  [
    [14, 39],
    [23, 40],
    [32, 39],
    [41, 39.5],
    [27, 32.5],
    [36, 32.5],
  ]
    .map(
      ([x, y], i) =>
        oval(x, y, 5, 4.2, colour, i * 25) + (eye ? line(`M${x - 1.5} ${y}h3`, white, 1.4) : ''),
    )
    .join('');

/**
 * The green star and stalk on top of a fruit, drawn around 0,0 where the two meet. It is the same
 * on both sides, with tips 9.5 out and 4 out, and the stalk rises to -7. x,y should therefore be
 * the dent at the top of the fruit: the tomato's outline starts at 24,13, and its calyx is set
 * there. At its size of 1.1 the star reaches 10.45 to each side and the stalk ends at 5.3, still
 * within the square.
 */
const calyx = (x, y, size = 1) =>
  at(
    x,
    y,
    path('M0-1C-3-4-8-3-9.5 1-6 1-5 3-4 6-2 3 2 3 4 6 5 3 6 1 9.5 1 8-3 3-4 0-1Z', green) +
      limbs('M0-2V-7', mid, 1.8, 1.4),
    { scale: size, weight: 1.9 },
  );

/**
 * Each value is a text of SVG elements, without the `svg` around them, and y grows downwards. What
 * comes later covers what came before, so the order of the terms is part of the drawing: the
 * sunflower's disc hides the feet of its twelve petals, 30 degrees apart, and the mango's outline
 * is repeated because the shade without a stroke lies over it. Lists need `join('')`, or commas
 * would get in between the elements. An ear stands at a small turn, as in wheat with 14, and hangs
 * at a large one, as in paddy with 152.
 */
export const crops = {
  paddy:
    line('M24 45C23 30 23 16 31 9M24 45C22 33 18 24 12 19M24 45C26 36 29 32 34 29', green, 2.4) +
    ear(31, 12, 152, gold, 5) +
    ear(14, 20, -155, gold, 4) +
    leaf(24, 45, 22, 42, mid, 0.2, false),
  wheat:
    line('M24 46V28M24 46 13 28M24 46 35 28', '#b98526', 2.2) +
    ear(13, 28, -14, gold, 3, 4) +
    ear(35, 28, 14, gold, 3, 4) +
    ear(24, 29, 0, gold, 4, 4),
  maize:
    path('M24 4C33 8 34 20 33 32 32 40 28 44 24 44S16 40 15 32C14 20 15 8 24 4Z', gold) +
    line('M19.5 9V42M24 5V43M28.5 9V42M16 14H32M15 20H33M15 26H33M15 32H33', '#c98a1e', 1.3) +
    path('M24 45C13 44 7 33 9 18 16 22 22 33 24 45Z', mid) +
    path('M24 45C35 44 41 33 39 18 32 22 26 33 24 45Z', lime) +
    line('M21 4.5C20 2 18 2 17 2M27 4.5C28 2 30 2 31 2', bark, 1.6),
  cotton:
    limbs('M24 46V32', soil, 2, 1.7) +
    path('M24 33C14 36 7 30 6 23L16 27ZM24 33C34 36 41 30 42 23L32 27Z', soil) +
    path(
      'M14 28A8.5 8.5 0 0 1 12 12 9.5 9.5 0 0 1 24 6 9.5 9.5 0 0 1 36 12 8.5 8.5 0 0 1 34 28C31 33 17 33 14 28Z',
      white,
    ) +
    line('M24 13V30M16 17C20 18 23 23 24 30M32 17C28 18 25 23 24 30'),
  chilli:
    path(
      'M30 14C38 19 36 32 25 39 18 43.5 10 45 5 42 14 41 20 35 21 26 21.5 19 24 13 30 14Z',
      red,
    ) +
    path('M21.5 18C23 12 32 10 35 17 31 16 29 19 27 20 26 18 24 17 21.5 18Z', green) +
    limbs('M29 12C29 8 32 5 36 5', mid, 2, 1.7) +
    line('M30.5 23C30 28 27 32 23 35', white, 2),
  tomato:
    path('M24 13C35 8 44 16 43 27 42 38 34 43 24 43S6 38 5 27C4 16 13 8 24 13Z', red) +
    calyx(24, 13, 1.1) +
    line('M11 27C11 23 12 21 15 19', white, 2.2),
  onion:
    path('M24 8C27 18 42 20 42 31 42 39 34 43 24 43S6 39 6 31C6 20 21 18 24 8Z', '#c2607a') +
    line('M24 13C20 24 14 26 14 34M24 13C28 24 34 26 34 34M24 15V42', '#8f3d57', 1.6) +
    line('M24 9V3M24 9 20 4M24 9 28 4M20 43l-1 3M24 43v3M28 43l1 3', undefined, 1.7),
  potato:
    path('M9 21C12 9 26 7 35 12 45 18 45 32 36 39 26 45 14 41 9 34 7 30 7 25 9 21Z', '#d9ae72') +
    [
      [17, 21],
      [28, 18],
      [35, 27],
      [22, 32],
      [31, 35],
    ]
      .map(([x, y]) => line(`M${x - 1.5} ${y}c1 1 2 1 3 0`, bark, 1.8))
      .join(''),
  brinjal:
    path('M29 13C37 16 45 27 40 36 35 45 21 46 13 40 5 33 9 22 18 18 23 16 24 13 29 13Z', plum) +
    path('M20 17C21 10 31 6 37 13L38 20C34 18 32 19 31 22 28 18 25 16 20 17Z', green) +
    limbs('M31 9C31 6 33 4 36 3', mid, 2, 1.7) +
    line('M14 32C14 28 16 25 19 24', white, 2.2),
  okra:
    pod(17, 44, 36, -8, mid, 0) +
    at(17, 44, line('M-3-8C-5-17-4-26-1-32M2-9C3-16 2-25 0-31', green, 1.5), { turn: -8 }) +
    pod(30, 43, 33, 20, lime, 0) +
    at(30, 43, line('M-3-8C-5-16-4-23-1-29', green, 1.5), { turn: 20 }) +
    oval(17, 43.5, 4.5, 2.5, green) +
    oval(30, 42.5, 4.5, 2.5, green, 20),
  banana:
    path('M12 8C10 26 20 39 41 39L43 34C32 32 24 24 19 7Z', gold) +
    path('M20 7C24 22 32 29 43 29L44 24C36 23 30 17 26 6Z', '#f7d76b') +
    path('M11 8 13 3H24L27 7C22 10 16 10 11 8Z', soil),
  mango:
    path(
      'M30 10C42 13 46 26 39 35 32 44 17 44 10 36 4 28 9 20 17 17 23 14 24 9 30 10Z',
      '#f7b733',
    ) +
    path('M30 10C42 13 46 26 39 35 41 24 37 16 30 10Z', '#f08a3c', 'stroke="none"') +
    path('M30 10C42 13 46 26 39 35 32 44 17 44 10 36 4 28 9 20 17 17 23 14 24 9 30 10Z') +
    limbs('M29 9V5', bark, 1.8, 1.5) +
    leaf(29, 8, 17, -72, mid),
  turmeric:
    path(
      'M12 20C17 15 25 17 29 16L34 7C36 4 42 6 41 10L37 19C43 22 44 28 40 32L42 39C42 43 36 44 34 41L31 35C24 37 18 37 14 34L9 39C6 41 3 38 5 35L9 29C7 26 9 22 12 20Z',
      '#e39a2e',
    ) +
    line(
      'M17 19C15 24 15 29 17 34M24 18C22 24 22 30 24 35M31 18C30 24 30 29 32 34M34 11l4 2M35 38l4-2',
      '#a7631a',
      1.7,
    ),
  ginger:
    path(
      'M9 26C9 19 17 17 21 20 20 12 27 9 31 12 34 15 33 19 31 22 38 18 44 22 43 28 42 32 37 33 33 32 36 38 31 43 27 41 23 39 23 36 24 33 18 37 10 34 9 26Z',
      sand,
    ) +
    line(
      'M14 22C16 25 16 29 14 32M24 14C27 15 30 15 32 14M37 22C36 25 36 28 38 31M25 39C28 37 30 37 33 38M22 24C24 27 27 28 31 27',
      soil,
      1.7,
    ),
  garlic:
    path('M24 9C26 19 41 20 41 32 41 40 33 43 24 43S7 40 7 32C7 20 22 19 24 9Z', white) +
    path('M24 17C19 24 16 32 20 42M24 17C29 24 32 32 28 42') +
    line('M24 10V4M18 45h12', undefined, 2.4),
  groundnut:
    path(
      'M14 8C21 5 27 10 27 16 27 20 30 21 34 23 42 27 43 37 36 41 28 45 20 40 20 33 20 28 18 27 14 25 5 21 6 11 14 8Z',
      '#dcb27a',
    ) +
    line(
      'M13 12C17 15 19 19 18 23M20 10C23 13 23 18 22 22M27 27C31 28 35 31 36 36M24 31C28 32 31 36 31 40M10 17l4 4',
      bark,
      1.7,
    ),
  sugarcane: [
    [14, -5],
    [25, 2],
    [35, 8],
  ]
    .map(([x, t], i) =>
      at(
        x,
        46,
        box(-3.7, -33, 7.4, 33, 2, [lime, '#c9cf7a', lime][i]) +
          line('M-3.7-9H3.7M-3.7-18H3.7M-3.7-27H3.7') +
          leaf(0, -33, 12, -50, mid, 0.22, false) +
          leaf(0, -33, 12, 35, green, 0.22, false),
        { turn: t },
      ),
    )
    .join(''),
  soybean: beans('#ecd28b', lime),
  redGram: seedHeap('#c8704f', mid),
  greenGram: seedHeap('#7fa650', lime, true),
  blackGram: seedHeap('#4c5750', soil, true),
  chickpea: [
    [14, 33],
    [27, 36],
    [38, 31],
    [21, 22],
    [33, 19],
  ]
    .map(
      ([x, y]) =>
        path(
          `M${x} ${y - 7.5}C${x + 4} ${y - 9} ${x + 9} ${y - 4} ${x + 7} ${y + 3}S${x - 5} ${y + 8} ${x - 7} ${y + 2} ${x - 4} ${y - 5} ${x} ${y - 7.5}Z`,
          '#e6c489',
        ) + line(`M${x} ${y - 7}c0 3-1 4-2 5`, bark, 1.6),
    )
    .join(''),
  sunflower:
    Array.from({ length: 12 }, (_, i) => leaf(24, 24, 21, i * 30, gold, 0.24, false)).join('') +
    circle(24, 24, 9.5, bark) +
    [
      [21, 21],
      [27, 21],
      [24, 25],
      [20, 27],
      [28, 27],
    ]
      .map(([x, y]) => dot(x, y, 1.2, sand))
      .join(''),
  mustard:
    line('M24 46V20M24 38 13 28M24 34 35 24', green, 2.4) +
    [
      [24, 13],
      [12, 24],
      [36, 20],
    ]
      .map(
        ([x, y]) =>
          [0, 90, 180, 270]
            .map((t) =>
              at(x, y, oval(0, -4.6, 3.1, 4.2, gold, 0, 'stroke-width="1.5"'), { turn: t + 45 }),
            )
            .join('') + circle(x, y, 2, orange, 'stroke-width="1.3"'),
      )
      .join('') +
    leaf(24, 45, 15, 60, mid) +
    leaf(24, 45, 15, -60, lime),
  cabbage:
    circle(24, 25, 18, lime) +
    path('M9 16C17 14 23 22 22 43C12 43 5 36 6 25Z', mid) +
    path('M39 16C31 14 25 22 26 43 36 43 43 36 42 25Z', '#86b860') +
    line(
      'M24 8C20 12 20 17 24 22 28 17 28 12 24 8M12 23C16 26 19 32 20 39M36 23C32 26 29 32 28 39',
    ),
  cauliflower:
    path(
      'M24 45C10 45 3 34 5 21 12 23 17 27 19 33L24 38 29 33C31 27 36 23 43 21 45 34 38 45 24 45Z',
      mid,
    ) +
    path(
      'M11 27A7 7 0 0 1 11 15 8 8 0 0 1 21 8 8 8 0 0 1 33 9 7.5 7.5 0 0 1 39 17 7 7 0 0 1 37 28C32 37 17 37 11 27Z',
      cream,
    ) +
    line(
      'M13 20a3 3 0 0 1 5-1M21 14a3 3 0 0 1 5 0M30 18a3 3 0 0 1 5 1M18 26a3 3 0 0 1 5-1M26 26a3 3 0 0 1 5 0',
      '#c9b98f',
      1.7,
    ),
  cucumber:
    path('M8 30C18 32 28 24 32 11 34 5 43 7 43 14 42 32 24 45 10 41 4 39 3 31 8 30Z', mid) +
    line('M13 36C24 36 34 27 38 14', lime, 2.4) +
    [
      [19, 33],
      [28, 28],
      [34, 20],
    ]
      .map(([x, y]) => dot(x - 3, y - 2.5, 1.1, green))
      .join(''),
  watermelon:
    path('M4 17H44C44 32 35 42 24 42S4 32 4 17Z', green) +
    path('M8 17H40C40 29 33 37 24 37S8 29 8 17Z', '#f3f7e4', 'stroke="none"') +
    path('M11 17H37C37 27 31 33.5 24 33.5S11 27 11 17Z', red, 'stroke="none"') +
    line('M4 17H44') +
    [
      [18, 22],
      [24, 26],
      [30, 22],
    ]
      .map(([x, y]) => oval(x, y, 1.2, 2, ink, 0, 'stroke="none"'))
      .join(''),
  papaya:
    path('M24 4C34 9 39 21 38 30 37 39 31 44 24 44S11 39 10 30C9 21 14 9 24 4Z', '#f59b45') +
    path('M24 15C29 19 31 25 30 31 29 35 27 37 24 37S19 35 18 31C17 25 19 19 24 15Z', peach) +
    [
      [23, 22],
      [26, 26],
      [22, 28],
      [26, 32],
      [22.5, 33],
    ]
      .map(([x, y]) => dot(x, y, 1.5))
      .join(''),
  guava:
    round(24, 27, 16.5, '#b9d26b') +
    line('M21 43l3-3 3 3', undefined, 1.8) +
    limbs('M24 10V6', bark, 1.8, 1.5) +
    leaf(24, 9, 17, 68, mid),
  lemon:
    path(
      'M7 25C10 14 22 8 32 12 36 13 37 11 41 12 42 16 40 17 41 21 44 32 35 42 24 41 20 40 18 42 14 42 12 38 13 37 10 34 7 31 6 28 7 25Z',
      '#f2d648',
    ) + line('M14 26C15 21 19 18 24 17', white, 2.2),
  grapes:
    [
      [14, 20],
      [24, 19],
      [34, 20],
      [19, 28],
      [29, 28],
      [24, 37],
    ]
      .map(([x, y]) => round(x, y, 5.6, plum))
      .join('') +
    limbs('M24 13V5', bark, 1.8, 1.5) +
    leaf(24, 12, 18, 66, mid),
  pomegranate:
    path(
      'M18 10 16 4 21 7 24 3 27 7 32 4 30 10C39 13 43 20 42 28 41 38 34 44 24 44S7 38 6 28C5 20 9 13 18 10Z',
      red,
    ) +
    path('M24 18C31 18 35 23 34 29 33 34 29 37 24 37S15 34 14 29C13 23 17 18 24 18Z', cream) +
    [
      [20, 25],
      [25, 23],
      [29, 27],
      [19, 31],
      [24, 29],
      [28, 33],
      [23, 34],
    ]
      .map(([x, y]) => dot(x, y, 1.9, '#c23a4d'))
      .join(''),
  coconut:
    circle(24, 25, 18, bark) +
    circle(24, 25, 13, white) +
    circle(24, 25, 8.5, '#e3efe8') +
    line('M9 20l-2-1M11 37l-2 1M39 37l2 2M38 13l2-2', sand, 1.5),
  carrot:
    path('M30 16C36 20 34 26 29 31L9 44C6 45 4 43 5 40L17 19C21 13 26 12 30 16Z', orange) +
    line('M20 20l5 4M16 28l5 4M12 35l4 3', '#b8620f', 1.8) +
    leaf(29, 17, 17, 12, mid, 0.3) +
    leaf(30, 18, 17, 48, lime, 0.3) +
    leaf(31, 19, 15, 82, green, 0.3),
  coffee:
    [
      [16, 28, -25],
      [32, 26, 20],
      [25, 38, 80],
    ]
      .map(([x, y, t]) =>
        at(x, y, oval(0, 0, 7, 9.5, '#9b5a3c') + line('M1-9C-4-3 4 3-1 9', cream, 1.8), {
          turn: t,
        }),
      )
      .join('') +
    leaf(24, 17, 16, -60, mid) +
    leaf(24, 17, 16, 60, lime),
};
