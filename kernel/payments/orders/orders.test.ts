/*
 * Checks how orders are read, named, merged, kept, cleared and copied, against a fake device, a
 * fake server and a mocked clipboard. The pure readers and the merge are tested on plain values
 * first. The later tests sign in and go through the shared `orderReceipts` source, so the order of
 * their steps matters: what is kept or synced early in a test is still there for its later
 * expectations.
 */
import { setStringAsync } from 'expo-clipboard';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { copyOrderRefs } from './copy-order-refs';
import { orderReference, readOrderItem } from './order-item';
import { takeOrderRefsSaid } from './order-numbers-text';
import {
  clearOrderReceipts,
  keepOrderReceipt,
  loadOrderReceipts,
  orderReceipts,
  syncOrdersFromGateway,
} from './order-receipts';
import { orderPaidToast } from './paid-toast';
import { joinReceipts, readReceipts } from './receipt-record';
import { useOrderItemName } from './use-order-item-name';

// The clipboard accepts everything by default; a refusal has to be arranged for a single call.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const ORDERS_PATH = '/api/v1/payments/orders';
const PACK = { kind: 'credits', id: 'pkg_pro' } as const;
/**
 * The id also sets the day, so order 2 is newer than order 1. This holds for ids of one digit
 * only, as 10 would give "2026-12-010". `fields` is spread last and so overrides any default.
 */
const gatewayOrder = (id: number, fields = {}) => ({
  id,
  out_trade_no: `OT-${id}`,
  status: 'pending',
  channel: 'google',
  product_id: 'credits.5000',
  created_at: `2026-12-0${id}T10:00:00Z`,
  ...fields,
});
const references = () => orderReceipts.get().map(({ reference }) => reference);

// The id is trimmed and unknown fields such as `price` are dropped. An unknown kind, a blank id or
// an array gives null.
test.each([
  [{ kind: 'credits', id: ' pkg_pro ', price: 3 }, PACK],
  [{ kind: 'vip', id: 'x' }, null],
  [{ kind: 'credits', id: '  ' }, null],
  [[PACK], null],
])('the item %j is read as %j', (value, item) => {
  expect(readOrderItem(value)).toEqual(item);
});

// Digits in a string are refused as well, which makes five nulls after the one valid number.
test('an order number is a whole number above 0', () => {
  expect([123, 0, -5, 12.5, Number.NaN, '123'].map(orderReference)).toEqual([
    '123',
    ...Array(5).fill(null),
  ]);
});

// The plan is found by its own id and by its store id alike. "vip.gold" matches no plan and has no
// name.
test.each([
  [PACK, '15,000 credits'],
  [{ kind: 'credits', id: 'credits.5000' }, '5,000 credits'],
  [{ kind: 'membership', id: 'pro_month' }, 'PRO Popular VIP (Monthly)'],
  [{ kind: 'membership', id: 'vip.pro.month' }, 'PRO Popular VIP (Monthly)'],
  [{ kind: 'membership', id: 'vip.gold' }, null],
  [null, null],
] as const)('what was bought as %j is called %s', async (item, name) => {
  const { result } = await renderHookInApp(() => useOrderItemName());
  expect(result.current(item)).toBe(name);
});

test('stored receipts are checked one by one, and one alone is a list', () => {
  const receipt = { reference: '42', at: '' };
  // A bare object is read as a list of one: " 042 " becomes "42", while a time that is no text
  // becomes '' and an invalid item is left out.
  expect(readReceipts({ reference: ' 042 ', at: 7, item: { kind: 'x' } })).toEqual([receipt]);
  const broken = ['abc', '0', '2.5', '', null].map((reference) => ({ reference }));
  expect(readReceipts([...broken, null, receipt])).toEqual([receipt]);
  // Twelve valid receipts go in and ten come out, which pins the limit on what is kept.
  const many = Array.from({ length: 12 }, (_, at) => ({ reference: `${at + 1}`, at: '' }));
  expect(readReceipts(many)).toHaveLength(10);
  expect(readReceipts('none')).toBeNull();
});

test('of one order the device says what was bought and when, and the gateway how it stands', () => {
  const kept = [{ reference: '1', at: '2026-12-05T10:00:00Z', item: PACK }];
  const ofGateway = [
    { reference: '2', at: '', status: 'paid' },
    { reference: '3', at: '2026-12-04T10:00:00Z' },
    { reference: '1', at: '2026-12-01T10:00:00Z', status: 'paid', channel: 'google' },
  ];
  // Order 1 keeps the device's time, 5 December, over the gateway's 1 December, and so stands
  // first. Order 3 follows with 4 December, and order 2, which has no time, comes last.
  expect(joinReceipts(kept, ofGateway)).toEqual([
    { ...kept[0], status: 'paid', channel: 'google' },
    ofGateway[1],
    ofGateway[0],
  ]);
  // A cashier's payment has a number of its own here, and another one at the gateway.
  const atCashier = { reference: '9', at: '2026-12-06T10:00:00Z', outTradeNo: 'cs_9' };
  const ordered = {
    reference: '4',
    at: '2026-12-06T09:00:00Z',
    outTradeNo: 'cs_9',
    status: 'paid',
  };
  // The two are joined by the shared `outTradeNo` although their references are 9 and 4. The
  // device's reference and time win; the gateway adds the status.
  expect(joinReceipts([atCashier], [ordered])).toEqual([{ ...atCashier, status: 'paid' }]);
});

test("an account's orders come from the device and from the gateway, and nobody else sees them", async () => {
  // Somebody has to follow the source for the account's orders to be read; `leave` ends that.
  const leave = orderReceipts.subscribe(() => {});
  signInAs('ana');
  server.answer(ORDERS_PATH, { items: [gatewayOrder(1), gatewayOrder(2)] });
  await keepOrderReceipt(5, PACK, undefined, { at: '2026-12-05T10:00:00Z' });
  // Neither this nor the next call keeps anything: the first names another workspace as owner, the
  // second has no valid order number.
  await keepOrderReceipt(6, PACK, 'u.ben');
  await keepOrderReceipt(0, PACK);
  expect(await syncOrdersFromGateway()).toMatchObject({ ok: true });
  expect(references()).toEqual(['5', '2', '1']);

  // Paid meanwhile: what was seen before doesn't stay.
  server.answer(ORDERS_PATH, { items: [gatewayOrder(1, { status: 'paid' })] });
  await syncOrdersFromGateway();
  // Order 5 exists only on the device and has no status. Order 2 is gone, because a new reading
  // replaces the former one instead of adding to it.
  expect(orderReceipts.get().map(({ status }) => status)).toEqual([undefined, 'paid']);
  server.responders.clear();
  expect(await syncOrdersFromGateway()).toMatchObject({
    ok: false,
    failure: { reason: 'offline' },
  });
  // A failed sync leaves the last reading in place.
  expect(references()).toEqual(['5', '1']);

  // Emptied so that only requests made after signing out are counted. A guest gets an empty list
  // without the gateway being asked.
  server.received = [];
  clearSession();
  await settle();
  expect(await syncOrdersFromGateway()).toEqual({ ok: true, value: [] });
  expect(server.received.filter(({ path }) => path.startsWith(ORDERS_PATH))).toEqual([]);
  leave();
});

test('a clear tells how many are gone, and how many the device has kept', async () => {
  signInAs('cleo');
  server.answer(ORDERS_PATH, { items: [gatewayOrder(1)] });
  await keepOrderReceipt(5, PACK);
  await syncOrdersFromGateway();
  // The device now refuses to delete, so the one kept receipt is reported as returning instead of
  // cleared.
  device.refuses = (operation) => operation === 'remove';
  expect(await clearOrderReceipts()).toEqual({ cleared: 0, returning: 1 });
  device.refuses = () => false;
  await keepOrderReceipt(6, PACK);
  expect(await clearOrderReceipts()).toMatchObject({ returning: 0 });
  // Order 1 of the gateway has left the list too, though it was never on the device. The sync
  // after this brings it back, but not the cleared 5 and 6.
  expect([await loadOrderReceipts(), references()]).toEqual([[], []]);
  await syncOrdersFromGateway();
  expect(references()).toEqual(['1']);
});

test('the order number lies on the clipboard, or is told', async () => {
  const copy = jest.mocked(setStringAsync);
  expect(await orderPaidToast(42, 'Paid', 'en')).toBe('Paid · Order 42 (copied)');
  copy.mockResolvedValueOnce(false);
  expect(await orderPaidToast(42, 'Paid', 'en')).toBe('Paid · Order 42');
  // Forgets the earlier calls but keeps the mock working, so the check below covers just the
  // invalid number and the empty list.
  copy.mockClear();
  expect(await orderPaidToast(0, 'Paid', 'en')).toBe('Paid');
  expect(await takeOrderRefsSaid([], 'en')).toBeNull();
  expect(copy).not.toHaveBeenCalled();

  // One receipt has both item and day, the other neither, so the second line shrinks to "Order 7".
  const receipts = [
    { reference: '42', at: '2026-12-05T10:00:00Z', item: PACK },
    { reference: '7', at: '' },
  ];
  await copyOrderRefs(receipts, (item) => (item ? 'A pack' : null));
  expect(copy).toHaveBeenCalledWith('A pack · Order 42 · 2026-12-05\nOrder 7');
  expect(toasts()).toEqual(['2 order numbers copied']);
});
