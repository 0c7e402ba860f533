import { randomUUID } from 'node:crypto';
import path from 'node:path';

import { deployment } from '@/core/config/deployment';

import { refusal, type ServiceApp } from './frame';
import { readBelow, type StoredFile } from './static';

const folder = path.join(__dirname, 'media');

const signature = new URLSearchParams(deployment.sasToken).get('sig');

/** Files that users have sent, by their path in the store. They last while the service runs. */
const uploads = new Map<string, StoredFile>();

/** Keeps the one file of an upload and gives its media path. */
export async function keepUpload(to: string, { formFile }: Record<string, unknown>) {
  if (!(formFile instanceof File) || !formFile.size) {
    throw refusal(400, 'An upload needs a file in the part "formFile"');
  }
  const media = `${to}/${randomUUID()}${path.extname(formFile.name)}`;
  const content = Buffer.from(await formFile.arrayBuffer());
  uploads.set(media, { content, type: formFile.type || 'application/octet-stream' });
  return media;
}

/** The media store: every reader must bring the access query. */
export function serveMedia(app: ServiceApp) {
  app.get('/media/*', async (context) => {
    if (context.req.query('sig') !== signature) {
      return context.text('The access query is missing or wrong', 403);
    }
    const address = context.req.path.slice('/media/'.length);
    const file = uploads.get(address) ?? (await readBelow(folder, address));
    if (!file) return context.text('No such file', 404);
    return context.body(new Uint8Array(file.content), 200, {
      'content-type': file.type,
      'cache-control': 'max-age=3600',
    });
  });
}
