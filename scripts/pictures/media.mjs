/** Pictures of the local service's media store, by their path there. */
import {
  drawing,
  path,
  line,
  circle,
  box,
  at,
  sprout,
  flat,
  green,
  pea,
  mid,
  lime,
  mint,
  cream,
  peach,
  orange,
  gold,
  red,
  blue,
  plum,
  white,
} from './pen.mjs';
import { crops } from './crops.mjs';
import {
  adPhotos,
  badges,
  bare,
  brands,
  classifieds,
  crop,
  diseases,
  pests,
  products,
  tasks,
} from './goods.mjs';
import { coin, loans } from './icons.mjs';
import { farmer, nobody, portrait, skins } from './people.mjs';
import { harvesting, planting, ploughing, scene, spraying, sunny, tree } from './scenes.mjs';

/**
 * Turns a table of pieces into a table of pictures: the key becomes folder/key.png and the value
 * is passed to draw. A defaultUserImg entry under users, for example, becomes
 * users/defaultUserImg.png. draw never sees the name, and the ending is fixed, so a picture with
 * another ending needs its full path written out, as in banners.
 */
const within = (folder, pieces, draw) =>
  Object.fromEntries(
    Object.entries(pieces).map(([name, piece]) => [`${folder}/${name}.png`, draw(piece)]),
  );
/**
 * Returns a draw function for within. Whatever the size, the piece is laid out on 160 by 160
 * units; size sets only the reported width and height.
 */
const square = (size) => (piece) => ({
  width: size,
  height: size,
  svg: drawing(160, 160, piece, { weight: 2.6 }),
});
/**
 * A look is either finished markup, such as nobody, or a set of options for portrait, and the type
 * test tells them apart. Both fill the same 96-unit square.
 */
const face = (look) => ({
  width: 80,
  height: 80,
  svg: drawing(96, 96, typeof look === 'string' ? look : portrait(look)),
});
/**
 * The name must be a key of products. x and y place the origin of the drawing, its top left
 * corner, not its middle, and the inherited line stays at 2.2 for any scale.
 */
const tool = (name, x, y, scale) => at(x, y, bare(products[name]), { scale, weight: 2.2 });

/**
 * Keys become file names under users. An option left out falls back to the default in portrait, so
 * an entry without skin gets the first tone. The entries reused by referral/winners.png are handed
 * straight to portrait, without the type test in face, and so have to remain option objects.
 */
const people = {
  defaultUserImg: nobody,
  ramesh: { head: 'turban', moustache: true, shirt: white },
  lakshmi: { head: 'bun', bindi: true, shirt: red, cloth: gold, ground: '#ffe9cf' },
  venkatesh: { moustache: true, skin: skins[1], shirt: blue },
  savitri: {
    head: 'veil',
    bindi: true,
    skin: skins[3],
    shirt: green,
    cloth: orange,
    ground: '#fbf5e6',
  },
  anil: { glasses: true, skin: skins[3], shirt: orange, ground: '#cfe7ee' },
  murugan: {
    head: 'bald',
    hair: '#d8ddd6',
    moustache: true,
    skin: skins[2],
    shirt: white,
    ground: '#ffe9cf',
  },
  kavitha: { head: 'long', bindi: true, skin: skins[1], shirt: plum, cloth: lime },
  basavaraj: {
    head: 'turban',
    cloth: red,
    beard: true,
    skin: skins[1],
    shirt: cream,
    ground: '#fbf5e6',
  },
  suresh: { head: 'cap', moustache: true, shirt: white, ground: '#c4e0d2' },
  priya: {
    head: 'long',
    glasses: true,
    skin: skins[3],
    shirt: mid,
    cloth: peach,
    ground: '#cfe7ee',
  },
  gurpreet: {
    head: 'turban',
    cloth: blue,
    beard: true,
    skin: skins[3],
    shirt: lime,
    ground: '#ffe9cf',
  },
  joseph: { head: 'straw', moustache: true, skin: skins[2], shirt: orange },
};
const farmerTypes = {
  farmer: { head: 'turban', moustache: true, shirt: white, ground: '#c4e0d2' },
  expert: { glasses: true, shirt: white, skin: skins[3], ground: '#cfe7ee' },
  retailer: { moustache: true, shirt: orange, skin: skins[1], ground: '#ffe9cf' },
  student: { head: 'long', shirt: mid, cloth: mid, skin: skins[3], ground: '#fbf5e6' },
  trader: { head: 'cap', shirt: cream, skin: skins[1], ground: '#e2efc8' },
};

const banner = (piece, width = 360, height = 150) => scene(width, height, piece);
/**
 * Covers whatever was painted before it, so it has to be the first piece. A picture that is not
 * 360 by 150 must pass its own size here and to hill as well as to banner, as referral/banner.png
 * does with 360 and 400.
 */
const ground = (colour, w = 360, h = 150) =>
  `<rect width="${w}" height="${h}" fill="${colour}" stroke="none"/>`;
/**
 * y is the level around which the ridge swells: the sides lie 8 below it and the middle 4 above.
 * With the default of 112 the edge runs from 120 up to 108 and back to 120, and everything beneath
 * is filled down to h.
 */
const hill = (colour, y = 112, w = 360, h = 150) =>
  path(`M0 ${y + 8}C${w * 0.3} ${y - 8} ${w * 0.7} ${y - 8} ${w} ${y + 8}V${h}H0Z`, colour, flat);
/**
 * The step is measured between left edges: from 26 in steps of 78 the four goods start at 26, 104,
 * 182 and 260. Products use a 160-unit square, 121.6 wide at a scale of 0.76, so neighbouring
 * squares overlap and a later name lies over an earlier one.
 */
const row = (names, x, y, scale, step) =>
  names.map((name, i) => tool(name, x + i * step, y, scale)).join('');

/**
 * Keys are complete paths because the table is spread into media as it stands. Each piece is
 * stacked as ground, distant circle, hill, then goods or figures. In banners/cropDoctor.png the
 * leaf square shrinks to 160 * 0.325 = 52 units, from -26 to 26, which fits the screen of 70.
 */
const banners = {
  'banners/fertilizers.png': banner(
    ground('#fff0d9') +
      circle(300, 52, 74, '#ffe0b5', flat) +
      hill(lime) +
      row(['ureaBag', 'potashBag', 'growthPromoterBottle', 'micronutrientJar'], 26, 14, 0.76, 78),
  ),
  'banners/seeds.png': banner(
    ground('#e2efc8') +
      circle(64, 48, 70, '#cfe3a8', flat) +
      hill(mid) +
      row(
        ['tomatoSeeds', 'chilliSeeds', 'cottonSeeds', 'maizeSeeds', 'okraSeeds'],
        4,
        14,
        0.74,
        60,
      ),
  ),
  'banners/farmMachinery.png': banner(
    ground('#cfe7ee') +
      circle(292, 44, 26, gold, flat) +
      hill('#a9764c') +
      row(['miniTractor', 'powerTiller', 'waterPump'], 14, 12, 0.74, 112),
  ),
  'banners/cropProtection.png': banner(
    ground('#d9e9df') +
      circle(180, 66, 80, '#c4e0d2', flat) +
      hill(lime) +
      row(
        ['knapsackSprayer', 'neemOilBottle', 'fungicideBottle', 'insecticideBottle'],
        24,
        12,
        0.76,
        76,
      ),
  ),
  'banners/cropDoctor.png': banner(
    ground('#c4e0d2') +
      hill(mid, 118) +
      [24, 60, 96, 268, 304, 338].map((x) => sprout(x, 138, 34)).join('') +
      at(
        180,
        78,
        box(-35, -62, 70, 124, 9, white) +
          at(-26, -44, diseases.leafSpot, { scale: 0.325, weight: 2 }) +
          line('M-20 22H20M-12 33H12', '#8b958e', 3) +
          circle(0, 48, 6, orange),
        { turn: 6 },
      ),
  ),
  'banners/harvestOffers.png': banner(
    ground('#ffd6a3') +
      circle(180, 118, 92, '#fbc27e', flat) +
      hill('#ecd28b') +
      crop('pomegranate', 52, 94, 62) +
      crop('mango', 112, 98, 58) +
      crop('watermelon', 180, 92, 76) +
      crop('banana', 250, 94, 62) +
      crop('papaya', 306, 92, 64),
  ),
  'banners/forum.png': banner(
    ground('#d9e9df') +
      hill(lime, 124) +
      at(70, 144, farmer({ front: [8, -50, 22, -60] })) +
      at(292, 144, farmer({ woman: true, shirt: red, cloth: gold, front: [8, -50, 22, -58] }), {
        flip: true,
      }) +
      path('M112 24H206A8 8 0 0 1 214 32V62A8 8 0 0 1 206 70H130L112 84Z', white) +
      crop('chilli', 142, 47, 32) +
      line('M166 42H198M166 53H188', '#8b958e', 3) +
      path(
        'M170 80H248A7 7 0 0 1 255 87V106A7 7 0 0 1 248 113H176L170 113A7 7 0 0 1 163 106V87A7 7 0 0 1 170 80Z',
        peach,
      ) +
      line('M180 96 188 104 203 89M214 97H242', green, 4),
  ),
  'banners/hdfcAgriLoanBanner.jpg': banner(
    ground('#ABE1FA') +
      circle(300, 46, 26, gold, flat) +
      hill(lime, 116) +
      tool('miniTractor', 20, 14, 0.8) +
      crop('wheat', 196, 98, 74) +
      coin(254, 112, 20) +
      coin(290, 106, 24) +
      coin(326, 114, 18),
  ),
};

/**
 * The disc has a radius of 112 in a square of 240, leaving 8 units free all round, and lies
 * beneath the piece.
 */
const slide = (piece, colour) => ({
  width: 240,
  height: 240,
  svg: drawing(240, 240, circle(120, 120, 112, colour, flat) + piece, { weight: 2.6 }),
});
/**
 * The screen is drawn in coordinates counted from the middle of the phone, which reaches 46 to
 * each side and 84 up and down. It is painted over the white case but not clipped, so its content
 * has to stay within those limits and above the line at 74.
 */
const phone = (x, y, screen) =>
  at(x, y, box(-46, -84, 92, 168, 12, white) + screen + line('M-12 74H12'));
/**
 * Stands the figure with its feet at 214. The outlines inside farmer have a fixed width of 1.8 and
 * grow with the scale: 1.8 * 1.45 is about 2.6, matching the weight of the other lines on the
 * slide. A very different scale would make them stand out.
 */
const person = (x, options, scale = 1.45) => at(x, 214, farmer(options), { scale, weight: 2.6 });
/**
 * In sliders/takePhoto.png the pattern removes a rect only at the very start of the disease
 * drawing, so that the leaf lies directly on the disc. The leaf precedes the phone, whose partly
 * transparent case lets it show through. sliders/getDiagnosis.png keeps the drawing whole, as the
 * content of a screen 72 units wide.
 */
const slides = {
  'sliders/askCommunity.png': slide(
    person(78, { front: [10, -52, 22, -66] }) +
      path(
        'M128 40H198A8 8 0 0 1 206 48V92A8 8 0 0 1 198 100H150L132 116V100H128A8 8 0 0 1 120 92V48A8 8 0 0 1 128 40Z',
        white,
      ) +
      crop('tomato', 163, 70, 44) +
      sprout(168, 206, 56),
    mint,
  ),
  'sliders/buyInputs.png': slide(
    tool('ureaBag', 22, 66, 0.84) +
      tool('neemOilBottle', 76, 78, 0.84) +
      tool('tomatoSeeds', 118, 72, 0.84),
    '#ffe9cf',
  ),
  'sliders/marketPrices.png': slide(
    phone(
      120,
      120,
      [
        ['onion', -46],
        ['chilli', -10],
        ['cotton', 26],
      ]
        .map(
          ([name, y]) =>
            crop(name, -22, y, 28) + line(`M2 ${y - 4}H30M2 ${y + 6}H20`, '#8b958e', 3),
        )
        .join(''),
    ) + coin(186, 176, 24),
    '#cfe7ee',
  ),
  'sliders/takePhoto.png': slide(
    at(24, 40, diseases.leafSpot.replace(/^<rect[^>]*>/, ''), { scale: 0.8, weight: 2.6 }) +
      at(
        158,
        128,
        box(-40, -70, 80, 140, 11, '#ffffffd9') +
          line('M-26-40V-50H-16M26-40V-50H16M-26 18V28H-16M26 18V28H16', orange, 4) +
          circle(0, 50, 10, orange),
      ),
    '#e2efc8',
  ),
  'sliders/getDiagnosis.png': slide(
    phone(
      104,
      120,
      at(-36, -68, diseases.leafBlight, { scale: 0.45, weight: 2.6 }) +
        line('M-32 20H32M-32 34H20M-32 48H28', '#8b958e', 4),
    ) +
      circle(168, 164, 30, mid) +
      line('M155 165 164 175 183 154', white, 6),
    mint,
  ),
  'sliders/treatCrop.png': slide(
    person(96, { turban: green, front: [6, -50, 22, -54] }, 1.4) +
      tool('fungicideBottle', 112, 92, 0.8),
    '#ffe9cf',
  ),
};

/**
 * The values are bare pieces for 360 by 216 units; media wraps them with banner in that size. In
 * news/rain.png the 22 drops run from x 24 to 339, 15 apart, and their tops cycle through 108, 120
 * and 132, just below the clouds, which end at 94 and 84.
 */
const news = {
  'news/ploughing.png': ploughing,
  'news/planting.png': planting,
  'news/spraying.png': spraying,
  'news/harvesting.png': harvesting,
  'news/market.png':
    sunny(360, 216, 112, 300) +
    tree(34, 108) +
    path('M0 172H360V216H0Z', '#f1dfbd', flat) +
    [
      [92, red],
      [244, green],
    ]
      .map(([x, colour]) =>
        at(
          x,
          176,
          path('M-58-96V8M58-96V8') +
            box(-58, -34, 116, 42, 3, cream) +
            path('M-66-96-56-122H56L66-96Z', colour) +
            [-49.5, -16.5, 16.5, 49.5]
              .map((c) => path(`M${c - 16.5}-96a16.5 14 0 0 0 33 0Z`, c % 2 ? white : colour))
              .join(''),
        ),
      )
      .join('') +
    crop('tomato', 60, 130, 30) +
    crop('onion', 90, 130, 30) +
    crop('brinjal', 120, 130, 30) +
    crop('mango', 212, 130, 30) +
    crop('banana', 244, 130, 32) +
    crop('papaya', 276, 130, 32) +
    at(166, 204, farmer({ woman: true, shirt: plum, cloth: orange })),
  'news/rain.png':
    `<rect width="360" height="216" fill="#dbe6e8" stroke="none"/>` +
    path('M0 140C110 126 250 126 360 140V216H0Z', lime, flat) +
    tree(316, 138, 1.2) +
    [
      [90, 68],
      [214, 58],
    ]
      .map(([x, y]) =>
        at(x, y, path('M-40 26a24 24 0 0 1-4-47A36 36 0 0 1 30-24 27 27 0 0 1 36 26Z', white)),
      )
      .join('') +
    Array.from({ length: 22 }, (_, i) =>
      line(`M${24 + i * 15} ${108 + (i % 3) * 12}l-5 13`, blue, 2.6),
    ).join('') +
    [40, 90, 140, 190, 240, 290].map((x) => sprout(x, 196, 34)).join(''),
};

const step = (piece) => ({
  width: 40,
  height: 40,
  svg: drawing(48, 48, circle(24, 24, 23, mint, flat) + piece, { weight: 1.9 }),
});
/**
 * The middle of the parcel is at x 120, not 0, so a user subtracts 120 times the scale from the
 * wanted centre: 180 - 120 * 1.5 = 0 for the banner and 24 - 120 * 0.31 = -13.2 for the small
 * step. The ribbon and the bow come after the box and lid to lie over both.
 */
const gift =
  path('M84 68H156V118A5 5 0 0 1 151 123H89A5 5 0 0 1 84 118Z', lime) +
  box(78, 54, 84, 17, 4, mid) +
  path('M113 54H127V123H113Z', orange) +
  path('M120 53C106 53 94 44 99 34S118 36 120 53C122 36 136 24 141 34S134 53 120 53Z', orange);
/**
 * In referral/winners.png each portrait is cut to a circle. The index keeps the clipPath ids
 * distinct within the document; with a shared id the references would no longer be unambiguous.
 * The offsets 30 and 38 are half of the 96-unit portrait at scales of 0.63 and 0.79, rounded,
 * which centres each face on its x. The three lists are read by the same index and must stay
 * equally long.
 */
const referral = {
  'referral/banner.png': banner(
    ground(pea, 360, 400) +
      circle(180, 190, 150, '#37775a', flat) +
      circle(180, 190, 108, '#4eaa6f', flat) +
      hill(lime, 320, 360, 400) +
      at(180 - 120 * 1.5, 110, gift, { scale: 1.5, weight: 2 }) +
      at(78, 366, farmer({ front: [10, -56, 24, -72] }), { scale: 1.7, weight: 2 }) +
      at(284, 366, farmer({ woman: true, shirt: red, cloth: gold, front: [10, -56, 24, -70] }), {
        scale: 1.7,
        flip: true,
        weight: 2,
      }) +
      coin(72, 84, 18) +
      coin(292, 70, 22) +
      coin(232, 42, 13) +
      coin(128, 50, 14),
    360,
    400,
  ),
  'referral/share.png': step(
    circle(15, 24, 4.5, orange) +
      circle(32, 14.5, 4.5, mid) +
      circle(32, 33.5, 4.5, mid) +
      line('M19 22 28 16.7M19 26 28 31.3'),
  ),
  'referral/join.png': step(box(15, 9, 18, 30, 3.5, white) + sprout(24, 31, 15)),
  'referral/earn.png': step(at(24 - 120 * 0.31, -0.5, gift, { scale: 0.31, weight: 1.9 })),
  'referral/winners.png': banner(
    ground('#ffe9cf') +
      circle(180, 70, 88, '#ffd6a3', flat) +
      hill(lime, 120) +
      [
        [96, people.ramesh],
        [180, people.lakshmi],
        [264, people.joseph],
      ]
        .map(([x, look], i) =>
          at(
            x - [30, 38, 30][i],
            [56, 34, 56][i],
            `<clipPath id="c${i}"><circle cx="48" cy="48" r="47"/></clipPath><g clip-path="url(#c${i})">${portrait(look)}</g>` +
              circle(48, 48, 47),
            { scale: [0.63, 0.79, 0.63][i], weight: 2 },
          ),
        )
        .join('') +
      coin(180, 124, 14),
  ),
};

/**
 * Scales a 48-unit piece to 43.2 and moves it by 2.4, half of what is left over, so an even margin
 * surrounds it.
 */
const inset = (piece) => ({
  width: 50,
  height: 50,
  svg: drawing(48, 48, at(2.4, 2.4, piece, { scale: 0.9, weight: 1.9 }), { weight: 1.9 }),
});

/**
 * Paths must be unique across all the groups, since a later spread silently replaces an earlier
 * entry with the same key. The loans are already complete pictures: each is copied with a width
 * and height of 40, while its SVG stays at 48 units and the tile exported from icons.mjs keeps its
 * own size.
 */
export const media = {
  ...within('crops', crops, inset),
  ...within('users', people, face),
  ...within('farmertypes', farmerTypes, face),
  ...within('badges', badges, square(40)),
  ...within('products', products, square(140)),
  ...within('brands', brands, square(80)),
  ...within('diseases', diseases, square(200)),
  ...within('pests', pests, square(200)),
  ...within('tasks', tasks, square(140)),
  ...within('bazaar', classifieds, square(60)),
  ...within('ads', adPhotos, square(200)),
  ...within('ravkomudra', loans, (icon) => ({ ...icon, width: 40, height: 40 })),
  ...banners,
  ...slides,
  ...Object.fromEntries(
    Object.entries(news).map(([name, piece]) => [name, banner(piece, 360, 216)]),
  ),
  ...referral,
};
