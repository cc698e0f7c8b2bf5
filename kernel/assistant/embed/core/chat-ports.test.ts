/*
 * Checks both chat ports against a faked global fetch: how they read streamed and whole answers,
 * what they send, and how refusals and failures before the request are reported. Each test first
 * calls answerWith to set the reply, then makes a port with own or any and looks at its result or
 * at the recorded request.
 */
import type { ChatPort } from '@/kernel/bff/chat/chat-result';
import { createAssistantChatPort } from './assistant-chat-port';
import { createHttpChatPort } from './http-chat-port';

const HI = [{ role: 'user', content: 'Hi' }] as const;
const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json' },
  });
/**
 * The two pieces come in different shapes, delta.content and text, and the last line has no line
 * break after it. A reader that misses either case does not arrive at 'Hello'.
 */
const stream = () =>
  new Response(
    'data: {"choices":[{"delta":{"content":"Hel"}}]}\ndata: {"choices":[{"text":"lo"}]}',
    {
      headers: { 'content-type': 'text/event-stream; charset=utf-8' },
    },
  );

/** What went out, and the answer to it. */
function answerWith(response: () => Response | Promise<Response>) {
  // The reply is built anew for each call because the body of a Response can be read only once.
  const ask = jest.fn(async (_url: string, _init: RequestInit) => response());
  // createHttpChatPort picks up the global fetch when the port is made, so this has to happen
  // before any() is called.
  globalThis.fetch = ask as unknown as typeof fetch;
  const request = () => {
    const [url, init] = ask.mock.lastCall ?? ['', {}];
    return { url, headers: new Headers(init.headers), body: JSON.parse(String(init.body)) };
  };
  return { ask, request };
}

const own = (options = {}) =>
  createAssistantChatPort({ baseUrl: 'https://x.test//', getToken: () => 'key', ...options });
const any = (options = {}) => createHttpChatPort({ url: ' https://x.test/chat ', ...options });

test.each<[string, () => ChatPort]>([
  ['the platform’s', own],
  ['any', any],
])(
  '%s port takes a stream and a whole answer, whether its caller hears pieces or not',
  async (_, port) => {
    // Each answer is tried with and without a listener, since the http port asks for a stream only
    // when there is one, yet must read whatever arrives.
    for (const answer of [stream, () => json({ text: 'Hello' })]) {
      for (const onDelta of [undefined, jest.fn()]) {
        answerWith(answer);
        expect(await port().send(HI, { onDelta })).toMatchObject({ ok: true, text: 'Hello' });
        if (onDelta) expect(onDelta.mock.calls.flat().join('')).toBe('Hello');
      }
    }
  },
);

test('the platform is asked for a stream, in the name of the user', async () => {
  const { ask, request } = answerWith(stream);
  // 129 characters is one more than the longest model name, so the default model is expected in
  // the body.
  await own({ locale: 'en', model: 'x'.repeat(129) }).send(HI, {});
  const { url, headers, body } = request();
  expect([url, headers.get('authorization'), headers.get('accept-language')]).toEqual([
    'https://x.test/v1/chat/completions',
    'Bearer key',
    'en',
  ]);
  expect(body).toEqual({ model: 'minimax-m3', messages: HI, stream: true });
  // An empty conversation returns before any request, which is why the count below stays at the
  // one call made above.
  expect(await own().send([], {})).toMatchObject({ reason: 'empty' });
  expect(ask).toHaveBeenCalledTimes(1);
});

// With 401 the text given to the port wins over the server's detail; the other two show the detail
// itself. Only the 503 may be tried again.
test.each([
  [401, 'Closed', { reason: 'unauthorized', retryable: false, error: 'Sign in first' }],
  [404, 'Gone', { reason: 'upstream', retryable: false, error: 'Gone' }],
  [503, 'Busy', { reason: 'upstream', retryable: true, error: 'Busy' }],
])('a refusal with %i tells what there is to know', async (status, detail, failure) => {
  answerWith(() => json({ detail }, status));
  expect(await any({ unauthorizedError: 'Sign in first' }).send(HI, {})).toMatchObject(failure);
});

test('without headers nothing goes out', async () => {
  const { ask } = answerWith(stream);
  const headers = async () => Promise.reject(new Error('No key'));
  expect(await any({ headers }).send(HI, {})).toMatchObject({ retryable: true, error: 'No key' });
  // The address is trimmed to nothing and refused before the headers are asked for. Unlike the
  // failed key above, trying again would not help.
  expect(await any({ url: ' ' }).send(HI, {})).toMatchObject({ ok: false, retryable: false });
  expect(ask).not.toHaveBeenCalled();
});
