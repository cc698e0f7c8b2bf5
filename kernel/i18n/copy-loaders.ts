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
  zh: () => (require('./copy/zh') as typeof import('./copy/zh')).zh,
});

export const HOME_DICTS: ByLocale<HomeTable> = lazyLocaleDicts({
  en: () => EN_HOME,
  zh: () => (require('./modules/home/zh') as typeof import('./modules/home/zh')).ZH_HOME,
});

export const HOME_MODULE_DICTS = HOME_DICTS;

export const AUTH_MODULE_DICTS: ByLocale<AuthTable> = lazyLocaleDicts({
  zh: () => (require('./modules/auth/zh') as typeof import('./modules/auth/zh')).ZH_AUTH,
});

export function getHomeCopy(locale?: string | null): HomeTable {
  return resolveModuleCopy(HOME_DICTS, normalizeSupportedLocale(locale), EN_HOME);
}

export const getHomeModuleCopy = getHomeCopy;

export function getAuthCopy(locale?: string | null): AuthTable {
  return resolveModuleCopy(AUTH_MODULE_DICTS, normalizeSupportedLocale(locale), EN);
}

export const normalizeAuthLocale = normalizeSupportedLocale;
