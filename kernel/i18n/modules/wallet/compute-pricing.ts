/*
 * Names the credit unit in twenty languages.
 */
import type { LocaleText } from '@/kernel/i18n/translate';

/**
 * `satisfies` checks the entries against LocaleText without widening them, so `as const` still
 * leaves readonly literal types for callers.
 */
export const COMPUTE_PRICING_DICT = {
  creditUnitName: {
    en: 'credits',
    zh: '算力',
    'zh-Hant': '算力',
    de: 'Credits',
    ja: 'クレジット',
    fr: 'crédits',
    es: 'créditos',
    ar: 'رصيد',
    ko: '크레딧',
    pt: 'créditos',
    it: 'crediti',
    nl: 'credits',
    ru: 'кредиты',
    hi: 'क्रेडिट',
    sv: 'krediter',
    tr: 'kredi',
    id: 'kredit',
    no: 'kreditter',
    th: 'เครดิต',
    vi: 'tín dụng',
  },
} as const satisfies Record<string, LocaleText>;
