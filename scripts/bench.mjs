// Measures how fast the app starts, beside two apps of the same stack: an empty one
// (`bench/empty/`) and one with the same navigators but no features (`bench/shell/`).
//
//     npm run bench                       builds both and measures them
//     npm run bench -- /tmp/before        measures an earlier build too: a copy of dist/bench/app-web
//     BENCH_KEEP=1 npm run bench          measures the builds that are there
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { findChromium } from './chromium.mjs';
import { offline, root, setUp, stop } from './setup.mjs';

const runs = Number(process.env.BENCH_RUNS || 9);
const firstPort = Number(process.env.BENCH_PORT || 8860);
/** A cheap phone is about this many times slower than a developer's machine. */
const slowdown = 4;

const folderOf = (name) => path.join(root, 'dist/bench', name);

function build(name, platform, env) {
  const folder = folderOf(`${name}-${platform}`);
  if (process.env.BENCH_KEEP && existsSync(folder)) return folder;
  rmSync(folder, { recursive: true, force: true });
  const { status, stdout, stderr } = spawnSync(
    'npx',
    ['expo', 'export', '--platform', platform, '--output-dir', folder],
    {
      cwd: root,
      env: {
        ...process.env,
        ...offline,
        EXPO_PUBLIC_API_BASE_URL: 'self',
        ...env,
      },
      shell: process.platform === 'win32',
    },
  );
  if (status !== 0) stop(`The build "${name}" for ${platform} failed:\n${stdout}${stderr}`);
  return folder;
}

function bytecodeSize(folder) {
  const scripts = path.join(folder, '_expo/static/js/android');
  return readdirSync(scripts)
    .filter((file) => file.endsWith('.hbc'))
    .reduce((sum, file) => sum + statSync(path.join(scripts, file)).size, 0);
}

/** Serves a build beside a local service of its own. */
async function serve(folder, port) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    cwd: root,
    env: { ...process.env, SERVICE_PORT: String(port), WEB_APP: folder },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.on('exit', () => server.kill());
  const address = `http://localhost:${port}`;
  for (;;) {
    if (server.exitCode !== null) stop(`The local service could not start at port ${port}.`);
    try {
      await fetch(`${address}/control/calls`);
      return address;
    } catch {
      await new Promise((done) => setTimeout(done, 200));
    }
  }
}

/** A page in a browser without a cache. It was at the address before, for the sake of the session. */
async function openPage({ address, isSignedIn }) {
  const context = await browser.newContext({
    viewport: { width: 393, height: 851 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  // Every subject gets a browser that has been used as much.
  const page = await context.newPage();
  await storeSession(page, new Service(address));
  if (!isSignedIn) await page.evaluate(() => localStorage.clear());
  await page.close();
  return context.newPage();
}

/**
 * Resolves to the milliseconds from opening the address to the frame with the first screen. The page
 * is asked in the plainest way: the runner's own waiting would be part of what is measured.
 */
async function start(page, devtools, { address, firstScreen }) {
  await page.goto(address, { waitUntil: 'commit' });
  const { result } = await devtools.send('Runtime.evaluate', {
    expression: `new Promise((resolve) => {
      const look = () =>
        document.querySelector('${firstScreen}') ? resolve(performance.now()) : requestAnimationFrame(look);
      look();
    })`,
    awaitPromise: true,
    returnByValue: true,
  });
  return result.value;
}

async function measureTime(subject) {
  const page = await openPage(subject);
  const devtools = await page.context().newCDPSession(page);
  // Time that the page's thread worked: other programs on the machine hardly change it.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const shown = await start(page, devtools, subject);
  const { metrics } = await devtools.send('Performance.getMetrics');
  await page.context().close();
  const seconds = (name) => metrics.find((metric) => metric.name === name).value;
  return { shown, work: seconds('TaskDuration') * 1000, script: seconds('ScriptDuration') * 1000 };
}

/** What is loaded and run until the first screen stands. Counting costs time: a visit of its own. */
async function measureCode(subject) {
  const page = await openPage(subject);
  const devtools = await page.context().newCDPSession(page);
  const readModules = await watchModules(page, subject.firstScreen);
  const scripts = [];
  let calls = 0;
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    if (pathname.endsWith('.js')) scripts.push(response.body());
    else if (['fetch', 'xhr'].includes(response.request().resourceType())) calls += 1;
  });
  await start(page, devtools, subject);
  const modules = (await readModules()).length;
  const sizes = (await Promise.all(scripts)).map((body) => [body.length, gzipSync(body).length]);
  await page.context().close();
  const sum = (column) => sizes.reduce((total, size) => total + size[column], 0);
  return { modules, calls, bytes: sum(0), zipped: sum(1) };
}

/**
 * Long lists, by what is pressed to open them. A finger moves them 120 points every 50 ms, or from one
 * page to the next where there is one to a screen.
 */
const lists = {
  home: { way: ['[aria-label=homeTab]'] },
  forum: { way: ['[aria-label=ravkoPranelTab]'] },
  reels: { way: ['[aria-label=ravkoPranelTab]', '[data-testid=ravkoBytes]'], isPaged: true },
  classifieds: { way: ['[aria-label=ravkoBazaarTab]'] },
  store: { way: ['[aria-label=vivuDavedTab]'] },
};

/**
 * What a moving finger meets in a long list, in milliseconds: the gaps between the page's frames, and
 * its long tasks, during which no tap is answered. The browser moves what is drawn already by itself
 * and lets the page's own frames wait meanwhile, so the tasks say more about the app.
 */
async function measureScroll(subject, { way, isPaged }) {
  const page = await openPage(subject);
  const devtools = await page.context().newCDPSession(page);
  await start(page, devtools, subject);
  for (const button of way) await page.locator(button).click();
  await page.waitForTimeout(3000);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.mouse.move(200, 500);
  await page.evaluate(() => {
    let last = performance.now();
    window.frameGaps = [];
    const next = (now) => {
      window.frameGaps.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    window.longTasks = [];
    new PerformanceObserver((list) =>
      window.longTasks.push(...list.getEntries().map(({ duration }) => duration)),
    ).observe({ type: 'longtask' });
  });
  const [distance, pause] = isPaged ? [900, 500] : [120, 50];
  for (let time = 0; time < 3000; time += pause) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(pause);
  }
  const seen = await page.evaluate(() => ({ gaps: window.frameGaps, tasks: window.longTasks }));
  await page.context().close();
  return seen;
}

/** A busy machine only ever adds to a time, so the quicker runs are nearer to the truth. */
const lowerQuartile = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 4)];
const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`;

setUp();
const executablePath = findChromium();
if (!executablePath) process.exit(1);

console.log('Building the app and the two beside it …');
const builds = {
  empty: build('empty', 'web', { BENCH_APP: 'empty' }),
  shell: build('shell', 'web', { BENCH_APP: 'shell' }),
  app: build('app', 'web'),
};
for (const folder of process.argv.slice(2)) builds[path.basename(folder)] = path.resolve(folder);

const { chromium } = await import('playwright-core');
const { tsImport } = await import('tsx/esm/api');
const { Service, storeSession } = await tsImport('../e2e/journey.ts', import.meta.url);

const { watchModules } = await tsImport('../e2e/modulesRun.ts', import.meta.url);

const subjects = [];
for (const [index, [name, folder]] of Object.entries(builds).entries()) {
  const address = await serve(folder, firstPort + index);
  if (name === 'empty' || name === 'shell') {
    subjects.push({ name, address, firstScreen: '[data-testid=hello]' });
  } else {
    subjects.push(
      { name: `${name}, signed out`, address, firstScreen: '[data-testid=te]' },
      {
        name: `${name}, signed in`,
        address,
        firstScreen: '[aria-label=homeTab]',
        isSignedIn: true,
      },
    );
    if (name === 'app') {
      subjects.push({
        name: 'app, home full',
        address,
        // All that a farmer sees without scrolling: the last two that arrive are the banners.
        firstScreen: 'body:has([data-testid=cropDocBanner]) [data-testid=carouselPage]',
        isSignedIn: true,
      });
    }
  }
}

const browser = await chromium.launch({ executablePath });
for (const subject of subjects) {
  subject.code = await measureCode(subject);
  subject.times = [];
}
// In turns, there and back, so that a busy spell of the machine meets all of them.
for (let run = 0; run < runs; run++) {
  for (const subject of run % 2 ? subjects.toReversed() : subjects)
    subject.times.push(await measureTime(subject));
}
const signedIn = subjects.find(({ name }) => name === 'app, signed in');
const scrolls = {};
for (const [name, list] of Object.entries(lists)) {
  // The best of three: what else the machine does must not count.
  const tries = [];
  for (let run = 0; run < 3; run++) tries.push(await measureScroll(signedIn, list));
  const [{ gaps, tasks }] = tries.toSorted((one, other) => one.tasks.length - other.tasks.length);
  scrolls[name] = {
    'tasks over 50 ms': tasks.length,
    'longest task (ms)': Math.round(Math.max(0, ...tasks)),
    'frames over 50 ms': gaps.filter((gap) => gap > 50).length,
    'longest frame (ms)': Math.round(Math.max(...gaps)),
  };
}
await browser.close();

const quartileOf = ({ times }, name) => lowerQuartile(times.map((time) => time[name]));
const [, shell] = subjects;
console.log(`
From opening the address to the first usable screen, on a processor slowed down ${slowdown} times.
Lower quartiles of ${runs} runs, taken in turns. "work" is the processor time of the page's thread, "script" the
part of it in JavaScript: compare these; "shown" also depends on what else the machine does.
`);
console.table(
  Object.fromEntries(
    subjects.map((subject) => [
      subject.name,
      {
        'work (ms)': Math.round(quartileOf(subject, 'work')),
        'script (ms)': Math.round(quartileOf(subject, 'script')),
        'shown (ms)': Math.round(quartileOf(subject, 'shown')),
        'work, × shell': Number(
          (quartileOf(subject, 'work') / quartileOf(shell, 'work')).toFixed(2),
        ),
        'shown, × shell': Number(
          (quartileOf(subject, 'shown') / quartileOf(shell, 'shown')).toFixed(2),
        ),
        'modules run': subject.code.modules,
        'code loaded': kilobytes(subject.code.bytes),
        zipped: kilobytes(subject.code.zipped),
        calls: subject.code.calls,
      },
    ]),
  ),
);

const phone = {
  app: bytecodeSize(build('app', 'android')),
  empty: bytecodeSize(build('empty', 'android', { BENCH_APP: 'empty' })),
};
console.log(
  `Android bytecode: ${kilobytes(phone.app)}, empty app ${kilobytes(phone.empty)}. The phone maps it into memory: there the modules run count, not its size.`,
);
console.log('\nScrolling long lists:');
console.table(scrolls);
process.exit(0);
