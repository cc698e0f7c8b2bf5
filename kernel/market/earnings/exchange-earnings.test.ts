/*
 * Tests the exchange of earned credits for a membership month against a fake server that keeps its
 * own account. The responders read shared variables at each request, so a test can change what the
 * server has between two calls. Most tests compare two things: the result the caller gets, and how
 * many exchange requests really went out. The second matters because a wrong repeat would spend
 * credits twice.
 */
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { exchangeEarnings } from './exchange-earnings';
import { VIP_EXCHANGE_TIERS } from './exchange-tiers';
import { myEarnings } from './my-earnings';

const CREDITS = '/api/v1/lumekit/credits';
/**
 * Relies on the order of the tiers: Plus first, Pro second.
 */
const [plus, pro] = VIP_EXCHANGE_TIERS;
/**
 * Counts requests that reached the server, including those whose answer was lost.
 */
const exchanges = () => server.received.filter(({ path }) => path.endsWith('exchange-vip')).length;
/**
 * Reads what the app holds, not what the server has; undefined until something was read.
 */
const isLeft = () => myEarnings.get().value?.availableBalance;

let total = 0;
let available = 0;
let answers: 'yes' | 'lost';

// Sets everything back before each test, since the tests alter both the figures and the
// responders.
beforeEach(() => {
  total = 4000;
  available = 4000;
  answers = 'yes';
  server.answer(`${CREDITS}/balance`, { balance: 5 });
  server.answer(MEMBERSHIP_PATH, { tier: 'free' });
  server.responders.set(`${CREDITS}/creator-earnings`, () => ({
    body: { total_earned_credits: total, available_balance: available },
  }));
  server.responders.set(`${CREDITS}/exchange-vip`, () => {
    // Taken off before the answer can get lost: in that case the server has done the exchange and
    // only the caller doesn't know. It takes the cost of Plus whichever tier was ordered.
    available -= plus.cost;
    if (answers === 'lost') throw new TypeError('Network request failed');
    return { body: { ok: true, data: { remaining_credits: available } } };
  });
});

test('an exchange is paid from what was earned, not from the balance', async () => {
  signInAs('hal');
  expect(await exchangeEarnings(plus)).toEqual({
    ok: true,
    value: { kind: 'exchanged', option: plus },
  });
  // 4000 less 990 for Plus. The wallet's balance of 5 couldn't have paid for it.
  expect([isLeft(), exchanges()]).toEqual([3010, 1]);
  // One credit less than Pro costs, to test the edge.
  available = 2989;
  expect(await exchangeEarnings(pro)).toEqual({
    ok: true,
    value: { kind: 'short', available: 2989 },
  });
  // Still the one from before: the shortage was found without sending an order.
  expect(exchanges()).toBe(1);
});

test('a second month is ordered too, though the server didn’t say what was left after the first', async () => {
  signInAs('ida');
  server.responders.set(`${CREDITS}/exchange-vip`, () => {
    available -= plus.cost;
    // Nor can it be asked now.
    server.answer(`${CREDITS}/creator-earnings`, {}, 503);
    return { body: { ok: true, data: {} } };
  });
  // Fetched before the exchange, whose responder replaces it with the 503.
  const reader = server.responders.get(`${CREDITS}/creator-earnings`);
  await exchangeEarnings(plus);
  // Without a figure from the server, the cost is taken off what was known: 4000 - 990.
  expect(isLeft()).toBe(3010);
  if (reader) server.responders.set(`${CREDITS}/creator-earnings`, reader);
  expect(await exchangeEarnings(plus)).toMatchObject({ value: { kind: 'exchanged' } });
  // Two orders of 990 each: 4000 - 1980 = 2020. The second was not mistaken for a repeat of the
  // first.
  expect([exchanges(), available]).toEqual([2, 2020]);
});

test('nobody is lowered by an exchange', async () => {
  signInAs('jo');
  server.answer(MEMBERSHIP_PATH, { tier: 'pro' });
  const lower = { kind: 'lower', held: 'pro' };
  expect(await exchangeEarnings(plus)).toEqual({ ok: true, value: lower });
  expect(exchanges()).toBe(0);
  // The tier already held is no step down, so it may be exchanged for.
  expect(await exchangeEarnings(pro)).toMatchObject({ value: { kind: 'exchanged' } });
});

test('nothing is exchanged while the membership is unreadable, whatever becomes of the balance', async () => {
  signInAs('gus');
  server.responders.delete(`${CREDITS}/balance`);
  server.responders.delete(MEMBERSHIP_PATH);
  expect(await exchangeEarnings(plus)).toMatchObject({ ok: false });
  expect(exchanges()).toBe(0);
  // Only the membership comes back. The balance stays unreadable, and the exchange goes through
  // all the same.
  server.answer(MEMBERSHIP_PATH, { tier: 'free' });
  expect(await exchangeEarnings(plus)).toMatchObject({ value: { kind: 'exchanged' } });
});

test('after a lost answer nothing is exchanged before it is known what became of it', async () => {
  signInAs('ivo');
  answers = 'lost';
  // Reads the earnings first, so there is a state from before the exchange.
  await myEarnings.load();
  const reader = server.responders.get(`${CREDITS}/creator-earnings`);
  // Kept to be called by the new responder, which also makes the earnings unreadable from the
  // moment the order arrives.
  const breakAfterwards = server.responders.get(`${CREDITS}/exchange-vip`);
  server.responders.set(`${CREDITS}/exchange-vip`, (request) => {
    server.responders.delete(`${CREDITS}/creator-earnings`);
    return breakAfterwards?.(request) ?? {};
  });
  expect(await exchangeEarnings(plus)).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  // Fails without placing an order for Pro, as the final count of 1 shows: the fate of the first
  // is still open.
  expect(await exchangeEarnings(pro)).toMatchObject({ ok: false, failure: { reason: 'offline' } });
  if (reader) server.responders.set(`${CREDITS}/creator-earnings`, reader);
  // The apps go on earning meanwhile.
  total += 500;
  // Both figures rise by 500, so the gap between them remains the 990 of the exchange.
  available += 500;
  // It says what has been exchanged, which is not what was pressed now.
  expect(await exchangeEarnings(pro)).toEqual({
    ok: true,
    value: { kind: 'exchanged', option: plus },
  });
  // 4000 - 990 + 500 = 3510, and one order in all: the press on Pro settled the open question and
  // ordered nothing.
  expect([isLeft(), exchanges()]).toEqual([3510, 1]);
});
