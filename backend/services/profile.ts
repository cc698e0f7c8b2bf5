import { type Context, Hono } from 'hono';
import { type Account, describeAccount } from '../accounts.ts';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What people tell of themselves, and the end of an account. */
export function profile(platform: Platform): Hono {
  const service = new Hono();

  service.get(
    '/api/v1/auth/me',
    asUser(platform, (account, context) => found(context, describeProfile(account))),
  );

  service.put(
    '/api/v1/auth/me',
    asUser(platform, async (account, context) => {
      await change(account, context);
      return found(context, describeProfile(account));
    }),
  );

  service.patch(
    '/api/v1/profile/me',
    asUser(platform, async (account, context) => {
      const { display_name, bio } = await change(account, context);
      return found(context, { display_name, bio });
    }),
  );

  service.patch(
    '/api/v1/users/:id',
    asUser(platform, async (account, context) => {
      if (context.req.param('id') !== account.id) return refuse(context, 403, 'Not your profile');
      const { display_name } = await change(account, context);
      return found(context, { display_name });
    }),
  );

  service.post(
    '/api/v1/auth/account/delete',
    asUser(platform, (account, context) => {
      platform.accounts.remove(account);
      const { publications } = platform;
      const others = publications.filter(({ username }) => username !== account.username);
      publications.splice(0, publications.length, ...others);
      return context.json({ ok: true });
    }),
  );
  return service;
}

async function change(account: Account, context: Context) {
  const { display_name, email, bio, avatar_url } = await readTexts(context);
  if (display_name) account.displayName = display_name;
  if (email) account.email = email;
  if (bio !== undefined) account.bio = bio;
  if (avatar_url !== undefined) account.avatarUrl = avatar_url;
  return describeProfile(account);
}

function describeProfile(account: Account) {
  const { bio = '', avatarUrl = '' } = account;
  return { ...describeAccount(account), bio, avatar_url: avatarUrl };
}
