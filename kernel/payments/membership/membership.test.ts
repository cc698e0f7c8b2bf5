/*
 * Pins down the rules for selling memberships: what a year saves, which plans are held, what a
 * change of plan is called, what a guest has to wait for and how long a renewal date is shown. The
 * tables run against the real plan list, so a changed price or an added plan shows up here as a
 * changed figure or count. Wallets are reduced to the fields that the functions read.
 */
import { MEMBERSHIP_PLANS, type MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import type { StorePurchase } from '@/kernel/payments/store/purchase-ports';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { heldPlanIds, mayHoldSubscription, waitingFor } from './held-plans';
import {
  bestYearlySaving,
  monthlyEquivalent,
  yearlySaving,
  yearlySavingPercent,
} from './plan-savings';
import { reachableTiers, tierActionLabel } from './tier-offers';
import { useRenewalDate } from './use-renewal-date';

const PLANS = MEMBERSHIP_PLANS;

/**
 * Throws on an unknown id, so that a mistyped row fails with its name instead of passing undefined
 * on.
 */
function planOf(id: string): MembershipPlan {
  const plan = PLANS.find((known) => known.id === id);
  if (!plan) throw new Error(id);
  return plan;
}

// The first row by hand: 12 × 9.9 = 118.8 less 99 is 19.8, which is 16.7 per cent and rounds to
// 17, and 99 / 12 is 8.25. A monthly plan has nothing to be compared with, hence three nulls.
test.each([
  ['plus_year', 'USD', 'US$19.8', 17, 'US$8.25'],
  ['plus_year', 'CNY', '¥129', 16, '¥58'],
  ['pro_year', 'USD', 'US$49', 14, 'US$24.92'],
  ['max_year', 'CNY', '¥1,289', 22, '¥392'],
  ['plus_month', 'USD', null, null, null],
])('%s in %s saves %s or %s per cent, and a month of it is %s', (id, currency, ...figures) => {
  const plan = planOf(id);
  expect([
    yearlySaving(plan, PLANS, currency),
    yearlySavingPercent(plan, PLANS, currency),
    monthlyEquivalent(plan, currency),
  ]).toEqual(figures);
});

test('nothing is promised that a year does not save', () => {
  // Exactly twelve monthly prices, so the saving is zero, and zero must read as none.
  const year = { ...planOf('plus_year'), priceCny: 12 * 69, priceUsd: 12 * 9.9 };
  const plans = [planOf('plus_month'), year];
  expect([yearlySaving(year, plans, 'USD'), bestYearlySaving(plans, 'USD')]).toEqual([null, null]);
  // 9.4 per cent.
  const little = { ...year, priceUsd: 12 * 9.9 * 0.906 };
  // Rounds to 9, which is under the least percentage that is shown.
  expect(yearlySavingPercent(little, plans, 'USD')).toBeNull();
  // Without the monthly plan in the list there is nothing to measure the year against.
  expect(yearlySaving(year, [year], 'USD')).toBeNull();
  expect(bestYearlySaving(PLANS, 'USD')).toBe('US$189');
});

// A live tier whose period is 'none' holds both of its plans, so neither is sold again. With
// 'ready' no plan is held, yet a subscription is still possible.
test.each([
  ['pro', 'yearly', 'live', ['pro_year'], true],
  ['pro', 'none', 'live', ['pro_month', 'pro_year'], true],
  ['free', 'none', 'live', [], false],
  ['free', 'none', 'showcase', [], false],
  ['free', 'none', 'ready', [], true],
] as const)('%s %s, %s: held is %j, a subscription %s', (tier, period, source, ids, may) => {
  const wallet = { membershipTier: tier, membershipPeriod: period, membershipSource: source };
  expect([...heldPlanIds(PLANS, wallet)]).toEqual(ids);
  expect(mayHoldSubscription(PLANS, wallet)).toBe(may);
});

// A tier of null stands for one that is not known, and gives the same label and count as 'free'.
test.each([
  [null, 'plus_month', 'upgrade', 8],
  ['free', 'plus_month', 'upgrade', 8],
  ['pro', 'plus_month', 'changeTier', 6],
  ['pro', 'pro_year', 'switchToYearly', 6],
  ['pro', 'pro_month', 'switchToMonthly', 6],
  ['ultra', 'max_year', 'changeTier', 2],
] as const)(
  'to somebody with %s, %s is "%s", and %d plans are no step down',
  (tier, id, key, count) => {
    const texts = MEMBERSHIP_TEXTS.english;
    expect(tierActionLabel(planOf(id), tier, texts)).toBe(texts[key]);
    expect(reachableTiers(PLANS, tier)).toHaveLength(count);
  },
);

// With 200 days left, a month of the same tier would end sooner and has to wait, while a year of
// it would not. With 20 days left, even the month reaches further. A membership that ended
// yesterday holds nothing back.
test.each([
  ['max', 'yearly', 200, true, 'plus_month plus_year pro_month pro_year max_month'],
  ['max', 'monthly', 20, true, 'plus_month plus_year pro_month pro_year'],
  // For an account the server keeps what begins later.
  ['max', 'yearly', 200, false, ''],
  ['max', 'yearly', -1, true, ''],
  ['free', 'none', 0, true, ''],
] as const)(
  '%s %s for %d more days, a guest: %s. Not for sale are %s',
  (tier, period, days, isGuest, ids) => {
    // Counted from now in days of 86,400,000 milliseconds, so that the rows do not age.
    const membershipRenewsAt = new Date(Date.now() + days * 86_400_000).toISOString();
    const wallet = { membershipTier: tier, membershipPeriod: period, membershipRenewsAt };
    const waiting = PLANS.filter((plan) => waitingFor(plan, wallet, isGuest, []) === tier);
    expect(waiting.map(({ id }) => id).join(' ')).toBe(ids);
  },
);

test('a guest waits for the end of what the phone’s store has renewed, whatever this device knows of it', () => {
  const productId = 'cc.orvanta.app.vip.max.month';
  const listed = [{ productId, mark: null } as StorePurchase];
  // The wallet says 'free', so an answer of 'max' can only come from the listed purchase.
  const wallet = { membershipTier: 'free', membershipRenewsAt: null } as const;
  const tiers = ['pro_year', 'max_month', 'max_year'].map((id) =>
    waitingFor(planOf(id), wallet, true, listed),
  );
  // The very plan that runs would be paid for twice.
  expect(tiers).toEqual(['max', 'max', null]);
});

test('a renewal is shown until its day is over', async () => {
  // Months count from 0, so this is one minute to midnight on 22 December. The renewal at 8 that
  // morning is already past but still shown; two minutes later the day is over.
  jest.setSystemTime(new Date(2026, 11, 22, 23, 59));
  const today = new Date(2026, 11, 22, 8).toISOString();
  const { result, rerender } = await renderHookInApp(
    ({ at }: { at: string | null }) => useRenewalDate(at, 'en'),
    { initialProps: { at: today as string | null } },
  );
  expect(result.current).toBe('Dec 22, 2026');
  await pass(120_000);
  expect(result.current).toBeNull();
  for (const at of [null, 'soon']) {
    await rerender({ at });
    expect(result.current).toBeNull();
  }
});
