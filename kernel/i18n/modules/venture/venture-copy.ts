/*
 * Keeps the venture title for twenty locales in one table and looks up the entry for a requested
 * locale.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface VentureCopy {
  title: string;
}

/**
 * Titles are stored complete per locale, so a new field in VentureCopy has to be added to every
 * entry. 'zh-Hant' is quoted because a hyphen cannot appear in a bare key.
 */
const VENTURE_DICTS: WholeLocaleDicts<VentureCopy> = {
  en: {
    title: 'Venture Accelerator',
  },
  zh: {
    title: '创业加速器',
  },
  'zh-Hant': {
    title: '創業加速器',
  },
  de: {
    title: 'Start-up-Accelerator',
  },
  ja: {
    title: '起業アクセラレーター',
  },
  fr: {
    title: 'Accélérateur de start-up',
  },
  es: {
    title: 'Aceleradora de startups',
  },
  ar: {
    title: 'مسرّعة المشاريع',
  },
  ko: {
    title: '창업 액셀러레이터',
  },
  pt: {
    title: 'Aceleradora de startups',
  },
  it: {
    title: 'Acceleratore di startup',
  },
  nl: {
    title: 'Start-upaccelerator',
  },
  ru: {
    title: 'Акселератор стартапов',
  },
  hi: {
    title: 'स्टार्टअप एक्सेलरेटर',
  },
  sv: {
    title: 'Startupaccelerator',
  },
  tr: {
    title: 'Girişim Hızlandırıcı',
  },
  id: {
    title: 'Akselerator Startup',
  },
  no: {
    title: 'Gründerakselerator',
  },
  th: {
    title: 'โครงการเร่งสตาร์ตอัป',
  },
  vi: {
    title: 'Tăng tốc khởi nghiệp',
  },
};

/**
 * Passes the English entry separately from the table, giving the resolver a complete copy besides
 * the locale entries.
 */
export function ventureCopy(locale: string): VentureCopy {
  return resolveLocaleDict(locale, VENTURE_DICTS, VENTURE_DICTS.en);
}
