/*
 * Answers the requests around buying and earning, each for the account that the call brings.
 * Purchases run inside `call.once`, so a repeat under a remembered key neither pays nor subscribes
 * again. `pay` records the purchase and takes the credits, then `subscribe` adds what was bought
 * for a time. Earnings are counted apart from credits: an exchange for a tier raises `exchanged`
 * and leaves `earned` as it was.
 */
import type { Purchase } from './account.ts';
import type { Call, Services } from './server.ts';

const DAY_SECONDS = 86_400;
const TIER_COSTS: Record<string, number> = { plus: 990, pro: 2990, max: 9900 };

/**
 * The default of 0 is for an exchange, which is paid from earnings and only leaves its record
 * here.
 */
function pay({ account, server }: Call, kind: Purchase['kind'], of: string, credits = 0): void {
  account.purchases.unshift({ kind, of, at: server.now() });
  account.credits -= credits;
}

/** Of an app, or of a service for one. */
function subscribe({ account, server, body }: Call, subscription_type: string, days: number) {
  const starts_at = Math.floor(server.now() / 1000);
  // `unshift` gives the new length, which is at least 1. `once` remembers only truthy results, so
  // this number is what keeps a repeat from paying again.
  return account.subscriptions.unshift({
    id: server.nextId('s'),
    app_id: body.app_id,
    subscription_type,
    credits_paid: 20,
    starts_at,
    expires_at: starts_at + days * DAY_SECONDS,
    status: 'active',
  });
}

export const MARKET: Services = [
  [/^GET \/api\/v1\/mobile\/apps$/, ({ account }) => ({ body: { items: account.apps } })],
  [
    /^POST .*\/create-and-publish$/,
    (call) => ({
      body: call.once(() => {
        const app = { app_id: call.server.nextId('app'), title: call.body.name };
        call.account.apps.unshift(app);
        pay(call, 'app', call.body.prompt, 50);
        return app;
      }),
    }),
  ],
  [/^GET .*\/my-subscriptions$/, ({ account }) => ({ body: { items: account.subscriptions } })],
  [
    /^POST .*\/purchase-app$/,
    (call) => {
      call.once(() => {
        pay(call, 'licence', call.body.app_id, 15);
        return subscribe(call, 'annual', 365);
      });
      // Read outside `once`, so a repeat shows the balance of now, not that of the first purchase.
      return { body: { ok: true, data: { remaining_balance: call.account.credits } } };
    },
  ],
  [
    /^POST .*\/purchase-cloud-service$/,
    (call) => {
      const { service_key } = call.body;
      call.once(() => {
        pay(call, 'service', service_key, 20);
        return subscribe(call, `cloud_service_${service_key}`, 30);
      });
      return { body: { success: true, credits_spent: 20 } };
    },
  ],
  [
    /^GET .*\/creator-earnings$/,
    ({ account: { earned, exchanged } }) => ({
      body: { total_earned_credits: earned, available_balance: earned - exchanged },
    }),
  ],
  [
    /^POST .*\/exchange-vip$/,
    (call) => {
      const { account, body } = call;
      const isPaid = call.once(() => {
        const cost = TIER_COSTS[body.target_tier] ?? 0;
        // From 30000 earned, three exchanges at 9900 leave 300, and a fourth is refused. `once`
        // doesn't remember the `false`, so the same key can succeed later.
        if (account.earned - account.exchanged < cost) return false;
        account.exchanged += cost;
        account.tier = body.target_tier;
        pay(call, 'exchange', body.target_tier);
        return true;
      });
      const remaining_credits = account.earned - account.exchanged;
      return isPaid
        ? { body: { ok: true, data: { remaining_credits } } }
        : { status: 402, body: {} };
    },
  ],
];
