const LONGEST = 128;

/** What can be searched for; null for nothing, for too much, and for several lines. */
export function normalizeSearchQuery(text: string): string | null {
  const term = text.trim();
  return term === '' || term.length > LONGEST || /[\n\r]/.test(text) ? null : term;
}
