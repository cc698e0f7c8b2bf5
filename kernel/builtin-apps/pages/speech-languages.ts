import type { LocaleCode } from '@/kernel/i18n/locale';

/** As voices are named: each speaks the language of one country. */
export const SPEECH_LANGUAGES: Readonly<Record<LocaleCode, string>> = {
  en: 'en-US',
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
};
