import type { LanguageCode } from '@/core/strings';

import { knownFarmer, sendFromOutside, startSignedIn, takePictures, test } from './journey';

const name = process.env.SCREEN ?? '';
const params = process.env.SCREEN_PARAMS;
const languages = (process.env.PICTURES || 'en').split(',') as LanguageCode[];

for (const language of languages) {
  test(`${name} in ${language}`, async ({ page, service }) => {
    await startSignedIn(page, service, knownFarmer, language);
    await sendFromOutside(page, 'openScreen', name, params ? JSON.parse(params) : undefined);
    await takePictures(page, name, [language]);
  });
}
