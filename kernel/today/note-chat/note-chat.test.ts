/*
 * Runs whole note chats against a fake model, then checks the helpers that build the model's
 * messages and the titles. `ask` opens a chat, puts one question and waits for it to settle. The
 * fake `send` keeps the messages in `told` and answers with `result`, so a test sets `result`
 * before it asks and looks at `told` or the stores afterwards.
 */
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import type { ChatMessage, ChatResult } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { loadNoteChat } from '@/kernel/today/notebook/chat-record';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { appendTodayNote, bindTodayNoteCloudSync } from '@/kernel/today/notebook/notes/note-store';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { askAboutNote } from './ask-about-note';
import { noteAutoSave, saveNoteAutoSavePref } from './auto-save-pref';
import type { ChatContext } from './chat-host';
import { savedLines } from './line-marks';
import { modelLines } from './model-lines';
import { openNoteChat } from './note-chats';
import { extractInitialTitle, getNoteChatAiTitle } from './note-titles';
import { saveNoteChatLineToTodayNote } from './save-line';

jest.mock('@/kernel/assistant/chat/app-chat-port', () => ({ createAppChatPort: jest.fn() }));

let told: readonly ChatMessage[] = [];
let result: ChatResult;
const whole = (text: string, more = {}): ChatResult => ({ ok: true, text, model: 'm', ...more });

async function ask(context: ChatContext, text: string) {
  const host = await openNoteChat(context);
  const { contextTitle } = context;
  await askAboutNote({ host, contextTitle, start: { text }, locale: 'en', view: 'v' });
  await settle();
}

const bodies = () => todayNotes.get()?.map(({ title, body }) => `${title}: ${body}`);

// `send` reads `result` when it is called, so a test can change the answer between two questions
// without a new mock. It is set back here because the variable outlives each test.
beforeEach(async () => {
  result = whole('Take boots');
  jest.mocked(createAppChatPort).mockReturnValue({
    send: async (messages) => {
      told = messages;
      return result;
    },
  });
  todayNotes.subscribe(() => {});
  noteAutoSave.subscribe(() => {});
  await settle();
});

// Four questions leave one new note. The first answer is kept, the second has the same text and
// adds none, the third comes from the device, and the fourth arrives with automatic saving
// switched off.
test('the model hears the note, which goes on with each turn, and a real reply becomes a note once', async () => {
  const note = await appendTodayNote({ title: 'Norway', body: 'Two weeks in Norway' });
  const context = { contextId: note?.id ?? '', contextTitle: 'Norway' };
  await ask(context, 'What to pack?');
  expect(told.slice(1).map(({ content }) => content)).toEqual([
    'Two weeks in Norway',
    'What to pack?',
  ]);
  const { lines, conversation } = await loadNoteChat(context.contextId);
  // The note went in front for the model alone, so the stored chat holds just the question and the
  // answer.
  expect(lines.map(({ text }) => text)).toEqual(['What to pack?', 'Take boots']);
  expect(todayNotes.get()?.find(({ id }) => id === note?.id)).toMatchObject({ conversation });
  expect(conversation).toMatchObject({ replyPreview: 'Take boots', replyLineId: lines[1]?.id });
  expect(await savedLines.load()).toEqual([lines[1]?.id]);

  await ask(context, 'Sure?');
  result = whole('From the device', { onDevice: 'offline' });
  await ask(context, 'And now?');
  await saveNoteAutoSavePref(false);
  result = whole('A hat too');
  await ask(context, 'More?');
  expect(bodies()?.sort()).toEqual([
    'Norway · AI Sugges: Take boots',
    'Norway: Two weeks in Norway',
  ]);
});

// 401 times five characters make 2,005, just over the 2,000 that both messages name. The first
// message comes from automatic saving, the second from saving by hand.
test('a reply that is too long for a note is not kept, and the user hears why', async () => {
  const reply = 'word '.repeat(401);
  result = whole(reply);
  await saveNoteAutoSavePref(true);
  const before = todayNotes.get();
  await ask({ contextId: 'wn_1', contextBody: 'Norway' }, 'All of it?');
  await saveNoteChatLineToTodayNote('a-1', reply);
  expect(toasts()).toEqual([expect.stringContaining('2,000'), expect.stringContaining('2,000')]);
  expect(todayNotes.get()).toBe(before);
  expect(await savedLines.load()).not.toContain('a-1');
});

// The chat is opened with the job's id, which is the note's `replyLineId`, yet its lines are found
// under the note's own id. The note's `conversation` must go on pointing to the job, not to the
// newest answer.
test('the note of a job stays that, whatever is said about it', async () => {
  const conversation = { threadId: 'create', userLineId: 'create_1', replyLineId: 'job_1' };
  const note = await appendTodayNote({ body: 'A song about rain', conversation });
  await ask({ contextId: 'job_1', contextBody: 'A song' }, 'Louder?');
  expect(todayNotes.get()?.find(({ id }) => id === note?.id)).toEqual(note);
  expect((await loadNoteChat(note?.id ?? '')).lines).toHaveLength(2);
});

// Signing in sends the note to the fake server, which gives it the id `wn_1`. The chat must move
// there and the first id must still lead to it, or the last question would end up in a second
// chat.
test('a chat follows its note into the workspace, with what was said meanwhile', async () => {
  const path = '/v1/workspace/notes';
  await saveNoteAutoSavePref(false);
  const note = await appendTodayNote({ body: 'Two weeks in Norway' });
  const context = { contextId: note?.id ?? '' };
  await ask(context, 'What to pack?');
  const row = { id: 'wn_1', title: 'Two weeks in Norwa', text: 'Two weeks in Norway' };
  server.responders.set(path, ({ method }) => ({
    body: { ok: true, data: method === 'GET' ? { notes: [] } : { note: row } },
  }));
  bindTodayNoteCloudSync();
  signInAs('ana');
  await settle();
  await jest.advanceTimersByTimeAsync(3000);
  await settle();
  // Whoever has the note open still knows it by its first id.
  await ask(context, 'Anything else?');
  expect((await loadNoteChat('wn_1')).lines.map(({ text }) => text)).toEqual([
    'What to pack?',
    'Take boots',
    'Anything else?',
    'Take boots',
  ]);
});

const line = (role: AssistantLine['role'], text: string, id = text): AssistantLine => ({
  id,
  role,
  kind: 'text',
  text,
  stamp: '',
});
const conversation = { threadId: 'chat', userLineId: 'q', replyLineId: 'a', replyPreview: 'Yes' };

// In the third case the answer in the chat has the id `a`, like `replyLineId`, so the preview
// "Yes" is not added as well. In the last, " Rain " equals the note once trimmed, and the lines go
// out unchanged.
test.each([
  ['a note alone', { body: 'Rain' }, [line('user', 'Why?')], ['Rain', 'Why?']],
  [
    'a note with an answer',
    { body: 'Rain', conversation },
    [line('user', 'Why?')],
    ['Rain', 'Yes', 'Why?'],
  ],
  [
    'one whose answer is part of the chat',
    { body: 'Rain', conversation },
    [line('user', 'Why?'), line('assistant', 'Yes, because', 'a')],
    ['Rain', 'Why?', 'Yes, because'],
  ],
  ['one that was sent', { body: 'Rain', conversation }, [line('user', ' Rain ')], [' Rain ']],
])('of %s the model is told what it lacks', (_, host, lines, expected) => {
  expect(modelLines(host, lines).map(({ text }) => text)).toEqual(expected);
});

// "- a" leaves one letter, fewer than the two a title needs, so the next line with words is taken.
// The long line stops after 27 characters, since "weeks" would take it past 30. Where no words are
// left, the title comes from what the chat is about.
test.each([
  ['## 1. Plan\nfirst', '', 'Plan'],
  ['- a\n\n* Boots and a hat', '', 'Boots and a hat'],
  ['A packing list for two long weeks in June', '', 'A packing list for two long'],
  ['# 1\n-', 'Norway', 'Norway · Highlights'],
  ['1.', ' ', 'AI Key Note'],
])('the text %j, in a chat about "%s", is called "%s"', (text, about, title) => {
  expect(extractInitialTitle(text, about)).toBe(title);
});

// The name has 16 characters, so a cut at 18 leaves a space and the dot behind it, and both are
// then removed.
test('a name that leaves no room for more ends without a dot', () => {
  expect(getNoteChatAiTitle('A trip to Norway')).toBe('A trip to Norway');
});
