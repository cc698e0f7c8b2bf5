/*
 * Offers the text tables as one dictionary per kind, with an entry for each supported language.
 * Entries are getters over the language files, and the two copy functions pick from them with
 * English as the fallback.
 */
import type { AuthTable, CopyOverlay, HomeTable } from './copy-types';
import { readLanguage } from './language-files';
import type { LanguageTables } from './language-tables';
import { type LocaleCode, normalizeSupportedLocale, SUPPORTED_LOCALES } from './locale';
import { EN } from './modules/auth/en';
import { EN_HOME } from './modules/home/en';
import { resolveModuleCopy } from './modules/pick';

type ByLocale<T> = { readonly [code in LocaleCode]?: T };

/**
 * The main table is empty because it is laid over English, which needs no changes to itself.
 */
const ENGLISH: LanguageTables = { main: {}, home: EN_HOME, auth: EN };

// An entry reads its language when it is asked for. One without a value shows English.

export const MAIN_DICTS: ByLocale<CopyOverlay> = dictsOf('main');

export const HOME_DICTS: ByLocale<HomeTable> = dictsOf('home');

export const HOME_MODULE_DICTS = HOME_DICTS;

export const AUTH_MODULE_DICTS: ByLocale<AuthTable> = dictsOf('auth');

export function getHomeCopy(locale?: string | null): HomeTable {
  return resolveModuleCopy(HOME_DICTS, normalizeSupportedLocale(locale), EN_HOME);
}

export const getHomeModuleCopy = getHomeCopy;

export function getAuthCopy(locale?: string | null): AuthTable {
  return resolveModuleCopy(AUTH_MODULE_DICTS, normalizeSupportedLocale(locale), EN);
}

export const normalizeAuthLocale = normalizeSupportedLocale;

function dictsOf<Name extends keyof LanguageTables>(name: Name): ByLocale<LanguageTables[Name]> {
  const dicts: ByLocale<LanguageTables[Name]> = {};
  for (const code of SUPPORTED_LOCALES) {
    // Runs at every access and keeps nothing, so a language that arrives later is found then.
    // Until it does, the entry is undefined.
    const get = () => (code === 'en' ? ENGLISH : readLanguage(code))?.[name];
    // Enumerable, so the codes can be listed; reading the values of that list reads every
    // language.
    Object.defineProperty(dicts, code, { enumerable: true, get });
  }
  return dicts;
}
