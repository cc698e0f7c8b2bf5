import { type LocaleCode, normalizeSupportedLocale } from './locale';

/** One whole table of texts for each language; a language without one shows the English table. */
export type LocaleDicts<T> = { readonly en: T } & { readonly [code in LocaleCode]?: T };

/** For whoever looks a text up by any tag. @public */
export const normalizeLocale = normalizeSupportedLocale;

/** Takes a code that is already normalised; `resolveLocaleDict` takes any tag. */
export function resolveModuleCopy<T>(
  dicts: { readonly [code in LocaleCode]?: T },
  code: LocaleCode,
  fallback: T,
): T {
  return dicts[code] ?? fallback;
}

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
