/** What servers and older works write on the user's own. */
const OWN_WORK = new Set(['我发布的', '我發布的', 'published', 'my releases', 'yours', 'mine']);

/** The words on a poster's chip: whose work it is, its tag, or at least its type. */
export function posterTag(tag: string | null | undefined, type: string, mine: string): string {
  const text = tag?.trim() ?? '';
  if (tag === mine || OWN_WORK.has(text.toLowerCase())) return `${mine} · ${type}`;
  return text || type;
}
