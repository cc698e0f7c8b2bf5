/** For readers that choose the language themselves. @public */

import { APP_LAUNCH_TEXTS } from './english/app-launch';
import { AUTH_TEXTS } from './english/auth';
import { CREATION_TEXTS } from './english/creation';
import { CREDITS_TEXTS } from './english/credits';
import { HOME_TEXTS } from './english/home';
import { LINKS_TEXTS } from './english/links';
import { PROFILE_TEXTS } from './english/profile';
import { REELS_TEXTS } from './english/reels';
import { RUN_SCREEN_TEXTS } from './english/run-screen';
import { SIGN_IN_TEXTS } from './english/sign-in';
import { TASK_NAMES_TEXTS } from './english/task-names';
import { TOAST_TEXTS } from './english/toast';
import { UI_TEXTS } from './english/ui';
import { WALLET_TEXTS } from './english/wallet';
import { type LocaleCode, normalizeSupportedLocale, SUPPORTED_LOCALES } from './locale';
import type { LocaleDicts } from './locale-dict';
import { textsIn } from './texts';
import type { LocaleText } from './translate';

// The tables as records of all languages, for readers that choose the language themselves; screens and stores take
// `useTexts` and `textsNow`. An entry reads its language when it is asked for, and is English
// while a browser has not fetched it.

export const HOME_DICTS = dictsOf((code) => textsIn(code, HOME_TEXTS));
export const HOME_MODULE_DICTS = HOME_DICTS;
export const AUTH_MODULE_DICTS = dictsOf((code) => textsIn(code, AUTH_TEXTS));
export const RECENT_CHIPS_DICTS = dictsOf((code) => textsIn(code, UI_TEXTS).recentSearch);
/**
 * Takes only a known code; unlike getHomeCopy it puts no English in for null.
 */
export const recentChipsCopy = (locale: LocaleCode) => textsIn(locale, UI_TEXTS).recentSearch;

/**
 * Only null and undefined turn into English here; an empty string goes on to textsIn as it is.
 */
export const getHomeCopy = (locale?: string | null) => textsIn(locale ?? 'en', HOME_TEXTS);
export const getHomeModuleCopy = getHomeCopy;
export const getAuthCopy = (locale?: string | null) => textsIn(locale ?? 'en', AUTH_TEXTS);
export const normalizeAuthLocale = normalizeSupportedLocale;

export const APP_LAUNCH_META_DICT = dictOf((code) => textsIn(code, APP_LAUNCH_TEXTS));
export const AUTH_GUARD_DICT = dictOf((code) => textsIn(code, SIGN_IN_TEXTS));
export const COMPUTE_HISTORY_DICT = dictOf((code) => textsIn(code, CREDITS_TEXTS));
/**
 * Both groups lie flat in one record, and a wallet text would win over a pricing text of the same
 * key. Spreading copies the views by language without reading them, so their getters stay live.
 */
export const COMPUTE_PRICING_DICT = {
  ...dictOf((code) => textsIn(code, CREDITS_TEXTS).pricing),
  ...dictOf((code) => textsIn(code, WALLET_TEXTS)),
};
export const CREATE_FUEL_DICT = {
  signInToCreate: dictOf((code) => textsIn(code, CREATION_TEXTS).fuel).signInToCreate,
};
/**
 * The group is picked inside the reader because dictOf goes one level deep; picked outside, it
 * would be a single view of whole groups.
 */
export const DATA_TYPE_LABELS_DICT = dictOf((code) => textsIn(code, UI_TEXTS).dataTypes);
export const FUEL_DICT = dictOf((code) => textsIn(code, CREATION_TEXTS).fuel);
export const LEDGER_DICT = dictOf((code) => textsIn(code, CREDITS_TEXTS).ledger);
export const NAV_TOAST_DICT = dictOf((code) => textsIn(code, LINKS_TEXTS));
export const PROFILE_PARTS_DICT = dictOf((code) => textsIn(code, PROFILE_TEXTS));
export const REELS_COPY_DICT = dictOf((code) => textsIn(code, REELS_TEXTS));
export const RUN_SCREEN_DICT = dictOf((code) => textsIn(code, RUN_SCREEN_TEXTS));
export const SHARE_BRIDGE_DICT = dictOf((code) => textsIn(code, UI_TEXTS).share);
export const TASK_NAME_DICT = dictOf((code) => textsIn(code, TASK_NAMES_TEXTS));
/**
 * Here `done` is itself a text, so it is picked after dictOf has made a view by language for each
 * key.
 */
export const TOAST_DEFAULT_MSG_DICT = dictOf((code) => textsIn(code, TOAST_TEXTS)).done;
export const TOP_UP_DICT = dictOf((code) => textsIn(code, WALLET_TEXTS)).topUp;
export const WORK_TYPE_DICT = dictOf((code) => textsIn(code, UI_TEXTS).workTypes);

/** A feature's tables by language. */
export function dictsOf<T extends object>(read: (code: LocaleCode) => T): LocaleDicts<T> {
  return byLocale(read);
}

/** The same by text: each one in every language. */
export function dictOf<T extends object>(
  read: (code: LocaleCode) => T,
): { readonly [Key in keyof T]: LocaleText } {
  const dict = {} as { [Key in keyof T]: LocaleText };
  // The English table is read once, while the record is built, and alone decides the keys. A key
  // that only a translation has would not appear.
  for (const key of Object.keys(read('en')) as (keyof T)[]) {
    // Each access reads the whole table of that language and takes one text: TOP_UP_DICT.de reads
    // the German wallet table and gives its `topUp`.
    dict[key] = byLocale((code) => read(code)[key]) as LocaleText;
  }
  return dict;
}

function byLocale<T>(read: (code: LocaleCode) => T): { readonly [code in LocaleCode]: T } {
  const view = {} as { [code in LocaleCode]: T };
  for (const code of SUPPORTED_LOCALES) {
    // Enumerable, so that Object.keys and a spread see the languages; spreading a view itself
    // would call every getter and keep what it gave at that moment. Without a setter, an
    // assignment from a module throws.
    Object.defineProperty(view, code, { enumerable: true, get: () => read(code) });
  }
  return view;
}
