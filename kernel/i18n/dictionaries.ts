import type { TextTable } from './define-texts';
import { type LocaleCode, normalizeSupportedLocale, SUPPORTED_LOCALES } from './locale';
import type { LocaleDicts } from './locale-dict';
import { APP_LAUNCH_TEXTS } from './modules/app-launch/en';
import { AUTH_TEXTS } from './modules/auth/en';
import { COMPUTE_HISTORY_TEXTS } from './modules/compute-history/en';
import { COMPUTE_LEDGER_TEXTS } from './modules/compute-ledger/en';
import { COMPUTE_PRICING_TEXTS } from './modules/compute-pricing/en';
import { DATA_TYPE_TEXTS } from './modules/data-type/en';
import { FUEL_TEXTS } from './modules/fuel/en';
import { HOME_TEXTS } from './modules/home/en';
import { LINKS_TEXTS } from './modules/links/en';
import { PROFILE_TEXTS } from './modules/profile/en';
import { RECENT_SEARCH_TEXTS } from './modules/recent-search/en';
import { REELS_TEXTS } from './modules/reels/en';
import { RUN_SCREEN_TEXTS } from './modules/run-screen/en';
import { SHARE_TEXTS } from './modules/share/en';
import { SIGN_IN_TEXTS } from './modules/sign-in/en';
import { TASK_NAMES_TEXTS } from './modules/task-names/en';
import { TOAST_TEXTS } from './modules/toast/en';
import { WALLET_TEXTS } from './modules/wallet/en';
import { WORK_TYPE_TEXTS } from './modules/work-type/en';
import { textsIn, translationOf } from './texts';
import type { LocaleText } from './translate';

// The tables as records of all languages, for readers that choose the language themselves; screens and stores take
// `useTexts` and `textsNow`. An entry reads its language when it is asked for. One that a browser has not fetched is
// missing, and its reader shows English.

export const HOME_DICTS = dictsOf(HOME_TEXTS);
export const HOME_MODULE_DICTS = HOME_DICTS;
export const AUTH_MODULE_DICTS = dictsOf(AUTH_TEXTS);
export const RECENT_CHIPS_DICTS = dictsOf(RECENT_SEARCH_TEXTS);
export const recentChipsCopy = (locale: LocaleCode) => textsIn(locale, RECENT_SEARCH_TEXTS);

export const getHomeCopy = (locale?: string | null) => textsIn(locale ?? 'en', HOME_TEXTS);
export const getHomeModuleCopy = getHomeCopy;
export const getAuthCopy = (locale?: string | null) => textsIn(locale ?? 'en', AUTH_TEXTS);
export const normalizeAuthLocale = normalizeSupportedLocale;

export const APP_LAUNCH_META_DICT = dictOf(APP_LAUNCH_TEXTS);
export const AUTH_GUARD_DICT = dictOf(SIGN_IN_TEXTS);
export const COMPUTE_HISTORY_DICT = dictOf(COMPUTE_HISTORY_TEXTS);
export const COMPUTE_PRICING_DICT = { ...dictOf(COMPUTE_PRICING_TEXTS), ...dictOf(WALLET_TEXTS) };
export const CREATE_FUEL_DICT = { signInToCreate: dictOf(FUEL_TEXTS).signInToCreate };
export const DATA_TYPE_LABELS_DICT = dictOf(DATA_TYPE_TEXTS);
export const FUEL_DICT = dictOf(FUEL_TEXTS);
export const LEDGER_DICT = dictOf(COMPUTE_LEDGER_TEXTS);
export const NAV_TOAST_DICT = dictOf(LINKS_TEXTS);
export const PROFILE_PARTS_DICT = dictOf(PROFILE_TEXTS);
export const REELS_COPY_DICT = dictOf(REELS_TEXTS);
export const RUN_SCREEN_DICT = dictOf(RUN_SCREEN_TEXTS);
export const SHARE_BRIDGE_DICT = dictOf(SHARE_TEXTS);
export const TASK_NAME_DICT = dictOf(TASK_NAMES_TEXTS);
export const TOAST_DEFAULT_MSG_DICT = dictOf(TOAST_TEXTS).done;
export const TOP_UP_DICT = dictOf(WALLET_TEXTS).topUp;
export const WORK_TYPE_DICT = dictOf(WORK_TYPE_TEXTS);

/** A feature's tables by language. */
export function dictsOf<T extends object>(table: TextTable<string, T>): LocaleDicts<T> {
  return byLocale((code) =>
    code === 'en' ? table.english : translationOf(table, code),
  ) as LocaleDicts<T>;
}

/** The same by text: each one in every language. */
export function dictOf<T extends object>(
  table: TextTable<string, T>,
): { readonly [Key in keyof T]: LocaleText } {
  const dicts = dictsOf(table);
  const dict = {} as { [Key in keyof T]: LocaleText };
  for (const key of Object.keys(table.english) as (keyof T)[]) {
    dict[key] = byLocale((code) => dicts[code]?.[key]) as LocaleText;
  }
  return dict;
}

function byLocale<T>(read: (code: LocaleCode) => T): { readonly [code in LocaleCode]: T } {
  const view = {} as { [code in LocaleCode]: T };
  for (const code of SUPPORTED_LOCALES) {
    Object.defineProperty(view, code, { enumerable: true, get: () => read(code) });
  }
  return view;
}
