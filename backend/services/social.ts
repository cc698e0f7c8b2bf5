/*
 * Takes a sign-in through four requests that share three maps held in memory. The first hands out
 * a state and the address of a consent page, and that page ties a fresh code to the state. The
 * callback trades both for an identity token, and the exchange turns the token into an account.
 * The two DID routes at the end stand apart: they work from the request body alone and touch none
 * of the maps.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

/** Signing in with Google or Microsoft, and the identity (DID) that goes with an account. */
export function social({ accounts }: Platform): Hono {
  const service = new Hono();
  const attempts = new Map<string, string>();
  const codes = new Map<string, string>();
  const identities = new Map<string, string>();

  service.get('/api/v1/did/social/login/initiate', (context) => {
    const state = randomUUID();
    const { platform = '', redirect_uri = '' } = context.req.query();
    attempts.set(state, platform);
    const address = new URL('/social/authorize', context.req.url);
    address.search = new URLSearchParams({ state, platform, redirect_uri }).toString();
    return context.json({ oauth_url: address.href });
  });

  service.get('/social/authorize', (context) => {
    const { state = '', platform = '', redirect_uri = '' } = context.req.query();
    const code = randomUUID();
    codes.set(code, state);
    return context.html(authorizePage(platform, redirect_uri, { code, state }));
  });

  service.post('/api/v1/did/social/login/oauth/callback', (context) => {
    const { code = '', state = '', platform } = context.req.query();
    const expected = codes.get(code);
    // Deleted before the checks, so a code can be tried only once, even when that try is refused.
    codes.delete(code);
    if (!expected || expected !== state || attempts.get(state) !== platform) {
      return refuse(context, 422, 'This sign-in is no longer valid');
    }
    const token = `did-${randomUUID()}`;
    identities.set(token, `${platform}@example.com`);
    return context.json({ access_token: token });
  });

  service.post('/api/v1/auth/did-exchange', async (context) => {
    const { access_token = '' } = await readTexts(context);
    const email = identities.get(access_token);
    if (!email) return refuse(context, 422, 'This identity is not known');
    // An account without a password is used again, one with a password is refused, and an unknown
    // address gets a new account.
    const known = accounts.find(email);
    if (known?.password) return refuse(context, 409, 'This address has a password');
    const name = email.startsWith('google') ? 'Gail' : 'Mika';
    const account =
      known ?? accounts.add({ username: email, displayName: name, email, password: null });
    return context.json({ ok: true, data: accounts.grantTo(account) });
  });

  for (const path of ['/api/v1/did/auth/register', '/api/v1/did/auth/did-login']) {
    service.post(path, async (context) => {
      const { email, did } = await readTexts(context);
      const name = (email ?? did ?? '').split('@')[0]?.replace(/[^a-z0-9]/gi, '');
      if (!name) return refuse(context, 422, 'An address is needed');
      return context.json({ did: `did:example:${name}` });
    });
  }
  return service;
}

function authorizePage(platform: string, redirectUri: string, grant: Record<string, string>) {
  // The query is escaped as well, because its `&` stands inside an HTML attribute.
  const link = (params: Record<string, string>) =>
    escapeHtml(`${redirectUri}?${new URLSearchParams(params)}`);
  return `<!doctype html><meta name="viewport" content="width=device-width"><title>Sign in</title>
<body style="font:16px system-ui;display:grid;place-content:center;gap:16px;min-height:90vh;text-align:center">
<p>Let Orvanta use your ${escapeHtml(platform)} account?</p>
<a href="${link(grant)}">Allow</a><a href="${link({ error: 'access_denied' })}">Deny</a>`;
}

function escapeHtml(text: string): string {
  // One pass over the text, so the `&` that a replacement such as `&#38;` brings in is not escaped
  // again.
  return text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
