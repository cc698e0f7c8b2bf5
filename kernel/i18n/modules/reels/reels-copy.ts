/*
 * Holds the reels title in twenty locales within a single dictionary, keyed by text and then by
 * locale.
 */
import type { LocaleText } from '@/kernel/i18n/translate';

/**
 * satisfies checks each entry against LocaleText, while as const keeps the exact strings as
 * literal types.
 */
export const REELS_COPY_DICT = {
  headerTitle: {
    en: 'Reels',
    zh: '短视频',
    'zh-Hant': '短影音',
    de: 'Reels',
    ja: 'リール',
    fr: 'Reels',
    es: 'Reels',
    ar: 'ريلز',
    ko: '릴스',
    pt: 'Reels',
    it: 'Reel',
    nl: 'Reels',
    ru: 'Рилсы',
    hi: 'रील्स',
    sv: 'Reels',
    tr: 'Reels',
    id: 'Reels',
    no: 'Reels',
    th: 'รีลส์',
    vi: 'Reels',
  },
} as const satisfies Record<string, LocaleText>;
