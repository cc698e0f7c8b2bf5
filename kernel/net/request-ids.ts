const RANDOM_DIGITS = 6;

/** Names one attempt, so that its trace can be found in the backend's logs. */
export function createRequestId(): string {
  return `${Date.now().toString(36)}-${randomDigits(RANDOM_DIGITS, 36)}`;
}

/** A new W3C trace context, sampled. */
export function createTraceparent(): string {
  return `00-${randomDigits(32, 16)}-${randomDigits(16, 16)}-01`;
}

function randomDigits(count: number, base: number): string {
  return Array.from({ length: count }, () => Math.floor(Math.random() * base).toString(base)).join(
    '',
  );
}
