/*
 * Starts the local service on its port, together with the built web app if WEB_APP names a folder.
 * A failure to listen arrives as an "error" event and ends the process with code 1.
 */
import { serve } from '@hono/node-server';

import { createApp } from './app';

const servicePort = Number(process.env.SERVICE_PORT || 8787);
const webAppFolder = process.env.WEB_APP;

const server = serve(
  { fetch: createApp({ webAppFolder }).fetch, port: servicePort },
  ({ port }) => {
    console.log(`Local service: http://localhost:${port}`);
  },
);

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${servicePort} is in use: end the program that holds it, or set SERVICE_PORT.`
      : `The local service could not start: ${error.message}`,
  );
  process.exit(1);
});
