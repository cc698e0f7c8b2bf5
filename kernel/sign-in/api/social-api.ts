/*
 * Runs the social sign-in against the server in steps: fetch the provider's page, trade the
 * returned code for an access token, then trade that token for a grant. Each request goes through
 * one helper, which turns failures into a status without a reason.
 */
import { ask, type Call, type Reader } from '@/kernel/net/ask';
import { createPlainBffHttp } from '@/kernel/net/bff';
import { unwrapEnvelope } from '@/kernel/net/envelope';
import { firstOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import type { SocialFailure } from '@/kernel/sign-in/provider/social-attempt';
import { type AuthGrant, parseGrantFromUnknown } from './auth-grant';

const INITIATE_PATH = '/api/v1/did/social/login/initiate';
const CALLBACK_PATH = '/api/v1/did/social/login/oauth/callback';
const EXCHANGE_PATH = '/api/v1/auth/did-exchange';

export type SocialResult<T> = Result<T, SocialFailure>;

export function socialFailure(status: number): { ok: false; failure: SocialFailure } {
  return { ok: false, failure: { status, reason: null } };
}

/** Asks for the provider's page on which the user allows the sign-in. */
export function initiateSocial(
  platform: string,
  redirectUri: string,
): Promise<SocialResult<string>> {
  const query = { platform, redirect_uri: redirectUri };
  return askSocial({ path: INITIATE_PATH, query }, readPage, 502);
}

/** Trades the provider's one-use code for the user's grant. */
export async function exchangeSocialCode(
  platform: string,
  code: string,
  state: string,
): Promise<SocialResult<AuthGrant>> {
  const call: Call = { method: 'post', path: CALLBACK_PATH, query: { platform, code, state } };
  const token = await askSocial(call, (body) => readAccessToken(unwrapEnvelope(body)), 422);
  // A failed first trade is returned as it is, and the second request is not made.
  return token.ok ? exchangeSocialAccessToken(token.value) : token;
}

export function exchangeSocialAccessToken(token: string): Promise<SocialResult<AuthGrant>> {
  // No replacement status is given here, so a 200 whose grant can't be read fails with status 200.
  return askSocial({ path: EXCHANGE_PATH, body: { access_token: token } }, parseGrantFromUnknown);
}

/** Servers write the name in either way; an empty text means none. */
export function readAccessToken(record: unknown): string | null {
  return asText(firstOf(record, ['access_token', 'accessToken']));
}

function readPage(body: unknown): string | null {
  return asText(firstOf(unwrapEnvelope(body), ['oauth_url', 'auth_url', 'authUrl', 'url']));
}

/**
 * A failure with a 2xx status means that the server answered but `read` found nothing in it.
 * Callers may name a status for that case: with 502, a 200 without a page is reported as 502,
 * while a real 404 stays 404.
 */
async function askSocial<T>(
  call: Call,
  read: Reader<T>,
  statusOfUnreadable?: number,
): Promise<SocialResult<T>> {
  // These options come after the spread, so a call can't replace them.
  const result = await ask({ ...call, http: createPlainBffHttp(), refusesRedirect: true }, read);
  if (result.ok) return result;
  const { status } = result.failure;
  const isAnswered = status >= 200 && status < 300;
  return socialFailure(isAnswered ? (statusOfUnreadable ?? status) : status);
}
