// Runs journeys against a fresh build, or opens one screen, and leaves pictures if asked.
// CONTRIBUTING.md, "Run and look", lists the forms.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

import { buildApp, webBuild } from './appBuild.mjs';
import { findChromium } from './chromium.mjs';
import { readArguments } from './screenArguments.mjs';
import { root, setUp, stop } from './setup.mjs';

const { env, others } = readArguments();
setUp();
const chromium = findChromium();
if (!chromium) stop('Without a browser no journey can run.');
/** The runner looks for a name in the whole path: "home" is in most of them. */
const toFile = (name) => {
  const file = `e2e/${name}.spec.ts`;
  return existsSync(path.join(root, file)) ? file : name;
};
const runner = path.join('node_modules', '@playwright', 'test', 'cli.js');
const child = spawn(
  process.execPath,
  [runner, 'test', '--config', 'e2e/playwright.config.ts', ...others.map(toFile)],
  {
    cwd: root,
    env: { ...process.env, ...env, CHROMIUM: chromium, WEB_APP: buildApp(webBuild) },
    stdio: 'inherit',
  },
);
child.on('exit', (code) => {
  if (env.SCREEN || env.PICTURES) console.log('Pictures: test-results/pictures/');
  process.exit(code ?? 1);
});
