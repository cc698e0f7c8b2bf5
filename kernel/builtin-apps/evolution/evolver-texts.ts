/*
 * Looks up the evolution texts by key in the wanted language, fills in their parameters, and joins
 * feature names into one list.
 */
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate, type TextParams } from '@/kernel/i18n/translate';

/** What is said of an improvement; English without a locale. */
export function getAppEvolverText(
  key: string,
  locale?: string | null,
  params?: TextParams,
): string {
  return textOf(textsIn(locale ?? 'en', BUILTIN_PAGES_TEXTS).evolution.ui, key, params);
}

/** What a feature is called, by its key in the feature table. */
export function getAppEvolverFeatureName(
  key: string,
  locale?: string | null,
  params?: TextParams,
): string {
  return textOf(textsIn(locale ?? 'en', BUILTIN_PAGES_TEXTS).evolution.features, key, params);
}

export function joinFeatureNames(names: readonly string[], locale: string): string {
  // Chinese and Japanese get their own list mark: two names A and B become "A、B" in ja, but "A, B"
  // in en or ko.
  const isEastAsian = ['zh', 'zh-Hant', 'ja'].includes(normalizeSupportedLocale(locale));
  return names.join(isEastAsian ? '、' : ', ');
}

function textOf(texts: object, key: string, params?: TextParams): string {
  // Only own entries are searched, so a key such as "toString" gives an empty string, not a
  // function.
  const text = Object.entries(texts).find(([name]) => name === key)?.[1];
  return typeof text === 'string' ? interpolate(text, params) : '';
}
