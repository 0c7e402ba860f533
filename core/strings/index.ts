import { useSyncExternalStore } from 'react';

import { en, type StringKey } from './en';

export type { StringKey } from './en';
export type LanguageCode = 'en' | 'hi' | 'te' | 'ta' | 'kn';
export type LanguageTexts = Readonly<Record<StringKey, string>>;

/* eslint-disable @typescript-eslint/no-require-imports -- a static import would load all five at start */
/** Only English is loaded at start; another language is read in when it is first chosen. */
const texts: Readonly<Record<LanguageCode, () => LanguageTexts>> = {
  en: () => en,
  hi: () => (require('./hi') as typeof import('./hi')).hi,
  te: () => (require('./te') as typeof import('./te')).te,
  ta: () => (require('./ta') as typeof import('./ta')).ta,
  kn: () => (require('./kn') as typeof import('./kn')).kn,
};
/* eslint-enable @typescript-eslint/no-require-imports */

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  typeof code === 'string' && Object.prototype.hasOwnProperty.call(texts, code);

interface LanguageSwitch {
  /**
   * Every later read answers in this language. The service can offer a language that this build
   * does not have yet: then the texts are English.
   */
  setLanguage(code: string): void;
}

/**
 * The texts of the app in the current language: `appStrings.signin`.
 *
 * Read a text where it is shown, never into a constant of a module: a switch changes what the
 * next read gives. What is drawn already follows through `useLanguage`, as every screen does.
 */
export const appStrings: LanguageTexts & LanguageSwitch = {
  ...en,
  setLanguage(code) {
    current = isLanguageCode(code) ? code : 'en';
    Object.assign(appStrings, texts[current]());
    listeners.forEach((redraw) => redraw());
  },
};

let current: LanguageCode = 'en';
const listeners = new Set<() => void>();

function subscribe(redraw: () => void) {
  listeners.add(redraw);
  return () => {
    listeners.delete(redraw);
  };
}

/** The language of the texts. The component is drawn again when it is switched. */
export const useLanguage = (): LanguageCode => useSyncExternalStore(subscribe, () => current);
