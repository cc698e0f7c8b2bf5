/*
 * Signs a user in, serves one membership value per row inside the platform's envelope and compares
 * what the reader makes of it. A failed result is flattened to null here, so a null expectation
 * stands for an answer that was refused, not for a free account.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { askMembership, MEMBERSHIP_PATH } from './membership';

const NEXT_YEAR = '2027-01-31T00:00:00Z';

test.each([
  [
    { tier: ' Premium', status: 'trialing', interval: 'P1Y', current_period_end: NEXT_YEAR },
    { tier: 'plus', period: 'yearly', renewsAt: NEXT_YEAR },
  ],
  [
    { tier: 'pro', expired: true },
    { tier: 'free', period: 'none' },
  ],
  [
    { tier: 'pro', status: 'canceled' },
    { tier: 'free', period: 'none' },
  ],
  [
    { tier: 'pro', status: ' ', renews_at: 'soon' },
    { tier: 'pro', period: 'none' },
  ],
  [null, { tier: 'free', period: 'none' }],
  [{}, null],
  [{ tier: 'gold' }, null],
  [{ tier: 7, plan: 'max' }, null],
  [{ tier: 'max', order_id: null }, null],
])('a membership of %j', async (membership, held) => {
  signInAs('ana');
  server.answer(MEMBERSHIP_PATH, { ok: true, data: { membership } });
  const result = await askMembership();
  expect(result.ok ? result.value : null).toEqual(held);
});
