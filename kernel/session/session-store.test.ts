/*
 * Checks what the session store holds, writes and tells its listeners, from a sign-in through
 * restarts to changes made by another writer. A test starts the app with start(), acts through the
 * returned functions or directly on the fake secure store, and then reads the session, the
 * recorded writes or the calls of its listeners. The fake store outlives a start, so a second
 * start() in one test acts as a restart or as another tab. Writes go on in the background, which
 * is why tests settle before they look at the store.
 */
import { secureStore } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import type { Session } from './session-record';

const KEY = 'orvanta.session';
/**
 * Sixteen characters are the fewest that storable() accepts, so these tokens sit right on the
 * limit.
 */
const TOKEN = 'aaaaaaaaaaaaaaaa';
const OTHER_TOKEN = 'bbbbbbbbbbbbbbbb';
const ana = (token = TOKEN): Session => ({ kind: 'signed-in', token, userId: 'ana' });

/** The modules of an app that has just started. */
function start() {
  // Has to come before the requires, so that the modules begin with fresh state. Functions from an
  // earlier start keep working on the state of their own modules.
  endApp();
  const store: typeof import('./session-store') = require('./session-store');
  const storage: typeof import('./session-storage') = require('./session-storage');
  const settling: typeof import('./session-settle') = require('./session-settle');
  const resuming: typeof import('./resume-after-sign-in') = require('./resume-after-sign-in');
  const watching: typeof import('./account-watch') = require('./account-watch');
  const changes: typeof import('@/kernel/storage/kv-change') = require('@/kernel/storage/kv-change');
  const { loadedSessionStamp } = storage;
  return { ...store, ...settling, ...resuming, ...watching, ...changes, loadedSessionStamp };
}

/**
 * Goes past the app, as another writer would: nobody is told, and the record has no time stamp.
 */
const storeSession = (session: unknown) => secureStore.values.set(KEY, JSON.stringify(session));
/**
 * Each recorded write is a key, an equals sign and the JSON. The cut is made at the first sign, so
 * one inside the JSON does no harm.
 */
const writtenKinds = () =>
  secureStore.tried.map((written) => JSON.parse(written.slice(written.indexOf('=') + 1)).kind);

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

// Each row fails at another point. The made-up token has 19 characters and is long enough, so its
// prefix alone rules it out; the blank user id is a string and passes the type check in
// storable(), to be turned away further on.
test.each([
  ['nothing', null],
  ['no JSON', '{'],
  ['a list', '[]'],
  ['a short token', JSON.stringify(ana('short'))],
  ['a made-up token', JSON.stringify(ana('tok_mock_0123456789'))],
  ['no user', JSON.stringify({ ...ana(), userId: ' ' })],
])('%s in the store is a guest', async (_name, text) => {
  if (text !== null) secureStore.values.set(KEY, text);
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
  // The second call names OTHER_TOKEN as the session before, since announceAccount() moves its
  // mark on with a renewed token too, even when it tells nobody.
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
  secureStore.busy = new Promise<void>((done) => {
    release = done;
  });
  app.writeSession(ana());
  app.writeSession(ana(OTHER_TOKEN));
  app.clearSession();
  const loaded = app.loadSession();
  release();
  expect(await loaded).toEqual({ kind: 'guest' });
  await settle();
  // The first record is already on its way when the next two arrive, and the guest takes the place
  // of OTHER_TOKEN while both wait. Two writes thus serve three changes, but each change still
  // gets a notice of its own kind, as all three wait on the same promise.
  expect(writtenKinds()).toEqual(['signed-in', 'guest']);
  expect(kept.mock.calls.map(([notice]) => notice.kind)).toEqual([
    'signed-in',
    'signed-in',
    'guest',
  ]);
});

test('a store that fails to answer signs nobody out', async () => {
  storeSession(ana());
  const app = start();
  await app.restoreSession();
  secureStore.refuses = () => true;
  const loading = app.loadSession();
  await jest.advanceTimersByTimeAsync(250);
  expect(await loading).toEqual(ana());
  // A load commits without persisting, so even a failed one must not send anything to the store.
  expect(secureStore.tried).toEqual([]);
});

test('a store that fails once at the start signs nobody out', async () => {
  storeSession(ana());
  secureStore.refuses = () => true;
  const restored = start().restoreSession();
  // Gives the first read time to fail before the store recovers; the second look 250 ms later then
  // finds the record.
  await jest.advanceTimersByTimeAsync(0);
  secureStore.refuses = () => false;
  await jest.advanceTimersByTimeAsync(250);
  expect(await restored).toEqual(ana());
});

test('a store that never answers holds the start up for 1.2 s at most', async () => {
  secureStore.busy = new Promise(() => undefined);
  const app = start();
  const settled = jest.fn();
  const withdrawn = jest.fn();
  app.whenSessionSettled(settled);
  // Withdrawn at once by calling the returned function, while the first callback keeps waiting.
  app.whenSessionSettled(withdrawn)();
  await jest.advanceTimersByTimeAsync(1_199);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledTimes(1);
  expect(withdrawn).not.toHaveBeenCalled();
  expect(app.isSessionSettled()).toBe(true);
});

test('what waited for a sign-in runs after it, the latest under each name, for five minutes', async () => {
  const app = start();
  const ran: string[] = [];
  const hold = (key: string, name: string) => app.resumeAfterSignIn(key, () => ran.push(name));
  hold('old', 'too old');
  await jest.advanceTimersByTimeAsync(300_000);
  hold('like', 'first like');
  hold('open', 'open');
  // The name is trimmed, so this replaces 'first like' but keeps its place ahead of 'open'. The
  // blank name below is not held at all.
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
  // Ana and ben carry the same token, so the switch can be told by the user id alone.
  for (const session of [ana(), { ...ana(), userId: 'ben' }, { kind: 'guest' }]) {
    storeSession(session);
    app.announceKvChange([KEY]);
    await jest.advanceTimersByTimeAsync(60);
  }
  expect(heard.mock.calls).toEqual([['signed-in'], ['switched'], ['signed-out']]);
});

test.each([
  [true, [], 1],
  [false, ['signed-out'], 0],
])(
  'a session that another tab has ended, because it had expired: %s',
  async (isExpiry, told, expiries) => {
    const other = start();
    other.writeSession(ana());
    await settle();
    const app = start();
    await app.restoreSession();
    // Required after the second start, so that it shares the store of `app` and not that of
    // `other`, whose expiry it would otherwise report.
    const renewal: typeof import('./session-renewal') = require('./session-renewal');
    const heard: string[] = [];
    const expired = jest.fn();
    const endings: boolean[] = [];
    app.subscribeCrossTabAccount((change) => heard.push(change));
    renewal.subscribeSessionExpiry(expired);
    app.subscribeAccountChange(() => endings.push(renewal.sessionEndingFromExpiry()));
    app.bindCrossTabSession();
    // The flag travels in the stored record: `app` hears of an expiry in the first row and of a
    // plain sign-out in the second.
    other.clearSession(isExpiry);
    await settle();
    app.announceKvChange([KEY]);
    await jest.advanceTimersByTimeAsync(60);
    expect(app.readSession()).toEqual({ kind: 'guest' });
    expect([heard, endings]).toEqual([told, [isExpiry]]);
    expect(expired).toHaveBeenCalledTimes(expiries);
  },
);
