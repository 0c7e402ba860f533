import type { WebPages } from './types';

export type * from './types';

/** What the app itself keeps in the browser's storage. */
const own = /^(store|secure|device):/;

export const webPages: WebPages = {
  async forgetAll() {
    for (const cookie of document.cookie.split(';')) {
      document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
    }
    const names = Object.keys(window.localStorage).filter((name) => !own.test(name));
    names.forEach((name) => window.localStorage.removeItem(name));
    window.sessionStorage.clear();
  },
};
