/** As a search compares it. */
export function searchNeedle(text: string): string {
  return text.trim().toLowerCase();
}

/** Whether each word of the term stands somewhere in the texts, in any order and in any case. */
export function matchesWords(term: string, ...texts: readonly string[]): boolean {
  const hay = texts.map(searchNeedle).join(' ');
  return searchNeedle(term)
    .split(/\s+/)
    .every((word) => hay.includes(word));
}
