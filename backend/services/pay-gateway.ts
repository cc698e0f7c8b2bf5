import { Hono } from 'hono';
import { asUser, readBody, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { shortProductId } from '../products.ts';

const PAYMENTS = '/api/v1/payments';
const PROVIDERS = ['google_play', 'apple_iap'];

/** Orders for money: announced before the payment, confirmed by its proof. It answers without an envelope. */
export function payGateway(platform: Platform): Hono {
  const service = new Hono();
  const { orders } = platform;
  /** Of the phones' stores: the same purchase pays once, however often its proof is handed in. */
  const used = new Set<string>();

  service.post(
    `${PAYMENTS}/orders`,
    asUser(platform, async (account, context) => {
      const { channel, product_id, surface } = await readTexts(context);
      if (!channel || !product_id || !surface) return refuse(context, 422, 'create_failed');
      return context.json(orders.create(account, channel, product_id));
    }),
  );

  service.get(
    `${PAYMENTS}/orders`,
    asUser(platform, (account, context) => {
      const size = Number(context.req.query('size') ?? 20);
      const page = Number(context.req.query('page') ?? 1);
      const status = context.req.query('status');
      const all = orders.of(account).filter((order) => !status || order.status === status);
      const items = all.slice((page - 1) * size, page * size);
      return context.json({ items, total: all.length, page, size });
    }),
  );

  service.get(
    `${PAYMENTS}/orders/:id`,
    asUser(platform, (account, context) => {
      const order = orders.of(account).find(({ id }) => String(id) === context.req.param('id'));
      return order ? context.json(order) : refuse(context, 404, 'order_not_found');
    }),
  );

  service.post(
    `${PAYMENTS}/orders/:id/confirm`,
    asUser(platform, async (account, context) => {
      const { evidence } = await readTexts(context);
      const order = orders.of(account).find(({ id }) => String(id) === context.req.param('id'));
      if (!order) return refuse(context, 404, 'order_not_found');
      const proof = readProof(evidence);
      const isProven = Object.keys(proof).length > 0;
      const isSpent = order.status !== 'paid' && used.has(proof.purchaseToken ?? '');
      if (!isProven || isSpent || !orders.settle(account, order)) {
        return refuse(context, 400, 'verify_failed');
      }
      if (proof.purchaseToken) used.add(proof.purchaseToken);
      return context.json(order);
    }),
  );

  service.post(
    `${PAYMENTS}/restore`,
    asUser(platform, async (account, context) => {
      const { provider, evidence } = await readBody(context);
      if (!PROVIDERS.includes(String(provider)) || !Array.isArray(evidence)) {
        return refuse(context, 400, 'restore_failed');
      }
      for (const ticket of evidence) {
        const { purchaseToken, productId = '' } = readProof(String(ticket));
        if (!purchaseToken || used.has(purchaseToken)) continue;
        used.add(purchaseToken);
        const channel = provider === 'apple_iap' ? 'apple' : 'google';
        orders.settle(account, orders.create(account, channel, shortProductId(productId)));
      }
      const paid = orders.of(account).filter(({ status }) => status === 'paid');
      const owned = paid.map(({ product_id }) => product_id);
      const isMembership = (id: string) => id.startsWith('vip.');
      return context.json({ owned_product_ids: [...new Set(owned.filter(isMembership))] });
    }),
  );
  return service;
}

/** A JSON text of what a store or a cashier has given for the payment. */
function readProof(evidence = ''): { purchaseToken?: string; productId?: string } {
  try {
    return Object(JSON.parse(evidence));
  } catch {
    return {};
  }
}
