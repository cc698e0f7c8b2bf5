import { detectLocale } from './device-locales';
import { isSupportedLocale, type LocaleCode } from './locale';

let chosen: LocaleCode | null = null;

/** The language for code outside the screens: request headers, toasts. Screens take theirs from the locale hooks. */
export function activeLocale(): LocaleCode {
  return chosen ?? detectLocale();
}

export const getActiveLocale = activeLocale;

/** Ignores what is none of our codes, so that outside text can never become the app's language. */
export function setActiveLocale(code: string): void {
  if (isSupportedLocale(code)) chosen = code;
}
