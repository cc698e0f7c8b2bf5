import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';

/** A request begins with up to three of these, in this order: "帮我" "做" "一个". */
const REQUEST_PARTS = [
  /^(?:请帮我|帮我|请为我|为我|我想要?|想要|需要|请|尝试)/,
  /^(?:开发|做|制作|生成|构建|编写|设计|写|搞|弄|建)+/,
  /^(?:一个|一款|个(?!人)|款|台|部(?![门落分])|套)/,
];
const ASKS_OUTRIGHT = /^请?[帮为]我/;
const APP_OF_KIND = /的(?:微应用|小程序)+\s*$/;
const TRAILING_KIND = /(?:原生应用|demo版?)$/i;
const SAYS_NOTHING = /^(?:应用|游戏|小游戏|app|tool|game|软件)$/i;
const SHORTEST = 2;
const LONGEST = 30;

/** What a request is about, short enough for a title; empty when that can't be read out of it. */
export function extractAppIntentTitle(text: string | null | undefined): string {
  const subject = withoutRequest(cleanTitle(firstLine(text).replace(APP_OF_KIND, '')))
    .replace(TRAILING_KIND, '')
    .trim();
  const fits = subject.length >= SHORTEST && subject.length <= LONGEST;
  return fits && !SAYS_NOTHING.test(subject) ? subject : '';
}

/** Without the platform's internal words and those for what a micro-app is. */
export function cleanTitle(text: string | null | undefined): string {
  return cleanAppNomenclature(sanitizeUserFacingText(text));
}

export function firstLine(text: string | null | undefined): string {
  return (text ?? '').trim().split(/[\r\n]/, 1)[0] ?? '';
}

/**
 * Removes the words of a request, but only if there are at least two: a single one may be part of a name, as in "写作助手"
 * or "请客账本".
 */
function withoutRequest(text: string): string {
  let rest = text;
  let found = 0;
  for (const part of REQUEST_PARTS) {
    const shorter = rest.replace(part, '');
    if (shorter !== rest) found += 1;
    rest = shorter;
  }
  return found > 1 || ASKS_OUTRIGHT.test(text) ? rest.replace(/^[:：\s]+/, '') : text;
}
