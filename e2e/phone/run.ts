/**
 * Runs the app's Android bundle in Node and opens its screens; `npm run phone` builds it first.
 * Fails on whatever a phone would choke on.
 */
import { writeFileSync } from 'node:fs';

import { findLinkedCode } from './linked';
import { checkManifest } from './manifest';
import { Phone } from './phone';
import { Problems } from './problems';
import { visits } from './visits';

const [, , bundle = '', report = ''] = process.argv;
const onlyScreen = process.env.SCREEN;
const onlyParams = process.env.SCREEN_PARAMS;
const farmer = '9876543210';

const problems = new Problems(bundle);
process.on('uncaughtException', (error) => problems.add(`Exception: ${error}`, error));
process.on('unhandledRejection', (error) => problems.add(`Unhandled rejection: ${error}`, error));

const sum = { passed: 0, failed: 0 };

/** Does a part and tells how it went. */
async function check(title: string, work: () => Promise<string[]>): Promise<boolean> {
  const found = await work().catch((error) => [...problems.take(), String(error)]);
  console.log([`${found.length ? '✗' : '✓'} ${title}`, ...found].join('\n    '));
  sum[found.length ? 'failed' : 'passed'] += 1;
  return found.length === 0;
}

async function signIn(phone: Phone) {
  phone.start();
  // It makes itself known a moment after the start, before any farmer gets as far as the password.
  await phone.waitUntilStored('deviceDetails');
  await phone.press('en');
  await phone.type('mobileNo', farmer);
  await phone.press('sendOtp');
  await phone.type('otp', await phone.network.readOtp(farmer));
  await phone.press('login');
  await phone.waitForText('My Crops');
}

async function run() {
  const phone = new Phone(bundle, await findLinkedCode(), problems);
  const visit = async (work: () => unknown) => {
    await work();
    await phone.settle();
    const [found, reports] = [problems.take(), phone.takeReports()];
    // An exception says where it came from; what the app reported of it doesn't.
    return found.length > 0 ? found : reports;
  };
  const startSignedIn = async () => {
    phone.start();
    await phone.waitForText('My Crops');
    await phone.settle();
  };

  if (!(await check('Signed out, up to the home screen', () => visit(() => signIn(phone))))) return;
  if (onlyScreen) {
    const textsBefore = new Set(phone.readTexts());
    await check(onlyScreen, () =>
      visit(() => phone.openScreen(onlyScreen, onlyParams && JSON.parse(onlyParams))),
    );
    const shown = phone.readTexts().filter((text) => text && !textsBefore.has(text));
    console.log(`Shows: ${shown.join(' | ')}`);
    return;
  }
  await check('Home, when the app starts again', () => visit(startSignedIn));
  for (const { screen, params, shows } of visits) {
    const isFine = await check(screen, () =>
      visit(() => {
        phone.openScreen(screen, params);
        return phone.waitForText(shows);
      }),
    );
    // What is left of a broken app would only break the next screen.
    if (!isFine) await startSignedIn();
  }
  await check('Android manifest', checkManifest);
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
