import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { PACKS, PLANS } from '../products.ts';

const CREDITS = '/api/v1/lumekit/credits';
const MONTH_MS = 30 * 86_400_000;

/** An account's compute credits: what there is, where it went, and what turns into credits or out of them. */
export function credits(platform: Platform): Hono {
  const service = new Hono();
  const { purses } = platform;
  const intents = new Map<string, { buyer: string; credits: number }>();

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
    `${CREDITS}/recharge/intent`,
    asUser(platform, async (account, context) => {
      const { packId } = await readBody(context);
      const pack = PACKS.find(({ id }) => id === packId);
      if (!pack) return refuse(context, 404, 'There is no such pack');
      const intentId = `ri_${randomUUID().slice(0, 8)}`;
      intents.set(intentId, { buyer: account.id, credits: pack.credits });
      return found(context, { intentId });
    }),
  );

  service.post(
    `${CREDITS}/recharge/confirm`,
    asUser(platform, async (account, context) => {
      const { intentId } = await readBody(context);
      const intent = intents.get(String(intentId));
      if (intent?.buyer !== account.id) return refuse(context, 404, 'There is no such recharge');
      intents.delete(String(intentId));
      purses.move(account, 'credit', intent.credits, 'recharge');
      return found(context, {});
    }),
  );

  service.post(
    `${CREDITS}/exchange-vip`,
    asUser(platform, async (account, context) => {
      const { target_tier, duration_months } = await readBody(context);
      const months = Number(duration_months);
      const plan = PLANS.find(({ tier, period }) => tier === target_tier && period === 'monthly');
      if (!plan || !(months >= 1)) return refuse(context, 422, 'There is no such membership');
      const price = Math.round(plan.price_usd * 100) * months;
      if (!purses.move(account, 'debit', price, 'vip_exchange')) {
        return refuse(context, 402, 'There are not enough credits');
      }
      const endsAt = new Date(Date.now() + months * MONTH_MS).toISOString();
      purses.of(account).membership = {
        tier: target_tier,
        status: 'active',
        period: 'monthly',
        renews_at: endsAt,
      };
      return found(context, {
        remaining_credits: purses.creditsOf(account),
        vip_expires_at: endsAt,
      });
    }),
  );
  return service;
}
