import type { LocaleCode } from '@/kernel/i18n/locale';

/** One whole table of texts for each language; a language without one shows the English table. */
export type LocaleDicts<T> = { readonly en: T } & { readonly [code in LocaleCode]?: T };

/** For tables that must exist in every language: a missing one is a type error. */
export type WholeLocaleDicts<T> = Readonly<Record<LocaleCode, T>>;

/** Takes a code that is already normalised; `resolveLocaleDict` takes any tag. */
export function resolveModuleCopy<T>(
  dicts: { readonly [code in LocaleCode]?: T },
  code: LocaleCode,
  fallback: T,
): T {
  return dicts[code] ?? fallback;
}

/**
 * Tables that are loaded at their first read, so that a person's phone reads one language and not twenty:
 * `lazyLocaleDicts({ en: () => EN_INBOX, de: () => (require('./de') as typeof import('./de')).DE_INBOX, … })`.
 */
export function lazyLocaleDicts<K extends LocaleCode, T>(
  loaders: Readonly<Record<K, () => T>>,
): Readonly<Record<K, T>> {
  const dicts = {} as Record<K, T>;
  for (const code of Object.keys(loaders) as K[]) {
    Object.defineProperty(dicts, code, {
      configurable: true,
      enumerable: true,
      get() {
        const value = loaders[code]();
        Object.defineProperty(dicts, code, { value, enumerable: true });
        return value;
      },
    });
  }
  return dicts;
}
