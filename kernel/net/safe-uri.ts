import { isDisplayableCopy } from '@/kernel/i18n/display-copy';

const LONGEST = 2048;
/** Files of the backend's own build, which no client can load. */
const BUILD_FILES = /^(?:\/artifacts|artifacts\/)/;
const INLINE_CONTENT = /javascript:|data:/i;

/** The trimmed address of a picture or a file from the server when it is safe to load, else "". @public */
export function safeUri(address: unknown, maxLength = LONGEST): string {
  return safeUriOrNull(address, maxLength) ?? '';
}

export function safeUriOrNull(address: unknown, maxLength = LONGEST): string | null {
  if (typeof address !== 'string') return null;
  const text = address.trim();
  if (!isDisplayableCopy(text, maxLength)) return null;
  if (INLINE_CONTENT.test(text) || BUILD_FILES.test(text)) return null;
  return isWebAddress(text) ? text : null;
}

function isWebAddress(text: string): boolean {
  try {
    const { protocol, hostname, pathname } = new URL(text);
    const isWeb = protocol === 'http:' || protocol === 'https:';
    return isWeb && hostname !== '' && !/^\/artifacts(?:\/|$)/.test(pathname);
  } catch {
    return false;
  }
}
