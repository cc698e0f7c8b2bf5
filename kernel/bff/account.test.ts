/*
 * Each account reader is run against one mocked GET: answer() sets the body and the test looks at
 * what the reader makes of it. The wait for a session settles at once as signed in.
 */
import { fetchComputeBalance } from './credits';
import { fetchMembership } from './membership';
import { fetchProfileMe } from './profile';

const mockGet = jest.fn();

// Jest lifts this call above the imports and lets its factory use only outer variables whose names
// start with `mock`.
jest.mock('@/kernel/net/bff', () => ({ createBffHttp: () => ({ get: mockGet }) }));
jest.mock('@/kernel/session/session-settle', () => ({ isSignedInSettled: async () => true }));

function answer(data: unknown) {
  mockGet.mockResolvedValue({ ok: true, status: 200, data });
}

// `credits` wins over `balance`, so 3 beside '12.5' gives 12.5. A balance of 0 stays 0, while a
// foreign currency, a negative amount or a denied answer gives null.
test.each([
  [{ data: { balance: 3, credits: '12.5' } }, 12.5],
  [{ ok: true, data: { balance: 0, currency: 'credits' } }, 0],
  [{ balance: 3, currency: 'points' }, null],
  [{ balance: -1 }, null],
  [{ ok: false, balance: 3 }, null],
  [{ balance: 3, items: [] }, null],
])('a balance of %j is %s', async (data, balance) => {
  answer(data);
  expect(await fetchComputeBalance()).toBe(balance);
});

const NEXT_YEAR = '2027-01-31T00:00:00Z';

// An expired or canceled plan reads as free. A blank status does not end a plan, and a renewal
// date that cannot be read is left out. An unknown tier, or an order_id even when null, makes the
// whole answer null.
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
  [{ tier: 'gold' }, null],
  [{ tier: 'max', order_id: null }, null],
])('a membership of %j', async (membership, held) => {
  answer({ ok: true, data: { membership } });
  expect(await fetchMembership()).toEqual(held);
});

test.each([
  ['a placeholder for a name', { display_name: 'Guest' }, { displayName: null }],
  ['an avatar that is no web address', { avatar_url: 'javascript:x' }, { avatar_url: null }],
  ['a number for an id', { id: 7, userName: 'ana' }, { id: '7', username: 'ana' }],
])('a profile with %s', async (_, fields, read) => {
  // The fields of a case come after the id, so a case can replace it.
  answer({ data: { id: 'u-ana', ...fields } });
  expect(await fetchProfileMe()).toMatchObject(read);
});

test.each([
  ['no id', { id: ' ' }],
  ['a name that is no text', { username: 5 }],
  ['a token in it', { access_token: 'x' }],
])('a profile with %s is none', async (_, fields) => {
  answer({ data: { id: 'u-ana', ...fields } });
  expect(await fetchProfileMe()).toBeNull();
});
