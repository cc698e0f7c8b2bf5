import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { type LanguageTables, type TranslatedLocale, tablesOf } from './language-tables';

/** Twenty languages weigh more than the rest of the first screen, so a browser fetches the one that it shows. */
const FILES: Readonly<Record<TranslatedLocale, () => readonly Promise<object>[]>> = {
  zh: () => [import('./copy/zh'), import('./modules/home/zh'), import('./modules/auth/zh')],
  'zh-Hant': () => [
    import('./copy/zh-hant'),
    import('./modules/home/zh-hant'),
    import('./modules/auth/zh-hant'),
  ],
  ja: () => [import('./copy/ja'), import('./modules/home/ja'), import('./modules/auth/ja')],
  ko: () => [import('./copy/ko'), import('./modules/home/ko'), import('./modules/auth/ko')],
  de: () => [import('./copy/de'), import('./modules/home/de'), import('./modules/auth/de')],
  nl: () => [import('./copy/nl'), import('./modules/home/nl'), import('./modules/auth/nl')],
  sv: () => [import('./copy/sv'), import('./modules/home/sv'), import('./modules/auth/sv')],
  no: () => [import('./copy/no'), import('./modules/home/no'), import('./modules/auth/no')],
  fr: () => [import('./copy/fr'), import('./modules/home/fr'), import('./modules/auth/fr')],
  es: () => [import('./copy/es'), import('./modules/home/es'), import('./modules/auth/es')],
  it: () => [import('./copy/it'), import('./modules/home/it'), import('./modules/auth/it')],
  pt: () => [import('./copy/pt'), import('./modules/home/pt'), import('./modules/auth/pt')],
  ru: () => [import('./copy/ru'), import('./modules/home/ru'), import('./modules/auth/ru')],
  tr: () => [import('./copy/tr'), import('./modules/home/tr'), import('./modules/auth/tr')],
  ar: () => [import('./copy/ar'), import('./modules/home/ar'), import('./modules/auth/ar')],
  hi: () => [import('./copy/hi'), import('./modules/home/hi'), import('./modules/auth/hi')],
  id: () => [import('./copy/id'), import('./modules/home/id'), import('./modules/auth/id')],
  vi: () => [import('./copy/vi'), import('./modules/home/vi'), import('./modules/auth/vi')],
  th: () => [import('./copy/th'), import('./modules/home/th'), import('./modules/auth/th')],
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
    arrived.set(code, tablesOf(await Promise.all(FILES[code]())));
  } catch {
    // The next one who asks for the language tries again.
  }
});

function isTranslated(code: string): code is TranslatedLocale {
  return Object.hasOwn(FILES, code);
}
