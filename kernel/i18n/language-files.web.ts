import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import type { LanguageTables, TranslatedLocale } from './language-tables';

/** Twenty languages weigh more than the rest of the first screen, so a browser fetches the one that it shows. */
const FILES: Readonly<Record<TranslatedLocale, () => Promise<LanguageTables>>> = {
  zh: () => import('./languages/zh'),
  'zh-Hant': () => import('./languages/zh-hant'),
  ja: () => import('./languages/ja'),
  ko: () => import('./languages/ko'),
  de: () => import('./languages/de'),
  nl: () => import('./languages/nl'),
  sv: () => import('./languages/sv'),
  no: () => import('./languages/no'),
  fr: () => import('./languages/fr'),
  es: () => import('./languages/es'),
  it: () => import('./languages/it'),
  pt: () => import('./languages/pt'),
  ru: () => import('./languages/ru'),
  tr: () => import('./languages/tr'),
  ar: () => import('./languages/ar'),
  hi: () => import('./languages/hi'),
  id: () => import('./languages/id'),
  vi: () => import('./languages/vi'),
  th: () => import('./languages/th'),
};

export const LANGUAGES_ARE_FETCHED = true;

const arrived = new Map<string, LanguageTables>();

/** Null where the texts are at hand. Never fails: a language that doesn't come shows English. */
export function loadLanguage(code: string): Promise<void> | null {
  return isTranslated(code) && !arrived.has(code) ? fetchLanguage(code) : null;
}

/** Null until the language has been loaded. */
export function readLanguage(code: TranslatedLocale): LanguageTables | null {
  return arrived.get(code) ?? null;
}

const fetchLanguage = createKeyedSingleFlight(async (code: TranslatedLocale) => {
  try {
    arrived.set(code, await FILES[code]());
  } catch {
    // The next one who asks for the language tries again.
  }
});

function isTranslated(code: string): code is TranslatedLocale {
  return Object.hasOwn(FILES, code);
}
