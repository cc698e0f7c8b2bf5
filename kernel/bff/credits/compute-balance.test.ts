/*
 * Sends raw answers of the balance endpoint through `askComputeBalance` and checks the amount, or
 * null, that comes out.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { askComputeBalance } from './compute-balance';

// Zero is a balance, a negative amount is none. `currency: null` lets `unit` decide, and
// `order_id: null` marks a receipt by its key alone.
test.each([
  [{ data: { balance: 3, credits: '12.5' } }, 12.5],
  [{ ok: true, data: { balance: 0, currency: 'credits' } }, 0],
  [{ balance: 3, currency: null, unit: 'points' }, null],
  [{ balance: 3, currency: 'USD' }, null],
  [{ balance: -1 }, null],
  [{ ok: false, balance: 3 }, null],
  [{ balance: 3, items: [] }, null],
  [{ ok: true, data: { balance: 3, order_id: null } }, null],
  [{ balance: 3, status: ' Paid ' }, null],
])('a balance of %j is %s', async (body, balance) => {
  signInAs('ana');
  server.answer('/api/v1/lumekit/credits/balance', body);
  const result = await askComputeBalance();
  expect(result.ok ? result.value : null).toBe(balance);
});
