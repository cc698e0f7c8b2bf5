import { server } from '@/testing/fake-server';
import { fetchMyActiveSubscriptions } from './app-subscriptions';
import { fetchCreatorEarnings } from './creator-earnings';
import { fetchAllEconomicConfigItems, updateEconomicConfig } from './economic-config-console';
import { CREDITS_PATH, exchangeCreditsForVip, purchaseMicroAppWithCredits } from './spend-credits';

const sent = () => server.received.at(-1)?.body;

test.each([
  [
    'names the rest',
    { ok: true, data: { remaining_balance: 980 } },
    200,
    { success: true, remainingBalance: 980 },
  ],
  ['says nothing', '', 200, { success: true }],
  ['says no', { ok: false }, 200, { success: false, error: 'Purchase request failed' }],
  [
    'says no inside',
    { ok: true, data: { success: false } },
    200,
    { success: false, error: 'Purchase request failed' },
  ],
  ['wants money', {}, 402, { success: false, error: 'Purchase request failed' }],
])('a purchase whose answer %s', async (_, body, status, outcome) => {
  server.answer(`${CREDITS_PATH}/purchase-app`, body, status);
  expect(await purchaseMicroAppWithCredits('app_x', 300)).toEqual(outcome);
  expect(sent()).toEqual({ app_id: 'app_x', price_credits: 300, subscription_type: 'annual' });
});

test('an exchange without a date has succeeded all the same', async () => {
  server.answer(`${CREDITS_PATH}/exchange-vip`, { remaining_credits: 100 });
  expect(await exchangeCreditsForVip('pro')).toEqual({ success: true, remainingCredits: 100 });
});

test('fields that are missing read as nothing, and a row that is none is left out', async () => {
  server.answer(`${CREDITS_PATH}/creator-earnings`, {
    total_earned_credits: '12',
    recent_records: [null, { amount: 3 }],
  });
  expect(await fetchCreatorEarnings()).toMatchObject({
    totalEarnedCredits: 0,
    recentRecords: [{ amount: 3, kind: 'annual_fee_share' }],
  });
  server.answer(`${CREDITS_PATH}/my-subscriptions`, { items: [{ id: 7, credits_paid: '30' }] });
  const { items, count } = await fetchMyActiveSubscriptions();
  expect(items[0]).toMatchObject({ id: '7', creditsPaid: 30, status: 'active' });
  expect(count).toBe(1);
  server.answer(`${CREDITS_PATH}/config`, { configs: [{ config_key: 'a', config_value: 0 }] });
  expect((await fetchAllEconomicConfigItems()).items[0]).toMatchObject({
    configValue: 0,
    valueType: 'number',
    periodUnit: null,
  });
  server.answer(`${CREDITS_PATH}/config`, { configs: 'none' });
  expect(await fetchAllEconomicConfigItems()).toEqual({ items: [], count: 0 });
});

test('a setting is changed by its value alone', async () => {
  server.answer(`${CREDITS_PATH}/config/a%2Fb`, {});
  expect(await updateEconomicConfig('a/b', 7)).toEqual({ success: true });
  expect(sent()).toEqual({ config_value: 7 });
});
