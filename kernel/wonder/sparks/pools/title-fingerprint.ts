const LENGTH = 30;

/** What a title says, however it is set: two sparks that share it are the same idea. Empty where there is no word. */
export function getSparkTitleFingerprint(title: string): string {
  return title
    .toLowerCase()
    .replace(/[\s\p{P}\p{S}]+/gu, '')
    .slice(0, LENGTH);
}
