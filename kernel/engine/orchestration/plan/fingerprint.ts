const MOST_WORDS = 8;

/** A goal without what doesn't tell it from another: case, width, punctuation and spacing. */
export function normalizeGoal(text: string): string {
  return text
    .normalize('NFKC')
    .trim()
    .toLowerCase()
    .replace(/[\s\p{P}\p{S}]+/gu, ' ')
    .trim();
}

/** The same for all goals that begin alike, so that a plan is found again. */
export function fingerprintOf(kind: string, goal: string): string {
  const words = normalizeGoal(goal).split(' ').filter(Boolean);
  return `${kind}:${words.slice(0, MOST_WORDS).join('+')}`;
}

/** FNV-1a over the UTF-16 units: the platform names its playbooks by the same. */
export function playbookIdOf(text: string): string {
  let hash = 0x811c9dc5;
  for (let at = 0; at < text.length; at += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(at), 0x01000193);
  }
  return `pb_${(hash >>> 0).toString(16)}`;
}
