/*
 * Plays the web checkout through against a fake server, device and clock, from the press to the
 * credits, toasts and receipts that come of it. Each test begins with start, which ends the app
 * before it and loads the modules again, then sets what the cashier says and lets a press, the
 * clock or a return to the app bring the news. What the device has stored outlasts a start, so a
 * second start within a test stands for an app that was closed and opened again.
 */
import { device } from '@/testing/fake-device';
import { endApp, leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import type { CheckoutPayOrder } from './pay-order';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with "mock". It is
 * emptied in place before each test, because the factory holds on to this very array.
 */
const mockOpened: string[] = [];

jest.mock('expo-web-browser', () => ({
  openBrowserAsync: async (page: string) => mockOpened.push(page),
}));
// Without these, each start of the app would load the packages anew, and with them a real `fetch`.
jest.mock('expo-secure-store', () => ({}));
// Optional native modules all count as missing here.
jest.mock('@/kernel/platform/optional-modules', () => ({ safeRequire: () => null }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => false) }));
jest.mock('expo-linking', () => ({
  openURL: async () => true,
  addEventListener: () => ({ remove: () => {} }),
  getInitialURL: async () => null,
}));

const ORDER_PATH = '/stripe-api/create-checkout-session';
const STATUS_PATH = '/stripe-api/session-status';
const PAGE = 'https://pay.example/1';
const PACK: CheckoutPayOrder = {
  item: { kind: 'credits', id: 'pkg_pro' },
  channel: 'stripe',
  method: 'CARD',
  price: { amount: 99, usd: 99 },
};
const PAID = 'Settled · Entitlements recorded · Order 77';

/**
 * Counts orders, while mockOpened counts pages. The second can be higher, since the page of an
 * open order may be opened again.
 */
const orders = () => server.received.filter(({ path }) => path === ORDER_PATH).length;
/**
 * Holds for all later status requests until it is called again.
 */
const cashierSays = (paymentStatus: string) =>
  server.answer(STATUS_PATH, { status: 'success', paymentStatus, statusDetail: 'open' });

beforeEach(() => {
  mockOpened.length = 0;
  server.answer(ORDER_PATH, { status: 'success', sessionId: 'cs_77', url: PAGE });
  server.answer('/api/v1/auth/me', { id: 'ana', email: 'ana@example.com' });
  cashierSays('unpaid');
});

/** The app as it starts, with whoever was signed in, and its checkout in front. */
async function start() {
  // Has to come before the requires below: they are made here, and not as imports above, so that
  // each start gets modules with fresh state.
  endApp();
  const { createPayRun }: typeof import('./pay-run') = require('./pay-run');
  const landing: typeof import('@/kernel/payments/landing/land-open-payments') =
    require('@/kernel/payments/landing/land-open-payments');
  const wallet: typeof import('@/kernel/wallet/wallet-store') =
    require('@/kernel/wallet/wallet-store');
  const signIn: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
  const session: typeof import('@/kernel/session/session-store') =
    require('@/kernel/session/session-store');
  // Hides the counter of the same name for the rest of this function.
  const orders: typeof import('@/kernel/payments/orders/order-receipts') =
    require('@/kernel/payments/orders/order-receipts');
  const toast: typeof import('@/testing/toasts') = require('@/testing/toasts');
  wallet.walletStore.subscribe(() => {});
  await settle();
  landing.followOpenPayments();
  const run = createPayRun();
  const finish = jest.fn();
  // What show returns takes the checkout away from the front again.
  const hide = run.show(finish);
  await settle();
  return {
    ...signIn,
    ...session,
    run,
    finish,
    hide,
    toasts: toast.toasts,
    wallet: wallet.walletStore.getState,
    receipts: orders.loadOrderReceipts,
    async press(order = PACK) {
      // Not awaited, so a test goes on once the pending work has settled, whatever becomes of the
      // promise.
      void run.pay(order);
      await settle();
    },
  };
}

test('a press opens the cashier, the next ones ask after it, and what was paid arrives once', async () => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  // Left unsettled on purpose, so that the next press comes while this one is still busy.
  void app.run.pay(PACK);
  await app.press();
  expect(server.received.find(({ path }) => path === ORDER_PATH)?.body).toMatchObject({
    lookup_key: 'cc.orvanta.app.credits.15000',
    customer_email: 'ana@example.com',
  });
  await app.press({ ...PACK, channel: 'antom' });
  // Three presses have made one order and opened its page twice. Asking for Antom did not start a
  // second order while the first was open.
  expect([orders(), mockOpened]).toEqual([1, [PAGE, PAGE]]);
  expect(app.toasts().at(-1)).toBe('Not landed yet — finish paying, then verify again');

  cashierSays('paid');
  // The poll, the return and the press all see it.
  leaveFor(1000);
  await app.press();
  // Gives later polls time to run; a second toast or a second finish would show up in the counts
  // below.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(app.toasts().filter((text) => text.includes('Order'))).toEqual([PAID]);
  expect(app.finish.mock.calls).toEqual([[PACK.item]]);
  // The session "cs_77" leaves a receipt with the reference 77 and keeps its own id as outTradeNo.
  expect(await app.receipts()).toMatchObject([{ reference: '77', outTradeNo: 'cs_77' }]);
  expect(app.run.get()).toMatchObject({ pending: false, ticket: null });
});

test('a guest who pays after the app has ended has it at the next start, and only once', async () => {
  const first = await start();
  await first.press();
  first.hide();
  cashierSays('paid');
  const next = await start();
  await settle();
  // 15,000 credits of the pack and 3,750 of bonus.
  expect(next.wallet().computeBalance).toBe(18_750);
  expect(next.toasts()).toEqual([expect.stringContaining('Order 77')]);
  // The payment arrived without a press, so the checkout in front is not told to close.
  expect(next.finish).not.toHaveBeenCalled();
  // A third start finds the payment already taken in: the balance stays and no toast comes.
  const last = await start();
  await settle();
  expect([last.wallet().computeBalance, last.toasts()]).toEqual([18_750, []]);
});

test('who presses again after a restart, before anybody has looked after the first payment, has paid once', async () => {
  const first = await start();
  await first.press();
  first.hide();
  // With no status to be had, the next start can't settle the payment, which leaves it to the
  // press.
  server.responders.delete(STATUS_PATH);
  const next = await start();
  cashierSays('paid');
  // The server's catalog has come meanwhile, with its own name for it.
  await next.press({ ...PACK, item: { kind: 'credits', id: 'credits.15000' } });
  // Still the one page of the first start: the press has recognised the pack under its other id
  // and taken in what was paid.
  expect([mockOpened, next.wallet().computeBalance]).toEqual([[PAGE], 18_750]);
  expect(next.finish).toHaveBeenCalledTimes(1);
  // Another wish is paid for.
  next.run.show(next.finish);
  await next.press();
  expect(mockOpened).toHaveLength(2);
});

test('each of two payments that were made behind one another is told with its own credits', async () => {
  const app = await start();
  // Gives the next order a session id of its own, so that the payments can be told apart.
  const order = async (sessionId: string, id: string) => {
    server.answer(ORDER_PATH, { status: 'success', sessionId, url: PAGE });
    await app.press({ ...PACK, item: { kind: 'credits', id } });
  };
  await order('cs_1', 'pkg_starter');
  cashierSays('paid');
  await app.press();
  cashierSays('unpaid');
  app.run.show(app.finish);
  await order('cs_2', 'pkg_pro');
  // Lets go of the ticket but not of the payment: "cs_2" stays open and arrives below together
  // with "cs_3".
  app.run.dropTicket();
  await order('cs_3', 'pkg_value');
  cashierSays('paid');
  leaveFor(1000);
  await settle();
  await settle();
  // 1,000 from the first pack, 18,750 from the second and 6,000 from the third make 25,750. The
  // toasts are sorted because the two payments may arrive in either order.
  expect([app.wallet().computeBalance, app.toasts().slice(-2).sort()]).toEqual([
    25_750,
    [
      expect.stringContaining('· 18,750 credits added'),
      expect.stringContaining('· 6,000 credits added'),
    ],
  ]);
});

test('whoever has taken the place of the buyer gets nothing, and the buyer all of it on coming back', async () => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  await app.press({ ...PACK, item: { kind: 'membership', id: 'max_year' } });
  app.signInAs('ben');
  await settle();
  cashierSays('paid');
  // Nobody presses here; the passing time alone has to bring the news.
  await jest.advanceTimersByTimeAsync(2500);
  await settle();
  expect(app.toasts().at(-1)).toContain('it belongs to the account you were signed in to before');
  // Read while ben is signed in: the purchase must not appear among his orders.
  expect(await app.receipts()).toEqual([]);
  app.signInAs('ana');
  await settle();
  await settle();
  expect(app.toasts().at(-1)).toBe(PAID);
  expect(await app.receipts()).toMatchObject([{ item: { kind: 'membership', id: 'max_year' } }]);
});

test('whoever has taken the place of the buyer is not led to the cashier of the other', async () => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  await app.press();
  app.signInAs('ben');
  await settle();
  expect(app.run.get().ticket).toBeNull();
  await app.press();
  // ben's press makes an order of his own instead of opening ana's page again.
  expect([orders(), mockOpened.length]).toEqual([2, 2]);

  // While the press still asks after the payment.
  server.responders.set(STATUS_PATH, () => {
    app.signInAs('cleo');
    return { body: { status: 'success', paymentStatus: 'unpaid', statusDetail: 'open' } };
  });
  await app.press();
  await settle();
  // Unchanged from before: the account changed during the question, so the press neither opened
  // the old page nor placed a new order.
  expect([orders(), mockOpened.length]).toEqual([2, 2]);
});

test('no cashier opens for an order of the account before', async () => {
  const app = await start();
  app.signInAs('ana');
  await settle();
  // The account changes while the order is being placed. The server has counted it by then, but no
  // page opens and no ticket stays.
  server.responders.set(ORDER_PATH, () => {
    app.signInAs('ben');
    return { body: { status: 'success', sessionId: 'cs_77', url: PAGE } };
  });
  await app.press();
  expect([orders(), mockOpened, app.run.get().ticket]).toEqual([1, [], null]);
});

test('a payment that the device can’t keep is told, and arrives with a later press', async () => {
  const app = await start();
  await app.press();
  cashierSays('paid');
  // Only writing the guest's entitlement fails; the open payment can still be stored, which is why
  // a later press finds it.
  device.refuses = (operation, key) => operation === 'write' && key.includes('guest.entitlement');
  await app.press();
  await app.press();
  expect([app.toasts().at(-1), app.finish.mock.calls.length]).toEqual([
    'This checkout could not be completed. Please try again shortly.',
    0,
  ]);
  device.refuses = () => false;
  await app.press();
  // Three presses after paying have credited the pack once, closed the checkout once and made no
  // further order.
  expect([app.wallet().computeBalance, app.finish.mock.calls.length, orders()]).toEqual([
    18_750, 1, 1,
  ]);
});

test('a guest is not led to a cashier when the device would forget the payment with the app', async () => {
  const app = await start();
  // Now the record of open payments itself can't be written, so a guest's payment would be lost
  // once the app ends.
  device.refuses = (operation, key) => operation === 'write' && key.startsWith('orvanta.pay.open');
  await app.press();
  expect([mockOpened, app.run.get().ticket]).toEqual([[], null]);
  expect(app.toasts().at(-1)).toContain('could not be completed');
  // Of an account's payments the server knows.
  app.signInAs('ana');
  await settle();
  await app.press();
  // The device still refuses, yet the page opens, as the payment now belongs to an account.
  expect(mockOpened).toEqual([PAGE]);
});

test('who signs in before paying is told where it is, and has it as a guest again', async () => {
  const app = await start();
  await app.press();
  app.signInAs('ana');
  await settle();
  cashierSays('paid');
  await jest.advanceTimersByTimeAsync(2500);
  await settle();
  expect(app.toasts().at(-1)).toContain('You paid as a guest');
  // Makes ana a guest again, and the purchase goes to the guest who paid for it.
  app.clearSession();
  await settle();
  await settle();
  expect([app.toasts().at(-1), app.wallet().computeBalance]).toEqual([
    expect.stringMatching(/^Settled .* Order 77$/),
    18_750,
  ]);
});

// A day has 86,400,000 ms, so the two ages lie 100 seconds before and after it. The second number
// is how many status requests a further return to the app may cause.
test.each([
  [86_300_000, 1],
  [86_500_000, 0],
])(
  'what a guest has paid %d ms after the order, by a clock that was moved, arrives',
  async (age, atReturn) => {
    const first = await start();
    await first.press();
    first.hide();
    leaveFor(age);
    await settle();
    // Drops the requests of the first return, so that only the next one is counted.
    server.received = [];
    leaveFor(1000);
    await settle();
    // What was most likely given up isn't asked about each time.
    expect(server.received.filter(({ path }) => path.startsWith(STATUS_PATH))).toHaveLength(
      atReturn,
    );
    cashierSays('paid');
    // A new start asks about the payment at either age, so one older than a day is late but not
    // lost.
    expect((await start()).wallet().computeBalance).toBe(18_750);
  },
);

test('a refused order opens nothing, and one that comes too late neither', async () => {
  const app = await start();
  server.answer(ORDER_PATH, { status: 'error', message: 'Sold out' });
  await app.press();
  expect(app.toasts()).toEqual(['This checkout could not be completed. Please try again shortly.']);
  expect(app.run.get()).toMatchObject({ pending: false, ticket: null });
  server.answer(ORDER_PATH, { status: 'success', sessionId: 'cs_78', url: PAGE });
  // Not through press, which would settle the order before the checkout is hidden.
  void app.run.pay(PACK);
  app.hide();
  await settle();
  expect(mockOpened).toEqual([]);
});
