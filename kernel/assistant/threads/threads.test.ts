/*
 * Runs the store, the sender and the sync as one piece against a fake device and a fake server. A
 * test puts lines on the device, sets what the server answers, signs somebody in and lets the work
 * settle, then compares what is shown, what is stored and how many posts went out. The ids tell
 * the origin of a line: those with `a-` were made here and are to be posted, those with `c-` are
 * turns of a chat and are not, and those with `ln-` come from the workspace. Two tests call
 * `joinWorkspace` alone, as it needs neither device nor server.
 */
import {
  archiveCurrentChat,
  getArchivedSessionsSnapshot,
} from '@/kernel/assistant/history/chat-archive';
import { emptyAssistantExtras } from '@/kernel/assistant/lines/keep-extras';
import { assistantLineLanding } from '@/kernel/assistant/lines/line-landings';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_SESSIONS_PATH as PATH } from '@/kernel/bff/threads/threads-api';
import { clearSession } from '@/kernel/session/session-store';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { noteClearedLines } from './cleared-lines';
import { hydrateAssistantExtrasFromWorkspace } from './hydrate-threads';
import { joinWorkspace } from './join-workspace';
import { changeThread, loadAssistantExtras, threadsStore } from './threads-store';
import { bindAssistantExtrasCloudSync, clearCurrentBucketAssistantExtras } from './threads-sync';

const KEY = 'orvanta.assistant.extras';
/**
 * The text is the id unless a test gives one, so two lines count as the same words only where a
 * test asks for it.
 */
const line = (id: string, text = id, fields: Partial<AssistantLine> = {}): AssistantLine => ({
  id,
  role: 'assistant',
  kind: 'text',
  text,
  stamp: '',
  ...fields,
});
/**
 * Shown at once, stored later: a test has to settle before it looks at the device or the posts.
 */
const add = (added: AssistantLine) => changeThread('chat', (lines) => [...lines, added]);
const shown = () => threadsStore.get().threads.chat.map(({ id }) => id);
/**
 * Reads the raw value past the store, so a change that is only shown does not count. A bucket
 * without a value reads as an empty chat.
 */
const stored = (bucket: string) =>
  JSON.parse(device.values.get(`${KEY}.${bucket}`) ?? '{"chat":[]}').chat.map(
    ({ id }: AssistantLine) => id,
  );
/**
 * Writes past the store and tells nobody, as another tab would. `announceKvChange` is a step of
 * its own.
 */
const keep = (bucket: string, ...lines: AssistantLine[]) =>
  device.values.set(`${KEY}.${bucket}`, JSON.stringify({ chat: lines }));

/** What the workspace holds, and takes. */
function serve(...items: AssistantLine[]): void {
  const rows = items.map((item) => ({ ...item, threadId: 'chat' }));
  // The read has its own key, with the query. `PATH` alone answers the posts, so a test can let
  // one fail and the other succeed.
  server.answer(`${PATH}?limit=50`, { ok: true, data: { items: rows, total: rows.length } });
}
/**
 * Counts attempts, also those that the server refused.
 */
const posts = () => server.received.filter(({ method }) => method === 'POST');

let leave = () => {};
beforeEach(() => {
  // Subscribing makes the store follow the record. `shown` only calls `get`, which does not.
  leave = threadsStore.subscribe(() => {});
});
afterEach(() => leave());

test('a failed read of the device loses nothing', async () => {
  signInAs('bob');
  await settle();
  keep('u.ana', line('c-a-1'));
  device.refuses = (operation, key) => operation === 'read' && key.startsWith(KEY);
  signInAs('ana');
  await settle();
  add(line('c-b-1'));
  await settle();
  expect([shown(), stored('u.ana')]).toEqual([['c-b-1'], ['c-a-1']]);
  device.refuses = () => false;
  // The first change is still waiting, because it had no stored threads to work on. This one
  // starts `store` again, which takes both and applies them in order to what ana had: c-a-1, then
  // c-b-1, then c-b-2.
  add(line('c-b-2'));
  await settle();
  expect(shown()).toEqual(['c-a-1', 'c-b-1', 'c-b-2']);
  expect(stored('u.ana')).toEqual(shown());
});

test('what another tab wrote a moment ago is not written over', async () => {
  signInAs('tina');
  await settle();
  add(line('c-a-1'));
  await settle();
  keep('u.tina', line('c-a-1'), line('c-b-1'));
  announceKvChange([`${KEY}.u.tina`]);
  // Not settled in between, so the change meets a value that this tab has not shown yet. It is a
  // function of the threads and is run on the newest ones, which puts c-a-2 behind c-b-1.
  add(line('c-a-2'));
  await settle();
  expect(stored('u.tina')).toEqual(['c-a-1', 'c-b-1', 'c-a-2']);
});

test('a guest takes the chats along, and the next account sees none of them', async () => {
  keep('u.ana', line('c-a-1'));
  add(line('c-g-1'));
  await settle();
  signInAs('ana');
  await settle();
  // The merge takes the account's lines first and then the guest's.
  expect(shown()).toEqual(['c-a-1', 'c-g-1']);
  signInAs('bob');
  await settle();
  expect([shown(), stored('u.bob')]).toEqual([[], []]);
  clearSession();
  await settle();
  // The guest's lines went over to ana, so nothing is left for the next guest.
  expect(shown()).toEqual([]);
});

test('lines made here are posted once the workspace has been read, and take its ids', async () => {
  keep('u.ana', line('a-1', 'Stored before'), line('a-2'), line('c-a-1'));
  serve(line('ln-1', 'Stored before', { at: 5 }));
  server.answer(PATH, {}, 500);
  // Later tests expect posts without binding again, so they count on this call.
  bindAssistantExtrasCloudSync();
  signInAs('ana');
  await settle();
  // a-1 has the words of ln-1 and gives way to it without a post. Only a-2 is sent, and fails.
  // c-a-1 has no time, but a-2 stands above it in place 1, so its search starts at place 2, the
  // end.
  expect(shown()).toEqual(['ln-1', 'a-2', 'c-a-1']);
  expect([posts().length, assistantLineLanding('a-2')]).toEqual([1, 'device']);
  server.answer(PATH, { ok: true, data: { item: { ...line('ln-2', 'a-2'), threadId: 'chat' } } });
  // The retry reads the workspace first. a-2 is not listed there, so it may be sent again.
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  expect(shown()).toEqual(['ln-1', 'ln-2', 'c-a-1']);
  expect(posts()).toHaveLength(2);
  expect(stored('u.ana')).toEqual(shown());
});

test('a chat that was archived before the workspace had it is the same chat afterwards', async () => {
  serve();
  server.answer(PATH, {}, 500);
  signInAs('ana');
  await settle();
  const chat = [line('c-a-1', 'Hi', { role: 'user' }), line('a-1')];
  await archiveCurrentChat('chat', chat);
  server.answer(PATH, { ok: true, data: { item: { ...line('ln-1', 'a-1'), threadId: 'chat' } } });
  for (const restored of chat) add(restored);
  await settle();
  expect(shown()).toEqual(['c-a-1', 'ln-1']);
  // Posting a-1 also renamed it in the archived session. With the old id left there, this would be
  // a second session.
  await archiveCurrentChat('chat', threadsStore.get().threads.chat);
  expect(getArchivedSessionsSnapshot()).toHaveLength(1);
});

test('a line that was stored without an answer is not posted again', async () => {
  serve();
  // The post succeeds, but the body holds no line to take an id from. a-1 keeps its id and must
  // still count as sent when the next change starts the sender.
  server.answer(PATH, 'stored', 201);
  signInAs('ana');
  await settle();
  add(line('a-1'));
  await settle();
  add(line('c-a-1'));
  await settle();
  expect(posts()).toHaveLength(1);
});

test('a line that was stored, but whose answer got lost, is not posted again', async () => {
  serve();
  server.answer(PATH, {}, 504);
  signInAs('ana');
  await settle();
  add(line('a-1', 'Once'));
  await settle();
  // The workspace has the line after all. The retry reads before it sends, finds the same words
  // and puts ln-1 in the place of a-1.
  serve(line('ln-1', 'Once'));
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  expect([posts().length, shown()]).toEqual([1, ['ln-1']]);
});

test('… nor by what is written while the workspace is asked for it', async () => {
  serve();
  server.answer(PATH, {}, 504);
  signInAs('ida');
  await settle();
  add(line('a-1', 'Once'));
  await settle();
  // Replaced once the read has reached the server. Calling it earlier would release nothing.
  let answer = () => {};
  const data = { items: [{ ...line('ln-1', 'Once'), threadId: 'chat' }], total: 1 };
  server.responders.set(`${PATH}?limit=50`, async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return { body: { ok: true, data } };
  });
  await jest.advanceTimersByTimeAsync(1000);
  // Storing this line starts the sender while the read is open. `mayPost` is false until the read
  // ends, so a-1 is not sent along.
  add(line('c-a-1'));
  await settle();
  answer();
  await settle();
  expect([posts().length, shown()]).toEqual([1, ['ln-1', 'c-a-1']]);
});

test('… nor while nobody knows what the workspace has', async () => {
  serve();
  server.answer(PATH, {}, 504);
  signInAs('eva');
  await settle();
  add(line('a-1', 'Once'));
  await settle();
  // Now the read fails too, so `mayRepeat` stays false and the sender passes over the stranded
  // a-1, also when c-a-1 starts it.
  server.answer(`${PATH}?limit=50`, {}, 504);
  await jest.advanceTimersByTimeAsync(1000);
  add(line('c-a-1'));
  await settle();
  expect(posts().length).toBe(1);
  serve(line('ln-1', 'Once'));
  await jest.advanceTimersByTimeAsync(10_000);
  await settle();
  expect([posts().length, shown()]).toEqual([1, ['ln-1', 'c-a-1']]);
});

test('a line that has left its thread is not waited for', async () => {
  serve();
  server.answer(PATH, {}, 500);
  signInAs('ana');
  await settle();
  add(line('a-1'));
  await settle();
  // The sender forgets stranded ids that are in no thread, so no retry is due and no timer is set.
  // The count below takes in reads as well as posts.
  changeThread('chat', () => []);
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  const asked = server.received.length;
  await jest.advanceTimersByTimeAsync(5000);
  expect(server.received).toHaveLength(asked);
});

test('a line that another tab has posted is not posted again', async () => {
  serve();
  server.answer(PATH, {}, 500);
  signInAs('ana');
  await settle();
  add(line('a-1', 'Once'));
  await settle();
  // This tab has not heard of it yet.
  keep('u.ana', line('ln-1', 'Once'));
  // The sender starts from `readStoredThreads`, not from what this tab shows, and so finds ln-1
  // and no a-1.
  await jest.advanceTimersByTimeAsync(1000);
  expect(posts()).toHaveLength(1);
});

test('lines that the workspace lost are looked up, and archived chats do not come back', async () => {
  keep('u.ana', line('ln-gone'), line('ln-away'), line('ln-kept'));
  await settle();
  serve(line('ln-old'), line('ln-new'));
  // Each held line that the list lacks ends differently: ln-gone is refused and goes, ln-away
  // turns up in another thread and moves there, and ln-kept gets no answer and stays.
  server.answer(`${PATH}/ln-gone`, {}, 403);
  server.answer(`${PATH}/ln-away`, {
    item: { ...line('ln-away'), threadId: 'swarm', createdAt: 0 },
  });
  signInAs('ana');
  await archiveCurrentChat('chat', [line('u-1', 'Hi', { role: 'user' }), line('ln-old')]);
  await settle();
  expect(shown()).toEqual(['ln-new', 'ln-kept']);
  expect(threadsStore.get().threads.swarm.map(({ id }) => id)).toEqual(['ln-away']);
});

test('what stands on a page that could not be read stays', async () => {
  const lines = Array.from({ length: 80 }, (_, at) => line(`ln-${at}`));
  keep('u.ana', ...lines);
  await settle();
  // These 50 fill the limit of one read. The other 30 are merely not seen, which must not count as
  // gone.
  serve(...lines.slice(0, 50));
  signInAs('ana');
  await settle();
  expect(shown()).toHaveLength(80);
});

test('clearing empties the device', async () => {
  add(line('c-a-1'));
  await settle();
  await clearCurrentBucketAssistantExtras();
  await settle();
  expect([shown(), (await loadAssistantExtras()).chat]).toEqual([[], []]);
});

test('turns of a chat stand among the workspace lines where their time puts them', () => {
  const device = {
    ...emptyAssistantExtras(),
    chat: [line('c-a-1', 'yes', { at: 2 }), line('c-a-2', 'yes'), line('c-a-3', 'yes', { at: 9 })],
  };
  const threads = {
    ...emptyAssistantExtras(),
    chat: [line('s1', 'yes', { at: 1 }), line('s2', 's2', { at: 5 })],
  };
  const joined = joinWorkspace(device, { threads, gone: new Set() });
  // s2 is the first line later than 2, so c-a-1 goes above it. c-a-2 has no time and stays at that
  // place, and 9 is later than both lines, so c-a-3 ends up last. Equal words do not make a turn
  // one with s1.
  expect(joined.chat.map(({ id }) => id)).toEqual(['s1', 'c-a-1', 'c-a-2', 's2', 'c-a-3']);
  // The same object, not just an equal one: `sameLines` compares with `===`, and a copy would
  // count as a change to store.
  expect(joinWorkspace(joined, { threads, gone: new Set() }).chat[0]).toBe(joined.chat[0]);
});

test('the latest turns stay in a full thread, though a wrong clock has given the others later dates', () => {
  const lines = Array.from({ length: 200 }, (_, at) => line(`s${at}`, `${at}`, { at: 100 + at }));
  const threads = { ...emptyAssistantExtras(), chat: lines };
  const turn = line('c-a-1', 'Now', { at: 5 });
  const idsAfter = (chat: AssistantLine[]) =>
    joinWorkspace({ ...threads, chat }, { threads, gone: new Set() }).chat.map(({ id }) => id);
  // The turn stands below s199 on the device, so its time of 5 is not compared with the lines
  // above it. With s0 back there are 201 lines, and s0 is the one to go.
  const joined = idsAfter([...lines.slice(1), turn]);
  expect([joined.length, joined[0], joined.at(-1)]).toEqual([200, 's1', 'c-a-1']);
  // Here nothing stands above the turn, so 5 puts it before s0 at 100. It has to outlast the cut
  // even from there.
  expect(idsAfter([turn])).toContain('c-a-1');
});

test('a line that was sent once and is listed twice is shown once; what was written twice stays', async () => {
  keep('u.ana', line('ln-2', 'Once'), line('ln-5', 'Twice'), line('a-6', 'Twice'));
  const listed = ['Once', 'Once', 'Else', 'Else', 'Twice', 'Twice'];
  serve(...listed.map((text, at) => line(`ln-${at + 1}`, text, { at: 1000 + at })));
  signInAs('ana');
  await settle();
  // The times lie 1 ms apart, so equal neighbours form a group. Of "Once" only ln-2 is here, and
  // no draft asks for another. "Else" is new and comes once, as ln-3. "Twice" has ln-5 here and
  // the draft a-6, which lets ln-6 in and then gives way to it.
  expect(shown()).toEqual(['ln-2', 'ln-3', 'ln-5', 'ln-6']);
  add(line('a-7', 'Twice'));
  server.answer(PATH, {}, 504);
  await settle();
  await hydrateAssistantExtrasFromWorkspace();
  // Both stored lines were here already, so neither can be the arrival of a-7, though the words
  // are the same.
  expect(shown()).toEqual(['ln-2', 'ln-3', 'ln-5', 'ln-6', 'a-7']);
  // ln-1 was not shown and is not noted, but it shares a group with ln-2. One cleared line keeps
  // its whole group away.
  await noteClearedLines(threadsStore.get().threads.chat);
  changeThread('chat', () => []);
  await hydrateAssistantExtrasFromWorkspace();
  expect(shown()).toEqual([]);
});
