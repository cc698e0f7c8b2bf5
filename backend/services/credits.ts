/*
 * Shows an account's balance and movements, and turns earned credits into months of membership.
 * The exchange works on the purse itself: it raises the sum already exchanged and replaces the
 * membership, without a movement of its own.
 */
import { Hono } from 'hono';
import { asPayer, asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const CREDITS = '/api/v1/lumekit/credits';
const MONTH_MS = 30 * 86_400_000;
/** A month of each membership, in what was earned. */
const EXCHANGE_PRICES = new Map<unknown, number>([
  ['plus', 990],
  ['pro', 2990],
  ['max', 9900],
]);

/** An account's compute credits: what there is, where it went, and what turns into credits or out of them. */
export function credits(platform: Platform): Hono {
  const service = new Hono();
  const { purses } = platform;

  service.get(
    `${CREDITS}/balance`,
    asUser(platform, (account, context) =>
      found(context, { balance: purses.creditsOf(account), currency: 'credits' }),
    ),
  );

  service.get(
    `${CREDITS}/ledger`,
    asUser(platform, (account, context) => {
      const limit = Number(context.req.query('limit') ?? 20);
      return found(context, { items: purses.of(account).movements.slice(0, limit) });
    }),
  );

  service.post(
    `${CREDITS}/exchange-vip`,
    asPayer(platform, async (account, context) => {
      const { target_tier, duration_months } = await readBody(context);
      const months = Number(duration_months);
      const monthly = EXCHANGE_PRICES.get(target_tier);
      // Written as a negation so that a duration that isn't a number is refused as well; months <
      // 1 would be false for it and let it pass.
      if (!monthly || !(months >= 1)) return refuse(context, 422, 'There is no such membership');
      const purse = purses.of(account);
      // Someone who earned 3000 and has exchanged 990 can take two months of plus for 1980, which
      // leaves 30. Nothing in the purse is changed until this is known not to be negative.
      const left = purses.earnedBy(account) - purse.exchanged - monthly * months;
      if (left < 0) return refuse(context, 402, 'You have not earned enough credits');
      purse.exchanged += monthly * months;
      const { tier, period, renews_at } = purse.membership;
      // More of the same comes on top.
      const isMore = tier === target_tier;
      // The same tier is extended from its end: with 10 days left, one more month ends in 40 days.
      // If that end has passed, or there is none, time counts from now, as it does for another
      // tier. A date that can't be read becomes 0, because NaN would win in Math.max and make
      // toISOString throw.
      const from = Math.max(Date.now(), isMore ? Date.parse(renews_at ?? '') || 0 : 0);
      const endsAt = new Date(from + months * MONTH_MS).toISOString();
      purse.membership = {
        tier: String(target_tier),
        status: 'active',
        period: isMore ? period : 'monthly',
        renews_at: endsAt,
      };
      return found(context, { remaining_credits: left, vip_expires_at: endsAt });
    }),
  );
  return service;
}
