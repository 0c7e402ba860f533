// Runs the phone's app in Node against a fresh build: its screens in turn, or the one that is named.
// CONTRIBUTING.md, "On a phone", tells more.
import { spawnSync } from 'node:child_process';

import { buildApp, findPhoneScript, phoneBuild } from './appBuild.mjs';
import { readArguments } from './screenArguments.mjs';
import { offline, root, setUp } from './setup.mjs';

const { env } = readArguments();
setUp();
const { status } = spawnSync(
  process.execPath,
  ['--import', 'tsx', 'e2e/phone/run.ts', findPhoneScript(buildApp(phoneBuild))],
  { cwd: root, env: { ...process.env, ...offline, ...env }, stdio: 'inherit' },
);
process.exit(status ?? 1);
