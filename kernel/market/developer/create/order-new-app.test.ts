/*
 * Tests what a press for a new app comes to when answers get lost, come late or are refusals. A
 * fake factory plays the server: it makes and charges once for each idempotency key, and it can be
 * dead before the work or lose its answer after it. The tests change that state between presses,
 * then look at the outcome, the credits left or the creation calls that were sent.
 */
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { loadDevLabDraft, updateDevLabDraft } from '@/kernel/market/developer/lab-draft';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { orderNewApp } from './order-new-app';

const LIST = `${CATALOG_PATH}?scope=mine&limit=100`;
const CREATION = `${CATALOG_PATH}/create-and-publish`;
const BALANCE = '/api/v1/lumekit/credits/balance';
const DAY = 86_400_000;
/**
 * Orders share one name unless more says otherwise, so it is the prompt that tells one wish from
 * another.
 */
const order = (prompt: string, more = {}) =>
  orderNewApp({ name: 'My app', prompt, creatorUserId: 'kim', ...more }, 50);
const made = (appId: string) => ({ state: 'made', app: { appId } });
/**
 * One entry for each creation call that was sent, repeated keys included, so the length counts the
 * calls.
 */
const keys = () =>
  server.received
    .filter(({ path }) => path === CREATION)
    .map(({ headers }) => headers['Idempotency-Key']);

/** Makes one app for each key, charges for it, and may lose its answers before or after that. */
let factory: {
  credits: number;
  apps: Map<string, string>;
  answers: 'all' | 'none';
  isDead: boolean;
};

beforeEach(() => {
  factory = { credits: 120, apps: new Map([['', 'app_old']]), answers: 'all', isDead: false };
  server.answer(MEMBERSHIP_PATH, { tier: 'free' });
  server.responders.set(BALANCE, () => ({ body: { balance: factory.credits } }));
  // These apps all bear the same title, so only the id tells a new one from app_old.
  server.responders.set(LIST, () => ({
    body: { items: [...factory.apps.values()].map((app_id) => ({ app_id, title: 'My app' })) },
  }));
  server.responders.set(CREATION, ({ headers, body }) => {
    const key = headers['Idempotency-Key'] ?? 'none';
    // Here nothing is made or charged. With answers set to 'none' the same error is thrown after
    // the charge, so the error alone cannot tell the caller which of the two happened.
    if (factory.isDead) throw new TypeError('Network request failed');
    // A key that was seen before gets its app again without a second charge.
    if (!factory.apps.has(key)) {
      factory.credits -= 50;
      factory.apps.set(key, `app_${(body as { prompt: string }).prompt}`);
    }
    if (factory.answers === 'none') throw new TypeError('Network request failed');
    return { body: { app_id: factory.apps.get(key), title: 'My app' } };
  });
  signInAs('kim');
});

test.each([
  ['at once', 0],
  ['a day later', DAY],
  ['with the clock set back', -3_600_000],
])('an app whose answer got lost is the result of the next press %s', async (_, jump) => {
  factory.answers = 'none';
  expect(await order('tea')).toMatchObject(made('app_tea'));
  factory.isDead = true;
  expect(await order('rivers')).toEqual({ state: 'unheard' });
  // The server gets to it late.
  factory.apps.set('late', 'app_rivers');
  factory.isDead = false;
  jest.setSystemTime(Date.now() + jump);
  expect(await order('rivers')).toMatchObject(made('app_rivers'));
  // Tea took 50 of the 120 credits, which leaves 70; the app for rivers was put into the list by
  // hand, without a charge. The two calls are tea and the first press for rivers, so the last
  // press sent nothing.
  expect([factory.credits, keys().length]).toEqual([70, 2]);
});

test('an order that may still arrive is not sent again for ten minutes, and holds up no other', async () => {
  factory.isDead = true;
  await order('tea');
  factory.isDead = false;
  expect(await order('tea')).toEqual({ state: 'unheard' });
  expect(await order('rivers')).toMatchObject(made('app_rivers'));
  // One call is the lost one for tea and the other is for rivers; the second press for tea added
  // none.
  expect(keys()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(await order('tea')).toMatchObject(made('app_tea'));
  expect([...factory.apps.values()]).toEqual(['app_old', 'app_rivers', 'app_tea']);
});

test('of two orders without an answer each gets the app that bears its name', async () => {
  factory.isDead = true;
  await order('tea', { name: 'Tea' });
  await order('rivers', { name: 'Rivers' });
  // Only Rivers is new here. The order for tea must not claim it, although it is the only app that
  // was added.
  const items = [
    { app_id: 'app_r', title: 'Rivers' },
    { app_id: 'app_old', title: 'My app' },
  ];
  server.responders.set(LIST, () => ({ body: { items } }));
  expect(await order('tea', { name: 'Tea' })).toEqual({ state: 'unheard' });
  expect(await order('rivers', { name: 'Rivers' })).toMatchObject(made('app_r'));
});

test('what another tab has got since the press is not made again', async () => {
  device.busy = new Promise((done) => setTimeout(done, 5));
  const answer = order('tea');
  const request = { name: 'My app', prompt: 'tea', creatorUserId: 'kim' };
  const sent = { what: 'new-app', wish: JSON.stringify(request), key: 'k' };
  const [then, since] = [{ at: Date.now() }, { at: Date.now() + 1 }];
  // The record of the same wish, as finished by another tab: came names its app, and told lies 1
  // ms after the press. It is written while the device is still busy, so the press finds it before
  // it sends anything.
  const row = { ...sent, before: { apps: ['app_old'] }, sent: then, came: 'app_tea' };
  device.values.set('orvanta.wallet.orders.u.kim', JSON.stringify([{ ...row, told: since }]));
  factory.apps.set('k', 'app_tea');
  await jest.advanceTimersByTimeAsync(5);
  expect(await answer).toMatchObject(made('app_tea'));
  expect(keys()).toEqual([]);
});

// The app that is found has the same title in all three cases. What was written is cleared only
// where that name was typed and no template was chosen.
test.each([
  ['is kept if the app has the name that all have', '', '', 'A timer for tea'],
  ['is kept if the app has the name of its template', 'My app', 'timer', 'A timer for tea'],
  ['is gone if the app has its own name', 'My app', '', ''],
])('what was written for an order without an answer %s', async (_, appName, template, left) => {
  const draft = { appName, prompt: 'A timer for tea', selectedTemplateId: template };
  const press = () => orderNewApp({ name: 'My app', prompt: draft.prompt }, 50, draft);
  updateDevLabDraft(draft);
  factory.isDead = true;
  await press();
  factory.isDead = false;
  // It may be another phone's.
  factory.apps.set('another', 'app_rivers');
  expect(await press()).toMatchObject(made('app_rivers'));
  await settle();
  expect((await loadDevLabDraft()).prompt).toBe(left);
});

test('a server that is still at it is not called unreachable', async () => {
  server.answer(CREATION, {}, 504);
  const states = [await order('tea'), await order('tea')].map(({ state }) => state);
  expect(states).toEqual(['unheard', 'unheard']);
});

test('what was refused costs nothing, and too few credits send nothing', async () => {
  server.answer(CREATION, {}, 422);
  expect(await order('tea')).toMatchObject({ state: 'failed' });
  // One credit below the cost of 50. The reread brings the wallet up to date before the press, and
  // the single call counted below is the refused one.
  factory.credits = 49;
  await walletStore.reread();
  expect(await order('tea')).toEqual({ state: 'short' });
  expect(keys()).toHaveLength(1);
});

test('the next account does not pay for an app that was ordered before it', async () => {
  // The account changes while the list is being read, which comes before the creation call, so an
  // order begun by kim must send nothing once paul is signed in.
  server.responders.set(LIST, () => {
    signInAs('paul');
    return { body: { items: [] } };
  });
  await order('tea');
  expect(keys()).toEqual([]);
});
