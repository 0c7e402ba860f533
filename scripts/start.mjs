// Starts everything that the app needs on this machine: the local service and the app itself.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';

import { offline, root, setUp, stop } from './setup.mjs';

const servicePort = Number(process.env.SERVICE_PORT || 8787);
const appPort = Number(process.env.APP_PORT || 8081);

const isPortTaken = (port) =>
  new Promise((resolve) => {
    const socket = connect({ port, host: 'localhost' });
    socket.once('connect', () => socket.end(() => resolve(true)));
    socket.once('error', () => resolve(false));
  });

async function checkPort(port, setting) {
  if (await isPortTaken(port)) {
    stop(
      `Port ${port} is in use: end the program that holds it, or set ${setting} to another one.`,
    );
  }
}

const children = [];

function end(code) {
  for (const child of children) child.kill('SIGTERM');
  process.exit(code);
}

/** Without a shell or wrapper between, so that the signal of `end` reaches the program itself. */
function run(name, args, env, { quiet }) {
  const child = spawn(process.execPath, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: ['ignore', quiet ? 'pipe' : 'inherit', 'inherit'],
  });
  children.push(child);
  child.on('exit', (code) => {
    console.error(`\n${name} has ended (code ${code}).`);
    end(code ?? 1);
  });
  return child;
}

async function waitForApp() {
  for (;;) {
    try {
      const page = await (await fetch(`http://localhost:${appPort}/`)).text();
      const script = page.match(/src="([^"]+\.bundle[^"]*)"/)?.[1];
      // Asking for the code once makes the first visit quick.
      if (script) return (await fetch(new URL(script, `http://localhost:${appPort}/`))).text();
    } catch {
      // Not listening yet.
    }
    await new Promise((done) => setTimeout(done, 500));
  }
}

setUp();
await checkPort(servicePort, 'SERVICE_PORT');
await checkPort(appPort, 'APP_PORT');
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

run(
  'The local service',
  ['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'service/main.ts'],
  { SERVICE_PORT: String(servicePort) },
  { quiet: false },
);
console.log('Building the app (the first time takes a minute) …');
const app = run(
  'The app',
  ['node_modules/expo/bin/cli', 'start', '--port', String(appPort)],
  {
    ...offline,
    // Set, it would keep the bundler from watching the files. Without a terminal nothing is asked.
    CI: '0',
    // Otherwise it fetches a debugger program from the network.
    EXPO_UNSTABLE_HEADLESS: '1',
    EXPO_PUBLIC_API_BASE_URL:
      process.env.EXPO_PUBLIC_API_BASE_URL ?? `http://localhost:${servicePort}`,
    EXPO_PUBLIC_VIDEO_SITE_URL:
      process.env.EXPO_PUBLIC_VIDEO_SITE_URL ?? `http://localhost:${servicePort}/video-site/`,
  },
  { quiet: true },
);
// The bundler's own banner names another way to open the app; only its complaints matter here.
app.stdout.on('data', (text) => {
  if (/error|unable|failed/i.test(String(text))) process.stderr.write(text);
});
await waitForApp();

console.log(`
The app runs:  http://localhost:${appPort}
               (best in a narrow window, as on a phone)

To sign in:    9876543210  a farmer with crops and a history
               any other 10-digit number beginning with 6 to 9  a new farmer
               The one-time password appears here, as the SMS would on a phone.

Ctrl+C ends everything.
`);
