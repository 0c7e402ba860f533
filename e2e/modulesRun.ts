import type { Page } from '@playwright/test';

/**
 * Makes the page note which modules of the app run from its next start on, until an element stands
 * there. Resolves to a reader of their ids: their paths in the build for journeys, numbers in others.
 */
export async function watchModules(page: Page, element: string): Promise<() => Promise<string[]>> {
  await page.addInitScript((selector) => {
    const ids: string[] = [];
    let isOver = false;
    new MutationObserver((_, observer) => {
      if (!document.querySelector(selector)) return;
      isOver = true;
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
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
              if (!isOver) ids.push(String(id));
              return run(...values);
            },
            id,
            ...rest,
          );
      },
    });
    Object.assign(window, { modulesRun: ids });
  }, element);
  return () => page.evaluate(() => (window as unknown as { modulesRun: string[] }).modulesRun);
}
