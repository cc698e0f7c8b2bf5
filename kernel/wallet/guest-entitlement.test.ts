/*
 * Pays for two memberships in a row and checks which is left. The higher tier wins even if it ends
 * sooner, the longer period wins within a tier, and the credits of both add up to 10.
 */
import type { MembershipPeriod, MembershipTier } from '@/kernel/bff/membership';
import { renewalOf, withPurchase } from './guest-entitlement';

type Plan = [MembershipTier, MembershipPeriod];

const NONE = {
  tier: 'free',
  period: 'none',
  renewsAt: null,
  compute: 0,
  purchases: [],
} as const;

test.each<[Plan, Plan, Plan]>([
  [
    ['max', 'yearly'],
    ['plus', 'monthly'],
    ['max', 'yearly'],
  ],
  [
    ['pro', 'yearly'],
    ['pro', 'monthly'],
    ['pro', 'yearly'],
  ],
  [
    ['pro', 'monthly'],
    ['pro', 'yearly'],
    ['pro', 'yearly'],
  ],
  [
    ['plus', 'yearly'],
    ['max', 'monthly'],
    ['max', 'monthly'],
  ],
])('who has %j and pays for %j has %j', (first, second, left) => {
  const pay = (held: Parameters<typeof withPurchase>[0], [tier, period]: Plan) =>
    withPurchase(
      held,
      { token: `${tier} ${period}`, productId: tier },
      { credits: 5, tier, period },
    );
  const held = pay(pay(NONE, first), second);
  expect(held).toMatchObject({ tier: left[0], renewsAt: renewalOf(left[1]), compute: 10 });
  // What is over holds nothing back.
  jest.setSystemTime(Date.now() + 400 * 86_400_000);
  // After 400 days even a yearly membership of 365 is over. The purchases are emptied because the
  // second token is already granted and would change nothing.
  expect(pay({ ...held, purchases: [] }, second)).toMatchObject({ tier: second[0] });
});
