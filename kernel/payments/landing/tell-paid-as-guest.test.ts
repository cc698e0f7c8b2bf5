/*
 * Checks who is told of goods that were paid for as a guest, and how often. Each case writes the
 * guest record first, since the hint depends on it, then signs accounts in and counts the toasts,
 * which add up within a case.
 */
import { clearSession } from '@/kernel/session/session-store';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { NOTHING, withPurchase, withTaken } from '@/kernel/wallet/guest-record';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { tellPaidAsGuest } from './tell-paid-as-guest';

const PACK = { token: 't1', productId: 'credits.5000' };
const GAIN = { credits: 5500 };
const bought = withPurchase(NOTHING, PACK, GAIN);
const HINT = 'You paid as a guest — sign out to use what you bought';

async function signIn(name: string): Promise<void> {
  signInAs(name);
  await tellPaidAsGuest();
  await settle();
}

test('each account that signs in hears once of what a guest has paid for, and again after the next purchase', async () => {
  await guestEntitlement.change(() => bought);
  const heard: number[] = [];
  // The repeated ana adds no toast because her bucket is already in toldTo, while ben's is not: 1,
  // 1, 2, 2.
  for (const name of ['ana', 'ana', 'ben', 'ana']) {
    await signIn(name);
    heard.push(toasts().length);
    clearSession();
    // With nobody signed in this returns early, so it must neither show a toast nor mark anybody
    // as told.
    await tellPaidAsGuest();
  }
  await guestEntitlement.change((held) => withPurchase(held, { ...PACK, token: 't2' }, GAIN));
  await signIn('ana');
  expect([heard, toasts()]).toEqual([
    [1, 1, 2, 2],
    [HINT, HINT, HINT],
  ]);
});

test.each([
  ['was given for nothing', { ...NOTHING, compute: 30 }],
  ['is spent', { ...bought, compute: 0 }],
  [
    'has moved into an account',
    withTaken(bought, PACK, { holder: 'u.ana', isGranted: true }, GAIN),
  ],
])('nobody hears of what %s', async (_, held) => {
  // Replaces the whole record, so that no row builds on the one before.
  await guestEntitlement.change(() => held);
  await signIn('cleo');
  expect(toasts()).toEqual([]);
});
