/*
 * Records which modules run until the home tab shows, and fails if screens or components of
 * features other than home are among them; components of the shop are let through.
 */
import { expect, storeSession, test } from './journey';
import { watchModules } from './modulesRun';

test('the start runs no screen but home, and only the parts that it shows', async ({
  page,
  service,
}) => {
  await storeSession(page, service);
  const readModules = await watchModules(page, '[aria-label=homeTab]');
  await page.goto('/');
  await page.getByLabel('homeTab').waitFor();
  const modules = await readModules();

  // Proves that modules were recorded at all, since an empty list would pass the next check.
  expect(modules).toContain('features/account/index.ts');
  const parts = modules.filter((path) =>
    /^features\/(?!home\/)(.*\/screens|(?!shop\/).*\/components)\//.test(path),
  );
  expect(parts).toEqual([]);
});
