/*
 * Holds the app center title in every supported language within one table and picks the entry for
 * a given locale string.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface MarketCopy {
  title: string;
}

/**
 * Keys are locale codes, and 'zh-Hant' needs its quotes because of the hyphen. A new field in
 * MarketCopy has to be filled in for each language here.
 */
const MARKET_DICTS: WholeLocaleDicts<MarketCopy> = {
  en: {
    title: 'App Center',
  },
  zh: {
    title: '应用中心',
  },
  'zh-Hant': {
    title: '應用中心',
  },
  de: {
    title: 'App-Center',
  },
  ja: {
    title: 'アプリセンター',
  },
  fr: {
    title: 'Espace apps',
  },
  es: {
    title: 'Centro de apps',
  },
  ar: {
    title: 'مركز التطبيقات',
  },
  ko: {
    title: '앱 센터',
  },
  pt: {
    title: 'Central de apps',
  },
  it: {
    title: 'Centro app',
  },
  nl: {
    title: 'Appcentrum',
  },
  ru: {
    title: 'Центр приложений',
  },
  hi: {
    title: 'ऐप सेंटर',
  },
  sv: {
    title: 'Appcenter',
  },
  tr: {
    title: 'Uygulama Merkezi',
  },
  id: {
    title: 'Pusat Aplikasi',
  },
  no: {
    title: 'Appsenter',
  },
  th: {
    title: 'ศูนย์รวมแอป',
  },
  vi: {
    title: 'Trung tâm ứng dụng',
  },
};

/**
 * Takes any string as locale; the English entry is handed over separately as the last argument.
 */
export function marketCopy(locale: string): MarketCopy {
  return resolveLocaleDict(locale, MARKET_DICTS, MARKET_DICTS.en);
}
