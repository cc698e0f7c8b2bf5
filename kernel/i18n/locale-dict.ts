import { normalizeSupportedLocale } from './locale';
import { type LocaleDicts, resolveModuleCopy } from './modules/pick';

export const normalizeLocale = normalizeSupportedLocale;

/** A feature's table for any language tag, whole: no key is filled from English. */
export function resolveLocaleDict<T>(
  locale: string | null | undefined,
  dicts: LocaleDicts<T>,
  fallback: T,
): T {
  return resolveModuleCopy(dicts, normalizeSupportedLocale(locale), fallback);
}

export function resolveSliceCopy<T, C>(
  locale: string | null | undefined,
  other: T,
  chinese: C,
): T | C {
  return normalizeSupportedLocale(locale).startsWith('zh') ? chinese : other;
}
