/*
 * Hooks by which a component reads the screen's language, its texts and a translating function
 * from the kernel's contexts. `useI18n` bundles the others; the narrower hooks suit components
 * that need one part.
 */
import {
  KernelActionsContext,
  type LocaleChoice,
  LocaleContext,
  useKernelSlice,
} from '@/kernel/signals/kernel-contexts';
import { getCopy } from './copy-tree';
import type { CopyTree } from './copy-types';
import { useArrivedTexts } from './language-arrivals';
import type { LocaleCode } from './locale';
import { type LocaleText, type TextParams, translate } from './translate';

/**
 * `t(key)`, `t(key, params)` and `t(key, params, locale, fallback)`; a text in second place is the locale and ends
 * the list.
 */
type ScreenTranslate = (
  source: string | LocaleText | null | undefined,
  localeOrParams?: string | TextParams | null,
  locale?: string | null,
  fallback?: string | null,
) => string;

interface I18n {
  locale: LocaleCode;
  localeChoice: LocaleChoice;
  isZh: boolean;
  t: ScreenTranslate;
  copy: CopyTree;
  setLocale: (choice: LocaleChoice) => void;
}

export function useLocale(): LocaleCode {
  return useKernelSlice(LocaleContext).locale;
}

export function useLocaleChoice(): LocaleChoice {
  return useKernelSlice(LocaleContext).localeChoice;
}

export function useSetLocale(): (choice: LocaleChoice) => void {
  return useKernelSlice(KernelActionsContext).setLocale;
}

export function useCopy(): CopyTree {
  const locale = useLocale();
  // React compares what two reads return, so `getCopy` has to give the same object until a
  // language arrives; a fresh one each time would redraw without end.
  return useArrivedTexts(() => getCopy(locale));
}

export function useI18n(): I18n {
  const { locale, localeChoice } = useKernelSlice(LocaleContext);
  return {
    locale,
    localeChoice,
    isZh: locale === 'zh' || locale === 'zh-Hant',
    t: translateIn(locale),
    copy: useCopy(),
    setLocale: useSetLocale(),
  };
}

/**
 * Shared by all screens and never emptied; it can't outgrow the number of locale codes.
 */
const translators = new Map<LocaleCode, ScreenTranslate>();

/** One function for each language, so that effects and memoised values that depend on `t` rest until it changes. */
function translateIn(screenLocale: LocaleCode): ScreenTranslate {
  const known = translators.get(screenLocale);
  if (known) return known;
  // On a German screen `t(key, 'fr')` translates to French and drops any later arguments, while
  // `t(key, { count: 3 })` has no locale and falls back to `de`.
  const made: ScreenTranslate = (source, localeOrParams, locale, fallback) =>
    typeof localeOrParams === 'string'
      ? translate(source, localeOrParams)
      : translate(source, localeOrParams, locale ?? screenLocale, fallback);
  translators.set(screenLocale, made);
  return made;
}
