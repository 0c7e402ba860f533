// The builds in which the app is tried: made when something changed since the last one.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';

import { offline, root, stop } from './setup.mjs';

const builds = path.join(root, 'dist', 'journeys');

/** The browser's, for the journeys. */
export const webBuild = {
  platform: 'web',
  settings: {
    EXPO_PUBLIC_API_BASE_URL: 'self',
    EXPO_PUBLIC_VIDEO_SITE_URL: '/video-site/',
    EXPO_PUBLIC_DOORS: '1',
    // Modules keep their paths as names, so that a journey can say which ones ran.
    EXPO_USE_METRO_REQUIRE: '1',
  },
  options: [],
};

/** The phone's, in a form that Node reads too. Minifying is the phone's compiler's work anyway. */
export const phoneBuild = {
  platform: 'android',
  settings: { EXPO_PUBLIC_DOORS: '1' },
  options: ['--no-bytecode', '--no-minify', '--source-maps'],
};

/** The compiler that turns the phone's script into what its engine, Hermes, runs. */
export const hermesCompiler = path.join(
  'node_modules/hermes-compiler/hermesc',
  { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform] ?? 'linux64-bin',
  'hermesc',
);

/** What Node is told to run for a build. */
export const exportArguments = ({ platform, options }, folder) => [
  'node_modules/expo/bin/cli',
  'export',
  ...['--platform', platform, '--output-dir', folder],
  ...options,
];

/** The one script of a phone's build. */
export function findPhoneScript(folder) {
  const scripts = path.join(folder, '_expo/static/js/android');
  return path.join(
    scripts,
    readdirSync(scripts).find((name) => name.endsWith('.js')),
  );
}

/** Folders at the top that are no part of the app. */
const outside = /^(\..*|node_modules|dist|test-results|android|ios|service|e2e|scripts)$/;
/** A build that nobody has asked for in this time is in nobody's use. */
const KEPT_MS = 3_600_000;

/** Changes with every file that can reach the app, without reading them all. */
function stateOfCode(build) {
  const hash = createHash('sha256');
  const add = (folder, names) => {
    for (const name of names) {
      const file = path.join(folder, name);
      const state = statSync(file);
      if (state.isDirectory()) add(file, readdirSync(file).sort());
      else if (!/\.(test\.tsx?|md)$/.test(name))
        hash.update(`${file} ${state.size} ${state.mtimeMs}\n`);
    }
  };
  const top = readdirSync(root).filter((name) => !outside.test(name));
  add(root, top.sort());
  add(
    root,
    ['.env', '.env.local'].filter((name) => existsSync(path.join(root, name))),
  );
  const variables = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash
    .update(JSON.stringify([build, variables.sort()]))
    .digest('hex')
    .slice(0, 16);
}

/** The folder of a build of the code as it is now. */
export function buildApp(build) {
  const folder = path.join(builds, stateOfCode(build));
  if (existsSync(folder)) return folder;
  console.log('Building the app …');
  const unfinished = `${folder}.${process.pid}`;
  const { status } = spawnSync(process.execPath, exportArguments(build, unfinished), {
    cwd: root,
    env: { ...process.env, ...offline, ...build.settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) stop('The app could not be built: see the message above.');
  for (const name of readdirSync(builds)) {
    const earlier = path.join(builds, name);
    if (Date.now() - statSync(earlier).mtimeMs > KEPT_MS) rmSync(earlier, { recursive: true });
  }
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  return folder;
}
