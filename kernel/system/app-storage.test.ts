import { device } from '@/testing/fake-device';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';

const PATH = '/api/v1/mobile/app-storage';
const ENTRY = 'app_app_a.u.ana:board';

/** The account's storage in the cloud. Each answer waits for the test. */
function openCloud(value: string | null) {
  const held: (() => void)[] = [];
  const cloud = { value, answerNext: () => held.shift()?.() };
  server.responders.set(PATH, async ({ method, body }) => {
    const found = cloud.value;
    await new Promise<void>((resolve) => held.push(resolve));
    if (method === 'DELETE') cloud.value = null;
    if (method === 'POST') cloud.value = (body as { value: string }).value;
    return { body: { ok: true, data: { exists: found !== null, value: found } } };
  });
  return cloud;
}

async function answerAll(cloud: ReturnType<typeof openCloud>): Promise<void> {
  for (let turn = 0; turn < 5; turn++) {
    await settle();
    cloud.answerNext();
  }
  await settle();
}

test('a new phone takes what the account holds, and needs no network the next time', async () => {
  signInAs('ana');
  const cloud = openCloud('[1]');
  const page = openPage('app_a');
  const first = page.ask('system.storage.get', { key: 'board' });
  await answerAll(cloud);
  expect(await first).toEqual({ ok: true, value: '[1]' });
  expect(device.values.get(ENTRY)).toBe('[1]');
  await page.ask('system.storage.get', { key: 'board' });
  expect(server.received).toHaveLength(1);
});

test.each([
  ['system.storage.set', 'new'],
  ['system.storage.delete', null],
])('%s while the cloud is asked is not undone by its answer', async (change, value) => {
  signInAs('ana');
  const cloud = openCloud('old');
  const page = openPage('app_a');
  const reading = page.ask('system.storage.get', { key: 'board' });
  await settle();
  await page.ask(change, { key: 'board', value });
  await answerAll(cloud);
  expect(await reading).toEqual({ ok: true, value });
  expect(device.values.get(ENTRY) ?? null).toBe(value);
  expect(cloud.value).toBe(value);
});

test('the cloud gets the values of a key one after the other', async () => {
  signInAs('ana');
  const cloud = openCloud(null);
  const page = openPage('app_a');
  await page.ask('system.storage.set', { key: 'board', value: '1' });
  await page.ask('system.storage.set', { key: 'board', value: { two: 2 } });
  await settle();
  expect(server.received).toHaveLength(1);
  await answerAll(cloud);
  expect(cloud.value).toBe('{"two":2}');
});

test('a device that fails to read is not filled with an older value', async () => {
  signInAs('ana');
  openCloud('old');
  device.refuses = (operation) => operation === 'read';
  expect(await openPage('app_a').ask('system.storage.get', { key: 'board' })).toMatchObject({
    ok: false,
  });
  expect(server.received).toHaveLength(0);
});

test('a cloud out of reach does not pass for an empty one; a guest has none', async () => {
  const page = openPage('app_a');
  const read = () => page.ask('system.storage.get', { key: 'board' });
  expect(await read()).toEqual({ ok: true, value: null });
  signInAs('ana');
  expect(await read()).toMatchObject({ ok: false });
  server.answer(PATH, { error: 'busy' }, 503);
  expect(await read()).toMatchObject({ ok: false });
  server.answer(PATH, { ok: true, data: { exists: false } });
  expect(await read()).toEqual({ ok: true, value: null });
});

test('what waits for the cloud does not go out in the name of the next account', async () => {
  signInAs('ana');
  const cloud = openCloud(null);
  const page = openPage('app_a');
  await page.ask('system.storage.set', { key: 'board', value: '1' });
  await page.ask('system.storage.set', { key: 'board', value: '2' });
  signInAs('ben');
  await answerAll(cloud);
  expect(server.received).toHaveLength(1);
});
