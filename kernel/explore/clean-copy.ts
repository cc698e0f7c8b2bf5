import { getExploreChannelSubtitle } from '@/kernel/explore/explore-copy';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { TAG_TO_CHANNEL_KEY } from './tag-channels';

type Text = string | null | undefined;

const CHINESE = /[\u4e00-\u9fa5]/;
const LATIN = /[a-z]/i;
const BETWEEN = ' · ';
const CHINESE_RUN = /^[\u4e00-\u9fa5\d\s，。！？、“”《》—]+/;
const ENGLISH_TAIL_MARKS = /[a-z\d\s,.'’"–—!-]/i;
const SHORTEST = { chinese: 4, english: 6 };

const APP_WORDS_CHINESE = /微应用|微應用|小程序|小程式/g;
const APP_WORDS = /\b(?:micro|mini-?)apps?\b/gi;

/** Some texts say the same in Chinese and in English. This returns the half that fits the reader's language. */
export function cleanBilingualCopy(text: Text, locale: string): string {
  const whole = text?.trim() ?? '';
  const forChinese = normalizeSupportedLocale(locale).startsWith('zh');
  const parts = whole.split(BETWEEN).map((part) => part.trim());
  if (parts.length === 2 && parts.every(Boolean)) {
    const chinese = parts.find((part) => CHINESE.test(part));
    const english = parts.find((part) => !CHINESE.test(part) && LATIN.test(part));
    if (chinese && english) return forChinese ? chinese : english;
  }
  if (!CHINESE.test(whole) || !LATIN.test(whole)) return whole;
  return (forChinese ? chineseStart(whole) : englishEnd(whole)) ?? whole;
}

export function cleanTagLabel(text: Text, fallback: string, locale: string): string {
  return (cleanBilingualCopy(text, locale) || fallback)
    .replace(APP_WORDS_CHINESE, '应用')
    .replace(APP_WORDS, 'Apps');
}

/** The line under a title. It never only repeats the tag beside it. */
export function resolveCardSubtitle(detail: Text, meta: Text, tag: string, locale: string): string {
  const line = cleanBilingualCopy(detail, locale);
  const labels = cleanBilingualCopy(meta, locale);
  if (line && line !== tag && line !== labels) return line;
  if (labels && labels !== tag) return labels;
  return getExploreChannelSubtitle(locale, TAG_TO_CHANNEL_KEY.get(tag));
}

/** The Chinese sentences at the beginning of a text. */
function chineseStart(text: string): string | null {
  const run = CHINESE_RUN.exec(text)?.[0] ?? '';
  const end = Math.max(...['。', '！', '？'].map((mark) => run.lastIndexOf(mark)));
  const start = run.slice(0, end + 1).trim();
  return start.length >= SHORTEST.chinese ? start : null;
}

/** The English part at the end of a text. Reading from the end finds its first capital letter in a single pass. */
function englishEnd(text: string): string | null {
  let start = -1;
  let at = text.endsWith('?') ? text.length - 2 : text.length - 1;
  for (; at >= 0 && ENGLISH_TAIL_MARKS.test(text.charAt(at)); at -= 1) {
    if (/[A-Z]/.test(text.charAt(at))) start = at;
  }
  const end = start < 0 ? '' : text.slice(start).trim();
  return end.length >= SHORTEST.english ? end : null;
}
