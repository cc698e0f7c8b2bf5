/*
 * Follows a payment by both cashiers from the order over the page to the question whether it is
 * paid, with a fake server in the place of the services. A test first sets what a path answers,
 * then calls the code, and reads the requests from what the server has received. Browser and links
 * are mocked, so opening a page is only counted, and the polls run on timers that the tests move
 * on. The small helpers that choose, name and explain a channel are checked at the end by tables.
 */
import { addEventListener, openURL } from 'expo-linking';
import { openBrowserAsync } from 'expo-web-browser';
import { siteRoot } from '@/kernel/env/site-root';
import {
  type AntomOrderRequest,
  checkoutAntomProduct,
  createAntomPayOrder,
  launchAntomCashier,
  pollAntomPaymentUntilSettled,
} from '@/kernel/payments/antom/antom-checkout';
import { getAntomChannelSubtitle } from '@/kernel/payments/antom/channel-details';
import { getAntomChannelName } from '@/kernel/payments/antom/channel-name';
import { ANTOM_CHANNEL_MAP, type AntomMethodType } from '@/kernel/payments/antom/channels';
import { getSmartDefaultAntomChannel } from '@/kernel/payments/antom/default-channel';
import { toAntomSubUnits } from '@/kernel/payments/antom/sub-units';
import { createSignedInSession } from '@/kernel/session/session-record';
import { writeSession } from '@/kernel/session/session-store';
import { appStateListeners, leaveFor } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { createStripeCheckoutSession } from './stripe-checkout';

// Both ways to open an address succeed unless a test says otherwise.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({})) }));
jest.mock('expo-linking', () => ({
  openURL: jest.fn(async () => true),
  addEventListener: jest.fn(() => ({ remove: jest.fn() })),
  // The app was not started by a link, so no return from a cashier is found there.
  getInitialURL: async () => null,
}));

const STRIPE_PATH = '/stripe-api/create-checkout-session';
const PAY_PATH = '/payment/pay';
const INQUIRY_PATH = '/payment/inquiryPayment';
const PAGE = 'https://pay.example/1';
/**
 * Amounts in two currencies: 199 is charged in CNY, the currency of ALIPAY_CN, and 29 is the same
 * price in USD.
 */
const request: AntomOrderRequest = {
  productId: 'cc.orvanta.app.credits.5000',
  methodType: 'ALIPAY_CN',
  amountValue: 199,
  amountUsd: 29,
  productMode: 'credits',
};
/**
 * An answer that is accepted as it stands; the tests of failures replace single parts of it.
 */
const order = { status: 'success', paymentRequestId: 'pr-1', data: { normalUrl: PAGE } };
const answers = (paymentStatus: string) => ({ status: 'success', data: { paymentStatus } });
/**
 * Each question of a poll is one request, so this counts how often it has asked.
 */
const inquiries = () => server.received.filter(({ path }) => path === INQUIRY_PATH).length;

// Ids of plans and packs turn into those of the store, a full id is only trimmed, and an unknown
// one gets the prefix of the app.
test.each([
  ['pro_year', 'cc.orvanta.app.vip.pro.year'],
  ['pkg_value', 'cc.orvanta.app.credits.5000'],
  [' cc.orvanta.app.x ', 'cc.orvanta.app.x'],
  ['other', 'cc.orvanta.app.other'],
])('the card cashier knows %s as %s', async (productId, lookup_key) => {
  server.answer(STRIPE_PATH, { status: 'success', sessionId: 'cs_1', url: PAGE });
  const session = { ok: true, order: { sessionId: 'cs_1', checkoutUrl: PAGE } };
  expect(await createStripeCheckoutSession({ productId })).toEqual(session);
  // Compares the whole body, so a further key such as customer_email would fail: a guest sends
  // none. The braces in the success address must arrive unescaped, because Stripe puts the session
  // id in their place.
  expect(server.received[0]?.body).toEqual({
    lookup_key,
    env: 'live',
    success_url: expect.stringMatching(/\?session_id=\{CHECKOUT_SESSION_ID\}&status=success/),
    cancel_url: expect.stringContaining('/vip.html?status=cancelled'),
  });
});

// The order of the sources: an address handed in, a username that is an address, the email of the
// session, and last the one of the profile.
test.each([
  [{ username: 'ana@a.example', email: 'b@b.example' }, undefined, 'ana@a.example'],
  [{ username: 'ana', email: 'b@b.example' }, undefined, 'b@b.example'],
  // The session has come without it.
  [{ username: 'ana' }, undefined, 'ana@profile.example'],
  [{ username: 'ana@a.example' }, 'c@c.example', 'c@c.example'],
])('of %j with %s the card cashier learns %s', async (details, customerEmail, told) => {
  // Only the third row needs this answer, as the others find an address before.
  server.answer('/api/v1/auth/me', { id: 'u-ana', email: 'ana@profile.example' });
  writeSession(createSignedInSession('token-of-ana-----', 'u-ana', details));
  await createStripeCheckoutSession({ productId: 'pkg_value', customerEmail });
  // The last request, because asking for the profile may come before the order.
  const ordered = server.received.at(-1);
  expect(ordered?.body).toMatchObject({ env: 'live', customer_email: told });
  // The token of the session belongs to the app's own service and must not go along to the
  // cashier.
  expect(ordered?.headers).not.toHaveProperty('Authorization');
});

// Whatever goes wrong comes back as a reason and never as a throw. Words of the service are passed
// on when there are some, also from deep inside the answer; otherwise a fixed code stands for the
// step that failed.
test.each([
  ['a broken service', STRIPE_PATH, {}, 500, 'http_500'],
  ['no page', STRIPE_PATH, { status: 'success', sessionId: 'cs_1' }, 200, 'create_session_failed'],
  ['a no', STRIPE_PATH, { status: 'error', message: 'Sold out' }, 200, 'Sold out'],
  ['a broken service', PAY_PATH, {}, 500, 'http_500'],
  ['no payment id', PAY_PATH, { ...order, paymentRequestId: '' }, 200, 'no_cashier_url'],
  ['a no without words', PAY_PATH, { status: 'fail' }, 200, 'create_failed'],
  [
    'a no from behind',
    PAY_PATH,
    { status: 'fail', data: { result: { resultMessage: 'Limit' } } },
    200,
    'Limit',
  ],
])('%s at %s', async (_, path, answer, status, reason) => {
  server.answer(path, answer, status);
  // One request serves both, since the card cashier finds its `productId` in it too.
  const ask =
    path === PAY_PATH ? createAntomPayOrder(request) : createStripeCheckoutSession(request);
  expect(await ask).toEqual({ ok: false, reason });
});

// The address comes from a server and is opened on the phone, so its scheme decides. Pages by
// https and wallet apps pass; plain http, scripts, data, files, an address without a scheme and
// the schemes of this app don't. The line break matters because URL parsers drop it, which would
// make a script of that address again.
test.each([
  [PAGE, true],
  ['alipays://platformapi/startapp?x=1', true],
  [`${siteRoot()}/cashier/1`, true],
  ['http://pay.example/1', false],
  ['JavaScript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<p>Pay', false],
  ['file:///data/user/0/x', false],
  ['orvanta://signin', false],
  ['cc.orvanta.app://oauth/callback', false],
  ['//pay.example/1', false],
])('a cashier that says it is at %j is believed: %s', async (address, ok) => {
  server.answer(PAY_PATH, { ...order, data: { normalUrl: address } });
  server.answer(STRIPE_PATH, { status: 'success', sessionId: 'cs_1', url: address });
  // Both cashiers have to judge an address alike.
  expect([
    await createAntomPayOrder(request),
    await createStripeCheckoutSession(request),
  ]).toMatchObject([{ ok }, { ok }]);
});

test('an order names buyer, product and price; one over nothing is never sent', async () => {
  // An amount of 0 is turned down before the server hears of it, hence the empty list on the next
  // line.
  expect(await createAntomPayOrder({ ...request, amountValue: 0 })).toMatchObject({ ok: false });
  expect(server.received).toEqual([]);
  // No answer is set for the path, so the order fails, but its body has been received and is
  // checked below.
  expect(await createAntomPayOrder(request)).toEqual({ ok: false, reason: 'network_error' });
  writeSession(createSignedInSession('token-of-ana-----', 'u-ana', { username: 'ana' }));
  // A method that the channels don't know is sent under its own name, not exchanged for another.
  const other = { ...request, methodType: 'NEW_PAY' as AntomMethodType };
  await createAntomPayOrder({ ...other, productMode: 'membership' });
  // Lists must be of the same length to match, so this also proves that exactly two orders were
  // sent. Without a given cycle, credits are "onetime" and a membership is "monthly".
  expect(server.received.map(({ body }) => body)).toMatchObject([
    {
      env: 'production',
      buyerId: 'guest-app-user',
      username: '',
      billingCycle: 'onetime',
      currency: 'CNY',
      packageId: request.productId,
      orderDescription: `Orvanta: ${request.productId} via Alipay`,
    },
    { paymentMethodType: 'NEW_PAY', buyerId: 'u-ana', username: 'ana', billingCycle: 'monthly' },
  ]);
});

// Three cases: a web page stays in the browser and the wallet isn't touched; an address that is no
// web page goes outside; and when both ways fail, the answer is false and not an error.
test('the page opens once, and a wallet app where there is none', async () => {
  const opened = { page: jest.mocked(openBrowserAsync), outside: jest.mocked(openURL) };
  expect(await launchAntomCashier({ cashierUrl: PAGE, schemeUrl: 'pay://1' })).toBe(true);
  expect([opened.page.mock.calls.length, opened.outside.mock.calls.length]).toEqual([1, 0]);
  expect(await launchAntomCashier({ cashierUrl: 'pay://1', schemeUrl: 'pay://1' })).toBe(true);
  // Called once, though page and wallet have the same address here.
  expect(opened.outside.mock.calls).toEqual([['pay://1']]);
  opened.outside.mockRejectedValue(new Error('No app'));
  opened.page.mockRejectedValueOnce(new Error('No browser'));
  expect(await launchAntomCashier({ cashierUrl: PAGE })).toBe(false);
  // The refusal set above lasts beyond this test, unlike the one of the browser, so it is taken
  // back.
  opened.outside.mockResolvedValue(true);
});

// The count tells the steps apart: 1 at the start, 2 after 2.5 seconds, 3 on coming back to the
// app, 4 on the link of the cashier.
test('a payment is asked after until it is paid, and at once when the user comes back', async () => {
  server.answer(INQUIRY_PATH, answers('PROCESSING'));
  const heard = jest.fn();
  void pollAntomPaymentUntilSettled('pr-1').then(heard);
  await settle();
  expect(inquiries()).toBe(1);
  await jest.advanceTimersByTimeAsync(2500);
  expect(inquiries()).toBe(2);
  leaveFor(100);
  await settle();
  // The handler that the running poll has registered for links; calling it plays a link that opens
  // the app.
  const tell = jest.mocked(addEventListener).mock.lastCall?.[1];
  // Neither names the payment nor leads to a result page, so it must not cause a question: the
  // count of 3 is from the return alone.
  tell?.({ url: 'orvanta://inbox' });
  await settle();
  expect(inquiries()).toBe(3);
  server.answer(INQUIRY_PATH, answers('SUCCESS'));
  // Without the id of the payment, yet "pay/result" is enough to count as a return.
  tell?.({ url: 'orvanta://pay/result?x=1' });
  await settle();
  expect(heard).toHaveBeenCalledWith(true);
  await jest.advanceTimersByTimeAsync(10_000);
  // Ten seconds on, no question has been added and no listener is left: a poll that ends must
  // clean up after itself.
  expect([inquiries(), appStateListeners()]).toEqual([4, 0]);
});

// With a limit of 6 seconds it asks at 0, 2.5, 5 and 7.5 seconds. The answer at 5 is still within
// the time, so the one at 7.5 ends it. A FAIL doesn't end it sooner.
test('it gives up with the first answer after its time, and without a question once it is stopped', async () => {
  server.answer(INQUIRY_PATH, answers('FAIL'));
  const heard = jest.fn();
  void pollAntomPaymentUntilSettled('pr-1', { longestMs: 6000 }).then(heard);
  await jest.advanceTimersByTimeAsync(5000);
  expect(heard).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2500);
  expect(heard).toHaveBeenCalledWith(false);
  const asked = inquiries();
  // The flag is up before the poll begins, so not even the first question is asked.
  expect(await pollAntomPaymentUntilSettled('pr-1', { stop: { stopped: true } })).toBe(false);
  expect(inquiries()).toBe(asked);
});

// An opened page proves nothing: only the inquiry makes it completed.
test('a whole payment waits for the money, and says so when it has not come', async () => {
  server.answer(PAY_PATH, order);
  server.answer(INQUIRY_PATH, answers('SUCCESS'));
  const done = { ok: true, orderId: 'pr-1', status: 'completed' };
  expect(await checkoutAntomProduct(request)).toEqual(done);
  server.answer(INQUIRY_PATH, answers('PROCESSING'));
  const paying = checkoutAntomProduct(request);
  // Longer than a poll lasts without a limit of its own. The order may still be paid later, so the
  // result is marked as pending.
  await jest.advanceTimersByTimeAsync(121_000);
  expect(await paying).toEqual({ ok: false, reason: 'payment_pending', pending: true });
});

// The first region that fits by tag or currency wins. With th and HKD the row of Hong Kong stands
// before that of Thailand; with id and EUR, Indonesia stands before the euro. Without a currency
// CNY is assumed, so even English gets ALIPAY_CN.
test.each([
  [undefined, undefined, 'ALIPAY_CN'],
  ['en', 'USD', 'CARD'],
  ['en', undefined, 'ALIPAY_CN'],
  ['th', 'HKD', 'ALIPAY_HK'],
  ['id', 'EUR', 'KREDIVO'],
  ['de', 'eur', 'IDEAL'],
  ['zh-Hant', 'USD', 'ALIPAY_CN'],
  ['pt-BR', 'USD', 'PIX'],
  ['fr', 'JPY', 'CARD'],
])('in %s with %s one pays by %s', (locale, currency, channel) => {
  expect(getSmartDefaultAntomChannel(locale, currency)).toBe(channel);
});

// One case for each source of a name, and two for how tags are read: EN in capitals and zh-TW as
// traditional Chinese.
test.each([
  ['CARD', 'pt-BR', 'Cartão de crédito'],
  ['CARD', 'EN', 'Credit Card'],
  ['GCASH', 'de', 'GCash'],
  ['PAYNOW', 'zh-Hant', 'PayNow 即時轉帳'],
  ['ALIPAY_HK', 'zh-TW', 'AlipayHK'],
] as const)('%s in %s is %s', (type, locale, name) => {
  expect(getAntomChannelName(ANTOM_CHANNEL_MAP[type], locale)).toBe(name);
});

// The text of the language, the English line of the channel and its traditional Chinese one, in
// turn.
test.each([
  ['CARD', 'en', 'Global credit and debit cards'],
  ['TNG', 'en', 'Top Malaysia e-wallet'],
  ['TNG', 'zh-TW', '馬來西亞常用電子錢包'],
] as const)('%s in %s is explained by %s', (type, locale, line) => {
  expect(getAntomChannelSubtitle(ANTOM_CHANNEL_MAP[type], locale)).toBe(line);
});

// 0.125 USD makes 12.5 cents and is rounded up to 13. PHP counts as a currency without smaller
// coins here, so 57 stays 57.
test.each([
  [9.99, 'usd', '999'],
  [57, 'PHP', '57'],
  [0.125, 'USD', '13'],
])('%d %s are %s units', (amount, currency, units) => {
  expect(toAntomSubUnits(amount, currency)).toBe(units);
});
