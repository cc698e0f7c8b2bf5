/**
 * Holds the table of the app's languages and turns codes and language tags from outside into one
 * of its entries. The type of a code and the runtime list of codes are both derived from that
 * table, so both follow when a row is added. There is a strict path and a lenient one:
 * isSupportedLocale takes exact spellings, while normalizeSupportedLocale also places regional
 * tags such as 'pt-BR'. Lookups that find nothing end in English, and getLocaleMeta does so by
 * taking the first row, so English has to stay first.
 */
export interface LocaleMeta {
  readonly code: string;
  readonly nativeName: string;
  readonly englishName: string;
  readonly flag: string;
  readonly dir: 'ltr' | 'rtl';
}

/** The languages of the app, in the order of the settings list. */
export const GLOBAL_LOCALES = [
  { code: 'en', nativeName: 'English', englishName: 'English', flag: '🇺🇸', dir: 'ltr' },
  {
    code: 'zh',
    nativeName: '简体中文',
    englishName: 'Chinese (Simplified)',
    flag: '🇨🇳',
    dir: 'ltr',
  },
  {
    code: 'zh-Hant',
    nativeName: '繁體中文',
    englishName: 'Chinese (Traditional)',
    flag: '🇭🇰',
    dir: 'ltr',
  },
  { code: 'de', nativeName: 'Deutsch', englishName: 'German', flag: '🇩🇪', dir: 'ltr' },
  { code: 'ja', nativeName: '日本語', englishName: 'Japanese', flag: '🇯🇵', dir: 'ltr' },
  { code: 'fr', nativeName: 'Français', englishName: 'French', flag: '🇫🇷', dir: 'ltr' },
  { code: 'es', nativeName: 'Español', englishName: 'Spanish', flag: '🇪🇸', dir: 'ltr' },
  { code: 'ar', nativeName: 'العربية', englishName: 'Arabic', flag: '🇸🇦', dir: 'rtl' },
  { code: 'ko', nativeName: '한국어', englishName: 'Korean', flag: '🇰🇷', dir: 'ltr' },
  { code: 'pt', nativeName: 'Português', englishName: 'Portuguese', flag: '🇧🇷', dir: 'ltr' },
  { code: 'it', nativeName: 'Italiano', englishName: 'Italian', flag: '🇮🇹', dir: 'ltr' },
  { code: 'nl', nativeName: 'Nederlands', englishName: 'Dutch', flag: '🇳🇱', dir: 'ltr' },
  { code: 'ru', nativeName: 'Русский', englishName: 'Russian', flag: '🇷🇺', dir: 'ltr' },
  { code: 'hi', nativeName: 'हिन्दी', englishName: 'Hindi', flag: '🇮🇳', dir: 'ltr' },
  { code: 'sv', nativeName: 'Svenska', englishName: 'Swedish', flag: '🇸🇪', dir: 'ltr' },
  { code: 'tr', nativeName: 'Türkçe', englishName: 'Turkish', flag: '🇹🇷', dir: 'ltr' },
  { code: 'id', nativeName: 'Bahasa Indonesia', englishName: 'Indonesian', flag: '🇮🇩', dir: 'ltr' },
  { code: 'no', nativeName: 'Norsk', englishName: 'Norwegian', flag: '🇳🇴', dir: 'ltr' },
  { code: 'th', nativeName: 'ไทย', englishName: 'Thai', flag: '🇹🇭', dir: 'ltr' },
  { code: 'vi', nativeName: 'Tiếng Việt', englishName: 'Vietnamese', flag: '🇻🇳', dir: 'ltr' },
] as const satisfies readonly LocaleMeta[];

/**
 * A union of the literal codes. It depends on the table's "as const"; without it the codes would
 * widen to string and a misspelt one would compile.
 */
export type LocaleCode = (typeof GLOBAL_LOCALES)[number]['code'];

export const SUPPORTED_LOCALES: readonly LocaleCode[] = GLOBAL_LOCALES.map(({ code }) => code);
export const DEFAULT_LOCALE: LocaleCode = 'en';

/** For codes from storage, links and the server: exactly one of ours, in our spelling. */
export function isSupportedLocale(value: unknown): value is LocaleCode {
  return (SUPPORTED_LOCALES as readonly unknown[]).includes(value);
}

/**
 * Matches the exact code, so 'pt-BR' gets the English row. Normalize a raw tag first.
 */
export function getLocaleMeta(code: string): (typeof GLOBAL_LOCALES)[number] {
  return GLOBAL_LOCALES.find((row) => row.code === code) ?? GLOBAL_LOCALES[0];
}

/** Any language tag to one of our codes; English when it can't be placed. */
export function normalizeSupportedLocale(tag: string | null | undefined): LocaleCode {
  // Checked first because it is nearly always true, and each row of a list asks.
  if (isSupportedLocale(tag)) return tag;
  const wanted = (tag ?? '').toLowerCase().trim();
  // Has to run before the plain zh test: 'zh-Hant-TW' also starts with zh and would end up as
  // 'zh'.
  if (/^zh-(tw|hk|mo)|hant/.test(wanted)) return 'zh-Hant';
  if (wanted.startsWith('zh')) return 'zh';
  // 'nb-NO' and 'nn' have no row of their own, so both written forms of Norwegian share 'no'.
  if (/^(no|nb|nn)/.test(wanted)) return 'no';
  // 'PT-br' and 'pt_BR' both leave 'pt'. Null leaves an empty string, which matches no row, so
  // English comes back.
  const language = wanted.split(/[-_]/, 1)[0];
  return SUPPORTED_LOCALES.find((code) => code === language) ?? DEFAULT_LOCALE;
}

/**
 * Folds 'zh' and 'zh-Hant' into 'zh' and the rest into 'en', so 'ja' gives 'en'.
 */
export function toBaseLocale(code: string): 'zh' | 'en' {
  return code.startsWith('zh') ? 'zh' : 'en';
}
