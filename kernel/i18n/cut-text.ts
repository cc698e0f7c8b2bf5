/** Belongs to the character before it: the second half of a pair, an accent, a skin tone, what joins two signs to one. */
const CONTINUES = /^(?:[\udc00-\udfff]|\u200d|\p{M}|[\u{1f3fb}-\u{1f3ff}])/u;

/** The beginning of a text, at most so long, which never ends within a character. */
export function cutText(text: string, most: number): string {
  if (text.length <= most) return text;
  let end = Math.max(0, most);
  while (end > 0 && (CONTINUES.test(text.slice(end, end + 2)) || text[end - 1] === '\u200d')) {
    end -= 1;
  }
  return text.slice(0, end);
}

/**
 * The same, ended between two words where the language parts them and enough is left. Chinese and Japanese have only
 * marks to part what is said, and the last of those is taken.
 */
export function cutAtWord(text: string, most: number): string {
  if (text.length <= most) return text;
  const end = text.slice(0, most + 1).search(/[\s\p{P}]+[^\s、。，！？；：]*$/u);
  return end * 3 < most ? cutText(text, most) : text.slice(0, end);
}

/** The same, with a sign that there was more. */
export function shortenText(text: string, most: number): string {
  return text.length > most ? `${cutAtWord(text, most - 1)}…` : text;
}
