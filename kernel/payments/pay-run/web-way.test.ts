/*
 * Drives a pay run through the web cashier, with a fake server for the gateway and a mocked
 * browser that can refuse to open pages. The first test follows one order from a signed-out press
 * to its landing; the second covers a page that was held back.
 */
import { clearSession } from '@/kernel/session/session-store';
import { currentChromeSheet, openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import type { CheckoutPayOrder } from './pay-order';
import { createPayRun } from './pay-run';

/**
 * Jest lifts the mock calls above the imports and rejects outer variables in their factories
 * unless the names begin with "mock", so this prefix has to stay.
 */
const mockOpened: string[] = [];
let mockIsBlocked = false;

// A build for the web, where no phone's store sells.
jest.mock('@/kernel/platform/store-surface', () => ({
  storeSurface: () => 'web',
  isStoreIapSurface: () => false,
}));
jest.mock('@/kernel/platform/open-in-browser', () => ({
  // A push returns the new length, so an opened page gives true; a blocked one gives false and
  // isn't recorded.
  openInBrowser: async (page: string) => !mockIsBlocked && mockOpened.push(page) > 0,
}));
jest.mock('expo-clipboard', () => ({ setStringAsync: async () => false }));

const ORDERS = '/api/v1/payments/orders';
const ORDER: CheckoutPayOrder = {
  item: { kind: 'credits', id: 'pkg_pro' },
  channel: 'store',
  method: 'CARD',
  price: { amount: 99, usd: 99 },
};

test("the gateway's page takes the payment, and the next press settles it", async () => {
  const run = createPayRun();
  const finish = jest.fn();
  run.show(finish);
  const press = async () => {
    void run.pay(ORDER);
    await settle();
  };
  clearSession();
  openCompute();
  await press();
  // Signed out, the press ends at the sign-in sheet and no request goes out.
  expect([currentChromeSheet(), server.received.length]).toEqual(['auth', 0]);

  signInAs('ana');
  await settle();
  const intent = { checkoutUrl: 'https://pay.example/9', sessionId: 's9' };
  const order = { id: 9, out_trade_no: 'OT-9', status: 'created', product_id: 'credits.15000' };
  server.answer(ORDERS, { ...order, intent });
  server.answer(`${ORDERS}/9`, { ...order, intent });
  server.answer(`${ORDERS}/9/confirm`, { error: 'verify_failed' }, 400);
  await press();
  await press();
  // The first press orders and opens the page. The second finds it unpaid and opens the same page
  // again: two openings, no finish.
  expect([mockOpened.length, finish.mock.calls.length]).toEqual([2, 0]);

  server.answer(`${ORDERS}/9/confirm`, { ...order, status: 'paid' });
  await press();
  expect(finish).toHaveBeenCalledTimes(1);
  expect(toasts().at(-1)).toContain('Order 9');
  // All the presses together placed a single order, because an open ticket is asked about instead
  // of being replaced.
  expect(server.received.filter(({ path }) => path === ORDERS)).toHaveLength(1);
});

test('after a page that the browser held back, the next press opens it before anything is asked', async () => {
  signInAs('cleo');
  await settle();
  const intent = { checkoutUrl: 'https://pay.example/7', sessionId: 's7' };
  const order = { id: 7, out_trade_no: 'OT-7', status: 'created', product_id: 'credits.15000' };
  server.answer(ORDERS, { ...order, intent });
  const run = createPayRun();
  run.show(jest.fn());
  mockIsBlocked = true;
  void run.pay(ORDER);
  await settle();
  expect(toasts().at(-1)).toContain('press again');

  mockIsBlocked = false;
  mockOpened.length = 0;
  server.received = [];
  void run.pay(ORDER);
  // Checked before anything settles: the page has to open within the press itself, so an await put
  // ahead of it in the pay run would fail here.
  expect([mockOpened, server.received]).toEqual([['https://pay.example/7'], []]);
  await settle();
  expect(toasts().at(-1)).toContain('Checkout opened');
});
