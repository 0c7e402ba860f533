// Runs journeys against a fresh build, or opens one screen, and leaves pictures if asked.
// CONTRIBUTING.md, "Run and look", lists the forms.
import { spawn } from 'node:child_process';
import path from 'node:path';

import { findChromium } from './chromium.mjs';
import { root, setUp, stop } from './setup.mjs';
import { buildWebApp } from './webBuild.mjs';

const variables = { screen: 'SCREEN', params: 'SCREEN_PARAMS', pictures: 'PICTURES' };
const env = {};
const names = [];
for (const word of process.argv.slice(2)) {
  const [, name, value] = /^(screen|params|pictures)=(.*)$/s.exec(word) ?? [];
  if (name) env[variables[name]] = value;
  else names.push(word);
}

setUp();
const chromium = findChromium();
if (!chromium) stop('Without a browser no journey can run.');
const runner = path.join('node_modules', '@playwright', 'test', 'cli.js');
const child = spawn(
  process.execPath,
  [runner, 'test', '--config', 'e2e/playwright.config.ts', ...names],
  {
    cwd: root,
    env: { ...process.env, ...env, CHROMIUM: chromium, WEB_APP: buildWebApp() },
    stdio: 'inherit',
  },
);
child.on('exit', (code) => {
  if (env.SCREEN || env.PICTURES) console.log('Pictures: test-results/pictures/');
  process.exit(code ?? 1);
});
