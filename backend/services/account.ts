import { Hono } from 'hono';
import { describeAccount } from '../accounts.ts';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

/** One demo account is a member, so that both looks can be seen. */
const MEMBERSHIPS: Record<string, object> = {
  ana: { tier: 'pro', status: 'active', period: 'monthly', renews_at: '2030-01-01T00:00:00Z' },
};

/** Who the account is and what it holds. */
export function account(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('account', { credits: 1280 });

  service.get(
    '/api/v1/auth/me',
    asUser(platform, (account, context) => found(context, describeAccount(account))),
  );

  service.get(
    '/api/v1/lumekit/credits/balance',
    asUser(platform, (_, context) =>
      found(context, { balance: wish.credits, currency: 'credits' }),
    ),
  );

  service.get(
    '/api/v1/lumekit/membership',
    asUser(platform, ({ username }, context) =>
      found(context, { membership: MEMBERSHIPS[username] ?? { tier: 'free' } }),
    ),
  );
  return service;
}
