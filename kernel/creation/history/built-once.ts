import type { LocaleCode } from '@/kernel/i18n/locale';

/**
 * What is worked out of a work in one language, kept for as long as the work is. Words are costly to clean, and a list
 * of thousands is drawn again with each of its changes.
 */
export function builtOnce<Work extends object, T>(build: (work: Work, locale: LocaleCode) => T) {
  const known = new WeakMap<Work, { locale: LocaleCode; value: T }>();
  return (work: Work, locale: LocaleCode): T => {
    const last = known.get(work);
    if (last?.locale === locale) return last.value;
    const value = build(work, locale);
    known.set(work, { locale, value });
    return value;
  };
}
