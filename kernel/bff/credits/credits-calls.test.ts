/*
 * Runs the credit calls against the fake server as a signed-in user and checks how their answers
 * are read. Where something is bought or paid, a refusal must be told apart from an unknown
 * outcome, because the payment may have gone through in the latter case. The later tests turn to
 * missing fields, rows that are left out, and the body sent to change a setting.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { fetchMyActiveSubscriptions } from './app-subscriptions';
import { askCloudService } from './cloud-service-order';
import { fetchCreatorEarnings } from './creator-earnings';
import { CREDITS_PATH } from './credits-path';
import { fetchAllEconomicConfigItems, updateEconomicConfig } from './economic-config-console';
import { confirmRecharge } from './recharge';
import { exchangeCreditsForVip, purchaseMicroAppWithCredits } from './spend-credits';

/**
 * The body of the latest request, looked up anew at each call; undefined while nothing has been
 * sent.
 */
const sent = () => server.received.at(-1)?.body;

beforeEach(() => signInAs('ana'));

// The status alone doesn't settle the outcome: a 200 with `ok: false` is a refusal, and so is a
// 402, but a 504 leaves it open. An empty answer is a yes, whereas a page of HTML says neither yes
// nor no.
test.each<[string, unknown, number, object]>([
  ['names the rest', { data: { remaining_balance: 980 } }, 200, { remainingBalance: 980 }],
  ['says nothing', '', 200, {}],
  ['says no', { ok: false }, 200, { paid: 'refused', error: 'Purchase request failed' }],
  [
    'says no inside',
    { ok: true, data: { success: false, message: 'This app is yours' } },
    200,
    { paid: 'refused', error: 'This app is yours' },
  ],
  [
    'wants money',
    { detail: 'Too few credits' },
    402,
    { paid: 'refused', error: 'Too few credits' },
  ],
  ['never came', {}, 0, { paid: 'unknown', error: 'Purchase request failed' }],
  ['gave up waiting', {}, 504, { paid: 'unknown', error: 'Purchase request failed' }],
  ['is a page', '<p>Sign in to our Wi-Fi</p>', 200, { paid: 'unknown' }],
])('a purchase whose answer %s', async (_, body, status, outcome) => {
  // 0 is no real status: no answer is set up then, which plays the request that got none.
  if (status > 0) server.answer(`${CREDITS_PATH}/purchase-app`, body, status);
  // A row that names `paid` expects a failure, so success follows from the row itself.
  const success = !('paid' in outcome);
  expect(await purchaseMicroAppWithCredits('app_x', 300)).toMatchObject({ success, ...outcome });
  // The request is the same whatever comes back, and the call adds the `annual` type by itself.
  expect(sent()).toEqual({ app_id: 'app_x', price_credits: 300, subscription_type: 'annual' });
});

test('a recharge that may have been paid is no refusal', async () => {
  const path = `${CREDITS_PATH}/recharge/confirm`;
  const confirm = () => confirmRecharge('ri_1', 'google_play');
  // No answer is set up yet, so nothing tells whether the payment went through.
  expect(await confirm()).toBe('unknown');
  server.answer(path, { ok: true, data: { success: false } });
  expect(await confirm()).toBe('refused');
  server.answer(path, '');
  expect(await confirm()).toBe('done');
});

test('a cloud service is bought by an exact yes alone', async () => {
  const path = `${CREDITS_PATH}/purchase-cloud-service`;
  const order = {
    ...{ idempotencyKey: 'k1', appId: 'app_x', serviceKey: 'spotlight_pin' },
    ...{ costCredits: 180, periodDays: 7 },
  };
  server.answer(path, { success: true, order_id: 'svc_1', remaining_balance: 20 });
  // The answer doesn't say what was spent, so the 180 comes from the price in the order.
  const receipt = { orderId: 'svc_1', creditsSpent: 180, remainingBalance: 20 };
  expect(await askCloudService(order)).toEqual({ ok: true, value: receipt });
  server.answer(path, { success: false, detail: 'Not enough credits' });
  const refusal = { reason: 'refused', error: 'Not enough credits' };
  expect(await askCloudService(order)).toMatchObject({ failure: refusal });
  // An order id without `success: true` is no yes, but no refusal either, hence `unreadable`. An
  // empty answer, enough for the recharge above, would not do here.
  server.answer(path, { order_id: 'svc_2' });
  expect(await askCloudService(order)).toMatchObject({ failure: { reason: 'unreadable' } });
});

test('an exchange without a date has succeeded all the same', async () => {
  server.answer(`${CREDITS_PATH}/exchange-vip`, { remaining_credits: 100 });
  // `toEqual` skips undefined keys, so the date may be missing or undefined.
  expect(await exchangeCreditsForVip('pro')).toEqual({ success: true, remainingCredits: 100 });
});

test('fields that are missing read as nothing, and a row that is none is left out', async () => {
  // The total is there but the available balance isn't, and that makes the whole answer null.
  server.answer(`${CREDITS_PATH}/creator-earnings`, { total_earned_credits: 12 });
  expect(await fetchCreatorEarnings()).toBeNull();
  server.answer(`${CREDITS_PATH}/creator-earnings`, {
    total_earned_credits: '12',
    available_balance: 5,
    recent_records: [null, { amount: 3 }],
  });
  expect(await fetchCreatorEarnings()).toMatchObject({
    totalEarnedCredits: 0,
    recentRecords: [{ amount: 3, kind: 'annual_fee_share' }],
  });
  // Subscriptions do take numbers as text and ids as numbers, unlike the earnings above, where
  // `'12'` read as 0.
  server.answer(`${CREDITS_PATH}/my-subscriptions`, { items: [{ id: 7, credits_paid: '30' }] });
  const { items, count } = await fetchMyActiveSubscriptions();
  expect(items[0]).toMatchObject({ id: '7', creditsPaid: 30, status: 'active' });
  expect(count).toBe(1);
  // A value of 0 has to survive as a real setting and not pass for a missing one. The row names no
  // type, so `number` comes from the reading.
  server.answer(`${CREDITS_PATH}/config`, { configs: [{ config_key: 'a', config_value: 0 }] });
  expect((await fetchAllEconomicConfigItems()).items[0]).toMatchObject({
    configValue: 0,
    valueType: 'number',
    periodUnit: null,
  });
  // Something other than a list under `configs` ends as an empty list for the caller, without an
  // error.
  server.answer(`${CREDITS_PATH}/config`, { configs: 'none' });
  expect(await fetchAllEconomicConfigItems()).toEqual({ items: [], count: 0 });
});

test('a setting is changed by its value alone', async () => {
  // The slash in the key has to arrive encoded; a plain one would ask for a path that has no
  // answer here.
  server.answer(`${CREDITS_PATH}/config/a%2Fb`, {});
  expect(await updateEconomicConfig('a/b', 7)).toEqual({ success: true });
  expect(sent()).toEqual({ config_value: 7 });
});
