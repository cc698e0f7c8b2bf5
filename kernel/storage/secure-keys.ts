/** Holds the tokens of the session, so it belongs in the secure store. */
export const SESSION_KEY = 'orvanta.session';

/** The beginning of the keys under which people's own profile pictures are kept. */
export const AVATAR_KEYS = 'orvanta_avatar_';

/** Whether what the key holds lives in the platform's secure store, never in the plain one. */
export function isSecureKey(key: string): boolean {
  return key === SESSION_KEY || key.startsWith(AVATAR_KEYS);
}
