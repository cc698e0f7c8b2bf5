import type { AuthTable, CopyOverlay, HomeTable } from './copy-types';
import { type LocaleCode, normalizeSupportedLocale } from './locale';
import { EN } from './modules/auth/en';
import { EN_HOME } from './modules/home/en';
import { lazyLocaleDicts, resolveModuleCopy } from './modules/pick';

type ByLocale<T> = { readonly [code in LocaleCode]?: T };

/**
 * The dictionaries of each language, loaded when the language is first shown. A language without an entry shows
 * English. An entry is a line in each of the three tables:
 *
 *     de: () => (require('./copy/de') as typeof import('./copy/de')).de,
 *     de: () => (require('./modules/home/de') as typeof import('./modules/home/de')).DE_HOME,
 *     de: () => (require('./modules/auth/de') as typeof import('./modules/auth/de')).DE_AUTH,
 */
export const MAIN_DICTS: ByLocale<CopyOverlay> = lazyLocaleDicts({
  // The first entry gives the type; the languages leave different texts to English.
  zh: (): CopyOverlay => (require('./copy/zh') as typeof import('./copy/zh')).zh,
  'zh-Hant': () => (require('./copy/zh-hant') as typeof import('./copy/zh-hant')).zhHant,
  ja: () => (require('./copy/ja') as typeof import('./copy/ja')).ja,
  ko: () => (require('./copy/ko') as typeof import('./copy/ko')).ko,
  de: () => (require('./copy/de') as typeof import('./copy/de')).de,
  nl: () => (require('./copy/nl') as typeof import('./copy/nl')).nl,
  sv: () => (require('./copy/sv') as typeof import('./copy/sv')).sv,
  no: () => (require('./copy/no') as typeof import('./copy/no')).no,
  fr: () => (require('./copy/fr') as typeof import('./copy/fr')).fr,
  es: () => (require('./copy/es') as typeof import('./copy/es')).es,
  it: () => (require('./copy/it') as typeof import('./copy/it')).it,
  pt: () => (require('./copy/pt') as typeof import('./copy/pt')).pt,
  ru: () => (require('./copy/ru') as typeof import('./copy/ru')).ru,
  tr: () => (require('./copy/tr') as typeof import('./copy/tr')).tr,
  ar: () => (require('./copy/ar') as typeof import('./copy/ar')).ar,
  hi: () => (require('./copy/hi') as typeof import('./copy/hi')).hi,
  id: () => (require('./copy/id') as typeof import('./copy/id')).id,
  vi: () => (require('./copy/vi') as typeof import('./copy/vi')).vi,
  th: () => (require('./copy/th') as typeof import('./copy/th')).th,
});

export const HOME_DICTS: ByLocale<HomeTable> = lazyLocaleDicts({
  en: () => EN_HOME,
  zh: () => (require('./modules/home/zh') as typeof import('./modules/home/zh')).ZH_HOME,
  'zh-Hant': () =>
    (require('./modules/home/zh-hant') as typeof import('./modules/home/zh-hant')).ZH_HANT_HOME,
  ja: () => (require('./modules/home/ja') as typeof import('./modules/home/ja')).JA_HOME,
  ko: () => (require('./modules/home/ko') as typeof import('./modules/home/ko')).KO_HOME,
  de: () => (require('./modules/home/de') as typeof import('./modules/home/de')).DE_HOME,
  nl: () => (require('./modules/home/nl') as typeof import('./modules/home/nl')).NL_HOME,
  sv: () => (require('./modules/home/sv') as typeof import('./modules/home/sv')).SV_HOME,
  no: () => (require('./modules/home/no') as typeof import('./modules/home/no')).NO_HOME,
  fr: () => (require('./modules/home/fr') as typeof import('./modules/home/fr')).FR_HOME,
  es: () => (require('./modules/home/es') as typeof import('./modules/home/es')).ES_HOME,
  it: () => (require('./modules/home/it') as typeof import('./modules/home/it')).IT_HOME,
  pt: () => (require('./modules/home/pt') as typeof import('./modules/home/pt')).PT_HOME,
  ru: () => (require('./modules/home/ru') as typeof import('./modules/home/ru')).RU_HOME,
  tr: () => (require('./modules/home/tr') as typeof import('./modules/home/tr')).TR_HOME,
  ar: () => (require('./modules/home/ar') as typeof import('./modules/home/ar')).AR_HOME,
  hi: () => (require('./modules/home/hi') as typeof import('./modules/home/hi')).HI_HOME,
  id: () => (require('./modules/home/id') as typeof import('./modules/home/id')).ID_HOME,
  vi: () => (require('./modules/home/vi') as typeof import('./modules/home/vi')).VI_HOME,
  th: () => (require('./modules/home/th') as typeof import('./modules/home/th')).TH_HOME,
});

export const HOME_MODULE_DICTS = HOME_DICTS;

export const AUTH_MODULE_DICTS: ByLocale<AuthTable> = lazyLocaleDicts({
  zh: () => (require('./modules/auth/zh') as typeof import('./modules/auth/zh')).ZH_AUTH,
  'zh-Hant': () =>
    (require('./modules/auth/zh-hant') as typeof import('./modules/auth/zh-hant')).ZH_HANT_AUTH,
  ja: () => (require('./modules/auth/ja') as typeof import('./modules/auth/ja')).JA_AUTH,
  ko: () => (require('./modules/auth/ko') as typeof import('./modules/auth/ko')).KO_AUTH,
  de: () => (require('./modules/auth/de') as typeof import('./modules/auth/de')).DE_AUTH,
  nl: () => (require('./modules/auth/nl') as typeof import('./modules/auth/nl')).NL_AUTH,
  sv: () => (require('./modules/auth/sv') as typeof import('./modules/auth/sv')).SV_AUTH,
  no: () => (require('./modules/auth/no') as typeof import('./modules/auth/no')).NO_AUTH,
  fr: () => (require('./modules/auth/fr') as typeof import('./modules/auth/fr')).FR_AUTH,
  es: () => (require('./modules/auth/es') as typeof import('./modules/auth/es')).ES_AUTH,
  it: () => (require('./modules/auth/it') as typeof import('./modules/auth/it')).IT_AUTH,
  pt: () => (require('./modules/auth/pt') as typeof import('./modules/auth/pt')).PT_AUTH,
  ru: () => (require('./modules/auth/ru') as typeof import('./modules/auth/ru')).RU_AUTH,
  tr: () => (require('./modules/auth/tr') as typeof import('./modules/auth/tr')).TR_AUTH,
  ar: () => (require('./modules/auth/ar') as typeof import('./modules/auth/ar')).AR_AUTH,
  hi: () => (require('./modules/auth/hi') as typeof import('./modules/auth/hi')).HI_AUTH,
  id: () => (require('./modules/auth/id') as typeof import('./modules/auth/id')).ID_AUTH,
  vi: () => (require('./modules/auth/vi') as typeof import('./modules/auth/vi')).VI_AUTH,
  th: () => (require('./modules/auth/th') as typeof import('./modules/auth/th')).TH_AUTH,
});

export function getHomeCopy(locale?: string | null): HomeTable {
  return resolveModuleCopy(HOME_DICTS, normalizeSupportedLocale(locale), EN_HOME);
}

export const getHomeModuleCopy = getHomeCopy;

export function getAuthCopy(locale?: string | null): AuthTable {
  return resolveModuleCopy(AUTH_MODULE_DICTS, normalizeSupportedLocale(locale), EN);
}

export const normalizeAuthLocale = normalizeSupportedLocale;
