/*
 * Sells apps and cloud services for credits and reports what makers have earned. Both purchases
 * follow one order: check the request, debit the buyer, then record a subscription in the buyer's
 * purse. The remaining routes read those purses, so a purchase shows up in them at once.
 */
import { Hono } from 'hono';
import { asPayer, asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import type { Purses } from '../purses.ts';

const CREDITS = '/api/v1/lumekit/credits';
const DAY_SECONDS = 86_400;
/** Others are services for an app. */
const LICENCES = ['annual', 'monthly'];

/** Micro-apps that are paid for with credits, and what their makers get of it. */
export function appIncome(platform: Platform): Hono {
  const service = new Hono();
  const { purses, shelf } = platform;

  service.post(
    `${CREDITS}/purchase-app`,
    asPayer(platform, async (account, context) => {
      const { app_id, price_credits, subscription_type } = await readBody(context);
      const app = shelf.find(app_id);
      if (!app) return refuse(context, 422, 'There is no such app');
      const price = app.price_credits ?? 0;
      // The negated comparison also refuses a missing or unreadable offer, since NaN is not >=
      // anything. The offer is only a lower limit: whoever offers 10 for an app of 8 pays 8.
      if (!(Number(price_credits) >= price)) {
        return refuse(context, 422, `This app costs ${price} credits`);
      }
      // The debit must succeed before the maker earns anything or a licence is written; a refusal
      // here leaves both untouched.
      if (!purses.move(account, 'debit', price, 'app_purchase')) {
        return refuse(context, 402, 'There are not enough credits');
      }
      const maker = platform.accounts.withId(app.creator_user_id);
      if (maker) purses.earn(maker, price);
      // Whatever is not exactly 'monthly' counts as annual, a missing type included.
      const isMonthly = subscription_type === 'monthly';
      const [type, days] = isMonthly ? (['monthly', 30] as const) : (['annual', 365] as const);
      subscribe(purses.of(account), app.app_id, type, price, days);
      return found(context, { remaining_balance: purses.creditsOf(account) });
    }),
  );

  // This answer comes without an envelope, even when it is a refusal.
  service.post(
    `${CREDITS}/purchase-cloud-service`,
    asPayer(platform, async (account, context) => {
      const { app_id, service_key, cost_credits, period_days } = await readBody(context);
      if (typeof app_id !== 'string' || typeof service_key !== 'string') {
        return refuse(context, 422, 'Which service, and for which app?');
      }
      const price = Number(cost_credits);
      // The price test runs first, so zero, negative and unreadable prices never reach the purse.
      if (!(price >= 1) || !purses.move(account, 'debit', price, 'cloud_service')) {
        return context.json({ success: false, detail: 'Not enough credits' });
      }
      // The service key takes the place of the licence type in the same list of subscriptions.
      const held = subscribe(purses.of(account), app_id, service_key, price, Number(period_days));
      return context.json({
        success: true,
        order_id: `svc_${held.id}`,
        credits_spent: price,
        remaining_balance: purses.creditsOf(account),
        expires_at: held.expires_at,
      });
    }),
  );

  service.get(
    `${CREDITS}/my-subscriptions`,
    asUser(platform, (account, context) =>
      found(context, { items: purses.of(account).subscriptions }),
    ),
  );

  service.get(
    `${CREDITS}/user-subscription/:app`,
    asUser(platform, (account, context) => {
      const { subscriptions } = purses.of(account);
      // Cloud services lie in the same list, so without this filter a service bought for an app
      // would pass for a licence to it. Expiry is not looked at.
      const licences = subscriptions.filter((held) => LICENCES.includes(held.subscription_type));
      const subscribed = licences.some((held) => held.app_id === context.req.param('app'));
      return found(context, { subscribed });
    }),
  );

  service.get(
    `${CREDITS}/creator-earnings`,
    asUser(platform, (account, context) => {
      const total = purses.earnedBy(account);
      // Rounding down one share and subtracting it from the total keeps the sum exact: 10 credits
      // split into 2 and 8.
      const fromAi = Math.floor(total / 4);
      const app = shelf.apps.find(({ creator_user_id }) => creator_user_id === account.id);
      const rows = [
        { id: 'e2', amount: fromAi, kind: 'ai_call_share', daysAgo: 3 },
        { id: 'e1', amount: total - fromAi, kind: 'annual_fee_share', daysAgo: 8 },
      ];
      // Records of nothing are dropped: a total of 3 leaves only the annual record. For an account
      // without apps, app_id and app_name are undefined and so vanish from the JSON.
      return found(context, {
        total_earned_credits: total,
        annual_fee_earnings: total - fromAi,
        ai_call_earnings: fromAi,
        available_balance: total - purses.of(account).exchanged,
        recent_records: rows
          .filter(({ amount }) => amount > 0)
          .map(({ daysAgo, ...row }) => ({
            ...row,
            app_id: app?.app_id,
            app_name: app?.title,
            created_at: new Date(Date.now() - daysAgo * DAY_SECONDS * 1000).toISOString(),
          })),
      });
    }),
  );

  return service;
}

function subscribe(
  { subscriptions }: ReturnType<Purses['of']>,
  app_id: string,
  subscription_type: string,
  credits_paid: number,
  days: number,
) {
  // Seconds, not milliseconds, as DAY_SECONDS is added to it: 30 days end 2,592,000 later.
  const now = Math.floor(Date.now() / 1000);
  const held = {
    id: `s${subscriptions.length + 1}`,
    app_id,
    subscription_type,
    credits_paid,
    starts_at: now,
    expires_at: now + days * DAY_SECONDS,
    status: 'active' as const,
    remaining_days: days,
  };
  // Newest first. The id was taken from the length before this, so the first one is s1; removing
  // entries would make ids repeat.
  subscriptions.unshift(held);
  return held;
}
