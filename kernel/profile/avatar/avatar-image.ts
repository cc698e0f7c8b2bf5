import { asText } from '@/kernel/net/values';

/** Stands in place of an address where the user wants the letter, whatever picture the account has. */
export const AVATAR_DELETED_VALUE = '__DEFAULT_LETTER__';

const IMAGE = /^(?:https?:|file:|blob:|data:image)/i;

/** For pictures that came from outside. @public */
export function isImageAvatarUrl(value: unknown): value is string {
  return asText(value, { pattern: IMAGE }) !== null;
}

/** The picture to show; null for the letter. */
export function resolveEffectiveAvatar(
  custom: string | null,
  fallback: string | null,
): string | null {
  if (custom === AVATAR_DELETED_VALUE) return null;
  return asText(custom, { pattern: IMAGE }) ?? asText(fallback, { pattern: IMAGE });
}
