/*
 * Follows the shared catalog from its built-in state through a server answer to a failed read; the
 * steps build on each other, so their order matters.
 */
import { MEMBERSHIP_PLANS, POWER_CREDIT_PACKS } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { server } from '@/testing/fake-server';
import { hydratePayCatalog, payCatalog } from './pay-catalog';

test('what is on sale is built in until the server names its own, which a failure does not take back', async () => {
  await hydratePayCatalog();
  const builtIn = { packs: POWER_CREDIT_PACKS, plans: MEMBERSHIP_PLANS, channels: [] };
  expect(payCatalog.get()).toEqual(builtIn);

  const plan = { id: 'vip.pro.year', price_cny: 10, price_usd: 2 };
  server.answer('/api/v1/payments/options', { plans: [plan], channels: ['google_play'] });
  // Two calls at once share one request. With the one from the first hydration that makes the two
  // counted below.
  await Promise.all([hydratePayCatalog(), hydratePayCatalog()]);
  const told = payCatalog.get();
  expect(told).toMatchObject({ plans: [{ id: plan.id, priceUsd: 2 }], channels: ['google_play'] });
  expect(told.packs).toBe(POWER_CREDIT_PACKS);
  const asked = server.received.filter(({ path }) => path.startsWith('/api/v1/payments/options'));
  expect(asked).toHaveLength(2);

  server.reset();
  await hydratePayCatalog();
  // The very same object: a failed read does not set the cell at all.
  expect(payCatalog.get()).toBe(told);
});
