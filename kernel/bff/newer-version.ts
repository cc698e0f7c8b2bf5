/** Compares part by part, as numbers: 1.10 is newer than 1.9. A part that is missing or no number counts as 0. */
export function isNewerVersion(version: string, than: string): boolean {
  const parts = version.split('.').map(partOf);
  const others = than.split('.').map(partOf);
  for (let at = 0; at < Math.max(parts.length, others.length); at += 1) {
    const difference = (parts[at] ?? 0) - (others[at] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

function partOf(text: string): number {
  const number = Number(text);
  return Number.isFinite(number) ? number : 0;
}
