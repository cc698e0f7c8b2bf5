/** States and gates that a server writes into its texts and that nobody should read as a title. */
const DENIED =
  /未接通|通道尚未|权益说明|离线黄条|0\s*预览|0\s*preview|not[\s_-]?connected|unavailable|offline|hard[\s_-]?false|unpaid|未支付|未开通|请先开通|请先充值|开通后可见|充值后可见|付费后可见|游客无权限|访客无权限|paywall|guest[\s_-]?only|locked[\s_-]?preview/i;
const EVERY_DENIED = new RegExp(DENIED.source, 'gi');
const GUEST_WORD = /^(guest|游客|访客)$/i;
const MAX_LENGTH = 4096;

/**
 * The text as it may be shown, or null: the gate for every text from the server. For reading and display only, never
 * for what is stored or sent back. Without `max` 4,096 characters are allowed; null or 0 allow any number.
 */
export function rejectText(text: unknown, max: number | null = MAX_LENGTH): string | null {
  const trimmed = boundedText(text, max);
  return trimmed === null || DENIED.test(trimmed) ? null : trimmed;
}

export function displayCopy<F>(text: unknown, fallback: F, max?: number | null): string | F {
  return rejectText(text, max) ?? fallback;
}

export function optionalDisplayCopy(text: unknown, max?: number | null): string | undefined {
  return rejectText(text, max) ?? undefined;
}

export function isDisplayableCopy(text: unknown, max?: number | null): text is string {
  return rejectText(text, max) !== null;
}

/** Whether a text, however long, carries a denied phrase. */
export function isShameCopy(text: unknown): boolean {
  return typeof text === 'string' && DENIED.test(text);
}

export const isDeniedCopy = isShameCopy;

/** Cuts the denied phrases out instead of refusing the text. */
export function scrubDisplayCopy<F>(text: unknown, fallback: F, max?: number | null): string | F {
  const scrubbed = boundedText(text, max)?.replace(EVERY_DENIED, ' ').replace(/\s+/g, ' ');
  // Checked once more, since a cut can join two pieces into a new denied phrase.
  return displayCopy(scrubbed, fallback, max);
}

export function scrubDeniedCopy(text: unknown): string {
  return scrubDisplayCopy(text, '');
}

/** For names of people: "Guest" is the absence of one. */
export function rejectIdentity(text: unknown, max?: number | null): string | null {
  const name = rejectText(text, max);
  return name === null || GUEST_WORD.test(name) ? null : name;
}

export function isDisplayableIdentity(text: unknown, max?: number | null): text is string {
  return rejectIdentity(text, max) !== null;
}

function boundedText(text: unknown, max: number | null = MAX_LENGTH): string | null {
  if (typeof text !== 'string') return null;
  const trimmed = text.trim();
  const limit = max !== null && Number.isFinite(max) && max > 0 ? max : Number.POSITIVE_INFINITY;
  return trimmed === '' || trimmed.length > limit ? null : trimmed;
}
