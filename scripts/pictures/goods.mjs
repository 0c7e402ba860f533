/** What the shop sells, the ads show and the guides explain, on squares of 160. */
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
  sprout,
  flat,
  ink,
  green,
  pea,
  mid,
  lime,
  mint,
  cream,
  sand,
  peach,
  orange,
  gold,
  red,
  soil,
  bark,
  sky,
  blue,
  stone,
  grey,
  plum,
  white,
} from './pen.mjs';
import { crops } from './crops.mjs';
import { beetle, tractor, coin } from './icons.mjs';

/**
 * The weight handed to at() wherever a piece is placed with a scale, so drawings enlarged or
 * shrunk by different amounts share one setting. Pieces that are merely moved or turned go without
 * it.
 */
const W = 2.6;
/**
 * Centres a crop on x, y. Dividing by 48 treats the crop drawing as a 48-unit square:
 * crop('wheat', 80, 79, 36) starts at 62, 61 with a scale of 0.75. The name must be a key of
 * crops.
 */
export const crop = (name, x, y, size) =>
  at(x - size / 2, y - size / 2, crops[name], { scale: size / 48, weight: W });
/**
 * The ground shadow, w being half its width. It has to be the first piece of a product, because
 * bare() strips one ellipse at the very start of the string; with anything painted before it, the
 * shadow would stay in the scenes that reuse the product.
 */
const shade = (w = 46, y = 146) => oval(80, y, w, 5, '#e4ebe6', 0, flat);
/** A piece without the shadow that it starts with. */
export const bare = (piece) => piece.replace(/^<ellipse[^>]*>/, '');
/**
 * Stands in for print with two strokes centred on x, the second 9 lower and two thirds as long.
 * words(80, 103, 42) runs from 59 to 101 at y 103 and from 66 to 94 at y 112.
 */
const words = (x, y, w, colour = grey) =>
  line(`M${x - w / 2} ${y}H${x + w / 2}M${x - w / 3} ${y + 9}H${x + w / 3}`, colour, 4);

/**
 * Pieces are joined in paint order, so the label covers the sack and the motif covers the label.
 * The label spans 47 to 113 across and 58 to 120 down, and the print starts at 103, which leaves a
 * motif roughly y 58 to 100.
 */
const bag = (colour, label, motif) =>
  shade() +
  path(
    'M40 26C52 30 108 30 120 26L124 36C119 66 119 106 125 138 110 146 50 146 35 138 41 106 41 66 36 36Z',
    colour,
  ) +
  line('M38 38C60 43 100 43 122 38', undefined, 2.4) +
  line('M46 34V30M58 35V31M70 36V32M82 36V32M94 36V32M106 35V31M115 34V30', white, 2) +
  path('M47 58H113V120H47Z', label, 'stroke-width="2"') +
  motif +
  words(80, 103, 42);
/**
 * The cap ends at y 38, just where the neck begins, so moving one means moving the other. The
 * label runs from y 78 to 128 with print at 114 and 123, so a motif has to fit between 78 and
 * about 111.
 */
const bottle = (colour, cap, motif) =>
  shade(34) +
  path(
    'M66 38H94V48C94 56 110 58 110 72V138A8 8 0 0 1 102 146H58A8 8 0 0 1 50 138V72C50 58 66 56 66 48Z',
    colour,
  ) +
  box(62, 18, 36, 20, 4, cap) +
  line('M70 22V34M80 22V34M90 22V34', undefined, 1.8) +
  path('M50 78H110V128H50Z', white) +
  motif +
  words(80, 114, 34);
/**
 * The opening under the handle is a white shape painted over the body, not a real hole, so a scene
 * behind the can won't show through it. The label is narrower than the bottle's, 52 to 108, with
 * print at the same height.
 */
const can = (colour, cap, motif) =>
  shade(44) +
  path(
    'M46 50H70L78 40H104A12 12 0 0 1 116 52V138A8 8 0 0 1 108 146H52A8 8 0 0 1 44 138V52Z',
    colour,
  ) +
  path('M84 52H100A4 4 0 0 1 104 56V66H84Z', white) +
  box(48, 34, 22, 16, 3, cap) +
  path('M52 78H108V128H52Z', white) +
  motif +
  words(80, 114, 36);
/**
 * The name picks the picture from crops and must be a key there. At size 58 around y 84 the crop
 * reaches from 55 to 113: it overlaps the curved colour band, so it is painted after it, and stops
 * short of the print at 122.
 */
const packet = (colour, name) =>
  shade(40) +
  path('M44 20H116V140H44Z', white) +
  path('M44 20H116V58C100 68 60 68 44 58Z', colour) +
  line('M44 28H116', undefined, 2) +
  crop(name, 80, 84, 58) +
  words(80, 122, 40) +
  sprout(80, 54, 20, white, white);
/**
 * The lid's lower edge and the top of the glass meet at y 42. The label fills the full width of
 * the body, 42 to 118, and the print at 107 and 116 leaves a motif the space from 68 to about 104.
 */
const jar = (colour, motif) =>
  shade(40) +
  box(46, 22, 68, 20, 5, green) +
  path(
    'M50 42H110C118 46 118 52 118 58V136A10 10 0 0 1 108 146H52A10 10 0 0 1 42 136V58C42 52 42 46 50 42Z',
    colour,
  ) +
  path('M42 68H118V122H42Z', white) +
  motif +
  words(80, 107, 40);
const bug = (y = 92, s = 1.1) => beetle(80, y, s, 14);
/**
 * The origin lies inside the drop, not at its tip: unscaled, the tip is 14 above and the round end
 * 17 below. At y 92 and scale 0.85 the drop covers about 80 to 106, which fits between a bottle's
 * label edge and its print.
 */
const drop = (x, y, s, c = blue) =>
  at(x, y, path('M0-14C7-6 11 0 11 6A11 11 0 0 1-11 6C-11 0-7-6 0-14Z', c), {
    scale: s,
    weight: W,
  });
/**
 * Shaft and grip rise from an origin at the foot, y 142, and the head has to be drawn around that
 * same origin so that all three turn together. The head comes last and hides the lower end of the
 * shaft.
 */
const shovel = (turn, x, head) =>
  at(x, 142, limbs('M0-20V-118', soil, 5, 2.4) + limbs('M-9-120H9', soil, 5, 2.4) + head, { turn });
/**
 * The hub is a fixed share of the wheel, so one radius sizes both: 24 gives a hub of about 10.
 */
const wheelAt = (x, y, r) => circle(x, y, r, '#4c5a52') + circle(x, y, r * 0.42, gold);
/**
 * Drawn around its own origin, reaching 26 to either side, 31 up and 18 down. engine(82, 80, red)
 * therefore covers 56 to 108 across and 49 to 98 down, which is what the frame or wheel below has
 * to meet.
 */
const engine = (x, y, colour) =>
  at(
    x,
    y,
    box(-26, -20, 52, 38, 6, colour) +
      line('M-16-8H4M-16 0H4M-16 8H4') +
      circle(15, 0, 7, stone) +
      box(-14, -31, 28, 11, 3, grey),
  );

/**
 * Every entry is a string of SVG that starts with shade(), which bare() counts on. Tasks,
 * classifieds and ad photos read these entries while the module loads, so this object must stay
 * above them. Lists of shapes end in join('') because adding an array to a string would put commas
 * between the shapes. Hoses and rims are stroked twice, a wide dark line under a narrower coloured
 * one: 9 under 4 leaves a 2.5 outline on both sides.
 */
export const products = {
  ureaBag: bag(mid, white, sprout(80, 95, 32)),
  dapBag: bag('#d9ae72', cream, crop('wheat', 80, 79, 36)),
  potashBag: bag(red, white, crop('potato', 80, 79, 34)),
  compostBag: bag(soil, '#e7f0d3', leaf(74, 96, 34, 28, mid)),
  neemCakeBag: bag(lime, white, leaf(80, 97, 34, -24, green) + leaf(82, 97, 32, 30, mid)),
  vegetableFertilizerBag: bag(blue, white, crop('tomato', 80, 79, 34)),
  insecticideBottle: bottle('#f0f3e8', red, bug(94, 0.95)),
  fungicideBottle: bottle(
    sky,
    blue,
    leaf(72, 106, 28, 30, lime) +
      [
        [82, 92],
        [76, 98],
      ]
        .map(([x, y]) => dot(x, y, 2.4, bark))
        .join(''),
  ),
  herbicideCan: can(
    orange,
    ink,
    line('M80 105V86M80 98 68 88M80 98 92 88', green, 4) + line('M66 84 94 106', red, 4),
  ),
  neemOilBottle: bottle('#e8c469', green, drop(80, 92, 0.85, gold)),
  growthPromoterBottle: bottle(mint, mid, sprout(80, 107, 30)),
  seaweedCan: can(
    green,
    gold,
    line('M72 107C66 100 78 96 72 88M84 107C78 100 90 96 84 86', mid, 4.5),
  ),
  micronutrientJar: jar(
    white,
    [
      [66, 84, red],
      [80, 80, gold],
      [94, 84, blue],
      [73, 94, lime],
      [87, 94, plum],
    ]
      .map(([x, y, c]) => circle(x, y, 5.5, c))
      .join(''),
  ),
  humicAcidJar: jar('#5b4a40', path('M62 96C68 84 92 84 98 96Z', soil) + sprout(80, 88, 15)),
  tomatoSeeds: packet(red, 'tomato'),
  chilliSeeds: packet(orange, 'chilli'),
  okraSeeds: packet(mid, 'okra'),
  maizeSeeds: packet(gold, 'maize'),
  cottonSeeds: packet(blue, 'cotton'),
  paddySeeds: packet(lime, 'paddy'),
  knapsackSprayer:
    shade(50) +
    line('M46 54C30 66 30 110 46 126', undefined, 5) +
    path(
      'M46 40H106A8 8 0 0 1 114 48V136A8 8 0 0 1 106 144H46A8 8 0 0 1 38 136V48A8 8 0 0 1 46 40Z',
      blue,
    ) +
    box(56, 24, 38, 16, 4, ink) +
    path('M52 66H100V96H52Z', white) +
    drop(76, 80, 0.75) +
    line('M114 124C132 124 130 96 126 84', undefined, 4) +
    limbs('M126 86 142 28', orange, 4, 2.4) +
    box(134, 16, 16, 10, 3, stone),
  batterySprayer:
    shade(50) +
    path(
      'M46 34H106A8 8 0 0 1 114 42V136A8 8 0 0 1 106 144H46A8 8 0 0 1 38 136V42A8 8 0 0 1 46 34Z',
      gold,
    ) +
    box(56, 20, 38, 14, 4, ink) +
    box(38, 106, 76, 38, 8, '#4c5a52') +
    path('M80 110 68 126H78L74 140 88 123H78Z', gold, 'stroke-width="1.8"') +
    path('M52 52H100V90H52Z', white) +
    drop(76, 70, 0.9) +
    line('M114 124C134 124 132 96 128 84', undefined, 4) +
    limbs('M128 86 142 28', orange, 4, 2.4),
  handHoe:
    shade(44) +
    at(58, 142, limbs('M0-6 36-122', soil, 6, 2.4)) +
    path('M94 20C112 22 126 34 130 54L102 44 90 32Z', stone),
  sickle:
    shade(44) +
    path(
      'M62 104C30 82 34 30 84 20 106 16 126 26 134 42 116 30 94 32 80 42 62 56 62 80 74 96Z',
      stone,
    ) +
    limbs('M66 102 86 138', soil, 8, 2.4),
  spade: shade(40) + shovel(12, 66, path('M-17-44H17V-16C17-4 8 4 0 8-8 4-17-4-17-16Z', stone)),
  secateurs:
    shade(46) +
    limbs('M76 78C60 96 50 112 46 136', red, 7, 2.4) +
    limbs('M84 78C100 96 110 112 114 136', red, 7, 2.4) +
    path('M74 80C66 58 70 36 84 20 94 40 96 62 86 82Z', stone) +
    path('M86 82C98 74 108 58 106 42 92 46 78 60 74 78Z', grey) +
    circle(80, 80, 6, gold) +
    line('M58 116 102 116', undefined, 2.6),
  dripKit:
    shade(50) +
    [
      [80, 82, 52],
      [80, 82, 40],
      [80, 82, 28],
    ]
      .map(
        ([x, y, r]) =>
          circle(x, y, r, 'none', `stroke="${ink}" stroke-width="9"`) +
          circle(x, y, r, 'none', 'stroke="#4f5f57" stroke-width="4"'),
      )
      .join('') +
    limbs('M132 84V134', '#4f5f57', 5, 2.2) +
    drop(132, 150, 0.5) +
    box(70, 76, 20, 12, 3, orange),
  mulchFilm:
    shade(56) +
    path('M34 62H112V106H34Z', '#5b6a61') +
    oval(112, 84, 12, 22, stone) +
    oval(112, 84, 4.5, 8, white) +
    path('M34 62C24 62 24 106 34 106', '#5b6a61') +
    path('M34 106H112C112 122 124 132 138 136H52C40 132 34 120 34 106Z', '#7b8a81') +
    circle(70, 122, 4, sand) +
    circle(92, 122, 4, sand),
  shadeNet:
    shade(52) +
    path('M28 44H132L124 140H36Z', mid) +
    Array.from({ length: 6 }, (_, i) =>
      line(`M${42 + i * 15} 46 ${45 + i * 13.5} 138M31 ${60 + i * 14}H${129 - i}`, green, 2),
    ).join('') +
    limbs('M24 42H136', soil, 5, 2.4),
  tarpaulin:
    shade(54) +
    path('M28 84 80 62 132 84V124L80 146 28 124Z', blue) +
    path('M28 84 80 62 132 84 80 106Z', '#8ccbe0') +
    line('M28 98 80 120 132 98M28 111 80 133 132 111') +
    circle(80, 70, 3, white) +
    circle(120, 84, 3, white) +
    circle(40, 84, 3, white),
  yellowTrap:
    shade(30) +
    line('M80 30V14') +
    box(48, 30, 64, 104, 5, gold) +
    [
      [62, 50],
      [90, 46],
      [74, 72],
      [98, 80],
      [60, 96],
      [84, 104],
      [98, 118],
      [68, 120],
    ]
      .map(([x, y], i) =>
        at(x, y, oval(0, 0, 2.6, 4, ink, 0, flat) + line('M-2-2-6-5M2-2 6-5', ink, 1.6), {
          turn: i * 50,
        }),
      )
      .join(''),
  gloves:
    shade(46) +
    [
      [58, 130, -6, false],
      [108, 130, 6, true],
    ]
      .map(([x, y, turn, flip]) =>
        at(
          x,
          y,
          path(
            'M-20 6V-34C-20-46-22-62-18-78-16-84-10-82-10-76L-8-92C-6-98 0-98 1-91L2-90C6-95 11-92 11-86L12-80C16-83 20-80 20-74V-50L30-62C36-66 40-60 37-54L20-28V6Z',
            orange,
          ) + box(-22, -2, 44, 14, 4, white),
          { turn, flip, scale: 0.86, weight: W },
        ),
      )
      .join(''),
  powerTiller:
    shade(58) +
    limbs('M66 92 18 56', grey, 4.5, 2.4) +
    line('M18 56H8', undefined, 7) +
    engine(82, 80, red) +
    wheelAt(88, 122, 24) +
    path('M112 106H136L142 134 126 126 118 138 110 124Z', stone),
  brushCutter:
    shade(56) +
    limbs('M40 44 118 124', stone, 4.5, 2.4) +
    at(36, 40, box(-20, -16, 38, 30, 7, orange) + line('M-10-4H4M-10 4H4'), { turn: 45 }) +
    line('M66 78 88 54M88 54H100', undefined, 5) +
    Array.from({ length: 8 }, (_, i) =>
      at(122, 128, path('M-4-16 0-25 4-16Z', stone, 'stroke-width="2"'), { turn: i * 45 }),
    ).join('') +
    circle(122, 128, 17, stone) +
    circle(122, 128, 5, orange),
  waterPump:
    shade(54) +
    box(26, 124, 108, 14, 4, grey) +
    engine(58, 104, blue) +
    circle(108, 98, 24, mid) +
    circle(108, 98, 9, mint) +
    limbs('M120 76V40H146', grey, 11, 2.4) +
    drop(148, 66, 0.6),
  chaffCutter:
    shade(52) +
    limbs(['M52 90 40 142', 'M96 90 108 142', 'M46 122H102'], grey, 5, 2.4) +
    path('M14 60H64V88H14Z', sand) +
    line('M18 58 12 46M28 58 24 42M38 58 36 44M48 58 50 44', green, 4) +
    circle(96, 74, 40, 'none', `stroke="${ink}" stroke-width="10"`) +
    circle(96, 74, 40, 'none', `stroke="${red}" stroke-width="5"`) +
    limbs(['M96 38V110', 'M62 74H130'], red, 4, 2.4) +
    circle(96, 74, 9, gold),
  rotavator:
    shade(60) +
    path('M24 62H136L144 92H16Z', orange) +
    limbs(['M80 62 58 24', 'M80 62 102 24', 'M58 24H102'], grey, 5, 2.4) +
    [30, 50, 70, 90, 110, 130]
      .map((x) =>
        path(
          `M${x - 6} 92V112C${x - 6} 124 ${x + 2} 128 ${x + 10} 126 ${x + 4} 120 ${x + 4} 112 ${x + 4} 104V92Z`,
          stone,
        ),
      )
      .join(''),
  miniTractor: shade(62) + at(2, 4, tractor, { scale: 3.2, weight: W }),
  seedDrill:
    shade(58) +
    path('M26 40H134L122 78H38Z', green) +
    box(22, 32, 116, 10, 4, mid) +
    [44, 62, 80, 98, 116]
      .map(
        (x) =>
          limbs(`M${x} 80V120`, stone, 4, 2.2) + path(`M${x - 6} 118H${x + 6}L${x} 134Z`, grey),
      )
      .join('') +
    wheelAt(24, 118, 20) +
    wheelAt(136, 118, 20),
  milkCan:
    shade(40) +
    path('M62 46H98L112 70V138A8 8 0 0 1 104 146H56A8 8 0 0 1 48 138V70Z', stone) +
    box(56, 26, 48, 20, 6, grey) +
    line('M48 84H112M48 128H112') +
    line('M48 76C32 80 32 104 48 108M112 76C128 80 128 104 112 108'),
  feedBag: bag(
    peach,
    white,
    at(
      80,
      82,
      path('M-15-8C-12-14 12-14 15-8L9 12C5 17-5 17-9 12Z', cream) +
        line('M-15-9C-22-14-20-20-18-22M15-9C22-14 20-20 18-22') +
        dot(-6, -2, 1.8) +
        dot(6, -2, 1.8) +
        oval(0, 9, 7, 4.5, peach),
    ),
  ),
};

/**
 * Background first, then one big leaf, then extra, then the spots, so the marks always lie on top
 * of the leaf. Pass another fill when the leaf itself should look off colour, as yellowMosaic
 * does.
 */
const spotted = (spots, fill = mid, extra = '') =>
  `<rect width="160" height="160" fill="#e2ecd6" stroke="none"/>` +
  leaf(34, 138, 148, 42, fill, 0.4) +
  extra +
  spots;
/**
 * Repeats a small drawing at each listed point. The draw function works around 0, 0 and gets the
 * row's third number, 1 if absent. That number isn't passed to at() as a scale, so draw must apply
 * it itself and any measure it leaves out keeps its size.
 */
const at2 = (list, draw) => list.map(([x, y, r = 1]) => at(x, y, draw(r))).join('');
/**
 * Position and relative size of the marks, shared by several diseases and pests, so moving one row
 * shifts it in all those pictures. Denser patterns spread this list into a new one: rust adds five
 * rows to these six and leaves the original as it is. Sizes must stay positive, since some paths
 * write a minus sign directly before the number.
 */
const places = [
  [62, 88, 1.2],
  [84, 62, 1],
  [96, 90, 1.1],
  [74, 112, 0.8],
  [112, 60, 0.8],
  [58, 112, 0.7],
];
/**
 * Fills the whole square, so it has to come first or it would hide what was painted before it. The
 * explicit stroke of none keeps an inherited outline off its edges.
 */
const ground = (colour) => `<rect width="160" height="160" fill="${colour}" stroke="none"/>`;

/**
 * Mark sizes are base figures times the row's size: a leafSpot of 8 at size 1.2 has a radius of
 * 9.6. The mildew's white has an alpha of e0, about 88 percent, so some leaf shows through. In
 * fruitRot the inner shift of -58 is close to half of 48 times 2.4, which brings the tomato's
 * middle to about 80, 84, and the rot is placed to match.
 */
export const diseases = {
  leafSpot: spotted(
    at2(places, (r) => circle(0, 0, 8 * r, bark, `stroke="${gold}" stroke-width="3.5"`)),
  ),
  leafBlight: spotted(
    path(
      'M126 38C104 30 84 40 76 52 92 56 88 72 104 70 108 82 118 78 122 70 127 60 128 48 126 38Z',
      '#b98a4e',
    ) + path('M48 124C42 106 44 92 52 84 60 94 56 104 66 108 62 116 56 120 48 124Z', '#b98a4e'),
  ),
  powderyMildew: spotted(
    at2([...places, [96, 72, 1], [70, 74, 0.8]], (r) =>
      path(
        `M${-11 * r} 2C${-12 * r}-8 ${-3 * r}-10 2-8 10-10 ${13 * r} 0 ${8 * r} 6 2 ${11 * r} ${-9 * r} 9 ${-11 * r} 2Z`,
        '#ffffffe0',
        flat,
      ),
    ),
  ),
  rust: spotted(
    at2([...places, [90, 76, 1], [70, 98, 1], [104, 76, 1], [78, 84, 1], [84, 100, 1]], (r) =>
      oval(0, 0, 5 * r, 3.2 * r, '#c9621f', 40, 'stroke="#f4a85a" stroke-width="1.8"'),
    ),
  ),
  yellowMosaic: spotted(
    at2([...places, [92, 72, 1.1], [76, 96, 1]], (r) =>
      path(`M${-9 * r}-4 4-${9 * r} ${10 * r} 2 0 ${9 * r}Z`, '#f2dc62', flat),
    ),
    '#8fbf5a',
  ),
  leafCurl:
    ground('#e2ecd6') +
    line('M80 152V60', green, 5) +
    [
      [80, 112, -70],
      [80, 112, 70],
      [80, 80, -60],
      [80, 80, 60],
    ]
      .map(([x, y, t]) =>
        at(
          x,
          y,
          path('M0 0C-18-10-20-40-4-48 10-52 16-38 6-34 14-26 12-8 0 0Z', lime) +
            line('M0-4C-8-16-8-32 2-36'),
          { turn: t },
        ),
      )
      .join('') +
    path('M80 62C62 50 64 26 80 20 96 16 100 34 88 36 96 44 92 56 80 62Z', mid),
  wilt:
    ground('#efe6d2') +
    path('M0 130H160V160H0Z', soil, flat) +
    line('M80 132C80 90 78 64 92 48', '#7c8a3c', 5) +
    [
      [84, 60, 150],
      [90, 50, 118],
      [80, 82, -150],
      [79, 96, 140],
      [84, 62, -128],
    ]
      .map(([x, y, t]) => leaf(x, y, 44, t, '#b3b45a', 0.3))
      .join(''),
  fruitRot:
    ground('#e2ecd6') +
    at(80, 84, at(-58, -58, crops.tomato, { scale: 2.4, weight: W })) +
    path('M70 100C76 84 104 86 106 104 106 120 82 124 74 116 70 112 68 106 70 100Z', '#4b3328') +
    circle(88, 104, 7, '#8d6f5c', flat),
};
/**
 * The segments stand 14 to 16 apart but are 28 wide, so they overlap into one body, with the head
 * painted over the last of them. Leaving stripes out gives plain segments. The position is fixed,
 * so a caller who needs it elsewhere wraps it in at(), as bollworm does.
 */
const worm = (colour, stripes) =>
  at2(
    [
      [48, 96],
      [64, 88],
      [80, 84],
      [96, 88],
      [110, 98],
    ],
    () => circle(0, 0, 14, colour) + (stripes ? line('M-5-7C-2-4-2 4-5 7', stripes, 3) : ''),
  ) +
  circle(122, 104, 12, colour) +
  dot(126, 101, 2.6) +
  line('M126 93 132 84M118 93 120 83');
/**
 * Aphid legs start at a fixed 5 from the middle while the body grows with r, from about 4 to 7 in
 * half width, so the legs go on after the body. Whitefly leaves the sizing to at() instead, so its
 * shapes use plain numbers. The borer's stem runs from 170 to -10, past both edges, to keep its
 * ends out of sight.
 */
export const pests = {
  aphid: spotted(
    at2(
      places,
      (r) =>
        oval(0, 0, 6 * r, 8 * r, lime, 20) +
        line(`M-5-3-11-6M5-3 11-6M-5 3-11 6M5 3 11 6`, undefined, 1.8) +
        dot(-2, -4 * r, 1.2) +
        dot(2, -4 * r, 1.2),
    ),
  ),
  whitefly: spotted(
    at2(places, (r) =>
      at(
        0,
        0,
        oval(-5, 3, 5, 10, white, 26) + oval(5, 3, 5, 10, white, -26) + circle(0, -6, 3.5, gold),
        { scale: r, weight: W },
      ),
    ),
  ),
  stemBorer:
    ground('#e2ecd6') +
    limbs('M80 170V-10', lime, 44, 2.6) +
    path('M62 60C62 44 98 44 98 60V112C98 126 62 126 62 112Z', '#7d5638') +
    at(
      80,
      86,
      [-20, -8, 4, 16].map((y) => oval(0, y, 11, 8, sand)).join('') +
        circle(0, -28, 8.5, orange) +
        dot(-3, -30, 1.6) +
        dot(3, -30, 1.6),
    ),
  armyworm: ground('#e2ecd6') + leaf(10, 130, 150, 78, mid, 0.32) + worm('#b9a05a', ink),
  bollworm:
    ground('#e2ecd6') +
    at(80, 60, at(-55, -44, crops.cotton, { scale: 2.3, weight: W })) +
    at(2, 32, worm('#9ccb6b', green), { scale: 0.85, weight: W }),
  beetle: spotted(beetle(82, 84, 3.2, 28)),
  grasshopper:
    ground('#e2ecd6') +
    line('M0 128H160', mid, 8) +
    limbs('M58 92 34 54 26 122', green, 5, 2.4) +
    path('M28 104C50 80 100 70 122 78 134 84 132 98 120 100 90 108 54 112 28 104Z', lime) +
    path('M34 98C60 74 92 74 108 80 92 96 60 100 34 98Z', mid) +
    line('M92 104 88 122M110 101 114 122') +
    circle(122, 84, 3.2, ink) +
    line('M128 76C136 62 146 58 152 58M124 74C128 60 134 52 142 46'),
  mealybug: spotted(
    at2(
      places,
      (r) => oval(0, 0, 9 * r, 12 * r, white, 35) + line('M-5-4 5-1M-6 1 4 4', grey, 1.8),
    ),
  ),
};

/**
 * Twelve circles at steps of 30 degrees make the scalloped rim. They sit 46 from the centre with
 * radius 13, so they reach 59 and show 9 beyond the disc of 50, which covers their inner outlines.
 * The star comes last and has to fit the white disc of radius 38 around 80, 66.
 */
const badge = (ring, fill, star) =>
  path('M48 92 34 150 80 128 126 150 112 92Z', ring) +
  Array.from({ length: 12 }, (_, i) => at(80, 66, circle(0, -46, 13, fill), { turn: i * 30 })).join(
    '',
  ) +
  circle(80, 66, 50, fill, flat) +
  circle(80, 66, 38, white) +
  star;
/**
 * One string built once and shared by the four metal badges, so a change here alters all of them.
 */
const shoot = sprout(80, 90, 52);
/**
 * The metal badges differ in ribbon and rim colour alone. The expert badge has a tick in place of
 * the shoot, its points kept well within the white disc, which spans 42 to 118 across.
 */
export const badges = {
  goldBadge: badge(orange, '#e6ba41', shoot),
  silverBadge: badge('#8aa0a8', '#c9d3d6', shoot),
  bronzeBadge: badge(bark, '#cd8f5c', shoot),
  platinumBadge: badge(blue, '#a9d8e6', shoot),
  expertBadgeIcon: badge(green, mid, line('M60 66 74 81 101 51', green, 11)),
};

/** Tasks of a crop's season, and the six ways into the classifieds. */
const field =
  ground('#e6f2ee') +
  path('M0 104C40 92 120 92 160 104V160H0Z', soil, flat) +
  line('M0 124C40 113 120 113 160 124M0 142C40 132 120 132 160 142', bark, 3);
/**
 * Scenes are laid over field, or over a ground of their own in storage, which therefore comes
 * first. Products are reused through bare() and shrunk, and loose dots are placed by hand to suit:
 * at scale 0.64 the sprayer's nozzle ends near 88, 31 and the spray begins at 94, 34. Moving or
 * rescaling the tool means moving its dots too.
 */
export const tasks = {
  landPreparation: field + at(28, 26, tractor, { scale: 2.3, weight: W }),
  sowing:
    field +
    path('M30 40H70L76 52C80 60 70 74 50 74S20 60 24 52Z', sand) +
    [
      [62, 84],
      [80, 92],
      [98, 84],
      [74, 108],
      [96, 112],
      [116, 100],
    ]
      .map(([x, y]) => oval(x, y, 4, 6, gold, 30, 'stroke-width="2"'))
      .join('') +
    sprout(124, 96, 30),
  irrigation:
    field +
    limbs('M0 54H72C88 54 92 62 92 78', grey, 12, 2.6) +
    path('M84 80H100V112C112 122 72 122 84 112Z', blue, flat) +
    oval(92, 120, 34, 9, sky) +
    sprout(40, 134, 34) +
    sprout(138, 130, 34),
  fertilizing:
    field +
    at(18, 6, bare(products.ureaBag), { scale: 0.6, weight: W }) +
    [
      [104, 96],
      [116, 88],
      [128, 98],
      [112, 108],
      [132, 112],
    ]
      .map(([x, y]) => circle(x, y, 4, white))
      .join('') +
    sprout(124, 82, 38),
  weeding:
    field +
    sprout(46, 116, 50) +
    sprout(120, 116, 50) +
    line('M83 116V88M83 108 70 92M83 108 96 92', '#b3b45a', 5) +
    limbs('M96 20 88 78', soil, 5, 2.6) +
    path('M76 74H100L94 94 80 92Z', stone),
  spraying:
    field +
    sprout(116, 126, 56) +
    at(-8, 14, bare(products.knapsackSprayer), { scale: 0.64, weight: W }) +
    [
      [94, 34],
      [104, 42],
      [114, 34],
      [110, 52],
      [124, 46],
    ]
      .map(([x, y]) => circle(x, y, 3, blue, flat))
      .join(''),
  harvest:
    field +
    crop('wheat', 56, 78, 92) +
    at(70, 40, bare(products.sickle), { scale: 0.62, weight: W }),
  storage:
    ground('#e6f2ee') +
    path('M0 130H160V160H0Z', lime, flat) +
    path('M22 62 80 24 138 62V140H22Z', cream) +
    limbs('M16 66 80 24 144 66', orange, 6, 2.6) +
    path('M56 140V88H104V140', sand) +
    line('M56 88 104 140M104 88 56 140'),
};

/**
 * The animal faces right with its feet at about y 140. Two legs keep a fixed pale colour whatever
 * the coat, which sets them apart from the other pair. The body is painted after the legs to cover
 * their tops, and the head after the horns to cover their roots. The patch colour also fills the
 * ears.
 */
const cow = (coat, patch) =>
  limbs(['M46 100V138', 'M104 100V138'], '#e0d5c2', 9, 2.6) +
  limbs(['M58 100V140', 'M116 100V140'], coat, 9, 2.6) +
  line('M34 72C22 80 24 98 26 110', undefined, 4) +
  path(
    'M34 72C34 60 42 58 52 58H104C112 56 118 50 124 48L136 66C130 78 126 92 116 106H48C36 104 34 88 34 72Z',
    coat,
  ) +
  path('M58 58C54 74 70 84 82 74 88 68 86 60 84 58Z', patch) +
  oval(86, 108, 10, 5, peach) +
  line('M117 46C109 41 108 33 112 27M135 46C143 41 144 33 140 27', undefined, 4) +
  path('M114 46H138C142 58 140 74 134 80 130 84 122 84 118 80 112 74 110 58 114 46Z', coat) +
  oval(126, 77, 9, 7, peach) +
  dot(119, 60, 2.5) +
  dot(133, 60, 2.5) +
  path('M113 50 102 50 106 60Z', patch) +
  path('M139 50 150 50 146 60Z', patch);
/**
 * These have no background of their own, so whatever lies behind them shows; truckForSale relies
 * on that to set the vehicle in the yard. Seeds is the packet string itself, shadow included. In
 * produce the rim board is painted last, so the lower edges of the tomato and brinjal disappear
 * behind it and they seem to sit in the basket.
 */
export const classifieds = {
  machinery: at(4, 4, tractor, { scale: 3.15, weight: W }),
  livestock: at(-8, -4, cow(white, soil)),
  seeds: products.maizeSeeds,
  land:
    path('M14 70 80 36 146 70V112L80 146 14 112Z', soil) +
    path('M14 70 80 36 146 70 80 104Z', lime) +
    line('M36 59 102 93M58 47 124 81', green, 3) +
    path('M80 74C64 56 58 46 58 36A22 22 0 0 1 102 36C102 46 96 56 80 74Z', orange) +
    circle(80, 36, 8, white),
  produce:
    path('M20 84H140L130 138A8 8 0 0 1 122 144H38A8 8 0 0 1 30 138Z', sand) +
    line('M24 104H136M27 124H133') +
    at(
      0,
      -2,
      crop('tomato', 52, 66, 46) + crop('brinjal', 106, 62, 50) + crop('carrot', 80, 52, 52),
    ) +
    box(16, 82, 128, 12, 4, soil),
  vehicles:
    box(14, 50, 78, 60, 5, mid) +
    path('M92 66H120L146 92V122H14V110H92Z', orange) +
    path('M102 76H117L130 92H102Z', sky) +
    wheelAt(44, 122, 16) +
    wheelAt(116, 122, 16),
};
/**
 * Wall and floor meet at y 96, so things meant to stand on the floor need their base below that.
 */
const yard =
  ground('#f3ead6') +
  path('M0 0H160V96H0Z', '#e6f2ee', flat) +
  path('M0 96H160V160H0Z', sand, flat) +
  line('M0 96H160', soil, 2.4);
/**
 * Grass begins at y 116, and the animals placed here have their feet below it.
 */
const pasture = ground('#e6f2ee') + path('M0 116H160V160H0Z', lime, flat);
/**
 * Shrinks a product about the point 80, 150, so it stays centred and on the same floor line at any
 * scale. With 0.84 the shift is 12.8, 24, and the product's 80, 150 lands on 80, 150 again. The
 * key must exist in products, because bare() calls replace on the entry and would throw on
 * undefined.
 */
const inYard = (product, scale = 0.84) =>
  yard + at(80 - 80 * scale, 150 - 150 * scale, bare(products[product]), { scale, weight: W });
/**
 * Rows go from the bottom up, so higher pieces are painted over lower ones like a real pile. At
 * size 44 and about 30 apart, neighbours overlap and leave few gaps. The name must be a key of
 * crops.
 */
const heap = (name) =>
  ground('#f3ead6') +
  path('M0 124H160V160H0Z', sand, flat) +
  [
    [50, 108],
    [84, 110],
    [114, 108],
    [66, 80],
    [100, 80],
    [82, 54],
  ]
    .map(([x, y]) => crop(name, x, y, 44))
    .join('');
/**
 * Same facing and foot level as the cow, so both can take the same shift of -6. A single coat
 * colour serves legs, body, head and ear, and the outlines alone separate them.
 */
const goat = (coat) =>
  limbs(['M50 104V138', 'M62 104V138', 'M98 104V138', 'M110 104V138'], coat, 6, 2.6) +
  path(
    'M42 76C42 66 50 64 60 64H104C112 62 114 54 118 46L132 58C128 72 122 90 114 106H50C42 100 42 88 42 76Z',
    coat,
  ) +
  line('M42 74 34 64', undefined, 4) +
  path('M114 40 128 34 142 52C144 58 138 62 132 60L116 56Z', coat) +
  line('M119 37C116 28 110 24 104 24M125 35C124 26 120 20 114 18', undefined, 4) +
  path('M114 42 102 46 110 52Z', coat) +
  line('M136 61 134 70', undefined, 3) +
  dot(127, 44, 2.4);
/**
 * Unlike most helpers, x and y mark the top left corner, not the middle. The feet are 72 below it
 * before scaling: at y 44 and scale 1.15 they come to about 127, on the grass. Keep that sum above
 * 116 when moving a hen.
 */
const hen = (x, y, scale, colour) =>
  at(
    x,
    y,
    line('M30 58V72M40 58V72M26 72H34M36 72H44', orange, 3) +
      path(
        'M8 24C14 30 20 30 28 28L44 12C50 6 60 12 58 22L54 40C50 56 40 62 30 60 14 58 6 42 8 24Z',
        colour,
      ) +
      path('M46 10C46 2 52 6 52 8 54 2 60 6 58 13Z', red) +
      path('M58 18 67 21 57 25Z', gold) +
      path('M54 27C54 34 60 34 59 26Z', red) +
      line('M20 38C26 46 36 46 40 36') +
      dot(51, 17, 2),
    { scale, weight: W },
  );
/**
 * A ready string, not a function, standing on y 114; the ad moves it down by 18 to bring the base
 * to 132 on the yard floor. It is drawn separately from products.waterPump, so changes to one
 * don't reach the other.
 */
const pump =
  box(30, 104, 96, 10, 3, grey) +
  box(36, 62, 54, 42, 6, red) +
  line('M46 72H80M46 82H80M46 92H80') +
  circle(104, 82, 22, blue) +
  circle(104, 82, 8, white) +
  limbs('M104 60V34H140', blue, 12, 2.6) +
  path('M140 44C150 56 146 68 141 70 135 68 134 56 140 44Z', sky);
/**
 * The corner is at x, y and the size is 50 by 32, with the ties 15 from either end. Stacking
 * follows from the height: the ad's upper bale starts at 74 and ends at 106, exactly where the
 * lower two begin.
 */
const bale = (x, y) =>
  box(x, y, 50, 32, 5, gold) + line(`M${x + 15} ${y}V${y + 32}M${x + 35} ${y}V${y + 32}`, soil, 3);
/**
 * Every photo paints a full background first and then the goods, since later pieces cover earlier
 * ones. In saplingsForSale the sprout is placed at y - 20 and the pot, whose rim is at y - 22, is
 * painted after it to hide the foot of the stem. The products and classifieds used here must
 * already be defined.
 */
export const adPhotos = {
  cowForSale:
    `<rect width="160" height="160" fill="#e6f2ee" stroke="none"/>` +
    path('M0 116H160V160H0Z', lime, flat) +
    at(-6, 0, cow(white, bark)),
  buffaloForSale:
    `<rect width="160" height="160" fill="#eef1e2" stroke="none"/>` +
    path('M0 116H160V160H0Z', '#b9d26b', flat) +
    at(-6, 0, cow('#6d7772', '#56605b')),
  tractorForSale: field + at(12, 0, tractor, { scale: 2.9, weight: W }),
  onionsForSale: heap('onion'),
  tomatoesForSale: heap('tomato'),
  chilliesForSale: heap('chilli'),
  potatoesForSale: heap('potato'),
  turmericForSale: heap('turmeric'),
  mangoesForSale: heap('mango'),
  bananasForSale: heap('banana'),
  coconutsForSale: heap('coconut'),
  maizeForSale: heap('maize'),
  cottonForSale: heap('cotton'),
  garlicForSale: heap('garlic'),
  grapesForSale: heap('grapes'),
  goatForSale: pasture + at(-6, 0, goat('#f4ecdc')),
  blackGoatForSale: pasture + at(-6, 0, goat('#7a6a5c')),
  hensForSale: pasture + hen(14, 44, 1.15, '#c8704f') + hen(84, 72, 0.95, white),
  bullocksForSale:
    pasture +
    at(18, 14, cow('#f1e4cc', '#e0cfae'), { scale: 0.8, weight: W }) +
    at(-8, 30, cow(white, '#ece3d3'), { scale: 0.8, weight: W }),
  powerTillerForSale: inYard('powerTiller'),
  rotavatorForSale: inYard('rotavator'),
  seedDrillForSale: inYard('seedDrill'),
  chaffCutterForSale: inYard('chaffCutter'),
  sprayerForSale: inYard('knapsackSprayer', 0.78),
  dripPipesForSale: inYard('dripKit', 0.8),
  milkCanForSale: inYard('milkCan', 0.78),
  pumpForSale: yard + at(0, 18, pump),
  truckForSale: yard + at(0, 4, classifieds.vehicles),
  strawForSale: yard + bale(28, 106) + bale(82, 106) + bale(55, 74),
  paddySeedForSale: inYard('paddySeeds', 0.74),
  cottonSeedForSale: inYard('cottonSeeds', 0.74),
  maizeSeedForSale: inYard('maizeSeeds', 0.74),
  saplingsForSale:
    yard +
    [
      [40, 128],
      [80, 134],
      [120, 128],
    ]
      .map(
        ([x, y]) =>
          sprout(x, y - 20, 62) +
          path(`M${x - 16} ${y - 22}H${x + 16}L${x + 11} ${y + 8}H${x - 11}Z`, soil),
      )
      .join(''),
  landForSale:
    ground('#e6f2ee') +
    path('M0 70C50 54 110 56 160 70V160H0Z', lime, flat) +
    line('M20 160 66 62M80 160V60M140 160 96 62', green, 3) +
    limbs('M116 128V64', soil, 5, 2.6) +
    box(84, 44, 62, 32, 4, white) +
    coin(115, 60, 11),
};

/**
 * The motif is painted after the ring at radius 60, so a large one crosses over the ring instead
 * of being cut by it.
 */
const brand = (motif, colour) =>
  circle(80, 80, 70, colour, flat) +
  circle(80, 80, 60, 'none', `stroke="${white}" stroke-width="3"`) +
  motif;
/**
 * Borrowed drawings start from their own corner, so an inner at() pulls them back by about half
 * their scaled size and the outer one sets that middle on the disc. For the carrot, half of 48
 * times 1.75 is 42, hence -41, -43. A new scale needs new inner shifts, or the motif slides off
 * centre.
 */
export const brands = {
  greenShoot: brand(sprout(80, 118, 84, white, '#e2efc8'), green),
  sunField: brand(
    circle(80, 66, 24, gold) +
      path('M24 92C50 78 110 78 136 92 128 120 108 136 80 136S32 120 24 92Z', mid),
    orange,
  ),
  waterWay: brand(drop(80, 82, 3.1, '#bfe3ef'), '#3f8ca8'),
  redRoot: brand(at(80, 84, at(-41, -43, crops.carrot, { scale: 1.75, weight: W })), '#c2504a'),
  ironPlough: brand(at(80, 80, at(-58, -62, tractor, { scale: 2.4, weight: W })), '#4c6b86'),
  goldenEar: brand(at(80, 80, at(-46, -49, crops.wheat, { scale: 1.95, weight: W })), pea),
};
