import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const CREDITS = '/api/v1/lumekit/credits';
const DAY_SECONDS = 86_400;

/** What Ana's one app brought in. */
const EARNINGS = [
  { id: 'e2', amount: 10, kind: 'ai_call_share', daysAgo: 3 },
  { id: 'e1', amount: 30, kind: 'annual_fee_share', daysAgo: 8 },
];

/** Micro-apps that are paid for with credits, and what their makers get of it. */
export function appIncome(platform: Platform): Hono {
  const service = new Hono();
  const { purses } = platform;

  service.post(
    `${CREDITS}/purchase-app`,
    asUser(platform, async (account, context) => {
      const { app_id, price_credits, subscription_type } = await readBody(context);
      if (typeof app_id !== 'string') return refuse(context, 422, 'Which app?');
      const price = Number(price_credits);
      if (!purses.move(account, 'debit', price, 'app_purchase')) {
        return refuse(context, 402, 'There are not enough credits');
      }
      const { subscriptions } = purses.of(account);
      const days = subscription_type === 'monthly' ? 30 : 365;
      const now = Math.floor(Date.now() / 1000);
      subscriptions.unshift({
        id: `s${subscriptions.length + 1}`,
        app_id,
        subscription_type: days === 30 ? 'monthly' : 'annual',
        credits_paid: price,
        starts_at: now,
        expires_at: now + days * DAY_SECONDS,
        status: 'active',
        remaining_days: days,
      });
      return found(context, { remaining_balance: purses.creditsOf(account) });
    }),
  );

  service.get(
    `${CREDITS}/user-subscription/:app`,
    asUser(platform, (account, context) => {
      const wanted = context.req.param('app');
      const { subscriptions } = purses.of(account);
      return found(context, { subscribed: subscriptions.some(({ app_id }) => app_id === wanted) });
    }),
  );

  service.get(
    `${CREDITS}/my-subscriptions`,
    asUser(platform, (account, context) =>
      found(context, { items: purses.of(account).subscriptions }),
    ),
  );

  service.get(
    `${CREDITS}/creator-earnings`,
    asUser(platform, ({ username }, context) => {
      const rows = username === 'ana' ? EARNINGS : [];
      const earnedBy = (...kinds: string[]) =>
        rows.reduce((sum, { kind, amount }) => sum + (kinds.includes(kind) ? amount : 0), 0);
      const total = earnedBy('annual_fee_share', 'ai_call_share');
      return found(context, {
        total_earned_credits: total,
        annual_fee_earnings: earnedBy('annual_fee_share'),
        ai_call_earnings: earnedBy('ai_call_share'),
        available_balance: total,
        recent_records: rows.map(({ daysAgo, ...row }) => ({
          ...row,
          app_id: 'app_0a1b2c3d4e',
          app_name: 'Tip Splitter',
          created_at: new Date(Date.now() - daysAgo * DAY_SECONDS * 1000).toISOString(),
        })),
      });
    }),
  );

  // Nobody pays the makers here.
  for (const report of ['record-vip-usage', 'record-ai-call-share']) {
    service.post(
      `${CREDITS}/${report}`,
      asUser(platform, async (_, context) => {
        const { app_id, creator_user_id } = await readBody(context);
        return app_id && creator_user_id
          ? found(context, {})
          : refuse(context, 422, 'Whose app was it?');
      }),
    );
  }
  return service;
}
