import { isRecord } from '@/kernel/net/envelope';
import { readToken, unwrapEnvelope } from '@/kernel/session/access-token';
import { AUTH_LIMITS } from './auth-rules';

export interface AuthUser {
  id: string;
  username: string;
  displayName: string | null;
  email: string | null;
  accountType: string | null;
}

/** What signing in yields, by whatever way. */
export interface AuthGrant {
  accessToken: string;
  refreshToken: string | null;
  sessionId: string | null;
  user: AuthUser;
}

const ID_PATTERN = /^[A-Za-z0-9][A-Za-z0-9._:-]{0,127}$/;

export function parseGrantFromUnknown(data: unknown): AuthGrant | null {
  const grant = unwrapEnvelope(data);
  if (!isRecord(grant)) return null;
  const accessToken = readToken(grant.access_token);
  const refreshToken = optional(grant.refresh_token, readToken);
  const sessionId = optional(grant.session_id, readId);
  // Nobody is kept out over a name: of the user only the id and the login have to be right.
  const user = readUser(grant.user, false);
  if (!accessToken || refreshToken === undefined || sessionId === undefined || !user) return null;
  return { accessToken, refreshToken, sessionId, user };
}

/** The answer to a registration. */
export function parseUser(data: unknown): AuthUser | null {
  return readUser(unwrapEnvelope(data), true);
}

function readUser(data: unknown, strict: boolean): AuthUser | null {
  if (!isRecord(data)) return null;
  const id = readId(data.id);
  const username = readText(data.username, AUTH_LIMITS.username);
  const details = [
    readText(data.display_name, AUTH_LIMITS.displayName),
    readText(data.email, AUTH_LIMITS.email),
    readText(data.account_type, AUTH_LIMITS.displayName),
  ];
  if (!id || !username || (strict && details.includes(undefined))) return null;
  const [displayName = null, email = null, accountType = null] = details;
  return { id, username, displayName, email, accountType };
}

/** Null for none; undefined for what no answer should hold. */
function readText(value: unknown, max: number): string | null | undefined {
  if (value === undefined || value === null) return null;
  if (typeof value !== 'string' || value.length > max) return undefined;
  return value.trim() || null;
}

function readId(value: unknown): string | null {
  const id = typeof value === 'string' ? value.trim() : '';
  return ID_PATTERN.test(id) ? id : null;
}

/** Null for a missing value; undefined for one that the reader refuses. */
function optional(value: unknown, read: (value: unknown) => string | null) {
  return value === undefined || value === null ? null : (read(value) ?? undefined);
}
