import { rewriteLastUserMessages } from '@/kernel/assistant/prompts/refine/refine-requirement';
import { streamShowcaseReply } from '@/kernel/assistant/showcase/stream-showcase-reply';
import { CHAT_ABORTED, type ChatMessage, type ChatResult } from '@/kernel/bff/chat/chat-result';
import { CHAT_PATH } from '@/kernel/bff/chat/request-chat';
import { requestChatStream } from '@/kernel/bff/chat/request-chat-stream';
import { server } from '@/testing/fake-server';
import { createAppChatPort } from './app-chat-port';
import { requestAssistantReply } from './one-reply';

jest.mock('@/kernel/assistant/prompts/refine/refine-requirement', () => ({
  rewriteLastUserMessages: jest.fn(),
}));
jest.mock('@/kernel/assistant/showcase/stream-showcase-reply', () => ({
  streamShowcaseReply: jest.fn(),
}));
jest.mock('@/kernel/bff/chat/request-chat-stream', () => ({ requestChatStream: jest.fn() }));

const user = (content: string): ChatMessage => ({ role: 'user', content });
const offline: ChatResult = { ok: true, text: 'Offline', model: null, offline: true };
const failure: ChatResult = { ok: false, retryable: true, reason: 'upstream' };

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(rewriteLastUserMessages).mockImplementation(async () => [user('Reworded')]);
  jest.mocked(streamShowcaseReply).mockResolvedValue(offline);
});

/** The reply streams these pieces and ends so. */
function stream(pieces: string[], result: ChatResult): void {
  jest.mocked(requestChatStream).mockImplementation(async (_messages, { onDelta }) => {
    for (const piece of pieces) onDelta(piece);
    return result;
  });
}

test('the reworded request goes out, and the device answers the words as they were', async () => {
  stream([], failure);
  const onDelta = jest.fn();
  const result = await createAppChatPort(' m ').send([user('Hi')], { onDelta });
  expect(result).toBe(offline);
  expect(jest.mocked(requestChatStream).mock.lastCall?.[0]).toEqual([user('Reworded')]);
  expect(jest.mocked(streamShowcaseReply).mock.lastCall?.[0]).toMatchObject({
    prompt: 'Hi',
    model: 'm',
  });
});

test('half an answer is not replaced by a made one', async () => {
  stream(['Hel'], failure);
  const onDelta = jest.fn();
  expect(await createAppChatPort().send([user('Hi')], { onDelta })).toBe(failure);
  expect(onDelta.mock.calls).toEqual([['Hel']]);
  expect(streamShowcaseReply).not.toHaveBeenCalled();
});

test('a stop while the request is reworded keeps it from going out', async () => {
  const stop = new AbortController();
  jest.mocked(rewriteLastUserMessages).mockImplementation(async (messages) => {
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
  expect(server.received).toHaveLength(1);
});
