import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { orderNewApp } from './order-new-app';

const LIST = `${CATALOG_PATH}?scope=mine&limit=100`;
const CREATION = `${CATALOG_PATH}/create-and-publish`;
const BALANCE = '/api/v1/lumekit/credits/balance';
const orders = () => server.received.filter(({ path }) => path === CREATION).length;
const order = (name: string, creatorUserId: string) =>
  orderNewApp({ name, prompt: name, creatorUserId }, 50);

/** Charges, builds, and loses its answer. */
let factory: { credits: number; apps: string[]; builds: 'at once' | 'for a while' | 'nothing' };

beforeEach(() => {
  factory = { credits: 120, apps: ['app_old'], builds: 'at once' };
  server.answer(MEMBERSHIP_PATH, { tier: 'free' });
  server.responders.set(BALANCE, () => ({ body: { balance: factory.credits } }));
  server.responders.set(LIST, () => ({
    body: { items: factory.apps.map((app_id) => ({ app_id, title: app_id })) },
  }));
  server.responders.set(CREATION, () => {
    if (factory.builds !== 'nothing') factory.credits -= 50;
    if (factory.builds === 'at once') factory.apps.push('app_new');
    throw new TypeError('Network request failed');
  });
});

test('an app whose answer got lost is found among the own ones', async () => {
  signInAs('kim');
  expect(await order('Tea', 'kim')).toMatchObject({ state: 'made', app: { appId: 'app_new' } });
});

test('an app that was paid for and is still being built is not ordered again', async () => {
  signInAs('lea');
  factory.builds = 'for a while';
  expect(await order('Tea', 'lea')).toEqual({ state: 'unreached' });
  expect(await order('Coffee', 'lea')).toEqual({ state: 'unreached' });
  factory.apps.push('app_tea');
  expect(await order('Coffee', 'lea')).toMatchObject({ state: 'made', name: 'Tea' });
  expect(orders()).toBe(1);
});

test('an app is not paid for twice when the balance can’t be read, or has grown on another device', async () => {
  signInAs('kit');
  factory.builds = 'for a while';
  await walletStore.hydrateCompute();
  factory.credits = 400;
  expect(await order('Tea', 'kit')).toEqual({ state: 'unreached' });
  server.answer(BALANCE, {}, 500);
  expect(await order('Tea', 'kit')).toEqual({ state: 'unreached' });
  expect(orders()).toBe(1);
});

test('a clock that was set back does not have the same app paid for twice', async () => {
  signInAs('pat');
  factory.builds = 'for a while';
  expect(await order('Tea', 'pat')).toEqual({ state: 'unreached' });
  jest.setSystemTime(Date.now() - 43_200_000);
  expect(await order('Tea', 'pat')).toEqual({ state: 'unreached' });
  expect(orders()).toBe(1);
  // By then it would have been there.
  jest.setSystemTime(Date.now() + 200_000);
  await order('Tea', 'pat');
  expect(orders()).toBe(2);
});

test('what came to nothing may be ordered again, as long as there are credits', async () => {
  signInAs('mia');
  factory.builds = 'nothing';
  expect(await order('Tea', 'mia')).toEqual({ state: 'failed' });
  factory.credits = 49;
  signInAs('nora');
  expect(await order('Tea', 'nora')).toEqual({ state: 'short', balance: 49 });
  expect(orders()).toBe(1);
});

test('the next account does not pay for an app that was ordered before it', async () => {
  signInAs('olga');
  await walletStore.reread();
  server.responders.set('/api/v1/lumekit/credits/balance', () => {
    // The list has come by then.
    return settle().then(() => {
      signInAs('paul');
      return { body: { balance: factory.credits } };
    });
  });
  await order('Tea', 'olga');
  expect(orders()).toBe(0);
});
