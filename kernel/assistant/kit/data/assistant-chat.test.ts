/*
 * Checks which lines of a shown thread reach the model: of the six here, two are left below the
 * prompt.
 */
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { kitChatMessages } from './assistant-chat';

test('a thread goes on from what was said in it, not from what it was decorated with', () => {
  const line = { role: 'assistant', kind: 'text', stamp: '' } as const;
  // "improve-reply" is of the ordinary kind "text", so its id alone keeps it out; "a-1" goes
  // because it is blank.
  const lines: AssistantLine[] = [
    { ...line, id: 'chat-welcome', kind: 'welcome', text: 'Welcome' },
    { ...line, id: 'improve-reply', text: 'A sample' },
    { ...line, id: 'n-1', kind: 'notice', text: 'News' },
    { ...line, id: 'u-1', role: 'user', text: ' Hi ' },
    { ...line, id: 'a-1', text: ' ' },
    { ...line, id: 'a-2', text: 'Hello' },
  ];
  expect(kitChatMessages(lines, 'Be kind')).toEqual([
    { role: 'system', content: 'Be kind' },
    { role: 'user', content: 'Hi' },
    { role: 'assistant', content: 'Hello' },
  ]);
});
