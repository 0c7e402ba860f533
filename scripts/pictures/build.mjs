/**
 * Draws the app's pictures and sounds, and those of the local service's media store:
 *   node scripts/pictures/build.mjs
 * Needs sharp, which is not among the packages of the app: `npm install --no-save sharp`.
 */
import { Buffer } from 'node:buffer';
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

// eslint-disable-next-line import/no-unresolved -- installed only to draw
import sharp from 'sharp';

import { app, media } from './all.mjs';
import { drawing, line, white } from './pen.mjs';
import { clap } from './sounds.mjs';

const root = path.resolve(import.meta.dirname, '../..');
const images = path.join(root, 'src/assets/images');
const sounds = path.join(root, 'src/assets/sounds');
const store = path.join(root, 'service/media');

/** Three dots to a unit; the wide scenes, soft and flat, do with two. */
const densityOf = ({ exact, width }) => (exact ? 1 : width > 280 ? 2 : 3);

/**
 * Draws one picture into a file whose ending chooses the format. At 72 dpi an SVG unit is one
 * pixel, so the density is raised before drawing instead of enlarging pixels afterwards: a picture
 * 48 wide at density 3 is read at 216 dpi and comes out 144 wide. The resize only settles the
 * rounding. JPEG knows no transparency, so it is laid on white first.
 */
async function render(file, picture) {
  const density = densityOf(picture);
  const image = sharp(Buffer.from(picture.svg), { density: 72 * density }).resize(
    Math.round(picture.width * density),
    Math.round(picture.height * density),
    { fit: 'fill' },
  );
  await mkdir(path.dirname(file), { recursive: true });
  await (
    file.endsWith('.jpg')
      ? image
          .flatten({ background: white })
          .jpeg({ quality: 72, mozjpeg: true, chromaSubsampling: '4:4:4' })
      : image.png({ palette: true, colours: 96, quality: 92, effort: 10, dither: 0.4 })
  ).toFile(file);
}

/** A ring that turns, white for the green start-up page and the dark camera bar. */
async function loading(file) {
  // Nine spokes stand 40 degrees apart, and 18 frames make one turn: the thickest stroke moves on
  // by a spoke every two frames, so the last frame leads into the first without a jump. At 50 ms a
  // frame, a turn takes 900 ms.
  const count = 18;
  const frames = await Promise.all(
    Array.from({ length: count }, (_, frame) => {
      const spokes = Array.from({ length: 9 }, (__, i) => {
        // Runs from 0 to just under 1. The added 1 keeps the remainder positive: spoke 0 in frame
        // 17 gets 1/18, not -17/18.
        const age = (i / 9 - frame / count + 1) % 1;
        return `<g transform="rotate(${i * 40} 20 20)">${line('M20 5.5V11', white, 1.4 + 2.2 * age)}</g>`;
      });
      return sharp(Buffer.from(drawing(40, 40, spokes.join(''))), { density: 288 })
        .png()
        .toBuffer();
    }),
  );
  await sharp(frames, { join: { animated: true } })
    .gif({ delay: Array(count).fill(50), loop: 0, colours: 4, dither: 0 })
    .toFile(file);
}

/**
 * The path is written out as a literal, because the bundler has to read it without running the
 * code. The key goes in as it is, so a caller must bring the quotes for one that is no identifier.
 */
const getter = (key, file) => `  get ${key}(): number {\n    return require('./${file}');\n  },\n`;

await mkdir(images, { recursive: true });
await mkdir(sounds, { recursive: true });

const files = Object.entries(app).map(([name, picture]) => [
  `${name}.${picture.file ?? 'png'}`,
  picture,
]);
for (const [name, picture] of files) await render(path.join(images, name), picture);
await loading(path.join(images, 'loading.gif'));
for (const [name, picture] of Object.entries(media)) await render(path.join(store, name), picture);
await writeFile(path.join(sounds, 'clap.wav'), clap());

/**
 * A name with a slash belongs to a folder and stays out of this table; the weather gets its own
 * below.
 */
const named = [...files.map(([name]) => name), 'loading.gif']
  .filter((name) => !name.includes('/'))
  .sort();
/**
 * `weathericons/` has 13 characters, so `slice(13, 16)` below takes the code after it: a code must
 * be exactly three characters long.
 */
const weather = files.map(([name]) => name).filter((name) => name.startsWith('weathericons/'));
await writeFile(
  path.join(images, 'index.ts'),
  `// Written by scripts/pictures/build.mjs. Each picture is looked up when it is first asked for.
export const images = {
${named.map((name) => getter(name.replace(/\.\w+$/, ''), name)).join('')}};

export type ImageName = keyof typeof images;

/** The weather by the condition code of the forecast; a code that is not here has no picture. */
export const weatherIcons: Readonly<Record<string, number | undefined>> = {
${weather.map((name) => getter(`'${name.slice(13, 16)}'`, name)).join('')}};
`,
);
await writeFile(
  path.join(sounds, 'index.ts'),
  `// Written by scripts/pictures/build.mjs.
export const sounds = {
${getter("'clap.wav'", 'clap.wav')}};

export type SoundName = keyof typeof sounds;
`,
);
