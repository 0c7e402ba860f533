import { readFile } from 'node:fs/promises';
import path from 'node:path';

import type { ServiceApp } from './frame';

export interface StoredFile {
  content: Buffer;
  type: string;
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};

/** The file below `folder` that an address names, or undefined; never one outside of the folder. */
export async function readBelow(folder: string, address: string): Promise<StoredFile | undefined> {
  try {
    const below = path.posix.normalize(`/${decodeURIComponent(address)}`);
    const file = path.resolve(folder, `.${below}`);
    if (!file.startsWith(path.resolve(folder) + path.sep)) return undefined;
    const content = await readFile(file);
    return { content, type: types[path.extname(file)] ?? 'application/octet-stream' };
  } catch {
    return undefined;
  }
}

const fonts = path.join(__dirname, '../node_modules/@expo-google-fonts');

/** Serves the fonts of the service's own pages. */
export function serveFonts(app: ServiceApp) {
  app.get('/fonts/*', async (context) => {
    const file = await readBelow(fonts, context.req.path.slice('/fonts'.length));
    if (!file) return context.text('No such file', 404);
    return context.body(new Uint8Array(file.content), 200, {
      'content-type': file.type,
      'cache-control': 'max-age=3600',
    });
  });
}

/** Serves a built web app beside the service, on one address. */
export function serveWebApp(app: ServiceApp, folder: string) {
  app.get('*', async (context) => {
    const { path: address } = context.req;
    let file = await readBelow(folder, address);
    // A page of the app has no file of its own; a missing picture stays missing.
    if (!file && !path.extname(address)) file = await readBelow(folder, '/index.html');
    if (!file) return context.text('No such file', 404);
    return context.body(new Uint8Array(file.content), 200, { 'content-type': file.type });
  });
}
