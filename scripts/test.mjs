// Runs every check there is and ends with the sum of all of them.
import { Buffer } from 'node:buffer';
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';

import {
  exportArguments,
  findPhoneScript,
  hermesCompiler,
  phoneBuild,
  webBuild,
} from './appBuild.mjs';
import { findChromium } from './chromium.mjs';
import { offline, root, setUp } from './setup.mjs';

const results = path.join(root, 'test-results');

/** Runs a command; resolves to its exit code and prints what it said, whole, when it has ended. */
function run(title, command, args, env = {}) {
  // Taken before the spawn, so the seconds shown include the start of the process.
  const began = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...offline, FORCE_COLOR: '0', ...env },
    });
    // Both streams go into one list in the order in which they arrive. Checks run side by side, so
    // printing each one's output only at its end keeps their lines from mixing.
    const said = [];
    child.stdout.on('data', (text) => said.push(text));
    child.stderr.on('data', (text) => said.push(text));
    // "close" comes once the output streams have ended as well, so nothing is missing from what is
    // printed; "exit" could come earlier.
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - began) / 1000);
      console.log(`\n── ${title}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s)`);
      // A check that passes stays silent unless its title contains one of these words, in lower
      // case. Renaming "Unit tests", for example, can hide its summary.
      if (code !== 0 || title.includes('tests') || title.includes('journeys')) {
        console.log(Buffer.concat(said).toString().trimEnd());
      }
      // The code is null when a signal ended the command; that counts as a failure.
      resolve(code ?? 1);
    });
  });
}

/**
 * Shared by checks that run at the same time; it is complete only when all of them have been
 * awaited.
 */
const sum = { passed: 0, failed: 0 };
const count = (passed, failed) => {
  sum.passed += passed;
  sum.failed += failed;
};

/** A check that passes or fails as a whole. */
async function check(title, command, args, env) {
  const code = await run(title, command, args, env);
  count(code === 0 ? 1 : 0, code === 0 ? 0 : 1);
  return code === 0;
}

/** A runner that counts its own tests in a report. One that breaks down counts as a failure. */
async function runner(title, command, args, env, readReport) {
  const code = await run(title, command, args, env);
  let report = { passed: 0, failed: 0 };
  try {
    report = readReport();
  } catch {
    console.log(`${title}: no report was written.`);
  }
  // The report's own failures come first. Without any, a bad exit code or a report without passed
  // tests adds one: 12 passed with exit code 0 gives 12 and 0, 12 passed with exit code 1 gives 12
  // and 1, and no report gives 0 and 1.
  count(report.passed, report.failed || (code === 0 && report.passed > 0 ? 0 : 1));
}

const readJson = (name) => JSON.parse(readFileSync(path.join(results, name), 'utf8'));

async function unitTests() {
  await runner(
    'Unit tests',
    'npx',
    ['jest', '--maxWorkers=4', '--json', '--outputFile=test-results/unit.json'],
    {},
    () => {
      const report = readJson('unit.json');
      // A suite that breaks before its tests run has no failed tests to show, so it is added as
      // one failure.
      return {
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
      };
    },
  );
}

const build = (title, form, folder) =>
  check(title, process.execPath, exportArguments(form, folder), form.settings);

async function phoneApp() {
  // The build has already been counted as failed; what follows needs its script.
  if (!(await build('Android bundle', phoneBuild, 'dist/android'))) return;
  const script = findPhoneScript('dist/android');
  await Promise.all([
    // Whether the phone's engine takes it. Only a real build needs the optimised form.
    check('Android bytecode', hermesCompiler, [
      ...['-O0', '-w', '-emit-binary', '-out', 'dist/android/index.hbc'],
      script,
    ]),
    runner(
      'Phone tests',
      process.execPath,
      ['--import', 'tsx', 'e2e/phone/run.ts', script, 'test-results/phone.json'],
      {},
      () => readJson('phone.json'),
    ),
  ]);
}

async function journeys() {
  if (!(await build('Web app', webBuild, 'dist/web'))) return;
  const chromium = findChromium();
  // Without a browser the journeys count as one failure, so that leaving them out can't look like
  // success.
  if (!chromium) {
    count(0, 1);
    return;
  }
  await runner(
    'Browser journeys',
    'npx',
    ['playwright', 'test', '--config', 'e2e/playwright.config.ts'],
    { CHROMIUM: chromium },
    () => {
      const { stats } = readJson('journeys.json');
      if (stats.flaky) {
        console.log(`\n${stats.flaky} passed only at the second try: look for "retry #1" above.`);
      }
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
    },
  );
}

setUp();
// Must come before the checks: a report left from an earlier run would be read as the result of a
// runner that wrote none.
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

// A failed check resolves instead of rejecting, so the later steps still run and the sum covers
// them.
await Promise.all([
  journeys(),
  (async () => {
    await Promise.all([
      check('Types, phone', 'npx', ['tsc', '-p', 'tsconfig.json']),
      check('Types, browser', 'npx', ['tsc', '-p', 'tsconfig.web.json']),
      check('Types, service and journeys', 'npx', ['tsc', '-p', 'tsconfig.node.json']),
    ]);
    await check('Lint', 'npx', ['eslint', '.', '--max-warnings=0']);
    await check('Format', 'npx', ['prettier', '--check', '--log-level=warn', '.']);
    await unitTests();
    await phoneApp();
  })(),
]);

console.log(`\n${sum.passed} passed, ${sum.failed} failed`);
process.exit(sum.failed ? 1 : 0);
