/**
 * Loads the theme afresh for a given window width and checks the sizes on both sides of the
 * narrow-phone limit, which the cases place between 359 and 360.
 */
function loadTheme(width: number): typeof import('./index') {
  let theme!: typeof import('./index');
  jest.isolateModules(() => {
    /* eslint-disable @typescript-eslint/no-require-imports */
    const { Dimensions }: typeof import('react-native') = require('react-native');
    // Must come before the theme is required, since its sizes are settled during loading. The
    // isolated registry hands the theme this same `Dimensions`.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 2, fontScale: 1 });
    theme = require('./index');
    /* eslint-enable @typescript-eslint/no-require-imports */
  });
  return theme;
}

test.each([
  [359, 12, 16, 44],
  [360, 14, 19, 48],
])('on a window %d wide text is %d on %d and a large icon %d', (width, size, line, icon) => {
  const { globalStyles } = loadTheme(width);
  expect(globalStyles.defaultText).toMatchObject({ fontSize: size, lineHeight: line });
  expect(globalStyles.icon44x48).toEqual({ width: icon, height: icon });
  expect(globalStyles.header5Style).toMatchObject({ fontSize: 18, lineHeight: 24 });
});
