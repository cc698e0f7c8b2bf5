import { type LanguageTables, type TranslatedLocale, tablesOf } from './language-tables';

/** All languages lie in the app's one file, and each is read when it is first shown. */
const FILES: Readonly<Record<TranslatedLocale, () => readonly object[]>> = {
  zh: () => [require('./copy/zh'), require('./modules/home/zh'), require('./modules/auth/zh')],
  'zh-Hant': () => [
    require('./copy/zh-hant'),
    require('./modules/home/zh-hant'),
    require('./modules/auth/zh-hant'),
  ],
  ja: () => [require('./copy/ja'), require('./modules/home/ja'), require('./modules/auth/ja')],
  ko: () => [require('./copy/ko'), require('./modules/home/ko'), require('./modules/auth/ko')],
  de: () => [require('./copy/de'), require('./modules/home/de'), require('./modules/auth/de')],
  nl: () => [require('./copy/nl'), require('./modules/home/nl'), require('./modules/auth/nl')],
  sv: () => [require('./copy/sv'), require('./modules/home/sv'), require('./modules/auth/sv')],
  no: () => [require('./copy/no'), require('./modules/home/no'), require('./modules/auth/no')],
  fr: () => [require('./copy/fr'), require('./modules/home/fr'), require('./modules/auth/fr')],
  es: () => [require('./copy/es'), require('./modules/home/es'), require('./modules/auth/es')],
  it: () => [require('./copy/it'), require('./modules/home/it'), require('./modules/auth/it')],
  pt: () => [require('./copy/pt'), require('./modules/home/pt'), require('./modules/auth/pt')],
  ru: () => [require('./copy/ru'), require('./modules/home/ru'), require('./modules/auth/ru')],
  tr: () => [require('./copy/tr'), require('./modules/home/tr'), require('./modules/auth/tr')],
  ar: () => [require('./copy/ar'), require('./modules/home/ar'), require('./modules/auth/ar')],
  hi: () => [require('./copy/hi'), require('./modules/home/hi'), require('./modules/auth/hi')],
  id: () => [require('./copy/id'), require('./modules/home/id'), require('./modules/auth/id')],
  vi: () => [require('./copy/vi'), require('./modules/home/vi'), require('./modules/auth/vi')],
  th: () => [require('./copy/th'), require('./modules/home/th'), require('./modules/auth/th')],
};

export const LANGUAGES_ARE_FETCHED = false;

/** Null where the texts are at hand. */
export function loadLanguage(_code: string): Promise<void> | null {
  return null;
}

export function readLanguage(code: TranslatedLocale): LanguageTables | null {
  return tablesOf(FILES[code]());
}
