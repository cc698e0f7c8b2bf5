import type { LanguageTables, TranslatedLocale } from './language-tables';

/** All languages lie in the app's one file, and each is read when it is first shown. */
const FILES: Readonly<Record<TranslatedLocale, () => LanguageTables>> = {
  zh: () => require('./languages/zh') as typeof import('./languages/zh'),
  'zh-Hant': () => require('./languages/zh-hant') as typeof import('./languages/zh-hant'),
  ja: () => require('./languages/ja') as typeof import('./languages/ja'),
  ko: () => require('./languages/ko') as typeof import('./languages/ko'),
  de: () => require('./languages/de') as typeof import('./languages/de'),
  nl: () => require('./languages/nl') as typeof import('./languages/nl'),
  sv: () => require('./languages/sv') as typeof import('./languages/sv'),
  no: () => require('./languages/no') as typeof import('./languages/no'),
  fr: () => require('./languages/fr') as typeof import('./languages/fr'),
  es: () => require('./languages/es') as typeof import('./languages/es'),
  it: () => require('./languages/it') as typeof import('./languages/it'),
  pt: () => require('./languages/pt') as typeof import('./languages/pt'),
  ru: () => require('./languages/ru') as typeof import('./languages/ru'),
  tr: () => require('./languages/tr') as typeof import('./languages/tr'),
  ar: () => require('./languages/ar') as typeof import('./languages/ar'),
  hi: () => require('./languages/hi') as typeof import('./languages/hi'),
  id: () => require('./languages/id') as typeof import('./languages/id'),
  vi: () => require('./languages/vi') as typeof import('./languages/vi'),
  th: () => require('./languages/th') as typeof import('./languages/th'),
};

export const LANGUAGES_ARE_FETCHED = false;

/** Null where the texts are at hand. */
export function loadLanguage(_code: string): Promise<void> | null {
  return null;
}

export const loadFirstTexts = loadLanguage;
export const loadAllTexts = loadLanguage;

export function readLanguage(code: TranslatedLocale): LanguageTables | null {
  return FILES[code]();
}
