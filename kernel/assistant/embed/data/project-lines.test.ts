/*
 * Follows one question and its reply through repeated calls of projectChatLines, each fed with the
 * result of the call before, as a thread would be while the session changes. The steps depend on
 * each other, so their order matters.
 */
import type { ChatLine } from '@/kernel/assistant/kit/core/chat-lines';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { projectChatLines } from './project-lines';

const asked: ChatLine = { id: 'c-a-1', role: 'user', text: 'Hi' };
const reply = (text: string, more: Partial<ChatLine> = {}): ChatLine => ({
  id: 'c-a-2',
  role: 'assistant',
  text,
  status: 'pending',
  ...more,
});
const other: AssistantLine = {
  id: 'a-5',
  role: 'assistant',
  kind: 'text',
  text: 'Done',
  stamp: '',
};

test('a session’s turn as it is shown, from the question to the end of its reply', () => {
  const project = (line: ChatLine, current: readonly AssistantLine[]) =>
    projectChatLines([asked, line], current, 'Now', 'Fast');
  const waiting = project(reply(''), [other]);
  // The line the session does not know stays in front, and the pending reply without text is left
  // out.
  expect(waiting.map(({ id }) => id)).toEqual(['a-5', 'c-a-1']);
  const growing = project(reply('["a"]'), waiting);
  // Compared by identity, not by content: untouched lines must be the same objects.
  expect(growing.slice(0, 2).every((line, at) => line === waiting[at])).toBe(true);
  expect(growing[2]).toMatchObject({ stamp: 'Now · Fast', tone: 'mint' });
  const whole = project(reply('Hello', { status: 'ok', model: 'm-1' }), growing);
  // The stamp was set when the line first appeared, so the model named later does not replace
  // 'Fast'.
  expect(whole[2]).toMatchObject({ text: 'Hello', stamp: 'Now · Fast' });
  expect(whole[2]).not.toHaveProperty('blocks');
  // Asked for again, it is gone until it has new words.
  expect(project(reply(''), whole)).toHaveLength(2);
  // Here the reply is new and already names its model, so that name is used.
  const [first] = projectChatLines([reply('Hi', { status: 'ok', model: 'm-1' })], [], 'Now');
  expect(first?.stamp).toBe('Now · m-1');
});
