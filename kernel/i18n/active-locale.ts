import { createBroadcast } from '@/kernel/signals/broadcast';
import { detectLocale } from './device-locales';
import { isSupportedLocale, type LocaleCode } from './locale';

let chosen: LocaleCode | null = null;
const changes = createBroadcast<LocaleCode>();

export const subscribeActiveLocale = changes.subscribe;

/** The language for code outside the screens: request headers, toasts. Screens take theirs from the locale hooks. */
export function activeLocale(): LocaleCode {
  return chosen ?? detectLocale();
}

export const getActiveLocale = activeLocale;

/** Ignores what is none of our codes, so that outside text can never become the app's language. */
export function setActiveLocale(code: string): void {
  if (!isSupportedLocale(code) || code === chosen) return;
  chosen = code;
  changes.emit(code);
}
