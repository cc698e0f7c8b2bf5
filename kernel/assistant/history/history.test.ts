/*
 * Checks the path from raw text to snippet, from thread lines to history rows, and from a chat to
 * the archive on the device. Lines are made by a small helper, while storage and sign-in are
 * faked, so the archive tests can seed stored values, switch accounts or refuse writes. Each
 * archive test signs in under a name of its own, which keeps the stored chats of one test out of
 * the next.
 */
import { emptyAssistantExtras } from '@/kernel/assistant/lines/keep-extras';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsNow } from '@/kernel/i18n/texts';
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import {
  type ArchivedSession,
  archiveCurrentChat,
  getArchivedSessionsSnapshot,
  loadArchivedSessions,
} from './chat-archive';
import { buildAssistantHistoryRows } from './history-rows';
import { previewSeedFromLine } from './message-preview';
import { snippetFromText } from './snippet';

const copy = textsNow(ASSISTANT_TEXTS);
/**
 * The id decides the role: one that starts with "u" is the user's, any other the assistant's. The
 * text defaults to the id, so a test can recognise a line by either.
 */
const line = (id: string, text = id, fields: Partial<AssistantLine> = {}): AssistantLine => ({
  id,
  role: id.startsWith('u') ? 'user' : 'assistant',
  kind: 'text',
  text,
  stamp: '',
  ...fields,
});
const ALL: AssistantThreadId[] = ['chat', 'improve', 'notifs', 'swarm'];
const progress = (more: object) =>
  JSON.stringify({ blocks: [{ type: 'progress', title: 'Song', status: 'Queued', ...more }] });

// The limit is 72, counted after runs of white space have shrunk to one space, so 90 spaces
// between two letters do not cause a cut. 71 letters and " yz" make 74: the cut leaves a space at
// the end, which goes before the ellipsis is added. The emoji takes two UTF-16 units, 73 in all,
// and must vanish whole and not be split in half.
test.each([
  [' \n ', ''],
  ['x'.repeat(72), 'x'.repeat(72)],
  [`${'x'.repeat(71)} yz`, `${'x'.repeat(71)}…`],
  [`a${' '.repeat(90)}b`, 'a b'],
  [
    JSON.stringify({
      blocks: [
        { type: 'card', title: 'A', summary: 'B' },
        { type: 'text', text: 'C' },
      ],
    }),
    'A · B C',
  ],
  [progress({}), 'Song · Queued'],
  [progress({ jobId: 'job_a' }), 'Song'],
  ['Please choose:\n1. Tea\n2. Juice', 'Please choose: Tea · Juice'],
  [
    '## Two ways\n| Way | h |\n| --- | --- |\n| **Train** | 2 |\nor `x`',
    'Two ways Way · h Train · 2 or x',
  ],
  [`${'x'.repeat(71)}😀`, `${'x'.repeat(71)}…`],
])('%j in one line', (text, snippet) => {
  expect(snippetFromText(text)).toBe(snippet);
});

test('each question with its last answer, the newest first', () => {
  // Covers the edges of pairing: lines before the first question, two answers to one question, a
  // question with no answer, and a thread in which the user never wrote.
  const extras = {
    ...emptyAssistantExtras(),
    chat: [
      line('chat-welcome'),
      line('before'),
      line('u-1', 'Old', { at: 1 }),
      line('a1'),
      line('a2', 'Old', { stamp: '9:41' }),
      line('u-2', 'New', { at: 5 }),
      line('u-3', 'Newest', { at: 6 }),
      line('pending'),
    ],
    notifs: [line('n1'), line('n2', 'Note', { at: 3 })],
  };
  const rows = buildAssistantHistoryRows(copy, extras, ALL, { isGuest: true });
  // The order follows `at` across threads: 6, 5, 3, 1. "Old" takes a2 as its reply, whose text
  // equals the title, so the snippet is empty; its stamp comes from that reply because the
  // question has none. The "pending" line must not show up as an answer to "Newest".
  expect(rows.map(({ title, snippet, stamp }) => [title, snippet, stamp])).toEqual([
    ['Newest', '', ''],
    ['New', '', ''],
    ['Note', '', ''],
    ['Old', '', '9:41'],
  ]);
});

test('an empty history shows a guest examples from the threads that can be seen, and an account nothing', () => {
  const rows = (threads: AssistantThreadId[], anchorLineId?: string, isGuest = true) =>
    buildAssistantHistoryRows(copy, emptyAssistantExtras(), threads, { isGuest, anchorLineId });
  // The same empty threads give an account no rows, so the examples below depend on `isGuest`
  // alone.
  expect(rows(ALL, undefined, false)).toEqual([]);
  expect(new Set(rows(ALL).map(({ stamp }) => stamp))).toEqual(new Set(['Example']));
  expect(rows(ALL).map(({ thread }) => thread)).toEqual([
    'chat',
    'chat',
    'chat',
    'improve',
    'swarm',
    'notifs',
  ]);
  // Three examples from the chat and one from the notices.
  expect(rows(['notifs', 'chat'])).toHaveLength(4);
  // The anchor id is trimmed before use, and the id of the reply is derived from it.
  expect(rows(['chat'], ' c-x ')[0]).toMatchObject({
    line: { id: 'c-x' },
    reply: { id: 'c-x-reply' },
  });
});

test('a notice is shown with all that it says, and nothing twice', () => {
  const notice = (text: string) => line('notif-2', text, { kind: 'notice' });
  const { notifTwoBody } = copy.assistant;
  // In turn: a text that differs from the notice's body is put in front of it, an empty one leaves
  // the body alone, and one equal to the body is not repeated.
  const bodies = ['Title', '', notifTwoBody].map(
    (text) => previewSeedFromLine(copy, notice(text)).body,
  );
  expect(bodies).toEqual([`Title\n\n${notifTwoBody}`, notifTwoBody, notifTwoBody]);
  // The question has no stamp, so the preview takes the one of its reply.
  const turn = previewSeedFromLine(copy, line('u-1', 'Hi'), line('a-1', 'Hello', { stamp: 'Now' }));
  expect(turn).toEqual({ id: 'u-1', title: 'Hi', stamp: 'Now', body: 'Hi', reply: 'Hello' });
});

test('a chat is archived once, by its first question, and one without any is not', async () => {
  signInAs('ana');
  // Without a line of the user there is no session to build, so nothing is stored.
  expect(await archiveCurrentChat('chat', [line('a-1')])).toBeNull();
  const chat = [line('u-1', 'x'.repeat(40), { at: 5 }), line('a-1', ''), line('u-seed')];
  const session = await archiveCurrentChat('chat', chat);
  // 40 letters are cut to the 28 allowed for a title. The snippet stays empty because there is an
  // answer, though without words; the stock snippet is only for chats with no answer at all.
  expect(session).toMatchObject({
    title: `${'x'.repeat(28)}…`,
    snippet: '',
    createdAt: 5,
    turnCount: 1,
  });
  // "u-seed" is ephemeral: it is neither kept nor counted as a turn.
  expect(session?.lines).toHaveLength(2);
  expect(await archiveCurrentChat('chat', chat)).toBeNull();
  // Taken up again, its last reply has been asked for once more.
  const longer = [...chat.slice(0, 1), line('a-1', 'The whole answer')];
  // The ids are the same as before but the words of a-1 differ, so this counts as a changed chat
  // and is archived again.
  expect((await archiveCurrentChat('chat', longer))?.snippet).toBe('The whole answer');
  expect((await archiveCurrentChat('chat', [line('u-2', ' ')]))?.title).toBe('AI Conversation');
  // The archive belongs to the account, so another one starts without these chats.
  signInAs('bob');
  expect(getArchivedSessionsSnapshot()).toEqual([]);
});

test('a chat that was taken up again replaces what was archived of it', async () => {
  signInAs('carl');
  const chat = [line('u-1'), line('a-1')];
  await archiveCurrentChat('chat', chat);
  await archiveCurrentChat('chat', [line('u-9')]);
  await archiveCurrentChat('chat', [...chat, line('u-2')]);
  // The third chat contains every id of the first and takes its place in front; "u-9" shares none
  // and stays.
  expect(getArchivedSessionsSnapshot().map(({ lines }) => lines.length)).toEqual([3, 1]);
});

test('what the device has no room for is not in the archive', async () => {
  signInAs('dora');
  await archiveCurrentChat('chat', [line('u-1')]);
  // Only writes to the archive fail; reading and other keys still work.
  device.refuses = (operation, key) => operation === 'write' && key.includes('archived');
  expect(await archiveCurrentChat('chat', [line('u-1'), line('u-2')])).toBeNull();
  // The longer chat had already replaced the shorter one in the list, so undoing it must bring the
  // shorter one back, not merely remove the longer.
  expect(getArchivedSessionsSnapshot().map(({ lines }) => lines.length)).toEqual([1]);
});

test('the latest chats stay, at most 50, though a wrong clock has given the others later dates', async () => {
  // Ids count down from `from`, so the stored order is newest first: `archive(139, 40, …)` runs
  // from ses_139 to ses_100.
  const archive = (from: number, count: number, year: number) =>
    Array.from({ length: count }, (_, at) => ({
      id: `ses_${from - at}`,
      thread: 'chat',
      lines: [line(`u-${from - at}`)],
      updatedAt: Date.UTC(year, 0, 1),
    }));
  const key = 'orvanta.assistant.archived_sessions';
  // The broken entry has no thread, lines or date, and is dropped on reading without harm to the
  // others.
  const own = [...archive(139, 40, 2090), { id: 'broken' }];
  device.values.set(`${key}.u.zoe`, JSON.stringify(own));
  device.values.set(`${key}.guest`, JSON.stringify(archive(219, 20, 2020)));
  signInAs('zoe');
  const ids = (await loadArchivedSessions()).map(({ id }: ArchivedSession) => id);
  // The guest's 20 chats come first, then the account's until 50 are reached: 30 of them, ses_139
  // to ses_110. Sorting by date would have put those of 2090 in front.
  expect([ids.length, ids[0], ids.at(-1)]).toEqual([50, 'ses_219', 'ses_110']);
  for (const id of ['u-first', 'u-second']) await archiveCurrentChat('chat', [line(id)]);
  const titles = (await loadArchivedSessions()).map(({ title }: ArchivedSession) => title);
  expect(titles.slice(0, 2)).toEqual(['u-second', 'u-first']);
});
