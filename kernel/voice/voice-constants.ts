import type { LocaleCode } from '@/kernel/i18n/locale';

/** The shortest recording that is taken. */
export const MIN_RECORD_SECONDS = 3;

/** What the recogniser calls each language. */
export const VOICE_LANG_MAP: Record<LocaleCode, string> = {
  zh: 'zh-CN',
  'zh-Hant': 'zh-TW',
  ja: 'ja-JP',
  ko: 'ko-KR',
  es: 'es-ES',
  fr: 'fr-FR',
  de: 'de-DE',
  pt: 'pt-BR',
  ar: 'ar-SA',
  it: 'it-IT',
  nl: 'nl-NL',
  ru: 'ru-RU',
  hi: 'hi-IN',
  sv: 'sv-SE',
  tr: 'tr-TR',
  id: 'id-ID',
  no: 'nb-NO',
  th: 'th-TH',
  vi: 'vi-VN',
  en: 'en-US',
};
