/**
 * Runs the app's Android bundle in Node and opens its screens; `npm run phone` builds it first.
 * Fails on whatever a phone would choke on.
 */
import { writeFileSync } from 'node:fs';

import { findLinkedCode } from './linked';
import { checkManifest } from './manifest';
import { Phone } from './phone';
import { Problems } from './problems';
import { signUpVisits, visits, type Visit } from './visits';

const [, , bundle = '', report = ''] = process.argv;
const onlyScreen = process.env.SCREEN;
const onlyParams = process.env.SCREEN_PARAMS;
const farmer = '9876543210';

const problems = new Problems(bundle);
process.on('uncaughtException', (error) => problems.add(`Exception: ${error}`, error));
process.on('unhandledRejection', (error) => problems.add(`Unhandled rejection: ${error}`, error));

const sum = { passed: 0, failed: 0 };

async function run() {
  const phone = new Phone(bundle, await findLinkedCode(), problems);

  /** Does a part, lets the app come to rest and tells what went wrong meanwhile. */
  async function check(title: string, work: () => unknown): Promise<boolean> {
    const failures: string[] = [];
    for (const step of [work, phone.settle]) {
      try {
        await step();
      } catch (error) {
        failures.push(String(error));
      }
    }
    const found = [...phone.takeFaults(), ...failures];
    console.log([`${found.length ? '✗' : '✓'} ${title}`, ...found].join('\n    '));
    sum[found.length ? 'failed' : 'passed'] += 1;
    return found.length === 0;
  }

  async function startSignedOut() {
    phone.start();
    await phone.waitForText('English');
    // It makes itself known a moment after the start, before any farmer gets as far as the password.
    await phone.waitUntilStored('deviceDetails');
  }

  async function startSignedIn() {
    phone.start();
    await phone.waitForText('My Crops');
    await phone.settle();
  }

  async function signIn() {
    await startSignedOut();
    await phone.press('en');
    await phone.type('mobileNo', farmer);
    await phone.press('sendOtp');
    await phone.type('otp', await phone.network.readOtp(farmer));
    await phone.press('login');
    await phone.waitForText('My Crops');
  }

  async function openEach(list: readonly Visit[], start: () => Promise<void>) {
    for (const { screen, params, shows } of list) {
      const isFine = await check(screen, async () => {
        if (phone.shows(shows))
          throw new Error(`It proves nothing, being there before: "${shows}"`);
        phone.openScreen(screen, params);
        await phone.waitForText(shows);
      });
      // What is left of a broken app would only break the next screen.
      if (!isFine) await start();
    }
  }

  async function openOne(screen: string) {
    const textsBefore = new Set(phone.readTexts());
    await check(screen, () => phone.openScreen(screen, onlyParams && JSON.parse(onlyParams)));
    const shown = phone.readTexts().filter((text) => text && !textsBefore.has(text));
    console.log(`Shows: ${shown.join(' | ')}`);
  }

  if (!(await check('Signed out', startSignedOut))) return;
  if (signUpVisits.some(({ screen }) => screen === onlyScreen)) return openOne(onlyScreen!);
  if (!onlyScreen) await openEach(signUpVisits, startSignedOut);

  if (!(await check('Signing in, up to the home screen', signIn))) return;
  if (onlyScreen) return openOne(onlyScreen);
  await check('Home, when the app starts again', startSignedIn);
  await openEach(visits, startSignedIn);
  await check('Android manifest', async () => {
    for (const lack of await checkManifest()) problems.add(lack, null);
  });
}

run()
  .catch((error) => {
    console.error(error);
    sum.failed += 1;
  })
  .finally(() => {
    if (report) writeFileSync(report, JSON.stringify(sum));
    process.exit(sum.failed ? 1 : 0);
  });
