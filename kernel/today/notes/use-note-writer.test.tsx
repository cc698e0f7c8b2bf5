import { act } from '@testing-library/react-native';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { renderHookInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { useNoteWriter } from './use-note-writer';

const SONG: TodayNote = {
  id: 'wn_1',
  title: 'Song',
  body: 'Write a song',
  kind: 'ideas',
  createdAt: '',
};

async function open() {
  const files = { take: () => ['ast_pic1'], putBack: jest.fn() };
  const options = { filter: 'all' as const, setFilter: jest.fn(), update: jest.fn(), files };
  const { result } = await renderHookInApp(() => useNoteWriter(options));
  const type = (part: object) => act(async () => result.current.change(part));
  return { ...options, result, type };
}

test('a note that was not kept comes back, beside what was typed since', async () => {
  const { result, type, files } = await open();
  await type({ title: 'Long', body: 'x'.repeat(2001) });
  await act(async () => {
    const { draft, writeNote, change } = result.current;
    const writing = writeNote(draft.title, draft.body);
    change({ title: 'Newer' });
    await writing;
  });
  expect(lastToast()).toMatchObject({ type: 'error' });
  expect(result.current.draft).toEqual({ title: 'Newer', body: 'x'.repeat(2001), tag: '' });
  expect(files.putBack).toHaveBeenCalledWith(['ast_pic1']);
  expect(await todayNotes.load()).toEqual([]);
});

test('an edit that failed opens again, and a new note waits behind it', async () => {
  const { result, type, update, setFilter } = await open();
  await type({ body: 'A thought' });
  await act(async () => result.current.edit(SONG));
  expect(setFilter).toHaveBeenLastCalledWith('music');
  update.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await type({ body: 'Write two songs' });
  await act(() => result.current.writeNote('Song', 'Write two songs'));
  expect(lastToast()).toMatchObject({ type: 'error' });
  expect(result.current).toMatchObject({ isOpen: true, draft: { body: 'Write two songs' } });
  await act(() => result.current.writeNote('Song', 'Write two songs'));
  expect(update).toHaveBeenLastCalledWith('wn_1', expect.not.objectContaining({ tag: '' }));
  expect(setFilter).toHaveBeenLastCalledWith('all');
  expect(result.current).toMatchObject({ isOpen: false, draft: { body: 'A thought' } });
});
