/*
 * Drives the checkout inside the app against a fake server and judges it mostly by the face of its
 * pay button, which tells price, way to pay and progress at once. Most tests render, let 400 ms
 * pass so that the frame has filled, and then press by role and name. The chrome sheets, the store
 * ports, the session and the awaited products live outside of the component, so tests change them
 * directly and expect the mounted checkout to follow. What is shared in that way is reset around
 * each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { expireSession } from '@/kernel/session/session-renewal';
import { clearStage } from '@/kernel/stage/stage';
import { backChromeSheet, openAuth, openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { AntomCheckoutModal } from './antom-checkout-modal';
import { landSettledPurchase } from './landing/tell-landed';
import { awaitedProducts } from './store/awaited-products';
import { setGooglePlayAvailableOverride } from './store/play-availability';
import { registerStorePorts } from './store/purchase-ports';
import { runOnStoreLine } from './store/store-line';

/**
 * One mock serves the whole file, so the exact counts below hold only when its calls are cleared
 * between tests.
 */
const closed = jest.fn();

/**
 * The given props come last, so a test can also override `visible` and the handlers.
 */
function checkout(props: Partial<ComponentProps<typeof AntomCheckoutModal>> = {}) {
  return <AntomCheckoutModal visible onClose={closed} onExited={() => {}} {...props} />;
}

/**
 * Throws when no button or more than one fits, so finding it is already a check. The patterns are
 * mostly anchored at the start alone, as the name may go on after the price.
 */
const button = (name: RegExp | string) => screen.getByRole('button', { name });
/**
 * The wait lets what a press sets off reach the screen before the next line looks.
 */
const press = async (name: RegExp | string) => {
  await fireEvent.press(button(name));
  await pass(100);
};

// Without Google Play the checkout starts on another channel; the tests about the phone's store
// switch it on themselves.
beforeEach(() => setGooglePlayAvailableOverride(false));
// Runs inside of act, because the checkout may still be mounted and follows what is cleared here.
afterEach(() =>
  act(async () => {
    clearStage();
    await awaitedProducts.clearIn();
  }),
);

// The seed stays the same here: it is the changed mode that makes the showing a new one. Its new
// count is the key of the centre, which is built anew and forgets the pack, while the channel is
// kept outside of it and stays Credit Card.
test('a new showing begins anew, by the channel that was chosen before', async () => {
  const { rerender } = await renderInApp(checkout());
  await pass(400);
  await fireEvent.press(screen.getByRole('tab', { name: 'Antom' }));
  await press(/^6,000 credits/);
  expect(button(/^Pay US\$29 · Credit Card/)).toBeTruthy();

  // While it is hidden, the frame is empty, yet the modal itself stays mounted.
  await rerender(checkout({ visible: false }));
  await pass(400);
  expect(screen.queryByText('Select Pack')).toBeNull();
  await rerender(checkout({ initialMode: 'membership', initialSelectedId: 'max_year' }));
  await pass(400);
  expect(button(/^Subscribe for US\$699 · Credit Card/)).toBeTruthy();
});

// Whether a showing goes on is decided by the seed. The sign-in leaves it as it was, so the pack
// for US$29 is still chosen; opening the checkout again brings a new one, and the selection falls
// back to US$99.
test('a sign-in that comes between leaves what was chosen', async () => {
  const { rerender } = await renderInApp(checkout());
  await pass(400);
  const turn = async (visible: boolean) => {
    await rerender(checkout({ visible }));
    await pass(400);
  };
  // The checkout is visible already, so this seed is only taken over and starts no new showing.
  await act(async () => openCompute());
  await press(/^6,000 credits/);
  await act(async () => openAuth());
  await turn(false);
  await act(async () => backChromeSheet());
  await turn(true);
  expect(button(/^Pay US\$29/)).toBeTruthy();
  await act(async () => backChromeSheet());
  await turn(false);
  await act(async () => openCompute());
  await turn(true);
  expect(button(/^Pay US\$99/)).toBeTruthy();
});

// The steps build on each other: the session of ana ends, ana returns, then ben comes. For ben
// both the pack and the channel fall back to where they began.
test('a choice outlives the end of its sign-in, but is not for another account', async () => {
  await renderInApp(checkout(), { userId: 'ana' });
  await pass(400);
  await fireEvent.press(screen.getByRole('tab', { name: 'Antom' }));
  await press(/^6,000 credits/);
  const chosen = /^Pay US\$29 · Credit Card/;
  for (const [change, face] of [
    [expireSession, chosen],
    [() => signInAs('ana'), chosen],
    [() => signInAs('ben'), /^Pay US\$99 · Stripe/],
  ] as const) {
    await act(async () => void change());
    await pass(100);
    expect(button(face)).toBeTruthy();
  }
});

// Nothing is rendered with new props for the second opening, so only the seed can tell the
// checkout that the link was used again. It has to win over the JKO and the Stripe chosen by hand
// since.
test('the way to pay that a link names wins, also when the same link is opened again', async () => {
  await renderInApp(checkout({ forceAntom: true, initialAntomMethod: 'gcash' }));
  await pass(400);
  expect(button(/^Pay .* · GCash/)).toBeTruthy();
  await fireEvent.press(screen.getByRole('radio', { name: /^JKO/ }));
  await fireEvent.press(screen.getByRole('tab', { name: 'Stripe' }));
  expect(button(/^Pay .* · Stripe/)).toBeTruthy();
  await act(async () => openCompute(undefined, true, 'gcash'));
  await pass(400);
  expect(button(/^Pay .* · GCash/)).toBeTruthy();
});

// A pending purchase blocks its own product by every channel tried here, and leaves the other pack
// for sale.
test("what the phone's store has taken is not sold again, and ends the checkout when it arrives", async () => {
  setGooglePlayAvailableOverride(true);
  const waits = async () => ({ ok: false as const, reason: 'store_pending' });
  registerStorePorts({ purchase: waits, restore: waits });
  const settled = jest.fn();
  await renderInApp(checkout({ initialChannel: 'store', onSuccess: settled }));
  await pass(400);
  await press(/^Pay US\$99/);
  await pass(1000);
  expect(button(/^Verifying…/)).toBeDisabled();
  await fireEvent.press(screen.getByRole('tab', { name: 'Stripe' }));
  // Still blocked under Stripe, or the buyer could pay twice for the same pack.
  expect(button(/^Verifying…/)).toBeDisabled();
  await fireEvent.press(screen.getByRole('tab', { name: 'Google Play' }));
  await press(/^5,500 credits/);
  expect(button(/^Pay US\$29/)).toBeEnabled();
  // Pending is not paid: the checkout must stay open until the purchase lands.
  expect(closed).not.toHaveBeenCalled();
  const before = walletStore.getState();
  // This is the pack that waits, not the one for US$29 that is selected by now.
  const item = { kind: 'credits', id: 'credits.15000' } as const;
  const gain = { credits: 18_750 };
  await act(() =>
    landSettledPurchase({ orderNumber: 71, item, owner: 'guest', before, gain, token: 't1' }),
  );
  expect(closed).toHaveBeenCalledTimes(1);
  // Names the pack that has landed, and 0 credits in spite of the gain of 18,750, since the wallet
  // tells those.
  const order = { mode: 'power_credits', itemTitle: 'pkg_pro', addedCredits: 0 };
  expect(settled.mock.calls).toEqual([[order]]);
});

// The store line is held by a restore that ends when the test says so, and the pay button is
// blocked for just as long.
test('nothing is paid for while purchases are brought back', async () => {
  let finish = () => {};
  const restored = new Promise<void>((resolve) => {
    finish = resolve;
  });
  await renderInApp(checkout());
  await pass(400);
  // Not awaited, as it ends only with `finish` and the test would hang here.
  await act(async () => void runOnStoreLine('restore', () => restored));
  expect(button(/^Restoring purchases…/)).toBeDisabled();
  await act(async () => finish());
  expect(button(/^Pay US\$99/)).toBeEnabled();
});

// The server never answers, so the payment stays pending to the end of the test. Pressing another
// pack or the membership tab then changes nothing: the button still speaks of 15,000 credits.
test('while a payment runs nothing can be changed, and one may leave', async () => {
  server.responders.set('/stripe-api/create-checkout-session', () => new Promise(() => {}));
  await renderInApp(checkout());
  await pass(400);
  await press(/^Pay US\$99/);
  await press(/^6,000 credits/);
  await fireEvent.press(screen.getByRole('tab', { name: /^VIP Membership, Checkout is running/ }));
  expect(button(/^Connecting to the store….*15,000 credits/)).toBeTruthy();
  await press('Close this panel, checkout continues');
  // Leaving calls `onClose` once and shows a toast, but does not end the payment.
  expect(closed).toHaveBeenCalledTimes(1);
  expect(toasts()).toEqual([expect.stringMatching(/^Checkout is still running/)]);
});

// Goes through three states of the store: it refuses a purchase, it is not available, and it is
// available without ports.
test("the phone's store sells for less bonus, and brings back what it has sold", async () => {
  setGooglePlayAvailableOverride(true);
  const refuse = async () => ({ ok: false as const, reason: 'cancelled' });
  registerStorePorts({ purchase: refuse, restore: refuse });
  await renderInApp(checkout({ initialMode: 'membership' }));
  await pass(400);
  await fireEvent.press(screen.getByRole('tab', { name: 'Google Play' }));
  expect(screen.getAllByText('+7,200 credits')).not.toHaveLength(0);
  expect(button('Restore Purchases')).toBeTruthy();
  await press(/^Subscribe for US\$299/);
  await pass(1000);
  expect(toasts()).toEqual(['Store checkout cancelled']);

  // Another channel takes the place of a store that turns out to take no payments.
  await act(async () => setGooglePlayAvailableOverride(false));
  // The selected plan survives the change of channel; only the way to pay is another.
  expect(button(/^Subscribe for US\$299 · Credit Card/)).toBeTruthy();
  await act(async () => setGooglePlayAvailableOverride(true));

  // Without ports no channel steps in: the pay button goes away and a sentence takes its place.
  await act(async () => registerStorePorts(null));
  expect(screen.queryByRole('button', { name: /^Subscribe/ })).toBeNull();
  expect(screen.getByText('Complete this one in the store build')).toBeTruthy();
});
