/** People: whole figures for scenes, faces for profiles. */
import {
  path,
  line,
  circle,
  oval,
  dot,
  limbs,
  at,
  ink,
  white,
  gold,
  orange,
  red,
  flat,
} from './pen.mjs';

/**
 * Other tables pick tones by position, and the defaults of portrait and farmer are the first and
 * second entry, so a new tone belongs at the end.
 */
export const skins = ['#c98f63', '#b0754c', '#8f5a3a', '#dba577'];

/**
 * A farmer seen from the side, feet at 0, 0 and about 100 high, looking to the right.
 * `back` and `front` are the arms: elbow and hand; `feet` the two feet.
 */
export const farmer = ({
  shirt = '#ffffff',
  turban = orange,
  cloth = '#fbf5e6',
  skin = skins[1],
  bend = 0,
  back = [6, -52, 18, -50],
  front = [2, -50, 16, -44],
  feet = [-9, 10],
  woman = false,
}) => {
  const hip = [0, -44];
  // bend is in radians, and a positive value leans to the right. The hip stays put and the
  // shoulder circles it at 28 units: 0 gives 0, -72, and 0.5 gives about 13.4, -68.6.
  const shoulder = [Math.sin(bend) * 28, hip[1] - Math.cos(bend) * 28];
  // The head leans 15 percent further than the back, so the neck curves forward in a stoop.
  // Upright it sits at 2, -89.
  const head = [Math.sin(bend * 1.15) * 45 + 2, hip[1] - Math.cos(bend * 1.15) * 45];
  // Elbow and hand are counted from the feet, not from the shoulder, so bending the figure does
  // not move them and the caller has to supply arms that suit the pose. The sleeve ends two thirds
  // of the way to the elbow: from 0, -69 to an elbow at 2, -50 it stops at about 1.3, -56.3.
  const arm = ([ex, ey, hx, hy]) =>
    limbs(`M${shoulder[0]} ${shoulder[1] + 3}L${ex} ${ey}L${hx} ${hy}`, skin, 4.6, 1.8) +
    limbs(
      `M${shoulder[0]} ${shoulder[1] + 3}L${(shoulder[0] + ex * 2) / 3} ${(shoulder[1] + 3 + ey * 2) / 3}`,
      shirt,
      7.4,
      1.8,
    );
  // The skirt has a fixed shape, so for a woman feet moves only the soles. The trouser legs go to
  // limbs together, which paints both outlines before both fills, and no line is left where they
  // meet at the hip. A knee lies at 0.7 of the foot's x plus 2: a foot at 10 gives 9.
  const legs = woman
    ? path(`M-7-46C-11-30-14-14-13-5H13C13-16 10-32 7-46Z`, cloth) +
      line('M-3-40C-5-28-6-16-5-6M5-38C7-26 8-16 7-6')
    : limbs(
        feet.map((x) => `M${hip[0]} ${hip[1]}L${x * 0.7 + 2} -24L${x} -12`),
        cloth,
        8.5,
        1.8,
      );
  const soles = feet.map((x) => limbs(`M${x}-${woman ? 5 : 9}V-3h4.5`, skin, 3.6, 1.8)).join('');
  // Drawn around the centre of the head, because it is placed in the same turned group as the
  // face. turban has no effect for a woman.
  const hair = woman
    ? path('M-9.5 2C-11-6-6-11 1-11s9.5 4 9 8C5-3 1-5 0-7-1-2-4 2-9.5 2Z', ink) +
      circle(-10, 1, 4, ink)
    : path('M-10-1C-13-9-6-14 1-13.5S13-8 10.5-2.5C5-5-4-5-10-1Z', turban) +
      line('M-8-5C-3-10 4-11 9-8.5M-10-1l-5 6');
  // The order gives the depth: the far arm lies behind the body, the legs cover the tops of the
  // feet, and the near arm comes last, over everything. The head turns by half the bend, converted
  // to degrees, so 0.5 gives about 14.
  return (
    arm(back) +
    soles +
    legs +
    limbs(`M${shoulder[0] * 0.95} ${shoulder[1] + 5}L${hip[0]} ${hip[1] - 1}`, shirt, 14, 1.8) +
    (woman
      ? limbs(`M${shoulder[0] - 3} ${shoulder[1] + 3}L${hip[0] + 5} ${hip[1] + 1}`, cloth, 3.6, 1.6)
      : '') +
    limbs(`M${shoulder[0]} ${shoulder[1]}L${head[0] - 1} ${head[1] + 5}`, skin, 4.5, 1.8) +
    at(
      head[0],
      head[1],
      circle(0, 0, 9, skin) +
        hair +
        dot(5, 0, 1.2) +
        line(woman ? 'M4 4.5c1 .6 2 .6 3 0' : 'M3 3.9C4.3 5.4 6.4 5.4 7.6 3.8', undefined, 1.6),
      { turn: (bend * 180) / Math.PI / 2 },
    ) +
    arm(front)
  );
};

/** A face with shoulders on a square of 96. */
export const portrait = ({
  skin = skins[0],
  shirt = '#4eaa6f',
  ground = '#d9e9df',
  head = 'hair',
  cloth = orange,
  hair = ink,
  moustache = false,
  beard = false,
  glasses = false,
  bindi = false,
  collar = true,
}) => {
  // The layer behind the shoulders and face. Most head styles have none, and the empty string
  // keeps the word undefined out of the markup.
  const behind =
    {
      long: path('M25 40C24 15 36 11 48 11S72 15 71 40L74 74H22Z', hair),
      bun: circle(48, 13, 9, hair),
      veil: path('M22 46C20 18 34 8 48 8S76 18 74 46L82 100H14Z', cloth),
    }[head] ?? '';
  // There is no fallback here, so head has to be one of these eight keys. The styles long and bun
  // share the same front and differ only in the layer behind.
  const top = {
    hair: path(
      'M28.5 38C25 18 37 12 49 12S71 19 67.5 38C65 33 64 30 62 27 54 30 41 30 34 26 32 30 30 33 28.5 38Z',
      hair,
    ),
    bald: path(
      'M28.5 40C27 35 27 30 29 26 31 32 31 36 28.5 40ZM67.5 40C69 35 69 30 67 26 65 32 65 36 67.5 40Z',
      hair,
    ),
    long: path('M28 42C26 20 38 15 48 15S70 20 68 42C64 36 52 30 48 21 44 30 32 36 28 42Z', hair),
    bun: path('M28 42C26 20 38 15 48 15S70 20 68 42C64 36 52 30 48 21 44 30 32 36 28 42Z', hair),
    veil:
      path('M28 42C27 22 38 17 48 17S69 22 68 42C64 36 52 31 48 22 44 31 32 36 28 42Z', hair) +
      line('M27 44C24 22 36 12.5 48 12.5S72 22 69 44', gold, 2.4),
    turban:
      path('M24.5 35C17 20 32 7 48 7S79 20 71.5 35C62 27 34 27 24.5 35Z', cloth) +
      line('M27 25C36 14 58 12 70 21M33 13.5C46 16 62 22 70 31'),
    cap: path('M27 31 31 13C40 9 56 9 65 13L69 31C58 27 38 27 27 31Z', white),
    straw:
      path('M32 29C31 13 38 9 48 9S65 13 64 29Z', '#f1dfbd') +
      path('M14 31C24 25 72 25 82 31 74 37 22 37 14 31Z', '#f1dfbd') +
      line('M33 23.5H63', cloth, 3.5),
  }[head];
  // Derived from the head style alone. It swaps the collar for a draped cloth and adds earrings,
  // so collar matters only for the other styles.
  const woman = ['long', 'bun', 'veil'].includes(head);
  // Later pieces cover earlier ones: the neck goes over the shirt, the face over the ears, and the
  // hair or hat over the beard and forehead. The shoulders run to 100, past the edge of 96, so no
  // outline shows at the bottom. A beard brings its own mouth, hence the plain one is left out,
  // and any hair colour other than ink gives grey brows.
  return (
    `<rect width="96" height="96" fill="${ground}" stroke="none"/>` +
    behind +
    path('M8 100C9 78 24 72 40 70H56C72 72 87 78 88 100Z', shirt) +
    path('M40 58V70C42 77 54 77 56 70V58Z', skin) +
    (woman
      ? path('M56 69C72 72 87 78 88 100H50C60 90 60 78 56 69Z', cloth)
      : collar
        ? line('M40 70 36 76 46 83 48 77 50 83 60 76 56 70M48 83V97')
        : line('M38 70.5C40 80 56 80 58 70.5')) +
    circle(28, 44, 4.5, skin) +
    circle(68, 44, 4.5, skin) +
    path('M29 36C29 22 38 20 48 20S67 22 67 36V46C67 58 57 65 48 65S29 58 29 46Z', skin) +
    (beard
      ? path(
          'M29 43C31 50 35 52 40 51.5 45 50 51 50 56 51.5 61 52 65 50 67 43V47C67 60 57 67 48 67S29 60 29 47Z',
          hair,
        ) + path('M43 56.5C46 58.5 50 58.5 53 56.5', 'none', 'stroke="#e9a08a"')
      : '') +
    top +
    dot(39.5, 42, 2) +
    dot(56.5, 42, 2) +
    line(
      'M35 36.5C37.5 35 40.5 35 43 36.5M53 36.5C55.5 35 58.5 35 61 36.5',
      hair === ink ? ink : '#8b958e',
      1.8,
    ) +
    line('M48 43.5 46.5 49H49', undefined, 1.6) +
    (beard ? '' : line('M43 56C46 58.5 50 58.5 53 56')) +
    (moustache
      ? path(
          'M38 54.5C40 50.5 46 50 48 52 50 50 56 50.5 58 54.5 54 55.5 50 55 48 54 46 55 42 55.5 38 54.5Z',
          hair,
          'stroke-width="1"',
        )
      : '') +
    (glasses ? circle(39.5, 42, 6) + circle(56.5, 42, 6) + line('M45.5 41.5H50.5') : '') +
    (bindi ? dot(48, 33, 1.9, red) : '') +
    (woman
      ? circle(28, 50.5, 1.8, gold, 'stroke-width="1.2"') +
        circle(68, 50.5, 1.8, gold, 'stroke-width="1.2"')
      : '')
  );
};

/** Head and shoulders without a face, for those who have set no picture. */
export const nobody =
  `<rect width="96" height="96" fill="#d9e9df" stroke="none"/>` +
  path('M12 100C13 76 30 70 48 70S83 76 84 100Z', '#9dc0b1', flat) +
  oval(48, 42, 17, 19, '#9dc0b1', 0, flat) +
  path(
    'M20 34C28 29 33 30 33 27 33 15 39 12 48 12S63 15 63 27C63 30 68 29 76 34 66 40 30 40 20 34Z',
    '#9dc0b1',
    `stroke="#d9e9df"`,
  );
