import { rejectIdentity, rejectText } from '@/kernel/i18n/display-copy';
import { asText } from '@/kernel/net/values';

// What a profile may hold. Lengths are those of the trimmed text.

export const DISPLAY_NAME_MAX = 128;
export const BIO_MAX = 280;

const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export function isEmail(text: string): boolean {
  return EMAIL.test(text);
}

/** The name as it is sent; null for one that nobody may have. */
export function keepDisplayName(text: string): string | null {
  return rejectIdentity(text, DISPLAY_NAME_MAX);
}

/** The same for the bio. An empty one is a way to have none. */
export function keepBio(text: string): string | null {
  return text.trim() === '' ? '' : rejectText(text, BIO_MAX);
}

/** The name to start with in the form. An e-mail address is left out, since people would not want to show it. */
export function editableDisplayName(
  displayName: string | null | undefined,
  username: string | null | undefined,
): string {
  const login = asText(username);
  return asText(displayName) ?? (login && !isEmail(login) ? login : '');
}
