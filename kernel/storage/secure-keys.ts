/** Its value holds tokens. */
export const SESSION_KEY = 'orvanta.session';

/** With these begin the keys of the pictures that people have chosen for themselves. */
export const AVATAR_KEYS = 'orvanta_avatar_';

/** Whether what the key holds lives in the platform's secure store, never in the plain one. */
export function isSecureKey(key: string): boolean {
  return key === SESSION_KEY || key.startsWith(AVATAR_KEYS);
}
