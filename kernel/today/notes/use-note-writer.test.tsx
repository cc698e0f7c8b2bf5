/*
 * Drives useNoteWriter without a form and checks where the text goes when a write succeeds, fails,
 * is refused or outlasts its user. New notes go through appendTodayNote and changed ones through
 * the update option, so a test picks its path by making one of them fail. Drafts live in
 * module-level cells and not in the hook, which is why a second rendered hook can find what the
 * first one left.
 */
import { act } from '@testing-library/react-native';
import { expireSession } from '@/kernel/session/session-renewal';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import * as noteStore from '@/kernel/today/notebook/notes/note-store';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { useNoteWriter } from './use-note-writer';

jest.mock('@/kernel/today/notebook/notes/note-store', () => {
  // The real store stays in place and appendTodayNote is merely wrapped, so it still writes unless
  // a test overrides it for one call.
  const store = jest.requireActual<typeof noteStore>('@/kernel/today/notebook/notes/note-store');
  return { ...store, appendTodayNote: jest.fn(store.appendTodayNote) };
});

const SONG: TodayNote = {
  id: 'wn_1',
  title: 'Song',
  body: 'Write a song',
  kind: 'ideas',
  createdAt: '',
};

async function open() {
  // take hands out one fixed file, which lets a test tell whether that very file is put back.
  const files = { take: () => ['ast_pic1'], putBack: jest.fn() };
  const options = { filter: 'all' as const, setFilter: jest.fn(), update: jest.fn(), files };
  const { result } = await renderHookInApp(() => useNoteWriter(options));
  const type = (part: object) => act(async () => result.current.change(part));
  return { ...options, result, type };
}

test('a note that was not kept comes back, beside what was typed since', async () => {
  const { result, type, files } = await open();
  jest.mocked(noteStore.appendTodayNote).mockResolvedValueOnce(null);
  await type({ title: 'Long', body: 'A thought' });
  await act(async () => {
    const { draft, writeNote, change } = result.current;
    // Not awaited yet. The writer has already emptied the draft when the next line runs, so
    // "Newer" lands in a fresh one while the write is still pending.
    const writing = writeNote(draft.title, draft.body);
    change({ title: 'Newer' });
    await writing;
  });
  expect(lastToast()).toMatchObject({ type: 'error' });
  // The title typed since is kept, and the lost body returns because that field was still empty.
  expect(result.current.draft).toEqual({ title: 'Newer', body: 'A thought', tag: '' });
  expect(files.putBack).toHaveBeenCalledWith(['ast_pic1']);
  expect(await todayNotes.load()).toEqual([]);
});

test.each(['new', 'changed'])(
  'a %s note that was not kept is not handed to the next user',
  async (which) => {
    signInAs('ana');
    const { result, update, files } = await open();
    // The user changes while the write is pending, which is the moment the writer has to notice
    // before it restores anything.
    const failing = jest.fn(async () => void signInAs('ben'));
    jest.mocked(noteStore.appendTodayNote).mockImplementationOnce(async () => {
      await failing();
      return null;
    });
    update.mockImplementationOnce(async () => {
      await failing();
      return false;
    });
    // Both write paths are prepared to fail, but editing first sends the text to update and not to
    // appendTodayNote. The single call counted below shows that just one of them ran.
    if (which === 'changed') await act(async () => result.current.edit(SONG));
    await act(() => result.current.writeNote('', 'My secret diary'));
    expect(failing).toHaveBeenCalledTimes(1);
    expect(result.current).toMatchObject({ isOpen: false, isEditing: false, draft: { body: '' } });
    expect(files.putBack).not.toHaveBeenCalled();
  },
);

test('a note that is saved without a change is left alone, whatever has become of it', async () => {
  const { result, update } = await open();
  await act(async () => result.current.edit(SONG));
  // The trailing space is trimmed before comparing, and the missing tag counts as an empty one, so
  // nothing differs from SONG and the form simply closes.
  await act(() => result.current.writeNote('Song ', SONG.body));
  expect(result.current.isOpen).toBe(false);
  expect(update).not.toHaveBeenCalled();
});

test.each([
  ['a short text', 'Buy milk', 'Buy milk'],
  ['a long one', 'Buy candles and a cake', 'Buy candles and a'],
  ['one of another app', 'Buy candles and a cake', 'Buy candles and a cake'],
])('a heading that %s made goes with it', async (_, body, title) => {
  const { result, update } = await open();
  update.mockResolvedValue(true);
  const edit = () => act(async () => result.current.edit({ ...SONG, title, body }));
  await edit();
  // edit leaves the title field blank when the text made the heading. Saving the same text must
  // then find the old heading again, or an untouched note would count as changed.
  await act(() => result.current.writeNote(result.current.draft.title, body));
  expect(update).not.toHaveBeenCalled();
  // The save above closed the form and dropped the edit, so the note has to be opened anew.
  await edit();
  await act(() => result.current.writeNote(result.current.draft.title, 'Order balloons'));
  // The second argument is the patch; the first is the note as it was seen.
  expect(update.mock.lastCall?.[1]).toMatchObject({ title: 'Order balloons' });
});

test('a text that is too long for a note stays where it is, and the user hears why', async () => {
  const { result, type } = await open();
  // One character more than the 2,000 that the message names.
  const draft = { title: '', body: 'x'.repeat(2001), tag: '' };
  await type(draft);
  await act(async () => result.current.compose());
  await act(() => result.current.writeNote(draft.title, draft.body));
  expect(lastToast()).toMatchObject({ message: expect.stringContaining('2,000') });
  // The refusal comes before the form is closed, so both the sheet and the full text are still
  // there.
  expect(result.current).toMatchObject({ isOpen: true, draft });
  expect(await todayNotes.load()).toEqual([]);
});

test('a text of which the device has only the beginning is not written over', async () => {
  const { result, update } = await open();
  update.mockResolvedValue(true);
  await act(async () => result.current.edit({ ...SONG, isCut: true }));
  // The body differs from the one the device holds, so this save is refused and the edit stays
  // open for the next attempt.
  await act(() => result.current.writeNote('Song', 'Short'));
  expect(lastToast()).toMatchObject({ message: expect.stringContaining('change its title') });
  expect(update).not.toHaveBeenCalled();
  // With the body untouched, a new title alone may go through.
  await act(() => result.current.writeNote('Two songs', SONG.body));
  expect(update).toHaveBeenCalledTimes(1);
});

test('an edit that failed opens again, and a new note waits behind it', async () => {
  const { result, type, update } = await open();
  // No edit is open yet, so this goes into the new note's draft, where it has to survive
  // everything below.
  await type({ body: 'A thought' });
  await act(async () => result.current.edit(SONG));
  // SONG is stored under "ideas", but the form starts from the kind that is shown, which also
  // depends on title and body.
  expect(result.current.kind).toBe('music');
  update.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await type({ body: 'Write two songs' });
  await act(() => result.current.writeNote('Song', 'Write two songs'));
  expect(lastToast()).toMatchObject({ type: 'error' });
  expect(result.current).toMatchObject({ isOpen: true, draft: { body: 'Write two songs' } });
  // The second attempt succeeds and ends the edit; draft and kind fall back to the waiting new
  // note and the list's filter.
  await act(() => result.current.writeNote('Song', 'Write two songs'));
  expect(result.current).toMatchObject({
    isOpen: false,
    kind: 'all',
    draft: { body: 'A thought' },
  });
});

test('a tag that is taken off an old note goes', async () => {
  const note = await noteStore.appendTodayNote({ body: 'Water the figs', tag: 'Garden' });
  const { result, type, update } = await open();
  // Passes the patch on to the real store, so the stored note is checked and not just the call.
  // The double negation turns the result into the boolean that update promises.
  update.mockImplementation(
    async ({ id }, patch) => !!(await noteStore.updateTodayNote(id, patch)),
  );
  await act(async () => note && result.current.edit(note));
  // The patch carries the empty tag instead of leaving it out, and that is what takes "Garden"
  // away.
  await type({ tag: '' });
  await act(() => result.current.writeNote('Figs', 'Water the figs'));
  expect(await todayNotes.load()).toEqual([expect.not.objectContaining({ tag: 'Garden' })]);
});

test.each([
  ['the same user', 'ana', { isOpen: true, draft: { body: 'Write two songs' } }],
  ['somebody else', 'ben', { isOpen: false, isEditing: false }],
])(
  'a note that was being changed when the sign-in expired: %s signs in',
  async (_, user, found) => {
    signInAs('ana');
    const { result, type } = await open();
    await act(async () => result.current.edit(SONG));
    await type({ body: 'Write two songs' });
    await act(async () => expireSession());
    // Whoever is there now has a screen of their own.
    const { result: next } = await open();
    // While nobody is signed in, the new screen shows no trace of the edit.
    expect(next.current).toMatchObject({ isOpen: false, isEditing: false });
    await act(async () => void signInAs(user));
    await pass(300);
    // The same user finds the form open with the changed text; another user finds it closed, with
    // no edit under way.
    expect(next.current).toMatchObject(found);
  },
);
