/*
 * Finds a Chromium program and returns its path, or undefined if there is none. The setting
 * CHROMIUM decides alone: a wrong path ends the search. Without it the PATH is searched, and root
 * on a Debian system gets the package installed before a second search.
 */
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function findOnPath() {
  // Folders come before names: `chrome` in the first folder wins over `chromium` in the second.
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    for (const name of names) {
      const file = path.join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // Not in this folder.
      }
    }
  }
  return undefined;
}

/**
 * True only for exit status 0; if apt-get cannot be started, the status is null and the answer
 * false.
 */
const apt = (...args) =>
  spawnSync('apt-get', args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  }).status === 0;

/** The browser for the journeys: the setting CHROMIUM, one on the PATH, or one installed now. */
export function findChromium() {
  if (process.env.CHROMIUM) {
    if (existsSync(process.env.CHROMIUM)) return process.env.CHROMIUM;
    console.error(`The setting CHROMIUM names ${process.env.CHROMIUM}, which does not exist.`);
    return undefined;
  }
  const found = findOnPath();
  if (found) return found;
  // Windows has no `getuid`, hence the `?.`.
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium for the browser journeys …');
    if (
      apt('update', '-qq') &&
      apt('install', '-y', '-qq', '--no-install-recommends', 'chromium')
    ) {
      return findOnPath();
    }
  }
  console.error(
    'The browser journeys need Chromium: install it, or set CHROMIUM to the full path of its program.',
  );
  return undefined;
}
