/*
 * Runs the client from createHttp against a replaced global fetch that logs requests in `sent` and
 * replies as the current `answers` function decides. Both are shared by the tests and reset before
 * each one, so a test sets `answers`, calls the client, then reads `sent`. The cases about time
 * move Jest's fake timers by hand and need those in force.
 */
import { createHttp } from './http-client';

const MAIN = 'https://main.example/';
const SPARE = 'https://spare.example';

interface Answer {
  status?: number;
  body?: string;
  afterMs?: number;
  /** The body never ends. */
  stalls?: boolean;
}

interface Sent {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: unknown;
  keepalive: boolean;
  signal: AbortSignal;
}

const sent: Sent[] = [];
let answers: (url: string) => Answer | 'down';

beforeEach(() => {
  sent.length = 0;
  answers = () => ({});
  // The fake pays no heed to `signal`: an aborted request just stays pending here. The client's
  // promise has to settle through its own race, not because fetch rejects.
  global.fetch = (async (url: string, init: Omit<Sent, 'url'>) => {
    sent.push({ url, ...init });
    const answer = answers(url);
    if (answer === 'down') throw new TypeError('no connection');
    const { status = 200, body = '{}', afterMs = 0, stalls = false } = answer;
    // Without a delay no timer is set, so tests that don't care about time need not advance the
    // clock.
    if (afterMs) await new Promise((done) => setTimeout(done, afterMs));
    const text = () => (stalls ? new Promise(() => undefined) : Promise.resolve(body));
    return { status, headers: new Headers({ ETag: 'v1' }), text };
  }) as unknown as typeof fetch;
});

// An empty or HTML body is no JSON, so a success hands over the text itself. In the 422 row
// `error` is an object and `message` is empty, so the search goes on to `detail`.
test.each([
  [200, '{"a":1}', { ok: true, data: { a: 1 } }],
  [200, 'null', { ok: true, data: null }],
  [204, '', { ok: true, data: '' }],
  [200, '<p>', { ok: true, data: '<p>' }],
  [304, '', { ok: true, data: null }],
  [422, '{"error":{},"message":"","detail":"taken"}', { ok: false, error: 'taken' }],
  [400, '"no"', { ok: false, error: 'no' }],
  [500, '<h1>', { ok: false, error: 'http' }],
])('an answer %i with %s', async (status, body, expected) => {
  answers = () => ({ status, body });
  expect(await createHttp({ baseUrl: MAIN }).get('/x')).toMatchObject({ ...expected, status });
});

test('a request says who asks, in which language, and keeps its own headers', async () => {
  const http = createHttp({
    baseUrl: MAIN,
    getToken: () => 't1',
    getUserId: () => 'ana',
    getLocale: () => 'it',
  });
  // The first two belong to the client and are dropped whatever their case; the third is the
  // caller's and stays.
  const headers = { Authorization: 'Bearer forged', 'X-REQUEST-ID': 'mine', 'If-None-Match': 'v1' };
  await http.post('/x', 'hello', { headers });
  await http.post('/x');
  await http.get('https://elsewhere.example/y');
  await http.post('/x', undefined, { requestId: 'r1' });
  const [first, second, elsewhere, again] = sent;
  // The slash that ends the base is cut before the path is joined on, and a string body is still
  // encoded as JSON, hence the inner quotes.
  expect(first).toMatchObject({ url: 'https://main.example/x', method: 'POST', body: '"hello"' });
  expect(first?.headers).toMatchObject({
    Authorization: 'Bearer t1',
    'X-User-Id': 'ana',
    'Accept-Language': 'it,en;q=0.8',
    'Content-Type': 'application/json',
    'If-None-Match': 'v1',
    traceparent: expect.stringMatching(/^00-[0-9a-f]{32}-[0-9a-f]{16}-01$/),
    'X-Request-Id': expect.stringMatching(/^[0-9a-z]+-[0-9a-z]{6}$/),
  });
  // The record's keys are case-sensitive, so both spellings could stand side by side, and fetch
  // would join their values into one header.
  expect(first?.headers).not.toHaveProperty('X-REQUEST-ID');
  expect(first?.headers['X-Request-Id']).not.toBe(second?.headers['X-Request-Id']);
  expect(again?.headers['X-Request-Id']).toBe('r1');
  expect(second?.body).toBeUndefined();
  expect(second?.headers).not.toHaveProperty('Content-Type');
  expect(elsewhere?.headers).not.toHaveProperty('Authorization');
  expect(elsewhere?.headers).not.toHaveProperty('X-User-Id');
});

test('form data goes out as it is, and only a short body outlives the app', async () => {
  const http = createHttp({ baseUrl: MAIN });
  const form = new FormData();
  await http.post('/x', form, { keepalive: true });
  // JSON adds two quotes: 57,342 characters become 57,344, just the limit, and one more is too
  // long.
  await http.post('/x', 'x'.repeat(57_342), { keepalive: true });
  await http.post('/x', 'x'.repeat(57_343), { keepalive: true });
  expect(sent[0]?.body).toBe(form);
  // The platform must write this one itself, as only it knows the boundary between the form's
  // parts.
  expect(sent[0]?.headers).not.toHaveProperty('Content-Type');
  expect(sent.map(({ keepalive }) => keepalive)).toEqual([false, true, false]);
});

test('no answer is a result too: too late, cancelled, or not to be had', async () => {
  const http = createHttp({ baseUrl: MAIN });
  const failure = (transport: string) => ({ ok: false, status: 0, error: 'network', transport });

  // The status arrives but the body does not, so this shows that the timeout also covers reading
  // the body.
  answers = () => ({ stalls: true });
  const late = http.get('/x');
  await jest.advanceTimersByTimeAsync(4_000);
  expect(await late).toEqual(failure('timeout'));
  expect(sent[0]?.signal.aborted).toBe(true);

  const controller = new AbortController();
  const given = http.get('/x', { signal: controller.signal });
  await jest.advanceTimersByTimeAsync(10);
  controller.abort();
  expect(await given).toEqual(failure('cancelled'));
  // This signal is already aborted, so the call ends before fetch and `sent` stays at two.
  expect(await http.get('/x', { signal: controller.signal })).toEqual(failure('cancelled'));
  expect(sent).toHaveLength(2);

  // JSON.stringify throws on a circle. That happens inside the async exchange, so it becomes a
  // rejection and then a result, not an exception for the caller.
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(await http.post('/x', circle)).toEqual(failure('network'));
  answers = () => 'down';
  expect(await http.get('/x')).toEqual(failure('network'));
  expect(jest.getTimerCount()).toBe(0);
});

// The last column counts requests. After a renewal the second 401 is handed back as it is, without
// another renewal, so there is no loop.
test.each([
  ['true', async () => true, 2],
  ['false', async () => false, 1],
  ['a fault', () => Promise.reject(new Error('renewal')), 1],
])(
  'a 401 is sent again once when the renewal gives %s',
  async (_name, onUnauthorized, requests) => {
    answers = () => ({ status: 401 });
    const http = createHttp({ baseUrl: MAIN, onUnauthorized });
    expect((await http.get('/x')).status).toBe(401);
    expect(sent).toHaveLength(requests);
  },
);

test('what a guest asked does not go out again in the name of who signs in meanwhile', async () => {
  answers = () => ({ status: 401 });
  let user: string | null = null;
  // The user changes during the renewal: null was noted when the call began, "ana" is found after
  // it, and the first 401 is returned.
  const onUnauthorized = async () => {
    user = 'ana';
    return true;
  };
  await createHttp({ baseUrl: MAIN, getUserId: () => user, onUnauthorized }).post('/x');
  expect(sent).toHaveLength(1);
});

/**
 * Not the same as the string 'down': this is an answer of 503, after which a write may go to the
 * second base. The string makes fetch throw, and then the write may have arrived.
 */
const down: Answer = { status: 503 };

// The last column lists the bases in the order they are asked. 9,000 ms is beyond the default
// timeout of 4,000, and 301 is just past the 300 ms a read waits before it also asks the second
// base.
test.each<[string, 'get' | 'post', string, Answer | 'down', string[]]>([
  ['a write after a 503', 'post', '/x', down, ['main', 'spare']],
  ['a write whose answer got lost', 'post', '/x', 'down', ['main']],
  ['a write after a 502', 'post', '/x', { status: 502 }, ['main']],
  ['a sign-in whose answer got lost', 'post', '/auth/login', 'down', ['main', 'spare']],
  ['a write after a 500', 'post', '/x', { status: 500 }, ['main']],
  ['a write after a time-out', 'post', '/x', { afterMs: 9_000 }, ['main']],
  ['a sign-in after a time-out', 'post', '/auth/login', { afterMs: 9_000 }, ['main', 'spare']],
  ['a read that answers', 'get', '/x', { status: 404 }, ['main']],
  ['a read after a 500', 'get', '/x', { status: 500 }, ['main', 'spare']],
  ['a read that is slow', 'get', '/x', { afterMs: 301 }, ['main', 'spare']],
])('with a second base, %s', async (_name, method, path, main, asked) => {
  answers = (url) => (url.startsWith(SPARE) ? {} : main);
  const http = createHttp({ baseUrl: MAIN, fallbackBaseUrl: SPARE });
  const reply = http[method](path);
  await jest.advanceTimersByTimeAsync(9_001);
  // The first base fails or comes too late in these rows and the second gives 200, so success
  // means that the second was asked.
  expect((await reply).ok).toBe(asked.includes('spare'));
  expect(sent.map(({ url }) => new URL(url).hostname.split('.')[0])).toEqual(asked);
});

test('the second base hears from the same user, whoever has signed in meanwhile', async () => {
  let user = 'ana';
  // The user changes while the first request is under way, so a token read afresh for the second
  // base would be "ben".
  answers = () => {
    user = 'ben';
    return down;
  };
  const getToken = () => user;
  await createHttp({ baseUrl: MAIN, fallbackBaseUrl: SPARE, getToken }).post('/x');
  expect(sent.map(({ headers }) => headers.Authorization)).toEqual(['Bearer ana', 'Bearer ana']);
});

test('the base that answered is asked first for a minute, also for what may be sent only once', async () => {
  answers = (url) => (url.startsWith(SPARE) ? {} : 'down');
  // Each read below makes a new client, so only this shared object can carry the preference from
  // one to the next.
  const preference = { fallbackAt: null };
  const askedFirst = async () => {
    const http = createHttp({ baseUrl: MAIN, fallbackBaseUrl: SPARE, preference });
    sent.length = 0;
    await http.get('/x');
    return sent[0]?.url;
  };
  expect(await askedFirst()).toBe('https://main.example/x');
  expect(await askedFirst()).toBe('https://spare.example/x');
  const http = createHttp({ baseUrl: MAIN, fallbackBaseUrl: SPARE, preference });
  // A write is not repeated after a lost answer, so it can succeed only if the second address is
  // asked first.
  expect((await http.post('/x')).ok).toBe(true);
  // Answers from the preferred address did not prolong the minute: the time is noted only when the
  // one asked second answers.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await askedFirst()).toBe('https://main.example/x');
  // A clock that was set back must not make the minute a day.
  expect(await askedFirst()).toBe('https://spare.example/x');
  // The last read renewed the preference. A plain difference would now be about minus a day, which
  // is below 60,000 and would keep the second address in front.
  jest.setSystemTime(Date.now() - 86_400_000);
  expect(await askedFirst()).toBe('https://main.example/x');
});
