/*
 * Drives requestChatStream through a scripted XMLHttpRequest and checks the pieces handed to
 * onDelta, the final result and what goes out. `ask` starts a request and returns at once, so a
 * test can write to, end or break off the answer before it awaits the result. The last test
 * removes XMLHttpRequest, which sends the same function down its fetch path.
 */
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { signInAs } from '@/testing/sign-in-as';
import { requestChatStream } from './request-chat-stream';

/** A request whose answer the test writes, as a phone or a browser would hand it over. */
class FakeRequest {
  /**
   * Static because the code under test builds the request itself and doesn't hand it out. A call
   * that builds no request leaves the previous one here.
   */
  static last: FakeRequest;
  status = 0;
  responseText = '';
  type = 'text/event-stream; charset=utf-8';
  headers: Record<string, string> = {};
  url = '';
  body = '';
  timeout = 0;
  isAborted = false;
  onprogress?: () => void;
  onload?: () => void;
  onerror?: () => void;
  ontimeout?: () => void;
  onabort?: () => void;

  constructor() {
    FakeRequest.last = this;
  }
  open(_: string, url: string) {
    this.url = url;
  }
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  getResponseHeader = () => this.type;
  send(body: string) {
    // A phone only delivers text early if `onprogress` was set before sending.
    if (!this.onprogress) throw new Error('Nobody listens');
    this.body = body;
  }
  /**
   * Calls `onabort` at once, so an abort by the code itself runs its failure handler too. The
   * result settled before the abort has to win.
   */
  abort() {
    this.isAborted = true;
    this.onabort?.();
  }
  /**
   * The status comes first, because text is read as a stream only from an answer in the 200s. The
   * text grows as one whole, so the reader has to skip what it has read before.
   */
  write(text: string) {
    this.status = 200;
    this.responseText += text;
    this.onprogress?.();
  }
  /**
   * Text added here is announced by `onload` alone, so the code must still read the tail at that
   * point.
   */
  end(status = 200, text = '') {
    this.status = status;
    this.responseText += text;
    this.onload?.();
  }
}

/**
 * One line of the stream without its line break. A test adds the break, or leaves it off to keep
 * the line open.
 */
const chunk = (content: string) =>
  `data: ${JSON.stringify({ model: 'm', choices: [{ delta: { content } }] })}`;
const upstream = { ok: false, retryable: true, reason: 'upstream' };
const aborted = { ok: false, retryable: true, reason: 'aborted' };

// Needed before each test, because the last one deletes the global.
beforeEach(() => {
  globalThis.XMLHttpRequest = FakeRequest as unknown as typeof XMLHttpRequest;
});

/**
 * The request is built and sent within the call, before the promise is returned, so
 * `FakeRequest.last` is already the new one. With a signal that is aborted beforehand, it is still
 * the one from an earlier call.
 */
function ask(signal?: AbortSignal) {
  const pieces: string[] = [];
  const onDelta = (piece: string) => void pieces.push(piece);
  const result = requestChatStream([{ role: 'user', content: 'Hi' }], { onDelta, signal });
  return { pieces, result, request: FakeRequest.last };
}

test('each piece is handed over as soon as its line is whole, the last one without its end too', async () => {
  const { pieces, result, request } = ask();
  // The cut falls inside the JSON of the second line: "Hel" comes out, and the first 20 characters
  // of the next line wait for the rest.
  request.write(`${chunk('Hel')}\n\n${chunk('lo').slice(0, 20)}`);
  expect(pieces).toEqual(['Hel']);
  request.write(`${chunk('lo').slice(20)}\n`);
  expect(pieces).toEqual(['Hel', 'lo']);
  // The piece keeps its spaces, but the text of the result is trimmed: "Hel", "lo" and " you "
  // give "Hello you".
  request.end(200, chunk(' you '));
  expect(pieces).toEqual(['Hel', 'lo', ' you ']);
  expect(await result).toEqual({ ok: true, text: 'Hello you', model: 'm' });
});

test('a whole answer in place of a stream comes in one piece', async () => {
  const { pieces, result, request } = ask();
  // Set before the first write, because each progress event looks at the type. Half a JSON body
  // yields no piece, as such an answer is read only on load.
  request.type = 'application/json';
  request.write('{"text":');
  request.end(200, '" Hi ","model":"m"}');
  expect(await result).toEqual({ ok: true, text: 'Hi', model: 'm' });
  expect(pieces).toEqual(['Hi']);
});

// The chunk in the body of the 503 must not come out as a piece: the status is checked before the
// text.
test.each<[string, (request: FakeRequest) => void, object]>([
  [
    'a refused session',
    (request) => request.end(401),
    { ok: false, retryable: false, reason: 'unauthorized', status: 401 },
  ],
  ['a busy server', (request) => request.end(503, chunk('x')), { ...upstream, status: 503 }],
  [
    'a wrong question',
    (request) => request.end(422),
    { ...upstream, retryable: false, status: 422 },
  ],
  ['a lost connection', (request) => request.onerror?.(), { ...upstream, status: 0 }],
  ['the end of its time', (request) => request.ontimeout?.(), upstream],
  ['an empty stream', (request) => request.end(200, 'data: [DONE]'), upstream],
])('%s', async (_, answer, failure) => {
  const { pieces, result, request } = ask();
  answer(request);
  expect(await result).toEqual(failure);
  expect(pieces).toEqual([]);
});

test('an error midway ends the reply at once, and nothing counts after it', async () => {
  const { pieces, result, request } = ask();
  // All three lines arrive in one push. The piece before the error is handed over, the one behind
  // it is dropped.
  request.write(`${chunk('Half')}\ndata: {"error":"Busy"}\n${chunk('more')}\n`);
  expect(await result).toEqual({ ...upstream, error: 'Busy' });
  expect(request.isAborted).toBe(true);
  request.write(`${chunk('late')}\n`);
  expect(pieces).toEqual(['Half']);
});

test('a stop ends the request, or never sends it', async () => {
  const stop = new AbortController();
  const { result, request } = ask(stop.signal);
  request.write(`${chunk('Half')}\n`);
  stop.abort();
  expect(await result).toEqual(aborted);
  expect(request.isAborted).toBe(true);
  // The signal is already aborted, so the call returns before it builds a request, and the last
  // instance stays the same.
  expect(await ask(stop.signal).result).toEqual(aborted);
  expect(FakeRequest.last).toBe(request);
});

test('what goes out', async () => {
  signInAs('ana');
  // The request must name the device's language, not the app's.
  setActiveLocale('zh');
  const { request } = ask();
  expect(new URL(request.url).pathname).toBe('/v1/chat/completions');
  // The larger of the app's own setting and the floor of 60 seconds, so this holds as long as the
  // test environment sets nothing longer.
  expect(request.timeout).toBe(60_000);
  expect(request.headers).toMatchObject({
    Accept: 'text/event-stream, application/json',
    'Accept-Language': 'en-US,en;q=0.9',
    Authorization: expect.stringContaining('token-of-ana'),
  });
  // Compared as text, so the order of the keys counts too.
  expect(request.body).toBe(
    '{"model":"deepseek-chat","messages":[{"role":"user","content":"Hi"}],"stream":true}',
  );
  const none = await requestChatStream([], { onDelta: jest.fn() });
  expect(none).toEqual({ ok: false, retryable: false, reason: 'empty' });
});

test('where no request tells of its growing text, the answer is read by its body', async () => {
  Reflect.deleteProperty(globalThis, 'XMLHttpRequest');
  const answers = [
    { status: 200, type: 'text/event-stream', text: `${chunk('Hi')}\n` },
    { status: 200, type: 'application/json', text: '{"text":"Hi"}' },
    { status: 429, type: 'application/json', text: '{}' },
  ];
  const results = [];
  for (const { status, type, text } of answers) {
    const headers = new Headers({ 'content-type': type });
    // These answers have no `body` to stream from, so even an event stream is read through
    // `text()` and comes in one piece.
    globalThis.fetch = (async () => ({ status, headers, text: async () => text })) as never;
    results.push(await ask().result);
  }
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  results.push(await ask().result);
  expect(results).toEqual([
    { ok: true, text: 'Hi', model: 'm' },
    { ok: true, text: 'Hi', model: null },
    { ...upstream, status: 429 },
    { ...upstream, status: 0, error: 'Network request failed' },
  ]);
});
