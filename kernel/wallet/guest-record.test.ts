/*
 * Checks the pure functions that change a guest's record: which of two memberships stays, and what
 * is left when an account takes a payment over. Each step gets the record that the one before
 * returned.
 */
import type { MembershipPeriod, MembershipTier } from '@/kernel/bff/membership';
import { NOTHING, renewalOf, takerOf, withoutTaker, withPurchase, withTaken } from './guest-record';

type Plan = [MembershipTier, MembershipPeriod];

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
  // The token is made of tier and period, so the two payments differ; one with a known token would
  // add nothing.
  const pay = (held: Parameters<typeof withPurchase>[0], [tier, period]: Plan) =>
    withPurchase(
      held,
      { token: `${tier} ${period}`, productId: tier },
      { credits: 5, tier, period },
    );
  const held = pay(pay(NOTHING, first), second);
  expect(held).toMatchObject({ tier: left[0], renewsAt: renewalOf(left[1]), compute: 10 });
  // What is over holds nothing back.
  jest.setSystemTime(Date.now() + 400 * 86_400_000);
  expect(pay({ ...held, purchases: [] }, second)).toMatchObject({ tier: second[0] });
});

test('what one account takes over is nobody else’s for as long as there is that account', () => {
  const paid = { token: 't1', productId: 'vip.pro.month' };
  const gain = { credits: 300, tier: 'pro', period: 'monthly' } as const;
  const take = (held: typeof NOTHING, holder: string) =>
    withTaken(held, paid, { holder, isGranted: true }, gain);
  // The guest has 50 + 300 = 350 credits. Taking the payment over removes its 300 and the
  // membership that matches it, and leaves the 50.
  const taken = take(withPurchase({ ...NOTHING, compute: 50 }, paid, gain), 'u.ana');
  expect(taken).toMatchObject({ tier: 'free', renewsAt: null, compute: 50 });
  // The token belongs to u.ana now, so neither a guest nor u.ben changes the record.
  expect([withPurchase(taken, paid, gain), take(taken, 'u.ben')]).toEqual([taken, taken]);
  expect(takerOf(withoutTaker(taken, 'u.ana'), 't1')).toBeNull();
});
