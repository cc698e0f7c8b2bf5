/*
 * Gathers what a built-in page needs to speak one language: its texts, its writing direction and
 * language tag, and a picker for texts that are written in place. getSandboxI18n settles the
 * language code once and uses that same code for every lookup, so the parts of one result can't
 * disagree. The shared labels come through resolveSandboxCommonTexts, which can also be called
 * alone.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { getLocaleMeta, type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
// biome-ignore lint/style/noRestrictedImports: a page may be handed a text in all languages.
import { type LocaleText, translate } from '@/kernel/i18n/translate';

/** The texts of all built-in pages in one language, a section each. */
type PageTexts = TextsOf<typeof BUILTIN_PAGES_TEXTS>;

type SandboxCommonTexts = PageTexts['common']['words'];

interface CommonTexts {
  readonly userLabel: string;
  readonly guestLabel: string;
  readonly guestHint: string;
  readonly common: SandboxCommonTexts;
}

export interface SandboxI18n extends CommonTexts {
  readonly locale: LocaleCode;
  /** The document's language attribute. */
  readonly langCode: string;
  readonly dir: 'ltr' | 'rtl';
  readonly isEn: boolean;
  readonly isZh: boolean;
  readonly isZhHant: boolean;
  readonly isJa: boolean;
  readonly texts: PageTexts;
  readonly syncStatus: (name: string) => string;
  readonly t: TextPicker;
}

interface TextPicker {
  (text: LocaleText): string;
  (chinese: string, english?: string, traditional?: string, japanese?: string): string;
}

/**
 * Only these two codes differ from the tag in the document; the others are used as they are, so
 * 'ja' stays 'ja'.
 */
const LANG_CODES: Partial<Record<LocaleCode, string>> = { zh: 'zh-CN', 'zh-Hant': 'zh-TW' };

/** A page's texts: in the app's language, unless another is asked for. */
export function getSandboxI18n(locale?: string | null): SandboxI18n {
  const code = normalizeSupportedLocale(locale ?? activeLocale());
  const { formatSyncStatus, ...common } = resolveSandboxCommonTexts(code);
  return {
    ...common,
    locale: code,
    langCode: LANG_CODES[code] ?? code,
    dir: getLocaleMeta(code).dir,
    isEn: code === 'en',
    isZh: code === 'zh',
    isZhHant: code === 'zh-Hant',
    isJa: code === 'ja',
    texts: textsIn(code, BUILTIN_PAGES_TEXTS),
    syncStatus: formatSyncStatus,
    // A string as first argument is the Chinese text, followed by its translations in a fixed
    // order; an object holds all languages and goes to translate.
    t: (text: string | LocaleText, english?: string, traditional?: string, japanese?: string) =>
      typeof text === 'string'
        ? pickText(code, text, english, traditional, japanese)
        : translate(text, code),
  };
}

export function resolveSandboxCommonTexts(
  locale?: string | null,
): CommonTexts & { readonly formatSyncStatus: (name: string) => string } {
  const { words, syncTemplate, ...labels } = textsIn(
    locale ?? activeLocale(),
    BUILTIN_PAGES_TEXTS,
  ).common;
  return {
    ...labels,
    common: words,
    // A function, because `replace` would treat a "$&" in the name as a command.
    formatSyncStatus: (name) => syncTemplate.replace('{name}', () => name),
  };
}

function pickText(
  code: LocaleCode,
  chinese: string,
  english?: string,
  traditional?: string,
  japanese?: string,
): string {
  // Traditional Chinese falls back to the simplified text, not to English.
  if (code === 'zh-Hant') return traditional || chinese;
  if (code === 'zh') return chinese;
  // Japanese without a text of its own takes the English one, as the remaining languages do: for
  // 'de', ('你好', 'Hello') gives 'Hello'. An empty string counts as missing, because || skips it.
  return (code === 'ja' && japanese) || english || chinese;
}
