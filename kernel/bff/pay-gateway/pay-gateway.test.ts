/*
 * Checks what the app accepts as an order, what it tells the gateway about buyer and product, and
 * when a second address is asked. The first tests feed records to the reader or use the fake
 * server and look at the requests it received. The last one replaces fetch itself, because it has
 * to see which host each request goes to.
 */
import { buildSettings } from '@/kernel/env/build-settings';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import {
  askGatewayConfirm,
  askGatewayOrders,
  askGatewayRestore,
  askNewGatewayOrder,
} from './gateway-calls';
import { readGatewayOrder } from './gateway-order';

const ORDERS_PATH = '/api/v1/payments/orders';
/**
 * A valid order that the rows below change field by field. Its channel is empty, which is also
 * what an unreadable channel turns into.
 */
const order = {
  id: 12,
  out_trade_no: 'OT-12',
  status: 'paid',
  channel: '',
  product_id: 'credits.1',
};

// The last column is null where the whole order is refused; otherwise it holds the fields expected
// on top of the base order. Only id, trade number, status and product are required, so a bad
// optional field costs just itself. The endless channel has 63 characters where 32 are allowed.
test.each([
  ['a text for an id', { id: '12' }, null],
  ['no status', { status: '' }, null],
  ['no trade number', { out_trade_no: undefined }, null],
  ['a number for a channel', { channel: 5 }, {}],
  ['an endless channel', { channel: 'stripe '.repeat(9) }, {}],
  ['a real settlement', { settlement: 'LAB' }, {}],
  ['one of the lab', { settlement: 'lab' }, { settlement: 'lab' }],
  ['a list for an intent', { intent: [] }, {}],
  ['an intent', { intent: { sessionId: 'cs_1', kind: 3 } }, { intent: { sessionId: 'cs_1' } }],
])('an order with %s', (_, fields, read) => {
  // The && keeps a null expectation as null instead of spreading it into the base order.
  expect(readGatewayOrder({ ...order, ...fields })).toEqual(read && { ...order, ...read });
});

test('an order names the buyer and the product as the gateway does; a guest is a device', async () => {
  server.answer(ORDERS_PATH, order);
  const productId = 'cc.orvanta.app.credits.1000';
  const request = { channel: 'google', productId, surface: 'android_app' } as const;
  expect(await askNewGatewayOrder(request)).toEqual({ ok: true, value: order });
  // The same request goes out again after the sign-in, so any difference between the two comes
  // from the session.
  signInAs('ana');
  await askNewGatewayOrder(request);
  const [ofGuest, ofAna] = server.received;
  const body = { channel: 'google', product_id: 'credits.1000', surface: 'android_app' };
  // The guest's body must have no user_id at all; the guest is named only in the header, as a
  // device.
  expect([ofGuest?.body, ofAna?.body]).toEqual([body, { ...body, user_id: 'ana' }]);
  expect(ofGuest?.headers).toMatchObject({ 'X-Pay-User': 'guest_device' });
  expect(ofGuest?.headers).not.toHaveProperty('Authorization');
  expect(ofAna?.headers).toMatchObject({ 'X-Pay-User': 'ana', 'X-Pay-Tenant': 'orvanta' });
});

test('a page of orders counts those that can be read', async () => {
  signInAs('ana');
  // The middle row has a text for an id and is dropped, which leaves two orders and, without a
  // total from the server, a total of 2.
  server.answer(ORDERS_PATH, { items: [order, { id: 'x' }, order] });
  const value = { items: [order, order], total: 2, page: 1, size: 2 };
  expect(await askGatewayOrders({ page: 0 })).toEqual({ ok: true, value });
  // Page 0 must not show up as a query.
  expect(server.received[0]?.path).toBe(ORDERS_PATH);
  server.answer('/api/v1/payments/restore', {});
  expect(await askGatewayRestore('google_play')).toEqual({ ok: true, value: [] });
});

type Answer = number | 'lost';

// The last column lists the hosts in the order they are asked. A 500 stops at the first, since
// only no answer, 404 and 503 are passed over.
test.each<[string, Answer, string[]]>([
  ['knows no such path', 404, ['api', 'pay']],
  ['takes nothing just now', 503, ['api', 'pay']],
  ['gives no answer', 'lost', ['api', 'pay']],
  ['has failed', 500, ['api']],
])('where the backend %s', async (_, answer, asked) => {
  // Gives the gateway an address that differs from the backend's; with equal addresses there would
  // be no second one to ask.
  jest.replaceProperty(buildSettings, 'payBaseUrl', 'https://pay.example');
  signInAs('ana');
  const hosts: string[] = [];
  global.fetch = (async (url: string) => {
    // The first part of the host name is enough to tell the two apart: "api" or "pay".
    const [host = ''] = new URL(url).hostname.split('.');
    hosts.push(host);
    if (host === 'api' && answer === 'lost') throw new TypeError('Network request failed');
    // "lost" has already thrown above, so only real status numbers get here. The second address
    // answers 200 whenever it is asked.
    const status = host === 'api' ? Number(answer) : 200;
    return { status, headers: new Headers(), text: async () => JSON.stringify(order) };
  }) as unknown as typeof fetch;
  expect((await askGatewayConfirm(12, '{}')).ok).toBe(asked.includes('pay'));
  expect(hosts).toEqual(asked);
});
