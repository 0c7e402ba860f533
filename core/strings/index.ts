import { useSyncExternalStore } from 'react';

import { en, type StringKey } from './en';

export type { StringKey } from './en';
export type LanguageCode = 'en' | 'hi' | 'te' | 'ta' | 'kn';
export type LanguageTexts = Readonly<Record<StringKey, string>>;

/** Only English is loaded at start; the code of another language when it is first chosen. */
const texts: Readonly<Record<LanguageCode, () => LanguageTexts | Promise<LanguageTexts>>> = {
  en: () => en,
  hi: async () => (await import('./hi')).hi,
  te: async () => (await import('./te')).te,
  ta: async () => (await import('./ta')).ta,
  kn: async () => (await import('./kn')).kn,
};

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  typeof code === 'string' && Object.prototype.hasOwnProperty.call(texts, code);

interface LanguageSwitch {
  /**
   * Every later read answers in this language. The service can offer a language that this build
   * does not have yet: then the texts are English.
   *
   * It resolves when the texts have changed, and rejects when a language can't be fetched. Of two
   * calls the later one counts.
   */
  setLanguage(code: string): Promise<void>;
}

/**
 * The texts of the app in the current language: `appStrings.signin`.
 *
 * Read a text where it is shown, never into a constant of a module: a switch changes what the
 * next read gives. What is drawn already follows through `useLanguage`, as every screen does.
 */
export const appStrings: LanguageTexts & LanguageSwitch = {
  ...en,
  async setLanguage(code) {
    const asked = isLanguageCode(code) ? code : 'en';
    wanted = asked;
    const found = await texts[asked]();
    if (wanted !== asked) return;
    current = asked;
    Object.assign(appStrings, found);
    listeners.forEach((redraw) => redraw());
  },
};

let current: LanguageCode = 'en';
let wanted: LanguageCode = 'en';
const listeners = new Set<() => void>();

function subscribe(redraw: () => void) {
  listeners.add(redraw);
  return () => {
    listeners.delete(redraw);
  };
}

/** The language of the texts. The component is drawn again when it is switched. */
export const useLanguage = (): LanguageCode => useSyncExternalStore(subscribe, () => current);
