/*
 * Checks requestChat against a fake server: which shapes of answer count as a reply, how refusals
 * are reported, and what is sent at all. A test first sets the answer for the path, then makes the
 * call, and `server.received` shows what arrived.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import type { ChatMessage } from './chat-result';
import { CHAT_PATH, requestChat } from './request-chat';

const ask: ChatMessage[] = [{ role: 'user', content: ' Hello ' }];
/**
 * `more` is spread last, so it can add keys beside a good reply or replace its own.
 */
const reply = (content: unknown, more: object = {}) => ({
  model: 'm',
  choices: [{ message: { role: 'assistant', content } }],
  ...more,
});

// A null in the last column stands for a refusal that may be retried: the server answered, but
// with nothing that can be used as a reply.
test.each([
  ['a text', reply(' Hi '), 'Hi'],
  [
    'parts',
    reply([{ type: 'text', text: ' a ' }, { type: 'image' }, { type: 'text', text: 'b' }]),
    'a\nb',
  ],
  ['a wrapper', { ok: true, data: reply('Hi') }, 'Hi'],
  ['a refusal with words', reply('Hi', { success: false }), null],
  ['a refused wrapper', { ok: false, data: reply('Hi') }, null],
  ['an error beside words', reply('Hi', { error: { code: 1 } }), null],
  ['a wallet deep within', reply('Hi', { usage: [{ of: { wallet_id: 1 } }] }), null],
  ['token counts', reply('Hi', { usage: { total_tokens: 3 } }), 'Hi'],
  ['a piece of a stream', reply('Hi', { object: 'chat.completion.chunk' }), null],
  ["the user's own words", { choices: [{ message: { role: 'user', content: 'Hi' } }] }, null],
  ['a text that is too long', reply('x'.repeat(32_001)), null],
  ['nothing', { choices: [] }, null],
])('%s', async (_, body, text) => {
  server.answer(CHAT_PATH, body);
  const result = await requestChat(ask);
  // A refusal of an answer in the 200s carries neither status nor error, so these two keys are all
  // there is.
  expect(result.ok ? result.reply.text : result).toEqual(text ?? { ok: false, retryable: true });
});

test.each([
  [400, false],
  [401, false],
  [429, true],
  [503, true],
])('whether to ask again after the status %i: %s', async (status, retryable) => {
  signInAs('ana');
  server.answer(CHAT_PATH, { error: 'Busy' }, status);
  expect(await requestChat(ask)).toEqual({ ok: false, retryable, error: 'Busy', status });
  // The session is not renewed for it.
  expect(server.received.filter(({ path }) => path !== CHAT_PATH)).toEqual([]);
});

test('what goes out, and what does not', async () => {
  signInAs('ana');
  server.answer(CHAT_PATH, reply('Hi'));
  await requestChat(ask, { model: ' code ' });
  expect(server.received).toMatchObject([
    {
      headers: { Authorization: expect.stringContaining('token-of-ana') },
      body: { model: 'code', messages: [{ role: 'user', content: 'Hello' }], stream: false },
    },
  ]);
  const unsent = { ok: false, retryable: false };
  expect(await requestChat([])).toEqual(unsent);
  // One blank message holds back the whole conversation, though the other one could be sent.
  expect(await requestChat([...ask, { role: 'user', content: ' ' }])).toEqual(unsent);
  const aborted = { ok: false, retryable: true, error: 'aborted' };
  // Unlike the two calls above, this one may be asked again: the question was fine, only stopped.
  expect(await requestChat(ask, { signal: AbortSignal.abort() })).toEqual(aborted);
  // Still the single request from the start of the test.
  expect(server.received).toHaveLength(1);
});
