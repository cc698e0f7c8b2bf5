import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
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
const order = (prompt: string, more = {}) =>
  orderNewApp({ name: 'My app', prompt, creatorUserId: 'kim', ...more }, 50);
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
  server.responders.set(LIST, () => ({
    body: { items: [...factory.apps.values()].map((app_id) => ({ app_id, title: 'My app' })) },
  }));
  server.responders.set(CREATION, ({ headers, body }) => {
    const key = headers['Idempotency-Key'] ?? 'none';
    if (factory.isDead) throw new TypeError('Network request failed');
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
  ['with the clock a day ahead', DAY],
  ['with the clock set back', -3_600_000],
])('an app whose answers got lost is asked for again %s, and paid once', async (_, jump) => {
  factory.credits = 60;
  factory.answers = 'none';
  expect(await order('tea')).toEqual({ state: 'unheard' });
  factory.answers = 'all';
  jest.setSystemTime(Date.now() + jump);
  const isDoubtful = jump !== 0;
  // After a day the server may know the key no more. Then the app is only pointed at.
  expect(await order('tea')).toMatchObject({
    state: isDoubtful ? 'earlier' : 'made',
    app: { appId: 'app_tea' },
  });
  expect([factory.credits, new Set(keys()).size]).toEqual([10, 1]);
});

test('another wish is not given the app of the one before, which it only points at', async () => {
  factory.answers = 'none';
  await order('tea');
  factory.answers = 'all';
  const sent = keys().length;
  const secret = { catalogVisibility: 'private' } as const;
  expect(await order('tea', secret)).toMatchObject({ state: 'earlier', app: { appId: 'app_tea' } });
  expect(keys()).toHaveLength(sent);
  factory.apps.delete('');
  expect(await order('rivers', secret)).toMatchObject({
    state: 'made',
    app: { appId: 'app_rivers' },
  });
});

test('an order that never arrived is neither sent by another wish nor forgotten for it', async () => {
  factory.isDead = true;
  await order('tea');
  factory.isDead = false;
  expect(await order('rivers')).toMatchObject({ state: 'made', app: { appId: 'app_rivers' } });
  expect([...factory.apps.values()]).toEqual(['app_old', 'app_rivers']);
  expect(await order('tea')).toMatchObject({ state: 'made', app: { appId: 'app_tea' } });
  expect(keys().at(-1)).toBe(keys()[0]);
});

test('what another tab has got since the press is not made again', async () => {
  const pressedAt = Date.now();
  const answer = order('tea');
  const request = { name: 'My app', prompt: 'tea', creatorUserId: 'kim' };
  const sent = { what: 'new-app', wish: `new-app ${JSON.stringify(request)}`, key: 'k' };
  const row = { ...sent, before: { apps: ['app_old'] }, sentAt: pressedAt, came: 'app_tea' };
  device.values.set(
    'orvanta.wallet.sent-orders.u.kim',
    JSON.stringify([{ ...row, cameAt: pressedAt + 1 }]),
  );
  factory.apps.set('k', 'app_tea');
  jest.setSystemTime(pressedAt + 5);
  expect(await answer).toMatchObject({ state: 'made', app: { appId: 'app_tea' } });
  expect(keys()).toEqual([]);
});

test('a server that is still at it is not called unreachable', async () => {
  server.answer(CREATION, {}, 504);
  const states = [await order('tea'), await order('tea')].map(({ state }) => state);
  expect(states).toEqual(['unheard', 'unheard']);
});

test('what was refused costs nothing, and too few credits send nothing', async () => {
  server.answer(CREATION, {}, 422);
  expect(await order('tea')).toMatchObject({ state: 'failed' });
  factory.credits = 49;
  await walletStore.reread();
  expect(await order('tea')).toEqual({ state: 'short', balance: 49 });
  expect(keys()).toHaveLength(1);
});

test('the next account does not pay for an app that was ordered before it', async () => {
  await walletStore.reread();
  server.responders.set(BALANCE, () => {
    // The list has come by then.
    return settle().then(() => {
      signInAs('paul');
      return { body: { balance: factory.credits } };
    });
  });
  await order('tea');
  expect(keys()).toEqual([]);
});
