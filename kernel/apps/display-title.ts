import { resolveAppLaunchMeta } from './launch-texts';

const LEADING_LABEL = /^(?:微应用|(?:mini)?app(?![a-z0-9\u00c0-\u024f]))[:：\-—\s]*/i;
const TRAILING_WORDS = /(?:微应用|小程序)+$/;
const LATIN_WORD = /\b(?:microapp|miniapp|mini app|micro app)\b/i;

/** The title above a running app, without the words for what it is. */
export function cleanAppDisplayTitle(
  title: string | null | undefined,
  fallback?: string,
  locale?: string,
): string {
  const cleaned = (title ?? '')
    .replace(LEADING_LABEL, '')
    .replace(TRAILING_WORDS, '')
    .replace(LATIN_WORD, '')
    .trim();
  return cleaned || (fallback ?? resolveAppLaunchMeta(locale).fallbackAppLabel);
}
