/*
 * Checks what a chat returns when the model fails or refuses, when the sign-in has run out and
 * when the user stops. Rewording, streaming and session renewal are mocks; the device's own
 * answers and the refusal texts are real. Most tests set the outcome with `stream` and then send
 * through `ask`, while the last one goes through `requestAssistantReply` to the fake server.
 */
import { rewriteLastUserMessages } from '@/kernel/assistant/prompts/refine/refine-requirement';
import { CHAT_ABORTED, type ChatMessage, type ChatResult } from '@/kernel/bff/chat/chat-result';
import { CHAT_PATH } from '@/kernel/bff/chat/request-chat';
import { requestChatStream } from '@/kernel/bff/chat/request-chat-stream';
import { renewSession } from '@/kernel/session/session-renewal';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { createAppChatPort } from './app-chat-port';
import { requestAssistantReply } from './one-reply';

jest.mock('@/kernel/assistant/prompts/refine/refine-requirement', () => ({
  rewriteLastUserMessages: jest.fn(),
}));
jest.mock('@/kernel/bff/chat/request-chat-stream', () => ({ requestChatStream: jest.fn() }));
// The rest of the module stays real; only the renewal is replaced.
jest.mock('@/kernel/session/session-renewal', () => ({
  ...jest.requireActual('@/kernel/session/session-renewal'),
  renewSession: jest.fn(),
}));

const user = (content: string): ChatMessage => ({ role: 'user', content });
const refused = (status?: number): ChatResult => ({ ok: false, retryable: true, status });

beforeEach(() => {
  // Clearing forgets the calls, which the counts below rely on, but not the implementations. The
  // rewording is therefore set again, as one test replaces it.
  jest.clearAllMocks();
  jest.mocked(rewriteLastUserMessages).mockImplementation(async () => [user('Reworded')]);
});

/** The reply streams these pieces and ends so. */
function stream(pieces: string[], result: ChatResult): void {
  jest.mocked(requestChatStream).mockImplementation(async (_messages, { onDelta }) => {
    for (const piece of pieces) onDelta(piece);
    return result;
  });
}

async function ask(text: string): Promise<ChatResult> {
  // Passing `onDelta` makes the port use the streaming request, the one that is mocked. The
  // promise is awaited only after the timers have run, since a reply waiting on a fake timer would
  // not end by itself.
  const asked = createAppChatPort(' m ').send([user(text)], { onDelta: () => {} });
  await jest.runAllTimersAsync();
  return asked;
}

test.each<[number | undefined, string]>([
  [0, 'offline'],
  [500, 'unreached'],
  [undefined, 'unreached'],
])(
  'after the status %s the device answers the words as they were: "%s"',
  async (status, onDevice) => {
    stream([], refused(status));
    expect(await ask('Remind me to drink')).toMatchObject({
      ok: true,
      text: expect.stringContaining('Remind me to drink'),
      onDevice,
    });
    // The model was asked with the reworded text, while the device's answer above holds the user's
    // own words.
    expect(jest.mocked(requestChatStream).mock.lastCall?.[0]).toEqual([user('Reworded')]);
  },
);

// Three different reasons keep the device silent: it has no answer for the speech, part of a reply
// ("Half") was already shown, or the status is a refusal (401, 402, 429).
test.each<[string, number, string[], RegExp]>([
  ['Write a memorial speech', 500, [], /can’t be reached/],
  ['Remind me to drink', 503, ['Half'], /can’t be reached/],
  ['Remind me to drink', 401, [], /^Sign in/],
  ['Remind me to drink', 402, [], /^Not enough credits/],
  ['Remind me to drink', 429, [], /^Too many/],
])(
  '"%s" is not answered after the status %i, but told why',
  async (text, status, pieces, words) => {
    stream(pieces, refused(status));
    expect(await ask(text)).toMatchObject({
      ok: false,
      status,
      error: expect.stringMatching(words),
    });
  },
);

test('a sign-in that has run out is renewed, and the question asked again, but for nobody else', async () => {
  signInAs('ana');
  stream([], refused(401));
  // The renewal swaps the stream's outcome, so only a second request made after it can succeed.
  jest.mocked(renewSession).mockImplementationOnce(async () => {
    stream([], { ok: true, text: 'Hello', model: null });
    return true;
  });
  expect(await ask('Hi')).toMatchObject({ ok: true, text: 'Hello' });
  stream([], refused(401));
  jest.mocked(renewSession).mockImplementationOnce(async () => {
    // The user changes during the renewal. The port compares the user ids before and after, and
    // keeps the first 401 instead of asking again as "bob".
    signInAs('bob');
    return true;
  });
  expect(await ask('Hi')).toMatchObject({ ok: false, status: 401 });
  // Two requests for the first question, one for the second.
  expect(requestChatStream).toHaveBeenCalledTimes(3);
});

test('a stop while the request is reworded keeps it from going out', async () => {
  const stop = new AbortController();
  jest.mocked(rewriteLastUserMessages).mockImplementation(async (messages) => {
    // Stops in the middle of the rewording, so the port finds the signal aborted when it resumes,
    // before any request is made.
    stop.abort();
    return [...messages];
  });
  const options = { signal: stop.signal, onDelta: jest.fn() };
  expect(await createAppChatPort().send([user('Hi')], options)).toBe(CHAT_ABORTED);
  expect(requestChatStream).not.toHaveBeenCalled();
});

test('one answer for a list of lines; without a question nobody is asked', async () => {
  const request = { locale: 'en', thread: 'chat', scene: 'note-chat' } as const;
  const line = { id: 'u-1', role: 'user', kind: 'text', text: 'Hi', stamp: '' } as const;
  server.answer(CHAT_PATH, { model: 'm-1', choices: [{ message: { content: 'Hello' } }] });
  expect(await requestAssistantReply({ ...request, lines: [line] })).toEqual({
    ok: true,
    text: 'Hello',
    model: 'm-1',
  });
  expect(await requestAssistantReply({ ...request, lines: [] })).toMatchObject({
    ok: false,
    retryable: false,
  });
  // Only the first call reached the server; the empty list was turned down before a request.
  expect(server.received).toHaveLength(1);
});
