// Brings a checkout to the state in which every command runs. Uses nothing but Node itself, because
// it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

/** Keeps the app's command line from waiting for the network or for an answer. */
export const offline = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

/** Ends the command with one sentence that says what is wrong and what to do. */
export function stop(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`This app needs Node 20.19 or newer; this is Node ${process.versions.node}.`);
  }
}

/** Compares what the app asks for with npm's own record of what it has put there. */
function hasPackages() {
  const read = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;
  const record = path.join('node_modules', '.package-lock.json');
  if (!existsSync(path.join(root, record))) return false;
  const installed = read(record);
  return Object.entries(read('package-lock.json')).every(
    ([place, { version, optional }]) =>
      place === '' || optional || installed[place]?.version === version,
  );
}

function installPackages() {
  if (hasPackages()) return;
  console.log('Installing packages (once; a few minutes on a slow connection) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    stop(
      'The packages could not be installed: check the connection and the message above, then run the command again.',
    );
  }
}

export function setUp() {
  checkNode();
  installPackages();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) setUp();
