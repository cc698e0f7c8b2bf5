/*
 * Checks the prices of the services, the names of subscriptions and the recovery of an order whose
 * answer was lost. The first two need no more than the catalog, the settings and the texts. The
 * last one signs a user in and lets the fake server fail, to see that the marks taken before a
 * purchase tell a new row from an old one.
 */
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { subscriptionName } from '@/kernel/market/subscriptions/service-name';
import { economicConfigStore } from '@/kernel/wallet/economy/config-store';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { purchaseCloudServiceWithCredits } from './order-service';
import { CLOUD_SERVICES_CATALOG, getEffectiveServicePricing } from './services';

const CREDITS = '/api/v1/lumekit/credits';

// The costs stand in the order of the catalog, so a new or moved service changes each row. Halves
// go up: 50 at 5% off is 47.5 and costs 48, at 15% off 42.5 and costs 43.
test.each([
  ['free', [500, 100, 300, 50, 200, 200]],
  ['plus', [475, 95, 285, 48, 190, 190]],
  ['pro', [450, 90, 270, 45, 180, 180]],
  ['max', [425, 85, 255, 43, 170, 170]],
  ['ultra', [400, 80, 240, 40, 160, 160]],
] as const)('for the tier %s the services cost %j', (tier, costs) => {
  const costOf = (service: (typeof CLOUD_SERVICES_CATALOG)[number]) =>
    getEffectiveServicePricing(service, tier).finalCost;
  expect(CLOUD_SERVICES_CATALOG.map(costOf)).toEqual(costs);
});

test('a cost that the platform has set counts, and nothing goes for nothing', () => {
  const configKey = 'services.test';
  // The set 70 wins over the default of 500, while a set 0 is raised to the least cost of 1.
  const costs = [70, 0].map((value) => {
    economicConfigStore.applyRemoteConfigs([{ key: configKey, value }]);
    return getEffectiveServicePricing({ configKey, defaultCost: 500 }).finalCost;
  });
  // The store is shared by the whole module, so it is reset before the check, which may throw.
  economicConfigStore.resetToDefaults();
  expect(costs).toEqual([70, 1]);
});

// The second type holds both "annual" and the key of a service, and the service has to win. Types
// that match nothing, the empty one among them, get the general name.
test.each([
  ['annual', 'Annual License'],
  ['annual_custom_domain', 'Custom Domain & CDN'],
  ['svc.source_export.v2', 'Source Code Export'],
  ['monthly', 'Cloud Service'],
  ['', 'Cloud Service'],
])('a subscription of the type "%s" is called %s', (type, name) => {
  expect(subscriptionName(MARKET_TEXTS.english.subscriptions.serviceLabels, type)).toBe(name);
});

test('a lost order is not taken for an earlier one of the same service', async () => {
  const [service] = CLOUD_SERVICES_CATALOG;
  if (!service) throw new Error('There are no services');
  signInAs('gil');
  // Same app and same service as the order below, so only its mark can tell the two apart.
  const earlier = { id: 's1', app_id: 'app_x', subscription_type: service.key, expires_at: 5 };
  let isReached = false;
  let rows = [earlier];
  server.answer(`${CREDITS}/balance`, { balance: 900 });
  server.answer(MEMBERSHIP_PATH, { tier: 'pro' });
  server.responders.set(`${CREDITS}/my-subscriptions`, () => ({ body: { items: rows } }));
  server.responders.set(`${CREDITS}/purchase-cloud-service`, () => {
    // The server has sold the service, yet the answer still gets lost: the new row is the only
    // trace of the purchase.
    if (isReached) rows = [{ ...earlier, id: 's2', expires_at: 9 }, earlier];
    throw new TypeError('Network request failed');
  });
  const order = () => purchaseCloudServiceWithCredits({ appId: 'app_x', service, cost: 450 });
  expect(await order()).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  isReached = true;
  await jest.advanceTimersByTimeAsync(60_000);
  // The row s2 is not among the marks noted beforehand, so it counts as the order, although the
  // request failed again.
  expect(await order()).toEqual({ ok: true, value: 'ordered' });
});
