const IDEOGRAPH = /^[\u4e00-\u9fff]$/;

/** Joins two pieces of recognized speech. If the new piece repeats all of the old one, it replaces it. */
export function mergeTranscripts(committed: string, next: string): string {
  const before = committed.trim();
  const after = next.trim();
  if (after === '' || after.startsWith(before)) return after || before;
  const touches = IDEOGRAPH.test(before.slice(-1)) || IDEOGRAPH.test(after.charAt(0));
  return `${before}${touches ? '' : ' '}${after}`;
}
