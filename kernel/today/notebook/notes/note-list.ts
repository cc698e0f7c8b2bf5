import { NOTES_WALK_MAX } from '@/kernel/bff/workspace/notes-api';
import { createShown, rowsLookAs, shownRows } from '@/kernel/today/notebook/sync/shown-rows';
import type { RowStore } from '@/kernel/today/notebook/sync/synced-options';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';
import { isOneNote } from './join-notes';
import { isDraftNote, parseStoredNote, type TodayNote } from './note-record';

const record = createKeptRecord<readonly TodayNote[]>({
  prefix: 'orvanta.today.notes',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored) ? stored.flatMap((note) => parseStoredNote(note) ?? []) : null,
  merge: (account, guest) => boundNotes(mergeById(guest.filter(isDraftNote), account)),
  former: ['orvanta.today.notes', 'orvanta.engine.notes'],
});

/** The notes of whoever uses the app, the newest first, and their one home. */
export const todayNotes = createShown(record, (notes) => shownRows(notes, isOneNote), rowsLookAs);

export const noteRows: RowStore<TodayNote> = {
  get: record.get,
  load: record.load,
  change: (update, options) =>
    record.change((notes) => {
      const next = update(notes);
      return next && boundNotes(next);
    }, options),
};

/** Of too many notes the oldest that were kept by themselves go. What somebody wrote stays, however much it is. */
function boundNotes(notes: readonly TodayNote[]): readonly TodayNote[] {
  let tooMany = notes.filter(({ gone }) => !gone).length - NOTES_WALK_MAX;
  if (tooMany <= 0) return notes;
  const kept = notes.toReversed().filter((note) => {
    const goes = tooMany > 0 && note.isTurn === true && !note.gone;
    if (goes) tooMany -= 1;
    return !goes;
  });
  return kept.toReversed();
}
