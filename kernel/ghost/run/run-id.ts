const RANDOM_DIGITS = 6;

/** Tells runs apart; it guards nothing. */
export function createRunId(prefix = 'gr'): string {
  const random = Math.floor(Math.random() * 36 ** RANDOM_DIGITS);
  const digits = random.toString(36).padStart(RANDOM_DIGITS, '0');
  return `${prefix}_${Date.now().toString(36)}_${digits}`;
}
