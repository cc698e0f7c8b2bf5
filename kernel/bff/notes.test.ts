/*
 * Checks how notes are listed and saved, above all that a note is neither lost nor doubled when
 * the answer to its sending goes missing. The later tests install a responder that keeps its own
 * array of notes, so a POST can store a note and still fail, and the following GET shows what was
 * really kept.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { fetchNotes, NOTES_PATH, postNote } from './notes';

test('notes are read as they come, each once', async () => {
  signInAs('ana');
  // The repeated n1, the id with a space and the blank text drop out. What remains is n1, n3 and
  // then m0 to m47, which makes the limit of 50.
  const notes = [
    { id: 'n1', content: ' x'.repeat(100), host_app_id: 'app_a', kind: 'poem' },
    { id: 'n1', text: 'Again' },
    { id: 'a b', text: 'No id' },
    { id: 'n2', text: ' ' },
    { note: { id: 'n3', text: 'Within', title: 'T', kind: 'tasks', source: 'other-app' } },
    ...Array.from({ length: 60 }, (_, index) => ({ id: `m${index}`, text: 'More' })),
  ];
  server.answer(`${NOTES_PATH}?host=app_a`, { ok: true, data: { notes } });
  const read = await fetchNotes(' app_a ');
  expect(read).toHaveLength(50);
  expect(read?.[0]).toMatchObject({ hostAppId: 'app_a', kind: 'ideas', source: 'today' });
  expect(read?.[0]?.title).toHaveLength(80);
  expect(read?.[1]).toMatchObject({ id: 'n3', title: 'T', kind: 'tasks', source: 'other-app' });
});

test("a guest's notes are not asked for", async () => {
  expect(await fetchNotes()).toEqual([]);
  expect(server.received).toEqual([]);
});

test('a note belongs to the app itself where no other is named, and counts only when it was kept', async () => {
  signInAs('ana');
  expect(await postNote({ text: ' ', source: 'today' })).toBeNull();
  expect(server.received).toEqual([]);
  server.answer(NOTES_PATH, { ok: true, data: { note: { id: 'n1', text: 'Milk' } } });
  expect(await postNote({ text: ' Milk ', source: 'today' })).toMatchObject({ id: 'n1' });
  expect(server.received.find(({ method }) => method === 'POST')?.body).toEqual({
    hostAppId: 'orvanta-app',
    source: 'today',
    text: 'Milk',
    userId: 'ana',
  });
  // The note in the body matches what was sent, but the envelope says it was refused, so it must
  // not count as kept.
  server.answer(NOTES_PATH, { ok: false, data: { note: { id: 'n1', text: 'Milk' } } });
  expect(await postNote({ text: 'Milk', source: 'today' })).toBeNull();
});

test('a note whose answer got lost was kept all the same, but no older one with the same words', async () => {
  signInAs('ana');
  const notes: object[] = [];
  let isReached = true;
  // The POST stores the note before it throws. The second post already finds w0 on its first look,
  // so only w1 counts as new; once storing stops, nothing new turns up and the result is null.
  server.responders.set(NOTES_PATH, ({ method, body }) => {
    if (method === 'GET') return { body: { ok: true, data: { notes } } };
    if (isReached) notes.unshift({ id: `w${notes.length}`, ...(body as object) });
    throw new TypeError('Network request failed');
  });
  const post = async () => (await postNote({ text: 'Water', source: 'other-app' }))?.id;
  expect([await post(), await post()]).toEqual(['w0', 'w1']);
  isReached = false;
  expect(await post()).toBeUndefined();
});

test('what came of a note is found out before it is sent again, whatever the clock says', async () => {
  signInAs('ana');
  // This older note is dated 2099 and the new one an hour back, so picking by time would choose
  // wrongly; only the ids seen before sending tell them apart.
  const notes: object[] = [{ id: 'old', text: 'Water', createdAt: '2099-01-01T00:00:00Z' }];
  let isReadable = true;
  server.responders.set(NOTES_PATH, ({ method, body }) => {
    if (method === 'GET')
      return isReadable ? { body: { ok: true, data: { notes } } } : { status: 504 };
    const createdAt = new Date(Date.now() - 3_600_000).toISOString();
    notes.unshift({ id: `w${notes.length}`, ...(body as object), createdAt });
    isReadable = false;
    return { status: 504 };
  });
  const post = async () => (await postNote({ text: 'Water', source: 'other-app' }))?.id;
  expect([await post(), await post()]).toEqual([undefined, undefined]);
  isReadable = true;
  // The first post remembered 'old' as the only known id and was never settled. The third
  // therefore recognises w1 as its own and returns it without sending, which leaves two notes.
  expect([await post(), notes.length]).toEqual(['w1', 2]);
});
