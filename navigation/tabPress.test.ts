/*
 * Checks which screen a tab press opens for given account flags and settings, including that the
 * camera setting outweighs existing uploads.
 */
import { tabPressTarget } from './tabPress';

test.each([
  ['HomeTab', {}, {}, undefined],
  ['CropDoctorTab', { hasCropDoctorUploads: true }, {}, 'CropDoctorResults'],
  [
    'CropDoctorTab',
    { hasCropDoctorUploads: true },
    { enableNavigationToCDCamera: true },
    'PlantDoctorIntro',
  ],
  ['CropDoctorTab', {}, {}, 'PlantDoctorIntro'],
  ['VivuDavedTab', {}, { enableNativeStore: true }, 'VivuDavedHome'],
  ['VivuDavedTab', {}, {}, 'Store'],
] as const)('a press on %s with %j %j opens %s', (tab, account, additionalSettings, screen) => {
  // `as never` lets an `auth` with just the fields under test pass the type check.
  const auth = { ...account, appSettings: { additionalSettings } } as never;
  expect(tabPressTarget(tab, auth)?.screen).toBe(screen);
});
