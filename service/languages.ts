import type { LanguageCode } from '@/core/strings';

/** One text in every language of the app. */
export type Texts = Record<LanguageCode, string>;

export const languageNames: Texts = {
  hi: 'हिन्दी',
  te: 'తెలుగు',
  en: 'English',
  ta: 'தமிழ்',
  kn: 'ಕನ್ನಡ',
};

export const isLanguage = (code: unknown): code is LanguageCode =>
  typeof code === 'string' && Object.hasOwn(languageNames, code);

const letters: Partial<Record<LanguageCode, RegExp>> = {
  hi: /\p{Script=Devanagari}/u,
  te: /\p{Script=Telugu}/u,
  ta: /\p{Script=Tamil}/u,
  kn: /\p{Script=Kannada}/u,
};

/** The language in which a text is written. */
export const languageOf = (text: string): LanguageCode =>
  (Object.keys(letters) as LanguageCode[]).find((code) => letters[code]!.test(text)) ?? 'en';

/** The text in this language; English for one that the service does not speak. */
export const inLanguage = <Value>(values: Record<LanguageCode, Value>, code: string): Value =>
  values[isLanguage(code) ? code : 'en'];
