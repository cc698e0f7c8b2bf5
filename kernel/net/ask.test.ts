/*
 * Checks what a caller of ask and askAsUser gets back, and what reaches the server on the way. A
 * fake server answers by path, and a path without an answer behaves like a missing connection. The
 * cases go from plain values through the kinds of failure to renewal of the session, guests, the
 * form of a request and unchanged lists.
 */
import type { Session } from '@/kernel/session/session-record';
import { writeSession } from '@/kernel/session/session-store';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { ask, askAsUser } from './ask';
import { textOf } from './fields';
import { createHttp } from './http-client';
import { valueOr } from './result';

const readName = (body: unknown) => textOf(body, 'name');

test('an answer becomes the value that the reader makes of it', async () => {
  server.answer('/x', { name: 'Ana' });
  expect(await ask('/x', readName)).toEqual({ ok: true, value: 'Ana' });
  expect(await ask('/gone', readName).then(valueOr(null))).toBeNull();
});

/**
 * Aborted before the call begins, so the outcome is 'cancelled' whatever the server would do.
 */
const stopped = AbortSignal.abort();
const fail = () => {
  throw new Error('reader');
};

test.each([
  ['no connection', '/gone', readName, { reason: 'offline', status: 0, transport: 'network' }],
  ['no answer in time', '/slow', readName, { reason: 'offline', status: 0, transport: 'timeout' }],
  ['a caller who gave up', { path: '/x', signal: stopped }, readName, { reason: 'cancelled' }],
  ['a session that ended', '/401', readName, { reason: 'signed-out', status: 401 }],
  ['a refusal', '/402', readName, { reason: 'refused', status: 402, error: 'Too few credits' }],
  ['a refusal without a word', '/500', readName, { reason: 'refused', status: 500, error: 'http' }],
  ['a no among the yeses', '/no', () => null, { reason: 'refused', status: 200, error: 'Full' }],
  ['another answer', '/x', () => null, { reason: 'unreadable', status: 200 }],
  ['a reader that fails', '/x', fail, { reason: 'unreadable', status: 200 }],
])('%s is a failure of its own', async (_, call, read, failure) => {
  server.answer('/x', {});
  // The status is 200 and the refusal sits inside `data`. The reader gives null, and only then is
  // the body searched for a refusal, which yields 'Full'.
  server.answer('/no', { data: { success: false, message: 'Full' } });
  server.answer('/401', {}, 401);
  server.answer('/402', { detail: 'Too few credits' }, 402);
  server.answer('/500', {}, 500);
  // This promise never settles, so nothing but the client's own timeout can end the call.
  server.responders.set('/slow', () => new Promise(() => undefined));
  const asked = ask<string>(call, read);
  // The call is started before the clock moves, so that its timeout is already running. Awaiting
  // it first would hang in the '/slow' case.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await asked).toMatchObject({ ok: false, failure });
});

test.each([
  ['could not be renewed just now', 503, { reason: 'refused', status: 401, error: 'http' }],
  ['is over', 401, { reason: 'signed-out', status: 401 }],
])('a refused token whose session %s', async (_, status, failure) => {
  // The refresh token decides the outcome. While the session still holds one after a 401, the
  // failure is 'refused' and the server's text is replaced by 'http'; once it is gone, the same
  // 401 means 'signed-out'.
  writeSession({ ...signInAs('ana'), refreshToken: 'r1' } as Session);
  server.answer('/x', { error: 'Token has expired' }, 401);
  server.answer('/api/v1/auth/refresh', {}, status);
  expect(await ask('/x', readName)).toMatchObject({ ok: false, failure });
});

test('what concerns an account is asked for a user only', async () => {
  server.answer('/x', { name: 'Ana' });
  expect(await askAsUser('/x', readName)).toMatchObject({ failure: { reason: 'signed-out' } });
  // A guest is turned away before anything is sent, which the result alone would not show.
  expect(server.received).toEqual([]);
  signInAs('ana');
  expect(await askAsUser('/x', readName).then(valueOr(null))).toBe('Ana');
  expect(server.received[0]?.headers).toHaveProperty('X-User-Id', 'ana');
});

test('a call says how, with what and by whom it is made', async () => {
  signInAs('ana');
  const headers = { 'Idempotency-Key': 'k1' };
  // This client is given no source for a token, so the last request has no Authorization header
  // although a user is signed in.
  const http = createHttp({ baseUrl: 'https://other.example' });
  // Only null and undefined are dropped from a query: `limit` 0 stays and `cursor` disappears.
  await ask({ path: '/a', query: { q: 'tea & co', limit: 0, cursor: null } }, readName);
  await ask({ path: '/b', body: { a: 1 }, headers }, readName);
  await ask({ path: '/c', method: 'post' }, readName);
  await ask({ path: '/d', method: 'delete', http }, readName);
  expect(server.received.map(({ method, path, body }) => [method, path, body])).toEqual([
    ['GET', '/a?q=tea+%26+co&limit=0', null],
    ['POST', '/b', { a: 1 }],
    ['POST', '/c', null],
    ['DELETE', '/d', null],
  ]);
  expect(server.received[1]?.headers).toMatchObject(headers);
  expect(server.received[3]?.headers).not.toHaveProperty('Authorization');
});

test('the reader sees the status and the headers, and a list that has not changed', async () => {
  server.responders.set('/jobs', ({ headers }) =>
    headers['If-None-Match'] === 'v1'
      ? { status: 304, body: '' }
      : { body: ['a'], headers: { ETag: 'v1' } },
  );
  const readTag = ask('/jobs', (_, answer) => answer.headers.get('etag'));
  expect(await readTag).toEqual({ ok: true, value: 'v1' });
  const again = { path: '/jobs', headers: { 'If-None-Match': 'v1' } };
  // A 304 reaches the reader as a success with a null body. The reader must turn it into something
  // other than null, or the call would count as unreadable.
  const kept = await ask(again, (body, { status }) => (status === 304 ? ['kept', body] : null));
  expect(kept).toEqual({ ok: true, value: ['kept', null] });
});
