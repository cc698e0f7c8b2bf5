/*
 * Checks that a saved edit survives a list read that began before it, by holding that read's
 * answer back until the edit has started.
 */
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { todayNotes } from './notes/note-list';
import { hydrateTodayNotesFromWorkspace, updateTodayNote } from './notes/note-store';

const NOTES = '/v1/workspace/notes';
const NOTE = { id: 'wn_1', title: 'Trip', text: 'By train', createdAt: '2026-01-01' };

test('a saved change stays when the answer of an older read comes after it', async () => {
  let row = NOTE;
  const list = () => ({ body: { ok: true, data: { notes: [row] } } });
  server.responders.set(NOTES, list);
  server.responders.set(`${NOTES}/wn_1`, ({ body }) => {
    row = { ...NOTE, ...(body as object) };
    return { body: { ok: true, data: { note: row } } };
  });
  signInAs('nora');
  await hydrateTodayNotesFromWorkspace();

  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  server.responders.set(NOTES, () => {
    // Built before the wait, so it keeps the row as it was at the request, even if `row` is
    // replaced meanwhile.
    const old = list();
    // Only one read is held back; later ones get the current row at once.
    server.responders.set(NOTES, list);
    return isReleased.then(() => old);
  });
  const slow = hydrateTodayNotesFromWorkspace();
  await settle();
  const change = updateTodayNote('wn_1', { body: 'By ship' });
  release();
  await Promise.all([slow, change]);
  // Timers due within three seconds run first, so a late overwrite would show too.
  await jest.advanceTimersByTimeAsync(3000);
  expect(todayNotes.get()?.map(({ body }) => body)).toEqual(['By ship']);
});
