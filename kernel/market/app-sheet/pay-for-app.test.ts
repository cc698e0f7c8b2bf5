/*
 * Runs payForApp against a fake server and checks two things: the answer, and how many orders were
 * really sent. The server's replies come from one record, "held", which a purchase changes as a
 * real one would, so a later read sees what an earlier order did. The cases cover buying, reasons
 * to send nothing, a lost answer, and a change of account midway.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { UNREAD } from '@/kernel/wallet/spend-once';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { payForApp } from './pay-for-app';

const CREDITS = '/api/v1/lumekit/credits';
const app: CatalogApp = {
  ...{ appId: 'app_x', title: 'Tea', subtitle: '', iconUrl: '', kindLabel: '', domainLabel: '' },
  ...{ favorite: false, pinned: false, availability: 'available' },
  ...{ priceCredits: 300, creatorUserId: 'maker' },
};
const licence = { id: 's1', app_id: 'app_x', subscription_type: 'annual', status: 'active' };
const HELD = { ok: true, value: { kind: 'held' } };
const NOT_READ = { ok: false, failure: UNREAD };
/**
 * Counts what reached the server, whether or not an answer came back. This is what shows that
 * nobody pays twice.
 */
const orders = () => server.received.filter(({ path }) => path.endsWith('purchase-app'));

/** What the platform holds for whoever asks. */
let held: { credits: number; tier: string; licences: object[]; answers: 'yes' | 'lost' };

beforeEach(() => {
  // The responders below read this record at each request, so a test may still change it after
  // signing in. 320 credits pay for one app at 300 and leave 20.
  held = { credits: 320, tier: 'free', licences: [], answers: 'yes' };
  server.responders.set(`${CREDITS}/balance`, () => ({ body: { balance: held.credits } }));
  server.responders.set(MEMBERSHIP_PATH, () => ({ body: { tier: held.tier } }));
  server.responders.set(`${CREDITS}/my-subscriptions`, () => ({ body: { items: held.licences } }));
  // The credits go and the licence comes before the answer can get lost, so "lost" means a
  // purchase that went through without the app hearing of it.
  server.responders.set(`${CREDITS}/purchase-app`, () => {
    held = { ...held, credits: held.credits - 300, licences: [licence] };
    if (held.answers === 'lost') throw new TypeError('Network request failed');
    return { body: { ok: true, data: {} } };
  });
});

test('an app costs what its card says, whatever it costs in dollars, and is bought from then on', async () => {
  signInAs('amy');
  // The order must carry 300 credits; the price in dollars may not find its way into it.
  const result = await payForApp({ ...app, priceUsd: 9.99 });
  expect(result).toEqual({ ok: true, value: { kind: 'bought' } });
  expect(orders().map(({ body }) => body)).toEqual([
    { app_id: 'app_x', price_credits: 300, subscription_type: 'annual' },
  ]);
  expect(mySubscriptions.get().value).toMatchObject([{ appId: 'app_x' }]);
  // Lets the reread of the licences that follows a purchase finish. The next call then finds the
  // app held, and the number of orders stays at one.
  await settle();
  expect(await payForApp(app)).toEqual({ ok: true, value: { kind: 'held' } });
  expect(orders()).toHaveLength(1);
});

test.each([
  ['was bought on another device', () => (held.licences = [licence]), HELD],
  ['is covered since a moment ago', () => (held.tier = 'pro'), HELD],
  [
    'costs more than there is',
    () => (held.credits = 299),
    { ok: true, value: { kind: 'short', credits: 299 } },
  ],
  [
    'may have been bought, nobody knows',
    () => server.responders.delete(`${CREDITS}/my-subscriptions`),
    NOT_READ,
  ],
])('nothing is sent for an app that %s', async (name, change, answer) => {
  signInAs(`bea ${name}`);
  await mySubscriptions.load();
  // Comes after the list was loaded, so what the app remembers is out of date. The right answer
  // needs the fresh reads in the prepare step. 299 is one credit less than the price.
  change();
  expect(await payForApp(app)).toEqual(answer);
  expect(orders()).toEqual([]);
});

// The last column is the number of orders sent. Only a clear "not subscribed" leads to one; an
// answer that leaves it open must not cost the user credits.
test.each([
  ['is bought', { subscribed: true }, HELD, 0],
  ['is not bought', { subscribed: false }, { ok: true, value: { kind: 'bought' } }, 1],
  ['may be bought or not', { ok: false }, NOT_READ, 0],
] as const)(
  'where a subscription lacks its type, the server says that the app %s',
  async (name, told, answer, sent) => {
    signInAs(`ida ${name}`);
    // Drops the type from the licence, so the row alone does not settle whether the app is bought.
    const { subscription_type: _, ...row } = licence;
    held.licences = [row];
    server.answer(`${CREDITS}/user-subscription/app_x`, told);
    expect(await payForApp(app)).toEqual(answer);
    expect(orders()).toHaveLength(sent);
  },
);

test('a balance that is just enough pays', async () => {
  signInAs('cleo');
  // The price is 300 too: only a balance below it counts as short.
  held.credits = 300;
  expect(await payForApp(app)).toEqual({ ok: true, value: { kind: 'bought' } });
});

test('a purchase whose answer got lost is found again, and not paid for twice', async () => {
  signInAs('dana');
  held.answers = 'lost';
  expect(await payForApp(app)).toEqual({ ok: true, value: { kind: 'bought' } });
  // One order and 320 - 300 = 20 credits left. The result came from asking the server whether the
  // app is bought, not from sending again.
  expect([orders().length, held.credits]).toEqual([1, 20]);
});

test('who signs in while the order is prepared does not pay for the one before', async () => {
  signInAs('eve');
  // Keeps the first account's request open until the test calls it, which leaves time for the
  // second sign-in while the order is being prepared.
  let end = () => {};
  server.responders.set(`${CREDITS}/my-subscriptions`, async () => {
    await new Promise<void>((resolve) => (end = resolve));
    return { body: { items: [] } };
  });
  const order = payForApp(app);
  await settle();
  signInAs('finn');
  server.answer(`${CREDITS}/my-subscriptions`, { items: [] });
  end();
  expect(await order).toMatchObject({ ok: false, failure: { reason: 'signed-out' } });
  expect(orders()).toEqual([]);
});
