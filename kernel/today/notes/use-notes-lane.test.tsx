/*
 * Seeds one note in the store, then updates and removes it through the lane hook of a signed-in
 * user, reading the store back after each step.
 */
import { act } from '@testing-library/react-native';
import { noteRows, todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { renderHookInApp } from '@/testing/render-in-app';
import { useTodayNotesLane } from './use-notes-lane';

// A note taken for a sample would be appended anew by the update, not changed under its id.
test('a note of the account is no sample, whatever its id', async () => {
  const { result } = await renderHookInApp(useTodayNotesLane, { userId: 'ana' });
  const note = { id: 'n1', title: 'Trip', body: 'By train', kind: 'ideas' as const, createdAt: '' };
  await act(async () => void (await noteRows.change(() => [note])));
  await act(async () => void (await result.current.update(note, { title: '', body: 'By ship' })));
  expect(await todayNotes.load()).toMatchObject([{ id: 'n1', body: 'By ship' }]);
  await act(async () => void (await result.current.remove('n1')));
  expect(await todayNotes.load()).toEqual([]);
});
