import type { Page } from '@playwright/test';

/**
 * Makes the page note which modules of the app run from its next start on. Resolves to a reader of
 * their ids: their paths in the build for journeys, numbers in others.
 */
export async function watchModules(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript(() => {
    const ids: string[] = [];
    type Define = (run: (...values: unknown[]) => unknown, ...rest: unknown[]) => void;
    const held: { define?: Define } = {};
    // The bundle defines its modules with `__d(run, id, …)`.
    Object.defineProperty(window, '__d', {
      get() {
        return held.define;
      },
      set(original: Define) {
        held.define = (run, id, ...rest) =>
          original(
            (...values) => {
              ids.push(String(id));
              return run(...values);
            },
            id,
            ...rest,
          );
      },
    });
    Object.assign(window, { modulesRun: ids });
  });
  return () => page.evaluate(() => (window as unknown as { modulesRun: string[] }).modulesRun);
}
