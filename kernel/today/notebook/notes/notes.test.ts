/*
 * Runs the note store against a fake device and a fake server, then compares what the list shows
 * with what the workspace holds. A call to the store sends requests to the responders in
 * `server.responders`; these obey the switches in `workspace` and change its `rows`. A test sets a
 * switch before the request it is meant for, and turns it back before it lets time go on with
 * `later`. `shown` reads the device's side and `kept` the workspace's, so a note that is lost,
 * doubled or brought back makes the two differ from the expected lists.
 */
import { expireSession } from '@/kernel/session/session-renewal';
import { clearSession } from '@/kernel/session/session-store';
import { announceKvChange } from '@/kernel/storage/kv-change';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { todayNotes } from './note-list';
import {
  appendTodayNote,
  bindTodayNoteCloudSync,
  deleteTodayNote,
  flushPendingDraftNotes,
  hydrateTodayNotesFromWorkspace,
  todayNoteId,
  updateTodayNote,
} from './note-store';

const PATH = '/v1/workspace/notes';
/**
 * A note as the workspace holds it. Its words are in `text`, which the device calls `body`.
 */
interface Row {
  id: string;
  title: string;
  text: string;
  createdAt: string;
}

/**
 * The account's workspace. `hears` says whether the next request reaches it, `answers` whether an answer comes back. It
 * makes one note of all requests with the same id, if it `knows` them.
 */
const WELL = { hears: true, answers: true, knows: true };
/**
 * The responders read this one object at the time of a request, so it is changed in place: a
 * switch flipped in the middle of a test counts from the next request on.
 */
const workspace = { ...WELL, rows: [] as Row[], made: new Map<string, Row>() };
/**
 * Not set back between tests, so the id of a posted row is not given out a second time.
 */
let rowCount = 0;

/**
 * Called after the rows have been changed. With `answers` off the request has therefore done its
 * work, and the sender still sees a network failure.
 */
function reply(body: object, status = 200) {
  if (!workspace.answers) throw new TypeError('Network request failed');
  return { status, body };
}

/**
 * Comes first in the responders, before any row is touched. With `hears` off a failed request
 * leaves the workspace as it was.
 */
function reached(): void {
  if (!workspace.hears) throw new TypeError('Network request failed');
}

/**
 * Puts the row in front and gives it a path of its own for changes and deletion. Tests also call
 * it directly, for rows that this device did not post.
 */
function keepRow(row: Row): void {
  workspace.rows = [row, ...workspace.rows];
  server.responders.set(`${PATH}/${row.id}`, (request) => {
    reached();
    const others = workspace.rows.filter(({ id }) => id !== row.id);
    // Nothing was filtered out, so the row is gone: a change or a deletion that comes too late
    // gets a 404.
    if (others.length === workspace.rows.length) return reply({}, 404);
    // Builds on the row as it was first kept, not as `elsewhere` has left it. A field that another
    // device changed keeps its new value only if the request sends it.
    const changed = { ...row, ...(request.body as Row) };
    workspace.rows = request.method === 'DELETE' ? others : [changed, ...others];
    return reply({ ok: true, data: { note: changed } });
  });
}

/**
 * Answers the path of the whole list. A read gets all rows whatever page it asks for; anything
 * else counts as a post.
 */
function serveWorkspace(): void {
  server.responders.set(PATH, ({ method, body, headers }) => {
    reached();
    if (method === 'GET') return reply({ ok: true, data: { notes: workspace.rows } });
    const request = headers['X-Request-Id'] ?? '';
    const made = workspace.made.get(request);
    // A repeated post gets the row as it was first made, even if that has been changed or deleted
    // since. With `knows` off the same request makes a second row, so the device has to find out
    // by itself that the first one arrived.
    if (made && workspace.knows) return reply({ ok: true, data: { note: made } });
    rowCount += 1;
    const row = { ...(body as Row), id: `wn_${rowCount}` };
    // Noted before the answer goes out, so that a post whose answer is lost is recognised when it
    // is sent again.
    workspace.made.set(request, row);
    keepRow(row);
    return reply({ ok: true, data: { note: row } });
  });
}

const shown = () => todayNotes.get()?.map(({ body }) => body);
const kept = () => workspace.rows.map(({ text }) => text);
/** By default until all that got no answer has been sent again. */
const later = async (ms = 6000) => {
  // Timers are faked, so delayed tries and slow answers happen only as this moves the clock. The
  // async form lets promises run between timers, which a chain of requests needs.
  await jest.advanceTimersByTimeAsync(ms);
  await settle();
};

beforeEach(async () => {
  // A new map as well as new rows: a request id from an earlier test must not bring back its row.
  Object.assign(workspace, { ...WELL, rows: [], made: new Map() });
  serveWorkspace();
  bindTodayNoteCloudSync();
  todayNotes.subscribe(() => {});
  await settle();
});

test('a note of a guest follows into the account, once, and is gone for the next user', async () => {
  await appendTodayNote({ body: 'Buy oat milk', tag: 'Home' });
  signInAs('ana');
  await settle();
  await later();
  expect([shown(), kept()]).toEqual([['Buy oat milk'], ['Buy oat milk']]);
  // The draft's id has given way to the one from the workspace, and the tag has outlived the
  // exchange.
  expect(todayNotes.get()?.[0]).toMatchObject({ id: workspace.rows[0]?.id, tag: 'Home' });
  clearSession();
  await settle();
  expect(shown()).toEqual([]);
});

test('a note whose answer was lost is there once, as it has been changed since', async () => {
  signInAs('ana');
  await settle();
  workspace.answers = false;
  // The row is made before the answer fails. The workspace holds the misspelt note from now on,
  // while the device knows it by its draft id alone.
  const note = await appendTodayNote({ body: 'Buy oat mlik' });
  expect(note?.id).toMatch(/^note_/);
  await updateTodayNote(note?.id ?? '', { title: 'Buy oat milk', body: 'Buy oat milk' });
  workspace.answers = true;
  await later();
  expect([shown(), kept()]).toEqual([['Buy oat milk'], ['Buy oat milk']]);
  expect(todayNotes.get()?.[0]?.id).toBe(workspace.rows[0]?.id);
});

test('no answer is needed twice: one note is there once, and one that was deleted stays away', async () => {
  signInAs('ana');
  await settle();
  // Posting again would make a second row here, so a single one at the end shows that the device
  // recognised the row that its lost request had made.
  Object.assign(workspace, { answers: false, knows: false });
  await appendTodayNote({ body: 'Buy oat milk' });
  const slip = await appendTodayNote({ body: 'Slip' });
  // The device has just a draft to delete, yet the workspace already has a row for it. That row
  // has to go as well once answers come back.
  await deleteTodayNote(slip?.id ?? '');
  workspace.answers = true;
  await later(12_000);
  expect([shown(), kept()]).toEqual([['Buy oat milk'], ['Buy oat milk']]);
});

test('what was written without a network goes out after few reads, however much it is', async () => {
  signInAs('ana');
  await settle();
  workspace.hears = false;
  // Ten notes end in the digits 0 to 9, so sorting as text keeps their order. With an eleventh,
  // "Note 10" would sort before "Note 2" and the comparison below would fail.
  const bodies = Array.from({ length: 10 }, (_, at) => `Note ${at}`);
  for (const body of bodies) await appendTodayNote({ body });
  await later(60_000);
  Object.assign(workspace, { hears: true, knows: false });
  // Forgets the requests of the time without a network, so that the reads counted below belong to
  // this one flush. Fewer than four for ten notes means that there is not one read for each note.
  server.received = [];
  await flushPendingDraftNotes();
  expect(kept().sort()).toEqual(bodies);
  expect(server.received.filter(({ method }) => method === 'GET').length).toBeLessThan(4);
});

test.each([
  ['deleted', () => [], []],
  ['changed', (row: Row) => ({ ...row, text: 'Saturday' }), ['Saturday']],
] as const)(
  'a note whose answer was lost stays as another device has %s it',
  async (_, change, left) => {
    signInAs('ana');
    await settle();
    workspace.answers = false;
    await appendTodayNote({ title: 'Party', body: 'Friday' });
    // The repeated post is still answered with the "Friday" row as it was made. The device must go
    // by the list instead, where that row is missing or says "Saturday". `elsewhere` is set
    // further down, which works because tests run after the whole module has been evaluated.
    elsewhere(change as (row: Row) => Row | []);
    workspace.answers = true;
    await later();
    expect([shown(), kept()]).toEqual([left, left]);
  },
);

test('an answer that comes after the sign-in has expired is kept for its own account', async () => {
  signInAs('ana');
  await settle();
  const post = server.responders.get(PATH);
  server.responders.set(PATH, async (request) => {
    // The answer comes after 3 seconds. The session expires after 1, and the next 3 seconds take
    // the clock past the answer.
    if (request.method === 'POST') await new Promise((resolve) => setTimeout(resolve, 3000));
    return post?.(request) ?? {};
  });
  const posting = appendTodayNote({ body: 'Buy oat milk' });
  await later(1000);
  expireSession();
  await later(3000);
  await posting;
  // Read from storage directly, because the list shows nothing of this account once its session
  // has expired.
  const stored = JSON.parse(device.values.get('orvanta.today.notes.u.ana') ?? '');
  expect([stored[0].id, shown()]).toEqual([workspace.rows[0]?.id, []]);
});

test('what somebody does as their sign-in expires is done, for them alone', async () => {
  signInAs('ana');
  await settle();
  const slip = await appendTodayNote({ body: 'Slip' });
  const list = await appendTodayNote({ body: 'List' });
  // None of the three is awaited, so the session expires while they are under way. Each has run up
  // to its first wait by then and has to finish for the account it began with.
  const done = [
    appendTodayNote({ body: 'New' }),
    updateTodayNote(list?.id ?? '', { body: 'Long list' }),
    deleteTodayNote(slip?.id ?? ''),
  ];
  expireSession();
  await Promise.all(done);
  expect(shown()).toEqual([]);
  signInAs('ana');
  await later();
  expect([shown()?.sort(), kept().sort()]).toEqual([
    ['Long list', 'New'],
    ['Long list', 'New'],
  ]);
});

test('a note that the device has lost comes back from the workspace', async () => {
  signInAs('ana');
  await settle();
  await appendTodayNote({ body: 'Buy oat milk' });
  await later();
  device.values.delete('orvanta.today.notes.u.ana');
  // Deleting the value from the fake device tells nobody; the list hears of it through this call.
  announceKvChange(['orvanta.today.notes.u.ana']);
  await later();
  expect(shown()).toEqual([]);
  await hydrateTodayNotesFromWorkspace();
  await later();
  expect([shown(), kept()]).toEqual([['Buy oat milk'], ['Buy oat milk']]);
});

test('a note that was deleted before its answer came stays away when its account comes back', async () => {
  signInAs('ana');
  await settle();
  workspace.answers = false;
  const slip = await appendTodayNote({ body: 'Slip' });
  await deleteTodayNote(slip?.id ?? '');
  clearSession();
  await settle();
  workspace.answers = true;
  // Says the same as the deleted note but is much older, and the device has not read it. It must
  // not be taken for the row that the lost request made, so this one stays and the other goes.
  keepRow({ ...(workspace.rows[0] as Row), id: 'old', createdAt: '2020-01-01' });
  signInAs('ana');
  await settle();
  await later();
  expect([shown(), workspace.rows.map(({ id }) => id)]).toEqual([['Slip'], ['old']]);
});

test('a note that was deleted before its answer came stays away, though the next try is turned down for now', async () => {
  signInAs('ana');
  await settle();
  workspace.answers = false;
  const slip = await appendTodayNote({ body: 'Slip' });
  await deleteTodayNote(slip?.id ?? '');
  workspace.answers = true;
  const serve = server.responders.get(PATH);
  // Reads pass through. The first post is turned down with 429 and puts the usual responder back,
  // so the refusal happens once and must not make the device forget the deletion.
  server.responders.set(PATH, (request) => {
    if (request.method === 'GET') return serve?.(request) ?? {};
    if (serve) server.responders.set(PATH, serve);
    return { status: 429, body: {} };
  });
  await later();
  await flushPendingDraftNotes();
  await later();
  expect([shown(), kept()]).toEqual([[], []]);
});

test('a note that is deleted before its answer came stays away, and one with other files stays', async () => {
  signInAs('ana');
  await settle();
  await appendTodayNote({ body: 'Receipt', assetRefs: ['ast_one1'] });
  workspace.answers = false;
  const slip = await appendTodayNote({ body: 'Slip' });
  await deleteTodayNote(slip?.id ?? '');
  // A draft with files is not compared with the notes that are there, so the same word makes a
  // second note. When its post is tried again, the first receipt must not pass for its lost row.
  await appendTodayNote({ body: 'Receipt', assetRefs: ['ast_two2'] });
  workspace.answers = true;
  await later();
  expect([shown(), kept()]).toEqual([
    ['Receipt', 'Receipt'],
    ['Receipt', 'Receipt'],
  ]);
});

/** What another device does meanwhile. */
const elsewhere = (change: (row: Row) => Row | []) => {
  // Changes the rows without a request, so the device learns of it at its next read or when it
  // sends something. An empty array from `change` drops the row, and a row takes its place.
  workspace.rows = workspace.rows.flatMap(change);
};

test('a title that is changed here leaves the text that was written elsewhere, however long', async () => {
  signInAs('ana');
  await settle();
  const note = await appendTodayNote({ title: 'Trip', body: 'By train' });
  // 9 characters and 3000 more make 3009, of which the device keeps 2000. The whole text must
  // still be in the workspace after the title has been sent.
  const text = `By ship. ${'x'.repeat(3000)}`;
  elsewhere((row) => ({ ...row, text }));
  // The body is what the device already had, so just the title is a change, though both are
  // passed.
  await updateTodayNote(note?.id ?? '', { title: 'Journey', body: 'By train' });
  await settle();
  expect(workspace.rows).toEqual([expect.objectContaining({ title: 'Journey', text })]);
  expect(todayNotes.get()).toMatchObject([{ title: 'Journey', body: text.slice(0, 2000) }]);
});

test('a title is not sent with half of a text that the list no longer reaches', async () => {
  signInAs('ana');
  await settle();
  const text = 'x'.repeat(3000);
  keepRow({ id: 'wn_long', title: 'Trip', text, createdAt: '2026-01-01' });
  await hydrateTodayNotesFromWorkspace();
  const newer = { title: '', text: 'Newer', createdAt: '2026-01-02' };
  // A full page of newer notes without the long one. That does not prove it deleted, and its whole
  // text cannot be had from here. The device has 2000 of 3000 characters, so it keeps the title to
  // itself and tells the user.
  const notes = Array.from({ length: 50 }, (_, at) => ({ ...newer, id: `wn_${at}` }));
  server.answer(PATH, { ok: true, data: { notes } });
  await updateTodayNote('wn_long', { title: 'Journey' });
  await settle();
  expect(workspace.rows.map((row) => [row.title, row.text.length])).toEqual([['Trip', 3000]]);
  expect(toasts()).toEqual(['Saved on this device only']);
});

test('two long notes that only begin alike are two, and one stays when the other goes', async () => {
  signInAs('ana');
  await settle();
  const text = 'x'.repeat(2000);
  const row = { title: 'Trip', createdAt: '2026-01-01' };
  // The first 2000 characters and the titles are equal, so the device's copies of both rows read
  // the same. `isCut` marks that there is more, and equal beginnings must not make them one note.
  keepRow({ ...row, id: 'wn_ship', text: `${text} by ship` });
  keepRow({ ...row, id: 'wn_train', text: `${text} by train` });
  await hydrateTodayNotesFromWorkspace();
  expect(todayNotes.get()).toMatchObject([{ isCut: true }, { isCut: true }]);
  await deleteTodayNote('wn_train');
  await settle();
  expect(kept()).toEqual([`${text} by ship`]);
});

test('what still says what it said as the change began was not changed', async () => {
  signInAs('ana');
  await settle();
  const seen = await appendTodayNote({ title: 'Trip', body: 'By train', assetRefs: ['ast_one1'] });
  if (!seen) throw new Error('not kept');
  elsewhere((row) => ({ ...row, text: 'By ship' }));
  await hydrateTodayNotesFromWorkspace();
  const typed = { title: 'Journey', body: 'By train' };
  // "By train" equals `seen.body`, so it does not count as typed, and "By ship" from the other
  // device stays.
  await updateTodayNote(seen.id, typed, seen);
  await settle();
  expect([shown(), kept()]).toEqual([['By ship'], ['By ship']]);
  elsewhere(() => []);
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toEqual([]);
  // Now there is no note to change, so a new one is made from `seen` with the typed fields over
  // it. That brings back the whole text and the files, not just what differs.
  expect(await updateTodayNote(seen.id, typed, seen)).toMatchObject({
    ...typed,
    assetRefs: ['ast_one1'],
  });
  expect([shown(), kept()]).toEqual([['By train'], ['By train']]);
});

test('a text that comes from elsewhere while somebody writes another stays beside it', async () => {
  signInAs('ana');
  await settle();
  const seen = await appendTodayNote({ title: 'Shopping', body: 'Milk' });
  elsewhere((row) => ({ ...row, text: 'Milk, candles' }));
  await hydrateTodayNotesFromWorkspace();
  // The text differs from `seen` on both sides: "Milk" became "Milk, candles" there and "Milk,
  // eggs" here. Neither may overwrite the other, so there are two notes.
  await updateTodayNote(seen?.id ?? '', { body: 'Milk, eggs' }, seen ?? undefined);
  await later();
  expect([shown(), kept().sort()]).toEqual([
    ['Milk, candles', 'Milk, eggs'],
    ['Milk, candles', 'Milk, eggs'],
  ]);
});

test('who changes a note again and again on a slow line has it once, as it was left', async () => {
  signInAs('ana');
  await settle();
  const note = await appendTodayNote({ title: 'Shopping', body: 'Milk' });
  const slow = () => new Promise((resolve) => setTimeout(resolve, 1500));
  for (const path of [PATH, `${PATH}/${note?.id}`]) {
    const serve = server.responders.get(path);
    // Each request takes 3 seconds, 1.5 before the workspace acts and 1.5 before the answer is
    // back. The changes below come every 2.5 seconds, so a new one is typed while an earlier one
    // is still on its way.
    server.responders.set(path, async (request) => {
      await slow();
      const answer = await serve?.(request);
      await slow();
      return answer ?? {};
    });
  }
  // The last text is the same as the first. It has to be sent all the same, because the workspace
  // has been given others in between.
  for (const body of ['Milk, eggs', 'Eggs', 'Eggs, tea', 'Tea', 'Bread', 'Milk']) {
    // Taken anew in each round, as when the user opens the note again. What the device shows then
    // may not have reached the workspace yet.
    const [seen] = todayNotes.get() ?? [];
    await updateTodayNote(note?.id ?? '', { title: 'Shopping', body }, seen);
    await later(2500);
    expect(shown()).toEqual([body]);
  }
  await later(60_000);
  expect([shown(), kept()]).toEqual([['Milk'], ['Milk']]);
});

test('a note that was opened before it got its id is one, though the sign-in has expired since', async () => {
  signInAs('ana');
  await settle();
  workspace.hears = false;
  const seen = await appendTodayNote({ title: 'Trip', body: 'By train' });
  if (!seen) throw new Error('not kept');
  workspace.hears = true;
  await later();
  expireSession();
  await later(100_000);
  signInAs('ana');
  await settle();
  await hydrateTodayNotesFromWorkspace();
  await hydrateTodayNotesFromWorkspace();
  // `seen` still has the draft id. If that no longer led to the note, the change would be taken
  // for one to a deleted note, and a copy would be added.
  await updateTodayNote(seen.id, { title: 'Trip', body: 'By ship' }, seen);
  await later();
  expect([shown(), kept()]).toEqual([['By ship'], ['By ship']]);
  expect(await deleteTodayNote(seen.id)).toBe(true);
  await later();
  expect([shown(), kept()]).toEqual([[], []]);
});

test('a note that another tab deletes while it is being posted stays deleted', async () => {
  signInAs('ana');
  await settle();
  const post = server.responders.get(PATH);
  server.responders.set(PATH, async (request) => {
    if (request.method === 'POST') await new Promise((resolve) => setTimeout(resolve, 5000));
    return post?.(request) ?? {};
  });
  const posting = appendTodayNote({ body: 'Slip' });
  await later(3000);
  const key = 'orvanta.today.notes.u.ana';
  const [slip] = JSON.parse(device.values.get(key) ?? '');
  // The other tab leaves the record in storage with a mark instead of taking it out. The post,
  // begun 3 seconds ago, is answered after 5 and must not bring the note back.
  device.values.set(key, JSON.stringify([{ ...slip, gone: 'here' }]));
  announceKvChange([key]);
  await later(3000);
  await posting;
  await later();
  expect([shown(), kept()]).toEqual([[], []]);
});

test('a note that is written on after another device has deleted it is a new one', async () => {
  signInAs('ana');
  await settle();
  const note = await appendTodayNote({ body: 'Buy oat milk', tag: 'Home' });
  const id = note?.id ?? '';
  elsewhere(() => []);
  await updateTodayNote(id, { body: 'Buy oat milk and figs' });
  await later();
  await hydrateTodayNotesFromWorkspace();
  expect([shown(), kept()]).toEqual([['Buy oat milk and figs'], ['Buy oat milk and figs']]);
  expect(todayNotes.get()?.[0]).toMatchObject({ id: workspace.rows[0]?.id, tag: 'Home' });
  // A note that is made anew gets another id, and the old one has to lead to it, for whoever still
  // has the note open.
  expect(todayNoteId(id)).toBe(workspace.rows[0]?.id);
});

test('words that the workspace refuses stay as they were typed, and the user hears of it once', async () => {
  signInAs('ana');
  await settle();
  const note = await appendTodayNote({ title: 'Trip', body: 'By train' });
  const path = `${PATH}/${note?.id}`;
  const takes = server.responders.get(path);
  // Replaces the responder of this one note, which is why the former one is put aside first. The
  // list can still be read meanwhile.
  server.answer(path, {}, 400);
  await updateTodayNote(note?.id ?? '', { body: 'By bike' });
  await settle();
  elsewhere((row) => ({ ...row, title: 'Journey' }));
  await hydrateTodayNotesFromWorkspace();
  await flushPendingDraftNotes();
  // The fields are joined one by one: the title comes from the other device, while the refused
  // text stays.
  expect(todayNotes.get()).toMatchObject([{ title: 'Journey', body: 'By bike' }]);
  expect(toasts()).toEqual(['Saved on this device only']);
  if (takes) server.responders.set(path, takes);
  await flushPendingDraftNotes();
  // The responder builds on the row with its first title, "Trip". "Journey" is there because the
  // request sends the title along with the text.
  expect(workspace.rows).toMatchObject([{ title: 'Journey', text: 'By bike' }]);
});

test('with a note goes what says the same and was not listed for that', async () => {
  signInAs('ana');
  await settle();
  const note = await appendTodayNote({ body: 'Buy oat milk' });
  // The device reads this twin and lists one note for both. Deleting that note has to take both
  // rows, or the next read would show the twin.
  keepRow({ ...(workspace.rows[0] as Row), id: 'wn_twin', createdAt: '2020-01-01' });
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toEqual(['Buy oat milk']);
  await deleteTodayNote(note?.id ?? '');
  await later();
  await hydrateTodayNotesFromWorkspace();
  expect([shown(), kept()]).toEqual([[], []]);
});

test('a full list loses what was kept by itself, never what somebody wrote', async () => {
  // A thread other than "create" marks the note as saved automatically, without `isTurn` being
  // passed.
  const conversation = { threadId: 'chat', userLineId: 'u1', replyLineId: 'a1' };
  await appendTodayNote({ body: 'Written first' });
  await appendTodayNote({ body: 'Asked', conversation });
  await appendTodayNote({ body: 'Replied', isTurn: true });
  // 194 notes, which with the three above make 197. The next one pushes out "Asked", the older of
  // the two automatic notes, so the count stays at 197.
  for (let at = 3; at < 197; at += 1) await appendTodayNote({ body: `Note ${at}` });
  await appendTodayNote({ body: 'The newest' });
  expect(shown()).toHaveLength(197);
  expect(shown()).not.toContain('Asked');
  // Two more make 199, and "Replied" goes: 198 are left, all of them written by the user.
  for (const body of ['One more', 'And another']) await appendTodayNote({ body });
  expect(shown()).toHaveLength(198);
  expect(shown()).toContain('Written first');
  expect(shown()).not.toContain('Replied');
  // No automatic note is left to make room, and a written one is not given up for it, so the new
  // one is not kept.
  expect(await appendTodayNote({ body: 'Asked again', conversation })).toBeNull();
});

test('what was changed and deleted without a network outlives a read, and is told afterwards', async () => {
  signInAs('ana');
  await settle();
  const [one, two] = [
    await appendTodayNote({ body: 'One' }),
    await appendTodayNote({ body: 'Two' }),
  ];
  workspace.hears = false;
  await updateTodayNote(one?.id ?? '', { body: 'One, changed' });
  // True although the workspace has not heard of it: the answer is about the device. The read
  // below still finds the row and must not bring it back.
  expect(await deleteTodayNote(two?.id ?? '')).toBe(true);
  await settle();
  workspace.hears = true;
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toEqual(['One, changed']);
  await flushPendingDraftNotes();
  expect(kept()).toEqual(['One, changed']);
});

test('a draft that is changed or deleted while it is being posted ends as the user left it', async () => {
  signInAs('ana');
  await settle();
  const posting = [appendTodayNote({ body: 'Draft' }), appendTodayNote({ body: 'Slip' })];
  // Waits in the smallest steps, without moving the clock, until both drafts are listed. That
  // leaves their posts under way when the change and the deletion come.
  while ((shown()?.length ?? 0) < 2) await Promise.resolve();
  // The newest note comes first, so "Slip" stands before "Draft".
  const [slip, draft] = todayNotes.get() ?? [];
  await Promise.all([
    updateTodayNote(draft?.id ?? '', { body: 'Draft, better' }),
    deleteTodayNote(slip?.id ?? ''),
    ...posting,
  ]);
  await settle();
  expect([shown(), kept()]).toEqual([['Draft, better'], ['Draft, better']]);
});

test('a note that is gone elsewhere goes here too, but only after a whole read', async () => {
  signInAs('ana');
  await settle();
  await appendTodayNote({ body: 'One' });
  workspace.rows = Array.from({ length: 50 }, (_, at) => ({
    id: `other_${at}`,
    title: '',
    text: `Other ${at}`,
    createdAt: '',
  }));
  // Fifty rows fill the first page, so a second is asked for, beginning at the last row of the
  // first. As it fails, the read is not whole, and a note missing from it may still exist.
  server.responders.set(`${PATH}?limit=50&offset=49`, () => ({ status: 500 }));
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toContain('One');
  workspace.rows = workspace.rows.slice(0, 3);
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toEqual(['Other 0', 'Other 1', 'Other 2']);
});

test('an answer without the ids of its notes takes none from the device', async () => {
  signInAs('ana');
  await settle();
  await appendTodayNote({ body: 'Buy oat milk', tag: 'Home' });
  // The words match, but without an id the row cannot stand for the note, and its absence by id
  // must not count as a deletion.
  server.answer(PATH, { ok: true, data: { notes: [{ text: 'Buy oat milk' }] } });
  await hydrateTodayNotesFromWorkspace();
  expect(todayNotes.get()).toMatchObject([{ body: 'Buy oat milk', tag: 'Home' }]);
});

test('a note from elsewhere stands where its time puts it', async () => {
  signInAs('ana');
  await settle();
  await appendTodayNote({ body: 'Here' });
  const note = (id: string, createdAt: string) => ({ id, title: id, text: id, createdAt });
  workspace.rows = [note('Newer', '2999-01-01'), ...workspace.rows, note('Older', '2020-01-01')];
  await hydrateTodayNotesFromWorkspace();
  expect(shown()).toEqual(['Newer', 'Here', 'Older']);
});

test('the same note again is the one that is there, with what it lacked', async () => {
  const first = await appendTodayNote({ body: 'Call  Jonas' });
  await appendTodayNote({ body: 'Something else' });
  // The two spaces make no difference to the comparison, so this is the first note again. That one
  // keeps its own words, takes the tag and moves to the front.
  const again = await appendTodayNote({ title: 'Call  Jonas', body: 'Call Jonas', tag: 'Home' });
  expect(again).toEqual({ ...first, tag: 'Home' });
  expect(shown()).toEqual(['Call  Jonas', 'Something else']);
  // One character more than the device keeps of a note: it is refused, not cut.
  expect(await appendTodayNote({ body: 'x'.repeat(2001) })).toBeNull();
});

test('a title that somebody typed is kept whole', async () => {
  const title = 'Shopping list for Saturday with Mira';
  expect(await appendTodayNote({ title, body: 'Figs' })).toMatchObject({ title });
  // Without a title the first 18 characters of the text are taken. Here the 18th is the space
  // after "for", and trimming leaves 17.
  expect(await appendTodayNote({ body: title })).toMatchObject({ title: 'Shopping list for' });
});

test('a title that is changed while others change the text makes no copy of it', async () => {
  signInAs('ana');
  await settle();
  const seen = await appendTodayNote({ title: 'Shopping', body: 'Milk' });
  elsewhere((row) => ({ ...row, text: 'Milk, candles' }));
  await hydrateTodayNotesFromWorkspace();
  // The device has not read this third text. It sends a new title while it holds the second text
  // and `seen` the first, and neither of those may replace the third or be added beside it.
  elsewhere((row) => ({ ...row, text: 'Milk, candles, tea' }));
  await updateTodayNote(seen?.id ?? '', { title: 'Shop', body: 'Milk' }, seen ?? undefined);
  await later();
  expect([shown(), kept().sort()]).toEqual([['Milk, candles, tea'], ['Milk, candles, tea']]);
});
