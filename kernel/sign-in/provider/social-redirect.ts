import type { AuthGrant } from '@/kernel/sign-in/api/auth-grant';
import {
  exchangeSocialAccessToken,
  exchangeSocialCode,
  readAccessToken,
  type SocialResult,
  socialFailure,
} from '@/kernel/sign-in/api/social-api';
import type { SocialAttempt } from './social-attempt';

export type RedirectParams = Readonly<Record<string, string | undefined>>;

export type SocialSignInResult = SocialResult<AuthGrant> | { ok: false; cancelled: true };

export const CANCELLED = { ok: false, cancelled: true } as const;

export function isSocialCancelled(
  result: SocialSignInResult,
): result is { ok: false; cancelled: true } {
  return 'cancelled' in result;
}

/** The query of an address, with the values of its fragment over it. */
export function paramsFromUrl(address: string): RedirectParams {
  const [beforeHash = '', ...fragment] = address.split('#');
  const [, ...query] = beforeHash.split('?');
  return {
    ...Object.fromEntries(new URLSearchParams(query.join('?'))),
    ...Object.fromEntries(new URLSearchParams(fragment.join('#'))),
  };
}

/** Whether the provider sent anything to go on with. */
export function answersAttempt(params: RedirectParams): boolean {
  return isDenial(params) || readAccessToken(params) !== null || Boolean(params.code?.trim());
}

/** Turns the provider's answer into a grant. Each attempt is redeemed once, whoever comes first. */
export async function redeemRedirect(
  attempt: SocialAttempt,
  params: RedirectParams,
): Promise<SocialSignInResult> {
  if (attempt.redeemed || isDenial(params)) return CANCELLED;
  const token = readAccessToken(params);
  const code = params.code?.trim() ?? '';
  const state = params.state?.trim() ?? '';
  // Somebody else's answer would sign the user in to somebody else's account.
  const isOurs = attempt.state === null ? Boolean(state || token) : attempt.state === state;
  if (!attempt.addressed || !isOurs || !(token || code)) return socialFailure(422);
  attempt.redeemed = true;
  return token
    ? exchangeSocialAccessToken(token)
    : exchangeSocialCode(attempt.platform, code, state);
}

function isDenial({ error }: RedirectParams): boolean {
  return error?.trim() === 'access_denied';
}
