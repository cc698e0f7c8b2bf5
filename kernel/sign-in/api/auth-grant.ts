import { unwrapEnvelope } from '@/kernel/net/envelope';
import { fieldOf, firstOf, idOf, recordOf } from '@/kernel/net/fields';
import { asTextOrWrong } from '@/kernel/net/values';
import { readToken } from '@/kernel/session/access-token';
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

const ID = { pattern: /^[A-Za-z0-9][A-Za-z0-9._:-]{0,127}$/ };

export function parseGrantFromUnknown(body: unknown): AuthGrant | null {
  const grant = unwrapEnvelope(body);
  const accessToken = fieldOf(grant, 'access_token', readToken);
  const refreshToken = fieldOf(grant, 'refresh_token', readToken);
  const sessionId = idOf(grant, 'session_id', ID);
  // Nobody is kept out over a name: of the user only the id and the login have to be right.
  const user = readUser(recordOf(grant, 'user'), false);
  if (!accessToken || !user) return null;
  // What stands there and cannot be read is no grant.
  if (refreshToken === null && firstOf(grant, 'refresh_token') !== null) return null;
  if (sessionId === null && firstOf(grant, 'session_id') !== null) return null;
  return { accessToken, refreshToken, sessionId, user };
}

/** The answer to a registration. */
export function parseUser(body: unknown): AuthUser | null {
  return readUser(unwrapEnvelope(body), true);
}

function readUser(record: unknown, strict: boolean): AuthUser | null {
  const text = (key: string, max: number) => asTextOrWrong(firstOf(record, key), max);
  const id = idOf(record, 'id', ID);
  const username = text('username', AUTH_LIMITS.username);
  const details = [
    text('display_name', AUTH_LIMITS.displayName),
    text('email', AUTH_LIMITS.email),
    text('account_type', AUTH_LIMITS.displayName),
  ];
  if (!id || !username || (strict && details.includes(undefined))) return null;
  const [displayName = null, email = null, accountType = null] = details;
  return { id, username, displayName, email, accountType };
}
