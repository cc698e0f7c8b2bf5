import type { Session } from './session-record';

const KEY = 'orvanta.session';
const TOKEN = 'aaaaaaaaaaaaaaaa';
const OTHER_TOKEN = 'bbbbbbbbbbbbbbbb';
const ana = (token = TOKEN): Session => ({ kind: 'signed-in', token, userId: 'ana' });

/** The phone's secure store; writes wait while `hold` is set. */
const mockDevice = {
  text: null as string | null,
  read: 'works' as 'works' | 'fails' | 'hangs',
  writes: [] as string[],
  hold: null as Promise<void> | null,
};

jest.mock('@/kernel/storage/native-kv', () => ({
  readNative: async () => {
    if (mockDevice.read === 'hangs') return new Promise(() => undefined);
    if (mockDevice.read === 'fails') throw new Error('keystore');
    return mockDevice.text;
  },
  writeNative: async (_key: string, text: string) => {
    mockDevice.writes.push(text);
    await mockDevice.hold;
    mockDevice.text = text;
  },
}));

/** The modules of an app that has just started. */
function start() {
  jest.resetModules();
  const store: typeof import('./session-store') = require('./session-store');
  const storage: typeof import('./session-storage') = require('./session-storage');
  const settling: typeof import('./session-settle') = require('./session-settle');
  const resuming: typeof import('./resume-after-sign-in') = require('./resume-after-sign-in');
  const watching: typeof import('./account-watch') = require('./account-watch');
  const changes: typeof import('@/kernel/storage/kv-change') = require('@/kernel/storage/kv-change');
  const { loadedSessionStamp } = storage;
  return { ...store, ...settling, ...resuming, ...watching, ...changes, loadedSessionStamp };
}

const settle = () => new Promise((done) => setTimeout(done, 0));

beforeEach(() => {
  Object.assign(mockDevice, { text: null, read: 'works', writes: [], hold: null });
});

test('a sign-in is cleaned, kept, and there after a restart', async () => {
  const app = start();
  const kept = jest.fn();
  app.subscribeSessionKept(kept);
  app.writeSession({ ...ana(` ${TOKEN} `), email: ' ', did: ' did:1 ' } as Session);
  await settle();
  expect(kept.mock.calls).toEqual([[{ landed: true, kind: 'signed-in' }]]);

  const next = start();
  expect(await next.isSignedInSettled()).toBe(true);
  expect(next.readSession()).toEqual({ ...ana(), did: 'did:1' });
  expect(next.loadedSessionStamp(TOKEN)).toBeGreaterThan(0);
  expect(next.loadedSessionStamp(OTHER_TOKEN)).toBeNull();
});

test.each([
  ['nothing', null],
  ['no JSON', '{'],
  ['a list', '[]'],
  ['a short token', JSON.stringify(ana('short'))],
  ['a made-up token', JSON.stringify(ana('tok_mock_0123456789'))],
  ['no user', JSON.stringify({ ...ana(), userId: ' ' })],
])('%s in the store is a guest', async (_name, text) => {
  mockDevice.text = text;
  expect(await start().restoreSession()).toEqual({ kind: 'guest' });
});

test('a new token is no change of account, an equal record no change at all', async () => {
  const app = start();
  const sessions = jest.fn();
  const accounts = jest.fn();
  app.subscribeSession(sessions);
  app.subscribeAccountChange(accounts);
  app.clearSession();
  app.writeSession(ana());
  app.writeSession(ana());
  app.writeSession(ana(OTHER_TOKEN));
  app.clearSession();
  expect(sessions).toHaveBeenCalledTimes(3);
  expect(accounts.mock.calls).toEqual([
    [ana(), { kind: 'guest' }],
    [{ kind: 'guest' }, ana(OTHER_TOKEN)],
  ]);
});

test('writes of a slow store collapse, and a read meanwhile brings no older record back', async () => {
  const app = start();
  const kept = jest.fn();
  app.subscribeSessionKept(kept);
  let release = () => {};
  mockDevice.hold = new Promise((done) => {
    release = done;
  });
  app.writeSession(ana());
  app.writeSession(ana(OTHER_TOKEN));
  app.clearSession();
  const loaded = app.loadSession();
  release();
  expect(await loaded).toEqual({ kind: 'guest' });
  await settle();
  expect(mockDevice.writes.map((text) => JSON.parse(text).kind)).toEqual(['signed-in', 'guest']);
  expect(kept.mock.calls.map(([notice]) => notice.kind)).toEqual([
    'signed-in',
    'signed-in',
    'guest',
  ]);
});

test('a store that fails to answer signs nobody out', async () => {
  mockDevice.text = JSON.stringify(ana());
  const app = start();
  await app.restoreSession();
  mockDevice.read = 'fails';
  expect(await app.loadSession()).toEqual(ana());
  expect(mockDevice.writes).toEqual([]);
});

test('a store that fails once at the start signs nobody out', async () => {
  mockDevice.text = JSON.stringify(ana());
  mockDevice.read = 'fails';
  const restored = start().restoreSession();
  await settle();
  mockDevice.read = 'works';
  expect(await restored).toEqual(ana());
});

test('a store that never answers holds the start up for 1.2 s at most', async () => {
  jest.useFakeTimers();
  mockDevice.read = 'hangs';
  const app = start();
  const settled = jest.fn();
  const withdrawn = jest.fn();
  app.whenSessionSettled(settled);
  app.whenSessionSettled(withdrawn)();
  await jest.advanceTimersByTimeAsync(1_199);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledTimes(1);
  expect(withdrawn).not.toHaveBeenCalled();
  expect(app.isSessionSettled()).toBe(true);
});

test('what waited for a sign-in runs after it, the latest under each name, for five minutes', async () => {
  jest.useFakeTimers();
  const app = start();
  const ran: string[] = [];
  const hold = (key: string, name: string) => app.resumeAfterSignIn(key, () => ran.push(name));
  hold('old', 'too old');
  await jest.advanceTimersByTimeAsync(300_000);
  hold('like', 'first like');
  hold('open', 'open');
  hold(' like ', 'second like');
  hold(' ', 'nameless');
  hold('gone', 'cancelled');
  app.cancelResumeAfterSignIn('gone');
  app.writeSession(ana());
  expect(ran).toEqual([]);
  await jest.advanceTimersByTimeAsync(0);
  expect(ran).toEqual(['second like', 'open']);
  hold('now', 'at once');
  expect(ran.at(-1)).toBe('at once');
});

test('a sign-in by another writer of the store is followed and told', async () => {
  const app = start();
  const heard = jest.fn();
  app.subscribeCrossTabAccount(heard);
  app.bindCrossTabSession();
  for (const session of [ana(), { ...ana(), userId: 'ben' }, { kind: 'guest' }]) {
    mockDevice.text = JSON.stringify(session);
    app.announceKvChange([KEY]);
    await new Promise((done) => setTimeout(done, 60));
  }
  expect(heard.mock.calls).toEqual([['signed-in'], ['switched'], ['signed-out']]);
});
