import { hindi } from './adviceInHindi';
import { telugu } from './adviceInTelugu';

const translations: Partial<Record<string, Record<string, string>>> = { hi: hindi, te: telugu };

/** A text of the advice in this language, as far as it has been translated. */
export const adviceIn = (language: string, text: string): string =>
  translations[language]?.[text] ?? text;
