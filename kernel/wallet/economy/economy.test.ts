/*
 * Checks how settings from the server change prices, access to micro-apps and the names shown. All
 * of it reads one shared store, so what a test lays over the defaults has to be taken away before
 * the next one. The tests that move the time need Jest's fake clock.
 */
import { economicConfigStore } from './config-store';
import { getLocalizedConfigItem, resolveEconomicConfigDisplayName } from './config-texts';
import { creditsToUsd, getCreditsPerUsd, usdToCredits } from './conversions';
import { evaluateMicroAppAccess } from './micro-app-access';

const RATE = 'tokenomics.credits_per_usd';

beforeEach(() => economicConfigStore.resetToDefaults());

// 0.015 dollars make 1.5 credits and round up to 2. What is negative or not a number costs 0.
test.each([
  [0.015, 2],
  [1.1, 110],
  [-1, 0],
  [Number.NaN, 0],
])('%s dollars are %s credits', (usd, credits) => {
  expect(usdToCredits(usd)).toBe(credits);
});

test.each([
  [150, 1.5],
  [1, 0.01],
  [0, 0],
])('%s credits are %s dollars', (credits, usd) => {
  expect(creditsToUsd(credits)).toBe(usd);
});

test('a setting of the server holds in its time only, and the built-in one before', () => {
  const effectiveFrom = new Date(Date.now() + 1000).toISOString();
  // The last three entries have no key. They are passed over and don't stop the record before them
  // from being applied.
  economicConfigStore.applyRemoteConfigs([{ key: RATE, value: 120, effectiveFrom }, null, {}, 'x']);
  expect([usdToCredits(1), economicConfigStore.getString(RATE)]).toEqual([100, '100']);
  // Now equals effectiveFrom exactly, and the value already holds: both bounds belong to its time.
  jest.setSystemTime(Date.now() + 1000);
  expect(usdToCredits(1)).toBe(120);
});

// Null and the empty text are dropped before they reach the store. 0 and -5 are stored as numbers,
// and it is the check for a rate above zero that turns them down.
test.each([null, '', ' ', 'abc', Number.NaN, 0, -5])('a rate of %p breaks no price', (value) => {
  economicConfigStore.applyRemoteConfigs([{ key: RATE, value }]);
  expect(getCreditsPerUsd()).toBe(100);
});

test('a setting that only the server knows has no default to fall back to', () => {
  const key = 'services.custom_domain_annual_credits';
  expect([economicConfigStore.getNumber(key, 500), economicConfigStore.getNumber(key)]).toEqual([
    500, 0,
  ]);
  // The time of this value is over and the record brings no default, so the caller's 500 counts.
  economicConfigStore.applyRemoteConfigs([{ key, value: '300', effectiveTo: '2020-01-01' }]);
  expect(economicConfigStore.getNumber(key, 500)).toBe(500);
  // An empty bound is let through where other empty fields are dropped. It lifts the end, and the
  // '300' from the earlier record holds again.
  economicConfigStore.applyRemoteConfigs([{ key, effectiveTo: null }]);
  expect(economicConfigStore.getNumber(key, 500)).toBe(300);
});

// -4 counts as a price of 0. For 3 dollars plus (2) is too low, so pro (5) is recommended; for 60
// max (50) is too low, so it is ultra; 150 is above every quota. NaN fails each comparison, so
// nothing opens. 'constructor' must not find an inherited property as its quota.
test.each([
  ['free', 0, false, { isVipFree: true, canOpenDirectly: true }],
  ['max', -4, false, { isVipFree: true, canOpenDirectly: true }],
  ['plus', 1.5, false, { isVipFree: true, canOpenDirectly: true, quotaCredits: 200 }],
  [
    'free',
    3,
    false,
    { canOpenDirectly: false, requiredCredits: 300, recommendedUpgradeTier: 'pro' },
  ],
  ['pro', 60, false, { requiredCredits: 6000, recommendedUpgradeTier: 'ultra' }],
  ['ultra', 150, false, { requiredCredits: 15000, recommendedUpgradeTier: null }],
  ['free', 3, true, { isPurchased: true, isVipFree: false, canOpenDirectly: true }],
  ['ultra', Number.NaN, false, { canOpenDirectly: false, requiredCredits: 0 }],
  ['constructor', 1, false, { quotaUsd: 0, canOpenDirectly: false }],
])('a member of %s and an app for %s dollars (bought: %s)', (tier, price, bought, access) => {
  expect(evaluateMicroAppAccess(tier, price, bought)).toMatchObject(access);
});

test('names come in the language of the console, else in English', () => {
  const name = (locale?: string) => resolveEconomicConfigDisplayName(RATE, locale);
  expect([name('zh-TW'), name('zh-mo'), name('de'), name()]).toEqual([
    '每美元算力',
    '每美元算力',
    'Credits Per USD',
    'Credits Per USD',
  ]);
  // No built-in row has the key 'x', so the item's own words are shown.
  const own = { key: 'x', displayNameZh: '名', displayNameEn: 'N', descriptionZh: '述' } as never;
  expect(getLocalizedConfigItem(own, 'zh-Hant')).toEqual({ displayName: '名', description: '述' });
});
