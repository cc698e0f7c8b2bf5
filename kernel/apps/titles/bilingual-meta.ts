/*
 * Gives an app a Chinese and an English title and description, whatever it says of itself. The
 * sources are tried in order: titles given in both languages, a short subject read from the title
 * or else the prompt, a theme found in all the text, and last the cleaned title or the start of
 * the prompt. Every path ends in `toMeta`, and a language that is missing is filled by the guesses
 * of `toChineseTitle` and `toEnglishTitle`.
 */
import { cutAtWord } from '@/kernel/i18n/cut-text';
import { cleanTitle, extractAppIntentTitle, firstLine } from './intent-title';
import { findTheme } from './theme-rules';
import { toChineseTitle, toEnglishTitle } from './title-guess';

type Text = string | null | undefined;

/** An app or a work, with whatever it says of itself. */
export interface AppCopySource {
  title?: Text;
  /** What it was generated from. */
  prompt?: Text;
  summary?: Text;
  /** A summary by another name. */
  body?: Text;
  i18n?: { readonly [locale: string]: { title?: Text; summary?: Text } | null | undefined } | null;
  title_zh?: Text;
  desc_zh?: Text;
  title_en?: Text;
  desc_en?: Text;
}

export interface AppBilingualMeta {
  titleZh: string;
  titleEn: string;
  descZh: string;
  descEn: string;
  i18n: { zh: { title: string; summary: string }; en: { title: string; summary: string } };
}

const LONGEST_FROM_PROMPT = 20;
/**
 * Has no "g" flag, and must not get one: `test` would then start where the last match ended.
 */
const CHINESE = /[\u4e00-\u9fa5]/;
/** Japanese writes Chinese characters too, but beside its own. */
const JAPANESE = /[\u3040-\u30ff]/;

export function containsChinese(text: string): boolean {
  return CHINESE.test(text) && !JAPANESE.test(text);
}

/** A Chinese and an English name and description for any app; what is missing is worked out from the rest. */
export function resolveAppBilingualMeta(source: AppCopySource): AppBilingualMeta {
  const { title, prompt, summary, i18n } = source;
  if (i18n?.zh?.title && i18n.en?.title) return fromBothLanguages(source);

  // A title of 2 to 30 characters usually ends here, so the theme below doesn't replace it.
  // "帮我做一个记账小程序" gives "记账", and in English "Minimal Daily Expense Ledger".
  const intent = extractAppIntentTitle(title) || extractAppIntentTitle(prompt);
  if (intent) {
    const titles = inBothLanguages(intent);
    return toMeta(titles, {
      zh: `${titles.zh} · 极简原生交互体验`,
      en: `${titles.en} · Minimal native interactive experience`,
    });
  }

  const theme = findTheme([title, prompt, summary].join(' '));
  if (theme) {
    const { zhTitle, enTitle, zhDesc, enDesc } = theme;
    return toMeta({ zh: zhTitle, en: enTitle }, { zh: zhDesc, en: enDesc });
  }

  // Only a prompt is cut, a long title stays whole. Both may be empty; the general titles follow
  // then.
  const name = cleanTitle(title) || cutAtWord(cleanTitle(firstLine(prompt)), LONGEST_FROM_PROMPT);
  return toMeta(inBothLanguages(name), {
    zh: '极简原生容器交互工具 · 离线优先双轨同步',
    en: 'Minimal native interactive tool · Offline-first dual sync',
  });
}

function fromBothLanguages({ i18n, summary }: AppCopySource): AppBilingualMeta {
  const given = cleanTitle(i18n?.en?.title);
  const zh = cleanTitle(i18n?.zh?.title) || toChineseTitle(given);
  // `zh` may itself be guessed from `given`, so it has to be there first.
  const en = !given || containsChinese(given) || given === zh ? toEnglishTitle(zh) : given;
  const about = cleanTitle(i18n?.en?.summary || summary);
  return toMeta(
    { zh, en },
    {
      zh: cleanTitle(i18n?.zh?.summary || summary) || `${zh} · 极简交互体验`,
      en: about && !containsChinese(about) ? about : `${en} · Minimal interactive experience`,
    },
  );
}

function inBothLanguages(name: string): { zh: string; en: string } {
  return containsChinese(name)
    ? { zh: name, en: toEnglishTitle(name) }
    : { zh: toChineseTitle(name), en: name || toEnglishTitle(name) };
}

function toMeta(
  title: { zh: string; en: string },
  about: { zh: string; en: string },
): AppBilingualMeta {
  return {
    titleZh: title.zh,
    titleEn: title.en,
    descZh: about.zh,
    descEn: about.en,
    i18n: {
      zh: { title: title.zh, summary: about.zh },
      en: { title: title.en, summary: about.en },
    },
  };
}
