import { unwrapEnvelope } from '@/kernel/net/envelope';
import { fieldOf } from '@/kernel/net/fields';
import { asText } from '@/kernel/net/values';

export const TOKEN_PATTERN = /^[A-Za-z0-9._~+/=-]{16,8192}$/;

const EARLIEST_EXPIRY_S = Date.UTC(2020, 0, 1) / 1000;
const LATEST_EXPIRY_S = Date.UTC(2100, 0, 1) / 1000;
const EXPIRY_CLAIM = /"exp"\s*:\s*(\d{1,15})/;

export function readToken(value: unknown): string | null {
  return asText(value, { pattern: TOKEN_PATTERN });
}

export function parseAccessToken(body: unknown): string | null {
  return fieldOf(unwrapEnvelope(body), 'access_token', readToken);
}

/** In milliseconds since the epoch; null when the token does not say. */
export function accessTokenExpiresAt(token: string | null): number | null {
  const payload = decodeBase64Url(token?.split('.')[1] ?? '');
  const seconds = Number(payload?.match(EXPIRY_CLAIM)?.[1]);
  return seconds >= EARLIEST_EXPIRY_S && seconds <= LATEST_EXPIRY_S ? seconds * 1000 : null;
}

/** Whether the token expires within the margin; null when it does not say when it expires. */
export function accessTokenSpent(token: string | null, marginMs: number): boolean | null {
  const expiresAt = accessTokenExpiresAt(token);
  return expiresAt === null ? null : expiresAt - Date.now() <= marginMs;
}

function decodeBase64Url(text: string): string | null {
  const [digits = ''] = text.replaceAll('-', '+').replaceAll('_', '/').split('=');
  try {
    return atob(digits.padEnd(Math.ceil(digits.length / 4) * 4, '='));
  } catch {
    return null;
  }
}
