/** Chinese, Japanese and Korean run without blanks: their words are found anywhere. */
const UNSPACED = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7af]/;
/** Short words are parts of too many others ("ep" in "report"). */
const WHOLE_WORD_UP_TO = 4;

/** Whether it is written in a script that knows no blanks, at least in part. */
export function isUnspaced(text: string): boolean {
  return UNSPACED.test(text);
}

/** Whether a text holds one of the keywords, in any letter case: "paint" is in "Painting", "ep" in "two EPs". */
export function holdsWord(text: string, keywords: readonly string[]): boolean {
  const searched = plain(text);
  return keywords.some((keyword) => holds(searched, plain(keyword)));
}

function holds(text: string, keyword: string): boolean {
  if (keyword === '') return false;
  if (isUnspaced(keyword)) return text.includes(keyword);
  const wholeWord = keyword.length <= WHOLE_WORD_UP_TO;
  for (let at = text.indexOf(keyword); at >= 0; at = text.indexOf(keyword, at + 1)) {
    const end = at + keyword.length;
    if (isWordPart(text[at - 1])) continue;
    if (!wholeWord || !isWordPart(text[end])) return true;
    if (text[end] === 's' && !isWordPart(text[end + 1])) return true;
  }
  return false;
}

function plain(text: string): string {
  return text.toLowerCase().replace(/\s+/g, ' ').trim();
}

/** Digits, and letters of scripts that know upper case. */
function isWordPart(char = ' '): boolean {
  return (char >= '0' && char <= '9') || char.toLowerCase() !== char.toUpperCase();
}
