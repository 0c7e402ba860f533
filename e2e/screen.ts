/*
 * Opens one screen by name for a signed-in farmer, once per language, takes its pictures, and
 * fails if the page threw or the app reported a part that could not be drawn. The environment
 * gives the screen, its parameters as JSON and the languages: PICTURES=en,te makes two tests, and
 * without it there is one in English.
 */
import type { LanguageCode } from '@/core/strings';
import type { DeveloperAccess } from '@/platform/doors/types';

import {
  expect,
  knownFarmer,
  sendFromOutside,
  startSignedIn,
  takePictures,
  test,
  type Page,
} from './journey';

const name = process.env.SCREEN ?? '';
const params = process.env.SCREEN_PARAMS;
const languages = (process.env.PICTURES || 'en').split(',') as LanguageCode[];

/** What the app has reported of parts that could not be drawn. */
const readCrashes = (page: Page) =>
  page.evaluate(() => {
    const { quorvia } = window as unknown as { quorvia: DeveloperAccess };
    return quorvia
      .calls('crashlytics', 'recordError')
      .map(({ args }) => String(args[0]))
      .filter((report) => /Method: (ErrorBoundaries|ZUDList row|lazyComponent)/.test(report));
  });

for (const language of languages) {
  test(`${name} in ${language}`, async ({ page, service }) => {
    const errors: string[] = [];
    // Listens before the sign-in, because errors thrown earlier than that would be lost.
    page.on('pageerror', ({ message }) => errors.push(message));
    await startSignedIn(page, service, knownFarmer, language);
    await sendFromOutside(page, 'openScreen', name, params ? JSON.parse(params) : undefined);
    await takePictures(page, name, [language]);
    expect([...errors, ...(await readCrashes(page))]).toEqual([]);
  });
}
