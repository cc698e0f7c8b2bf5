/*
 * Renders the notes lane and the preview together, so that the preview reads the same list the
 * server's answers fill.
 */
import { act } from '@testing-library/react-native';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { useNotePreview } from './use-note-preview';
import { useTodayNotesLane } from './use-notes-lane';

test('a note that is opened says what another device has made of it meanwhile', async () => {
  const note = { id: 'wn_1', title: 'Trip', text: 'By train', createdAt: '2026-01-01' };
  const answer = (text: string) =>
    server.answer('/v1/workspace/notes', { ok: true, data: { notes: [{ ...note, text }] } });
  answer('By train');
  const { result } = await renderHookInApp(
    () => {
      const { notes } = useTodayNotesLane();
      return { notes, preview: useNotePreview(notes) };
    },
    { userId: 'ana' },
  );
  await act(settle);
  // Changed after the first load has settled: the listed note still says "By train" when it is
  // opened, and the new words can only come from the read that open starts.
  answer('By train, with Mira');
  const [listed] = result.current.notes;
  await act(async () => {
    if (listed) void result.current.preview.open(listed);
    await settle();
  });
  const { preview } = result.current;
  // Note and seed are both checked, since the sheet is filled from the seed while editing starts
  // from the note.
  expect([preview.note?.body, preview.seed?.body]).toEqual(Array(2).fill('By train, with Mira'));
});
