import { type Context, Hono } from 'hono';
import { type Account, type Accounts, describeAccount } from '../accounts.ts';
import { refuse } from '../http.ts';

const CREDITS_AT_START = 1280;
/** One demo account is a member, so that both looks can be seen. */
const MEMBERSHIPS: Record<string, object> = {
  ana: { tier: 'pro', status: 'active', period: 'monthly', renews_at: '2030-01-01T00:00:00Z' },
};

/** Who the account is and what it holds. */
export function account(accounts: Accounts): Hono {
  const service = new Hono();
  const answerWith = (read: (account: Account) => object) => (context: Context) => {
    const asking = accounts.behind(context.req.header('authorization'));
    return asking
      ? context.json({ ok: true, data: read(asking) })
      : refuse(context, 401, 'Sign in first');
  };

  service.get('/api/v1/auth/me', answerWith(describeAccount));
  service.get(
    '/api/v1/lumekit/credits/balance',
    answerWith(() => ({ balance: CREDITS_AT_START, currency: 'credits' })),
  );
  service.get(
    '/api/v1/lumekit/membership',
    answerWith(({ username }) => ({ membership: MEMBERSHIPS[username] ?? { tier: 'free' } })),
  );
  return service;
}
