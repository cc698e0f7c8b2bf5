import type { LocaleCode } from './locale';

/** Each language as one country speaks it: for voices and recognisers, which know no other. */
export const COUNTRY_TAGS: Readonly<Record<LocaleCode, string>> = {
  en: 'en-US',
  zh: 'zh-CN',
  'zh-Hant': 'zh-TW',
  de: 'de-DE',
  ja: 'ja-JP',
  fr: 'fr-FR',
  es: 'es-ES',
  ar: 'ar-SA',
  ko: 'ko-KR',
  pt: 'pt-BR',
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

const ARABIC_DATES = '-u-ca-gregory-nu-latn';

/**
 * Saudi dates would be in the Islamic calendar and Thai ones 543 years ahead, unlike those that the app writes by hand.
 * The digits are those of all other numbers in the app.
 */
const DATES: Partial<Record<LocaleCode, string>> = { ar: ARABIC_DATES, th: '-u-ca-gregory' };

/**
 * What a phone's JavaScript engine (Hermes) misreads, and the same for both. Chinese without its script it takes for
 * unknown, and writes in the phone's own language; Saudi dates it writes in the Islamic calendar, whatever is asked for.
 */
const PHONE_TAGS: Readonly<Record<string, string>> = {
  'zh-CN': 'zh-Hans-CN',
  'zh-TW': 'zh-Hant-TW',
  [COUNTRY_TAGS.ar + ARABIC_DATES]: 'ar-u-nu-latn',
};

/** The tag by which the app writes dates and times, with the same result on phones and in browsers. */
export function dateFormatTag(locale: string | null | undefined): string {
  const tag = resolveIntlTag(locale);
  return PHONE_TAGS[tag] ?? tag;
}

/** The tag by which pages write dates, times and numbers: they run in a browser everywhere. */
export function resolveIntlTag(locale: string | null | undefined): string {
  if (!locale) return COUNTRY_TAGS.en;
  if (!Object.hasOwn(COUNTRY_TAGS, locale)) return locale;
  const code = locale as LocaleCode;
  return COUNTRY_TAGS[code] + (DATES[code] ?? '');
}
