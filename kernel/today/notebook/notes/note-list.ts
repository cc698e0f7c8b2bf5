import { NOTES_WALK_MAX } from '@/kernel/bff/workspace/notes-api';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeNotes } from './merge-notes';
import { isDraftNote, parseStoredNote, type TodayNote } from './note-record';

/** The notes of whoever uses the app, the newest first, and their one home. */
export const todayNotes = createKeptRecord<readonly TodayNote[]>({
  prefix: 'orvanta.today.notes',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored) ? stored.flatMap((note) => parseStoredNote(note) ?? []) : null,
  merge: (account, guest) => boundNotes(mergeNotes(guest.filter(isDraftNote), account)),
  former: ['orvanta.today.notes', 'orvanta.engine.notes'],
});

/** Of too many notes the oldest that were kept by themselves go. What somebody wrote stays, however much it is. */
export function boundNotes(notes: readonly TodayNote[]): readonly TodayNote[] {
  let tooMany = notes.length - NOTES_WALK_MAX;
  if (tooMany <= 0) return notes;
  const kept = notes.toReversed().filter((note) => {
    const goes = tooMany > 0 && note.isTurn === true;
    if (goes) tooMany -= 1;
    return !goes;
  });
  return kept.toReversed();
}
