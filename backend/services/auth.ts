/*
 * Handles sign-in, renewal, sign-out and registration on top of the shared accounts. The routes
 * check their input and look for an existing account; sessions and storage are left to accounts.
 * Signing in answers with a grant, while registering answers with a description of the new
 * account.
 */
import { Hono } from 'hono';
import { describeAccount } from '../accounts.ts';
import { readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

/** The code that every sign-up by e-mail expects here, where no mail is sent. */
export const MAIL_CODE = '246810';

export function auth({ accounts }: Platform): Hono {
  const service = new Hono();

  service.post('/api/v1/auth/login', async (context) => {
    const { username = '', password } = await readTexts(context);
    const account = accounts.find(username);
    // An account with no password, or an empty one, cannot sign in here, even if the request
    // leaves its password out too. An unknown name and a wrong password get the same answer.
    if (!account?.password || account.password !== password) {
      return refuse(context, 401, 'Wrong account or password');
    }
    return context.json(accounts.grantTo(account));
  });

  service.post('/api/v1/auth/refresh', async (context) => {
    const { refresh_token = '' } = await readTexts(context);
    const token = accounts.refresh(refresh_token);
    if (!token) return refuse(context, 401, 'This session is over');
    return context.json({ ok: true, data: { access_token: token } });
  });

  service.post('/api/v1/auth/logout', (context) => {
    // The answer is the same whether or not a session was named.
    accounts.signOut(context.req.header('authorization'));
    return context.json({ ok: true });
  });

  service.post('/api/v1/auth/email/otp/send', (context) =>
    context.json({ issued: true, delivered: true, ttlSeconds: 600 }),
  );

  service.post('/api/v1/auth/register/email/otp', async (context) => {
    const { email = '', password = '', otp } = await readTexts(context);
    // The code is checked first, so a wrong one does not reveal whether the address is taken.
    if (otp !== MAIL_CODE) return refuse(context, 422, 'The verification code does not match');
    if (accounts.find(email)) return refuse(context, 409, 'This address is taken');
    return context.json(
      describeAccount(accounts.add({ username: email, displayName: null, email, password })),
    );
  });

  // Both paths share one handler and need no code. The username is the login if present, otherwise
  // the address; an empty username does not fall back to the address and is refused.
  for (const path of ['/api/v1/auth/register', '/api/v1/auth/register/email']) {
    service.post(path, async (context) => {
      const { username, email = null, password = '' } = await readTexts(context);
      const login = username ?? email;
      if (!login) return refuse(context, 422, 'A name or an address is needed');
      if (accounts.find(login)) return refuse(context, 409, 'This account is taken');
      return context.json(
        describeAccount(accounts.add({ username: login, displayName: null, email, password })),
      );
    });
  }
  return service;
}
