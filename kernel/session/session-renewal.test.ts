/*
 * Runs the renewal of a session against a fake server, a fake secure store and a fake foreground
 * state, and checks which token ends up in the session and how many refreshes went out. Each test
 * calls start() and then triggers a renewal by a refused request, a direct call, a timer or a
 * return to the front. Several responders change the session or the store while the refresh is
 * under way, which gives late answers and other writers their timing. Promises that wait on a
 * timer are awaited after the fake clock has moved.
 */
import { secureStore } from '@/testing/fake-device';
import { endApp, tellAppState } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import type { Session } from './session-record';

const OLD = 'old-token-0123456789';
const NEW = 'new-token-0123456789';
const ana: Session = { kind: 'signed-in', token: OLD, userId: 'ana', refreshToken: 'r1', did: 'd' };

const REFRESH = '/api/v1/auth/refresh';
const granted = {
  status: 200,
  body: { ok: true, data: { access_token: NEW, refresh_token: 'r2' } },
};

/** The backend takes the new token only. */
beforeEach(() => {
  server.responders.set(REFRESH, () => granted);
  for (const path of ['/a', '/b', '/c', '/d', '/e', '/note']) {
    server.responders.set(path, ({ headers }) => ({
      status: headers.Authorization === `Bearer ${NEW}` ? 200 : 401,
      body: { path },
    }));
  }
});

/**
 * The modules are required after endApp(), while the top of the file imports just a type, so that
 * all the calls returned here share the state of one start.
 */
function start(session: Session = ana) {
  endApp();
  const store: typeof import('./session-store') = require('./session-store');
  const renewal: typeof import('./session-renewal') = require('./session-renewal');
  const bff: typeof import('@/kernel/net/bff') = require('@/kernel/net/bff');
  const schedule: typeof import('./renew-schedule') = require('./renew-schedule');
  const onReturn: typeof import('./renew-on-return') = require('./renew-on-return');
  store.writeSession(session);
  return { ...store, ...renewal, ...bff, ...schedule, ...onReturn };
}

const asked = (path: string) => server.received.filter((request) => request.path === path);
const refreshes = () => asked(REFRESH).length;

test('requests refused together share one refresh and are sent once more', async () => {
  const app = start();
  const answers = await Promise.all(
    ['/a', '/b', '/c', '/d', '/e'].map((path) => app.createBffHttp().get(path)),
  );
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200]);
  expect(asked(REFRESH)).toMatchObject([{ body: { refresh_token: 'r1' } }]);
  expect(asked(REFRESH)[0]?.headers).not.toHaveProperty('Authorization');
  expect(app.readSession()).toEqual({ ...ana, token: NEW });
  // OLD is no longer the current token, so renewSession() resolves to true without asking the
  // server and the count stays at one.
  expect(await app.renewSession(OLD)).toBe(true);
  expect(refreshes()).toBe(1);
});

test('a request of one user never goes out again as another', async () => {
  const app = start();
  server.responders.set(REFRESH, () => {
    // Ben gets the very token that '/note' accepts, so a second sending under his session would
    // bring 200 and not the 401 expected below.
    app.writeSession({ kind: 'signed-in', token: NEW, userId: 'ben', refreshToken: 'r9' });
    return granted;
  });
  const [first, second] = [app.createBffHttp().post('/note', 'hers'), app.renewSession(OLD)];
  expect((await first).status).toBe(401);
  await second;
  expect(asked('/note')).toHaveLength(1);
});

test('a refused refresh ends the session and says that it expired', async () => {
  const app = start();
  server.responders.set(REFRESH, () => ({ status: 403, body: {} }));
  const expired = jest.fn();
  const endings: boolean[] = [];
  app.subscribeSessionExpiry(expired);
  // Sampled inside the listener, since commit() raises the flag while it tells of the change and
  // puts it back before the expiry listeners are called.
  app.subscribeAccountChange(() => endings.push(app.sessionEndingFromExpiry()));
  expect(await app.renewSession(OLD)).toBe(false);
  expect(app.readSession()).toEqual({ kind: 'guest' });
  expect([endings, app.sessionEndingFromExpiry()]).toEqual([[true], false]);
  expect(expired).toHaveBeenCalledTimes(1);
});

test('a refused refresh keeps a session that another writer renewed', async () => {
  const app = start();
  // The write begun by start() has to land first, or it could replace the record that the
  // responder puts into the store.
  await new Promise<unknown>((written) => app.subscribeSessionKept(written));
  server.responders.set(REFRESH, () => {
    secureStore.values.set('orvanta.session', JSON.stringify({ ...ana, token: NEW }));
    return { status: 401, body: {} };
  });
  expect(await app.renewSession(OLD)).toBe(true);
  expect(app.sessionToken()).toBe(NEW);
});

// Only 401 and 403 lead to the end of a session, so the 500 leaves it alone; the other two come
// with status 200 but yield no token to write.
test.each([
  ['a server fault', { status: 500, body: {} }],
  ['a denied envelope', { status: 200, body: { success: false, data: { access_token: NEW } } }],
  ['a bad token', { status: 200, body: { access_token: 'short' } }],
])('%s changes nothing', async (_name, answer) => {
  const app = start();
  server.responders.set(REFRESH, () => answer);
  expect(await app.renewSession()).toBe(false);
  expect(app.readSession()).toEqual(ana);
});

test('an answer that comes after the sign-out is dropped', async () => {
  const app = start();
  server.responders.set(REFRESH, () => {
    app.clearSession();
    return granted;
  });
  expect(await app.renewSession()).toBe(false);
  expect(app.readSession()).toEqual({ kind: 'guest' });
});

test('a store that fails while the session is renewed ahead signs nobody out', async () => {
  // A guest written over a guest is no change, so no write is pending that could cover the record
  // set by hand next.
  const app = start({ kind: 'guest' });
  secureStore.values.set('orvanta.session', JSON.stringify(ana));
  await app.loadSession();
  secureStore.refuses = () => true;
  const renewing = app.renewSessionAhead();
  // Lets the second look at the store fail too, 250 ms after the first. An unreadable store is no
  // proof of a renewal elsewhere, so the refresh goes ahead.
  await jest.advanceTimersByTimeAsync(250);
  expect(await renewing).toBe(true);
  expect(app.sessionToken()).toBe(NEW);
});

const MINUTE_MS = 60_000;
/**
 * The middle part holds the expiry in whole seconds, as in a JWT: 1.5 minutes gives 90 seconds
 * from now, less the fraction rounded off.
 */
const expiringIn = (minutes: number) => {
  const exp = Math.floor(Date.now() / 1000) + minutes * 60;
  return `head0000.${Buffer.from(JSON.stringify({ exp })).toString('base64url')}.signature`;
};

// The last column is the wait before the refresh: two minutes short of the expiry for 10 and 600
// minutes, half the life for 1.5 minutes (90 s gives 45 s), and 30 minutes where the expiry is
// past or absent.
test.each([
  ['with ten minutes left', 10, 8 * MINUTE_MS],
  ['that lives shorter than the lead', 1.5, 45_000],
  ['of a clock that is behind the device', -60, 30 * MINUTE_MS],
  ['that lasts for ten hours', 600, 598 * MINUTE_MS],
  ['without an expiry', null, 30 * MINUTE_MS],
])('in front, a token %s is renewed in time', async (_name, minutes, dueMs) => {
  // A whole number of seconds, so expiringIn() rounds nothing off and the refresh can be pinned to
  // the millisecond. The clock must be set before the token is made.
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  const app = start({ ...ana, token: minutes === null ? OLD : expiringIn(minutes) });
  app.bindRenewSchedule();
  await jest.advanceTimersByTimeAsync(dueMs - 1);
  expect(refreshes()).toBe(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(refreshes()).toBe(1);
});

test('a session that cannot be renewed ends with its token', async () => {
  const { refreshToken: _none, ...session } = ana;
  const app = start({ ...session, token: expiringIn(10) });
  app.bindRenewSchedule();
  await jest.advanceTimersByTimeAsync(10 * MINUTE_MS - 1000);
  expect(app.readSession().kind).toBe('signed-in');
  await jest.advanceTimersByTimeAsync(2000);
  expect(app.readSession().kind).toBe('guest');
});

test('a failed renewal is tried again each minute, but not in the background', async () => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  const app = start({ ...ana, token: expiringIn(1) });
  server.responders.set(REFRESH, () => ({ status: 503, body: {} }));
  app.bindRenewSchedule();
  // With one minute to live the first try comes at 30 s, the next two at 90 s and 150 s. A 503 is
  // no refusal, so the session outlasts them.
  await jest.advanceTimersByTimeAsync(30_000 + 2 * MINUTE_MS);
  expect(refreshes()).toBe(3);
  tellAppState('background');
  await jest.advanceTimersByTimeAsync(60 * MINUTE_MS);
  expect(refreshes()).toBe(3);
  server.responders.set(REFRESH, () => granted);
  tellAppState('active');
  await jest.advanceTimersByTimeAsync(5_000);
  expect([refreshes(), app.sessionToken()]).toEqual([4, NEW]);
});

// Ten minutes away leave one of eleven, which already calls for a refresh, and 50 of sixty, which
// does not. The undated tokens are tried on either side of half an hour.
test.each([
  ['an expired token', expiringIn(11), 10, 1],
  ['a token with time left', expiringIn(60), 10, 0],
  ['an undated one after a long time away', OLD, 31, 1],
  ['an undated one after a short time away', OLD, 10, 0],
])('on return %s is renewed as needed', async (_name, token, awayMinutes, expected) => {
  jest.useFakeTimers({ now: Date.now() });
  const app = start({ ...ana, token });
  app.bindForegroundRenew();
  tellAppState('background');
  await jest.advanceTimersByTimeAsync(awayMinutes * MINUTE_MS);
  tellAppState('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(refreshes()).toBe(expected);
});
