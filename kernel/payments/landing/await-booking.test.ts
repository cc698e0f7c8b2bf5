/*
 * Checks how long the wallet is reread after a payment, against a fake server whose answers change
 * while the wait goes on. A test first makes a balance of 5 known, starts the wait without
 * awaiting it, changes what the server says and then moves the clock. Awaiting the call itself
 * would hang, since its timers advance only when the test moves them.
 */
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { awaitBooking } from './await-booking';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';
const PACK = { credits: 18_750 };
const PLAN = { credits: 0, tier: 'max', period: 'yearly' } as const;
/**
 * Longer than the six waits together, which come to 80,000 ms, so moving the clock this far plays
 * out the whole schedule.
 */
const MINUTES = 120_000;

const has = (balance: number, tier = 'free', period = 'none') => {
  server.answer(BALANCE_PATH, { balance });
  server.answer(MEMBERSHIP_PATH, { tier, period });
};
const reads = () => server.received.filter(({ path }) => path === BALANCE_PATH).length;

async function signIn(name: string): Promise<void> {
  has(5);
  signInAs(name);
  // Makes the balance live before the payment, since a gain can't be counted from an unknown one.
  // The requests are cleared after it, so that this read isn't counted.
  await walletStore.reread();
  server.received = [];
}

test.each([
  ['while the app runs', true],
  ['and the app has just started', false],
])('what is booked a moment after the payment is there by itself, %s', async (_, isKnown) => {
  has(5);
  signInAs(`payer ${isKnown}`);
  if (isKnown) await walletStore.reread();
  void awaitBooking('present', walletStore.getState(), PACK);
  await settle();
  has(18_755);
  // Covers the first two waits, 2000 and 3000 ms.
  await jest.advanceTimersByTimeAsync(5000);
  expect(walletStore.getState().computeBalance).toBe(18_755);
});

test('other credits that come meanwhile, and those that are spent, don’t end the wait', async () => {
  await signIn('mia');
  void awaitBooking('present', walletStore.getState(), PACK);
  await settle();
  // Measured from 5, these are gains of 10, -3 and 18,747. The last is still 3 short of the pack
  // because 3 credits were spent, so the wait never sees its purchase and runs to its end.
  for (const balance of [15, 2, 18_752]) {
    has(balance);
    await jest.advanceTimersByTimeAsync(balance === 18_752 ? MINUTES : 5000);
  }
  expect(walletStore.getState().computeBalance).toBe(18_752);
});

test('a membership is awaited though its credits are there', async () => {
  await signIn('noa');
  void awaitBooking('present', walletStore.getState(), { ...PLAN, credits: 300 });
  await settle();
  // The gain of 300 is complete here, but the tier is still free, so the reading has to go on.
  has(305);
  await jest.advanceTimersByTimeAsync(2000);
  has(305, 'max', 'yearly');
  await jest.advanceTimersByTimeAsync(3000);
  expect(walletStore.getState().membershipTier).toBe('max');
});

test.each([
  ['credits that were booked at once', PACK, 'present'],
  ['a membership that was booked at once', PLAN, 'present'],
  ['what a guest has paid', PACK, 'guest'],
] as const)('nothing is read again and again for %s', async (name, gain, payer) => {
  await signIn(name);
  const before = walletStore.getState();
  has(18_755, 'max', 'yearly');
  void awaitBooking(payer, before, gain);
  await jest.advanceTimersByTimeAsync(MINUTES);
  // The one read is the one made before the waiting starts. It already shows the purchase to the
  // present user, and for a guest the function returns right after it.
  expect(reads()).toBe(1);
});

test('what was paid for first is awaited too, though the next payment is booked before it', async () => {
  await signIn('pia');
  void awaitBooking('present', walletStore.getState(), PLAN);
  await settle();
  void awaitBooking('present', walletStore.getState(), PACK);
  // This ends the wait for the pack only. The wait for the plan has its own loop and goes on until
  // the tier shows.
  has(18_755);
  await jest.advanceTimersByTimeAsync(5000);
  has(18_755, 'max', 'yearly');
  await jest.advanceTimersByTimeAsync(MINUTES);
  expect(walletStore.getState().membershipTier).toBe('max');
});
