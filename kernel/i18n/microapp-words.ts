const TRAILING = /(?:微应用|小程序)+$/;
const LEADING = /^(?:微应用|小程序)+[:：\s-]*/;
const WORDS = /\b(?:microapp|miniapp|mini app|micro app)\b/gi;

/** A title without the platform's words for what a micro-app is. */
export function stripMicroappSuffix(text: string | null | undefined): string {
  return (text ?? '')
    .replace(TRAILING, '')
    .replace(LEADING, '')
    .replace(WORDS, '')
    .replace(/微应用|小程序/g, '应用')
    .trim();
}

/** The same, with single blanks. */
export function cleanAppNomenclature(text: string | null | undefined): string {
  return stripMicroappSuffix(text).replace(/\s+/g, ' ');
}
