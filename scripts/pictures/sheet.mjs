/** Lays pictures side by side on one sheet, to judge them as a set: node sheet.mjs out.png [filter] */
import { Buffer } from 'node:buffer';

// eslint-disable-next-line import/no-unresolved -- installed only to draw
import sharp from 'sharp';
import { everything } from './all.mjs';

const [out = 'sheet.png', filter = '', cellText = '150', ground = '#ffffff'] =
  process.argv.slice(2);
const cell = Number(cellText);
const chosen = Object.entries(everything).filter(([name]) => new RegExp(filter).test(name));
const columns = Math.max(1, Math.floor(1500 / cell));
const parts = await Promise.all(
  chosen.map(async ([, { svg }], i) => ({
    input: await sharp(Buffer.from(svg), { density: 288 })
      .resize(cell - 16, cell - 16, { fit: 'inside' })
      .toBuffer(),
    left: (i % columns) * cell + 8,
    top: Math.floor(i / columns) * cell + 8,
  })),
);
await sharp({
  create: {
    width: columns * cell,
    height: Math.ceil(chosen.length / columns) * cell,
    channels: 3,
    background: ground,
  },
})
  .composite(parts)
  .png()
  .toFile(out);
console.log(chosen.map(([name]) => name).join(' '));
