import { createPlainBffHttp } from '@/kernel/net/bff';
import { isRecord } from '@/kernel/net/envelope';
import { unwrapEnvelope } from '@/kernel/session/access-token';
import type { SocialFailure } from '@/kernel/sign-in/provider/social-attempt';
import { type AuthGrant, parseGrantFromUnknown } from './auth-grant';

const INITIATE_PATH = '/api/v1/did/social/login/initiate';
const CALLBACK_PATH = '/api/v1/did/social/login/oauth/callback';
const EXCHANGE_PATH = '/api/v1/auth/did-exchange';

export type SocialResult<T> = { ok: true; value: T } | { ok: false; failure: SocialFailure };

export function socialFailure(status: number): { ok: false; failure: SocialFailure } {
  return { ok: false, failure: { status, reason: null } };
}

/** Asks for the provider's page on which the user allows the sign-in. */
export async function initiateSocial(
  platform: string,
  redirectUri: string,
): Promise<SocialResult<string>> {
  const query = new URLSearchParams({ platform, redirect_uri: redirectUri });
  try {
    const answer = await createPlainBffHttp().get(`${INITIATE_PATH}?${query}`);
    if (!answer.ok) return socialFailure(answer.status);
    const { oauth_url, auth_url, authUrl, url } = payloadOf(answer.data);
    const address = trimmed(oauth_url ?? auth_url ?? authUrl ?? url);
    return address ? { ok: true, value: address } : socialFailure(502);
  } catch {
    return socialFailure(0);
  }
}

/** Trades the provider's one-use code for the user's grant. */
export async function exchangeSocialCode(
  platform: string,
  code: string,
  state: string,
): Promise<SocialResult<AuthGrant>> {
  const query = new URLSearchParams({ platform, code, state });
  try {
    const answer = await createPlainBffHttp().post(`${CALLBACK_PATH}?${query}`);
    if (!answer.ok) return socialFailure(answer.status);
    const token = readAccessToken(payloadOf(answer.data));
    return token ? exchangeSocialAccessToken(token) : socialFailure(422);
  } catch {
    return socialFailure(0);
  }
}

export async function exchangeSocialAccessToken(token: string): Promise<SocialResult<AuthGrant>> {
  try {
    const answer = await createPlainBffHttp().post(EXCHANGE_PATH, { access_token: token });
    if (!answer.ok) return socialFailure(answer.status);
    const grant = parseGrantFromUnknown(answer.data);
    return grant ? { ok: true, value: grant } : socialFailure(answer.status);
  } catch {
    return socialFailure(0);
  }
}

/** Servers write the name in either way; an empty text means none. */
export function readAccessToken(record: Record<string, unknown>): string {
  return trimmed(record.access_token ?? record.accessToken);
}

function payloadOf(data: unknown): Record<string, unknown> {
  const payload = unwrapEnvelope(data);
  return isRecord(payload) ? payload : {};
}

function trimmed(value: unknown): string {
  return typeof value === 'string' ? value.trim() : '';
}
