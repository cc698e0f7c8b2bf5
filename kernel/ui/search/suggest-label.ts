const LAST_APP_WORDS = /(?:微应用|小程序)+$/;
const APP_WORDS = /微应用|小程序/g;
const ENGLISH_APP_WORDS = /\b(?:microapps?|mini-?apps?)\b/gi;

/** A suggestion as it is read: what kind of app it makes need not be said every time. */
export function suggestLabel(item: string): string {
  const label = item
    .replace(LAST_APP_WORDS, '')
    .replace(APP_WORDS, '应用')
    .replace(ENGLISH_APP_WORDS, 'App')
    .trim();
  return label || item;
}
