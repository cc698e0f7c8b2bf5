/** Names whose two letters are not simply their first ones. */
export const MONOGRAM_MAP: Readonly<Record<string, string>> = {
  'permit desk': 'PK',
  'cold chain': 'CN',
  tidemark: 'TM',
  simulation: 'SM',
};

/** Two capital letters for a title that begins with Latin words. */
export function extractMonogram(title: string): string | undefined {
  const [, first = '', second = ''] = /^([a-z]+)(?:\s+([a-z]+))?/i.exec(title.trim()) ?? [];
  if (!second && first.length < 3) return undefined;
  const name = (second ? `${first} ${second}` : first).toLowerCase();
  if (Object.hasOwn(MONOGRAM_MAP, name)) return MONOGRAM_MAP[name];
  return (second ? first.charAt(0) + second.charAt(0) : first.slice(0, 2)).toUpperCase();
}
