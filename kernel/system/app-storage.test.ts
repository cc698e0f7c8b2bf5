/*
 * Runs the storage capabilities through fake pages against a fake device and a fake account cloud,
 * and checks which text wins when page, device and cloud differ. The cloud's answers are held back
 * until a test lets them go, so that it can write, delete, leave or change account while a request
 * is under way. `device.values` shows the phone's copy, `cloud.value` the account's.
 */
import { device } from '@/testing/fake-device';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';

const PATH = '/api/v1/mobile/app-storage';

/** Another app for each test: what one has left waiting is nothing to the next. */
let apps = 0;
beforeEach(() => {
  apps += 1;
});
/**
 * Where the device keeps the board: for app id `app_3` that is `app_app_3.u.ana:board`. The user
 * is fixed, so it fits only tests that sign in as ana.
 */
const entry = () => `app_app_${apps}.u.ana:board`;

/** The account's storage in the cloud. Each answer waits for the test. */
function openCloud(value: string | null) {
  const held: (() => void)[] = [];
  const cloud = { value, answerNext: () => held.shift()?.() };
  server.responders.set(PATH, async ({ method, body }) => {
    // Taken when the request arrives, not when it is answered, so an answer let go late tells what
    // was true before. A POST or DELETE changes the cloud only once it is let go.
    const found = cloud.value;
    await new Promise<void>((resolve) => held.push(resolve));
    if (method === 'DELETE') cloud.value = null;
    if (method === 'POST') cloud.value = (body as { value: string }).value;
    return { body: { ok: true, data: { exists: found !== null, value: found } } };
  });
  return cloud;
}

async function answerAll(cloud: ReturnType<typeof openCloud>): Promise<void> {
  // Several turns, because one answer may lead to the next request. A turn with nothing held does
  // nothing.
  for (let turn = 0; turn < 8; turn++) {
    await settle();
    cloud.answerNext();
  }
  await settle();
}

function openBoard() {
  const page = openPage(`app_${apps}`);
  return {
    window: page.window,
    leave: page.leave,
    read: () => page.ask('system.storage.get', { key: 'board' }),
    write: (value: unknown) => page.ask('system.storage.set', { key: 'board', value }),
    drop: () => page.ask('system.storage.delete', { key: 'board' }),
  };
}

test('a new phone waits for what the account holds; later its own copy is there at once', async () => {
  signInAs('ana');
  const cloud = openCloud('[1]');
  const board = openBoard();
  const first = board.read();
  await answerAll(cloud);
  expect(await first).toEqual({ ok: true, value: '[1]' });
  expect(device.values.get(entry())).toBe('[1]');
  board.leave();

  // Changed without the phone knowing: the next run first gets the phone's `[1]`, and `[1,2]` only
  // after the sync which that read has started.
  cloud.value = '[1,2]';
  const next = openBoard();
  expect(await next.read()).toEqual({ ok: true, value: '[1]' });
  await answerAll(cloud);
  expect(await next.read()).toEqual({ ok: true, value: '[1,2]' });
});

test.each([
  ['written', 'new'],
  ['deleted', null],
])('what is %s while the cloud is asked is not undone by its answer', async (_, value) => {
  signInAs('ana');
  const cloud = openCloud('old');
  const board = openBoard();
  const reading = board.read();
  // Lets the read's request reach the cloud and pick up `old`, so that its answer is already out
  // of date when the change comes.
  await settle();
  await (value === null ? board.drop() : board.write(value));
  await answerAll(cloud);
  await reading;
  expect(device.values.get(entry()) ?? null).toBe(value);
  expect(cloud.value).toBe(value);
});

test('a page that knows nothing of other devices takes nothing from them', async () => {
  signInAs('ana');
  const cloud = openCloud('["a"]');
  const board = openBoard();
  const reading = board.read();
  await answerAll(cloud);
  await reading;
  cloud.value = '["a","there"]';
  await board.write(['a', 'here']);
  await answerAll(cloud);
  // The page has not read the joined list: its next change is based on the list that it wrote itself.
  await board.write(['here']);
  await answerAll(cloud);
  // The second change goes from `["a","here"]` to `["here"]`, so it takes away only `a`. `there`,
  // which the page never named, stays.
  expect(cloud.value).toBe('["there","here"]');
});

test('what is written as the page is left does not keep its next run from hearing of other devices', async () => {
  signInAs('ana');
  const cloud = openCloud('["a"]');
  const board = openBoard();
  const reading = board.read();
  await answerAll(cloud);
  await reading;
  // Not awaited, so that the page is gone before the write ends. If the entry stayed in `seen`
  // after that, the next run would not subscribe and `told` would remain empty.
  void board.write(['a', 'b']);
  board.leave();
  await answerAll(cloud);

  cloud.value = '["a","b","there"]';
  const next = openBoard();
  const told: unknown[] = [];
  next.window.addEventListener('vokt:stored', (event) => {
    told.push((event as CustomEvent<{ value: string }>).detail.value);
  });
  expect(await next.read()).toEqual({ ok: true, value: '["a","b"]' });
  await answerAll(cloud);
  expect(told).toEqual(['["a","b","there"]']);
});

test('a device that fails to read is not filled with an older value', async () => {
  signInAs('ana');
  openCloud('old');
  device.refuses = (operation) => operation === 'read';
  expect(await openBoard().read()).toMatchObject({ ok: false });
});

test('a cloud out of reach does not pass for an empty one; a guest has none', async () => {
  const { read } = openBoard();
  expect(await read()).toEqual({ ok: true, value: null });
  // From here on the same read depends on the account: it is refused while the cloud fails, and
  // gives `null` only after the cloud has said that no value exists.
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
  const board = openBoard();
  await board.write('1');
  await board.write('2');
  signInAs('ben');
  await answerAll(cloud);
  // Reading requests may go out after the change of account, but a write here would put ana's text
  // into ben's storage.
  expect(server.received.filter(({ method }) => method !== 'GET')).toEqual([]);
});
