const INTL_TAGS: Readonly<Record<string, string>> = {
  zh: 'zh-CN',
  'zh-Hant': 'zh-TW',
  de: 'de-DE',
  ja: 'ja-JP',
  fr: 'fr-FR',
  es: 'es-ES',
  // Phones with older language data write Saudi dates in the Islamic calendar, unless told otherwise.
  ar: 'ar-SA-u-ca-gregory',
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

/** The tag under which dates and times of one of our languages are written. */
export function resolveIntlTag(locale: string | null | undefined): string {
  if (!locale) return 'en-US';
  return Object.hasOwn(INTL_TAGS, locale) ? (INTL_TAGS[locale] as string) : locale;
}
