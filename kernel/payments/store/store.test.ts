/*
 * Plays whole app lives against a fake store, gateway and device: buying, restarting, changing
 * accounts and coming back to the foreground. `start` ends the running app and loads the modules
 * anew, so what a later start knows must come from what the fakes kept. Tests then compare three
 * things: which proofs the gateway was shown, which tokens the store heard were finished, and what
 * the wallet holds. The tables at the end call the small readers directly, without an app.
 */
import type { StoreRestoreResult } from '@/kernel/payments/checkout-result';
import { device } from '@/testing/fake-device';
import { endApp, leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { billing as mockBilling, store, tellPurchase } from '@/testing/fake-store';
import { settle } from '@/testing/settle';
import { isPending, ticketFromPurchase, tokenOf } from './purchase-evidence';
import { storeChannel } from './store-channel';
import { storeFault } from './store-errors';

// Jest lifts this call above the imports and lets its factory use outer variables only when their
// names begin with `mock`, hence `mockBilling`. It is read inside the arrow function, by which
// time the import has been filled.
jest.mock('@/kernel/platform/optional-modules', () => ({
  safeRequire: (name: string) => (name === 'expo-iap' ? mockBilling : null),
}));
// Without these, each start of the app would load the packages anew, and with them a real `fetch`.
jest.mock('expo-secure-store', () => ({}));
jest.mock('expo-clipboard', () => ({ setStringAsync: async () => false }));

const ORDERS_PATH = '/api/v1/payments/orders';
const RESTORE_PATH = '/api/v1/payments/restore';
const PACK = 'cc.orvanta.app.credits.5000';
const paid = { id: 71, out_trade_no: 'OT-71', status: 'paid', product_id: 'credits.5000' };
const PENDING = { ok: false, reason: 'store_pending', pending: true };

beforeEach(() => store.reset());

/** The app as it starts, with whoever was signed in. */
async function start() {
  // This must come before the `require` calls below, or they would return the modules of the
  // previous life. The `typeof import` annotations give types only and load nothing.
  endApp();
  const opening: typeof import('./open-store') = require('./open-store');
  const checkout: typeof import('./store-checkout') = require('./store-checkout');
  const restore: typeof import('./store-restore') = require('./store-restore');
  const wallet: typeof import('@/kernel/wallet/wallet-store') =
    require('@/kernel/wallet/wallet-store');
  const signIn: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  const session: typeof import('@/kernel/session/session-store') =
    require('@/kernel/session/session-store');
  const alerts: typeof import('@/kernel/ui/modals/ask-user') =
    require('@/kernel/ui/modals/ask-user');
  // No dialog waits for a tap: each one is answered with null at once, and the spy keeps its title
  // for `alerts`.
  const asked = jest.spyOn(alerts, 'askUser').mockResolvedValue(null);
  const toast: typeof import('@/testing/toasts') = require('@/testing/toasts');
  const orders: typeof import('@/kernel/payments/orders/order-receipts') =
    require('@/kernel/payments/orders/order-receipts');
  const { awaitedProducts }: typeof import('./awaited-products') = require('./awaited-products');
  wallet.walletStore.subscribe(() => {});
  await settle();
  opening.openStore();
  await settle();
  return {
    ...signIn,
    ...session,
    ...restore,
    alerts: () => asked.mock.calls.map(([{ title }]) => title),
    toasts: toast.toasts,
    receipts: async () => (await orders.readOrderReceipts()).map(({ reference }) => reference),
    ...wallet,
    wallet: wallet.walletStore.getState,
    awaited: () => awaitedProducts.load(),
    // The purchase isn't awaited at first, because a silent gateway holds the store's window back
    // for 800 ms. Moving the clock by that much lets the checkout go on without an order.
    async buy(productId = PACK) {
      const buying = checkout.checkoutStoreProduct(productId);
      await settle();
      await jest.advanceTimersByTimeAsync(800);
      return buying;
    },
  };
}

/** Whose proofs the gateway was shown, and which. */
function shown(): string[] {
  // Gives one line for each proof, such as `ana 71/confirm t1` or `ana restore t1`. `Object(body)`
  // makes a missing body an empty object. A confirmation carries one text and a restore a list,
  // and `flat` makes a list of either; a request without proofs adds no line.
  return server.received.flatMap(({ path, headers, body }) => {
    const { evidence } = Object(body);
    const proofs: string[] = [evidence ?? []].flat();
    return proofs.map((proof) => {
      const what = path === RESTORE_PATH ? 'restore' : path.replace(`${ORDERS_PATH}/`, '');
      return `${headers['X-Pay-User']} ${what} ${JSON.parse(proof).purchaseToken}`;
    });
  });
}

/**
 * Without this call the paths have no answer, which the code under test takes for a silent
 * gateway. The restore answer names no product, so a membership seen after it was not named by the
 * gateway.
 */
function openGateway(): void {
  server.answer(ORDERS_PATH, { ...paid, status: 'created' });
  server.answer(`${ORDERS_PATH}/71/confirm`, paid);
  server.answer(RESTORE_PATH, { owned_product_ids: [] });
}

test('an account gets what it paid for once the gateway has the proof', async () => {
  openGateway();
  const app = await start();
  app.signInAs('ana');
  await settle();
  expect(await app.buy()).toEqual({ ok: true, orderId: 71, status: 'completed' });
  // One confirmation under order 71, and the store is told once. The repeated event below must add
  // no second confirmation.
  expect([shown(), store.finished]).toEqual([['ana 71/confirm t1'], ['t1']]);
  // The store may say it again.
  tellPurchase({ productId: PACK, purchaseToken: 't1' });
  await settle();
  expect(shown()).toHaveLength(1);
  expect(await app.buy('vip.pro.month')).toMatchObject({ ok: true });
  const google = {
    skus: ['cc.orvanta.app.vip.pro.month'],
    subscriptionOffers: [expect.anything()],
  };
  // A plan goes out as `subs`, with the prefix put before its short name and an offer beside it.
  expect(store.asked[1]).toMatchObject({ type: 'subs', request: { google } });
});

test('an order that comes late is confirmed all the same', async () => {
  openGateway();
  const app = await start();
  app.signInAs('ana');
  await settle();
  let answer: (order: object) => void = () => {};
  server.responders.set(ORDERS_PATH, () => new Promise((resolve) => (answer = resolve)));
  const buying = app.buy();
  // 900 ms is past the 800 ms limit, so the store is asked before the order exists. The landing
  // gets the same order promise and still finds number 71 when it is answered.
  await jest.advanceTimersByTimeAsync(900);
  answer({ body: paid });
  expect(await buying).toMatchObject({ orderId: 71 });
  expect(shown()).toEqual(['ana 71/confirm t1']);
});

test('with a dead gateway the purchase stays open through a restart and another account, and lands once', async () => {
  const first = await start();
  first.signInAs('ana');
  await settle();
  // The store has the money but no proof was accepted, so the result is pending and the purchase
  // must not be finished.
  expect(await first.buy()).toEqual(PENDING);
  await settle();
  expect([store.finished, first.wallet().computeBalance]).toEqual([[], null]);

  openGateway();
  // Forgets the earlier requests, so that `shown` tells only who sends the proof from here on.
  server.received = [];
  first.signInAs('ben');
  await settle();
  first.clearSession();
  await settle();
  leaveFor(1000);
  await settle();
  // The gateway answers by now, yet neither ben nor a guest may send ana's proof or close her
  // purchase.
  expect([shown(), store.finished]).toEqual([[], []]);
  first.signInAs('ana');
  // Before the app has heard of it.
  const next = await start();
  leaveFor(1000);
  await settle();
  // The set drops repeats: the test asks who showed which proof, and not how often.
  expect([...new Set(shown())]).toEqual(['ana restore t1']);
  expect(store.finished).toEqual(['t1']);
  // What the gateway credits to an account isn't added up on the phone. A guest's pack would show
  // 5500 here.
  expect(next.wallet().computeBalance).toBeNull();
});

test('a store that was not reached hears the next time that an account has its credits', async () => {
  openGateway();
  const app = await start();
  app.signInAs('ana');
  await settle();
  store.finishing = 'fails';
  // The gateway's yes is enough for success, even when the store could not be told.
  expect(await app.buy()).toMatchObject({ ok: true });
  store.finishing = 'works';
  leaveFor(1000);
  await settle();
  // The second attempt tells the store only. Showing the proof again would add a second line.
  expect([shown(), store.finished]).toEqual([['ana 71/confirm t1'], ['t1']]);
});

test.each(['works', 'fails', 'lost'] as const)(
  'a guest has what was bought exactly once where telling the store %s',
  async (finishing) => {
    const first = await start();
    store.finishing = finishing;
    // The checkout counts as done only when the store was told. In the other two cases the credits
    // must still arrive, once, after the restart.
    expect(await first.buy()).toMatchObject({ ok: finishing === 'works' });
    store.finishing = 'works';
    const next = await start();
    leaveFor(1000);
    await settle();
    // 5500 is the pack's credits with its store bonus. The third start below must find the same
    // sum, not 11000.
    expect([next.wallet().computeBalance, store.finished]).toEqual([5500, ['t1']]);
    expect((await start()).wallet().computeBalance).toBe(5500);
    expect(shown()).toEqual([]);
  },
);

test('the store goes on naming what a guest has bought as long as the device can’t keep it', async () => {
  const app = await start();
  // Only writes of the guest's record fail. If the purchase were finished now, the store would
  // stop listing it and nothing would be left to grant it from.
  device.refuses = (operation, key) => operation === 'write' && key.includes('guest.entitlement');
  expect(await app.buy()).toEqual(PENDING);
  leaveFor(1000);
  await settle();
  expect(store.finished).toEqual([]);
  device.refuses = () => false;
  const next = await start();
  leaveFor(1000);
  await settle();
  expect([next.wallet().computeBalance, store.finished]).toEqual([5500, ['t1']]);
});

test('a guest has it once, also where the store has mislaid the purchase for a while', async () => {
  const app = await start();
  store.finishing = 'fails';
  await app.buy();
  const { purchases } = store;
  // The list is empty for one look although the purchase was never finished. Its absence must not
  // make the phone forget that t1 was granted, or its return would bring 5500 a second time.
  store.purchases = [];
  leaveFor(1000);
  await settle();
  store.purchases = purchases;
  store.finishing = 'works';
  leaveFor(1000);
  await settle();
  expect([app.wallet().computeBalance, store.finished]).toEqual([5500, ['t1']]);
});

test('what a guest has bought is nobody else’s once an account has it, though the store has not heard of it', async () => {
  openGateway();
  const app = await start();
  store.finishing = 'fails';
  await app.buy();
  app.signInAs('ana');
  await settle();
  // Signing in hands the guest's purchase over to ana, although the store still counts it as open.
  expect(shown()).toContain('ana restore t1');
  app.clearSession();
  const next = await start();
  store.finishing = 'works';
  leaveFor(1000);
  await settle();
  // The guest's balance is 0, as the credits went with the account; the purchase that is still
  // open is only reported to the store.
  expect([next.wallet().computeBalance, store.finished]).toEqual([0, ['t1']]);
});

test.each([
  ['paid', { ok: true, orderId: 71, status: 'completed' }, ['t1']],
  ['cancelled', { ok: false, reason: 'cancelled', pending: false }, []],
] as const)(
  'a checkout that has missed how it was %s ends when the user comes back',
  async (untold, result, finished) => {
    openGateway();
    const app = await start();
    app.signInAs('ana');
    await settle();
    // The fake store goes through with the purchase or the cancelling but sends no event, so the
    // checkout has to find out by another way.
    store.next = { untold };
    const buying = app.buy();
    // A minute passes without a result: a purchase that begins at once has no time limit of its
    // own.
    await jest.advanceTimersByTimeAsync(60_000);
    leaveFor(1000);
    // After the return the code waits 5000 ms for a late event and then reads the list once more.
    // A list that was read and doesn't hold the purchase means it was cancelled.
    await jest.advanceTimersByTimeAsync(5000);
    expect(await buying).toEqual(result);
    await settle();
    expect([store.finished, await app.awaited()]).toEqual([finished, []]);
    // The expectation follows from the finished tokens: one confirmation for `t1` when paid, none
    // when cancelled.
    expect(shown()).toEqual(finished.map((token) => `ana 71/confirm ${token}`));
  },
);

test('what an account may have got already is nobody else’s, though its answer got lost', async () => {
  const app = await start();
  store.finishing = 'fails';
  await app.buy();
  app.signInAs('ana');
  await settle();
  // The proof has left the phone but no answer came back, so the gateway may have credited ana
  // already. From then on t1 belongs to her alone.
  expect(shown()).toContain('ana restore t1');
  store.finishing = 'works';
  openGateway();
  // Null stands for signing out. Neither ben nor the guest may receive the credits, finish the
  // purchase or see it as awaited.
  for (const next of ['ben', null]) {
    if (next) app.signInAs(next);
    else app.clearSession();
    await settle();
    leaveFor(1000);
    await settle();
  }
  expect([app.wallet().computeBalance, store.finished, await app.awaited()]).toEqual([0, [], []]);
  app.signInAs('ana');
  await settle();
  // When ana is back the proof is shown again, and this time an answer lets the purchase be
  // finished, even though it names no product.
  expect([shown().at(-1), store.finished]).toEqual(['ana restore t1', ['t1']]);
});

test('a guest’s membership moves into the account that signs in', async () => {
  const app = await start();
  await app.buy('vip.pro.month');
  await settle();
  // The 300 credits are the plan's store bonus.
  expect(app.wallet()).toMatchObject({ membershipTier: 'pro', computeBalance: 300 });
  const [asked] = store.asked.map((one) => Object(one).request.google.skus[0]);
  // Lists the plan as the store would after it was acknowledged, under the very id it was asked
  // for, so that the account can claim it.
  store.purchases = [{ productId: asked, purchaseToken: 't1', isAcknowledgedAndroid: true }];
  server.answer(RESTORE_PATH, { owned_product_ids: ['vip.pro.month'] });
  app.signInAs('ana');
  await settle();
  expect(app.wallet().membershipTier).toBe('pro');
  // Only what stays behind is told of.
  expect(app.toasts().filter((text) => text.startsWith('You paid as a guest'))).toEqual([]);
  app.clearSession();
  await settle();
  // After signing out the store still lists the plan, but it has moved to ana, so a guest restores
  // nothing from it.
  expect(await app.restoreStoreEntitlements()).toEqual({ ok: true, ids: [] });
  expect(app.wallet()).toMatchObject({ membershipTier: 'free', computeBalance: 0 });
});

test('a payment that takes days is no purchase yet, and pays for its own order when the money has come', async () => {
  openGateway();
  const first = await start();
  first.signInAs('ana');
  await settle();
  store.next = { fields: { purchaseState: 'pending' } };
  expect(await first.buy()).toEqual(PENDING);
  await settle();
  expect([shown(), store.finished]).toEqual([[], []]);
  store.purchases = [];
  // Order 71 is made at 10:00 and order 72 at 12:00, while the purchase below dates from 11:00.
  // Only 71 was there when the purchase was made, so it must be the one confirmed, although 72
  // stands first in the list.
  const order = (id: number, hour: number) => {
    const created_at = `2026-12-05T${hour}:00:00Z`;
    return { ...paid, id, channel: 'google', status: 'created', created_at };
  };
  // The first is for what somebody buys at this moment.
  server.answer(ORDERS_PATH, { items: [order(72, 12), order(71, 10)] });
  // Nobody signs in again: the account is still there after the restart.
  const app = await start();
  const transactionDate = Date.parse('2026-12-05T11:00:00Z');
  const purchase = { productId: PACK, purchaseToken: 't1', transactionDate };
  tellPurchase({ ...purchase, purchaseState: 'purchased' });
  await settle();
  leaveFor(1000);
  await settle();
  // The event and the return to the foreground both lead to the purchase, yet it is confirmed
  // once.
  expect([shown(), store.finished]).toEqual([['ana 71/confirm t1'], ['t1']]);
  expect([app.toasts(), await app.receipts()]).toEqual([
    [expect.stringMatching(/Order 71$/)],
    ['71'],
  ]);
});

test('what the gateway has credited without an answer is told with its number, once', async () => {
  const made = { ...paid, channel: 'google' };
  // One answer serves both calls to this path: its own fields are the order just made, and `items`
  // is the list of orders. The confirm path gets no answer, so the checkout ends as pending.
  server.answer(ORDERS_PATH, { ...made, status: 'created', items: [made] });
  server.answer(RESTORE_PATH, { owned_product_ids: [] });
  const app = await start();
  app.signInAs('ana');
  await settle();
  expect(await app.buy()).toEqual(PENDING);
  await settle();
  // The confirmation stays unanswered, so the proof goes out again by the restore path, whose
  // answer lets the purchase be finished.
  expect([shown(), store.finished]).toEqual([['ana 71/confirm t1', 'ana restore t1'], ['t1']]);
  // The listed order is already paid, and so the user can be told its number without any
  // confirmation.
  expect([app.toasts(), await app.receipts()]).toEqual([
    [expect.stringMatching(/Order 71$/)],
    ['71'],
  ]);
});

test('a second purchase of the same pack is told, though the gateway lists only the order of the first', async () => {
  const made = { ...paid, channel: 'google' };
  server.answer(ORDERS_PATH, { ...made, status: 'created', items: [made] });
  server.answer(RESTORE_PATH, { owned_product_ids: [] });
  const first = await start();
  first.signInAs('ana');
  await settle();
  store.finishing = 'fails';
  await first.buy();
  await settle();
  expect(first.toasts()).toHaveLength(1);
  // The store has not heard of it, and names it again.
  store.finishing = 'works';
  const app = await start();
  await settle();
  // The same purchase comes up again after the restart and is finished, but the user has been told
  // of it and hears nothing more.
  expect([app.toasts(), store.finished]).toEqual([[], ['t1']]);
  await app.buy();
  await settle();
  // The new purchase has the token `t2`. The list holds only order 71, which was told before, and
  // still the user must hear of this one.
  expect([app.toasts().length, store.finished]).toEqual([1, ['t1', 't2']]);
});

test('what the store has taken is awaited by its buyer until it lands, or the store lists it no more', async () => {
  openGateway();
  const first = await start();
  first.signInAs('ana');
  await settle();
  store.next = { fields: { purchaseState: 'pending' } };
  await first.buy();
  // The app may end while the store's window is open, and the store be out of reach then.
  store.next = { error: { code: 'network-error' } };
  // With the store out of reach its list can't be read, and an unread list must not count as an
  // empty one: the product stays awaited.
  store.isThere = false;
  const next = await start();
  leaveFor(1000);
  await settle();
  expect(await next.awaited()).toEqual(['credits.5000']);
  store.isThere = true;
  next.signInAs('ben');
  await settle();
  // Awaited products are kept by account: ben sees none, and ana finds hers when she returns.
  expect(await next.awaited()).toEqual([]);
  next.signInAs('ana');
  await settle();
  expect(await next.awaited()).toEqual(['credits.5000']);
  // Now the store can be asked and lists nothing, so the purchase came to nothing and is no longer
  // awaited.
  store.purchases = [];
  leaveFor(1000);
  await settle();
  expect(await next.awaited()).toEqual([]);

  // A guest's is for whoever is there.
  next.clearSession();
  await settle();
  store.next = { fields: { purchaseState: 'pending' } };
  await next.buy();
  next.signInAs('ana');
  await settle();
  // Unlike one account's purchases, those a guest waits for pass to the account that signs in.
  expect(await next.awaited()).toEqual(['credits.5000']);
  const [pending] = store.purchases;
  store.purchases = [];
  // The same purchase arrives as paid. It lands for ana, although a guest had started it.
  tellPurchase({ ...pending, purchaseState: 'purchased' });
  await settle();
  expect([await next.awaited(), store.finished]).toEqual([[], ['t2']]);
});

const [NOW, LATER] = ['charge-full-price', 'deferred'];

// The tier counts before the period. A higher tier, or a longer period of the same tier, starts
// now, even from a year to a month, as with pro to max. A lower tier or a shorter period waits
// until the running one ends.
test.each([
  ['vip.pro.month', 'vip.max.month', NOW],
  ['vip.pro.month', 'vip.pro.year', NOW],
  ['vip.pro.year', 'vip.max.month', NOW],
  ['vip.max.year', 'vip.pro.month', LATER],
  ['vip.pro.year', 'vip.pro.month', LATER],
])('who has %s from the store and takes %s changes %s', async (held, wanted, replacementMode) => {
  openGateway();
  const app = await start();
  app.signInAs('ana');
  await settle();
  const oldProductId = `cc.orvanta.app.${held}`;
  const running = { productId: oldProductId, purchaseToken: 'old', isAcknowledgedAndroid: true };
  store.purchases = [running];
  expect(await app.buy(wanted)).toMatchObject({ ok: true });
  expect(store.asked[0]).toMatchObject({
    request: {
      google: {
        purchaseToken: 'old',
        subscriptionProductReplacementParams: { oldProductId, replacementMode },
      },
    },
  });
  expect(store.finished).toEqual(['t1']);
  // The rest is about a membership that waits; one that replaces the old at once is finished with
  // here.
  if (replacementMode === NOW) return;
  store.next = { error: { code: 'user-cancelled' } };
  // A cancelled purchase of a third plan must not disturb the one that is already waiting.
  expect(await app.buy('vip.plus.month')).toMatchObject({ reason: 'cancelled' });

  // Nothing hands it over before its day, and the next look does then.
  const waiting = { ...running, productId: `cc.orvanta.app.${wanted}`, purchaseToken: 't1' };
  store.purchases = [running, waiting];
  const next = await start();
  await next.restoreStoreEntitlements();
  // Both plans are listed, but only the running one is sent. To send `t1` now would start the
  // lower plan before its day.
  expect([shown(), next.wallet().membershipTier]).toEqual([['ana restore old'], 'free']);
  server.received = [];
  // The running plan has left the list, and that is how the phone learns that the waiting one has
  // begun.
  store.purchases = [waiting];
  leaveFor(1000);
  await settle();
  expect([shown(), next.wallet().membershipTier]).toEqual([['ana restore t1'], 'pro']);
  leaveFor(1000);
  await settle();
  expect(shown()).toHaveLength(1);
});

test('a membership that begins later is not forgotten when the gateway is down on its day', async () => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  const running = { productId: 'cc.orvanta.app.vip.max.year', isAcknowledgedAndroid: true };
  store.purchases = [{ ...running, purchaseToken: 'old' }];
  expect(await app.buy('vip.pro.month')).toMatchObject({ status: 'begins_later' });
  // The plan that has begun comes with the token `new`, so it must be recognised by its product
  // and not by a token from the checkout.
  const begun = { ...running, productId: 'cc.orvanta.app.vip.pro.month', purchaseToken: 'new' };
  store.purchases = [begun];
  leaveFor(1000);
  await settle();
  // The first look on that day meets a silent gateway. The plan must stay noted, so that the next
  // look can hand it over.
  expect(app.wallet().membershipTier).toBe('free');
  openGateway();
  leaveFor(1000);
  await settle();
  expect(app.wallet().membershipTier).toBe('pro');
});

test('a membership that begins later is not handed over on another phone either', async () => {
  openGateway();
  const app = await start();
  app.signInAs('ana');
  await settle();
  // Nothing on this phone remembers a purchase; the two listed plans alone must show that pro
  // begins after max. The plan's name also serves as its token, which makes the expected line easy
  // to read.
  store.purchases = ['max.year', 'pro.month'].map((plan) => ({
    productId: `cc.orvanta.app.vip.${plan}`,
    purchaseToken: plan,
    isAcknowledgedAndroid: true,
  }));
  await app.restoreStoreEntitlements();
  expect(shown()).toEqual(['ana restore max.year']);
});

test('another account’s membership is left alone, and a guest can’t step down', async () => {
  openGateway();
  const app = await start();
  // `MEMBERSHIP` is declared further down, which works because test bodies run only after the
  // whole module has been evaluated.
  const running = { ...MEMBERSHIP, productId: 'cc.orvanta.app.vip.max.year' };
  store.purchases = [
    { ...running, isAcknowledgedAndroid: true, obfuscatedAccountIdAndroid: 'u_1' },
  ];
  app.signInAs('ana');
  await settle();
  await app.buy('vip.pro.month');
  // The running plan bears the mark of someone else, so ana's purchase is a new one and doesn't
  // ask the store to replace it.
  expect(store.asked[0]).not.toHaveProperty('request.google.purchaseToken');
  app.clearSession();
  store.purchases = [{ ...running, isAcknowledgedAndroid: true }];
  // Without a mark the plan counts as belonging to whoever is there. The guest is told so and the
  // store isn't asked again, which leaves one request in all.
  expect(await app.buy('vip.pro.month')).toMatchObject({ ok: false, reason: 'cancelled' });
  expect([app.alerts(), store.asked.length]).toEqual([['Already yours'], 1]);
});

// None of these failures is pending. Only a plain cancelling stays silent; an owned product has
// the same reason but brings an alert, and an unknown code falls back on the general one.
test.each([
  [{ code: 'user-cancelled' }, 'cancelled', []],
  [{ code: 'already-owned' }, 'cancelled', ['Already yours']],
  [{ code: 'sku-not-found' }, 'store_failed', ['Not available']],
  [
    { code: 'billing-unavailable' },
    'store_module_unavailable',
    ['The store can’t take payments here'],
  ],
  [{ code: 'x' }, 'store_failed', ['Google Play isn’t available']],
])('a purchase that fails with %j: %s', async (error, reason, alerts) => {
  const app = await start();
  store.next = { error };
  expect(await app.buy()).toEqual({ ok: false, reason, pending: false });
  expect([app.alerts(), store.finished]).toEqual([alerts, []]);
});

/**
 * A list names the products the gateway says are owned; a number is the status it refuses with,
 * and 0 means that it gives no answer.
 */
type Gateway = number | string[];
const MEMBERSHIP = { productId: 'cc.orvanta.app.vip.pro.year', purchaseToken: 'm' };

// The gateway's word comes first, and its refusal is final. The store's list counts only when the
// gateway is silent, and then only for purchases that are paid and not marked as another
// account's.
test.each<[string, Gateway, object, StoreRestoreResult, string]>([
  [
    'the gateway says',
    ['vip.max.month', 'vip.max.year'],
    {},
    { ok: true, ids: ['vip.max.month', 'vip.max.year'] },
    'max',
  ],
  ['the gateway refuses', 403, {}, { ok: false, reason: 'AUTH_REQUIRED' }, 'free'],
  ['the store says while the gateway is silent', 0, {}, { ok: true, ids: ['vip.pro.year'] }, 'pro'],
  [
    'nobody has paid yet',
    0,
    { purchaseState: 'pending' },
    { ok: false, reason: 'network_error' },
    'free',
  ],
  [
    'another account has bought',
    0,
    { obfuscatedAccountIdAndroid: 'u_1' },
    { ok: false, reason: 'network_error' },
    'free',
  ],
])('restored is what %s', async (_, gateway, fields, result, tier) => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  store.purchases = [{ ...MEMBERSHIP, isAcknowledgedAndroid: true, ...fields }];
  // For 0 neither branch runs, so the path stays without an answer.
  if (Array.isArray(gateway)) server.answer(RESTORE_PATH, { owned_product_ids: gateway });
  else if (gateway) server.answer(RESTORE_PATH, { error: 'no' }, gateway);
  expect(await app.restoreStoreEntitlements()).toEqual(result);
  expect(app.wallet().membershipTier).toBe(tier);
});

test('a guest has back what the store lists, and the gateway is not asked', async () => {
  const app = await start();
  store.purchases = [{ ...MEMBERSHIP, isAcknowledgedAndroid: true }];
  expect(await app.restoreStoreEntitlements()).toEqual({ ok: true, ids: ['vip.pro.year'] });
  expect(app.wallet().membershipTier).toBe('pro');
  // What was bought elsewhere is not taken away by it.
  app.walletStore.rewardMembership('max', 'yearly');
  await app.restoreStoreEntitlements();
  await settle();
  // The store still lists pro, which ranks below max, so restoring leaves the higher membership as
  // it is.
  expect(app.wallet().membershipTier).toBe('max');
  store.isThere = false;
  // For a guest an unreachable store gives an empty result and no failure.
  expect(await app.restoreStoreEntitlements()).toEqual({ ok: true, ids: [] });
  expect(shown()).toEqual([]);
});

// The first state that says something decides: a 1 ends the search although the next key says
// pending, while an empty text is passed over. Words are compared without regard to case or
// surrounding blanks.
test.each([
  [{ purchaseState: 2 }, true],
  [{ purchaseState: 1, transactionState: 'pending' }, false],
  [{ purchase_state: 'Deferred' }, true],
  [{ purchaseState: '', transactionState: ' PENDING ' }, true],
  [{}, false],
])('%j is pending: %s', (purchase, pending) => {
  expect(isPending(purchase)).toBe(pending);
});

test('a proof holds what the store has signed; data alone is none', () => {
  const purchase = {
    product_id: ' p ',
    purchaseToken: 'a.b.c',
    orderId: 'GPA',
    dataSignature: 's',
  };
  // The token has three parts between dots, so it serves as `jws` too. Fields without a value are
  // left out of the text, and the product name is trimmed.
  expect(ticketFromPurchase(purchase)).toBe(
    '{"provider":"google_play","productId":"p","purchaseToken":"a.b.c","jws":"a.b.c","orderId":"GPA","signature":"s"}',
  );
  // `dataAndroid` goes along in a proof but can't name a payment, so a purchase with nothing else
  // has no token.
  expect(tokenOf({ productId: 'p', dataAndroid: '{}' })).toBeNull();
});

// Code and message are joined and cut down to small letters, so `ALREADY_OWNED` and `alreadyOwned`
// look alike. The first matching pattern wins: a text that says both owned and cancelled is read
// as cancelled.
test.each([
  [{ code: 'ALREADY_OWNED' }, 'owned'],
  [{ message: 'Item alreadyOwned' }, 'owned'],
  [{ message: 'already owned, cancelled' }, 'cancelled'],
  [{ message: "Cannot find native module 'ExpoIap'" }, 'no-module'],
  [{ code: 'E_BILLING_UNAVAILABLE' }, 'no-billing'],
  [undefined, 'other'],
])('the store error %j is read as %s', (error, fault) => {
  expect(storeFault(error)).toBe(fault);
});

// The surface's own channel wins when it is offered, or when no offered name is known, as with
// `cash`. Otherwise the first known one is taken: `Antom` leads to stripe. On iOS the offer is not
// looked at.
test.each([
  ['android_app', ['Antom'], 'stripe'],
  ['android_app', ['google_play', 'stripe'], 'google'],
  ['android_app', ['cash'], 'google'],
  ['ios_app', ['stripe'], 'apple'],
  ['web', [], 'stripe'],
] as const)('on %s with %j one pays by %s', (surface, offered, channel) => {
  expect(storeChannel(surface, offered)).toBe(channel);
});
