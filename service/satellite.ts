import { crc32, deflateSync } from 'node:zlib';

import type { ServiceApp } from './frame';

const side = 256;
/** Colours of the fields; the first one is the path between them. */
const palette = [
  [139, 116, 82],
  [86, 122, 58],
  [104, 138, 66],
  [121, 133, 71],
  [70, 104, 52],
  [150, 138, 88],
  [94, 112, 62],
  [80, 130, 70],
] as const;

function chunk(name: string, content: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), content]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(content.length);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** A picture whose every pixel is a place in the palette. */
function toPng(pixels: (column: number, row: number) => number): Buffer {
  const rows = Buffer.alloc(side * (side + 1));
  for (let row = 0; row < side; row += 1) {
    for (let column = 0; column < side; column += 1) {
      rows[row * (side + 1) + column + 1] = pixels(column, row);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(side, 0);
  header.writeUInt32BE(side, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flat())),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** The field at a point, in pixels of the nearest zoom; the same one in every tile that shows it. */
function fieldAt(x: number, y: number): number {
  const strip = Math.floor((y + x * 0.12) / 190);
  const along = x - y * 0.12 + (strip % 5) * 70;
  const field = Math.floor(along / 260);
  const isPath = (y + x * 0.12) % 190 < 7 || along % 260 < 5;
  return isPath ? 0 : 1 + ((((strip * 31) ^ (field * 17)) >>> 0) % (palette.length - 1));
}

/** Farm land seen from above, for the plot map. */
export function serveSatellite(app: ServiceApp) {
  app.get('/satellite/:z/:x/:y', (context) => {
    const [zoom = 0, x = 0, y = 0] = ['z', 'x', 'y'].map((name) =>
      Number.parseInt(context.req.param(name) ?? '', 10),
    );
    const scale = 2 ** (19 - zoom);
    const picture = toPng((column, row) =>
      fieldAt((x * side + column) * scale, (y * side + row) * scale),
    );
    return context.body(new Uint8Array(picture), 200, { 'content-type': 'image/png' });
  });
}
