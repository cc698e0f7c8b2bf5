/*
 * Checks how products from the server become the packs and plans that the app sells. Raw answers
 * go through the parser, which sorts them, drops what is not on sale and lays the app's own bonus
 * and text keys under the server's prices. The fetch test runs the same path through the fake
 * server and watches which services are asked. The last tests cover the packs of the phone's store
 * and the choice of a plan by a loosely written id.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { server } from '@/testing/fake-server';
import { overlayPacks, pickId } from './catalog-overlay';
import { fetchPayCatalog } from './fetch-pay-catalog';
import { MEMBERSHIP_PLANS, POWER_CREDIT_PACKS } from './packs-and-plans';
import { parsePayCatalog } from './parse-pay-catalog';

/**
 * One price is a number and the other a text; both have to come out as numbers, 10 and 1.5.
 */
const prices = { price_cny: 10, price_usd: '1.5' };
const pack = { id: 'p', credits: 700, ...prices };
const plan = { id: 'vip.pro.year', ...prices };

test('every product has its texts', () => {
  const keys = [
    ...POWER_CREDIT_PACKS.map(({ tagKey }) => tagKey),
    ...MEMBERSHIP_PLANS.flatMap(({ titleKey, featureKeys }) => [titleKey, ...featureKeys]),
  ];
  // Comparing the keys that are left with an empty list makes a failure show which texts are
  // missing.
  expect(keys.filter((key) => !key || !(key in CHECKOUT_TEXTS.english.pay))).toEqual([]);
});

test.each([
  ['a pack by its name', { id: 'credits.5000', ...prices }, ['credits.5000'], []],
  ['a plan by its name', plan, [], ['vip.pro.year']],
  ['a plan with a period', { ...plan, id: 'x', tier: 'MAX', period: 'monthly' }, [], ['x']],
  ['a plan without a period', { ...plan, id: 'vip.pro' }, [], []],
  ['a free plan', { ...plan, id: 'vip', tier: 'free', period: 'monthly' }, [], []],
  ['other money', { ...pack, currency: 'CNY' }, ['p'], []],
  ['points', { ...pack, currency: 'Points' }, [], []],
  ['no price', { id: 'p', credits: 700 }, [], []],
  ['what somebody bought', { ...pack, status: 'Captured' }, [], []],
  ['a receipt', { ...pack, purchase_token: 't' }, [], []],
])('%s on sale', (_, product, packs, plans) => {
  // The product is sent twice and expected once, so each row also checks that a repeated id is
  // dropped.
  const catalog = parsePayCatalog({ ok: true, data: [product, product] });
  expect((catalog?.packs ?? []).map(({ id }) => id)).toEqual(packs);
  expect((catalog?.plans ?? []).map(({ id }) => id)).toEqual(plans);
});

test('a product of ours keeps its bonus and its texts, at the price of the server', () => {
  const products = [{ id: 'credits.5000', bonus_credits: 1, title: 'x', ...prices }, plan];
  // A channel may be a plain text or a record with an id. The second "stripe" and the number 1
  // fall away, and the order of first mention stays.
  const catalog = parsePayCatalog({ products, channels: ['stripe', { id: 'antom' }, 'stripe', 1] });
  const price = { priceCny: 10, priceUsd: 1.5 };
  // The server's bonus of 1 and its title "x" must not get through: only its id and its prices
  // replace those of the app's own product.
  expect(catalog).toEqual({
    packs: [{ ...POWER_CREDIT_PACKS[1], ...price, id: 'credits.5000' }],
    plans: [{ ...MEMBERSHIP_PLANS[3], ...price, id: 'vip.pro.year' }],
    channels: ['stripe', 'antom'],
  });
});

test('the services are asked in turn until packs and plans are there', async () => {
  server.answer('/api/v1/payments/options?surface=android_app', { packs: [pack] });
  // The plan in this answer does not count because of ok: false. After two answers there are packs
  // but no plans, so the third service is asked as well.
  server.answer('/api/v1/payments/catalog', { ok: false, plans: [plan] });
  server.answer('/api/v1/membership/catalog', { plans: [plan] });
  const catalog = await fetchPayCatalog();
  expect([catalog?.packs.length, catalog?.plans.length]).toEqual([1, 1]);
  // The query is cut off, since here only the order of the paths matters.
  expect(server.received.map(({ path }) => path.split('?')[0])).toEqual([
    '/api/v1/payments/options',
    '/api/v1/payments/catalog',
    '/api/v1/membership/catalog',
  ]);
  expect(server.received[0]?.headers['X-Pay-Tenant']).toBe('orvanta');
});

test('the store of the phone sells only the packs that it knows', () => {
  const [known] = POWER_CREDIT_PACKS;
  // No pack of the store has 700 credits, so "p" is dropped; 1000 credits match the first known
  // pack, which takes over the id "p2" and its prices.
  const { packs = [] } = parsePayCatalog([pack, { ...prices, id: 'p2', credits: 1000 }]) ?? {};
  expect(overlayPacks(packs)).toEqual([{ ...known, id: 'p2', priceCny: 10, priceUsd: 1.5 }]);
  // With no match at all the app's own list comes back, as the very same array and not a copy.
  expect(overlayPacks(packs.slice(0, 1))).toBe(POWER_CREDIT_PACKS);
});

test.each([
  ['PRO_MONTH', 'pro_month'],
  ['plan_pro_yearly', 'pro_year'],
  ['max_year', 'plus_month'],
  [undefined, 'plus_month'],
])('of the plans %s means %s', (wanted, id) => {
  // Case, a leading "plan_" and "yearly" for "year" make no difference. No "max" is among the ids,
  // so "max_year" ends at the fallback, as does a missing wish.
  expect(pickId(['pro_year', 'plus_month', 'pro_month'], wanted, 'plus_month')).toBe(id);
});
