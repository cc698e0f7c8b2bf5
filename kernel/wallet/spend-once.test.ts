/*
 * Buys the same thing again and again from a fake shop that may lose its answers, and checks that
 * it is paid for once for each wish. Before each test the shop has 40 credits to take from and its
 * responders are set anew. A test then changes how the shop answers or swaps a responder, presses
 * with `buy`, moves the fake clock, and compares the requests that arrived with the credits left.
 * Each test signs in accounts of its own.
 */
import { act } from '@testing-library/react-native';
import { askAppPurchase } from '@/kernel/bff/credits/spend-credits';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { ask } from '@/kernel/net/ask';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { purchaseOrders } from './purchase-orders';
import { lookLater, spendOnce, spendOnDevice } from './spend-once';
import { useIsSpending } from './use-is-spending';
import { walletStore } from './wallet-store';

// Without this, the next start of the app would load the package anew, and with it a real `fetch`.
jest.mock('expo-secure-store', () => ({}));

const CREDITS = '/api/v1/lumekit/credits';
const BOUGHT = '/bought';
const balance = () => walletStore.getState().computeBalance;
/**
 * Counts what reached the fake server, including requests whose responder then threw.
 */
const orders = () => server.received.filter(({ path }) => path.endsWith('purchase-app')).length;
/**
 * Three outcomes: a failed read is handed on as a failure, null says that the thing isn't there,
 * and an empty value that it is. That empty value is how the tests tell a purchase that was found
 * from one that was answered.
 */
const find = () =>
  ask(BOUGHT, (body) => ({ isThere: body === true })).then((read) => {
    if (!read.ok) return read;
    return read.value.isThere ? ({ ok: true, value: {} } as const) : null;
  });
const buy = (spend = spendOnce) =>
  spend({
    key: 'app_x',
    prepare: async () => ({ before: {} }),
    send: (key) => askAppPurchase(key, 'app_x', 15),
    find,
  });

/** A shop that charges and then answers, or loses its answer on the way. */
let shop: { credits: number; owns: boolean; answers: 'yes' | 'lost' | 'never reached' };

beforeEach(() => {
  shop = { credits: 40, owns: false, answers: 'yes' };
  server.responders.set(`${CREDITS}/balance`, () => ({ body: { balance: shop.credits } }));
  server.answer(MEMBERSHIP_PATH, { tier: 'plus' });
  server.responders.set(BOUGHT, () => ({ body: shop.owns }));
  server.responders.set(`${CREDITS}/purchase-app`, () => {
    // Thrown before the shop takes anything, while the throw below comes after the charge. The
    // caller sees the same error both times, and only `find` can tell them apart.
    if (shop.answers === 'never reached') throw new TypeError('Network request failed');
    shop = { ...shop, credits: shop.credits - 15, owns: true };
    if (shop.answers === 'lost') throw new TypeError('Network request failed');
    return { body: { ok: true, data: { remaining_balance: shop.credits } } };
  });
});

test('an order runs once however often it is given, and shows what the server took', async () => {
  signInAs('dora');
  // The second press comes before the first has an answer, so both get the very same result
  // object.
  const [one, other] = await Promise.all([buy(), buy()]);
  expect(one).toEqual({ ok: true, value: { remainingBalance: 25 } });
  expect(other).toBe(one);
  await settle();
  expect([orders(), balance()]).toEqual([1, 25]);
});

test('a button knows of the order that its account has given', async () => {
  // Replaced as soon as the order runs, so that the last step can end it from outside.
  let end = () => {};
  const order = () => new Promise<void>((resolve) => (end = resolve));
  const { result } = await renderHookInApp(() => useIsSpending('pack'), { userId: 'ida' });
  const seen: boolean[] = [];
  const steps = [
    () => void spendOnDevice('pack', order),
    () => signInAs('jan'),
    () => signInAs('ida'),
    () => end(),
  ];
  for (const step of steps) {
    await act(async () => {
      step();
      await settle();
    });
    seen.push(result.current);
  }
  // The second account sees nothing of the order, and the first finds it still running when it
  // comes back.
  expect(seen).toEqual([true, false, true, false]);
});

test('an order whose answer got lost counts as what has become of it', async () => {
  signInAs('emil');
  shop.answers = 'lost';
  // The empty value comes from `find`: the answer with the remaining balance never arrived, though
  // the shop went from 40 to 25.
  expect(await buy()).toEqual({ ok: true, value: {} });
  expect([orders(), balance()]).toEqual([1, 25]);

  shop = { credits: 40, owns: false, answers: 'never reached' };
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buy()).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  shop.answers = 'yes';
  // It may still arrive.
  expect(await buy()).toMatchObject({ ok: false });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buy()).toMatchObject({ ok: true });
  // The lost one, the one that never reached the shop, and the last. The press in between sent
  // nothing, or it would have succeeded.
  expect(orders()).toBe(3);
});

test('who was told that it is bought, and presses again at once, buys another', async () => {
  signInAs('ella');
  shop.answers = 'lost';
  await buy();
  shop.answers = 'yes';
  // The first press ended in a success that its user saw, so this one is a new wish.
  expect(await buy()).toMatchObject({ ok: true });
  expect(orders()).toBe(2);
});

test('as long as nobody can tell what has become of it, the same is not paid for again', async () => {
  signInAs('fred');
  shop.answers = 'lost';
  const reader = server.responders.get(BOUGHT);
  // Without this responder the app can't learn whether the thing was bought, so an order without
  // an answer stays open.
  server.responders.delete(BOUGHT);
  expect(await buy()).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  expect(await buy()).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  if (reader) server.responders.set(BOUGHT, reader);
  expect(await buy()).toEqual({ ok: true, value: {} });
  expect([orders(), shop.credits]).toEqual([1, 25]);
});

test('who presses again after a minute, as the app asks, pays once though the order was found meanwhile', async () => {
  signInAs('gil');
  shop.answers = 'lost';
  const reader = server.responders.get(BOUGHT);
  server.responders.delete(BOUGHT);
  await buy();
  if (reader) server.responders.set(BOUGHT, reader);
  // Finds the order without a press. Its user has seen only the failure so far, so the later press
  // has to yield this purchase and not a second one.
  for (const order of await purchaseOrders.rows()) await lookLater(order, { find });
  await jest.advanceTimersByTimeAsync(70_000);
  expect(await buy()).toEqual({ ok: true, value: {} });
  expect(orders()).toBe(1);
});

test('an order that the server is still at when the time is up is not paid for again', async () => {
  signInAs('finn');
  const purchase = server.responders.get(`${CREDITS}/purchase-app`);
  // Never settles, so only the app's own time limit ends the wait.
  const slow = () => new Promise<never>(() => {});
  server.responders.set(`${CREDITS}/purchase-app`, slow);
  const first = buy();
  await settle();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await first).toMatchObject({ ok: false, failure: { transport: 'timeout' } });
  // The shop would answer at once from here on: the failure of the next press shows that nothing
  // was sent.
  if (purchase) server.responders.set(`${CREDITS}/purchase-app`, purchase);
  expect(await buy()).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  expect(orders()).toBe(1);
  // The slow purchase comes through after all, set by hand.
  shop.owns = true;
  expect(await buy()).toEqual({ ok: true, value: {} });
  expect(orders()).toBe(1);
});

test('… and one of which nothing has come by then may be given again', async () => {
  signInAs('greta');
  // An error status that leaves open what happened; the shop has taken nothing, and `find` says
  // so. Even so the second press sends nothing until a minute has gone by.
  server.answer(`${CREDITS}/purchase-app`, {}, 504);
  expect(await buy()).toMatchObject({ ok: false });
  expect(await buy()).toMatchObject({ ok: false });
  expect(orders()).toBe(1);
  await jest.advanceTimersByTimeAsync(60_000);
  await buy();
  expect(orders()).toBe(2);
});

test('an order whose answer got lost with the app is not paid for again by the next start', async () => {
  signInAs('eva');
  shop.answers = 'lost';
  server.responders.delete(BOUGHT);
  expect(await buy()).toMatchObject({ ok: false });
  endApp();
  // Loaded after the app has ended, so it remembers nothing of the order and has to go by what
  // lies on the device. The sign-in helper is loaded again for the same reason: the new modules
  // need a session of their own.
  const next: typeof import('./spend-once') = require('./spend-once');
  const again: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  again.signInAs('eva');
  server.responders.set(BOUGHT, () => ({ body: shop.owns }));
  expect(await buy(next.spendOnce)).toEqual({ ok: true, value: {} });
  expect([orders(), shop.credits]).toEqual([1, 25]);
  // Later it is another wish, and paid for.
  shop.answers = 'yes';
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buy(next.spendOnce)).toMatchObject({ ok: true });
  expect(orders()).toBe(2);
});

test('an answer that comes after somebody else has signed in is for whoever has pressed', async () => {
  signInAs('kai');
  const purchase = server.responders.get(`${CREDITS}/purchase-app`);
  server.responders.set(`${CREDITS}/purchase-app`, (request) => {
    // Changes the account while the request is under way, before the shop charges and answers.
    signInAs('lea');
    return purchase?.(request) ?? {};
  });
  expect(await buy()).toMatchObject({ ok: false, failure: { reason: 'signed-out' } });
  signInAs('kai');
  // Back in the account that pressed, the purchase is found, and no second request goes out.
  expect(await buy()).toEqual({ ok: true, value: {} });
  expect(orders()).toBe(1);
});

test('what the app charges itself runs once too, and a failure is handed on', async () => {
  signInAs('hana');
  const order = jest.fn(async () => balance());
  const both = [spendOnDevice('pack', order), spendOnDevice('pack', order)];
  expect(await Promise.all(both)).toEqual([40, 40]);
  expect(order).toHaveBeenCalledTimes(1);
  const refused = () => Promise.reject(new Error('refused'));
  await expect(spendOnDevice('pack', refused)).rejects.toThrow('refused');
  // The refusal has left the key free, so the order runs again: once for the two presses together,
  // and once now.
  await spendOnDevice('pack', order);
  expect(order).toHaveBeenCalledTimes(2);
});
