/*
 * Checks the wallet store against a fake server and a fake device: whose balance is shown, how an
 * unknown one is retried, and how purchases show before the server or the device has answered.
 * Most steps change something, let pending work settle and then look at the store. Where a check
 * comes before `settle`, it proves that the change shows at once.
 */
import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { walletStore } from './wallet-store';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';
const GUEST_KEY = 'orvanta.guest.entitlement';

const balance = () => walletStore.getState().computeBalance;
const reads = () => server.received.filter(({ path }) => path === BALANCE_PATH).length;

test("no account ever shows another one's balance, and one that comes back has its own at once", async () => {
  // Holds the requests open in the order they came, so the test decides when each one ends.
  const answers: ((answer: { status: number; body: unknown }) => void)[] = [];
  server.responders.set(BALANCE_PATH, () => new Promise((resolve) => answers.push(resolve)));
  const answer = async (credits: number | null) => {
    answers.shift()?.({ status: credits === null ? 500 : 200, body: { balance: credits } });
    await settle();
  };
  walletStore.subscribe(() => {});
  await settle();
  expect(balance()).toBe(0);

  signInAs('ana');
  await settle();
  expect(balance()).toBeNull();
  signInAs('ben');
  // This ends the request made for ana, after ben has signed in. Her 500 must not appear as his
  // balance.
  await answer(500);
  expect(balance()).toBeNull();
  await answer(20);
  expect(balance()).toBe(20);

  void walletStore.hydrateCompute(true);
  await settle();
  // A failed reread leaves the last known balance in place.
  await answer(null);
  expect(balance()).toBe(20);

  announceAccountLeaving();
  expect(balance()).toBe(0);
  clearSession();
  expect(balance()).toBe(0);
  signInAs('ben');
  // There is no `settle` before this: ben's 20 is remembered, and the read that follows only
  // replaces it with 30.
  expect(balance()).toBe(20);
  await settle();
  await answer(30);
  expect(balance()).toBe(30);
});

test('a balance that is unknown is read again five times, and nothing is paid from it', async () => {
  walletStore.subscribe(() => {});
  signInAs('cleo');
  await settle();
  expect(walletStore.deductCompute(1)).toBe(false);
  const counts = [reads()];
  // Each wait is 1.5 times the one before, up to 10,000: 6750 × 1.5 would be 10,125. The last
  // minute shows that no sixth retry comes.
  for (const wait of [2000, 3000, 4500, 6750, 10_000, 60_000]) {
    // Stops one millisecond short, to prove that the retry does not come early.
    await jest.advanceTimersByTimeAsync(wait - 1);
    expect(reads()).toBe(counts.at(-1));
    await jest.advanceTimersByTimeAsync(1);
    await settle();
    counts.push(reads());
  }
  // One read at sign-in and five retries make 6, and the long wait adds none.
  expect(counts).toEqual([1, 2, 3, 4, 5, 6, 6]);

  // Another account has its own five.
  signInAs('dora');
  await settle();
  server.answer(BALANCE_PATH, { balance: 5 });
  await jest.advanceTimersByTimeAsync(2000);
  expect(balance()).toBe(5);
  // 6 is more than the 5 there are and is refused whole; 5 then leaves exactly 0.
  expect([walletStore.deductCompute(6), walletStore.deductCompute(5), balance()]).toEqual([
    false,
    true,
    0,
  ]);
});

test('a purchase shows at once, until the server says what there is', async () => {
  server.answer(BALANCE_PATH, { balance: 100 });
  signInAs('eva');
  await walletStore.hydrateCompute();
  walletStore.rewardCompute(50);
  expect(balance()).toBe(150);
  walletStore.rewardMembership('pro', 'yearly');
  expect(walletStore.getState()).toMatchObject({ membershipTier: 'pro', membershipSource: 'live' });
  // Answers the forced read that the purchase began, so the server's 160 replaces the 150 reckoned
  // here.
  server.answer(BALANCE_PATH, { balance: 160 });
  await settle();
  expect(balance()).toBe(160);
});

/** The wallet of an app that has just started, with its session. */
function start() {
  endApp();
  // Required here and not taken from the imports above, so that the lookup comes after `endApp`.
  const wallet: typeof import('./wallet-store') = require('./wallet-store');
  const signIn: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  const session: typeof import('@/kernel/session/session-store') =
    require('@/kernel/session/session-store');
  // The store's methods don't use `this`, so they still work when spread into another object.
  return { ...wallet.walletStore, ...signIn, ...session };
}

test('what a guest buys is added to what the device keeps, however late that can be read', async () => {
  const stored = { tier: 'free', period: 'none', renewsAt: null, compute: 30 };
  device.values.set(GUEST_KEY, JSON.stringify(stored));
  device.refuses = (operation, key) => operation === 'read' && key === GUEST_KEY;
  const first = start();
  first.subscribe(() => {});
  await settle();
  first.rewardCompute(50);
  await settle();
  // The 50 must not be written while the stored 30 can't be read, or the 30 would be lost.
  expect(device.values.get(GUEST_KEY)).toBe(JSON.stringify(stored));

  device.refuses = () => false;
  first.rewardMembership('plus', 'monthly');
  await settle();
  // The 50 bought earlier was kept: 30 + 50 = 80. Taking 10 leaves the 70 that the next start must
  // find.
  expect(first.getState()).toMatchObject({ computeBalance: 80, membershipTier: 'plus' });
  expect(first.deductCompute(10)).toBe(true);
  await settle();

  const next = start();
  next.subscribe(() => {});
  await settle();
  const held = { computeBalance: 70, computeSource: 'live', membershipTier: 'plus' };
  expect(next.getState()).toMatchObject(held);
  // An account has its own figures, or none as long as they can't be read.
  next.signInAs('ana');
  await settle();
  expect(next.getState()).toMatchObject({
    computeBalance: null,
    membershipTier: 'free',
    membershipSource: 'ready',
  });
  next.clearSession();
  // Signing out brings the guest's own figures back without waiting for a read.
  expect(next.getState()).toMatchObject(held);
});
