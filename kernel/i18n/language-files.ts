/*
 * Gives the phone app its translated texts by plain `require`, with nothing to wait for.
 * `readLanguage` looks among a language's first texts and turns to its whole file when the wanted
 * table isn't there. The loaders answer null at once; they and the flag stand here because
 * `language-files.web.ts` exports the same names with fetching behind them, so that one import
 * path serves both platforms.
 */
import type { FirstTables, LanguageTables, TranslatedLocale } from './language-tables';

/** All languages lie in the app's one file, and each is read when it is first shown. */
const ALL_TEXTS: Readonly<Record<TranslatedLocale, () => LanguageTables>> = {
  // The bundler resolves `require` while it builds, so the path must be a literal in each line;
  // the arrow puts off running the file until it is called. The cast gives the untyped result its
  // type, so a language that lacks a table fails to compile.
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

/** What the first screen shows of them, so that it doesn't wait for the rest; `scripts/start-code.mjs` keeps it so. */
const FIRST_TEXTS: Readonly<Record<TranslatedLocale, () => FirstTables>> = {
  // `FirstTables` demands `main` alone of these files. Other tables may be there or not, so
  // `readLanguage` looks before it relies on one.
  zh: () => require('./first-texts/zh') as typeof import('./first-texts/zh'),
  'zh-Hant': () => require('./first-texts/zh-hant') as typeof import('./first-texts/zh-hant'),
  ja: () => require('./first-texts/ja') as typeof import('./first-texts/ja'),
  ko: () => require('./first-texts/ko') as typeof import('./first-texts/ko'),
  de: () => require('./first-texts/de') as typeof import('./first-texts/de'),
  nl: () => require('./first-texts/nl') as typeof import('./first-texts/nl'),
  sv: () => require('./first-texts/sv') as typeof import('./first-texts/sv'),
  no: () => require('./first-texts/no') as typeof import('./first-texts/no'),
  fr: () => require('./first-texts/fr') as typeof import('./first-texts/fr'),
  es: () => require('./first-texts/es') as typeof import('./first-texts/es'),
  it: () => require('./first-texts/it') as typeof import('./first-texts/it'),
  pt: () => require('./first-texts/pt') as typeof import('./first-texts/pt'),
  ru: () => require('./first-texts/ru') as typeof import('./first-texts/ru'),
  tr: () => require('./first-texts/tr') as typeof import('./first-texts/tr'),
  ar: () => require('./first-texts/ar') as typeof import('./first-texts/ar'),
  hi: () => require('./first-texts/hi') as typeof import('./first-texts/hi'),
  id: () => require('./first-texts/id') as typeof import('./first-texts/id'),
  vi: () => require('./first-texts/vi') as typeof import('./first-texts/vi'),
  th: () => require('./first-texts/th') as typeof import('./first-texts/th'),
};

export const LANGUAGES_ARE_FETCHED = false;

/** Null where the texts are at hand. */
export function loadLanguage(_code: string): Promise<void> | null {
  return null;
}

/**
 * In a browser these two fetch different files; here there is nothing to fetch, and one function
 * serves for both.
 */
export const loadFirstTexts = loadLanguage;
export const loadAllTexts = loadLanguage;

/** The tables among which the named one is. */
export function readLanguage(code: TranslatedLocale, name = 'main'): FirstTables | null {
  // With the default name this ends at the first texts, since `main` is in them by type. A name
  // that they lack runs the language's whole file, and the result then holds the other tables too.
  // `require` keeps what it has run, so later calls get the same objects.
  const first = FIRST_TEXTS[code]();
  return name in first ? first : ALL_TEXTS[code]();
}
