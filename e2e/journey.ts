import { spawn, type ChildProcess } from 'node:child_process';
import path from 'node:path';

import { test as base, expect, type Page } from '@playwright/test';

import type { LanguageCode } from '@/core/strings';
import type { DeveloperAccess, Doors } from '@/platform/doors/types';

import type { Fault } from '../service/frame';
import { userIdOf } from '../service/state/identity';
import type { ServiceSettings } from '../service/state/settings';
import { issueToken } from '../service/tokens';

export { expect };
export type { Page };

const root = path.dirname(__dirname);

/** The local service as a journey steers it. */
export class Service {
  constructor(readonly address: string) {}

  private async send(method: string, route: string, body?: unknown) {
    const response = await fetch(`${this.address}/control/${route}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return response.json();
  }

  reset = () => this.send('POST', 'reset');

  /** Short-lived tokens or passwords, and fields of the app configuration that differ. */
  configure = (settings: Partial<ServiceSettings>) => this.send('POST', 'settings', settings);

  /** Makes every call whose path contains `path` slow, refused, failed or cut off. */
  misbehave = (fault: Fault) => this.send('POST', 'faults', fault);

  behave = () => this.send('DELETE', 'faults');

  calls = (): Promise<{ method: string; path: string; query: string; status: number }[]> =>
    this.send('GET', 'calls');

  /** The one-time password that this number was last sent. */
  otp = async (mobileNumber: string): Promise<string> =>
    (await this.send('GET', `otp/${mobileNumber}`)).otp;
}

/** Starts a service on a port that is free, and resolves to its address. */
function startService(): Promise<{ child: ChildProcess; address: string }> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    cwd: root,
    env: {
      ...process.env,
      SERVICE_PORT: '0',
      WEB_APP: process.env.WEB_APP ?? path.join(root, 'dist/web'),
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  return new Promise((resolve, reject) => {
    child.stdout.on('data', (text) => {
      const address = /Local service: (\S+)/.exec(String(text))?.[1];
      if (address) resolve({ child, address });
    });
    child.once('exit', () => reject(new Error('The local service did not start')));
  });
}

/** Each worker has a service of its own, so journeys run side by side; each journey starts afresh. */
export const test = base.extend<{ service: Service }, { ownService: Service }>({
  ownService: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const { child, address } = await startService();
      await provide(new Service(address));
      child.kill();
    },
    { scope: 'worker' },
  ],
  service: async ({ ownService }, provide) => {
    await ownService.reset();
    await provide(ownService);
  },
  baseURL: async ({ ownService }, provide) => provide(ownService.address),
});

/** A farmer with crops and a history. */
export const knownFarmer = '9876543210';

/** Walks through the sign-in screens, up to the home tab. */
export async function signIn(
  page: Page,
  service: Service,
  mobileNumber = knownFarmer,
  language: LanguageCode = 'en',
) {
  await askForOtp(page, mobileNumber, language);
  await page.getByTestId('otp').fill(await service.otp(mobileNumber));
  await page.getByTestId('login').click();
  await expect(page.getByLabel('homeTab')).toBeVisible();
}

/** The first half of it, up to the boxes for the one-time password. */
export async function askForOtp(page: Page, mobileNumber: string, language: LanguageCode = 'en') {
  await page.goto('/');
  await page.getByTestId(language).click();
  // The number of the last farmer is filled in for her, a moment after the screen opens.
  await expect(async () => {
    await page.getByTestId('mobileNo').fill(mobileNumber);
    await page.waitForTimeout(100);
    await expect(page.getByTestId('mobileNo')).toHaveValue(mobileNumber, { timeout: 100 });
  }).toPass();
  await page.getByTestId('sendOtp').click();
  await expect(page.getByTestId('otp')).toBeVisible();
}

/** Leaves a stored session, as an earlier sign-in does. The app is still to be opened. */
export async function storeSession(
  page: Page,
  service: Service,
  mobileNumber = knownFarmer,
  language: LanguageCode = 'en',
  lifetimeMs = 86_400_000,
) {
  const expiresAt = Date.now() + lifetimeMs;
  const session = {
    accessToken: issueToken({ phone: mobileNumber, expiresAt }),
    userId: userIdOf(mobileNumber),
    expiryDate: new Date(expiresAt).toISOString(),
    hideCropDoctorSliderFlag: false,
    languageCode: language,
    isUserDataSelected: true,
  };
  // Any page of the same origin, so that the record is there before the app starts.
  await page.goto(`${service.address}/control/calls`);
  await page.evaluate(
    (record) => localStorage.setItem('secure:userData', record),
    JSON.stringify(session),
  );
}

/** Opens the app signed in, without the walk through the screens, for journeys that begin there. */
export async function startSignedIn(
  page: Page,
  service: Service,
  mobileNumber = knownFarmer,
  language: LanguageCode = 'en',
) {
  await storeSession(page, service, mobileNumber, language);
  await page.goto('/');
  await expect(page.getByLabel('homeTab')).toBeVisible();
}

/**
 * Down to the market prices of the home screen. They come a moment after the first scroll, and may
 * then stand above what is in sight.
 */
export async function scrollToPrices(page: Page) {
  await page.getByTestId('whatsNewTile').hover();
  const prices = page.getByTestId('homeMandi').first();
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(prices).toBeAttached({ timeout: 500 });
  }).toPass();
  await prices.scrollIntoViewIfNeeded();
  return prices;
}

/** Sends what comes from outside the app, such as a link, a push or a spoken phrase. */
export const sendFromOutside = <Name extends keyof Doors>(
  page: Page,
  door: Name,
  ...message: Parameters<Doors[Name]>
) =>
  page.evaluate(
    ([name, values]) => {
      const { quorvia } = window as unknown as {
        quorvia: { doors: Record<string, (...sent: unknown[]) => void> };
      };
      quorvia.doors[name]!(...values);
    },
    [door as string, message as unknown[]] as const,
  );

/** The service does what the next call of this kind asks for, but its answer never comes. */
export async function loseAnswer(page: Page, path: RegExp) {
  let isLost = false;
  await page.route(path, async (route) => {
    // The route stays: as the last one goes, requests that begin at that moment can hang for good.
    if (isLost) return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
}

/** Fills in the form of a delivery address. Its pincode finds the city. */
export async function fillAddress(page: Page, name: string, mobileNumber: string, address: string) {
  await page.getByTestId('lastName').fill(name);
  await page.getByTestId('mobileNo').fill(mobileNumber);
  await page.getByTestId('pinCode').fill('506122');
  await expect(page.getByTestId('city')).toHaveValue('Nekkonda');
  await page.getByTestId('address1').fill(address);
}

/** What the app has told the analytics since it started. */
export const readTrackedEvents = (page: Page) =>
  page.evaluate(() =>
    (globalThis as unknown as { quorvia: DeveloperAccess }).quorvia.calls('netcore', 'trackEvent'),
  );

/**
 * Leaves pictures of what is on the page, at both sizes and in the languages that
 * `npm run journey … pictures=en,te` names. In any other run it does nothing.
 */
export async function takePictures(
  page: Page,
  name: string,
  languages = (process.env.PICTURES ?? '').split(',').filter(Boolean) as LanguageCode[],
) {
  const before = page.viewportSize()!;
  // The journey keeps its own time: on a busy machine its last steps would have none left.
  test.setTimeout(test.info().timeout + languages.length * 2 * 4000);
  for (const language of languages) {
    await sendFromOutside(page, 'setLanguage', language);
    for (const size of [before, { width: 360, height: 640 }]) {
      await page.setViewportSize(size);
      // A page with another one inside may never be idle.
      await page.waitForLoadState('networkidle', { timeout: 2000 }).catch(() => undefined);
      await page.waitForTimeout(400);
      const file = `${name}.${language}.${size.width}x${size.height}.png`;
      await page.screenshot({ path: path.join(root, 'test-results/pictures', file), scale: 'css' });
    }
  }
  if (languages.length === 0) return;
  await page.setViewportSize(before);
  await sendFromOutside(page, 'setLanguage', 'en');
}
