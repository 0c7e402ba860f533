/** The weather by its condition code: nine groups, each by day ("d") and by night ("n"). */
import { drawing, path, line, circle, at, gold, white, stone, blue, grey, orange } from './pen.mjs';

/**
 * Draws the icons on a square of 48 units and exports them at size 70, keyed by code and time of
 * day. Each function in groups is told whether it is night and layers its shapes back to front, so
 * a cloud covers part of the sun or moon. Those that ignore the flag give the same picture twice.
 */
const sun = (x, y, r) =>
  circle(x, y, r, gold) +
  Array.from({ length: 8 }, (_, i) =>
    at(x, y, line(`M0 ${-r - 3.4}v${-r * 0.3}`, orange, 2.2), { turn: i * 45 }),
  ).join('');
/**
 * The crescent is drawn with a radius of 10, hence the division: a radius of 15 gives a scale of
 * 1.5.
 */
const moon = (x, y, r) =>
  at(x, y, path('M3.5-10A10 10 0 1 0 10 4.5 8.5 8.5 0 0 1 3.5-10Z', '#f7e3a1'), {
    scale: r / 10,
    weight: 1.9,
  });
const stars = circle(38, 9, 1.3, gold, 'stroke="none"') + circle(42, 16, 1, gold, 'stroke="none"');
const cloud = (x, y, scale = 1, fill = white) =>
  at(x, y, path('M-10 9a7 7 0 0 1-1.2-13.9A10.5 10.5 0 0 1 8.6-6.8 8 8 0 0 1 10 9Z', fill), {
    scale,
    weight: 1.9,
  });
const light = (night, x, y, r) => (night ? moon(x, y, r) : sun(x, y, r));
const drops = (xs, y, length = 4.5) =>
  xs.map((x) => line(`M${x} ${y}l-1.8 ${length}`, blue, 2.4)).join('');

const groups = {
  '01': (n) => (n ? moon(23, 25, 15) + stars : sun(24, 24, 10.5)),
  '02': (n) => light(n, 18, 18, n ? 10 : 7.8) + cloud(27, 29, 1.12),
  '03': () => cloud(24, 25, 1.22),
  '04': () => cloud(30.5, 18.5, 0.88, stone) + cloud(21.5, 28, 1.08),
  '09': () => cloud(24, 19, 1.25, stone) + drops([14, 22, 30], 35) + drops([19, 27, 35], 40, 3),
  10: (n) => light(n, 17, 14.5, n ? 9 : 6.6) + cloud(26, 23, 1.1) + drops([19, 27, 35], 37),
  11: () => cloud(24, 19, 1.25, stone) + path('M26 26l-7.5 9.5h5.5l-2.5 8.5 9-11h-5.5l3-7Z', gold),
  13: () =>
    cloud(24, 19, 1.25, white) +
    [
      [15, 38],
      [24, 41.5],
      [33, 38],
    ]
      .map(([x, y]) =>
        line(
          `M${x - 2.4} ${y}h4.8M${x - 1.2} ${y - 2.1}l2.4 4.2M${x + 1.2} ${y - 2.1}l-2.4 4.2`,
          blue,
          1.5,
        ),
      )
      .join(''),
  50: (n) =>
    light(n, 24, 14.5, n ? 9 : 6.8) +
    line('M8 27.5h22M35 27.5h5M13 34h27M8 40.5h5M18 40.5h18', grey, 2.6),
};

/**
 * JavaScript lists keys that look like whole numbers, such as 10, before '01', so the sort
 * restores the order of the codes. Nine groups become 18 entries, from 01d to 50n.
 */
export const weather = Object.fromEntries(
  Object.entries(groups)
    .sort(([a], [b]) => a.localeCompare(b))
    .flatMap(([code, draw]) =>
      ['d', 'n'].map((time) => [
        `${code}${time}`,
        { width: 70, height: 70, svg: drawing(48, 48, draw(time === 'n'), { weight: 1.9 }) },
      ]),
    ),
);
